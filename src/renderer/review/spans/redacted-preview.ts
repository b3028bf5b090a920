import { firstIndex } from '../../../shared/first-index';
import { carryMaskOrigins, type MaskEntry } from '../../../shared/mask-entries';
import type { TextRange } from '../../../shared/page-quality';
import { type PseudonymisedText, pseudonymiseText } from '../../../shared/pseudonymise-text';
import type { ReviewSpan } from '../../../shared/review';
import { tokenText } from '../../../shared/snapshot-tokens';

/** What a span becomes in the redacted text. */
export type SpanFate =
  | { readonly kind: 'kept' }
  | { readonly kind: 'unknown' }
  | { readonly kind: 'token'; readonly token: string }
  /** A longer span hides it. */
  | { readonly kind: 'part'; readonly token: string };

export interface RedactedPreview {
  readonly output: PseudonymisedText;
  readonly failed: boolean;
  readonly labelOf: (span: ReviewSpan) => SpanFate;
}

const nothing: PseudonymisedText = { text: '', tokens: [], runs: [], legacyGrouping: false };

/** What an export would hide: all but the spans that the user keeps in clear. */
const previewMask = (spans: readonly ReviewSpan[], mask: readonly MaskEntry[]): readonly MaskEntry[] =>
  carryMaskOrigins(mask, spans).filter((_entry, index) => spans[index]!.decision !== 'rejected');

/**
 * The text as it would leave Quorvan, without the code that ties its placeholders to a snapshot. A window cuts the
 * text, never the numbering. Spans outside the text are left out; a label that nobody knows fails the preview.
 */
export function buildRedactedPreview(
  text: string,
  spans: readonly ReviewSpan[],
  mask: readonly MaskEntry[],
  window?: TextRange,
): RedactedPreview {
  const isValid = ({ start, end }: ReviewSpan) =>
    Number.isInteger(start) && Number.isInteger(end) && start >= 0 && start < end && end <= text.length;
  let output: PseudonymisedText;
  try {
    output = pseudonymiseText(text, previewMask(spans.filter(isValid), mask), { namespace: null, window });
  } catch {
    return { output: nothing, failed: true, labelOf: () => ({ kind: 'unknown' }) };
  }
  return {
    output,
    failed: false,
    labelOf: (span) => {
      if (span.decision === 'rejected') return { kind: 'kept' };
      if (!isValid(span)) return { kind: 'unknown' };
      const run = output.runs[firstIndex(output.runs, ({ sourceStart }) => sourceStart > span.start) - 1];
      if (!run || run.sourceEnd <= span.start) return { kind: 'unknown' };
      return { kind: run.sourceStart === span.start ? 'token' : 'part', token: tokenText(null, run.body) };
    },
  };
}
