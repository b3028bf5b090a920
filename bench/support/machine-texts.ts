import { readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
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

const fewestLines = 50_000;

/** Source code and settings by other hands: what the installed packages consist of, every tenth file or so. */
function* sources(): Generator<MachineText> {
  const folder = 'node_modules';
  const known = new Set(readFileSync('bench/machines/people-of-packages.txt', 'utf8').split('\n'));
  const isRight = ({ text }: DetectedSpan) => known.has(text.replace(/\s+/g, ' '));
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(
      (file) =>
        ['.js', '.ts', '.json'].includes(extname(file)) && !/^\.|\.min\.|(?:^|[\\/])(?:locale|cmaps)/.test(file),
    )
    .sort();
  const step = 11; // no kind of file stands at every eleventh place
  for (let first = 0, lines = 0; first < step && lines < fewestLines; first++)
    for (let at = first; at < files.length && lines < fewestLines; at += step * step) {
      const text = readFileSync(join(folder, files[at]!), 'utf8').slice(0, 30_000);
      if (/[^\n]{1000}/.test(text)) continue; // made by a program
      lines += text.split('\n').length;
      yield { name: files[at]!, text, language: resolveReviewLanguage(null, text), isRight };
    }
}

/** Logs, lab reports, price lists and parts lists, in which people's data are marked. */
function* tables(): Generator<MachineText> {
  for (const { marks, ...text } of labelledTexts('bench/machines/texts'))
    yield { ...text, isRight: ({ start, end }) => marks.some((mark) => mark.start < end && mark.end > start) };
}

async function measure(detector: PiiDetector, what: string, texts: Iterable<MachineText>, verbose: boolean) {
  let [words, wrong] = [0, 0];
  for (const { name, text, language, isRight } of texts) {
    const { detectedSpans } = await detector.detect(text, { language, mode: 'developer' });
    const values = new Map(
      detectedSpans.filter((span) => !isRight(span)).map((span) => [span.text.toLowerCase(), span]),
    );
    words += text.match(/[\p{L}\p{N}]+/gu)?.length ?? 0;
    wrong += values.size;
    if (verbose)
      for (const span of values.values()) console.log(`wrong  ${name}: ${span.label} ${JSON.stringify(span.text)}`);
  }
  console.log(`${what}: ${wrong} wrong finds in ${words} words (at most 1 in 10,000)`);
}

/** How much that an AI needs is hidden in what machines write, each value counted once a text. */
export async function measureMachineTexts(detector: PiiDetector, verbose: boolean): Promise<void> {
  await measure(detector, 'logs and tables', tables(), verbose);
  await measure(detector, 'source code', sources(), verbose);
}
