import { totalmem } from 'node:os';
import type { Shell, Worker } from '../desktop/shell';
import { errorMessageOf } from '../shared/logging/errors';
import type { Tasks, WorkerReply, WorkerRequest } from './document-worker';
import { newTempDir, removeTempDir } from './pages/temp-folders';

interface RunningTask {
  readonly projectId?: string;
  readonly worker: Worker;
  readonly ended: Promise<void>;
}

interface TaskOptions<Tell> {
  /** The task ends when the work on this project does. */
  readonly projectId?: string;
  /** Ends the task early. It may still answer with what it has, when that doesn't take long. */
  readonly signal?: AbortSignal;
  readonly onProgress?: Tell;
}

/** How long a process may be busy without a word. One that only waits, for an OCR engine say, does send a sign of life. */
export const patienceMs = 120_000;
const timeoutMessage = `Preprocess worker timed out after ${patienceMs / 1000}s`;
export const isTimeout = (error: unknown): boolean => errorMessageOf(error).startsWith(timeoutMessage);

/** How long a cancelled task may take to end by itself. */
const graceMs = 2000;
/** How long a process is kept ready for the next document. */
const readyMs = 5 * 60_000;
/** So many bytes may a document take. A small file can unpack to any size. */
const memory = Math.min(6 * 2 ** 30, totalmem() / 2);

const running = new Set<RunningTask>();
let ready: Worker | undefined;
let isStopping = false;

/** True from the reset of all data on. What reads documents refuses its work then. */
export const isStoppingWorkers = (): boolean => isStopping;

/** Ends the tasks of one project, or all of them for good, and answers how many did not end in time. */
export async function stopWorkers(projectId?: string, timeoutMs = 3000): Promise<number> {
  isStopping ||= projectId === undefined;
  if (isStopping) ready?.kill();
  const tasks = [...running].filter((task) => projectId === undefined || task.projectId === projectId);
  for (const { worker } of tasks) worker.kill();
  const timeout = new Promise((resolve) => setTimeout(resolve, timeoutMs).unref());
  await Promise.race([Promise.all(tasks.map(({ ended }) => ended)), timeout]);
  return tasks.filter((task) => running.has(task)).length;
}

function startWorker(shell: Shell): Worker {
  const pagesFolder = newTempDir();
  const worker = shell.fork('document-worker.js', {
    NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --max-old-space-size=${Math.floor(memory / 2 ** 20)}`,
    QUORVAN_WORKER_MEMORY: `${memory}`,
    QUORVAN_PAGES_FOLDER: pagesFolder,
  });
  worker.on('exit', () => removeTempDir(pagesFolder));
  return worker;
}

/** Starts a process for the next document ahead of time. */
export function warmUpWorker(shell: Shell): void {
  if (ready || isStopping) return;
  const worker = startWorker(shell);
  ready = worker;
  worker.post({ type: 'warm-up' } satisfies WorkerRequest);
  const timer = setTimeout(() => {
    if (ready !== worker) return;
    ready = undefined; // before its end: no document may be given to it any more
    worker.kill();
  }, readyMs).unref();
  worker.on('exit', () => {
    clearTimeout(timer);
    if (ready === worker) ready = undefined;
  });
}

/** Has a task done in a process of its own. When this settles, that process has ended. */
export function inDocumentWorker<Name extends keyof Tasks>(
  shell: Shell,
  name: Name,
  request: Parameters<Tasks[Name]>[0],
  { projectId, signal, onProgress }: TaskOptions<Parameters<Tasks[Name]>[1]> = {},
): Promise<Awaited<ReturnType<Tasks[Name]>>> {
  return new Promise((resolve, reject) => {
    const worker = ready ?? startWorker(shell);
    ready = undefined;
    let answer: (() => void) | undefined;
    let timer: NodeJS.Timeout | undefined;

    const end = (last: () => void) => {
      answer ??= last;
      clearTimeout(timer);
      worker.kill();
    };
    const awaitNextMessage = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const message = `${timeoutMessage}. Split the document and add the parts.`;
        end(() => reject(new Error(message)));
      }, patienceMs);
    };
    const cancel = () => {
      worker.post({ type: 'cancel' } satisfies WorkerRequest);
      clearTimeout(timer);
      timer = setTimeout(() => end(() => reject(signal?.reason)), graceMs);
    };

    worker.on('message', (message) => {
      if (answer) return;
      const reply = message as WorkerReply;
      if (!signal?.aborted) awaitNextMessage();
      if (reply.type === 'progress')
        (onProgress as ((...progress: unknown[]) => void) | undefined)?.(...reply.progress);
      if (reply.type === 'result') end(() => resolve(reply.result as Awaited<ReturnType<Tasks[Name]>>));
      if (reply.type === 'error') end(() => reject(new Error(reply.message)));
    });
    const ended = new Promise<void>((resolveEnded) => {
      worker.on('exit', (code) => {
        clearTimeout(timer);
        signal?.removeEventListener('abort', cancel);
        running.delete(task);
        resolveEnded();
        if (answer) return answer();
        reject(new Error(`The reading ended too early (exit code ${code}). Split a large document and add the parts.`));
      });
    });
    const task: RunningTask = { projectId, worker, ended };
    running.add(task);
    signal?.addEventListener('abort', cancel);
    awaitNextMessage();
    worker.post({ type: 'task', name, request } satisfies WorkerRequest);
    if (signal?.aborted) cancel();
  });
}
