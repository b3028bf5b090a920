import type { FeedbackOutcome } from '../../shared/review';
import type { Review } from './review';

/** Tells the library, once a visit, how a review ended. It counts what detection delivered and holds no text. */
export function recordReviewFeedback(review: Review, outcome: FeedbackOutcome): void {
  const { delivered, state } = review;
  const mode = delivered.mode ?? state.mode;
  if (review.feedbackSent || !mode || !delivered.hasDetection) return;
  review.feedbackSent = true;
  const byLabel: Record<string, number> = {};
  for (const { label } of delivered.spans) byLabel[label] = (byLabel[label] ?? 0) + 1;
  void review.bridge.redactionFeedback.record({
    mode,
    engines: [...new Set(delivered.spans.flatMap(({ detectedBy }) => detectedBy))],
    language: delivered.language ?? state.language ?? '',
    spanCount: delivered.spans.length,
    byLabel,
    outcome,
    rating: state.rating,
    issueReason: state.issueReason,
    note: null,
  });
}
