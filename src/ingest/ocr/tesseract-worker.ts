import { createRequire } from 'node:module';
import { Worker } from 'node:worker_threads';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import type { RecognizedWord } from '../../shared/page-quality';
import { throwDamaged } from '../pages/page-image';

const script = createRequire(import.meta.url).resolve('tesseract.js/src/worker-script/node/index.js');

const neuralNetworkOnly = 1;
const automaticLayout = '3';

type Nested<Level extends string, Inner> = { readonly [level in Level]?: readonly Inner[] };
type Block = Nested<'paragraphs', Nested<'lines', Nested<'words', Partial<RecognizedWord>>>>;

interface LanguageData {
  readonly code: string;
  readonly data: Uint8Array;
}

interface Reply {
  readonly jobId: string;
  readonly status: 'progress' | 'resolve' | 'reject';
  readonly data: unknown;
}

interface Job {
  resolve(answer: never): void;
  reject(error: Error): void;
}

/**
 * The OCR library, in a thread of its own. Its script is spoken to directly: the library's own way to it keeps the
 * thread to itself until all has gone well, never settles when it has not, and lets a damaged language file end the
 * whole process. Here every call settles, at the latest when the thread ends.
 */
export class TesseractWorker {
  readonly #thread = new Worker(script, { stdout: true, stderr: true });
  readonly #jobs = new Map<string, Job>();
  #jobCount = 0;
  #end?: Error;

  constructor() {
    this.#thread.stdout.resume();
    this.#thread.stderr.resume();
    this.#thread.on('message', ({ jobId, status, data }: Reply) => {
      if (status === 'progress') return;
      const job = this.#jobs.get(jobId);
      this.#jobs.delete(jobId);
      if (status === 'resolve') job?.resolve(data as never);
      else job?.reject(new Error(errorMessageOf(data)));
    });
    this.#thread.on('error', (error) => {
      logEvent('tesseract.worker.error');
      this.#settle(error);
    });
    this.#thread.on('exit', () => this.#settle(new Error('The OCR engine has ended')));
  }

  get hasEnded(): boolean {
    return this.#end !== undefined;
  }

  /** Makes it read in these languages, and no longer in others. */
  async load(languages: readonly LanguageData[]): Promise<void> {
    await this.#call('load', { options: { lstmOnly: true } });
    await this.#call('loadLanguage', { langs: languages, options: { cacheMethod: 'none' } });
    await this.#call('initialize', { langs: languages.map(({ code }) => code).join('+'), oem: neuralNetworkOnly });
    await this.#call('setParameters', { params: { tessedit_pageseg_mode: automaticLayout } });
  }

  /** Reads an image file. Without word data there are no `words`. */
  async recognize(image: Uint8Array): Promise<{ text: string; words?: readonly RecognizedWord[] }> {
    const output = { text: true, blocks: true, hocr: false, tsv: false };
    const { text, blocks } = await this.#call<{ text: string | null; blocks: readonly Block[] | null }>('recognize', {
      image,
      options: {},
      output,
    }).catch((error) => (/read(?:ing)? image/.test(error.message) ? throwDamaged(error) : Promise.reject(error)));
    const words = blocks
      ?.flatMap(({ paragraphs = [] }) => paragraphs)
      .flatMap(({ lines = [] }) => lines)
      .flatMap(({ words = [] }) => words)
      .map(({ text = '', confidence = 0 }) => ({ text, confidence }));
    return { text: text ?? '', words };
  }

  #call<Answer>(action: string, payload: unknown): Promise<Answer> {
    if (this.#end) return Promise.reject(this.#end);
    const jobId = `${action}-${this.#jobCount++}`;
    return new Promise<Answer>((resolve, reject) => {
      this.#jobs.set(jobId, { resolve, reject });
      this.#thread.postMessage({ workerId: 'ocr', jobId, action, payload });
    });
  }

  /** Ends the thread at once, in the middle of a page too. */
  async terminate(): Promise<void> {
    await this.#thread.terminate();
  }

  #settle(error: Error): void {
    this.#end ??= error;
    for (const { reject } of this.#jobs.values()) reject(this.#end);
    this.#jobs.clear();
  }
}
