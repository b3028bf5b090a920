import { joinMarkedLines } from '../../../shared/line-marks';
import { overlapsAny } from '../../../shared/overlaps-any';
import type { TextRange } from '../../../shared/page-quality';
import type { ResidualCandidate, ReviewSpan } from '../../../shared/review';
import { isInRange } from '../spans/review-sources';

/** All places with the same text: one row of the panel, and one decision. */
export interface ResidualGroup {
  readonly key: string;
  readonly text: string;
  readonly items: readonly ResidualCandidate[];
  /** The item that is surest. It says what the group is taken for. */
  readonly best: ResidualCandidate;
}

/** From this score on a suggestion is shown without asking for the weaker ones. */
export const strongScore = 0.5;

/** Two suggestions whose texts differ only in letter case and blanks are one. */
const normalizeResidualKey = (text: string): string =>
  joinMarkedLines(text).normalize('NFC').toLowerCase().replace(/\s+/g, ' ').trim();

/**
 * The suggestions for the stretch on show, the surest first. The spans are those of now, which may already hide what the
 * last scan found.
 */
export function groupResidualCandidates(
  candidates: readonly ResidualCandidate[],
  dismissed: ReadonlySet<string>,
  spans: readonly ReviewSpan[],
  range: TextRange | null,
): ResidualGroup[] {
  const isHidden = overlapsAny(spans.filter(({ decision }) => decision !== 'rejected'));
  const groups = new Map<string, ResidualCandidate[]>();
  for (const candidate of [...candidates].sort((a, b) => a.start - b.start)) {
    const key = normalizeResidualKey(candidate.text);
    if (!key || dismissed.has(key) || !isInRange(candidate, range) || isHidden(candidate.start, candidate.end))
      continue;
    const items = groups.get(key);
    if (items) items.push(candidate);
    else groups.set(key, [candidate]);
  }
  return [...groups]
    .map(([key, items]) => {
      const best = items.reduce((surest, item) => (item.score > surest.score ? item : surest));
      return { key, text: items[0]!.text, items, best };
    })
    .sort((a, b) => b.best.score - a.best.score || a.items[0]!.start - b.items[0]!.start);
}
