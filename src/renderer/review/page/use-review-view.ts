import { useMemo } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { ReviewSpan } from '../../../shared/review';
import { isBlocked, type ReviewPageState } from '../review';
import { assessResidualRisk, type ResidualRisk } from '../spans/residual-risk';
import { currentRange, isInRange } from '../spans/review-sources';

/** What follows from the state of a review and is shown in more than one place. */
export interface ReviewView {
  /** The stretch of text on show, or null while the user has to pick a source. */
  readonly range: TextRange | null;
  readonly spansInView: readonly ReviewSpan[];
  readonly blocked: boolean;
  readonly risk: ResidualRisk;
}

export function useReviewView(state: ReviewPageState): ReviewView {
  const { sources, selectedUnit, originalText, spans, mode } = state;
  const range = useMemo(
    () => currentRange(sources, selectedUnit, originalText.length),
    [sources, selectedUnit, originalText],
  );
  const spansInView = useMemo(() => spans.filter((span) => isInRange(span, range)), [spans, range]);
  const risk = useMemo(() => assessResidualRisk(spans, mode), [spans, mode]);
  return { range, spansInView, blocked: isBlocked(state), risk };
}
