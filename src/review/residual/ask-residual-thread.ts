/*
 * Runs residual scans in one worker thread and hands each caller a promise. Replies carry no id:
 * they are matched to callers by order alone, so the thread must answer each request once and in
 * turn.
 */
import { Worker } from 'node:worker_threads';
import { distFile } from '../../desktop/folders';
import type { findResiduals, ResidualRequest } from './find-residuals';
import type { ResidualReply } from './residual-thread';

type Found = ReturnType<typeof findResiduals>;
export type AskResiduals = (request: ResidualRequest) => Promise<Found>;

interface Waiter {
  readonly resolve: (found: Found) => void;
  readonly reject: (error: Error) => void;
}

/** Asks a thread that the first request starts. When it ends, the next request starts another. */
export function residualThread(): AskResiduals {
  let thread: { readonly worker: Worker; readonly waiting: Waiter[] } | undefined;

  const start = () => {
    const worker = new Worker(distFile('residual-thread.js'));
    const waiting: Waiter[] = [];
    const started = { worker, waiting };
    const end = (error: Error) => {
      // An error is followed by an exit, so this can run twice for one worker. By then a new
      // request may have started another thread, which must not be forgotten here.
      if (thread === started) thread = undefined;
      // Emptying the list while rejecting leaves nothing for the second run.
      for (const { reject } of waiting.splice(0)) reject(error);
    };
    worker.on('message', (reply: ResidualReply) => {
      const waiter = waiting.shift();
      if ('error' in reply) waiter?.reject(new Error(reply.error));
      else waiter?.resolve(reply);
    });
    worker.on('error', end);
    worker.on('exit', (code) => end(new Error(`review:residual: the scan ended with code ${code}`)));
    worker.unref(); // Quorvan may end while a scan runs
    return started;
  };

  return (request) =>
    new Promise((resolve, reject) => {
      thread ??= start();
      thread.waiting.push({ resolve, reject });
      thread.worker.postMessage(request);
    });
}
