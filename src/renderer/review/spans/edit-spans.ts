import type { TextRange } from '../../../shared/page-quality';
import type { PiiLabel } from '../../../shared/pii';
import { nextPlaceholders } from '../../../shared/placeholder-numbering';
import type { ReviewSpan } from '../../../shared/review';
import { type ReviewSpanKey, spanKey } from './decide-spans';

type Spans = readonly ReviewSpan[];

const inTextOrder = (spans: Spans): Spans => [...spans].sort((a, b) => a.start - b.start);

/** Moves a span to new bounds, unless another span stands exactly there. */
function applyRebound(spans: Spans, key: ReviewSpanKey, start: number, end: number, text: string): Spans {
  const newKey = spanKey({ start, end });
  if (newKey !== key && spans.some((span) => spanKey(span) === newKey)) return spans;
  return inTextOrder(
    spans.map((span) => (spanKey(span) === key ? { ...span, start, end, text: text.slice(start, end) } : span)),
  );
}

/** Redacts the given stretches: a span that stands exactly there is accepted, elsewhere the user gets a new one. */
export function applyManualSpans(
  spans: Spans,
  items: readonly (TextRange & { readonly label: PiiLabel })[],
  text: string,
): Spans {
  const result = [...spans];
  const places = new Map(result.map((span, index) => [spanKey(span), index]));
  const placeholderFor = nextPlaceholders(spans);
  let changed = false;
  for (const { start, end, label } of items) {
    const index = places.get(spanKey({ start, end }));
    const twin = index === undefined ? undefined : result[index];
    if (twin?.decision === 'accepted') continue;
    changed = true;
    if (twin) {
      result[index!] = { ...twin, decision: 'accepted' };
      continue;
    }
    places.set(spanKey({ start, end }), result.length);
    result.push({
      label,
      start,
      end,
      text: text.slice(start, end),
      placeholder: placeholderFor(label),
      confidence: 1,
      detectedBy: ['manual'],
      decision: 'accepted',
    });
  }
  return changed ? inTextOrder(result) : spans;
}

/** A selection inside a span shrinks the span to it; any other grows the span to hold both. */
const reboundBounds = (span: TextRange, start: number, end: number): TextRange =>
  start >= span.start && end <= span.end
    ? { start, end }
    : { start: Math.min(span.start, start), end: Math.max(span.end, end) };

/** The span that a selection means: the selected one if they touch, else the one that shares most with it. */
function spanUnder(spans: Spans, { start, end }: TextRange, selected: ReviewSpanKey | null): ReviewSpan | undefined {
  const shared = (span: ReviewSpan) => Math.min(span.end, end) - Math.max(span.start, start);
  const touching = spans.filter((span) => shared(span) >= 0);
  return (
    touching.find((span) => spanKey(span) === selected) ??
    touching.reduce<ReviewSpan | undefined>(
      (best, span) => (best && shared(best) >= shared(span) ? best : span),
      undefined,
    )
  );
}

/** What dragging over text does: it moves the span under the selection, or adds one. */
export function markSelection(
  spans: Spans,
  selection: TextRange,
  selected: ReviewSpanKey | null,
  text: string,
): { readonly spans: Spans; readonly selected: ReviewSpanKey } {
  const span = spanUnder(spans, selection, selected);
  if (!span) {
    return {
      spans: applyManualSpans(spans, [{ ...selection, label: 'private_person' }], text),
      selected: spanKey(selection),
    };
  }
  const { start, end } = reboundBounds(span, selection.start, selection.end);
  return { spans: applyRebound(spans, spanKey(span), start, end, text), selected: spanKey({ start, end }) };
}
