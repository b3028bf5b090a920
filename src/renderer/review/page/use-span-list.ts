import { useState } from 'react';
import type { ReviewSpan } from '../../../shared/review';

/**
 * The spans, but the same list as before while no two of them differ in what counts. Whatever is worked out from many
 * spans rests while only their decisions change.
 */
export function useSpanList(
  spans: readonly ReviewSpan[],
  isEqual: (a: ReviewSpan, b: ReviewSpan) => boolean,
): readonly ReviewSpan[] {
  const [list, setList] = useState(spans);
  const isSame =
    list === spans ||
    (list.length === spans.length && list.every((span, at) => span === spans[at] || isEqual(span, spans[at]!)));
  if (!isSame) setList(spans);
  return isSame ? list : spans;
}

export const standAlike = (a: ReviewSpan, b: ReviewSpan): boolean =>
  a.start === b.start && a.end === b.end && a.label === b.label;

/** True when an export would treat both in the same way. */
export const leaveAlike = (a: ReviewSpan, b: ReviewSpan): boolean =>
  standAlike(a, b) && (a.decision === 'rejected') === (b.decision === 'rejected');
