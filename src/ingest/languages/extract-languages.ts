/*
 * Works through one job per language and tells of each step by callbacks. Translations and OCR run
 * side by side in two queues with limits of their own. A job takes its pages one after another,
 * gathers the results in memory and hands them over only when all are there. Each language has an
 * abort controller, and the set of waiting jobs settles who reports a cancellation:
 * `cancelLanguage` before the job's turn, the job itself after that.
 */
import type { MultiLanguageProgressEvent } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import type { ExtractionType, PageRecord } from '../../shared/project';
import type { OcrEngine } from '../ocr/ocr-engine';
import { preprocessImage } from '../pages/prepare-page';
import { formatOf } from '../pages/scan-directory';
import { processWithConcurrency } from '../process-with-concurrency';
import { translatePage } from './translate-page';

type ExtractionStatus = MultiLanguageProgressEvent['status'];

/** One further language of a document. */
export interface LanguageJob {
  readonly languageCode: string;
  readonly extractionType: ExtractionType;
  /**
   * In the order they are worked on and handed over. For a translation their `ocrText` is used,
   * for OCR their `sourcePath`.
   */
  readonly pages: readonly PageRecord[];
}

export interface TranslatedPage {
  readonly pageNumber: number;
  readonly extractionType: ExtractionType;
  readonly content: string;
}

interface ExtractionEvents {
  onProgress(progress: Omit<MultiLanguageProgressEvent, 'projectId'>): void;
  /** Keeps a language whose pages are all there. When it throws, the language has failed. */
  onLanguageComplete(languageCode: string, pages: readonly TranslatedPage[]): void;
}

/** Brings a document into further languages. One that fails or is cancelled leaves the others running. */
export class MultiLanguageExtractionManager {
  readonly #client: OcrEngine;
  readonly #sourceLanguage: string;
  readonly #jobs: readonly LanguageJob[];
  readonly #events: ExtractionEvents;
  /**
   * By language code, so a code may occur only once among the jobs: two with the same code would
   * share one controller.
   */
  readonly #controllers = new Map<string, AbortController>();
  /**
   * Jobs whose turn has not come. Whoever takes a job out of here answers for its further reports.
   */
  readonly #waiting: Set<LanguageJob>;

  constructor(client: OcrEngine, sourceLanguage: string, jobs: readonly LanguageJob[], events: ExtractionEvents) {
    this.#client = client;
    this.#sourceLanguage = sourceLanguage;
    this.#jobs = jobs;
    this.#events = events;
    this.#waiting = new Set(jobs);
    for (const { languageCode } of jobs) this.#controllers.set(languageCode, new AbortController());
  }

  /** Resolves when every language has ended in some way. */
  async extractLanguages(): Promise<void> {
    // Announces all languages before the work on the first begins, also those that will wait long
    // for their turn.
    for (const job of this.#jobs) this.#report(job, 0, 'pending');
    const ofType = (type: ExtractionType) => this.#jobs.filter(({ extractionType }) => extractionType === type);
    const extract = (job: LanguageJob) => this.#extract(job);
    await Promise.all([
      processWithConcurrency(ofType('translation'), 2, extract),
      processWithConcurrency(ofType('ocr'), 1, extract),
    ]);
  }

  cancel(): void {
    for (const language of this.#controllers.keys()) this.cancelLanguage(language);
  }

  cancelLanguage(languageCode: string): void {
    // A job already at work is no longer in the waiting set. It notices the abort by its signal
    // and reports the end itself, with the pages done so far.
    this.#controllers.get(languageCode)?.abort();
    const job = [...this.#waiting].find((waiting) => waiting.languageCode === languageCode);
    if (job && this.#waiting.delete(job)) this.#reportCancelled(job, 0);
  }

  async #extract(job: LanguageJob): Promise<void> {
    // False when the job was cancelled while it waited. That has been reported already, so nothing
    // more may follow.
    if (!this.#waiting.delete(job)) return;
    const { languageCode, extractionType, pages } = job;
    const { signal } = this.#controllers.get(languageCode)!;
    const done: TranslatedPage[] = [];
    try {
      for (const page of pages) {
        // Counts from 1 and names the page now in work by its place in the job, which can differ
        // from its `pageNumber`.
        this.#report(job, done.length + 1, 'processing');
        const content = await this.#read(page, job, signal);
        // An answer may still arrive after the abort. Without this check a language cancelled
        // during its last page would be stored as complete.
        signal.throwIfAborted();
        done.push({ pageNumber: page.pageNumber, extractionType, content });
      }
      // Stands inside the `try` so that a failure to store ends the language as an error.
      this.#events.onLanguageComplete(languageCode, done);
    } catch (error) {
      // Once aborted, whatever was thrown counts as the cancellation and not as a failure.
      if (signal.aborted) this.#reportCancelled(job, done.length);
      else this.#report(job, 0, 'error', errorMessageOf(error));
      return;
    }
    // Comes after the storing, so whoever hears "complete" finds the pages in place.
    this.#report(job, pages.length, 'complete');
  }

  async #read(page: PageRecord, { languageCode, extractionType }: LanguageJob, signal: AbortSignal): Promise<string> {
    // A translation needs the text alone. OCR goes back to the source and has the engine write the
    // target language straight from the image.
    if (extractionType === 'translation') {
      const languages = { sourceLanguage: this.#sourceLanguage, targetLanguage: languageCode };
      return translatePage(this.#client, page.ocrText ?? '', { ...languages, signal });
    }
    const { sourcePath: path, pageNumber } = page;
    const image = await preprocessImage({ path, pageNumber, format: formatOf(path) });
    return (await this.#client.processImage(image, { outputLanguage: languageCode, signal })).text;
  }

  #report(job: LanguageJob, currentPage: number, status: ExtractionStatus, error?: string): void {
    const { languageCode, extractionType, pages } = job;
    this.#events.onProgress({ languageCode, extractionType, currentPage, totalPages: pages.length, status, error });
  }

  #reportCancelled(job: LanguageJob, currentPage: number): void {
    logEvent('extraction.cancelled', { lang: job.languageCode });
    this.#report(job, currentPage, 'cancelled');
  }
}
