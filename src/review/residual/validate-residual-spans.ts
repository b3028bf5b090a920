/*
 * Checks spans of unknown shape against the length of the text and reduces them to what the scan
 * needs: place and, if there is one, label. A bad span throws an error of this module's own class.
 */
import type { CoveringSpan } from '../../detection/residual/scan-residual';
import type { SpanDecision } from '../../shared/review';
import { checkSpans, decisionCheck, labelCheck, placeChecks, type SpanCheck } from '../validate-review-spans';

class ResidualSpanValidationError extends Error {
  override readonly name = 'ResidualSpanValidationError';

  constructor(reason: string) {
    super(`review:residual rejected: ${reason}`);
  }
}

/**
 * Wraps a check so that a missing field passes, while a field that is there must still be good.
 */
const ifGiven = (field: string, [isGood, reason]: SpanCheck): SpanCheck => [
  (span, textLength) => span[field] === undefined || isGood(span, textLength),
  reason,
];
const checks = [...placeChecks, ifGiven('label', labelCheck), ifGiven('decision', decisionCheck)];

/** The spans that hide something. What the user keeps in clear text covers nothing. */
export function validateResidualSpans(spans: unknown, textLength: number): CoveringSpan[] {
  checkSpans(spans, textLength, checks, (reason) => new ResidualSpanValidationError(reason));
  // The cast is sound only after `checkSpans` has run. A span without a decision still covers its
  // text.
  return (spans as readonly (CoveringSpan & { readonly decision?: SpanDecision })[])
    .filter(({ decision }) => decision !== 'rejected')
    .map(({ start, end, label }) => ({ start, end, ...(label !== undefined && { label }) }));
}
