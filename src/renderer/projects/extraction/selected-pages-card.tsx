/*
 * Shows a card about the selected pages: nothing for none, the details of a single page, or counts
 * and the first failure for several. `SelectedPagesCard` picks between the two bodies by the
 * number of pages. Everything is derived from the pages passed in, and clicks go back to the owner
 * of the selection through the callbacks.
 */
import { Maximize2, TriangleAlert } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { pageFailureMessage } from '../../shell/language/page-failure';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { OcrQualityBadge } from '../../shell/parts/ocr-quality-badge';
import { PageStatusChip } from '../../shell/viewer/page-status-chip';
import { openFlags, type PageViewItem } from '../../shell/viewer/page-view-item';

interface SelectedPagesCardProps {
  readonly pages: readonly PageViewItem[];
  /**
   * Offered only when a single page is selected.
   */
  readonly onView: (pageNumber: number) => void;
  /**
   * Offered only when several pages are selected.
   */
  readonly onClear: () => void;
}

/** What is known of the selected pages. It floats, so that no page moves away below the second click on it. */
export function SelectedPagesCard({ pages, onView, onClear }: SelectedPagesCardProps) {
  // With an empty selection `page` is undefined, and the card is not rendered at all.
  const [page, ...others] = pages;
  if (!page) return null;
  return (
    <div className="card sticky bottom-4 z-10 order-last flex animate-appear-late flex-col gap-3 p-4 shadow-float">
      {others.length === 0 ? <PageSummary page={page} onView={onView} /> : <Summary pages={pages} onClear={onClear} />}
    </div>
  );
}

function PageSummary({ page, onView }: { readonly page: PageViewItem } & Pick<SelectedPagesCardProps, 'onView'>) {
  const { t } = useTranslation();
  const { pageNumber, ocrStatus, ocrText, ocrError, ocrQuality } = page;
  // Counts only the flags that `openFlags` returns; at zero the warning is left out.
  const warnings = openFlags(page).length;
  // The quality is shown only for a page that is complete. Text and error do not exclude each
  // other: a page that failed when read again may still have its earlier text, so both are tested
  // separately.
  return (
    <>
      <div className="flex flex-wrap items-center gap-2">
        <h2 className="font-semibold">{t('ocr.pageLabel', { number: pageNumber })}</h2>
        <PageStatusChip status={ocrStatus}>{t(`ocr.pageStatus.${ocrStatus}`)}</PageStatusChip>
        {ocrStatus === 'complete' && <OcrQualityBadge quality={ocrQuality} />}
        {warnings > 0 && (
          <span className="flex items-center gap-1 text-sm text-warn">
            <TriangleAlert aria-hidden className="size-3.5" />
            {t('ocr.warningCount', { count: warnings })}
          </span>
        )}
        <Button variant="ghost" size="sm" className="ml-auto" onClick={() => onView(pageNumber)}>
          <Maximize2 aria-hidden />
          {t('ocr.viewFullPage')}
        </Button>
      </div>
      {ocrText && <p className="line-clamp-4 text-sm whitespace-pre-line text-ink-2">{ocrText}</p>}
      {ocrError && <Callout look="bad">{pageFailureMessage(ocrError)}</Callout>}
    </>
  );
}

function Summary({ pages, onClear }: Pick<SelectedPagesCardProps, 'pages' | 'onClear'>) {
  const { t } = useTranslation();
  // Counts by status, while the callout below goes by the error text. A page with the status but
  // no text is counted here and not described there.
  const failed = pages.filter(({ ocrStatus }) => ocrStatus === 'error').length;
  // Only the first failure is spelled out. If pages 3, 7 and 9 have an error text, the callout
  // tells of page 3 and adds that there are 2 more.
  const [first, ...others] = pages.filter(({ ocrError }) => ocrError);
  // Worked out even when no page has an error, but shown only inside the `first` condition below,
  // so the missing number never appears.
  const name = t('ocr.pageError', { number: first?.pageNumber });
  // Some messages may already begin with the page's name; the check below then leaves the name
  // out, so that it is not read twice.
  const failure = pageFailureMessage(first?.ocrError);
  return (
    <>
      <div className="flex flex-wrap items-center gap-3">
        <h2 className="font-semibold">{t('ocr.pagesSelected', { count: pages.length })}</h2>
        {failed > 0 && <span className="text-sm text-bad">{t('ocr.withErrors', { count: failed })}</span>}
        <Button variant="ghost" size="sm" className="ml-auto" onClick={onClear}>
          {t('ocr.clearSelection')}
        </Button>
      </div>
      {first && (
        <Callout look="bad">
          {!failure.startsWith(name) && <span className="font-medium">{name}</span>} {failure}{' '}
          {others.length > 0 && <span className="text-ink-2">{t('ocr.andMore', { count: others.length })}</span>}
        </Callout>
      )}
    </>
  );
}
