import type { ParseKeys } from 'i18next';
import type { ReviewSpan } from '../../shared/review';
import { withCause } from '../shell/language/failure-message';
import { i18n } from '../shell/language/i18n';
import { decisionFingerprint } from './autosave';
import { reactToStaleRevision } from './load-review';
import type { Review } from './review';
import { reviewErrorCode } from './review-error-code';

/** Stores the spans, unless another save or a detection came first: then the page takes what the library holds. */
export async function saveReview(review: Review, spans: readonly ReviewSpan[], isLast = false): Promise<void> {
  try {
    const { projectId, bridge, expectedRevision } = review;
    const { revision } = await bridge.review.save(projectId, spans, '', expectedRevision!, isLast);
    review.adoptSaved(spans, revision);
  } catch (error) {
    if (reviewErrorCode(error) === 'STALE_REVISION') void reactToStaleRevision(review, spans);
    if (/project not found/.test(String(error))) review.expectedRevision = undefined; // it was deleted: try no more
    throw error;
  }
}

/** Takes note that the library holds these spans now. */
export function adoptStored(review: Review, spans: readonly ReviewSpan[], revision: number | undefined): void {
  review.autosave.markSaved(spans);
  review.adoptSaved(spans, revision);
}

/** Saves what is left to save. When that fails, the user reads what did not happen because of it. */
export async function saveBefore(review: Review, failureKey: ParseKeys): Promise<boolean> {
  try {
    await review.autosave.flushSave();
    return true;
  } catch (error) {
    console.error('review: stopped, saving the current decisions failed', error);
    tellNotSaved(review, failureKey, error);
    return false;
  }
}

export function tellNotSaved(review: Review, failureKey: ParseKeys, error: unknown): void {
  // A stale revision has brought its own message, which says more.
  if (reviewErrorCode(error) !== 'STALE_REVISION') review.tell('error', withCause(i18n.t(failureKey), error));
}

const contentOf = (spans: readonly ReviewSpan[]): string => {
  const inOrder = [...spans].sort((a, b) => a.start - b.start || a.end - b.end);
  return decisionFingerprint(inOrder) + inOrder.map(({ label, text }) => `${label}${text}`).join('|');
};

/**
 * Learns whether spans were stored although the call that carried them failed later on. Without this, the next decision
 * would be refused as out of date, and lost.
 */
export async function adoptIfStored(review: Review, spans: readonly ReviewSpan[]): Promise<void> {
  try {
    const stored = await review.bridge.review.load(review.projectId);
    if (contentOf(stored.spans) === contentOf(spans)) adoptStored(review, spans, stored.revision);
  } catch (error) {
    console.error('review:load (after a failed export) failed', error);
  }
}
