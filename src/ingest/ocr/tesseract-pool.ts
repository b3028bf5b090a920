import { availableParallelism, totalmem } from 'node:os';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import { customLanguageData, loadLanguageData } from './language-data';
import type { TesseractConfig } from './ocr-engine';
import { TesseractWorker } from './tesseract-worker';

/** A worker takes 170 MB, and Quorvan is not alone on a computer. */
const memoryForEach = 2 * 1024 ** 3;
const poolSize = Math.max(1, Math.min(4, availableParallelism(), Math.round(totalmem() / memoryForEach)));

/** A place for one worker. It stays between pages, since loading takes a moment. */
interface Place {
  worker?: TesseractWorker;
  languages: string;
}

/** The threads in which pages are read, as many side by side as this computer has room for. */
export class TesseractPool {
  readonly size = poolSize;
  readonly #config: TesseractConfig;
  readonly #free: Place[] = Array.from({ length: poolSize }, () => ({ languages: '' }));
  readonly #waiting: ((place: Place) => void)[] = [];

  constructor(config: TesseractConfig) {
    this.#config = config;
  }

  /**
   * Runs a task with a worker that reads these languages, when there is one to spare. An abort ends the worker, so that
   * nothing goes on behind the caller's back; the next task starts a new one.
   */
  async withWorker<T>(
    languages: string,
    signal: AbortSignal | undefined,
    task: (worker: TesseractWorker) => Promise<T>,
  ): Promise<T> {
    signal?.throwIfAborted();
    const place = await this.#take(languages);
    const stop = () => void terminate(place);
    signal?.addEventListener('abort', stop);
    try {
      signal?.throwIfAborted();
      return await task(await this.#ensureWorker(place, languages, signal));
    } catch (error) {
      signal?.throwIfAborted();
      throw error;
    } finally {
      signal?.removeEventListener('abort', stop);
      const next = this.#waiting.shift();
      if (next) next(place);
      else this.#free.push(place);
    }
  }

  /** Ends all workers, each when its task is done. */
  async close(): Promise<void> {
    const places = await Promise.all(Array.from({ length: poolSize }, () => this.#take('')));
    await Promise.all(places.map(terminate));
    this.#free.push(...places);
  }

  /** The free place that is ready soonest. */
  #take(languages: string): Promise<Place> {
    const ready = this.#free.findIndex((place) => place.languages === languages);
    const [place] = this.#free.splice(ready < 0 ? this.#free.length - 1 : ready, 1);
    return place ? Promise.resolve(place) : new Promise((resolve) => this.#waiting.push(resolve));
  }

  async #ensureWorker(place: Place, languages: string, signal?: AbortSignal): Promise<TesseractWorker> {
    if (place.worker?.hasEnded) await terminate(place);
    if (place.worker && place.languages === languages) return place.worker;
    try {
      const data = await Promise.all(
        languages.split('+').map(async (code) => ({ code, data: await loadLanguageData(code, this.#config, signal) })),
      );
      signal?.throwIfAborted();
      if (place.worker) {
        logEvent('tesseract.reinit', { from: place.languages, to: languages });
      } else {
        const customLangPath = customLanguageData(this.#config) !== undefined;
        logEvent('tesseract.worker.start', { langs: languages, customLangPath });
      }
      const worker = (place.worker ??= new TesseractWorker());
      await worker.load(data);
      place.languages = languages;
      return worker;
    } catch (error) {
      await terminate(place);
      signal?.throwIfAborted();
      const reason = errorMessageOf(error);
      throw new Error(`[Tesseract] Failed to load OCR engine/language data (${languages}): ${reason}`, {
        cause: error,
      });
    }
  }
}

async function terminate(place: Place): Promise<void> {
  const { worker } = place;
  place.worker = undefined;
  place.languages = '';
  await worker?.terminate().catch((error) => logEvent('tesseract.worker.terminateFailed', {}, error));
}
