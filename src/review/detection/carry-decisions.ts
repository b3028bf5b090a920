import type { TextRange } from '../../shared/page-quality';
import { nextPlaceholders } from '../../shared/placeholder-numbering';
import type { ReviewSpan } from '../../shared/review';
import type { StoredSpan } from '../review-spans';

const placeOf = ({ start, end }: Pick<ReviewSpan, 'start' | 'end'>) => `${start}:${end}`;
const findOf = (span: Pick<ReviewSpan, 'start' | 'end' | 'label'>) => `${placeOf(span)}:${span.label}`;
const inTextOrder = (a: TextRange, b: TextRange) => a.start - b.start;

/**
 * What a detection found, with the decisions that the user made on the same finds before. What they marked by hand stays
 * as well, and what they accepted where no find hides it now. All spans stand in the same text.
 */
export function carryDecisions(found: readonly StoredSpan[], before: readonly ReviewSpan[]): StoredSpan[] {
  const decisions = new Map(before.map((span) => [findOf(span), span.decision]));
  const finds = new Set(found.map(findOf));
  const readable = new Set(before.filter(({ decision }) => decision === 'rejected').map(placeOf));
  const hidden = found.filter((find) => !readable.has(placeOf(find))).sort(inTextOrder);
  let next = 0;
  let hiddenUpTo = 0;
  /** Asked in text order. */
  const isHidden = ({ start, end }: ReviewSpan) => {
    for (; next < hidden.length && hidden[next]!.start <= start; next++)
      hiddenUpTo = Math.max(hiddenUpTo, hidden[next]!.end);
    return end <= hiddenUpTo;
  };
  const own = [...before]
    .sort(inTextOrder)
    .filter(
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
  return spans.sort(inTextOrder);
}
