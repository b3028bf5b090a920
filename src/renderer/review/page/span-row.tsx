/*
 * Draws one find as a table row with three buttons: its text, accept and reject. A click on the
 * row selects the span, while the two decision buttons report a decision and keep the click to
 * themselves. The table owns the keyboard position: it passes down which button is the Tab stop
 * and is told when a button gets the focus. It also finds the buttons by their data attributes.
 */
import clsx from 'clsx';
import { type MouseEvent, memo } from 'react';
import { useTranslation } from 'react-i18next';
import { joinMarkedLines } from '../../../shared/line-marks';
import type { ReviewSpan } from '../../../shared/review';
import { labelDisplayName, labelTone } from '../labels';
import type { Review } from '../review';
import { spanKey } from '../spans/decide-spans';

interface SpanRowProps {
  readonly review: Review;
  readonly span: ReviewSpan;
  /**
   * Place in the filtered list of the table, not in the whole review. It is written to data-row,
   * by which the table looks the row up.
   */
  readonly index: number;
  readonly isSelected: boolean;
  readonly isDimmed: boolean;
  readonly disabled: boolean;
  /**
   * Comes as a finished string, so an equal text does not redraw the row.
   */
  readonly placeholder: string;
  /** Which button the Tab key reaches, or null when it passes this row by. */
  readonly tabStop: number | null;
  readonly onFocus: (place: { readonly row: number; readonly button: number }) => void;
}

export const SpanRow = memo(function SpanRow(props: SpanRowProps) {
  // When the focus moves from row 3 to row 4, tabStop changes for these two rows, and the memo
  // lets the others stand.
  const { review, span, index, isSelected, isDimmed, disabled, placeholder, tabStop } = props;
  const { t } = useTranslation();
  // Selecting and deciding go by this key and not by the index, which shifts with the filter.
  const key = spanKey(span);
  const text = joinMarkedLines(span.text);
  const confidence = Math.round(span.confidence * 100);
  // Numbers run from 0 to 2, from left to right, and must match the range that the arrow keys of
  // the table step through. Button 0 has no handler of its own: its click, also by Enter, rises to
  // the row and selects it.
  const button = (number: number) => ({
    'data-button': number,
    tabIndex: tabStop === number ? 0 : -1,
    // A focus by mouse is reported too, so the arrow keys go on from the button that was clicked.
    onFocus: () => props.onFocus({ row: index, button: number }),
  });
  const decide = (decision: 'accepted' | 'rejected') => ({
    disabled,
    'aria-pressed': span.decision === decision,
    onClick: (event: MouseEvent) => {
      // Otherwise the click would reach the row as well and select the span, which makes the table
      // scroll.
      event.stopPropagation();
      review.decide(key, decision);
    },
  });
  // The head counts as row 1 for aria-rowindex and the index starts at 0, so the first find is row
  // 2.
  return (
    <tr
      data-row={index}
      aria-rowindex={index + 2}
      aria-selected={isSelected}
      className={clsx(span.decision === 'rejected' && 'span-kept', isDimmed && 'span-unsure')}
      onClick={() => review.select(key)}
    >
      <td className="max-w-0">
        <button
          type="button"
          title={text}
          className="max-w-full truncate rounded-sm font-medium text-ink"
          {...button(0)}
        >
          {text}
        </button>
      </td>
      <td>
        <span className="chip chip-tone" style={labelTone(span.label)}>
          {labelDisplayName(span.label)}
        </span>
      </td>
      <td className="hidden max-w-0 truncate text-xs text-ink-3 @3xl:table-cell">{span.detectedBy.join(', ')}</td>
      <td>
        <span className="flex items-center gap-2 text-xs text-ink-2 tabular-nums">
          <span className="bar hidden w-10 @5xl:block">
            <span className="block" style={{ width: `${confidence}%` }} />
          </span>
          {confidence}%
        </span>
      </td>
      <td className="max-w-0 text-xs text-ink-2" title={placeholder}>
        <span className={clsx('line-clamp-2 leading-tight', placeholder.startsWith('<') && 'font-mono')}>
          {placeholder}
        </span>
      </td>
      <td>
        <span className="segments">
          <button type="button" {...button(1)} {...decide('accepted')}>
            {t('review.spanKeep')}
          </button>
          <button type="button" {...button(2)} {...decide('rejected')}>
            {t('review.spanRestore')}
          </button>
        </span>
      </td>
    </tr>
  );
});
