import { logEvent } from '../../shared/logging/log-event';
import { unknownPageQuality } from '../../shared/page-quality';
import type { OcrEngine, OllamaConfig, PageOptions, ReadPage } from '../ocr/ocr-engine';
import type { PageImage } from '../pages/page-image';
import { readWithModel } from './read-with-model';
import { VisionModel } from './vision-model';

/** Reads pages with a vision model on the Ollama server of this computer. No page leaves it. */
export class OllamaOcrClient implements OcrEngine {
  /** Each page is read with the last words of the one before. */
  readonly pagesAtOnce = 1;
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

  initialize(signal?: AbortSignal): Promise<void> {
    return this.#model.open(signal);
  }

  async shutdown(): Promise<void> {
    this.#model.close();
    logEvent('ollama.shutdown');
  }

  async processImage(image: PageImage, options: PageOptions = {}): Promise<ReadPage> {
    const page = await readWithModel(this.#model, image, options);
    return { ...page, quality: unknownPageQuality(page.text), provider: 'ollama', model: this.#model.name };
  }

  /** Fails for a model that only transcribes. */
  async enrichText(text: string, instruction: string, signal?: AbortSignal): Promise<string> {
    await this.initialize(signal);
    if (!this.canTranslate)
      throw new Error(`The model "${this.#model.name}" cannot rewrite texts. Choose another one.`);
    return (await this.#model.ask({ prompt: `${instruction}\n\n${text}`, temperature: 0.2 }, signal)) || text;
  }
}
