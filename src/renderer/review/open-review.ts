import type { ModelReadiness } from './detect/model-readiness';
import type { Detection } from './detection';
import { refreshSnapshots } from './hand-over';
import { loadReview } from './load-review';
import { followPageReads } from './quality-status';
import { recordReviewFeedback } from './redaction-feedback';
import type { Review } from './review';

/** Starts all that the page does by itself. The returned function ends it and saves what is left. */
export function openReview(review: Review, detection: Detection, models: ModelReadiness): () => void {
  review.mounted = true;
  const stops = [review.autosave.start(), detection.subscribeDetectEvents(), followPageReads(review), models.stop];
  void loadReview(review);
  void refreshSnapshots(review);
  return () => {
    review.mounted = false;
    for (const stop of stops) stop();
    recordReviewFeedback(review, 'dropped');
  };
}
