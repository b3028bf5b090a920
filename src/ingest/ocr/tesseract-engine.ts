import { readFile } from 'node:fs/promises';
import { clearLead, detectTextLanguage } from '../../shared/detect-text-language';
import { logEvent } from '../../shared/logging/log-event';
import { builtInOcr } from '../../shared/ocr-providers';
import type { PageImage } from '../pages/page-image';
import { isLanguageAtHand } from './language-data';
import type { OcrEngine, OcrOptions, PageOptions, ReadPage, TesseractConfig } from './ocr-engine';
import { readPageImage } from './read-page-image';
import { mapTesseractLanguages } from './tesseract-languages';
import { TesseractPool } from './tesseract-pool';

/** The built-in engine. It reads several pages side by side, on this computer and without a network. */
export class TesseractOcrEngine implements OcrEngine {
  readonly canTranslate = false;
  readonly #config: TesseractConfig;
  readonly #pool: TesseractPool;
  /** What the pages of a document turned out to be in, of which nothing was known. */
  #foundLanguages?: string;
  #warnedWrongLanguage = false;

  constructor(config: TesseractConfig = {}) {
    this.#config = config;
    this.#pool = new TesseractPool(config);
  }

  get pagesAtOnce(): number {
    return this.#pool.size;
  }

  initialize(signal?: AbortSignal): Promise<void> {
    return this.#pool.withWorker(this.#resolveLanguages({}), signal, async () => {});
  }

  shutdown(): Promise<void> {
    return this.#pool.close();
  }

  async processImage({ path, base64, pageNumber }: PageImage, options: PageOptions = {}): Promise<ReadPage> {
    const { sourceLanguageHint = 'auto', onText, signal } = options;
    const image = base64 === undefined ? await readFile(path) : Buffer.from(base64, 'base64');
    const read = (languages: string) =>
      this.#pool.withWorker(languages, signal, (worker) => readPageImage(worker, image));

    const isChosen = Boolean(this.#config.languages?.length) || sourceLanguageHint !== 'auto';
    const languages = (!isChosen && this.#foundLanguages) || this.#resolveLanguages(options);
    let page = await read(languages);
    const others = isChosen ? undefined : this.#otherLanguages(page.text, languages);
    if (others) {
      this.#foundLanguages = others;
      page = await read(others);
    } else if (!isChosen) {
      this.#warnIfProbablyWrongLanguage(pageNumber, languages, page.quality.meanConfidence);
    }
    onText?.(page.text);
    return { ...page, detectedLanguage: detectTextLanguage(page.text), provider: builtInOcr, model: builtInOcr };
  }

  #resolveLanguages(options: OcrOptions): string {
    return mapTesseractLanguages(this.#config.languages, options.sourceLanguageHint);
  }

  /** The languages to read a page with again, when its text is clearly in one that it was not read with. */
  #otherLanguages(text: string, languages: string): string | undefined {
    const detected = detectTextLanguage(text, clearLead);
    if (!detected) return undefined;
    const others = mapTesseractLanguages([detected, 'en']);
    const [language = ''] = others.split('+');
    if (languages.split('+').includes(language)) return undefined;
    return isLanguageAtHand(language, this.#config) ? others : undefined;
  }

  /** Says once in the log that the default languages don't seem to fit the document. */
  #warnIfProbablyWrongLanguage(page: number, langs: string, meanConfidence: number): void {
    if (this.#warnedWrongLanguage || meanConfidence === 0 || meanConfidence >= 60) return;
    this.#warnedWrongLanguage = true;
    logEvent('tesseract.lowConfidence', { page, langs, confidence: Math.round(meanConfidence) });
  }
}
