import { logEvent } from '../../shared/logging/log-event';
import type { PageImage } from '../pages/page-image';
import { withTimeout } from '../with-timeout';
import { createOcrClient } from './create-ocr-client';
import type { OcrConfig, OcrEngine, OcrOptions, ReadPage } from './ocr-engine';

export type CreateOcrClient = (config: OcrConfig) => OcrEngine | Promise<OcrEngine>;

/** One OCR engine for one piece of work. It starts when it is first needed; `cancel` ends the work for good. */
export class OcrSession {
  readonly config: OcrConfig;
  readonly #createClient: CreateOcrClient;
  readonly #abortController = new AbortController();
  #cachedOCRClient?: OcrEngine;

  constructor(config: OcrConfig, createClient: CreateOcrClient = createOcrClient) {
    this.config = config;
    this.#createClient = createClient;
  }

  /** Aborted by `cancel`. */
  get signal(): AbortSignal {
    return this.#abortController.signal;
  }

  /** Makes the engine ready, or fails before any page has been touched. */
  async startOCR(): Promise<OcrEngine> {
    if (this.#cachedOCRClient) return this.#cachedOCRClient;
    const client = await this.#createClient(this.config);
    await client.initialize(this.signal);
    this.#cachedOCRClient = client;
    return client;
  }

  /** Reads one prepared page. The engine stays for the next page, until `shutdownOCR`. */
  async ocrPage(
    image: PageImage,
    previousText?: string,
    options: OcrOptions = this.config.language ?? {},
    onText?: (text: string) => void,
  ): Promise<ReadPage> {
    const client = await this.startOCR();
    return client.processImage(image, previousText, options, onText, this.signal);
  }

  async shutdownOCR(): Promise<void> {
    const client = this.#cachedOCRClient;
    this.#cachedOCRClient = undefined;
    if (client) await withTimeout(client.shutdown(), 10_000, 'OCR client shutdown');
  }

  cancel(): void {
    this.#abortController.abort();
    logEvent('pipeline.cancel');
  }
}
