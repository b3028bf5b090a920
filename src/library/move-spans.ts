import type { TextRange } from '../shared/page-quality';
import type { Database } from './database';
import { bumpReviewRevision, isReviewed } from './outdated-spans';
import { joinTexts, loadReviewText } from './review-text';

/** What happened to the review text: all that stood at `end` or behind it has moved. */
interface TextMove {
  readonly start: number;
  readonly end: number;
  readonly shift: number;
  /** The revision that it made. */
  readonly revision: number;
}

/** For each project, how its text has moved since the library was opened. */
const movesIn = new WeakMap<Database, Map<string, readonly TextMove[]>>();

/**
 * Runs a change of a project's text and keeps its review spans on their words: those behind the change move with them.
 * The new revision tells an open page that the places it knows are no longer right. Never call it in a transaction.
 */
export function changeReviewText(db: Database, projectId: string, change: () => unknown): void {
  const move = db.transaction(() => moveSpansWithText(db, projectId, change));
  if (move) noteTextMove(db, projectId, move);
}

/** Call it when the change is stored for good. */
export function noteTextMove(db: Database, projectId: string, move: TextMove): void {
  const moves = movesIn.get(db) ?? new Map();
  movesIn.set(db, moves.set(projectId, [...(moves.get(projectId) ?? []), move]));
}

/** The moves that lead from one revision to another; null when since then more than the text has changed. */
export function findTextMoves(db: Database, projectId: string, from: number, to: number): readonly TextMove[] | null {
  const moves = movesIn.get(db)?.get(projectId) ?? [];
  const since = moves.filter(({ revision }) => revision > from && revision <= to);
  return from <= to && since.length === to - from ? since : null;
}

/** Puts spans where their words stand after a move. Those whose words have changed are left out. */
export const followText = <Span extends TextRange>(spans: readonly Span[], { start, end, shift }: TextMove): Span[] =>
  spans.flatMap((span) => {
    if (span.end <= start) return span;
    return span.start >= end ? { ...span, start: span.start + shift, end: span.end + shift } : [];
  });

function moveSpansWithText(db: Database, projectId: string, change: () => unknown): TextMove | null {
  if (!isReviewed(db, projectId)) {
    change();
    return null;
  }
  const before = loadReviewText(db, projectId);
  change();
  const after = loadReviewText(db, projectId);
  if (before.text === after.text) return null;
  const { start, end } = findChange(before, after);
  const shift = after.text.length - before.text.length;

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
  return { start, end, shift, revision: bumpReviewRevision(db, projectId) };
}

const isInWord = (text: string, at: number) => /[\p{L}\p{N}]/u.test(text.charAt(at));

type ReviewText = ReturnType<typeof loadReviewText>;

/**
 * Where the first text differs from the second. A change begins with a whole word. It is looked for in the sections that
 * have changed: the next one may begin with the very words that have gone.
 */
function findChange(before: ReviewText, after: ReviewText): { readonly start: number; readonly end: number } {
  const [old, now] = [before.sections, after.sections];
  const sections = Math.min(old.length, now.length);
  let lead = 0;
  while (lead < sections && old[lead] === now[lead]) lead++;
  let rest = 0;
  while (rest < sections - lead && old.at(-1 - rest) === now.at(-1 - rest)) rest++;

  const shorter = Math.min(before.text.length, after.text.length);
  let start = 0;
  let same = 0;
  const passStart = (limit: number) => {
    while (start < Math.min(limit, shorter - same) && before.text[start] === after.text[start]) start++;
  };
  const passEnd = (limit: number) => {
    while (same < Math.min(limit, shorter - start) && before.text.at(-1 - same) === after.text.at(-1 - same)) same++;
  };
  passStart(joinTexts(old.slice(0, lead)).length);
  passEnd(joinTexts(old.slice(old.length - rest)).length);
  passStart(shorter);
  passEnd(shorter);
  while (isInWord(before.text, start - 1) && (isInWord(before.text, start) || isInWord(after.text, start))) start--;
  return { start, end: before.text.length - same };
}
