/*
 * Draws a long list of finds while keeping few rows in the page. The virtualizer picks the rows
 * near the visible part, and empty rows of the right height stand in for the others. One state,
 * the current row and button, is shared by focus and keyboard: a key press moves it, scrolls there
 * and sets the focus, and a focus from elsewhere updates it. A selection made outside scrolls the
 * table but leaves that state alone.
 */
import { useVirtualizer } from '@tanstack/react-virtual';
import type { TFunction } from 'i18next';
import { Fragment, type KeyboardEvent, memo, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ReviewSpan } from '../../../shared/review';
import { glide } from '../../shell/parts/glide';
import type { Review } from '../review';
import { type ReviewSpanKey, spanKey } from '../spans/decide-spans';
import type { SpanFate } from '../spans/redacted-preview';
import { gapsAround, rangeWith } from '../virtual-rows';
import { SpanRow } from './span-row';
import { SpanTableHead } from './span-table-head';

/**
 * Pixels. The rows are not measured, so the styles must keep them at this height; otherwise the
 * gaps and the scroll positions would be off by more with each row.
 */
const rowHeight = 38;
const headHeight = 26;

/**
 * A row that replaces its span alone shows the bare token; one that is part of a larger
 * replacement says so.
 */
function placeholderText(fate: SpanFate, t: TFunction): string {
  if (fate.kind === 'unknown') return '—';
  if (fate.kind === 'kept') return t('review.placeholderKept');
  return fate.kind === 'part' ? t('review.placeholderPart', { token: fate.token }) : fate.token;
}

interface SpanTableProps {
  readonly review: Review;
  readonly spans: readonly ReviewSpan[];
  /** Those of the spans. */
  readonly labels: readonly string[];
  readonly selectedSpanKey: ReviewSpanKey | null;
  /**
   * Pending rows below this are dimmed, not left out.
   */
  readonly confidenceMin: number;
  readonly disabled: boolean;
  readonly fateOf: (span: ReviewSpan) => SpanFate;
}

/**
 * One row a find, of which only those in view exist. The table is one stop for the Tab key: the arrow keys go from row
 * to row and from button to button.
 */
export const SpanTable = memo(function SpanTable(props: SpanTableProps) {
  const { review, spans, labels, selectedSpanKey, confidenceMin, disabled, fateOf } = props;
  const { t } = useTranslation();
  const scroller = useRef<HTMLDivElement>(null);
  /** The row that the Tab key reaches, and which of its buttons. */
  const [current, setCurrent] = useState({ row: 0, button: 0 });
  // The filter can shorten the list under the current position: row 12 of a list that now has 5
  // becomes row 4. An empty list gives -1, which is raised to 0 for the range below.
  const row = Math.min(current.row, spans.length - 1);
  const rows = useVirtualizer({
    count: spans.length,
    getScrollElement: () => scroller.current,
    // 100 rows are taken as 3800 pixels.
    estimateSize: () => rowHeight,
    overscan: 12,
    scrollPaddingEnd: headHeight,
    // The row with the Tab stop stays drawn even when scrolled far away. If it were removed, the
    // focus would be lost and Tab could no longer enter the table.
    rangeExtractor: (range) => rangeWith(range, Math.max(0, row)),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new selection moves the table
  useEffect(() => {
    // Gives -1 when nothing is selected or the filter hides the span, and the table then stays
    // where it is.
    const index = spans.findIndex((span) => spanKey(span) === selectedSpanKey);
    if (index >= 0) rows.scrollToIndex(index, { behavior: glide() });
  }, [selectedSpanKey]);

  // Scrolling comes before the focus, since a row far away does not exist until the table has
  // scrolled to it.
  const go = (to: number, button: number) => {
    setCurrent({ row: to, button });
    rows.scrollToIndex(to);
    // Returns the button, or nothing if it is not drawn yet. The browser must not scroll by itself
    // here, as the virtualizer has already done so.
    const focus = () => {
      const target = scroller.current?.querySelector<HTMLElement>(`[data-row="${to}"] [data-button="${button}"]`);
      target?.focus({ preventScroll: true });
      return target;
    };
    if (!focus()) requestAnimationFrame(focus); // the row is drawn after scrolling
  };
  // Listens on the table, where key presses from the buttons of the rows arrive.
  const press = (event: KeyboardEvent) => {
    const last = spans.length - 1;
    // Steps stop at the edges and do not wrap: ArrowDown on the last row stays there, and
    // ArrowRight stops at button 2. Up and down keep the button, so one can go through the same
    // column.
    const next: Record<string, readonly [row: number, button: number]> = {
      ArrowDown: [Math.min(last, row + 1), current.button],
      ArrowUp: [Math.max(0, row - 1), current.button],
      ArrowRight: [row, Math.min(2, current.button + 1)],
      ArrowLeft: [row, Math.max(0, current.button - 1)],
      Home: [0, current.button],
      End: [last, current.button],
    };
    const target = next[event.key];
    // Other keys, such as Tab, Enter and Space, keep their usual effect.
    if (!target) return;
    // Otherwise the arrow keys, Home and End would scroll the container as well.
    event.preventDefault();
    go(...target);
  };

  const items = rows.getVirtualItems();
  // One gap goes before each drawn row and one after the last. If row 0 is kept and the next one
  // drawn is row 40, the 39 rows between them need 39 * 38 = 1482 pixels.
  const gaps = gapsAround(items, rows.getTotalSize());
  return (
    <div ref={scroller} className="min-h-0 flex-1 overflow-y-auto">
      {/* biome-ignore lint/a11y/noNoninteractiveElementToInteractiveRole: the arrow keys make a grid of it */}
      <table role="grid" className="span-table" aria-rowcount={spans.length + 1} onKeyDown={press}>
        <SpanTableHead labels={labels} />
        <tbody>
          {items.map(({ index }, at) => {
            const span = spans[index]!;
            return (
              <Fragment key={spanKey(span)}>
                {gaps[at]! > 0 && <tr style={{ height: gaps[at] }} />}
                <SpanRow
                  review={review}
                  span={span}
                  index={index}
                  isSelected={spanKey(span) === selectedSpanKey}
                  isDimmed={span.decision === 'pending' && span.confidence < confidenceMin}
                  disabled={disabled}
                  placeholder={placeholderText(fateOf(span), t)}
                  tabStop={index === row ? current.button : null}
                  onFocus={setCurrent}
                />
              </Fragment>
            );
          })}
          <tr style={{ height: gaps.at(-1) }} />
        </tbody>
      </table>
    </div>
  );
});
