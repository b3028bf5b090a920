/*
 * Shows the finds of the current range as a table that can be folded away and narrowed to one
 * label. The view supplies the spans in range; from them come the list of labels for the chips and
 * the rows that pass the filter. The preview supplies what each span turns into. Folding and
 * filtering are written to the review, so they come back through the view.
 */
import clsx from 'clsx';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useOneStop } from '../../shell/parts/use-one-stop';
import { labelDisplayName, labelTone } from '../labels';
import type { Review } from '../review';
import { FoldHeading } from './fold-heading';
import { SpanTable } from './span-table';
import { useRedactedPreview } from './use-redacted-preview';
import type { ReviewView } from './use-review-view';

/** The table needs the placeholders only. */
const noText = { start: 0, end: 0 };

interface SpanPanelProps {
  readonly review: Review;
  readonly view: ReviewView;
}

/** The finds in view, one a row, and what they become. */
export function SpanPanel({ review, view }: SpanPanelProps) {
  const { t } = useTranslation();
  const { labelFilter, notice, isDetecting, spansCollapsed, spansInView } = view;
  const oneStop = useOneStop<HTMLSpanElement>();
  // The preview is rebuilt when the window is idle, so the placeholder of a row can follow its
  // decision a moment later. An empty range is asked for, as its text is not used.
  const { labelOf: fateOf } = useRedactedPreview(review, noText);
  // Taken from the spans before the filter, or picking one label would remove the chips of the
  // others. The order is that of the raw labels, not of their display names.
  const labels = useMemo(() => [...new Set(spansInView.map(({ label }) => label))].sort(), [spansInView]);
  // Without a filter the very same array is passed on, which lets the memoised table skip a
  // redraw. A filter for a label that is missing here leaves no rows; the hint below then explains
  // why, and the chip for all clears it.
  const shown = useMemo(
    () => (labelFilter ? spansInView.filter(({ label }) => label === labelFilter) : spansInView),
    [spansInView, labelFilter],
  );
  // While no source is picked, nothing is in view: "0 spans" would read as if nothing had been found.
  const spansCount = t('review.spansCount', { count: (view.range ? spansInView : view.spans).length });
  // Null stands for the chip that shows everything. A click on the pressed chip sets the filter
  // back to null, so each label works as a toggle.
  const filterChip = (label: string | null) => (
    <button
      key={label}
      type="button"
      tabIndex={-1}
      aria-pressed={labelFilter === label}
      disabled={isDetecting}
      className={label ? 'chip chip-tone' : 'chip'}
      style={label ? labelTone(label) : undefined}
      onClick={() => review.set({ labelFilter: labelFilter === label ? null : label })}
    >
      {label ? labelDisplayName(label) : t('review.allFilter')}
    </button>
  );
  // The growing pane is used for two rows or more; a single row, or a folded panel, takes no more
  // height than it needs.
  return (
    <section
      aria-label={spansCount}
      className={clsx(
        'flex flex-col border-t border-line bg-sheet',
        !spansCollapsed && shown.length > 1 ? 'span-pane' : 'flex-none',
      )}
    >
      <header className="flex flex-none items-center gap-1.5 px-6 py-1 text-sm whitespace-nowrap">
        <FoldHeading
          text={spansCount}
          action={t(spansCollapsed ? 'review.expandSpans' : 'review.collapseSpans')}
          open={!spansCollapsed}
          onToggle={() => review.set({ spansCollapsed: !spansCollapsed })}
        />
        {!spansCollapsed && labels.length > 0 && (
          <span {...oneStop} className="flex flex-wrap gap-1">
            {[null, ...labels].map(filterChip)}
          </span>
        )}
        <span role="status" className="flex-1 basis-0 truncate text-ink-2">
          {notice && `— ${notice}`}
        </span>
      </header>
      {!spansCollapsed && labelFilter && !shown.length && spansInView.length > 0 && (
        <p className="px-6 pb-4 text-sm text-ink-2">{t('review.emptyStateFilter')}</p>
      )}
      {!spansCollapsed && shown.length > 0 && (
        <SpanTable
          key={view.range?.start} // the finds of another source are read from their beginning
          review={review}
          spans={shown}
          labels={labels}
          selectedSpanKey={view.selectedSpanKey}
          confidenceMin={view.confidenceMin}
          disabled={isDetecting}
          fateOf={fateOf}
        />
      )}
    </section>
  );
}
