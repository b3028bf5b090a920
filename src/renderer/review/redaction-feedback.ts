import type { FeedbackOutcome } from '../../shared/review';
import type { Review } from './review';

/** Tells the library, once a visit, how a review ended. It counts what detection delivered and holds no text. */
export function recordReviewFeedback(review: Review, outcome: FeedbackOutcome): void {
  const { feedbackContext, state } = review;
  const { detectedSpans, hasDetection } = feedbackContext;
  const mode = feedbackContext.mode ?? state.mode;
  if (review.feedbackSent || !mode || !hasDetection) return;
  review.feedbackSent = true;
  const byLabel: Record<string, number> = {};
  for (const { label } of detectedSpans) byLabel[label] = (byLabel[label] ?? 0) + 1;
  void review.bridge.redactionFeedback.record({
    mode,
    engines: [...new Set(detectedSpans.flatMap(({ detectedBy }) => detectedBy))],
    language: feedbackContext.language ?? state.language ?? '',
    spanCount: detectedSpans.length,
    byLabel,
    outcome,
    rating: state.rating,
    issueReason: state.issueReason,
    note: null,
  });
}
