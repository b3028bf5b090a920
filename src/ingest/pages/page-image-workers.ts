/*
 * Starts the preparation of pages in forked processes, keeps track of those that run and stops
 * them. A message only records the outcome and has the process killed; the promise settles on its
 * exit, which also takes it out of the shared set. Each message before the outcome restarts the
 * timer that ends a silent worker. Stopping works on the same set, so an entry that is still there
 * after the wait is a worker that has not ended.
 */
import type { Shell, Worker } from '../../desktop/shell';
import { errorMessageOf } from '../../shared/logging/errors';
import type { PreprocessReply, PreprocessRequest, PreprocessResultMessage } from './page-image-messages';

interface RunningWorker {
  readonly projectId: string;
  readonly worker: Worker;
  readonly ended: Promise<void>;
}

export const patienceMs = 120_000;
const timeoutMessage = `Preprocess worker timed out after ${patienceMs / 1000}s`;
export const isTimeout = (error: unknown): boolean => errorMessageOf(error).startsWith(timeoutMessage);

const pageImageWorkers = new Set<RunningWorker>();
let isStopping = false;

/** True from the reset of all data on. What starts a worker refuses its work then. */
export const isStoppingPageImageWorkers = (): boolean => isStopping;

/** Ends the workers of one project, or all of them for good, and answers how many did not end in time. */
export async function stopPageImageWorkers(projectId?: string, timeoutMs = 3000): Promise<number> {
  // Once set, nothing here clears it; stopping a single project leaves it as it is.
  isStopping ||= projectId === undefined;
  // A copy, because exits take entries out of the set during the wait.
  const workers = [...pageImageWorkers].filter((each) => projectId === undefined || each.projectId === projectId);
  for (const { worker } of workers) worker.kill();
  let timer: NodeJS.Timeout | undefined;
  const timeout = new Promise((resolve) => {
    timer = setTimeout(resolve, timeoutMs);
  });
  await Promise.race([Promise.all(workers.map(({ ended }) => ended)), timeout]);
  clearTimeout(timer);
  return workers.filter((each) => pageImageWorkers.has(each)).length;
}

/** Prepares pages in a process of its own. When this settles, that process has ended. */
export function preparePagesInWorker(
  shell: Shell,
  projectId: string,
  request: Omit<PreprocessRequest, 'type'>,
  onProgress: (current: number, total: number) => void,
): Promise<PreprocessResultMessage> {
  return new Promise((resolve, reject) => {
    const worker = shell.fork('page-image-worker.js');
    let result: PreprocessResultMessage | undefined;
    let failure: Error | undefined;
    let timer: NodeJS.Timeout | undefined;

    const end = () => {
      clearTimeout(timer);
      worker.kill();
    };
    const awaitNextMessage = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        failure = new Error(timeoutMessage);
        end();
      }, patienceMs);
    };

    worker.on('message', (message) => {
      // After the outcome a late message must not count as a sign of life: it would start the
      // timer that `end` has cleared.
      if (result || failure) return;
      awaitNextMessage();
      const reply = message as PreprocessReply;
      if (reply.type === 'progress') onProgress(reply.current, reply.total);
      if (reply.type === 'result') result = reply;
      if (reply.type === 'error') failure = new Error(reply.message);
      if (result || failure) end();
    });
    const ended = new Promise<void>((resolveEnded) => {
      worker.on('exit', (code) => {
        clearTimeout(timer);
        pageImageWorkers.delete(entry);
        resolveEnded();
        // A result wins whatever the exit code, since `end` kills the worker after it. With
        // neither result nor failure, as when `stopPageImageWorkers` killed it, the promise is
        // rejected with the code.
        if (result) resolve(result);
        else reject(failure ?? new Error(`The preparation of the pages ended too early (exit code ${code})`));
      });
    });
    const entry: RunningWorker = { projectId, worker, ended };
    pageImageWorkers.add(entry);
    // Runs before the first message too, so a worker that never speaks is ended after 120 s.
    awaitNextMessage();
    worker.post({ type: 'preprocess', ...request } satisfies PreprocessRequest);
  });
}
