import { createRequire } from 'node:module';
import { Worker } from 'node:worker_threads';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import type { RecognizedWord } from '../../shared/page-quality';
import { throwDamaged } from '../pages/page-image';
import type { Box } from './unread-text';

const script = createRequire(import.meta.url).resolve('tesseract.js/src/worker-script/node/index.js');

const neuralNetworkOnly = 1;
const automaticLayout = '3';
/** Where ink ends and paper begins: one shade for the whole image, or the shade around each dot. */
const oneThreshold = '0';
const localThreshold = '2';

interface Part {
  readonly text: string;
  readonly bbox: Box;
}
type Block = Part & { readonly paragraphs: readonly (Part & { readonly lines: readonly Line[] })[] };
type Line = Part & { readonly words: readonly (Part & RecognizedWord)[] };

export interface RecognizedLine extends Part {
  readonly words: readonly (Part & RecognizedWord)[];
  readonly startsParagraph: boolean;
}

interface RecognizedPage {
  readonly lines: readonly RecognizedLine[];
  /** How far the page was turned before it was read, so that its lines lie level. Places are those on the turned page. */
  readonly rotateRadians: number;
}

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

  /** Reads an image file. `evenLight` is for one that is lit alike all over; a scan or a photograph seldom is. */
  async recognize(
    image: Uint8Array,
    { evenLight, mayBeCrooked }: { readonly evenLight: boolean; readonly mayBeCrooked: boolean },
  ): Promise<RecognizedPage> {
    const options = { rotateAuto: mayBeCrooked, thresholding_method: evenLight ? oneThreshold : localThreshold };
    const output = { text: false, blocks: true, hocr: false, tsv: false };
    const { blocks, rotateRadians } = await this.#call<{ blocks: readonly Block[] | null; rotateRadians: number }>(
      'recognize',
      { image, options, output },
    ).catch((error) => {
      if (/read(?:ing)? image/.test(error.message)) throwDamaged(error);
      // It has no answer for an image that is too small for a letter.
      if (/end of JSON input/.test(error.message)) return { blocks: null, rotateRadians: 0 };
      throw error;
    });
    const paragraphs = blocks?.flatMap((block) => block.paragraphs) ?? [];
    const lines = paragraphs.flatMap((paragraph) =>
      paragraph.lines.map((line, index) => ({ ...line, startsParagraph: index === 0 })),
    );
    return { lines, rotateRadians };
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
