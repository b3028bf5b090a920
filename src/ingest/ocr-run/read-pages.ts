/*
 * Takes a job's pages in the order given, has each read, and stores the result or the error before
 * it goes on. The text of the last page that worked is handed to the next as context, and an
 * estimator, fed with the same steps, supplies the times in the progress events. A failed page
 * does not end the loop until too many follow each other. Cancelling does, by an exception. At the
 * end the measured speed is stored, from which the next run starts its estimate.
 */
import type { ProjectRepository } from '../../library/project-repository';
import { formatCodedError } from '../../shared/coded-errors';
import { summarizeErrorForLog } from '../../shared/logging/describe-error';
import { errorMessageOf } from '../../shared/logging/errors';
import { percentOf } from '../../shared/percent-of';
import type { PageRecord } from '../../shared/project';
import type { IngestDependencies } from '../ingest-dependencies';
import { detectTitlePage } from '../narration/title-page-detector';
import { ocrProviderAndModel } from '../ocr/ocr-config';
import { EtaEstimator } from '../pipeline/eta-estimator';
import { isReplaced, type OcrJob } from './ocr-jobs';
import { contextFrom, readPage } from './read-page';

const maxFailuresInARow = 3;

/**
 * `processed` counts pages that were read with success, not those that failed.
 */
export interface ReadPages {
  readonly processed: number;
  /** Why the reading ended before the last page. */
  readonly stopText?: string;
}

/** Reads pages one by one, stores each as soon as it is done, and tells the window. Fails only when it is cancelled. */
export async function readPages(
  job: OcrJob,
  deps: IngestDependencies,
  pages: readonly PageRecord[],
): Promise<ReadPages> {
  const { projectId } = job;
  const { providerName, modelName } = ocrProviderAndModel(job.config);
  const repository = deps.getProjectRepo();
  const window = deps.getMainWindow();
  const totalPages = pages.length;
  const estimator = new EtaEstimator(
    totalPages,
    repository.getAverageThroughput('ocr', providerName, modelName),
    providerName,
  );
  // Page 0 stands for the time before the first page. The average is the speed turned round: 0.2
  // pages a second gives 1000 / 0.2 = 5000 ms a page, and without a speed it is null.
  const sendProgress = (pageNumber: number, processedPages: number, page = {}) => {
    const eta = estimator.getETAInfo();
    window?.send('project:ocrProgress', {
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

  sendProgress(0, 0);
  let previousText = '';
  let processed = 0;
  let failures = 0;
  let stopText: string | undefined;
  for (const page of pages) {
    const { pageNumber } = page;
    // Checked before the page is marked, so a cancel between two pages leaves the next one
    // untouched.
    job.signal.throwIfAborted();
    repository.updatePageOCRStatus(projectId, pageNumber, 'processing');
    // Stays true until a first page has succeeded: if page 1 fails, page 2 is announced as warm-up
    // too.
    const isWarmup = processed === 0 && providerName === 'ollama';
    window?.send('project:ocrPageStart', { projectId, pageNumber, totalPages, isWarmup });
    // The index counts successes, so after a failure the next page uses the same index and
    // overwrites the start time. The time spent on a failed page thus stays out of the speed.
    estimator.startItem(processed);
    try {
      const reading = await readPage(job, page, previousText, {
        onText: (text) => window?.send('project:ocrTextDelta', { projectId, pageNumber, text }),
      });
      repository.savePageOCRResult(projectId, pageNumber, reading);
      if (pageNumber <= 1) noteTitlePage(repository, projectId, pageNumber, reading.text);
      // Not changed by a failure, so the page after a failed one gets the context of the last page
      // that was read.
      previousText = contextFrom(reading.text);
      failures = 0;
      // The estimator gets the index from before the increase, the same as in `startItem`, while
      // the progress below tells the new count.
      estimator.completeItem(processed++);
      const { text, flags: pageFlags, quality } = reading;
      sendProgress(pageNumber, processed, { text, pageFlags, quality });
    } catch (error) {
      if (job.signal.aborted) {
        // After a cancel, a newer job may already be at work on this page, and its status must not
        // be overwritten.
        if (!isReplaced(job)) repository.updatePageOCRStatus(projectId, pageNumber, 'pending');
        throw error;
      }
      const message = errorMessageOf(error);
      repository.setPageOCRError(projectId, pageNumber, message);
      console.error(`OCR failed for page ${pageNumber}:`, summarizeErrorForLog(error));
      window?.send('project:ocrPageError', { projectId, pageNumber, error: message });
      // Two failures, a success and two more failures go on, as a success sets the count to 0. The
      // third in a row gets past this line.
      if (++failures < maxFailuresInARow) continue;
      const reason = `Reading stopped after ${failures} consecutive failures (last error: ${message})`;
      stopText = formatCodedError('OCR_STOPPED_REPEATED', reason, { count: failures });
      // The pages that are left keep the status they had, so a later run can take them up.
      break;
    }
  }
  // Without a page read there is no speed to learn from.
  if (processed > 0) {
    const { throughput, sampleSize } = estimator.getFinalThroughput();
    repository.saveProcessingMetric('ocr', providerName, throughput, sampleSize, modelName);
  }
  return { processed, stopText };
}

/** A first page that is a title page tells the document's title and author. */
function noteTitlePage(repository: ProjectRepository, projectId: string, pageNumber: number, text: string): void {
  const { isTitlePage, title, author } = detectTitlePage(text);
  if (!isTitlePage) return;
  // The page is marked even if neither a title nor an author was found on it.
  repository.setTitlePage(projectId, pageNumber);
  if (title || author) repository.updateProject(projectId, { title, author });
}
