import { firstIndex } from './first-index';
import type { TextRange } from './page-quality';

/*
 * The "#" at the beginning of a line, as configurations, programs and Markdown have it. It stays in the text of a review,
 * but a name that goes on behind it is one name, and what stands behind it begins a line.
 */

/** A value that goes on in the next line, without the signs that this line begins with. */
export const joinMarkedLines = (value: string): string => value.replace(/(?<=\n)#{1,6}/g, '');

const signs = /^#{1,6} ?/gm;
/** Those that remain of lines with nothing else in them. */
const emptyLines = /^\n+|(?<=\n\n)\n+|\n+$/g;

interface WithoutLineMarks {
  readonly text: string;
  /** Where a place of this text stands in the one with the signs. */
  readonly toMarked: <Place extends TextRange>(place: Place) => Place;
  /** The other way round. Nothing is left of a place that holds nothing but such signs. */
  readonly toPlain: <Place extends TextRange>(place: Place) => Place;
}

export function withoutLineMarks(marked: string): WithoutLineMarks {
  if (!/^#/m.test(marked)) return { text: marked, toMarked: (place) => place, toPlain: (place) => place };
  const first = cutOut(marked, signs);
  const { rest: text, ...second } = cutOut(first.rest, emptyLines);
  const back = (at: number) => first.back(second.back(at));
  const forth = (at: number) => second.forth(first.forth(at));
  return {
    text,
    toMarked: (place) => ({ ...place, start: back(place.start), end: back(place.end - 1) + 1 }),
    toPlain: (place) => ({ ...place, start: forth(place.start), end: forth(place.end) }),
  };
}

/** A text without what matches, and the way from each of its signs back and forth. */
function cutOut(text: string, pattern: RegExp) {
  /** For each cut: its place in the text, its place in the rest, and how many signs are gone with it. */
  const inText = [0];
  const inRest = [0];
  const gone = [0];
  for (const { 0: match, index } of text.matchAll(pattern)) {
    inText.push(index);
    inRest.push(index - gone.at(-1)!);
    gone.push(gone.at(-1)! + match.length);
  }
  return {
    rest: text.replace(pattern, ''),
    back: (at: number) => at + gone[lastUpTo(inRest, at)]!,
    forth(at: number) {
      const cut = lastUpTo(inText, at);
      return Math.max(inRest[cut]!, at - gone[cut]!);
    },
  };
}

/** The index of the last number that is not above the limit. The numbers rise, and the first is 0. */
const lastUpTo = (numbers: readonly number[], limit: number): number =>
  firstIndex(numbers, (number) => number > limit) - 1;
