import { useVirtualizer } from '@tanstack/react-virtual';
import { Fragment, memo, type ReactElement, type ReactNode, type RefObject, useEffect, useState } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import { gapsAround, rangeWith } from '../virtual-rows';
import type { TextBlock } from './text-blocks';

const lineHeight = 28;

interface TextBlockViewProps<Range extends TextRange> {
  readonly block: TextBlock;
  /** The stretches to mark, in text order. They may begin before the block and end after it. */
  readonly ranges: readonly Range[];
  /** Draws one of them, with a key; `text` is its part within the block. */
  readonly mark: (range: Range, text: string) => ReactElement;
}

/** Draws a part of a document. Its text nodes hold exactly the text, so that places on the page can be counted. */
function drawBlock<Range extends TextRange>({ block, ranges, mark }: TextBlockViewProps<Range>) {
  const pieces: ReactNode[] = [];
  let at = block.start;
  for (const range of ranges) {
    const start = Math.max(range.start, block.start);
    const end = Math.min(range.end, block.end);
    if (start > at) pieces.push(block.text.slice(at - block.start, start - block.start));
    pieces.push(mark(range, block.text.slice(start - block.start, end - block.start)));
    at = end;
  }
  pieces.push(block.text.slice(at - block.start));
  return <>{pieces}</>;
}

/** Drawn again only when something in the block has changed. */
const BlockPieces = memo(
  drawBlock,
  (before, after) =>
    before.block === after.block &&
    before.mark === after.mark &&
    before.ranges.length === after.ranges.length &&
    before.ranges.every((range, index) => range === after.ranges[index]),
) as typeof drawBlock;

/** True once the user searches the page or selects all of it, until the next click: the browser knows only what is drawn. */
function useNeedsAll(): boolean {
  const [needsAll, setNeedsAll] = useState(false);
  useEffect(() => {
    const notice = ({ key, ctrlKey, metaKey }: KeyboardEvent) => {
      if (key === 'F3' || ((ctrlKey || metaKey) && /^[af]$/i.test(key))) setNeedsAll(true);
    };
    const forget = () => setNeedsAll(false);
    addEventListener('keydown', notice);
    addEventListener('mousedown', forget);
    return () => {
      removeEventListener('keydown', notice);
      removeEventListener('mousedown', forget);
    };
  }, []);
  return needsAll;
}

/** Keeps to the blocks near the view, and to one that must stay although it is out of view. */
export function useBlocksInView(blocks: readonly TextBlock[], scroller: Element, pinned?: RefObject<number | null>) {
  const needsAll = useNeedsAll();
  return useVirtualizer({
    count: blocks.length,
    getScrollElement: () => scroller,
    estimateSize: (index) => blocks[index]!.lines * lineHeight,
    overscan: needsAll ? blocks.length : 3,
    rangeExtractor: (range) => rangeWith(range, pinned?.current ?? range.startIndex),
  });
}

interface TextBlocksViewProps<Range extends TextRange> {
  readonly blocks: readonly TextBlock[];
  readonly inView: ReturnType<typeof useBlocksInView>;
  /** For each block, what to mark in it. */
  readonly ranges: readonly (readonly Range[])[];
  readonly mark: TextBlockViewProps<Range>['mark'];
}

/** A text of any length, of which only the blocks near the view exist. */
export function TextBlocksView<Range extends TextRange>(props: TextBlocksViewProps<Range>) {
  const { blocks, inView, ranges, mark } = props;
  const items = inView.getVirtualItems();
  const gaps = gapsAround(items, inView.getTotalSize());
  return (
    <>
      {items.map(({ index }, at) => {
        const block = blocks[index]!;
        return (
          <Fragment key={block.start}>
            {gaps[at]! > 0 && <div style={{ height: gaps[at] }} />}
            <div ref={inView.measureElement} data-index={index} data-start={block.start} data-end={block.end}>
              <BlockPieces block={block} ranges={ranges[index]!} mark={mark} />
            </div>
          </Fragment>
        );
      })}
      <div style={{ height: gaps.at(-1) }} />
    </>
  );
}
