import { cleanUp } from '../clean-up';
import type { PageImage } from '../pages/page-image';
import { createOcrClient } from './create-ocr-client';
import type { OcrConfig, OcrEngine, PageOptions, ReadPage } from './ocr-engine';

export type CreateOcrClient = (config: OcrConfig) => OcrEngine | Promise<OcrEngine>;

/** One OCR engine for one piece of work. It starts when it is first needed; the signal ends the work for good. */
export class OcrSession {
  readonly config: OcrConfig;
  readonly signal: AbortSignal;
  readonly #createClient: CreateOcrClient;
  #client?: Promise<OcrEngine>;

  constructor(config: OcrConfig, signal: AbortSignal, createClient: CreateOcrClient = createOcrClient) {
    this.config = config;
    this.signal = signal;
    this.#createClient = createClient;
  }

  /** Makes the engine ready, or fails before any page has been touched. Pages that are read side by side share it. */
  startOCR(): Promise<OcrEngine> {
    this.#client ??= this.#open().catch((error) => {
      this.#client = undefined; // the next page tries again
      throw error;
    });
    return this.#client;
  }

  async #open(): Promise<OcrEngine> {
    const client = await this.#createClient(this.config);
    await client.initialize(this.signal);
    return client;
  }

  /** Reads one prepared page. The engine stays for the next page, until `shutdownOCR`. */
  async ocrPage(image: PageImage, options?: PageOptions): Promise<ReadPage> {
    const client = await this.startOCR();
    return client.processImage(image, { ...this.config.language, ...options, signal: this.signal });
  }

  async shutdownOCR(): Promise<void> {
    const client = this.#client;
    this.#client = undefined;
    if (client === undefined) return;
    const shutdown = client.then((engine) => engine.shutdown());
    await cleanUp(shutdown, 10_000, 'OCR client shutdown');
  }
}
