import { nextPlaceholders } from '../../shared/placeholder-numbering';
import type { ReviewSpan } from '../../shared/review';
import type { StoredSpan } from '../review-spans';

const placeOf = ({ start, end }: Pick<ReviewSpan, 'start' | 'end'>) => `${start}:${end}`;
const findOf = (span: Pick<ReviewSpan, 'start' | 'end' | 'label'>) => `${placeOf(span)}:${span.label}`;

/**
 * What a detection found, with the decisions that the user made on the same finds before. What they marked by hand stays
 * as well, and what they accepted where no find hides it now. All spans stand in the same text.
 */
export function carryDecisions(found: readonly StoredSpan[], before: readonly ReviewSpan[]): StoredSpan[] {
  const decisions = new Map(before.map((span) => [findOf(span), span.decision]));
  const finds = new Set(found.map(findOf));
  const hidden = found.filter((find) => decisions.get(findOf(find)) !== 'rejected');
  const isHidden = ({ start, end }: ReviewSpan) => hidden.some((find) => find.start <= start && find.end >= end);
  const own = before.filter(
    (span) =>
      !finds.has(findOf(span)) && (span.origin === 'manual' || (span.decision === 'accepted' && !isHidden(span))),
  );
  const ownPlaces = new Set(own.map(placeOf));
  const spans = found
    .filter((span) => !ownPlaces.has(placeOf(span)))
    .map((span) => ({ ...span, decision: decisions.get(findOf(span)) ?? span.decision }));
  const placeholderFor = nextPlaceholders(spans);
  for (const span of own) {
    const placeholder = placeholderFor(span.label);
    spans.push({ ...span, placeholder, origin: 'manual', propagatedFrom: null, mergeTail: false });
  }
  return spans.sort((a, b) => a.start - b.start);
}
