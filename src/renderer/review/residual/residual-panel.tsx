/*
 * Shows the foldable panel of suggestions for the stretch of text on show and owns the scan that
 * supplies them. The scan's state is grouped together with the current spans and range, then split
 * at strongScore: the strong groups are counted in the header and listed at once, the weaker ones
 * only on demand. Buttons call methods of the scan, and their effect returns through useModel or
 * through the spans in the view.
 */
import clsx from 'clsx';
import { LoaderCircle } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { overlapsAny } from '../../../shared/overlaps-any';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { FoldHeading } from '../page/fold-heading';
import type { ReviewView } from '../page/use-review-view';
import type { Review } from '../review';
import { groupResidualCandidates, strongScore } from './group-residual-candidates';
import { ResidualList } from './residual-list';
import { ResidualScan } from './residual-scan';

interface ResidualPanelProps {
  readonly review: Review;
  readonly view: ReviewView;
}

/** What looks like personal data and would leave in clear. Nothing here changes the review until the user redacts it. */
export function ResidualPanel({ review, view }: ResidualPanelProps) {
  const { t } = useTranslation();
  // The initializer function makes sure that one scan is created for the mounted panel, not one on
  // each render.
  const [scan] = useState(() => new ResidualScan(review));
  // start() returns its own stop function, which React runs as the cleanup. That ends the
  // subscription, clears the waiting timer and makes a late answer count as outdated.
  useEffect(() => scan.start(), [scan]);
  const { candidates, truncatedRanges, looksForNames, loading, failed, dismissed } = useModel(scan);
  const [expanded, setExpanded] = useState(false);
  const [showWeak, setShowWeak] = useState(false);
  // Kept as state and not as a ref, so that mounting the element causes a render and the list's
  // virtualizer gets it.
  const [scroller, setScroller] = useState<Element | null>(null);

  const { spans, originalText, isDetecting, range } = view;
  // Depends on the spans as well, so a suggestion disappears as soon as it is redacted, without
  // waiting for the next scan.
  const groups = useMemo(
    () => groupResidualCandidates(candidates, dismissed, spans, range),
    [candidates, dismissed, spans, range],
  );
  // A group counts by its surest item, and a score of exactly 0.5 is strong. Of seven groups with
  // five strong ones, the header shows 5 and the link offers 2 more.
  const strong = useMemo(() => groups.filter(({ best }) => best.score >= strongScore), [groups]);
  const weakCount = groups.length - strong.length;
  // Comes after all hooks, so the scan keeps following the review while there is no range to show.
  if (!range) return null;
  // An empty result reads differently when names were not looked for, so that it does not claim
  // more than was searched.
  const nothingFound = looksForNames ? 'review.residual.empty' : 'review.residual.noNames';
  // The scan may list cut-off places anywhere, and the notice appears only if one of them touches
  // the stretch on show.
  const truncated = overlapsAny(truncatedRanges)(range.start, range.end);
  return (
    <section
      aria-label={t('review.residual.title')}
      className={clsx('flex flex-col border-t border-line bg-sheet text-sm', expanded ? 'missed-pane' : 'flex-none')}
    >
      <header className="flex items-center gap-1.5 px-6 py-1 whitespace-nowrap">
        <FoldHeading
          text={t('review.residual.title')}
          action={t(expanded ? 'review.residual.collapse' : 'review.residual.expand')}
          open={expanded}
          onToggle={() => setExpanded(!expanded)}
        />
        <span
          role="img"
          aria-label={t('review.residual.count', { count: strong.length })}
          className={`chip tabular-nums ${strong.length > 0 ? 'bg-ink text-on-ink' : ''}`}
        >
          {strong.length}
        </span>
        {loading && (
          <LoaderCircle
            role="status"
            aria-label={t('review.residual.loading')}
            className="size-4 animate-spin text-ink-3"
          />
        )}
        {failed && !loading && (
          <p role="alert" className="truncate text-ink-2">
            {t('review.residual.error')}
          </p>
        )}
      </header>
      {expanded && (
        <div ref={setScroller} className="flex max-h-[32vh] min-h-0 flex-col overflow-y-auto px-6 pb-3 *:flex-none">
          <p className="pb-1 text-xs text-ink-3 [@media(height<44rem)]:order-1">{t('review.residual.hint')}</p>
          {!isDetecting && (
            <ResidualList
              scan={scan}
              groups={showWeak ? groups : strong}
              text={originalText}
              scroller={scroller}
              whenEmpty={failed ? '' : t(loading ? 'review.residual.loading' : nothingFound)}
            />
          )}
          <footer className="order-1 flex flex-wrap items-center gap-x-4 gap-y-1 text-ink-2">
            {weakCount > 0 && (
              <Button variant="link" onClick={() => setShowWeak(!showWeak)}>
                {showWeak ? t('review.residual.hideWeak') : t('review.residual.showWeak', { count: weakCount })}
              </Button>
            )}
            {dismissed.size > 0 && (
              <Button variant="link" onClick={() => scan.restoreDismissed()}>
                {t('review.residual.restoreDismissed', { count: dismissed.size })}
              </Button>
            )}
            {truncated && <p>{t('review.residual.truncated')}</p>}
          </footer>
        </div>
      )}
    </section>
  );
}
