/*
 * Reads whole scanned documents or single PDF pages with one OCR engine kept for the life of the
 * reader. The engine is created and initialised at the first need, and later reads get it from the
 * cache. Both ways of reading share the signal given to the constructor, so one abort concerns
 * them all. The owner calls `close` when the reading is over, to shut the engine down.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import type { PipelineStage } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import { guardOwnBrackets } from '../../shared/narration-tags';
import type { OcrConfig, OcrEngine, OcrEvent } from '../ocr/ocr-engine';
import { type OcrResult, processImages } from '../ocr/process-images';
import { drawPdfPage } from '../pages/draw-pdf-page';
import { ImagePreprocessor } from '../pages/image-preprocessor';
import type { PageImage } from '../pages/page-image';
import type { ScannedPage } from '../readers/document-parser';
import { withTimeout } from './with-timeout';

export type ReadingStage = Extract<PipelineStage, 'scanning' | 'parsing' | 'ocr'>;
type OnStage = (stage: ReadingStage, done: number, total: number) => void;
/**
 * May answer at once or with a promise; `startEngine` awaits either.
 */
export type CreateOcrClient = (config: OcrConfig) => OcrEngine | Promise<OcrEngine>;

/** Reads scanned documents, one after another, with one OCR engine that starts when it is first needed. */
export class ScanReader {
  readonly #config: OcrConfig;
  readonly #createClient: CreateOcrClient;
  readonly #signal: AbortSignal;
  /**
   * Set only after `initialize` has succeeded, and emptied by `close`.
   */
  #cachedOCRClient?: OcrEngine;

  constructor(config: OcrConfig, createClient: CreateOcrClient, signal: AbortSignal) {
    this.#config = config;
    this.#createClient = createClient;
    this.#signal = signal;
  }

  /** Fails when the signal is aborted, also when a part of the pages has been read. */
  async read(
    path: string,
    onStage: OnStage,
    onEvent?: (event: OcrEvent) => void,
  ): Promise<{ images: readonly PageImage[]; result: OcrResult }> {
    onStage('scanning', 0, 1);
    const preprocessor = new ImagePreprocessor({ onPdfPage: (done, total) => onStage('scanning', done, total) });
    try {
      const images = await preprocessor.scanInput(path);
      // Comes before `startEngine`, so that an input without pages costs no engine.
      if (!images.length) throw new Error(`No page images were found in ${path}`);
      logEvent('pipeline.images.found', { count: images.length });
      const prepared = await preprocessor.preprocessImages(images, (done, total) => onStage('scanning', done, total));
      // An abort during the preparation ends the read here, before the engine is needed.
      this.#signal.throwIfAborted();
      onStage('ocr', 0, prepared.length);
      const client = await this.startEngine();
      // The language settings are spread first, so the signal and the callbacks below them can't
      // be overridden.
      const result = await processImages(client, prepared, {
        ...this.#config.language,
        signal: this.#signal,
        onProgress: (done, total) => onStage('ocr', done, total),
        onEvent,
      });
      // Only the text is replaced; the other fields of the OCR result stay. Brackets that belong
      // to the document are guarded so that they aren't later taken for narration tags.
      return { images, result: { ...result, text: guardOwnBrackets(result.text) } };
    } finally {
      // Runs after success and failure alike, and the caller gets the result only when it has
      // settled.
      await withTimeout(preprocessor.cleanup(), 5_000, 'page image cleanup');
    }
  }

  /** Reads a single page of a PDF. */
  async readPage(page: PDFPageProxy): Promise<ScannedPage> {
    const { pageNumber } = page;
    const base64 = (await drawPdfPage(page)).toString('base64');
    const client = await this.startEngine();
    // The page is drawn in memory and handed over as base64, so the image has no path.
    const image = { path: '', pageNumber, format: 'jpeg', base64 };
    return { pageNumber, ...(await client.processImage(image, '', this.#config.language, undefined, this.#signal)) };
  }

  /**
   * Gives the cached engine or starts one. When `initialize` fails nothing is cached, and the next
   * call creates a new client.
   */
  async startEngine(): Promise<OcrEngine> {
    if (this.#cachedOCRClient) return this.#cachedOCRClient;
    const client = await this.#createClient(this.#config);
    await client.initialize(this.#signal);
    this.#cachedOCRClient = client;
    return client;
  }

  async close(): Promise<void> {
    const client = this.#cachedOCRClient;
    // Forgotten before the shutdown is awaited, so a second `close` does nothing and a later read
    // starts a new engine.
    this.#cachedOCRClient = undefined;
    if (client) await withTimeout(client.shutdown(), 10_000, 'OCR client shutdown');
  }
}
