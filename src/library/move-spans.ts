import type { Database } from './database';
import { isReviewed } from './outdated-spans';
import { joinTexts, readPages } from './review-text';

interface Place {
  readonly id: number;
  readonly start: number;
  readonly end: number;
}

/**
 * Runs a change of a page's text and keeps the project's review spans on their words: those behind the change move
 * with them. The new revision tells an open page that the places it knows are no longer right. Call it in a
 * transaction.
 */
export function moveSpansWithText(db: Database, projectId: string, pageNumber: number, change: () => unknown): void {
  if (!isReviewed(db, projectId)) return void change();
  const textFrom = (first: number) =>
    joinTexts(readPages(db, projectId).flatMap((page) => (page.pageNumber >= first ? page.text : [])));
  const before = textFrom(0);
  change();
  const after = textFrom(0);
  if (before === after) return;
  db.prepare('UPDATE projects SET review_revision = review_revision + 1 WHERE id = ?').run(projectId);

  const { start, end } = findChange(before, after, textFrom(pageNumber + 1).length);
  const shift = after.length - before.length;
  const touched = db
    .prepare<Place>(
      `SELECT id, start_offset AS start, end_offset AS "end" FROM review_spans
       WHERE project_id = ? AND end_offset > ?`,
    )
    .all(projectId, start);
  const behind = touched.filter((span) => span.start >= end);
  const places = new Set(behind.map((span) => `${span.start + shift}:${span.end + shift}`));
  // One whose words have changed is left out of the review anyhow, and no two spans may stand in one place.
  const remove = db.prepare('DELETE FROM review_spans WHERE id = ?');
  for (const span of touched) if (span.start < end && places.has(`${span.start}:${span.end}`)) remove.run(span.id);
  const move = db.prepare('UPDATE review_spans SET start_offset = ?, end_offset = ? WHERE id = ?');
  for (const span of behind) move.run(span.start + shift, span.end + shift, span.id);
}

const isInWord = (text: string, at: number) => /[\p{L}\p{N}]/u.test(text.charAt(at));

/** Where the first text differs from the second, which ends in the same pages. A change begins with a whole word. */
function findChange(
  before: string,
  after: string,
  restLength: number,
): { readonly start: number; readonly end: number } {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter - restLength && before[start] === after[start]) start++;
  while (isInWord(before, start - 1) && (isInWord(before, start) || isInWord(after, start))) start--;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  return { start, end: before.length - same };
}
