import { useMemo } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { ReviewSpan } from '../../../shared/review';
import { useModel } from '../../model';
import { isBlocked, type Review, type ReviewPageState } from '../review';
import { currentRange, isInRange } from '../spans/review-sources';

/** What the page shows: the state of the review, and what follows from it in more than one place. */
export interface ReviewView extends ReviewPageState {
  /** The stretch of text on show, or null while the user has to pick a source. */
  readonly range: TextRange | null;
  readonly spansInView: readonly ReviewSpan[];
  readonly blocked: boolean;
}

export function useReviewView(review: Review): ReviewView {
  const state = useModel(review);
  const { sources, selectedUnit, originalText, spans } = state;
  const range = useMemo(
    () => currentRange(sources, selectedUnit, originalText.length),
    [sources, selectedUnit, originalText],
  );
  const spansInView = useMemo(() => spans.filter((span) => isInRange(span, range)), [spans, range]);
  return { ...state, range, spansInView, blocked: isBlocked(state) };
}
