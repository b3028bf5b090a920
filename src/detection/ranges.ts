export interface Range {
  readonly start: number;
  readonly end: number;
}

/** One number for each stretch of text, which maps and sets look up faster than a string. */
export const placeOf = ({ start, end }: Range): number => start * 2 ** 20 + (end - start);

/** Tells whether a stretch of text overlaps any of the ranges, however many they are. Touching is no overlap. */
export function overlapsAny(ranges: readonly Range[]): (start: number, end: number) => boolean {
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

/** The index of the first item that passes, in a list whose passing items all stand at its end. */
export function firstIndex<Item>(items: readonly Item[], passes: (item: Item) => boolean): number {
  let low = 0;
  let high = items.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (passes(items[middle]!)) high = middle;
    else low = middle + 1;
  }
  return low;
}
