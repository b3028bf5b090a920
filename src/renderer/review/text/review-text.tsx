import { type CSSProperties, type MouseEvent, memo, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextRange } from '../../../shared/page-quality';
import type { ReviewSource, ReviewSpan } from '../../../shared/review';
import { glide } from '../../shell/parts/glide';
import { labelDisplayName, labelTone } from '../labels';
import type { Review } from '../review';
import { type ReviewSpanKey, spanKey } from '../spans/decide-spans';
import { sourceStart } from '../spans/review-sources';
import { selectionOffsets } from './selection-offsets';
import { blockAt, dealToBlocks, splitIntoBlocks, withoutOverlaps } from './text-blocks';
import { TextBlocksView, useBlocksInView } from './text-blocks-view';

interface ReviewTextProps {
  readonly review: Review;
  readonly text: string;
  readonly range: TextRange;
  readonly spans: readonly ReviewSpan[];
  readonly sources: readonly ReviewSource[];
  readonly selectedSpanKey: ReviewSpanKey | null;
  readonly confidenceMin: number;
  readonly scroller: Element;
}

/** The beginning of a source: it takes no room. */
interface UnitMark extends TextRange {
  readonly unit: number;
}

const percent = (confidence: number) => Math.round(confidence * 100);

function drawSpan(span: ReviewSpan, text: string) {
  const name = labelDisplayName(span.label);
  const confidence = percent(span.confidence);
  return (
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: readers that know marks tell what was found
    <mark
      key={spanKey(span)}
      data-span={spanKey(span)}
      data-confidence={confidence}
      aria-label={`${name}: ${span.text} (${confidence}%)`}
      title={`${name} — ${confidence}%`}
      className={`find find-${span.decision}`}
      style={{ ...labelTone(span.label), '--confidence': confidence } as CSSProperties}
    >
      {text}
    </mark>
  );
}

/** After a jump the blocks around are measured, which moves the text for some frames. */
function showInMiddle(mark: Element, frames: number): void {
  mark.scrollIntoView({ behavior: frames ? 'instant' : glide(), block: 'center' });
  if (frames) requestAnimationFrame(() => showInMiddle(mark, frames - 1));
}

const spanAt = (target: EventTarget): ReviewSpanKey | undefined =>
  (target as Element).closest<HTMLElement>('[data-span]')?.dataset.span as ReviewSpanKey | undefined;

/**
 * The text with its finds marked. A click selects a find, a double-click keeps it in clear, and dragging over text moves
 * the find under the pointer or adds one.
 */
export const ReviewText = memo(function ReviewText(props: ReviewTextProps) {
  const { review, text, range, spans, sources, selectedSpanKey, confidenceMin, scroller } = props;
  const { i18n } = useTranslation();
  const pane = useRef<HTMLDivElement>(null);
  const hasJustMarked = useRef(false);
  /** The block where the mouse was pressed: a selection lasts while both its ends exist. */
  const pressedBlock = useRef<number | null>(null);

  const blocks = useMemo(() => splitIntoBlocks(text, range), [text, range]);
  const inView = useBlocksInView(blocks, scroller, pressedBlock);
  const units = useMemo(
    () =>
      sources.map((source): UnitMark => {
        const start = sourceStart(source, text.length);
        return { start, end: start, unit: source.index };
      }),
    [sources, text],
  );
  const dealt = useMemo(
    () => dealToBlocks(blocks, withoutOverlaps<UnitMark | ReviewSpan>([...units, ...spans], range)),
    [blocks, units, spans, range],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the names of the labels follow the language
  const draw = useMemo(
    () => (mark: UnitMark | ReviewSpan, part: string) =>
      'unit' in mark ? <span key={`unit ${mark.unit}`} data-unit={mark.unit} /> : drawSpan(mark, part),
    [i18n.language],
  );

  const selectedMarks = () => pane.current!.querySelectorAll(`[data-span="${selectedSpanKey}"]`);
  useLayoutEffect(() => {
    const marks = selectedMarks();
    for (const mark of marks) mark.toggleAttribute('data-selected', true);
    return () => {
      for (const mark of marks) mark.removeAttribute('data-selected');
    };
  });

  /**
   * A span that was selected elsewhere has to come into view as soon as it is drawn: at once after a jump, else with a
   * glide. One that was selected here stays where it is, or the second click of a double-click would miss it.
   */
  const awaited = useRef<'jump' | 'glide' | null>(null);
  const selectedHere = useRef<ReviewSpanKey | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new selection moves the text
  useEffect(() => {
    const isHere = selectedSpanKey === selectedHere.current;
    selectedHere.current = null;
    if (isHere) return;
    const block = blockAt(blocks, Number(selectedSpanKey?.split(':')[0] ?? -1));
    awaited.current = block < 0 ? null : selectedMarks().length ? 'glide' : 'jump';
    if (awaited.current === 'jump') scroller.scrollTop = inView.getOffsetForIndex(block, 'start')![0];
  }, [selectedSpanKey]);
  useEffect(() => {
    const [mark] = awaited.current ? selectedMarks() : [];
    if (!mark) return;
    showInMiddle(mark, awaited.current === 'jump' ? 5 : 0);
    awaited.current = null;
  });

  const click = ({ target, detail }: MouseEvent) => {
    const key = spanAt(target);
    if (!key || detail > 1 || hasJustMarked.current) return;
    selectedHere.current = key;
    review.select(key);
  };
  const keepInClear = (event: MouseEvent) => {
    const key = spanAt(event.target);
    if (!key) return;
    event.preventDefault();
    getSelection()?.removeAllRanges();
    review.decide(key, 'rejected');
  };
  const markSelection = ({ detail }: MouseEvent) => {
    const selection = getSelection();
    if (detail > 1 || !selection?.rangeCount || selection.isCollapsed) return;
    const dragged = selectionOffsets(pane.current!, selection.getRangeAt(0));
    if (!dragged) return;
    review.mark(dragged.start, dragged.end);
    selectedHere.current = review.state.selectedSpanKey;
    hasJustMarked.current = true;
    selection.removeAllRanges();
  };

  return (
    // biome-ignore lint/a11y: marking text is made for the mouse; the table below does all else with the keyboard
    <div
      ref={pane}
      className="review-text -mx-6 px-6 @3xl:-mx-9 @3xl:px-9" // a drag may end in the margin
      style={{ '--confidence-min': percent(confidenceMin) } as CSSProperties}
      onMouseDown={({ target, shiftKey }) => {
        if (!shiftKey) getSelection()?.removeAllRanges(); // a click on selected text is no dragging over it
        hasJustMarked.current = false;
        const block = (target as Element).closest<HTMLElement>('[data-index]');
        pressedBlock.current = block && Number(block.dataset.index);
      }}
      onClick={click}
      onDoubleClick={keepInClear}
      onMouseUp={markSelection}
    >
      <TextBlocksView blocks={blocks} inView={inView} ranges={dealt} mark={draw} />
    </div>
  );
});
