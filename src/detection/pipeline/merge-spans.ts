import { type DetectedSpan, piiLabels } from '../../shared/pii';
import type { EngineSpan } from '../engines/pii-engine';
import { placeOf } from '../ranges';
import { and } from '../vocabulary/and';

/** One find on its way through the pipeline, with who made it: an engine, "echo" or "title-rule". */
export interface SpanHit {
  readonly span: EngineSpan & { readonly propagatedFrom?: string };
  readonly engineId: string;
}

/** A find that has no number yet. */
export type MergedSpan = Omit<DetectedSpan, 'placeholder'>;

type Open = { -readonly [Field in keyof MergedSpan]: MergedSpan[Field] } & { detectedBy: string[] };

const endsInWord = /[\p{L}\p{M}\p{N}]$/u;
const startsInWord = /^[\p{L}\p{M}\p{N}]/u;
/** What stands between two finds and belongs to neither: ", and ". */
const joint = new RegExp(`^[\\s,;:.]+(?:${and}\\s+)?`);
/** Finds with equal places and labels have the same key. */
export const keyOf = (span: EngineSpan): number => placeOf(span) * piiLabels.length + piiLabels.indexOf(span.label);

/**
 * Folds the finds of all engines into spans in text order that do not overlap. Of two that begin together the longer
 * one wins, then the more confident one. What reaches beyond an earlier span of another label keeps its tail.
 */
export function mergeSpanHits(hits: readonly SpanHit[]): MergedSpan[] {
  const sorted = [...hits].sort(
    ({ span: a }, { span: b }) => a.start - b.start || b.end - a.end || b.confidence - a.confidence,
  );
  const merged: Open[] = [];
  const byKey = new Map<number, Open>();
  const join = (open: Open, { span, engineId }: SpanHit) => {
    if (!open.detectedBy.includes(engineId)) open.detectedBy.push(engineId);
    open.confidence = Math.max(open.confidence, span.confidence);
  };

  for (const hit of sorted) {
    const { span, engineId } = hit;
    const key = keyOf(span);
    const same = byKey.get(key);
    const last = merged.at(-1);
    if (same) {
      join(same, hit);
    } else if (!last || span.start >= last.end) {
      const open = { ...span, detectedBy: [engineId] };
      merged.push(open);
      byKey.set(key, open);
    } else if (span.end > last.end && span.label === last.label) {
      last.text += span.text.slice(last.end - span.start);
      last.end = span.end;
      join(last, hit);
      byKey.set(key, last).set(keyOf(last), last);
    } else if (span.end > last.end) {
      const text = span.text.slice(last.end - span.start).replace(joint, '');
      if (!text) continue;
      const tail: Open = { ...span, start: span.end - text.length, text, detectedBy: [engineId] };
      if (endsInWord.test(last.text) && startsInWord.test(text)) tail.mergeTail = true;
      merged.push(tail);
      byKey.set(key, tail).set(keyOf(tail), tail);
    }
  }
  return merged;
}
