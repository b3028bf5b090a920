/*
 * Turns the main process's extraction events into changes of the page model and its live status.
 * Each handler passes through `own`, which is bound to the page's project. Whole runs end through
 * `endRun`, which loads the page anew, while rereadings of single pages end through `endReread`,
 * which refreshes only the text. The caller has to keep the returned functions and call them to
 * stop listening.
 */
import type { OcrCompleteEvent, OcrPageErrorEvent, OcrProgressEvent } from '../../../shared/extraction';
import { failureMessage } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';
import { explainTextFailure } from '../file-failure';
import type { OcrPageModel } from './ocr-page-model';
import { asReread, isCompletePage, type OcrPageState } from './ocr-page-state';
import { ownEvents } from './own-events';

/** Shows on the page what the main process tells of its project. Returns what ends that. */
export function followOcr(page: OcrPageModel): (() => void)[] {
  const { liveStatus } = page;
  const { project } = page.bridge;
  const own = ownEvents(page.projectId);
  // `change` is spread last, so a caller can add to or override the values that end a run.
  const end = (change: Partial<OcrPageState>) => {
    liveStatus.end();
    page.set({ isRunning: false, isCancelling: false, textProgress: null, ...change });
  };
  const endRun = (change: Partial<OcrPageState>) => {
    end(change);
    void page.refresh();
  };
  /** The reading of single pages again, which was under way when this page was opened. */
  const endReread = () => {
    end({});
    void page.refreshText();
  };
  const hasText = () => page.state.pageData.some(isCompletePage);
  // Has to be asked before `end` clears `textProgress`, which tells a direct text reading from
  // OCR. The error handler does so, because its argument is worked out before `endRun` runs.
  const tell = (error: string) =>
    page.state.textProgress ? explainTextFailure(error) : failureMessage(error, 'ocr.error.runFailed');
  const complete = ({ notEnriched }: OcrCompleteEvent) => {
    const error = `${i18n.t('setup.aiEnriched.label')}: ${i18n.t('failure.OCR_OLLAMA_PREFLIGHT')}`;
    // Spreading a false `notEnriched` adds nothing, so `error` is then not touched; otherwise the
    // run is complete and shows an error as well.
    endRun({ isComplete: true, isSampleComplete: false, ...(notEnriched && { error }) });
  };
  const failPage = ({ pageNumber, error }: OcrPageErrorEvent) =>
    page.endReprocessing(pageNumber, { ocrStatus: 'error', ocrError: error });
  return [
    project.onOCRConnecting(own(() => liveStatus.setConnecting())),
    project.onOCRPageStart(own(({ pageNumber, isWarmup }) => liveStatus.setPageStart(pageNumber, isWarmup))),
    project.onOCRTextDelta(own(({ text }) => liveStatus.stream(text))),
    project.onOCRProgress(own((event) => showProgress(page, event))),
    project.onPreprocessProgress(
      own(({ current: done, total }) => page.state.isPreparing && page.set({ textProgress: { done, total } })),
    ),
    project.onOCRComplete(own(complete)),
    project.onOCRSampleComplete(
      own(({ remainingPages }) => endRun({ isSampleComplete: true, sampleRemainingPages: remainingPages })),
    ),
    project.onOCRError(own(({ error }) => endRun({ error: tell(error), isComplete: hasText() }))),
    project.onOCRCancelled(own(() => endRun({ isComplete: hasText() }))),
    project.onOCRPageError(own(failPage)),
    project.onBatchPageError(own(failPage)),
    project.onPageReprocessed(
      own((event) => {
        // The page gets its new text before the refresh starts. In a batch, each page is changed
        // alone and the refresh waits for the batch's end.
        page.endReprocessing(event.pageNumber, asReread(event));
        endReread();
      }),
    ),
    project.onBatchPageReprocessed(own((event) => page.endReprocessing(event.pageNumber, asReread(event)))),
    project.onBatchReprocessComplete(own(endReread)),
  ];
}

function showProgress(page: OcrPageModel, event: OcrProgressEvent): void {
  const { pageNumber, text, pageFlags, quality, elapsedMs, processedPages, totalPages } = event;
  // Compared with undefined, so that an elapsed time of 0 still counts as OCR.
  if (elapsedMs === undefined) {
    // Only OCR tells its time: this is a text that is read directly.
    page.set({ textProgress: { done: processedPages, total: totalPages } });
    return;
  }
  // Cleared so that a later failure is told as one of OCR.
  page.set({ textProgress: null });
  page.liveStatus.updateFromProgress(event);
  page.changePage(pageNumber, {
    ocrStatus: 'complete',
    ocrError: undefined,
    ocrText: text,
    ocrFlags: pageFlags,
    ocrQuality: quality,
  });
}
