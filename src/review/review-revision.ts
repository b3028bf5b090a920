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

/** Answers the new revision. Call it in the transaction that rewrites the spans. */
export function bumpReviewRevision(db: Database, projectId: string): number {
  db.prepare('UPDATE projects SET review_revision = review_revision + 1 WHERE id = ?').run(projectId);
  return readReviewState(db, projectId).revision;
}
