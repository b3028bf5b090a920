import { findValues } from '../shared/find-values';
import type { TextRange } from '../shared/page-quality';
import type { Database } from './database';
import { bumpReviewRevision, isReviewed } from './outdated-spans';
import { joinTexts, loadReviewText } from './review-text';

/** What happened to the review text: all that stood at `end` or behind it has moved. */
interface TextMove extends TextRange {
  readonly shift: number;
  /** What stood from `start` to `end`, and what stands there now. */
  readonly before: string;
  readonly after: string;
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

type Placed = TextRange & { readonly text: string };

/**
 * Puts spans where their words stand after a move. Within the change they are found again where their words stand as
 * often as before; others are left out.
 */
export function followText<Span extends Placed>(spans: readonly Span[], move: TextMove): Span[] {
  const { start, end, shift } = move;
  const changed = spans.filter((span) => span.end > start && span.start < end);
  const oldPlaces = findPlaces(move.before, changed);
  const newPlaces = findPlaces(move.after, changed);
  const findAgain = ({ start: at, text }: Span) => {
    const [old = [], now = []] = [oldPlaces.get(text), newPlaces.get(text)];
    const index = old.indexOf(at - start);
    return index >= 0 && old.length === now.length ? start + now[index]! : null;
  };
  return spans.flatMap((span) => {
    if (span.end <= start) return span;
    const at = span.start >= end ? span.start + shift : findAgain(span);
    return at === null ? [] : { ...span, start: at, end: at + span.end - span.start };
  });
}

/** Where the very words of these spans stand in a text. */
function findPlaces(text: string, spans: readonly Placed[]): ReadonlyMap<string, number[]> {
  const words = [...new Set(spans.map((span) => span.text))];
  const places = new Map(words.map((word) => [word, [] as number[]]));
  for (const { start, end } of findValues(text, words)) places.get(text.slice(start, end))?.push(start);
  return places;
}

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
  const move = {
    start,
    end,
    shift,
    before: before.text.slice(start, end),
    after: after.text.slice(start, end + shift),
    revision: bumpReviewRevision(db, projectId),
  };

  const lost = db
    .prepare<Placed & { id: number }>(
      `SELECT id, start_offset AS start, end_offset AS "end", original_text AS text FROM review_spans
       WHERE project_id = ? AND end_offset > ? AND start_offset < ?`,
    )
    .all(projectId, start, end);
  db.prepare(
    `UPDATE review_spans SET start_offset = start_offset + @shift, end_offset = end_offset + @shift
     WHERE project_id = @projectId AND start_offset >= @end`,
  ).run({ projectId, end, shift });
  const place = db.prepare('UPDATE review_spans SET start_offset = ?, end_offset = ? WHERE id = ?');
  const found = followText(lost, move);
  for (const span of found) place.run(span.start, span.end, span.id);
  // One whose words have changed is left out of the review anyhow, and no two spans may stand in one place.
  const remove = db.prepare(
    `DELETE FROM review_spans AS lost WHERE id = ? AND EXISTS (SELECT 1 FROM review_spans AS other
       WHERE other.project_id = lost.project_id AND other.start_offset = lost.start_offset
         AND other.end_offset = lost.end_offset AND other.id != lost.id)`,
  );
  const foundIds = new Set(found.map(({ id }) => id));
  for (const { id } of lost) if (!foundIds.has(id)) remove.run(id);
  return move;
}

const isInWord = (text: string, at: number) => /[\p{L}\p{N}]/u.test(text.charAt(at));

type ReviewText = ReturnType<typeof loadReviewText>;

/**
 * Where the first text differs from the second, in whole words. It is looked for in the sections that have changed: the
 * next one may begin with the very words that have gone.
 */
function findChange(before: ReviewText, after: ReviewText): { readonly start: number; readonly end: number } {
  const [old, now] = [before.sections, after.sections];
  const sections = Math.min(old.length, now.length);
  let lead = 0;
  while (lead < sections && old[lead] === now[lead]) lead++;
  let rest = 0;
  while (rest < sections - lead && old.at(-1 - rest) === now.at(-1 - rest)) rest++;

  const shorter = Math.min(before.text.length, after.text.length);
  const isShared = (test: (text: string) => boolean) => test(before.text) && test(after.text);
  const ahead = joinTexts(old.slice(0, lead));
  const behind = joinTexts(old.slice(old.length - rest));
  let start = isShared((text) => text.startsWith(ahead)) ? ahead.length : 0;
  let same = isShared((text) => text.endsWith(behind)) ? Math.min(behind.length, shorter - start) : 0;
  while (start < shorter - same && before.text[start] === after.text[start]) start++;
  while (same < shorter - start && before.text.at(-1 - same) === after.text.at(-1 - same)) same++;
  while (isInWord(before.text, start - 1) && (isInWord(before.text, start) || isInWord(after.text, start))) start--;
  const endsInWord = ({ text }: ReviewText) => isInWord(text, text.length - same - 1);
  while (isInWord(before.text, before.text.length - same) && (endsInWord(before) || endsInWord(after))) same--;
  return { start, end: before.text.length - same };
}
