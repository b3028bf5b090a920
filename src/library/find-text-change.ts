import type { TextRange } from '../shared/page-quality';
import { joinTexts, sectionBreak } from './review-text';

/** What happened to the review text: all that stood at `end` or behind it has moved. */
export interface TextChange extends TextRange {
  readonly shift: number;
  /** What stood from `start` to `end`, and what stands there now. */
  readonly before: string;
  readonly after: string;
}

const isInWord = (text: string, at: number) => /[\p{L}\p{N}]/u.test(text.charAt(at));

/** Stands for all sections ahead of a change, or behind it. No text holds it. */
const edge = '\0';

/**
 * Where the text of the first sections differs from that of the second, in whole words; null when it doesn't. Only the
 * sections that have changed are looked at: the next one may begin with the very words that have gone, and what is kept
 * of a long text keeps all of it in memory.
 */
export function findTextChange(old: readonly string[], now: readonly string[]): TextChange | null {
  const shared = Math.min(old.length, now.length);
  let lead = 0;
  while (lead < shared && old[lead] === now[lead]) lead++;
  let rest = 0;
  while (rest < shared - lead && old.at(-1 - rest) === now.at(-1 - rest)) rest++;

  const ahead = joinTexts([...old.slice(0, lead), edge]).length - edge.length;
  const isBehind = old.slice(old.length - rest).some((text) => joinTexts([text]));
  const joinChanged = (sections: readonly string[]) =>
    joinTexts([ahead ? edge : '', ...sections.slice(lead, sections.length - rest), isBehind ? edge : '']);
  const [before, after] = [joinChanged(old), joinChanged(now)];
  if (before === after) return null;

  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  while (isInWord(before, start - 1) && (isInWord(before, start) || isInWord(after, start))) start--;
  const endsInWord = (text: string) => isInWord(text, text.length - same - 1);
  while (isInWord(before, before.length - same) && (endsInWord(before) || endsInWord(after))) same--;

  const offset = ahead && ahead - (edge + sectionBreak).length;
  return {
    start: offset + start,
    end: offset + before.length - same,
    // Blanks that the text would begin with fall away.
    shift: ahead ? after.length - before.length : joinTexts(now).length - joinTexts(old).length,
    before: before.slice(start, before.length - same),
    after: after.slice(start, after.length - same),
  };
}
