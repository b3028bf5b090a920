import { setTimeout as pause } from 'node:timers/promises';
import { logEvent } from '../../shared/logging/log-event';
import type { PageFlag } from '../../shared/project';
import { detectOcrChapters } from '../ocr/detect-ocr-chapters';
import type { OcrEngine, OcrEvent, OcrOptions, OcrResult, OllamaConfig } from '../ocr/ocr-engine';
import { languageName } from '../ocr/ocr-languages';
import type { PageImage } from '../pages/page-image';
import type { ParsedOcrAnswer } from './page-answer';
import { readPage } from './read-page';
import { VisionModel } from './vision-model';

/** Leaves the computer a moment to itself between two pages. */
const pauseMs = 100;
/** What a page is told of the one before. */
const contextLineCount = 5;

/** Reads pages with a vision model on the Ollama server of this computer. No page leaves it. */
export class OllamaOcrClient implements OcrEngine {
  lastDetectedLanguage?: string;
  lastParsedFlags: readonly PageFlag[] = [];
  readonly #model: VisionModel;

  constructor(config: OllamaConfig) {
    this.#model = new VisionModel(config);
  }

  get canTranslate(): boolean {
    return !this.#model.onlyTranscribes;
  }

  get contextWindow(): number {
    return this.#model.contextWindow;
  }

  detectChapters = detectOcrChapters;

  initialize(signal?: AbortSignal): Promise<void> {
    return this.#model.open(signal);
  }

  async shutdown(): Promise<void> {
    this.#model.close();
    logEvent('ollama.shutdown');
  }

  async processImage(
    image: PageImage,
    previousText?: string,
    options?: OcrOptions,
    onEvent?: (event: OcrEvent) => void,
    signal?: AbortSignal,
  ): Promise<string> {
    return (await this.processImageParsed(image, previousText, options, onEvent, signal)).text;
  }

  async processImages(
    images: readonly PageImage[],
    onProgress?: (done: number, total: number) => void,
    options: OcrOptions = {},
    onEvent?: (event: OcrEvent) => void,
    signal?: AbortSignal,
  ): Promise<OcrResult> {
    await this.initialize(signal);
    const totalPages = images.length;
    logEvent('ollama.pages', { count: totalPages });
    const pages: ParsedOcrAnswer[] = [];
    for (const image of [...images].sort((a, b) => a.pageNumber - b.pageNumber)) {
      if (pages.length > 0) await pause(pauseMs);
      if (signal?.aborted) {
        logEvent('ollama.aborted');
        break;
      }
      const { pageNumber } = image;
      logEvent('ollama.page.progress', { page: pageNumber, index: pages.length + 1, total: totalPages });
      onEvent?.({ type: 'page-start', pageNumber, totalPages });
      const page = await this.processImageParsed(
        image,
        getLastLines(pages.at(-1)?.text, contextLineCount),
        options,
        onEvent,
        signal,
      );
      pages.push(page);
      onProgress?.(pages.length, totalPages);
      onEvent?.({ type: 'page-complete', pageNumber, text: page.text });
    }

    const text = pages.map((page) => page.text).join('\n\n');
    const chapters = detectOcrChapters(text, totalPages);
    onEvent?.({ type: 'document-complete', text, chapters });
    const output = options.outputLanguage === 'auto' ? undefined : options.outputLanguage;
    const detected = pages.find((page) => page.detectedLanguage)?.detectedLanguage ?? output ?? 'en';
    const named = (code: string) => ({ code, name: languageName(code) });
    return {
      text,
      chapters,
      detectedLanguage: named(detected),
      outputLanguage: named(output ?? detected),
      characters: pages.flatMap((page) => page.characters),
    };
  }

  /** Fails for a model that only transcribes. */
  async enrichText(text: string, instruction: string, signal?: AbortSignal): Promise<string> {
    await this.initialize(signal);
    if (!this.canTranslate)
      throw new Error(`The model "${this.#model.name}" cannot rewrite texts. Choose another one.`);
    return (await this.#model.ask({ prompt: `${instruction}\n\n${text}`, temperature: 0.2 }, signal)) || text;
  }

  /** A page's text with all that the model has said about it. */
  async processImageParsed(
    image: PageImage,
    previousText = '',
    options: OcrOptions = {},
    onEvent?: (event: OcrEvent) => void,
    signal?: AbortSignal,
  ): Promise<ParsedOcrAnswer> {
    const { pageNumber } = image;
    const onText = (text: string) => onEvent?.({ type: 'page-delta', pageNumber, text });
    const page = await readPage(this.#model, image, previousText, options, signal, options.stream ? onText : undefined);
    // A model that is asked for the language may forget it; that of the page before is the best guess then.
    if (page.detectedLanguage || !this.canTranslate) this.lastDetectedLanguage = page.detectedLanguage;
    this.lastParsedFlags = page.pageFlags;
    return page;
  }
}

const getLastLines = (text = '', count: number): string =>
  text
    .split('\n')
    .filter((line) => line.trim())
    .slice(-count)
    .join('\n');
