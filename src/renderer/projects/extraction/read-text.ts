/*
 * Starts the three kinds of reading: importing the document's own text, running OCR, and reading
 * single pages again. Each first puts the page model into its running state, then calls the main
 * process through the bridge, and on failure puts the state right and shows an error. After an OCR
 * run that read everything, `addLanguages` follows with the further languages.
 */
import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../../shared/coded-errors';
import { explainTextFailure } from '../file-failure';
import type { OcrPageModel } from './ocr-page-model';
import { notBegun } from './ocr-page-state';
import type { OcrRunConfig } from './ocr-settings';
import { ownEvents } from './own-events';

interface RunOptions {
  readonly pageLimit?: number;
  readonly replaceChapters?: boolean;
}

/**
 * Undefined when the error carries no code, so comparisons with a code are then simply false.
 */
const codeOf = (error: unknown) => parseCodedError(String(error))?.code;

/** Reads the document's own text, which waits for no engine. */
export async function importText(page: OcrPageModel): Promise<void> {
  const { textImport } = page.state;
  if (!textImport) return;
  // `textProgress` is what tells an import from an OCR run, which sets it to null. `useOcrNotices`
  // relies on this to announce only the latter.
  page.set({ isRunning: true, error: null, textProgress: notBegun });
  try {
    await page.bridge.project.startParsing(page.projectId, textImport.format, textImport.aiEnriched);
  } catch (error) {
    const isCutOff = codeOf(error) === 'OCR_NO_PAGES'; // only some of its files are known
    // Without `textImport` a further call returns at once; after other failures it is kept, so
    // that the import can be tried again.
    page.set({
      isRunning: false,
      textProgress: null,
      textImport: isCutOff ? null : textImport,
      error: explainTextFailure(error instanceof Error ? error.message : ''),
    });
  }
}

/**
 * Reads pages, and makes the further languages when all were read, also when the user has left the page by then. Events
 * tell how that ends; the call is answered after the last of them.
 */
export async function runOcr(
  page: OcrPageModel,
  { provider, model, targetLanguage, multiLanguage }: OcrRunConfig,
  options: RunOptions = {},
  fallback: ParseKeys = 'ocr.error.startFailed',
): Promise<void> {
  const { project, config } = page.bridge;
  // Kept from before the change below, to be put back if the run fails.
  const { ocrProvider, ocrModel } = page.state;
  let hasReadAll = false;
  // Must listen before the run starts, as the event comes while the call is still waiting.
  // `ownEvents` keeps the end of another project's run from counting.
  const stop = project.onOCRComplete(ownEvents(page.projectId)(() => (hasReadAll = true)));
  page.set({ ocrProvider: provider, ocrModel: model, targetLanguage, multiLanguage });
  page.set({ isRunning: true, error: null, isSampleComplete: false, settings: null, textProgress: null });
  try {
    await project.startOCR(page.projectId, targetLanguage, provider, { model, ...options });
    // Stored only after `startOCR` has succeeded, so a run that fails does not change the saved
    // choice.
    await config.set('ocrProvider', provider);
    if (provider === 'ollama') await config.set('ollama.model', model);
  } catch (error) {
    // If a run is already under way, the page must go on showing it as running, although this call
    // was refused.
    page.set({ ocrProvider, ocrModel, isRunning: codeOf(error) === 'OCR_ALREADY_RUNNING' });
    page.fail(error, fallback);
    return;
  } finally {
    // Also runs after the `return` above, so the listener never outlives the call.
    stop();
  }
  if (hasReadAll && multiLanguage) await addLanguages(page, multiLanguage);
}

async function addLanguages(
  page: OcrPageModel,
  { targetLanguages, extractionMode }: NonNullable<OcrRunConfig['multiLanguage']>,
): Promise<void> {
  // A failed lookup is no reason to give up: the language then counts as "auto".
  const stored = await page.bridge.project.get(page.projectId, false).catch(() => null);
  const language = stored?.project.language ?? 'auto'; // the run may have found it
  try {
    await page.multiLanguage.extract(language, targetLanguages, extractionMode, page.state.pageData.length);
  } catch (error) {
    page.fail(error, 'ocr.error.multiLangFailed');
  }
}

/** Reads single pages again, which keep their text until they have a new one. */
export async function reprocess(
  page: OcrPageModel,
  pageNumbers: readonly number[],
  { provider, model, targetLanguage }: OcrRunConfig,
): Promise<void> {
  const { reprocessPage, reprocessPages } = page.bridge.project;
  const options = { provider, model, targetLanguage };
  // One page has its own call and its own error text.
  const isOne = pageNumbers.length === 1;
  page.set({ settings: null, error: null, reprocessingPages: new Set(pageNumbers) });
  for (const pageNumber of pageNumbers) page.changePage(pageNumber, { ocrStatus: 'processing' });
  try {
    if (isOne) await reprocessPage(page.projectId, pageNumbers[0]!, options);
    else await reprocessPages(page.projectId, pageNumbers, options);
  } catch (error) {
    page.fail(error, isOne ? 'ocr.error.reprocessFailed' : 'ocr.error.reprocessManyFailed');
    if (codeOf(error) !== 'OCR_BATCH_RUNNING') {
      const ocrError = error instanceof Error ? error.message : String(error);
      // Goes by the set in the state and not by `pageNumbers`, so a page that has left the set by
      // now is not marked as failed.
      for (const pageNumber of page.state.reprocessingPages) {
        page.endReprocessing(pageNumber, { ocrStatus: 'error', ocrError });
      }
    }
  }
  // Reached after success and failure alike, since errors are caught above.
  page.set({ reprocessingPages: new Set() });
  await page.refreshText();
}
