import type { Database } from './database';
import { bumpReviewRevision, isReviewed } from './outdated-spans';
import { joinTexts, readPages, sectionBreak } from './review-text';

/**
 * Runs a change of a page's text and keeps the project's review spans on their words: those behind the change move
 * with them. The new revision tells an open page that the places it knows are no longer right. Call it in a
 * transaction.
 */
export function moveSpansWithText(db: Database, projectId: string, pageNumber: number, change: () => unknown): void {
  if (!isReviewed(db, projectId)) return void change();
  const pages = readPages(db, projectId);
  const before = joinTexts([pages.find((page) => page.pageNumber === pageNumber)?.text ?? '']);
  change();
  const after = joinTexts([readPages(db, projectId, pageNumber)[0]?.text ?? '']);
  if (before === after) return;
  bumpReviewRevision(db, projectId);

  const lead = joinTexts(pages.flatMap((page) => (page.pageNumber < pageNumber ? page.text : []))).length;
  const pageStart = lead && lead + sectionBreak.length;
  const changed = findChange(before, after);
  const [start, end] = [pageStart + changed.start, pageStart + changed.end];
  // A page without text has no line between itself and the next.
  const lines = (Number(after !== '') - Number(before !== '')) * sectionBreak.length;
  const shift = after.length - before.length + lines;

  const lost = db
    .prepare<{ id: number }>('SELECT id FROM review_spans WHERE project_id = ? AND end_offset > ? AND start_offset < ?')
    .all(projectId, start, end);
  db.prepare(
    `UPDATE review_spans SET start_offset = start_offset + @shift, end_offset = end_offset + @shift
     WHERE project_id = @projectId AND start_offset >= @end`,
  ).run({ projectId, end, shift });
  // One whose words have changed is left out of the review anyhow, and no two spans may stand in one place.
  const remove = db.prepare(
    `DELETE FROM review_spans AS lost WHERE id = ? AND EXISTS (SELECT 1 FROM review_spans AS other
       WHERE other.project_id = lost.project_id AND other.start_offset = lost.start_offset
         AND other.end_offset = lost.end_offset AND other.id != lost.id)`,
  );
  for (const { id } of lost) remove.run(id);
}

const isInWord = (text: string, at: number) => /[\p{L}\p{N}]/u.test(text.charAt(at));

/** Where the first text differs from the second. A change begins with a whole word. */
function findChange(before: string, after: string): { readonly start: number; readonly end: number } {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  while (isInWord(before, start - 1) && (isInWord(before, start) || isInWord(after, start))) start--;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  return { start, end: before.length - same };
}
