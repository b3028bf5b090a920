import { builtInOcr } from '../../shared/ocr-providers';

/** How fast pages were read before: pages a second, and how many pages that is known from. */
interface Throughput {
  readonly throughput: number;
  readonly sampleSize: number;
}

interface EtaInfo {
  readonly elapsedMs: number;
  readonly etaMs: number | null;
  readonly throughput: number | null;
  /** False while there is nothing to estimate from. */
  readonly calibrated: boolean;
  /** Whether the estimate rests on a built-in value alone. */
  readonly roughEstimate: boolean;
}

const builtInThroughput: Readonly<Record<string, Throughput>> = {
  [builtInOcr]: { throughput: 0.2, sampleSize: 1 },
  ollama: { throughput: 0.0025, sampleSize: 1 },
};

const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Estimates when an OCR run will end, from what is known of earlier runs and from the pages read so far. */
export class EtaEstimator {
  readonly #totalItems: number;
  readonly #startTime = Date.now();
  readonly #itemStartTimes = new Map<number, number>();
  readonly #itemDurations: number[] = [];
  #completedItems = 0;
  readonly #seed?: Throughput;
  readonly #roughEstimate: boolean;
  readonly #skipFirstItem: boolean;

  constructor(totalItems: number, stored?: Throughput | null, provider = '') {
    this.#totalItems = totalItems;
    this.#seed = stored ?? builtInThroughput[provider];
    this.#roughEstimate = !stored && this.#seed !== undefined;
    this.#skipFirstItem = provider === 'ollama' && totalItems > 1; // the model loads while the first page waits
  }

  startItem(index: number): void {
    this.#itemStartTimes.set(index, Date.now());
  }

  completeItem(index: number): void {
    const start = this.#itemStartTimes.get(index);
    if (start !== undefined) this.#itemDurations.push(Date.now() - start);
    this.#itemStartTimes.delete(index);
    this.#completedItems++;
  }

  getETAInfo(): EtaInfo {
    const elapsedMs = Date.now() - this.#startTime;
    const roughEstimate = this.#roughEstimate && this.#completedItems === 0;
    const throughput = this.#currentThroughput();
    if (!throughput) return { elapsedMs, etaMs: null, throughput: null, calibrated: false, roughEstimate };
    const etaMs = Math.max(0, Math.round(((this.#totalItems - this.#completedItems) / throughput) * 1000));
    return { elapsedMs, etaMs, throughput, calibrated: true, roughEstimate };
  }

  /** What to remember for the next run. */
  getFinalThroughput(): Throughput {
    return { throughput: this.#observedThroughput() ?? 0, sampleSize: this.#completedItems };
  }

  #observedThroughput(): number | undefined {
    const skip = this.#skipFirstItem && this.#itemDurations.length > 1 ? 1 : 0;
    const duration = mean(this.#itemDurations.slice(skip));
    return duration > 0 ? 1000 / duration : undefined;
  }

  #currentThroughput(): number | undefined {
    const seed = this.#seed;
    const observed = this.#observedThroughput();
    if (!seed || !observed) return observed ?? seed?.throughput;
    const known = seed.sampleSize * seed.throughput + this.#completedItems * observed;
    return known / (seed.sampleSize + this.#completedItems);
  }
}
