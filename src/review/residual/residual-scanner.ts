/*
 * Hands scan requests to one worker thread and turns its messages back into promises. Requests
 * carry no id: a reply belongs to the oldest waiter, so the thread must answer each request once
 * and in order.
 */
import { Worker } from 'node:worker_threads';
import { distFile } from '../../desktop/folders';
import type { ResidualScanRequest } from '../../detection/residual/residual-thread';
import type { ResidualCandidate } from '../../shared/review';

export type ResidualScan = (request: ResidualScanRequest) => Promise<readonly ResidualCandidate[]>;

interface Waiter {
  readonly resolve: (candidates: readonly ResidualCandidate[]) => void;
  readonly reject: (error: Error) => void;
}

/** Scans texts in a thread that the first scan starts. When one fails, the next starts a new thread. */
export function createResidualScanner(): ResidualScan {
  let thread: { readonly worker: Worker; readonly waiting: Waiter[] } | undefined;

  const start = () => {
    const started = { worker: new Worker(distFile('residual-thread.js')), waiting: [] as Waiter[] };
    const { worker, waiting } = started;
    const end = (error: Error) => {
      // 'exit' also follows 'error'. By then a newer thread may be running, which this late call
      // must leave alone; `splice(0)` has emptied the list, so nobody is rejected twice.
      if (thread === started) thread = undefined;
      for (const { reject } of waiting.splice(0)) reject(error);
    };
    worker.on('message', (candidates) => waiting.shift()?.resolve(candidates));
    worker.on('error', end);
    worker.on('exit', (code) => end(new Error(`review:residual: the scan ended with code ${code}`)));
    worker.unref(); // Quorvan may end while a scan runs
    return started;
  };

  return (request) =>
    new Promise((resolve, reject) => {
      thread ??= start();
      // Queued before posting, so that the queue keeps the order of the messages.
      thread.waiting.push({ resolve, reject });
      thread.worker.postMessage(request);
    });
}
