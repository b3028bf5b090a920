import { readFile } from 'node:fs/promises';
import { detectTextLanguage } from '../../shared/detect-text-language';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import { type PageQuality, scoreTesseractPage, unknownPageQuality } from '../../shared/page-quality';
import type { PageImage } from '../pages/page-image';
import { customLanguageData, loadLanguageData } from './language-data';
import type { OcrEngine, OcrOptions, ReadPage, TesseractConfig } from './ocr-engine';
import { mapTesseractLanguages } from './tesseract-languages';
import { TesseractWorker } from './tesseract-worker';

/** The built-in engine. It reads one page at a time, on this computer and without a network. */
export class TesseractOcrEngine implements OcrEngine {
  readonly canTranslate = false;
  readonly #config: TesseractConfig;
  #worker?: TesseractWorker;
  #workerLanguages = '';
  #queue: Promise<unknown> = Promise.resolve();
  #warnedWrongLanguage = false;

  constructor(config: TesseractConfig = {}) {
    this.#config = config;
  }

  /** The trained data that it reads with when nothing is known of a document. */
  get languages(): string {
    return this.resolveLanguages({});
  }

  initialize(signal?: AbortSignal): Promise<void> {
    return this.#withWorker(this.languages, signal, async () => {});
  }

  shutdown(): Promise<void> {
    return this.#serialize(() => this.#terminateWorker());
  }

  async processImage(
    image: PageImage,
    _previousText?: string,
    options: OcrOptions = {},
    onText?: (text: string) => void,
    signal?: AbortSignal,
  ): Promise<ReadPage> {
    const languages = this.resolveLanguages(options);
    const recognized = await this.#withWorker(languages, signal, async (worker) =>
      worker.recognize(image.base64 === undefined ? await readFile(image.path) : Buffer.from(image.base64, 'base64')),
    );
    const text = normalizeOcrText(recognized.text);
    if (!recognized.words) logEvent('tesseract.noWordData');
    const quality = recognized.words ? scoreTesseractPage(text, recognized.words) : unknownPageQuality(text);
    this.#warnIfProbablyWrongLanguage(image, options, languages, quality);
    onText?.(text);
    return { text, quality, detectedLanguage: detectTextLanguage(text), provider: 'tesseract', model: 'tesseract' };
  }

  resolveLanguages(options: OcrOptions): string {
    return mapTesseractLanguages(this.#config.languages, options.sourceLanguageHint);
  }

  /** An abort ends the worker, so that nothing goes on behind the caller's back; the next page starts a new one. */
  #withWorker<T>(languages: string, signal: AbortSignal | undefined, task: (worker: TesseractWorker) => Promise<T>) {
    return this.#serialize(async () => {
      signal?.throwIfAborted();
      const stop = () => void this.#terminateWorker();
      signal?.addEventListener('abort', stop);
      try {
        return await task(await this.#ensureWorker(languages, signal));
      } catch (error) {
        signal?.throwIfAborted();
        throw error;
      } finally {
        signal?.removeEventListener('abort', stop);
      }
    });
  }

  /** The worker with these languages loaded. It stays between pages, since loading takes a moment. */
  async #ensureWorker(languages: string, signal?: AbortSignal): Promise<TesseractWorker> {
    if (this.#worker?.hasEnded) await this.#terminateWorker();
    if (this.#worker && this.#workerLanguages === languages) return this.#worker;
    try {
      const data = await Promise.all(
        languages.split('+').map(async (code) => ({ code, data: await loadLanguageData(code, this.#config, signal) })),
      );
      signal?.throwIfAborted();
      if (this.#worker) {
        logEvent('tesseract.reinit', { from: this.#workerLanguages, to: languages });
      } else {
        const customLangPath = customLanguageData(this.#config) !== undefined;
        logEvent('tesseract.worker.start', { langs: languages, customLangPath });
      }
      const worker = (this.#worker ??= new TesseractWorker());
      await worker.load(data);
      this.#workerLanguages = languages;
      return worker;
    } catch (error) {
      await this.#terminateWorker();
      signal?.throwIfAborted();
      const reason = errorMessageOf(error);
      throw new Error(`[Tesseract] Failed to load OCR engine/language data (${languages}): ${reason}`, {
        cause: error,
      });
    }
  }

  async #terminateWorker(): Promise<void> {
    const worker = this.#worker;
    this.#worker = undefined;
    this.#workerLanguages = '';
    await worker?.terminate().catch((error) => logEvent('tesseract.worker.terminateFailed', {}, error));
  }

  /** Runs one task after the other, whatever becomes of the one before. */
  #serialize<T>(task: () => Promise<T>): Promise<T> {
    const result = this.#queue.then(task);
    this.#queue = result.catch(() => {});
    return result;
  }

  /** Says once in the log that the default languages don't seem to fit the document. */
  #warnIfProbablyWrongLanguage(image: PageImage, options: OcrOptions, langs: string, quality: PageQuality): void {
    const { sourceLanguageHint = 'auto' } = options;
    const chosen = this.#config.languages?.length || sourceLanguageHint !== 'auto';
    if (this.#warnedWrongLanguage || chosen || quality.pageScore === 'unknown' || quality.wordCount === 0) return;
    if (quality.meanConfidence >= 60) return;
    this.#warnedWrongLanguage = true;
    const confidence = Math.round(quality.meanConfidence);
    logEvent('tesseract.lowConfidence', { page: image.pageNumber, langs, confidence });
  }
}

/** Line feeds only, no blanks at the ends of lines, and never more than one blank line. */
const normalizeOcrText = (text: string): string =>
  text
    .replace(/\r\n?|\f/g, '\n')
    .replace(/[ \t]+$/gm, '')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
