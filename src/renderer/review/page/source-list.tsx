/*
 * Lists the sources of the text, grouped by the file they come from, and lets the user pick one
 * source or a whole group. Sources are addressed by their place in the full list, counted from 0
 * across the groups; the pending counts, the bare set and a selected unit use that same number,
 * while a selected group uses its place among the groups. A click goes to the review, and the new
 * selection comes back through the props.
 */
import clsx from 'clsx';
import { FileText, PanelLeftClose, PanelLeftOpen } from 'lucide-react';
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { ReviewSource, ReviewSpan } from '../../../shared/review';
import { IconButton } from '../../shell/parts/icon-button';
import { OcrQualityBadge } from '../../shell/parts/ocr-quality-badge';
import { useOneStop } from '../../shell/parts/use-one-stop';
import type { Review } from '../review';
import { groupSources, type SelectedUnit, zeroSpanPages } from '../spans/review-sources';

/**
 * These props are compared by identity before a redraw. A caller that builds a new array for the
 * same sources, spans or counts makes the whole list draw again.
 */
interface SourceListProps {
  readonly review: Review;
  readonly title: string;
  readonly sources: readonly ReviewSource[];
  readonly sourcesCollapsed: boolean;
  readonly selected: SelectedUnit | null;
  readonly spans: readonly ReviewSpan[];
  /** For each source, how many finds wait for a decision. */
  readonly pending: readonly number[];
  /**
   * Tells a source in which nothing was found from one that has not been searched yet.
   */
  readonly hasDetection: boolean;
}

/**
 * The pages or chapters that the text was put together from. A thousand of them take as long to draw as all the rest of
 * the page: what it gets is chosen so that a decision draws them again only when a number in them changes.
 */
export const SourceList = memo(function SourceList(props: SourceListProps) {
  const { review, title, sources, sourcesCollapsed, selected, spans, pending, hasDetection } = props;
  const { t } = useTranslation();
  // A lone group without a label takes the title. With several sources it then gets a button for
  // the whole; with one source the title is shown in its row as the file name.
  const groups = useMemo(() => {
    const all = groupSources(sources);
    // The whole text can always be picked.
    return all.length === 1 ? [{ ...all[0]!, label: all[0]!.label ?? title }] : all;
  }, [sources, title]);
  // Places of the sources without a find. Before detection every source would be among them, so
  // the set is left empty.
  const bare = useMemo(
    () => (hasDetection ? zeroSpanPages(sources, spans) : new Set<number>()),
    [sources, spans, hasDetection],
  );
  // The rows and group buttons carry tabIndex -1, which leaves the Tab stop to this hook. Its
  // props belong on the element that holds them.
  const oneStop = useOneStop();
  // The same button serves the folded and the open list, so it is built before the two part ways.
  const fold = (
    <IconButton
      icon={sourcesCollapsed ? PanelLeftOpen : PanelLeftClose}
      label={t(sourcesCollapsed ? 'review.sources' : 'review.collapseSources')}
      className="size-7"
      aria-expanded={!sourcesCollapsed}
      onClick={() => review.set({ sourcesCollapsed: !sourcesCollapsed })}
    />
  );

  // This return must stay below the hooks, as React needs the same hooks in the same order on each
  // draw.
  if (sourcesCollapsed) return <div className="flex-none border-r border-line p-1.5">{fold}</div>;
  return (
    <nav aria-label={t('review.sources')} className="flex w-50 flex-none flex-col border-r border-line @3xl:w-58">
      <header className="flex items-center justify-between pt-1.5 pr-1.5 pb-0.5 pl-4.5">
        <h2 className="text-xs font-semibold text-ink-3">{t('review.sources')}</h2>
        {fold}
      </header>
      <div {...oneStop} className="flex min-h-0 flex-col gap-0.5 overflow-y-auto px-2 pt-1 pb-3">
        {groups.map(({ label, first, sources: own }, at) => (
          <div key={first} className="contents">
            {label !== null && own.length > 1 && (
              <button
                type="button"
                tabIndex={-1}
                title={label}
                aria-current={selected?.kind === 'group' && selected.i === at ? 'true' : undefined}
                className={clsx('row flex-none', isWithin(selected, at, first, own.length) && 'font-medium text-ink')}
                onClick={() => review.showUnit({ kind: 'group', i: at })}
              >
                <FileText aria-hidden />
                <span className="truncate">{label}</span>
              </button>
            )}
            {own.map((source, offset) => (
              <SourceRow
                key={source.index}
                review={review}
                source={source}
                place={first + offset}
                fileName={own.length > 1 ? null : label}
                isIndented={label !== null && own.length > 1}
                isCurrent={
                  selected?.kind === 'unit' ? selected.i === first + offset : own.length === 1 && selected?.i === at
                }
                isBare={bare.has(first + offset)}
                pending={pending[first + offset] ?? 0}
              />
            ))}
          </div>
        ))}
      </div>
    </nav>
  );
});

/**
 * Makes a group's name stand out when the group or one of its sources is picked. For a group that
 * starts at place 3 with 4 sources, the units 3 to 6 are within and 7 is not. With no selection
 * the result is false.
 */
const isWithin = (selected: SelectedUnit | null, group: number, first: number, count: number): boolean =>
  selected?.kind === 'group'
    ? selected.i === group
    : selected !== null && selected.i >= first && selected.i < first + count;

interface SourceRowProps {
  readonly review: Review;
  readonly source: ReviewSource;
  /**
   * Place in the whole list and not in the group. A group that starts at 3 gives its second source
   * place 4, which is shown as "5.".
   */
  readonly place: number;
  /** Of a file with nothing but this source. */
  readonly fileName: string | null;
  /**
   * Set when a group button stands above the row.
   */
  readonly isIndented: boolean;
  /**
   * A group of one source has no button of its own, so its row is also current when that group is
   * the selection.
   */
  readonly isCurrent: boolean;
  /**
   * Reaches the quality badge and has no effect on a source without a quality.
   */
  readonly isBare: boolean;
  readonly pending: number;
}

/**
 * What changes with a decision or a selection arrives as plain numbers and flags, so the rows
 * whose values stay the same are skipped.
 */
const SourceRow = memo(function SourceRow(props: SourceRowProps) {
  const { source, place, fileName, isIndented, isCurrent, pending } = props;
  const { t } = useTranslation();
  // The bare number says little to a screen reader, so the word is added for the label and the
  // tooltip. A count of 0 is not drawn.
  const waiting = `${pending} ${t('review.pending')}`;
  return (
    <button
      type="button"
      tabIndex={-1}
      title={fileName ?? source.label}
      aria-current={isCurrent ? 'true' : undefined}
      className={clsx('row source-row flex-wrap gap-x-1.5 gap-y-0.5', isIndented && 'ml-4')}
      onClick={() => props.review.showUnit({ kind: 'unit', i: place })}
    >
      <span className="flex min-w-0 flex-auto items-baseline gap-1.5">
        <span className="min-w-0 flex-auto truncate">
          <span className="mr-1.5 text-ink-3 tabular-nums">{place + 1}.</span>
          {source.label}
        </span>
        {pending > 0 && (
          <span role="img" aria-label={waiting} title={waiting} className="text-xs font-normal text-ink-3 tabular-nums">
            {pending}
          </span>
        )}
      </span>
      {fileName && <span className="w-full truncate text-xs font-normal text-ink-3">{fileName}</span>}
      {source.quality && <OcrQualityBadge quality={source.quality} zeroSpans={props.isBare} />}
    </button>
  );
});
