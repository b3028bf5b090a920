/*
 * Chooses the buttons that fit the present state of the OCR page. The outer component draws the
 * toolbar and marks it busy, while the inner one reads the model and returns the first set of
 * buttons whose condition holds. Most clicks call the model directly; review and clearing the
 * selection go to the parent through callbacks.
 */
import { ArrowRight, LoaderCircle, Play, Plus, RotateCcw, RotateCw, Square } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import type { OcrPageModel } from './ocr-page-model';
import { countPages, hasOwnText } from './ocr-page-state';
import { importText } from './read-text';

interface OcrActionToolbarProps {
  readonly model: OcrPageModel;
  readonly isReadOnly: boolean;
  readonly selectedNumbers: ReadonlySet<number>;
  readonly onClearSelection: () => void;
  readonly onReview: () => void;
}

/** What can be done with the document now. */
export function OcrActionToolbar(props: OcrActionToolbarProps) {
  const { t } = useTranslation();
  const { isRunning, reprocessingPages } = useModel(props.model);
  return (
    <div
      role="toolbar"
      aria-label={t('ocr.actions')}
      aria-busy={isRunning || reprocessingPages.size > 0}
      className="ml-auto flex flex-wrap items-center justify-end gap-2"
    >
      <Actions {...props} />
    </div>
  );
}

/**
 * The order of the branches matters. Work in progress comes before a selection, a selection before
 * review, and the buttons for starting come last, so that a later branch can rely on the earlier
 * ones not holding.
 */
function Actions({ model, isReadOnly, selectedNumbers, onClearSelection, onReview }: OcrActionToolbarProps): ReactNode {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const state = useModel(model);
  const { pageData, isCancelling, textImport, textProgress } = state;
  const { failedPages, pendingPages, isPartial } = countPages(state);
  // A partly read document can be reviewed too, and a read-only one in whatever state its pages
  // are.
  const canReview = state.isComplete || isPartial || isReadOnly;

  // Serves both a run and the reading of single pages again. It is disabled once a cancel is under
  // way, so that a second one cannot be sent from here.
  const stop = (
    <Button variant="outline" disabled={isCancelling} title={t('ocr.escapeToStop')} onClick={model.cancelOCR}>
      {isCancelling ? <LoaderCircle aria-hidden className="animate-spin" /> : <Square aria-hidden />}
      {t(isCancelling ? 'ocr.cancelling' : textProgress ? 'common.cancel' : 'ocr.cancel')}
    </Button>
  );
  const restart = (
    <Button variant="ghost" disabled={isCancelling} onClick={model.restartOCR}>
      <RotateCcw aria-hidden />
      {t('ocr.restart')}
    </Button>
  );
  // Main where nothing is left to do, secondary where reading more pages is the likelier next
  // step.
  const review = (isMain: boolean) => (
    <Button variant={isMain ? 'default' : 'secondary'} onClick={onReview}>
      {t('ocr.continueToReview')}
      <ArrowRight aria-hidden />
    </Button>
  );
  const continueSample = (
    <Button onClick={model.continueOCR}>
      <Play aria-hidden />
      {t('ocr.continueOCR')} ({state.sampleRemainingPages})
    </Button>
  );
  // While the pages are still being prepared there is nothing to act on.
  if (state.isPreparing) return null;
  // With textProgress set, only the stop button is offered, and it is labelled as a plain cancel.
  if (state.isRunning) {
    return (
      <>
        {!textProgress && restart}
        {stop}
      </>
    );
  }
  if (state.reprocessingPages.size > 0) {
    const count = state.reprocessingPages.size;
    return (
      <>
        <span role="status" className="chip h-8 px-3">
          <LoaderCircle aria-hidden className="animate-spin" />
          {t('ocr.reprocessing')} ({t(count === 1 ? 'ocr.pagesCountOne' : 'ocr.pagesCountOther', { count })})
        </span>
        {stop}
      </>
    );
  }
  // Hidden for a document with its own text, even if pages are selected, because reading single
  // pages again is not offered there.
  if (selectedNumbers.size > 0 && !hasOwnText(state)) {
    // The first number in the set, which is shown only when it is also the only one.
    const [page] = selectedNumbers;
    return (
      <>
        <Button variant="ghost" onClick={onClearSelection}>
          {t('ocr.clearSelection')}
        </Button>
        {canReview && review(false)}
        <Button onClick={() => model.askToReprocess([...selectedNumbers])}>
          <RotateCw aria-hidden />
          {selectedNumbers.size === 1
            ? t('ocr.reprocessPageN', { page })
            : t('ocr.reprocessPages', { count: selectedNumbers.size })}
        </Button>
      </>
    );
  }
  if (canReview) {
    // The numbers of the failed pages, which the retry button hands to the model so that the good
    // pages are left alone.
    const errors = pageData.filter(({ ocrStatus }) => ocrStatus === 'error').map(({ pageNumber }) => pageNumber);
    // With one failed and two pending pages, the retry button is only outlined, and reading the
    // remaining pages stands out. Without pending pages the retry is the prominent one. After a
    // sample, continuing it takes the place of reading the remaining pages.
    return (
      <>
        {!isReadOnly && !hasOwnText(state) && restart}
        {isPartial && review(false)}
        {failedPages > 0 && (
          <Button variant={pendingPages > 0 ? 'outline' : 'default'} onClick={() => model.askToReprocess(errors)}>
            <RotateCw aria-hidden />
            {t(failedPages === 1 ? 'ocr.reprocessErrorsOne' : 'ocr.reprocessErrorsOther', { count: failedPages })}
          </Button>
        )}
        {state.isSampleComplete && continueSample}
        {!state.isSampleComplete && isPartial && pendingPages > 0 && (
          <Button onClick={model.resumeOCR}>
            <Play aria-hidden />
            {t('ocr.processRemaining', { count: pendingPages })}
          </Button>
        )}
        {!isPartial && review(true)}
      </>
    );
  }
  // Without pages, a text import can be tried again; otherwise the way on is a new project.
  if (pageData.length === 0) {
    if (textImport) return <Button onClick={() => importText(model)}>{t('common.retry')}</Button>;
    return (
      <Button onClick={() => navigate('/project/new')}>
        <Plus aria-hidden />
        {t('home.newProject')}
      </Button>
    );
  }
  if (state.isSampleComplete) {
    return (
      <>
        {restart}
        {continueSample}
      </>
    );
  }
  // Pages have failed, but the document cannot be reviewed yet, so the run is resumed as a whole.
  if (failedPages > 0) {
    return (
      <>
        {restart}
        <Button onClick={model.resumeOCR}>
          <Play aria-hidden />
          {t('ocr.resumeFailed', { count: failedPages })}
        </Button>
      </>
    );
  }
  // A document of two pages offers a sample of two, so the label does not promise more pages than
  // there are.
  const count = Math.min(3, pageData.length);
  return (
    <>
      <Button variant="outline" onClick={() => model.openSettings({ mode: 'sample' })}>
        {t(count === 1 ? 'ocr.sampleOCROne' : 'ocr.sampleOCROther', { count })}
      </Button>
      <Button onClick={() => model.openSettings({ mode: 'start' })}>
        <Play aria-hidden />
        {t('ocr.startFullOCR')}
      </Button>
    </>
  );
}
