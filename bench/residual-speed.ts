import { ensureResidualScanReady, scanResidual } from '../src/detection/residual/scan-residual';
import { labelledTexts } from './support/labelled-texts';

/* How long a residual scan takes over 1,000 pages of 3,000 characters, and how the time grows with the text. */

const pageLength = 3000;
const polish = labelledTexts('bench/texts').filter(({ language }) => language === 'pl');
const texts = polish.map(({ text }) => text).join('\n\n');

/** The seconds of the fastest of some scans. */
function measure(pages: number): number {
  const text = texts.repeat(Math.ceil((pages * pageLength) / texts.length)).slice(0, pages * pageLength);
  const times = Array.from({ length: 5 }, () => {
    const startedAt = performance.now();
    scanResidual(text, [], { language: 'pl', minScore: 0.3 });
    return (performance.now() - startedAt) / 1000;
  });
  return Math.min(...times);
}

await ensureResidualScanReady();
const [once, twice] = [measure(1000), measure(2000)];
console.log(`1,000 pages: ${once.toFixed(2)} s (at most 1.5)`);
console.log(`twice the text takes ${(twice / once).toFixed(2)} times as long (at most 2.3)`);
