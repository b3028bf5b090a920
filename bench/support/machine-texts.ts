import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PiiDetector } from '../../src/detection/pipeline/detector';
import { resolveReviewLanguage } from '../../src/review/detection/review-language';
import type { DetectedSpan } from '../../src/shared/pii';
import { labelledTexts } from './labelled-texts';

interface MachineText {
  readonly name: string;
  readonly text: string;
  readonly language?: string;
  readonly isRight: (span: DetectedSpan) => boolean;
}

/** One file in so many. Which ones are taken hangs on their names alone, so another package changes little. */
const oneIn = 21;
const isTaken = (file: string) =>
  Array.from(file).reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 9973, 7) % oneIn === 0;

/** Source code and settings by other hands: what the installed packages consist of, but for the lists of their authors. */
function* sources(): Generator<MachineText> {
  const known = new Set(readFileSync('bench/machines/named-in-packages.txt', 'utf8').split('\n'));
  const isRight = ({ text }: DetectedSpan) => known.has(text.replace(/\s+/g, ' '));
  const files = readdirSync('node_modules', { recursive: true, encoding: 'utf8' }).filter(
    (file) => /^[^.].*\.(?:[cm]?js|ts|json)$/.test(file) && !/\.min\.|package\.json$/.test(file),
  );
  for (const name of files.filter(isTaken).sort()) {
    const text = readFileSync(join('node_modules', name), 'utf8').slice(0, 30_000);
    if (/[^\n]{1000}/.test(text)) continue; // made by a program
    yield { name, text, language: resolveReviewLanguage(null, text), isRight };
  }
}

/** Logs, lab reports, price lists and parts lists, in which people's data are marked. */
function* tables(): Generator<MachineText> {
  for (const { marks, ...text } of labelledTexts('bench/machines/texts'))
    yield { ...text, isRight: ({ start, end }) => marks.some((mark) => mark.start < end && mark.end > start) };
}

async function measure(detector: PiiDetector, what: string, texts: Iterable<MachineText>, verbose: boolean) {
  let [words, lines, wrong] = [0, 0, 0];
  for (const { name, text, language, isRight } of texts) {
    const { detectedSpans } = await detector.detect(text, { language, mode: 'developer' });
    const values = new Map(
      detectedSpans.filter((span) => !isRight(span)).map((span) => [span.text.toLowerCase(), span]),
    );
    words += text.match(/[\p{L}\p{N}]+/gu)?.length ?? 0;
    lines += text.split('\n').length;
    wrong += values.size;
    if (verbose)
      for (const span of values.values()) console.log(`wrong  ${name}: ${span.label} ${JSON.stringify(span.text)}`);
  }
  console.log(`${what}: ${wrong} wrong finds in ${words} words on ${lines} lines (at most 1 in 10,000)`);
}

/** How much that an AI needs is hidden in what machines write, each value counted once a text. */
export async function measureMachineTexts(detector: PiiDetector, verbose: boolean): Promise<void> {
  await measure(detector, 'logs and tables', tables(), verbose);
  await measure(detector, 'source code', sources(), verbose);
}
