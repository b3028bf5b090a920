import { nextPlaceholders } from '../../shared/placeholder-numbering';
import type { ReviewSpan } from '../../shared/review';
import type { StoredSpan } from '../review-spans';

const placeOf = ({ start, end }: Pick<ReviewSpan, 'start' | 'end'>) => `${start}:${end}`;
const findOf = (span: Pick<ReviewSpan, 'start' | 'end' | 'label'>) => `${placeOf(span)}:${span.label}`;

/**
 * What a detection found, with the decisions that the user made on the same finds before, and with what they marked by
 * hand. All spans stand in the same text.
 */
export function carryDecisions(found: readonly StoredSpan[], before: readonly ReviewSpan[]): StoredSpan[] {
  const decisions = new Map(before.map((span) => [findOf(span), span.decision]));
  const finds = new Set(found.map(findOf));
  const marked = before.filter((span) => span.origin === 'manual' && !finds.has(findOf(span)));
  const markedPlaces = new Set(marked.map(placeOf));
  const spans = found
    .filter((span) => !markedPlaces.has(placeOf(span)))
    .map((span) => ({ ...span, decision: decisions.get(findOf(span)) ?? span.decision }));
  const placeholderFor = nextPlaceholders(spans);
  for (const span of marked) {
    const placeholder = placeholderFor(span.label);
    spans.push({ ...span, placeholder, origin: 'manual', propagatedFrom: null, mergeTail: false });
  }
  return spans.sort((a, b) => a.start - b.start);
}
