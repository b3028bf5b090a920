/*
 * Runs the detector over each labelled text and compares its spans with the marks by position
 * alone. For each owner it asks which places are covered, then how many placeholders these got,
 * and whether one of them already went to another owner in the same text. Spans that touch no mark
 * count as wrong, by their words. The sums run over all texts and are printed at the end.
 */
import type { PiiDetector } from '../../src/detection/pipeline/detector';
import { labelledTexts } from './labelled-texts';

interface Range {
  readonly start: number;
  readonly end: number;
}

const countWords = (text: string) => text.match(/[\p{L}\p{N}]+/gu)?.length ?? 0;
/**
 * Ends are exclusive: 3 to 8 and 8 to 12 only touch, and don't overlap.
 */
const overlap = (a: Range, b: Range) => a.start < b.end && a.end > b.start;

/**
 * How much of a name is hidden once one place of it was found, in bench/names, where each person appears in many forms.
 * A person's places should have one number, but for a family name that others share, and two people never the same.
 */
export async function measureNamesAgain(detector: PiiDetector, verbose: boolean): Promise<void> {
  const sum = { places: 0, covered: 0, words: 0, wrong: 0, persons: 0, numbers: 0, unknown: 0, mixed: 0 };
  for (const { name, language, text, marks } of labelledTexts('bench/names')) {
    const tell = (what: string, { start, end }: Range) => {
      // Texts with "unseen" in their name still count in the sums, but what was missed in them is
      // never printed.
      if (!verbose || name.includes('unseen')) return;
      // Without the lower bound, a start of 5 would give -15, which slice counts from the end of
      // the text.
      console.log(`${what.padEnd(8)}${name}: ${JSON.stringify(text.slice(Math.max(0, start - 20), end + 10))}`);
    };
    const { detectedSpans: spans } = await detector.detect(text, { language, mode: 'legal' });
    const isCovered = (mark: Range) => {
      const found = spans.filter((span) => overlap(span, mark));
      // A full stop at the end of a mark may stay visible: for "J. K." from 10 to 15, a span that
      // ends at 14 is enough. Only the outer ends are compared, which needs the spans in the order
      // of the text.
      const lastLetter = text[mark.end - 1] === '.' ? mark.end - 1 : mark.end;
      return found.length > 0 && found[0]!.start <= mark.start && found.at(-1)!.end >= lastLetter;
    };
    // Begins anew with each text, so the same placeholder in two texts is not taken for a mix-up.
    const owners = new Map<string, string>();
    for (const owner of new Set(marks.flatMap((mark) => mark.owner ?? []))) {
      const places = marks.filter((mark) => mark.owner === owner);
      const covered = places.filter(isCovered);
      // Somebody found nowhere counts as unknown only. Their places stay out of the sums, because
      // the share is about names of which one place was found.
      if (!covered.length) {
        sum.unknown++;
        tell('unknown', places[0]!);
        continue;
      }
      const found = spans.filter((span) => covered.some((place) => overlap(span, place)));
      sum.persons++;
      sum.places += places.length;
      sum.covered += covered.length;
      sum.numbers += new Set(found.map(({ placeholder }) => placeholder)).size;
      // A single word may be a family name that several people rightly share, so only spans with a
      // blank can show a mix-up.
      for (const { placeholder, ...place } of found.filter((span) => span.text.includes(' '))) {
        const other = owners.get(placeholder);
        // Storing the present owner before the check counts a shared number once for this person,
        // however many of their spans carry it.
        owners.set(placeholder, owner);
        if (!other || other === owner) continue;
        sum.mixed++;
        tell('mixed', place);
      }
      for (const place of places) if (!covered.includes(place)) tell('left', place);
    }
    sum.words += countWords(text);
    for (const span of spans.filter((found) => !marks.some((mark) => overlap(mark, found)))) {
      sum.wrong += countWords(span.text);
      tell('wrong', span);
    }
  }
  const percent = ((100 * sum.covered) / sum.places).toFixed(1);
  console.log(`names found again: ${sum.covered} of ${sum.places} places, ${percent} % (at least 98)`);
  console.log(`  covered wrongly: ${sum.wrong} of ${sum.words} words (at most 1 in 1,000)`);
  console.log(`  ${sum.numbers} numbers for ${sum.persons} persons, and ${sum.unknown} persons found nowhere`);
  console.log(`  ${sum.mixed} numbers that two persons share`);
}
