/*
 * Widens the range by the context on both sides, then pulls each cut back to a blank so that words
 * stay whole, and marks the cut sides with an ellipsis.
 */
import type { TextRange } from '../../../shared/page-quality';

const plainBlanks = (text: string) => text.replace(/\s+/g, ' ');

/** A piece of text with some words around it, cut between words. */
export function residualSnippet(
  text: string,
  { start, end }: TextRange,
  context = 48,
): { before: string; match: string; after: string } {
  let from = Math.max(0, start - context);
  let to = Math.min(text.length, end + context);
  const isCutBefore = from > 0;
  const isCutAfter = to < text.length;
  if (isCutBefore) {
    const blank = text.indexOf(' ', from);
    // Without a blank before the match the cut stays inside the word, so a context of 4 leaves
    // "…word" of "unbrokenword".
    if (blank >= 0 && blank < start) from = blank + 1;
  }
  if (isCutAfter) {
    const blank = text.lastIndexOf(' ', to);
    if (blank >= end) to = blank;
  }
  return {
    before: (isCutBefore ? '…' : '') + plainBlanks(text.slice(from, start)),
    match: plainBlanks(text.slice(start, end)),
    after: plainBlanks(text.slice(end, to)) + (isCutAfter ? '…' : ''),
  };
}
