/*
 * Times PiiDetector in two set-ups: with the regex patterns over the labelled texts, and with an
 * engine that finds surnames over generated pages, under the echo settings of Legal. Both go
 * through measure, which prints a line and returns the seconds, so that two runs can be divided by
 * each other. The runs follow one another in one process. Each set-up starts with a warm-up whose
 * time is thrown away, and the peak memory printed last covers them all.
 */
import type { PiiEngine } from '../src/detection/engines/pii-engine';
import { RegexEngine } from '../src/detection/engines/regex-engine';
import { PiiDetector } from '../src/detection/pipeline/detector';
import { getModePreset } from '../src/detection/pipeline/mode-presets';
import { labelledTexts } from './support/labelled-texts';

/* How long a detection takes over 1,000 pages of 3,000 characters, and how the time grows with the text and its names. */

const pageLength = 3000;
const filler = `Strony zgodnie oświadczają, że przedmiotem umowy jest dostawa materiałów budowlanych wraz z transportem na
plac budowy, a odpowiedzialność za opóźnienie ponosi wykonawca. Termin płatności wynosi czternaście dni od doręczenia
faktury. Wszelkie zmiany umowy wymagają formy pisemnej pod rygorem nieważności. `;

const syllables = ['wol', 'bar', 'kos', 'dur', 'mal', 'gor', 'zel', 'pot', 'run', 'tyb', 'lub', 'fir', 'sam', 'ned'];
/** A surname for each number, none of which is the beginning of another. */
function surname(number: number): string {
  // Writes the number in base 14 with four digits, the lowest first, one syllable for each: 15 has
  // the digits 1, 1, 0, 0 and becomes Barbarwolwolsk. All syllables have three letters, so all
  // names are equally long and none can begin another. Numbers below 14^4 = 38,416 get different
  // names.
  const parts = [];
  for (let rest = number, i = 0; i < 4; i++, rest = Math.floor(rest / syllables.length)) {
    parts.push(syllables[rest % syllables.length]);
  }
  const name = parts.join('');
  return `${name[0]!.toUpperCase()}${name.slice(1)}sk`;
}

function page(number: number, names: number): string {
  // With 10 names, pages 3 and 13 share a surname. It stands on a page twice with the ending "i"
  // and once with "iego", which the pattern of nameFinder does not match.
  const name = surname(number % names);
  const facts =
    `${name}i mieszka przy ul. Lipowej ${number}, tel. 601 202 ${100 + (number % 900)}, jan${number}@example.com. ` +
    `Zeznał świadek Jan ${name}i, a Sąd Rejonowy w Gdyni wysłuchał ${name}iego. PESEL 44051401359. `;
  // The filler is more than enough, so the cut leaves exactly 3,000 characters and measure can
  // tell the pages from the length.
  return `${facts}${filler.repeat(12)}`.slice(0, pageLength);
}

const withNames = (pages: number, names: number) => Array.from({ length: pages }, (_, i) => page(i, names)).join('');

const texts = labelledTexts('bench/texts')
  .map(({ text }) => text)
  .join('\n\n');
/** Pages of all that bench/texts has, again and again. */
const ofAllKinds = (pages: number) =>
  texts.repeat(Math.ceil((pages * pageLength) / texts.length)).slice(0, pages * pageLength);

/** Stands in for a model: finds every surname in its first form. */
const nameFinder: PiiEngine = {
  id: 'zef',
  isReady: () => true,
  detect: async (text) =>
    Array.from(text.matchAll(/\p{Lu}\p{Ll}+ski\b/gu), ({ 0: name, index }) => ({
      start: index,
      end: index + name.length,
      text: name,
      label: 'private_person',
      confidence: 0.9,
    })),
};

const patterns = new PiiDetector([new RegexEngine()], { echo: getModePreset('developer').echo });
const withEcho = new PiiDetector([nameFinder], { echo: getModePreset('legal').echo });

async function measure(what: string, detector: PiiDetector, text: string): Promise<number> {
  const startedAt = performance.now();
  const { summary } = await detector.detect(text, { language: 'pl' });
  const seconds = (performance.now() - startedAt) / 1000;
  const memory = Math.round(process.memoryUsage().rss / 2 ** 20);
  console.log(
    `  ${what}, ${text.length / pageLength} pages: ${seconds.toFixed(2)} s, ${summary.spanCount} spans, ${memory} MB in use`,
  );
  return seconds;
}

await measure('warm-up', patterns, ofAllKinds(100));
const once = await measure('patterns', patterns, ofAllKinds(1000));
const twice = await measure('patterns', patterns, ofAllKinds(2000));
console.log(`  twice the text takes ${(twice / once).toFixed(2)} times as long (at most 2.3)`);

await measure('warm-up', withEcho, withNames(20, 10));
/**
 * This text is as long as the next one, so their ratio shows what more names cost, not more text.
 */
const few = await measure('echo of 10 names', withEcho, withNames(1000, 10));
const many = await measure('echo of 1,000 names', withEcho, withNames(1000, 1000));
await measure('echo of 4,000 names', withEcho, withNames(4000, 4000));
console.log(`  1,000 names instead of 10 take ${(many / few).toFixed(2)} times as long`);
// maxRSS is in kilobytes, while rss in measure is in bytes.
console.log(`  most memory: ${Math.round(process.resourceUsage().maxRSS / 1024)} MB`);
