import { firstIndex } from './first-index';
import type { TextRange } from './page-quality';

/** Tells whether a stretch of text overlaps any of the ranges, however many they are. Touching is no overlap. */
export function overlapsAny(ranges: readonly TextRange[]): (start: number, end: number) => boolean {
  const covered: { start: number; end: number }[] = [];
  for (const { start, end } of ranges.filter((range) => range.end > range.start).sort((a, b) => a.start - b.start)) {
    const last = covered.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, end);
    else covered.push({ start, end });
  }
  return (start, end) => {
    const next = covered[firstIndex(covered, (range) => range.end > start)];
    return next !== undefined && start < end && next.start < end;
  };
}
