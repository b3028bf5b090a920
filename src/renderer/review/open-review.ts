import type { Bridge } from '../../shared/channels';
import type { ModelReadiness } from './detect/model-readiness';
import type { Detection } from './detection';
import { refreshSnapshots } from './hand-over';
import { loadReview } from './load-review';
import { followPageReads } from './quality-status';
import { recordReviewFeedback } from './redaction-feedback';
import { Review } from './review';

/** The reviews whose pages are open, and those that were left before all decisions on them could be saved. */
const reviews = new Set<Review>();

/** A new review, unless an earlier page of the project has left one that is still to be saved. */
export function reviewOf(projectId: string, bridge: Bridge, ask: Review['ask']): Review {
  for (const review of reviews) if (!review.mounted && !review.autosave.isUnsaved) reviews.delete(review);
  return (
    [...reviews].find((review) => !review.mounted && review.projectId === projectId) ??
    new Review(projectId, bridge, ask)
  );
}

/** The window may close before the next save is due. Later events would not reach the main process any more. */
export function saveBeforeUnload(): void {
  for (const { autosave } of reviews) autosave.saveBeforeUnload();
}

/** Starts all that the page does by itself. The returned function ends it and saves what is left. */
export function openReview(review: Review, detection: Detection, models: ModelReadiness): () => void {
  reviews.add(review);
  review.mounted = true;
  const stops = [review.autosave.start(), detection.subscribeDetectEvents(), followPageReads(review), models.stop];
  if (review.autosave.isUnsaved) review.autosave.saveNow();
  else void loadReview(review);
  void refreshSnapshots(review);
  return () => {
    review.mounted = false;
    for (const stop of stops) stop();
    recordReviewFeedback(review, 'dropped');
  };
}
