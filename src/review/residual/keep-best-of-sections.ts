import type { TextRange } from '../../shared/page-quality';
import type { ResidualCandidate } from '../../shared/review';

/** The most candidates that one page or chapter answers. */
const maxInSection = 300;

/**
 * Leaves each page or chapter its best candidates, in the order given, and names those that had more. `starts` says where
 * pages and chapters begin.
 */
export function keepBestOfSections(
  candidates: readonly ResidualCandidate[],
  textLength: number,
  starts: readonly number[],
): { kept: readonly ResidualCandidate[]; truncatedRanges: TextRange[] } {
  if (candidates.length <= maxInSection) return { kept: candidates, truncatedRanges: [] };
  const inner = starts.filter((start) => start > 0 && start < textLength);
  const bounds = [0, ...new Set(inner.sort((a, b) => a - b)), textLength];

  const kept: ResidualCandidate[] = [];
  const truncatedRanges: TextRange[] = [];
  let next = 0;
  for (const [i, end] of bounds.slice(1).entries()) {
    const first = next;
    while (next < candidates.length && (candidates[next]!.start < end || end === textLength)) next++;
    const own = candidates.slice(first, next);
    if (own.length > maxInSection) truncatedRanges.push({ start: bounds[i]!, end });
    const best = new Set([...own].sort((a, b) => b.score - a.score).slice(0, maxInSection));
    kept.push(...own.filter((candidate) => best.has(candidate)));
  }
  return { kept, truncatedRanges };
}
