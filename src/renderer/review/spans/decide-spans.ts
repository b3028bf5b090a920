import type { PiiLabel } from '../../../shared/pii';
import type { ReviewSpan, SpanDecision } from '../../../shared/review';

type Spans = readonly ReviewSpan[];

/** What tells the spans of a review apart: where they stand. */
export type ReviewSpanKey = `${number}:${number}`;

export const spanKey = ({ start, end }: Pick<ReviewSpan, 'start' | 'end'>): ReviewSpanKey => `${start}:${end}`;

type Test = (span: ReviewSpan) => boolean;

const isPending: Test = ({ decision }) => decision === 'pending';

/** Gives a decision to the spans that pass; the same list comes back when none does. */
function decide(spans: Spans, decision: SpanDecision, passes: Test): Spans {
  return spans.some(passes) ? spans.map((span) => (passes(span) ? { ...span, decision } : span)) : spans;
}

export function setSpanDecision(spans: Spans, key: ReviewSpanKey, decision: SpanDecision): Spans {
  const index = spans.findIndex((span) => spanKey(span) === key);
  const span = spans[index];
  return !span || span.decision === decision ? spans : spans.with(index, { ...span, decision });
}

export const setPendingDecision = (spans: Spans, decision: SpanDecision, inView: Test): Spans =>
  decide(spans, decision, (span) => isPending(span) && inView(span));

export const countPending = (spans: Spans): number => spans.filter(isPending).length;

/** Whether a bulk decision at this threshold takes the span along. */
export const isConfident = (span: ReviewSpan, confidenceMin: number): boolean =>
  isPending(span) && span.confidence >= confidenceMin;

export const acceptConfidentSpans = (spans: Spans, confidenceMin: number, inView: Test): Spans =>
  decide(spans, 'accepted', (span) => isConfident(span, confidenceMin) && inView(span));

/** "off" when every span of the label is kept in clear, "mixed" when some are. */
export function labelRedactionState(spans: Spans, label: PiiLabel): 'redacted' | 'mixed' | 'off' {
  const decisions = new Set(
    spans.filter((span) => span.label === label).map(({ decision }) => decision === 'rejected'),
  );
  if (!decisions.has(true)) return 'redacted';
  return decisions.has(false) ? 'mixed' : 'off';
}

/** Keeps all spans of a label in clear, or takes that back. What was accepted stays accepted. */
export const setLabelRedacted = (spans: Spans, label: PiiLabel, on: boolean): Spans =>
  decide(spans, on ? 'pending' : 'rejected', (span) => span.label === label && (span.decision === 'rejected') === on);
