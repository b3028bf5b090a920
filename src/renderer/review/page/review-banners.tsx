/*
 * Stacks the warnings that apply to a review, from failed loading and detection down to pages that
 * are missing or poorly read. ReviewBanners keeps no state of its own: a banner stands while the
 * view gives cause for it, and goes when the view has changed. The actions therefore only change
 * the review, start a reload or navigate. When no banner applies, the container is empty and hides
 * itself, so that its padding takes no room.
 */
import { TriangleAlert } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import type { ReviewSource } from '../../../shared/review';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { useOneStop } from '../../shell/parts/use-one-stop';
import { loadReview } from '../load-review';
import { describeMissingPages } from '../missing-pages';
import { reloadAfterTextChange } from '../quality-gate';
import type { Review } from '../review';
import { lowQualitySources } from '../spans/review-sources';
import type { ReviewView } from './use-review-view';

interface BannerProps {
  readonly look: 'bad' | 'warn';
  readonly title?: string;
  readonly children: ReactNode;
  /**
   * The label is the accessible name, for a visible text that says too little by itself; without
   * it the text serves as the name.
   */
  readonly action?: { readonly text: string; readonly label?: string; readonly run: () => void };
}

const Banner = ({ look, title, children, action }: BannerProps) => (
  <Callout
    role="alert"
    look={look}
    icon={TriangleAlert}
    className="py-2.5"
    action={
      action && (
        <Button variant="link" className="text-sm text-ink underline" aria-label={action.label} onClick={action.run}>
          {action.text}
        </Button>
      )
    }
  >
    {title && <strong className="font-semibold">{title} </strong>}
    {children}
  </Callout>
);

/** Everything that stands between this review and a text that can be trusted. */
export function ReviewBanners({ review, view }: { readonly review: Review; readonly view: ReviewView }) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const { loadError, detectError, spansOutdated, detectionDegraded, textChangedPages } = view;
  // This kind is drawn as bad and has its own title and body; another kind, such as the 'partial'
  // that partlyDetected gives, is only a warning.
  const isUnscanned = detectionDegraded?.kind === 'unavailable';
  // Undefined when detection is not degraded and empty when no engine is named; in both cases the
  // bracketed list of engines is left out.
  const engines = detectionDegraded?.failed.join(', ');
  // Null when no page is missing, which leaves out the banner. Otherwise progress becomes its
  // title, pages its body, and count goes into the text of the button.
  const missing = describeMissingPages(view);
  return (
    <div className="flex flex-none flex-col gap-2 px-4 pb-3 empty:hidden @3xl:px-6">
      {loadError && (
        <Banner look="bad" action={{ text: t('common.retry'), run: () => void loadReview(review) }}>
          {loadError}
        </Banner>
      )}
      {detectError && (
        <Banner
          look="bad"
          title={t('review.detectFailed')}
          action={{
            text: t('review.dismiss'),
            label: t('review.dismissError'),
            // Only takes the message away; detection is not started again.
            run: () => review.set({ detectError: null }),
          }}
        >
          {detectError}
        </Banner>
      )}
      {spansOutdated && (
        <Banner look="warn" title={t('review.spansOutdatedTitle')}>
          {t('review.spansOutdatedBody', {
            pages: spansOutdated.pages.join(', ') || '-',
            dropped: spansOutdated.dropped,
          })}
        </Banner>
      )}
      {detectionDegraded && (
        <Banner
          look={isUnscanned ? 'bad' : 'warn'}
          title={t(isUnscanned ? 'review.detectUnavailableTitle' : 'review.detectDegradedTitle')}
        >
          {t(isUnscanned ? 'review.detectUnavailableBody' : 'review.detectDegradedBody')}
          {engines && ` (${t('review.detectFailedEngines', { engines })})`}
        </Banner>
      )}
      {textChangedPages.length > 0 && (
        <Banner
          look="warn"
          action={{ text: t('review.textChangedReload'), run: () => void reloadAfterTextChange(review) }}
        >
          {t('review.textChangedBanner', { pages: textChangedPages.join(', ') })}
        </Banner>
      )}
      {missing && (
        <Banner
          look="warn"
          title={missing.progress}
          action={{
            text: t('ocr.processRemaining', { count: missing.count }),
            run: () => void navigate(`/project/${review.projectId}/ocr`),
          }}
        >
          {missing.pages}
        </Banner>
      )}
      <LowQualityBanner review={review} sources={view.sources} />
    </div>
  );
}

/**
 * memo compares the props by reference, so a change elsewhere in the view, such as a decision on a
 * span, does not repeat the search for low quality as long as sources is still the same array.
 */
const LowQualityBanner = memo(function LowQualityBanner(props: {
  readonly review: Review;
  readonly sources: readonly ReviewSource[];
}) {
  const { t } = useTranslation();
  const { review, sources } = props;
  const oneStop = useOneStop();
  // Holds positions in sources and not the sources themselves: [0, 3] means the first and the
  // fourth. The same number goes to showUnit, so it must not be replaced by the position within
  // this shorter list.
  const low = lowQualitySources(sources);
  const count = low.length;
  // Has to stay below the hooks, which React needs to be called in the same order in every render.
  if (!count) return null;
  // The first source found decides the wording for all of them: if it is a chapter, the heading
  // uses the scan texts. There is a first one, since an empty list has returned above.
  const isScan = sources[low[0]!]!.kind === 'chapter';
  const heading =
    count === 1
      ? t(isScan ? 'review.ocrQualityBannerScanOne' : 'review.ocrQualityBannerOne', { count })
      : t(isScan ? 'review.ocrQualityBannerScanOther' : 'review.ocrQualityBannerOther', { count });
  return (
    <Banner look="warn">
      <div {...oneStop} className="max-h-20 overflow-y-auto">
        {heading}
        {low.map((i) => {
          const { kind, label, index, quality } = sources[i]!;
          return (
            <button
              key={i}
              type="button"
              tabIndex={-1}
              className="ml-2 rounded-sm underline underline-offset-3 hover:text-ink-2"
              onClick={() => review.showUnit({ kind: 'unit', i })}
            >
              {kind === 'chapter' ? label : t('review.ocrQualityPageLink', { page: index })}
              {quality?.confirmed && ` (${t('review.ocrQualityConfirmedMark')})`}
            </button>
          );
        })}
      </div>
    </Banner>
  );
});
