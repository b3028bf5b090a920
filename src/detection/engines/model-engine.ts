import type { ModelEngineId } from '../../shared/pii';
import type { EngineSpan, PiiEngine } from './pii-engine';

type OnPercent = (percent: number) => void;

export interface DetectionModel {
  detect(text: string): Promise<EngineSpan[]>;
}

/**
 * An engine whose model is loaded on demand and then kept. Callers that ask while it loads share the load; after a
 * failure the next one tries again.
 */
export class ModelEngine implements PiiEngine {
  readonly id: ModelEngineId;
  readonly #loadModel: (onPercent: OnPercent) => Promise<DetectionModel>;
  #model: DetectionModel | undefined;
  #loading: Promise<void> | undefined;
  readonly #listeners = new Set<OnPercent>();

  constructor(id: ModelEngineId, loadModel: (onPercent: OnPercent) => Promise<DetectionModel>) {
    this.id = id;
    this.#loadModel = loadModel;
  }

  async load(onPercent?: OnPercent): Promise<void> {
    if (this.#model) return;
    if (onPercent) this.#listeners.add(onPercent);
    this.#loading ??= this.#loadOnce();
    await this.#loading;
  }

  async #loadOnce(): Promise<void> {
    try {
      this.#model = await this.#loadModel((percent) => {
        for (const listener of this.#listeners) listener(percent);
      });
    } finally {
      this.#loading = undefined;
      this.#listeners.clear();
    }
  }

  isReady(): boolean {
    return this.#model !== undefined;
  }

  async detect(text: string): Promise<EngineSpan[]> {
    if (!this.#model) throw new Error(`The engine ${this.id} is not loaded`);
    return this.#model.detect(text);
  }
}
