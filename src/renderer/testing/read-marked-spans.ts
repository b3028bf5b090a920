import { formatPlaceholder } from '../../shared/placeholder-numbering';
import type { ReviewSpan } from '../../shared/review';
import { readMarkedText } from '../../shared/testing/marked-text';
import { setSpanDecision, spanKey } from '../review/spans/decide-spans';

/**
 * Reads "Dear {private_person:Jan}" as a text and its spans. They are pending, but for those whose text is
 * named as kept.
 */
export function readMarkedSpans(marked: string, kept: readonly string[] = []): { text: string; spans: ReviewSpan[] } {
  const { source: text, mask } = readMarkedText(marked);
  const spans = mask.map(
    ({ start, end, label, origin, propagatedFrom, mergeTail }, index): ReviewSpan => ({
      start,
      end,
      label,
      text: text.slice(start, end),
      placeholder: formatPlaceholder(label, index + 1),
      confidence: 0.9,
      detectedBy: ['presidio'],
      decision: 'pending',
      origin,
      mergeTail,
      ...(propagatedFrom === null ? {} : { propagatedFrom }),
    }),
  );
  const decide = (list: readonly ReviewSpan[], span: ReviewSpan) =>
    kept.includes(span.text) ? setSpanDecision(list, spanKey(span), 'rejected') : list;
  return { text, spans: [...spans.reduce(decide, spans)] };
}

/** For tests: a list of spans as one line, such as "Jan accepted, Ewa pending". */
export const describeSpans = (spans: readonly ReviewSpan[]): string =>
  spans.map(({ text, decision }) => `${text} ${decision}`).join(', ');
