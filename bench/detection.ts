import { RegexEngine } from '../src/detection/engines/regex-engine';
import { PiiDetector } from '../src/detection/pipeline/detector';
import { getModePreset } from '../src/detection/pipeline/mode-presets';
import { type PiiLabel, piiLabels, redactionModes } from '../src/shared/pii';
import { labelledTexts } from './support/labelled-texts';
import { measureMachineTexts } from './support/machine-texts';
import { measureNamesAgain } from './support/names-again';

/*
 * How well rules find what is marked in bench/texts, in each mode as it runs, but without any model. VERBOSE=1 names
 * every miss and false find of the mode Legal.
 *
 * No rule was ever made for a text with "unseen" in its name: these tell how well the rules do on new documents. Leave
 * their misses alone, or write new ones in their place.
 *
 * The last lines count what is hidden wrongly in texts that machines write.
 *
 * Dates are marked where they belong to somebody's life (birth, admission, a signature) and where they date the paper.
 */

interface Range {
  readonly start: number;
  readonly end: number;
}

/** The words of a text that lie in a range. */
const wordsIn = (text: string, { start, end }: Range): Range[] =>
  Array.from(text.slice(start, end).matchAll(/[\p{L}\p{M}\p{N}]+/gu), ({ 0: word, index }) => ({
    start: start + index,
    end: start + index + word.length,
  }));
const liesIn = (word: Range, ranges: readonly Range[]) =>
  ranges.some(({ start, end }) => start <= word.start && end >= word.end);

const percent = (part = 0, whole = 0) => (whole ? `${((100 * part) / whole).toFixed(1)} %` : '-');
const row = (name: string, ...cells: readonly (number | string)[]) =>
  console.log(name.padEnd(18) + cells.map((cell) => String(cell).padStart(10)).join(''));
const heads = ['marked', 'hidden', '', 'finds', 'right', ''];

class Counts {
  marked = 0;
  hidden = 0;
  finds = 0;
  right = 0;

  print(name: string): void {
    const { marked, hidden, finds, right } = this;
    row(name, marked, hidden, percent(hidden, marked), finds, right, percent(right, finds));
  }
}

const texts = labelledTexts('bench/texts');
const verbose = Boolean(process.env.VERBOSE);

for (const mode of redactionModes) {
  const detector = new PiiDetector([new RegexEngine()], { echo: getModePreset(mode).echo });
  const [seen, unseen] = [new Counts(), new Counts()];
  const byLabel = new Map(piiLabels.map((label): [PiiLabel, Counts] => [label, new Counts()]));
  for (const { name, language, text, marks } of texts) {
    const isUnseen = name.includes('unseen');
    const explain = (what: string, { label, ...place }: Range & { readonly label: PiiLabel }) =>
      verbose &&
      !isUnseen &&
      mode === 'legal' &&
      console.log(`${what} ${name}: ${label} ${JSON.stringify(text.slice(place.start, place.end))}`);
    const { detectedSpans: spans } = await detector.detect(text, { language, mode });
    for (const mark of marks) {
      const isHidden = wordsIn(text, mark).every((word) => liesIn(word, spans));
      for (const counts of [isUnseen ? unseen : seen, byLabel.get(mark.label)!]) {
        counts.marked++;
        if (isHidden) counts.hidden++;
      }
      if (!isHidden) explain('missed', mark);
    }
    for (const span of spans) {
      const words = wordsIn(text, span);
      const isRight = words.filter((word) => liesIn(word, marks)).length > words.length / 2;
      for (const counts of [isUnseen ? unseen : seen, byLabel.get(span.label)!]) {
        counts.finds++;
        if (isRight) counts.right++;
      }
      if (!isRight) explain('wrong ', span);
    }
  }
  row(mode, ...heads);
  if (mode === 'legal') for (const [label, counts] of byLabel) counts.print(label);
  seen.print('seen texts');
  unseen.print('unseen texts');
}
await measureNamesAgain(new PiiDetector([new RegexEngine()], { echo: { enabled: false } }), verbose);
await measureMachineTexts(new PiiDetector([new RegexEngine()], { echo: getModePreset('developer').echo }), verbose);
