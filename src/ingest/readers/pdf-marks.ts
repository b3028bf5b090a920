import { type DrawnSign, distance } from './pdf-drawn-signs';

/** Not the digits, which run from left to right in Arabic too. */
export const rightToLeft = /(?!\p{Nd})[\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC]/u;

/** An Arabic alef that takes no room is the second half of a ligature. */
const isMark = ({ text, width }: DrawnSign): boolean =>
  /^\p{M}+$/u.test(text) || (width === 0 && rightToLeft.test(text));

/**
 * Puts the marks of Arabic, Hebrew and others on their letters. Where a mark stands doesn't tell its letter, since fonts
 * differ, but the order does: it belongs to the letter before it, or behind it where a page draws a line from its end.
 */
export function joinMarks(signs: readonly DrawnSign[]): DrawnSign[] {
  const joined: DrawnSign[] = [];
  for (let at = 0; at < signs.length; at++) {
    let marks = '';
    const previous = joined.at(-1);
    while (at < signs.length && isMark(signs[at]!)) marks += signs[at++]!.text;
    const next = signs[at];
    if (marks && previous && !(next && isDrawnFromEnd(previous, next))) {
      joined[joined.length - 1] = { ...previous, text: previous.text + marks };
      marks = '';
    }
    if (next) joined.push(marks ? { ...next, text: next.text + marks } : next);
  }
  return joined;
}

function isDrawnFromEnd(previous: DrawnSign, next: DrawnSign): boolean {
  const [right, up] = distance(previous, next);
  return rightToLeft.test(next.text) && (right > 0 || Math.abs(up) > next.height / 2);
}
