/*
 * Replaces each organisation span that looks like an institution by pieces of the other hits
 * inside it, and passes the remaining spans through. Hits are first assigned to the institutions
 * they overlap; then they are ranked and cut for each institution, so that its pieces share no
 * character.
 */
import { firstIndex } from '../../shared/first-index';
import { looksLikeInstitution } from '../engines/looks-like-institution';
import type { EngineSpan } from '../engines/pii-engine';
import type { Range } from '../ranges';
import type { MergedSpan, SpanHit } from './merge-spans';

/**
 * Takes public bodies out of the spans: they are not personal data. A name or place inside one that an engine
 * labelled otherwise stays, the longest and most confident first. The spans do not overlap.
 */
export function fixInstitutionOrgs(
  spans: readonly MergedSpan[],
  hits: readonly SpanHit[],
  onDrop?: (span: MergedSpan) => void,
): MergedSpan[] {
  const isInstitution = ({ label, text }: Pick<EngineSpan, 'label' | 'text'>) =>
    label === 'private_org' && looksLikeInstitution(text);
  const institutions = spans.filter(isInstitution);
  if (institutions.length === 0) return [...spans];

  const inside = new Map(institutions.map((span) => [span, [] as SpanHit[]]));
  for (const hit of hits) {
    // Both bounds need the spans in text order and without overlaps: the slice runs from the first
    // institution that ends behind the hit's start up to the first that starts at or behind its
    // end.
    const overlapped = institutions.slice(
      firstIndex(institutions, ({ end }) => end > hit.span.start),
      firstIndex(institutions, ({ start }) => start >= hit.span.end),
    );
    // A hit that is an institution itself is no candidate, or it would bring back what is being
    // taken out.
    if (overlapped.length > 0 && !isInstitution(hit.span)) for (const span of overlapped) inside.get(span)!.push(hit);
  }

  const kept = spans.filter((span) => !inside.has(span));
  for (const [span, candidates] of inside) {
    onDrop?.(span);
    const { propagatedFrom: _, mergeTail: __, ...rest } = span;
    const taken: Range[] = [];
    const byRank = ({ span: a }: SpanHit, { span: b }: SpanHit) =>
      b.end - b.start - (a.end - a.start) || b.confidence - a.confidence || a.start - b.start;
    for (const { span: hit, engineId } of candidates.sort(byRank)) {
      const { label, confidence } = hit;
      // A hit may reach beyond the institution, so it is clipped first, and then loses what better
      // ranked hits hold. Once 13–20 is taken, a hit at 15–20 leaves nothing.
      const pieces = subtractIntervals(Math.max(hit.start, span.start), Math.min(hit.end, span.end), taken);
      taken.push(...pieces);
      for (const { start, end } of pieces) {
        const text = span.text.slice(start - span.start, end - span.start);
        kept.push({ ...rest, start, end, text, label, confidence, detectedBy: [engineId] });
      }
    }
  }
  // The pieces were appended behind the kept spans, so text order has to be restored.
  return kept.sort((a, b) => a.start - b.start || a.end - b.end);
}

/** What is left of a stretch when the occupied ranges are taken out. */
function subtractIntervals(start: number, end: number, occupied: readonly Range[]): Range[] {
  // One occupied range can split a piece in two: 0–20 without 5–8 leaves 0–5 and 8–20. Rests of no
  // length are dropped.
  return occupied.reduce(
    (pieces, taken) =>
      pieces.flatMap((piece) =>
        taken.end <= piece.start || taken.start >= piece.end
          ? [piece]
          : [
              { start: piece.start, end: taken.start },
              { start: taken.end, end: piece.end },
            ].filter((rest) => rest.end > rest.start),
      ),
    [{ start, end }],
  );
}
