import type { TextRange } from '../../../shared/page-quality';

/** The last item that starts before a place, of items sorted by their start. */
export function lastBefore<Item>(
  items: readonly Item[],
  place: number,
  startOf: (item: Item) => number,
): Item | undefined {
  let low = 0;
  let high = items.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (startOf(items[middle]!) < place) low = middle + 1;
    else high = middle;
  }
  return items[low - 1];
}

/** Tells whether a stretch shares text with any of many ranges. */
export function overlapTest(ranges: readonly TextRange[]): (stretch: TextRange) => boolean {
  const merged: { start: number; end: number }[] = [];
  for (const { start, end } of ranges.filter((range) => range.end > range.start).sort((a, b) => a.start - b.start)) {
    const last = merged.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, end);
    else merged.push({ start, end });
  }
  return ({ start, end }) => (lastBefore(merged, end, (range) => range.start)?.end ?? -1) > start;
}
