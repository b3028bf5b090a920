/*
 * Runs one named task on documents and reports to the main process through the port. A request
 * names an entry of the task table; answer looks it up, passes on its progress, and ends with a
 * result or an error. A single abort signal belongs to the whole process, so a cancel reaches
 * whatever task is running. While a task runs, a regular sign of life goes out as well.
 */
import { detectFormat, needsOCR } from '../shared/document-formats';
import type { PipelineProgress } from '../shared/extraction';
import { errorMessageOf } from '../shared/logging/errors';
import { logEvent } from '../shared/logging/log-event';
import { workerPort } from '../shared/node/worker-port';
import type { OcrConfig, OcrEvent } from './ocr/ocr-engine';
import { preparePages } from './pages/prepare-pages';
import {
  DocumentPipeline,
  type MixedDetails,
  type PipelineRunOptions,
  type TextExtractionOptions,
} from './pipeline/document-pipeline';
import type { ReadingStage } from './pipeline/read-scanned-document';
import { readingFormat } from './pipeline/reading-format';
import { createParser, detectPdfMode } from './readers/create-parser';
import { loadPdfTextLibrary } from './readers/pdf-document';
import { reasonUnread } from './reason-unread';

/*
 * The process in which documents are read and drawn. A document may be damaged, hostile or huge: in here it can neither
 * hold up the rest of Quorvan nor take it down. The main process ends it after one task.
 */

type Tell<Progress extends readonly unknown[]> = (...progress: Progress) => void;

/** What can be asked for. Each task gets its request, a way to tell of its progress, and a signal to end early. */
const tasks = {
  preparePages,

  readText: (request: TextExtractionOptions & { readonly config: OcrConfig }, tell: Tell<[number, number]>, signal) =>
    new DocumentPipeline(request.config, signal).runTextExtraction(request, tell).catch((cause) => {
      // Puts a reason drawn from the input and the failure in place of the raw message, and keeps
      // the original as the cause.
      throw new Error(reasonUnread(request.inputDir, cause), { cause });
    }),

  readMixed: (
    request: MixedDetails & { readonly paths: readonly string[]; readonly config: OcrConfig },
    tell: Tell<[fileIndex: number, fileCount: number, stage: ReadingStage, done?: number, total?: number]>,
    signal,
  ) => new DocumentPipeline(request.config, signal).runMixed(request.paths, request, tell),

  transcribe: async (
    request: PipelineRunOptions & { readonly outputDir: string; readonly config: OcrConfig },
    tell: Tell<[progress?: PipelineProgress, event?: OcrEvent]>,
    signal,
  ) => {
    const pipeline = new DocumentPipeline(request.config, signal);
    // Both callbacks share one channel and differ by place: progress comes first, an event second
    // with undefined before it.
    const { errors, ...result } = await pipeline.run(
      request,
      (progress) => tell(progress),
      (event) => tell(undefined, event),
    );
    // Errors are turned into plain messages before they leave the process.
    return { ...result, errors: errors.map(errorMessageOf) };
  },

  findScans: async (paths: readonly string[]): Promise<string[]> => {
    const scans: string[] = [];
    // One file after the other, so the scans keep the order of the paths.
    for (const path of paths) {
      // When the look into the file fails, the format is judged from the path alone, so one
      // unreadable file does not end the search.
      if (needsOCR(await readingFormat(path).catch(() => detectFormat(path)))) scans.push(path);
    }
    return scans;
  },

  detectPdfMode,
  readMetadata: async (path: string) => (await createParser('epub').parse(path)).metadata ?? null,
} satisfies Record<string, (request: never, tell: never, signal: AbortSignal) => Promise<unknown>>;

/**
 * The exact type of each task is kept, as "satisfies" checks the table without widening it.
 * Renaming a task or changing its request changes this type too.
 */
export type Tasks = typeof tasks;

/**
 * The request is unknown here, as its shape depends on the name of the task.
 */
export type WorkerRequest =
  | { readonly type: 'warm-up' }
  | { readonly type: 'cancel' }
  | { readonly type: 'task'; readonly name: keyof Tasks; readonly request: unknown };

/**
 * "alive" and "progress" may come many times; "result" or "error" ends a task.
 */
export type WorkerReply =
  | { readonly type: 'alive' }
  | { readonly type: 'progress'; readonly progress: readonly unknown[] }
  | { readonly type: 'result'; readonly result: unknown }
  | { readonly type: 'error'; readonly message: string };

const reply = (message: WorkerReply) => workerPort.post(message);
/**
 * An abort cannot be taken back, which fits a process that does one task. A cancel that comes
 * before the task leaves it with a signal that is already aborted.
 */
const controller = new AbortController();

// Some damage to a PDF makes its library fail where nobody can catch it.
process.on('uncaughtException', (error) => {
  // With this handler in place Node does not end the process by itself, so the reply can still go
  // out.
  logEvent('document.crashed', {}, error);
  reply({ type: 'error', message: 'This document is damaged. Save it anew and add the new copy.' });
});

async function answer(request: WorkerRequest): Promise<void> {
  // Can arrive during a task, because the port is read whenever the task is waiting.
  if (request.type === 'cancel') return controller.abort();
  // Loads the PDF library ahead of time and sends no reply.
  if (request.type === 'warm-up') return void (await loadPdfTextLibrary());
  // Sent every ten seconds, also when a task has no progress to tell. The timer is never cleared
  // and keeps the process running until it is ended from outside.
  setInterval(() => reply({ type: 'alive' }), 10_000);
  try {
    // The cast drops the link between a name and its request type, so the sender has to pair them
    // correctly.
    const task = tasks[request.name] as (request: unknown, tell: Tell<unknown[]>, signal: AbortSignal) => unknown;
    const result = await task(
      request.request,
      (...progress) => reply({ type: 'progress', progress }),
      controller.signal,
    );
    reply({ type: 'result', result });
  } catch (error) {
    // Only the message crosses over; the stack and the cause stay in this process.
    reply({ type: 'error', message: errorMessageOf(error) });
  }
}

workerPort.onMessage((message) => void answer(message as WorkerRequest));
