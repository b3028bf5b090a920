import { Fragment, memo, type ReactNode } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { TextBlock } from './text-blocks';

interface TextBlockViewProps<Range extends TextRange> {
  readonly block: TextBlock;
  /** The stretches to mark, in text order. They may begin before the block and end after it. */
  readonly ranges: readonly Range[];
  /** Draws one of them; `text` is its part within the block. */
  readonly mark: (range: Range, text: string) => ReactNode;
}

/**
 * Draws a part of a document. Its text nodes hold exactly the text, so that places on the page can be counted; the
 * browser leaves out the work for parts that are not in view.
 */
function DrawBlock<Range extends TextRange>({ block, ranges, mark }: TextBlockViewProps<Range>) {
  const pieces: ReactNode[] = [];
  let at = block.start;
  for (const range of ranges) {
    const start = Math.max(range.start, block.start);
    const end = Math.min(range.end, block.end);
    if (start > at) pieces.push(block.text.slice(at - block.start, start - block.start));
    pieces.push(
      <Fragment key={range.start}>{mark(range, block.text.slice(start - block.start, end - block.start))}</Fragment>,
    );
    at = end;
  }
  pieces.push(block.text.slice(at - block.start));
  return (
    <div
      className="text-block"
      data-start={block.start}
      data-end={block.end}
      style={{ containIntrinsicHeight: `auto calc(${block.lines} * 1lh)` }}
    >
      {pieces}
    </div>
  );
}

/** Drawn again only when something in the block has changed. */
export const TextBlockView = memo(
  DrawBlock,
  (before, after) =>
    before.block === after.block &&
    before.mark === after.mark &&
    before.ranges.length === after.ranges.length &&
    before.ranges.every((range, index) => range === after.ranges[index]),
) as typeof DrawBlock;
