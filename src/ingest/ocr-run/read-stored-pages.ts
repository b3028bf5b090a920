/*
 * Reads a run's pages through one started engine and keeps the database and the window informed.
 * The engine starts before the page loop, so its failure rejects the run, whereas a page's failure
 * is stored with that page and the loop goes on. Results are saved as they arrive, while counts
 * and messages go through inTurn. The page callbacks share previousText, processed, failures and
 * stopText, and the last of these makes later pages return untouched.
 */
import { t } from '../../desktop/texts';
import type { ProjectRepository } from '../../library/project-repository';
import { formatCodedError } from '../../shared/coded-errors';
import { summarizeErrorForLog } from '../../shared/logging/describe-error';
import { errorMessageOf } from '../../shared/logging/errors';
import { builtInOcr } from '../../shared/ocr-providers';
import { percentOf } from '../../shared/percent-of';
import type { PageRecord } from '../../shared/project';
import type { IngestDependencies } from '../ingest-dependencies';
import { ocrProviderAndModel } from '../ocr/ocr-config';
import { processInTurn } from '../process-in-turn';
import { EtaEstimator } from './eta-estimator';
import { isReplaced, type OcrJob } from './ocr-jobs';
import { contextFrom, readStoredPage } from './read-stored-page';
import { startEngine } from './start-engine';
import { detectTitlePage } from './title-page-detector';

const maxFailuresInARow = 3;

/**
 * The result of a run that was not cancelled. A run that stopped early still counts the pages it
 * had stored, so both fields can be set.
 */
export interface ReadPages {
  readonly processed: number;
  /** Why the reading ended before the last page. */
  readonly stopText?: string;
}

/**
 * Reads pages, as many side by side as the engine can, and stores each as soon as it is done. The window is told of them
 * one after another. Fails only when the engine can't start, and when it is cancelled.
 */
export async function readStoredPages(
  job: OcrJob,
  deps: IngestDependencies,
  pages: readonly PageRecord[],
  onEngineReady: () => void,
): Promise<ReadPages> {
  const { projectId } = job;
  const { providerName, modelName } = ocrProviderAndModel(job.config);
  const { shell } = deps;
  const repository = deps.getProjectRepo();
  const totalPages = pages.length;
  const estimator = new EtaEstimator(
    totalPages,
    repository.getAverageThroughput('ocr', providerName, modelName),
    providerName,
  );
  const sendProgress = (pageNumber: number, processedPages: number, page = {}) => {
    // Throughput is in pages per second, as the division below shows: 0.5 gives an avgPageMs of
    // 2000. Without a throughput, or with zero, avgPageMs is null.
    const eta = estimator.getETAInfo();
    shell.send('project:ocrProgress', {
      projectId,
      pageNumber,
      totalPages,
      processedPages,
      percentComplete: percentOf(processedPages, totalPages),
      ...page,
      ...eta,
      avgPageMs: eta.throughput ? Math.round(1000 / eta.throughput) : null,
    });
  };

  // The built-in engine may fetch a language first, which takes minutes; a server is only asked whether it is there.
  const isBuiltIn = providerName === builtInOcr;
  if (isBuiltIn) sendProgress(0, 0);
  const { pagesAtOnce } = await startEngine(job, shell);
  // Called only after the start has succeeded, so a caller can record here what depends on a
  // working engine.
  onEngineReady();
  if (!isBuiltIn) sendProgress(0, 0);

  // A page takes this value as it stands when its reading begins. It is empty at first, and a
  // failed page leaves it unchanged.
  let previousText = '';
  let processed = 0;
  let failures = 0;
  let stopText: string | undefined;
  await processInTurn(pages, pagesAtOnce, async (page, inTurn) => {
    // Pages not yet begun keep their status after a stop or a cancellation, while those already
    // under way run to their end.
    if (stopText || job.signal.aborted) return;
    const { pageNumber } = page;
    repository.updatePageOCRStatus(projectId, pageNumber, 'processing');
    inTurn(() => {
      const isWarmup = processed === 0 && providerName === 'ollama';
      shell.send('project:ocrPageStart', { projectId, pageNumber, totalPages, isWarmup });
      estimator.startItem(processed);
    });
    const onText = (text: string) => inTurn(() => shell.send('project:ocrTextDelta', { projectId, pageNumber, text }));
    try {
      const reading = await readStoredPage(job, page, previousText, { onText });
      // Saved outside inTurn, so a finished page does not wait for its message. If saving throws,
      // the page is treated as failed below.
      repository.savePageOCRResult(projectId, pageNumber, reading);
      if (pageNumber <= 1) noteTitlePage(repository, projectId, pageNumber, reading.text);
      previousText = contextFrom(reading.text);
      const { text, flags: pageFlags, quality } = reading;
      inTurn(() => {
        failures = 0;
        // The estimator gets the count before this page and the window the count after it: for the
        // first page, 0 and then 1.
        estimator.completeItem(processed++);
        sendProgress(pageNumber, processed, { text, pageFlags, quality });
      });
    } catch (error) {
      if (job.signal.aborted) {
        // A cancelled page is no failure: it goes back to pending, so that a later run picks it
        // up. A replaced job leaves the status alone.
        if (!isReplaced(job)) repository.updatePageOCRStatus(projectId, pageNumber, 'pending');
        return;
      }
      const message = errorMessageOf(error);
      repository.setPageOCRError(projectId, pageNumber, message);
      console.error(`OCR failed for page ${pageNumber}:`, summarizeErrorForLog(error));
      inTurn(() => {
        shell.send('project:ocrPageError', { projectId, pageNumber, error: message });
        // Any success sets the count back to 0, so two failures, a success and two more failures
        // do not stop the run.
        if (++failures < maxFailuresInARow) return;
        const reason = `Reading stopped after ${failures} consecutive failures (last error: ${message})`;
        // Pages still under way may fail after the third failure; the first reason is kept.
        stopText ??= formatCodedError('OCR_STOPPED_REPEATED', reason, { count: failures });
      });
    }
  });
  // The callbacks return quietly on cancellation, so this is what makes the run reject, before any
  // metric is saved.
  job.signal.throwIfAborted();
  if (processed > 0) {
    const { throughput, sampleSize } = estimator.getFinalThroughput();
    repository.saveProcessingMetric('ocr', providerName, throughput, sampleSize, modelName);
  }
  return { processed, stopText };
}

/** A first page that is a title page tells the document's title and author. A title that the user typed stays. */
function noteTitlePage(repository: ProjectRepository, projectId: string, pageNumber: number, text: string): void {
  const { isTitlePage, title, author } = detectTitlePage(text);
  if (!isTitlePage) return;
  repository.setTitlePage(projectId, pageNumber);
  const isFree = isDefaultTitle(repository.getProject(projectId)?.title ?? '');
  // The author is passed on even when the user's own title stays.
  if (title || author) repository.updateProject(projectId, { title: isFree ? title : undefined, author });
}

/** True for "Document 18", which nobody has typed. */
const isDefaultTitle = (title: string): boolean =>
  title === t('setup.defaultProjectTitle', { n: /\d+/.exec(title)?.[0] });
