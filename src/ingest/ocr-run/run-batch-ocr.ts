import { t } from '../../desktop/texts';
import type { ProjectRepository } from '../../library/project-repository';
import { formatCodedError } from '../../shared/coded-errors';
import type { ReprocessOptions } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { builtInOcr } from '../../shared/ocr-providers';
import type { PageRecord, Project } from '../../shared/project';
import type { IngestDependencies } from '../ingest-dependencies';
import { knownLanguage, ocrConfigForRun } from '../ocr/ocr-config';
import { buildChaptersFromPages, pagesWithText, updateChapter } from './chapters-from-pages';
import { assertNotReading, isReplacedByRun, runOcrJob } from './ocr-jobs';
import { hasInput, inputMissing } from './read-stored-page';
import { type ReadPages, readStoredPages } from './read-stored-pages';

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
  const { shell } = deps;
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
  const end = await runOcrJob(projectId, config, async (job) => {
    repository.updateProjectStatus(projectId, 'ocr_in_progress');
    try {
      assertInputs(pages);
      const language = knownLanguage(options.targetLanguage); // kept for a resumed run, once the engine could load it
      const read = await readStoredPages(job, deps, pages, () => {
        if (language && config.ocrProvider === builtInOcr) repository.updateProject(projectId, { language });
      });
      const sampleLeft = isSample ? candidates.length - read.processed : 0;
      return { ...read, sampleLeft, hasText: storeText(repository, project, options, sampleLeft > 0) };
    } catch (error) {
      if (!isReplacedByRun(job)) {
        if (job.signal.aborted) shell.send('project:ocrCancelled', { projectId });
        else shell.send('project:ocrError', { projectId, error: errorMessageOf(error) });
        repository.updateProjectStatus(projectId, 'ocr_pending'); // last, since a full disk may refuse it
      }
      throw job.signal.aborted ? new OcrCancelledError() : error;
    }
  });
  announceEnd(deps, project, end);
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

interface RunEnd extends ReadPages {
  /** How many pages a sample has left. One that leaves none is a whole run. */
  readonly sampleLeft: number;
  readonly hasText: boolean;
}

/** Brings what was read into the document. Answers whether that now has a text. */
function storeText(repository: ProjectRepository, project: Project, options: BatchOptions, isSample: boolean): boolean {
  const { id, language } = project;
  if (options.replaceChapters === true) buildChaptersFromPages(repository, project);
  else updateChapter(repository, project);
  const detected = repository.getDetectedLanguage(id);
  if (detected && (!language || (options.targetLanguage === 'auto' && !isSample))) {
    repository.updateProject(id, { language: detected });
  }
  const hasText = pagesWithText(repository, id).some(({ ocrStatus }) => ocrStatus === 'complete');
  repository.updateProjectStatus(id, isSample || !hasText ? 'ocr_pending' : 'ocr_complete');
  return hasText;
}

function announceEnd({ shell, maybeNotifyCompletion }: IngestDependencies, project: Project, end: RunEnd): void {
  const { id: projectId, title, pageCount: totalPages } = project;
  const { processed: processedPages, stopText, sampleLeft: remainingPages, hasText } = end;
  if (stopText) {
    shell.send('project:ocrError', { projectId, error: stopText });
  } else if (remainingPages > 0) {
    shell.send('project:ocrSampleComplete', { projectId, processedPages, remainingPages, totalPages });
  } else if (!hasText) {
    const error = formatCodedError('OCR_ALL_PAGES_FAILED', 'None of the pages could be read.', { count: totalPages });
    shell.send('project:ocrError', { projectId, error });
  } else {
    const notice = t(processedPages === 1 ? 'notifications.ocrDoneOne' : 'notifications.ocrDoneOther', {
      title,
      count: processedPages,
    });
    maybeNotifyCompletion(t('notifications.ocrDoneTitle'), notice);
    shell.send('project:ocrComplete', { projectId, processedPages });
  }
}
