import { defaultRangeExtractor, type Range, type VirtualItem } from '@tanstack/react-virtual';

/** The items to draw: those in view, and some that must exist wherever they are. */
export const rangeWith = (range: Range, ...others: readonly number[]): number[] =>
  [...new Set([...defaultRangeExtractor(range), ...others])].sort((a, b) => a - b);

/** The room to leave before each of the drawn items, and after the last, for those that are not drawn. */
export function gapsAround(items: readonly VirtualItem[], totalSize: number): readonly number[] {
  const ends = [0, ...items.map(({ end }) => end)];
  return [...items.map(({ start }) => start), totalSize].map((start, index) => Math.max(0, start - ends[index]!));
}
