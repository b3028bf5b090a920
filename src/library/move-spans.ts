import { findValues } from '../shared/find-values';
import type { ReviewSpan } from '../shared/review';
import type { Database } from './database';
import { findTextChange, type TextChange } from './find-text-change';
import { bumpReviewRevision, isReviewed } from './outdated-spans';
import { readSections } from './review-text';

interface TextMove extends TextChange {
  /** The revision that it made. */
  readonly revision: number;
}

/** For each project, the last moves of its text that came one right after the other. */
const movesIn = new WeakMap<Database, Map<string, readonly TextMove[]>>();

/**
 * Runs a change of a project's text and keeps its review spans on their words: those behind the change move with them.
 * The new revision tells an open page that the places it knows are no longer right. Never call it in a transaction.
 */
export function changeReviewText(db: Database, projectId: string, change: () => unknown): void {
  const move = db.transaction(() => moveSpansWithText(db, projectId, change));
  if (move) noteTextMove(db, projectId, move);
}

/**
 * Call it when spans that were built on an older text are stored for good. Until the window has read the review anew, it
 * goes on sending such spans, and they follow the text too.
 */
export const noteMovedSave = (db: Database, projectId: string, revision: number): void =>
  noteTextMove(db, projectId, { start: 0, end: 0, shift: 0, before: '', after: '', revision });

function noteTextMove(db: Database, projectId: string, move: TextMove): void {
  const projects = movesIn.get(db) ?? new Map<string, readonly TextMove[]>();
  const earlier = projects.get(projectId) ?? [];
  const isNext = earlier.at(-1)?.revision === move.revision - 1;
  movesIn.set(db, projects.set(projectId, isNext ? [...earlier, move] : [move]));
}

/** The moves that lead from one revision to another; null when since then more than the text has changed. */
export function findTextMoves(db: Database, projectId: string, from: number, to: number): readonly TextMove[] | null {
  const moves = movesIn.get(db)?.get(projectId) ?? [];
  const since = moves.filter(({ revision }) => revision > from && revision <= to);
  return from <= to && since.length === to - from ? since : null;
}

interface Placed extends Pick<ReviewSpan, 'text' | 'decision'> {
  start: number;
  end: number;
}

/**
 * Moves spans to where their words stand now, and answers them without those that have lost their place. Within the
 * change, the second "May" stays the second. One that may stay readable must also stand there as often as before, and
 * have an old neighbour: the month of May may be Mrs May now.
 */
export function followText<Span extends Placed>(spans: readonly Span[], move: TextMove): Span[] {
  const { start, end, shift, before, after } = move;
  const changed = spans.filter((span) => span.end > start && span.start < end);
  const oldPlaces = findPlaces(before, changed);
  const newPlaces = findPlaces(after, changed);
  const findAgain = ({ start: at, text, decision }: Span) => {
    const was = at - start;
    const [old = [], now = []] = [oldPlaces.get(text), newPlaces.get(text)];
    const is = now[old.indexOf(was)];
    if (is === undefined) return null;
    const isSame =
      old.length === now.length &&
      (textBefore(before, was) === textBefore(after, is) ||
        textBehind(before, was + text.length) === textBehind(after, is + text.length));
    return isSame || decision !== 'rejected' ? start + is : null;
  };
  return spans.filter((span) => {
    if (span.end <= start) return true;
    const at = span.start >= end ? span.start + shift : findAgain(span);
    if (at === null) return false;
    span.end += at - span.start;
    span.start = at;
    return true;
  });
}

const textBefore = (text: string, at: number) => text.slice(Math.max(0, at - 10), at);
const textBehind = (text: string, at: number) => text.slice(at, at + 10);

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
  const before = readSections(db, projectId).sections;
  change();
  const difference = findTextChange(before, readSections(db, projectId).sections);
  if (!difference) return null;
  const move = { ...difference, revision: bumpReviewRevision(db, projectId) };
  const { start, end, shift } = move;

  const lost = db
    .prepare<Placed & { id: number }>(
      `SELECT id, start_offset AS start, end_offset AS "end", original_text AS text, decision FROM review_spans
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
  // Should the same words stand in its old place, they may mean somebody else: nothing there stays readable.
  const doubt = db.prepare("UPDATE review_spans SET decision = 'pending' WHERE id = ? AND decision = 'rejected'");
  const foundIds = new Set(found.map(({ id }) => id));
  for (const { id } of lost.filter((span) => !foundIds.has(span.id))) {
    remove.run(id);
    doubt.run(id);
  }
  return move;
}
