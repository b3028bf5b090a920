import type { ProjectRepository } from '../../library/project-repository';
import { formatCodedError } from '../../shared/coded-errors';
import type { ReprocessOptions } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { getMainProcessStrings } from '../../shared/main-process-strings';
import type { PageRecord, Project } from '../../shared/project';
import type { IngestDependencies } from '../ingest-dependencies';
import { knownLanguage, ocrConfigForRun } from '../ocr/ocr-config';
import { buildChaptersFromPages, completedPages } from './chapters-from-pages';
import { assertNotReading, isReplaced, runOcrJob } from './ocr-jobs';
import { hasInput, inputMissing } from './read-page';
import { type ReadPages, readPages } from './read-pages';
import { startEngine } from './start-engine';

interface BatchOptions extends ReprocessOptions {
  /** Reads only so many pages, to show the user how well it goes. */
  readonly pageLimit?: number;
  readonly replaceChapters?: boolean;
  readonly sourceLanguageHint?: string;
}

/** Tells a cancelled run from a failed one. */
export class OcrCancelledError extends Error {
  override readonly name = 'OcrCancelledError';
  constructor() {
    super('OCR cancelled');
  }
}

/**
 * Reads the pages of a project that have no text yet, or all when none is left, and stores each as soon as it is done.
 * Fails when it can't start, and when it is cancelled. Pages that can't be read don't end it, unless three in a row do.
 */
export async function runBatchOcr(
  projectId: string,
  deps: IngestDependencies,
  options: BatchOptions = {},
): Promise<void> {
  const repository = deps.getProjectRepo();
  assertNotReading(projectId);
  const project = repository.getProject(projectId);
  if (!project) throw new Error('Project not found');
  const pending = repository.getPendingOcrPages(projectId);
  const candidates = pending.length > 0 ? pending : repository.getPages(projectId);
  if (candidates.length === 0) {
    throw new Error(formatCodedError('OCR_NO_PAGES', 'This document has no pages to read. Import it again.'));
  }
  const isSample = (options.pageLimit ?? 0) > 0;
  const pages = isSample ? candidates.slice(0, options.pageLimit) : candidates;

  const config = ocrConfigForRun(deps.store, options, options.sourceLanguageHint ?? project.language);
  const outcome = await runOcrJob(projectId, config, async (job) => {
    repository.updateProjectStatus(projectId, 'ocr_in_progress');
    try {
      assertInputs(pages);
      await startEngine(job, deps.getMainWindow());
      const language = knownLanguage(options.targetLanguage); // kept for a resumed run, once the engine could load it
      if (language && config.ocrProvider === 'tesseract') repository.updateProject(projectId, { language });
      return await readPages(job, deps, pages);
    } catch (error) {
      if (!isReplaced(job)) {
        repository.updateProjectStatus(projectId, 'ocr_pending');
        const window = deps.getMainWindow();
        if (job.signal.aborted) window?.send('project:ocrCancelled', { projectId });
        else window?.send('project:ocrError', { projectId, error: errorMessageOf(error) });
      }
      throw job.signal.aborted ? new OcrCancelledError() : error;
    }
  });

  rebuildChapters(repository, project, options.replaceChapters === true);
  const detected = repository.getDetectedLanguage(projectId);
  if (detected && (!project.language || (options.targetLanguage === 'auto' && !isSample))) {
    repository.updateProject(projectId, { language: detected });
  }
  announceEnd(deps, project, outcome, isSample);
}

function assertInputs(pages: readonly PageRecord[]): void {
  const [first, ...others] = pages.filter((page) => !hasInput(page));
  if (!first) return;
  if (others.length === 0) throw inputMissing(first);
  const { pageNumber: page, sourcePath } = first;
  const more = others.length;
  const message = `Page ${page}: Input file is missing: ${sourcePath} (and ${more} more)`;
  throw new Error(formatCodedError('OCR_INPUT_MISSING_MANY', message, { page, more }));
}

/** Chapters are made anew when there are none, when pages came after the end of the only one, and on demand. */
function rebuildChapters(repository: ProjectRepository, project: Project, replace: boolean): void {
  const completed = completedPages(repository, project.id);
  const chapters = repository.getChapters(project.id);
  const [only] = chapters;
  const lastPage = completed.at(-1)?.pageNumber ?? 0;
  const isStale = chapters.length === 1 && project.status !== 'editing' && (only?.pageEnd ?? 0) < lastPage;
  if (chapters.length === 0 || isStale || replace) buildChaptersFromPages(repository, project, completed);
}

function announceEnd(deps: IngestDependencies, project: Project, outcome: ReadPages, isSample: boolean): void {
  const { id: projectId, title } = project;
  const { processed: processedPages, stopText } = outcome;
  const repository = deps.getProjectRepo();
  const window = deps.getMainWindow();
  const totalPages = repository.getPages(projectId).length;
  const hasText = completedPages(repository, projectId).length > 0;
  repository.updateProjectStatus(projectId, isSample || !hasText ? 'ocr_pending' : 'ocr_complete');

  if (stopText) {
    window?.send('project:ocrError', { projectId, error: stopText });
  } else if (isSample) {
    const remainingPages = totalPages - processedPages;
    window?.send('project:ocrSampleComplete', { projectId, processedPages, remainingPages, totalPages });
  } else if (!hasText) {
    const error = formatCodedError('OCR_ALL_PAGES_FAILED', 'None of the pages could be read.', { count: totalPages });
    window?.send('project:ocrError', { projectId, error });
  } else {
    const strings = getMainProcessStrings(deps.store);
    deps.maybeNotifyCompletion(strings.ocrCompleteTitle, strings.ocrCompleteBody(title, processedPages));
    window?.send('project:ocrComplete', { projectId, processedPages });
  }
}
