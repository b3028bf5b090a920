import type { Database } from '../library/database';
import { readReviewState } from './review-state';

/** A change was prepared on spans that were replaced since. The window looks for this code and loads the review again. */
export class StaleRevisionError extends Error {
  override readonly name = 'StaleRevisionError';

  constructor() {
    super('STALE_REVISION');
  }
}

export function assertReviewRevision(db: Database, projectId: string, expectedRevision: number): void {
  if (readReviewState(db, projectId).revision !== expectedRevision) throw new StaleRevisionError();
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
