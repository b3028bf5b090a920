import type { TextRange } from './page-quality';

/*
 * The "#" at the beginning of a line, as configurations, programs and Markdown have it. It stays in the text of a review,
 * but a name that goes on behind it is one name, and what stands behind it begins a line.
 */

/** A value that goes on in the next line, without the signs that this line begins with. */
export const joinMarkedLines = (value: string): string => value.replace(/(?<=\n)#{1,6}/g, '');

/** Each is cut out in turn: the signs, and the empty lines that remain of lines that hold nothing else. */
const cuts = [/^#{1,6} ?/gm, /^\n+|(?<=\n\n)\n+|\n+$/g];

interface WithoutLineMarks {
  readonly text: string;
  /** Where a place of this text stands in the one with the signs. */
  readonly toMarked: <Place extends TextRange>(place: Place) => Place;
  /** The other way round. Nothing is left of a place that holds nothing but such signs. */
  readonly toPlain: <Place extends TextRange>(place: Place) => Place;
}

export function withoutLineMarks(marked: string): WithoutLineMarks {
  if (!/^#/m.test(marked)) return { text: marked, toMarked: (place) => place, toPlain: (place) => place };
  let text = marked;
  /** For each sign of the text, where it stands in the marked one. */
  let offsets = Uint32Array.from({ length: marked.length }, (_, at) => at);
  for (const cut of cuts) {
    const rest = new Uint32Array(text.length);
    let length = 0;
    let from = 0;
    const keepUpTo = (to: number) => {
      rest.set(offsets.subarray(from, to), length);
      length += to - from;
    };
    for (const { 0: signs, index } of text.matchAll(cut)) {
      keepUpTo(index);
      from = index + signs.length;
    }
    keepUpTo(text.length);
    offsets = rest.subarray(0, length);
    text = text.replace(cut, '');
  }
  /** How many signs are left before a place. */
  const countBefore = (place: number) => {
    let [low, high] = [0, offsets.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (offsets[middle]! < place) low = middle + 1;
      else high = middle;
    }
    return low;
  };
  return {
    text,
    toPlain: (place) => ({ ...place, start: countBefore(place.start), end: countBefore(place.end) }),
    toMarked: (place) => ({ ...place, start: offsets[place.start]!, end: offsets[place.end - 1]! + 1 }),
  };
}
