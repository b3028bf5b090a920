/*
 * Connects the window's OCR calls to the jobs that do the reading. Whole runs go to `runBatchOcr`,
 * while single pages and lists of pages are read by `rereadPage` inside a job registered here as a
 * reread. The map of jobs, one for each project, is the shared state: rereads are refused while it
 * holds an entry, and cancelling empties it. Chapters are brought up to date after a reread has
 * ended. A cancelled job is no error to the caller, whereas other failures of a run or of a single
 * page are passed on.
 */
import { handleWithRepository } from '../../library/handle-with-repository';
import type { PageReading } from '../../library/pages';
import type { ProjectRepository } from '../../library/project-repository';
import { formatCodedError } from '../../shared/coded-errors';
import type { BatchPageResult, PageReprocessedEvent, ReprocessOptions } from '../../shared/extraction';
import { classifyErrorType, errorMessageOf } from '../../shared/logging/errors';
import { isSupportedOcrProvider, normalizeOcrProvider } from '../../shared/ocr-providers';
import type { IngestDependencies } from '../ingest-dependencies';
import { UnsupportedOcrProviderError } from '../ocr/create-ocr-client';
import { isRemoteOllamaError, ocrConfigForRun } from '../ocr/ocr-config';
import { updateChapter } from './chapters-from-pages';
import { cancelOcrJob, getOcrJob, type OcrJob, runOcrJob } from './ocr-jobs';
import { rereadPage } from './reread-page';
import { OcrCancelledError, runBatchOcr } from './run-batch-ocr';

/** Reading page images: all of a document, and single pages again. */
export function registerOcrHandlers(deps: IngestDependencies): void {
  const { shell, store, analyticsService } = deps;
  const handle = handleWithRepository(shell, deps.getProjectRepo);

  handle('project:startOCR', 'ocrOperation', async (repository, projectId, targetLanguage, provider, options = {}) => {
    const startedAt = Date.now();
    // An empty provider falls back to the setting, just like a missing one.
    const ocrProvider = normalizeOcrProvider(provider || store.get('ocrProvider'));
    // A limit that is missing or 0 means the whole document.
    const isSample = (options.pageLimit ?? 0) > 0;
    const counts = { provider: ocrProvider, page_count: repository.getProject(projectId)?.pageCount ?? 0 };
    analyticsService.trackEvent('ocr_started', { ...counts, sample_mode: isSample ? 1 : 0 });
    try {
      const detected = ocrProvider === 'ollama' && repository.getDetectedLanguage(projectId);
      // Turns `false`, for providers other than Ollama, and an empty result into no hint at all.
      const sourceLanguageHint = detected || undefined;
      await runBatchOcr(projectId, deps, { ...options, provider: ocrProvider, targetLanguage, sourceLanguageHint });
    } catch (error) {
      // Leaves before the language, the model and the closing event, which belong to a run that
      // got to its end.
      if (error instanceof OcrCancelledError) return;
      analyticsService.trackEvent('error_occurred', { stage: 'ocr', error_type: classifyErrorType(error) });
      // The refusal of a remote Ollama server is counted above, but not captured as an error. The
      // caller gets it either way.
      if (!isRemoteOllamaError(error)) {
        analyticsService.captureError(error, { stage: 'ocr', provider: ocrProvider });
      }
      throw error;
    }
    // Comes after the run, so a failed or cancelled one leaves the project's language and the
    // stored model unchanged. 'auto' is a choice, not a language to store.
    if (targetLanguage && targetLanguage !== 'auto') repository.updateProject(projectId, { language: targetLanguage });
    if (options.model && ocrProvider === 'ollama') store.set('ollama.model', options.model);
    const event = isSample ? 'ocr_sample_completed' : 'ocr_completed';
    analyticsService.trackEvent(event, { ...counts, duration_ms: Date.now() - startedAt });
  });

  handle('project:resumeOCR', 'ocrOperation', async (_, projectId) => {
    await runBatchOcr(projectId, deps).catch((error) => {
      if (!(error instanceof OcrCancelledError)) throw error;
    });
  });

  handle('project:cancelOCR', 'ocrOperation', (repository, projectId) => {
    if (!getOcrJob(projectId)) return;
    // Not awaited, so the window gets its answer at once. Up to its first await, the call has
    // already removed the job and aborted it, so a new one can start directly, and the pages reset
    // below are those of a job that has been told to stop.
    void cancelOcrJob(projectId);
    repository.resetPagesWithStatus(projectId, 'processing', 'pending');
  });

  handle('project:reprocessPage', 'ocrOperation', async (repository, projectId, pageNumber, options) => {
    // From here to the registering in `runOcrJob` nothing is awaited, so no other call can start a
    // job in between. An await added there would let a second job take the first one's place in
    // the map.
    assertNoJob(projectId);
    const page = repository.getPage(projectId, pageNumber);
    // The language found on the page itself goes before that of the project, as a document can mix
    // languages.
    const language = page?.detectedLanguage ?? repository.getProject(projectId)?.language;
    try {
      // Inside the `try`, so that an unsupported provider is also told to the window as the end of
      // the reread.
      const config = ocrConfigForRun(store, checked(options), language);
      const reading = await runOcrJob(projectId, config, (job) => rereadPage(job, repository, pageNumber), {
        isReread: true,
      });
      shell.send('project:pageReprocessed', toEvent(projectId, pageNumber, reading));
      updateChapterOf(repository, projectId);
      return { success: true as const, text: reading.text };
    } catch (error) {
      tellEnd(projectId, [{ pageNumber, success: false, error: errorMessageOf(error) }]);
      // Cancelling gives a normal result, so that the window need not tell it from a failure by
      // its message.
      if ((error as Error).name === 'AbortError') return { success: false as const, cancelled: true as const };
      throw error;
    }
  });

  handle('project:reprocessPages', 'ocrOperation', async (repository, projectId, pageNumbers, options) => {
    assertNoJob(projectId);
    // One configuration serves the whole job, so the project's language is used here, not that of
    // each page.
    const config = ocrConfigForRun(store, checked(options), repository.getProject(projectId)?.language);
    const results: BatchPageResult[] = [];
    // Goes on after a failed page: with pages 1, 2 and 9, of which 1 and 9 fail, the results are
    // false, true, false.
    const rereadAll = async (job: OcrJob) => {
      for (const pageNumber of pageNumbers) {
        try {
          const reading = await rereadPage(job, repository, pageNumber);
          results.push({ pageNumber, success: true });
          shell.send('project:batchPageReprocessed', toEvent(projectId, pageNumber, reading));
        } catch (failure) {
          // Ends the job without throwing, so pages finished before the cancel still reach the
          // chapter and the results. The page being read and those after it get no entry.
          if (job.signal.aborted) return;
          const error = errorMessageOf(failure);
          results.push({ pageNumber, success: false, error });
          shell.send('project:batchPageError', { projectId, pageNumber, error });
        }
      }
    };
    await runOcrJob(projectId, config, rereadAll, { isReread: true });
    // Once for the whole list, and also when it was cut short.
    updateChapterOf(repository, projectId);
    // Has to follow `runOcrJob`, which takes its own job off the map before it resolves. Earlier,
    // `tellEnd` would find that job and send nothing.
    tellEnd(projectId, results);
    return { results };
  });

  /** For a page of the window that was opened meanwhile. While the next job runs, it shows that one. */
  function tellEnd(projectId: string, results: readonly BatchPageResult[]): void {
    if (!getOcrJob(projectId)) shell.send('project:batchReprocessComplete', { projectId, results });
  }
}

function updateChapterOf(repository: ProjectRepository, projectId: string): void {
  // The project can be gone by the time the reading ends. There is then nothing to update.
  const project = repository.getProject(projectId);
  if (project) updateChapter(repository, project);
}

function assertNoJob(projectId: string): void {
  if (!getOcrJob(projectId)) return;
  throw new Error(formatCodedError('OCR_BATCH_RUNNING', 'Batch OCR is currently running. Cancel it first.'));
}

/**
 * No provider is fine and leaves the choice to the settings. Only a named one that is not
 * supported throws, before a job exists.
 */
function checked(options: ReprocessOptions = {}): ReprocessOptions {
  const { provider } = options;
  if (provider && !isSupportedOcrProvider(provider)) throw new UnsupportedOcrProviderError(provider);
  return options;
}

/**
 * A missing quality is null in the reading but left undefined in the event.
 */
const toEvent = (projectId: string, pageNumber: number, reading: PageReading): PageReprocessedEvent => ({
  projectId,
  pageNumber,
  text: reading.text,
  provider: reading.provider,
  model: reading.model,
  pageFlags: reading.flags,
  quality: reading.quality ?? undefined,
});
