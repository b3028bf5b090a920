import type { Database } from '../library/database';
import { readReviewState } from './review-state';

/** A change was prepared on spans that were replaced since. The window looks for this code and loads the review again. */
export class StaleRevisionError extends Error {
  override readonly name = 'StaleRevisionError';

  constructor() {
    super('STALE_REVISION');
  }
}

export function assertReviewRevision(db: Database, projectId: string, expectedRevision: number): number {
  const { revision } = readReviewState(db, projectId);
  if (revision !== expectedRevision) throw new StaleRevisionError();
  return revision;
}

/** For each project the window's last write: the revision that it was built on, and the one that it made. */
const lastWrites = new Map<string, { readonly from: number; readonly to: number }>();

/** Call it when a write of the window is stored for good. */
export const noteWrite = (projectId: string, from: number, to: number): void =>
  void lastWrites.set(projectId, { from, to });

/** The revision that a closing page builds on, although it may not have heard of its own last write. */
export function revisionAtClosing(projectId: string, expectedRevision: number): number {
  const last = lastWrites.get(projectId);
  return last?.from === expectedRevision ? last.to : expectedRevision;
}

/** Answers the new revision. Call it in the transaction that rewrites the spans. */
export function bumpReviewRevision(db: Database, projectId: string): number {
  db.prepare('UPDATE projects SET review_revision = review_revision + 1 WHERE id = ?').run(projectId);
  return readReviewState(db, projectId).revision;
}
