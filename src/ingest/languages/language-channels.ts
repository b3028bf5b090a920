/*
 * Answers the requests to start and to cancel further languages of a document. A start checks the
 * pages, their text, the engine and the languages, and only then hands the jobs to
 * `startLanguages`, which replaces an earlier run. A refused start therefore leaves a running
 * extraction as it was. A cancellation has two halves: the work in memory is stopped, and the
 * stored jobs are marked.
 */
import { handleWithRepository } from '../../library/handle-with-repository';
import { formatCodedError } from '../../shared/coded-errors';
import type { IngestDependencies } from '../ingest-dependencies';
import { createOcrClient } from '../ocr/create-ocr-client';
import { buildOcrConfig } from '../ocr/ocr-config';
import type { OcrConfig, OcrEngine } from '../ocr/ocr-engine';
import { startFailure } from '../ocr-run/start-engine';
import { extractionTypeFor } from './choose-extraction-strategy';
import type { LanguageJob } from './extract-languages';
import { cancelLanguage, startLanguages, stopLanguages } from './language-runs';

/** Documents in further languages. The start is answered at once, and the work goes on behind it. */
export function registerLanguageHandlers(deps: IngestDependencies): void {
  const handle = handleWithRepository(deps.shell, deps.getProjectRepo);

  handle(
    'project:startMultiLanguageExtraction',
    'projectCrud',
    async (repository, projectId, sourceLanguage, targetLanguages, mode) => {
      const pages = repository.getPages(projectId);
      // Both checks of the pages come before the engine is opened, so their messages appear even
      // when the engine can't be reached.
      if (pages.length === 0) throw new Error('No pages found');
      const pagesWithText = pages.filter(({ ocrText }) => ocrText);
      if (pagesWithText.length === 0) {
        throw new Error(formatCodedError('MULTILANG_NO_OCR', 'Read the pages of this document first.'));
      }
      const client = await openTranslator(buildOcrConfig(deps.store));
      // From "en", the targets "de", "de" and "EN" leave one job: the set drops the repeated "de",
      // the filter the source language.
      const jobs = [...new Set(targetLanguages)]
        .filter((language) => language.toLowerCase() !== sourceLanguage.toLowerCase())
        .map((languageCode): LanguageJob => {
          const extractionType = extractionTypeFor(sourceLanguage, languageCode, mode);
          // OCR reads from the source and so takes pages without text too. The page totals of two
          // languages can therefore differ.
          return { languageCode, extractionType, pages: extractionType === 'ocr' ? pages : pagesWithText };
        });
      if (jobs.length === 0) {
        throw new Error(formatCodedError('MULTILANG_NO_TARGETS', 'Choose a language that the document is not in.'));
      }
      startLanguages(deps, repository, client, projectId, sourceLanguage, jobs);
      return { success: true as const, jobCount: jobs.length };
    },
  );

  handle('project:cancelExtractionJob', 'projectCrud', (repository, projectId, languageOrJobId) => {
    // The caller may give a job's id or a language code. What matches no active job is taken as a
    // code.
    const job = repository.getActiveExtractionJobs(projectId).find(({ id }) => id === languageOrJobId);
    const language = job?.languageCode ?? languageOrJobId;
    // A job still waiting reports its cancellation within this call. One at work does so when its
    // page is given up.
    cancelLanguage(projectId, language);
    repository.cancelExtractionJobsByLanguage(projectId, language);
    return true as const;
  });

  handle('project:cancelAllExtractions', 'projectCrud', (repository, projectId) => {
    // This run is silenced before it is aborted, so it stores no "cancelled" itself. The next line
    // has to do that for its jobs.
    stopLanguages(projectId);
    repository.cancelExtractionJobsByProject(projectId);
    return true as const;
  });
}

/** An engine that can write in another language than the page's. */
async function openTranslator(config: OcrConfig): Promise<OcrEngine> {
  // `canTranslate` is known before the start, so an engine that can't translate is refused without
  // being initialized.
  const client = await createOcrClient(config);
  try {
    if (client.canTranslate) await client.initialize();
  } catch (error) {
    throw startFailure(error, config);
  }
  if (client.canTranslate) return client;
  const message = 'This engine only writes down what it reads. Choose a general vision model in Ollama to translate.';
  throw new Error(formatCodedError('MULTILANG_MODEL_CANNOT_TRANSLATE', message));
}
