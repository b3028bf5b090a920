import type { TextRange } from '../../../shared/page-quality';

/** A stretch of the text that is drawn on its own: some paragraphs, or a part of a very long one. */
export interface TextBlock extends TextRange {
  readonly text: string;
  /** About how many lines it fills, so that what is not drawn yet takes its room. */
  readonly lines: number;
}

const usualLength = 1500;
const longestLine = 6000;
const charactersPerLine = 84;

/** Where a block that begins at `start` ends: after a line, or after a word where a line has no end. */
function endOfBlock(text: string, start: number, end: number): number {
  if (end - start <= usualLength) return end;
  const lineEnd = text.indexOf('\n', start + usualLength) + 1;
  if (lineEnd && lineEnd <= end && lineEnd - start <= longestLine) return lineEnd;
  if (end - start <= longestLine) return end;
  const wordEnd = text.lastIndexOf(' ', start + longestLine) + 1;
  if (wordEnd > start) return wordEnd;
  const cut = start + longestLine;
  return /[\uDC00-\uDFFF]/.test(text[cut]!) ? cut - 1 : cut;
}

export function splitIntoBlocks(text: string, range: TextRange): TextBlock[] {
  const blocks: TextBlock[] = [];
  for (let start = range.start; start < range.end; ) {
    const end = endOfBlock(text, start, range.end);
    const part = text.slice(start, end);
    const lines = part.replace(/\n$/, '').split('\n');
    blocks.push({
      start,
      end,
      text: part,
      lines: lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line.length / charactersPerLine)), 0),
    });
    start = end;
  }
  return blocks;
}

/** The place of the block that holds an offset, or -1. */
export const blockAt = (blocks: readonly TextBlock[], offset: number): number =>
  blocks.findIndex(({ start, end }) => offset >= start && offset < end);

/** The ranges that can be drawn one after the other: of two that overlap, the first. */
export function withoutOverlaps<Range extends TextRange>(ranges: readonly Range[], within: TextRange): Range[] {
  let end = within.start;
  return ranges
    .filter(({ start }) => start >= within.start && start < within.end)
    .sort((a, b) => a.start - b.start)
    .filter((range) => {
      if (range.start < end) return false;
      end = range.end;
      return true;
    });
}

/** For each block, the ranges that reach into it. Both come in text order, and the ranges do not overlap. */
export function dealToBlocks<Range extends TextRange>(
  blocks: readonly TextBlock[],
  ranges: readonly Range[],
): readonly Range[][] {
  let next = 0;
  return blocks.map((block) => {
    const own: Range[] = [];
    while (next < ranges.length && ranges[next]!.start < block.end) own.push(ranges[next++]!);
    if (own.at(-1) && own.at(-1)!.end > block.end) next--; // goes on in the next block
    return own;
  });
}
