import type { PiiDetector } from '../../src/detection/pipeline/detector';
import { labelledTexts } from './labelled-texts';

const wordsOf = (text: string) => text.match(/[\p{L}\p{N}]+/gu) ?? [];

/**
 * How much of a name is hidden once one place of it was found, in bench/names, where each person appears in many forms.
 * A person's places should have one number, unless a family name says no more than whose family is meant.
 */
export async function measureNamesAgain(detector: PiiDetector, verbose: boolean): Promise<void> {
  const counts = { places: 0, covered: 0, words: 0, wrong: 0, persons: 0, numbers: 0 };
  for (const { name, language, text, marks } of labelledTexts('bench/names')) {
    const isTold = verbose && !name.includes('unseen');
    const { detectedSpans: spans } = await detector.detect(text, { language, mode: 'legal' });
    const spansAt = (start: number, end: number) => spans.filter((span) => span.start < end && span.end > start);
    const isCovered = ({ start, end }: { start: number; end: number }) => {
      const found = spansAt(start, end);
      const last = start + text.slice(start, end).replace(/\.$/, '').length;
      return found.length > 0 && found[0]!.start <= start && found.at(-1)!.end >= last;
    };
    const named = marks.filter(({ owner }) => owner);
    for (const owner of new Set(named.map((mark) => mark.owner))) {
      const places = named.filter((mark) => mark.owner === owner);
      const covered = places.filter(isCovered);
      if (!covered.length) {
        if (isTold) console.log(`nowhere ${name}: ${owner}`);
        continue;
      }
      counts.places += places.length;
      counts.covered += covered.length;
      counts.persons++;
      const numbers = new Set(covered.flatMap(({ start, end }) => spansAt(start, end).map((span) => span.placeholder)));
      counts.numbers += numbers.size;
      if (isTold) {
        for (const { start, end } of places.filter((place) => !isCovered(place)))
          console.log(
            `left    ${name}: ${JSON.stringify(text.slice(start, end))} in ${JSON.stringify(text.slice(Math.max(0, start - 20), end + 10))}`,
          );
        if (numbers.size > 1)
          console.log(
            `numbers ${name}: ${owner} ${covered
              .flatMap(({ start, end }) => spansAt(start, end))
              .map((span) => `${span.placeholder.slice(16, -1)} ${span.text}`)
              .join(', ')}`,
          );
      }
    }
    counts.words += wordsOf(text).length;
    for (const span of spans) {
      if (marks.some(({ start, end }) => start < span.end && end > span.start)) continue;
      counts.wrong += wordsOf(span.text).length;
      if (isTold) console.log(`wrong   ${name}: ${span.label} ${JSON.stringify(span.text)}`);
    }
  }
  const { places, covered, words, wrong, persons, numbers } = counts;
  console.log(
    `names found again: ${covered} of ${places} places (${((100 * covered) / places).toFixed(1)} %, at least 98), ` +
      `${wrong} of ${words} words covered wrongly, ${numbers} numbers for ${persons} persons`,
  );
}
