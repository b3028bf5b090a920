import { Worker } from 'node:worker_threads';
import { addLogOutput } from '../logging/log-output';
import { outliveConsole } from '../logging/outlive-console';
import type { WorkerLogLine } from './worker-log-line';

/** A worker's side of the conversation with the main process. */
export const workerPort = {
  post(message: unknown): void {
    process.send?.(message);
  },
  onMessage(listener: (message: unknown) => void): void {
    process.on('message', listener);
  },
};

outliveConsole();
// Only the main process writes the log file.
addLogOutput((logLine) => workerPort.post({ logLine } satisfies WorkerLogLine));

// Without the main process nobody would ever end this one. It doesn't hear of that while it is busy; a thread does. That
// ends it, too, when it has more memory than it may: the system would end whatever else is large.
process.on('disconnect', () => process.exit());
const watch = `const { workerData: parent } = require('node:worker_threads');
const isThere = () => {
  try {
    return process.kill(parent, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
};
const mostMemory = Number(process.env.QUORVAN_WORKER_MEMORY || Infinity);
setInterval(() => {
  const isTooLarge = process.memoryUsage.rss() > mostMemory;
  if (isTooLarge || process.ppid !== parent || !isThere()) process.kill(process.pid, 'SIGKILL');
}, 1000);`;
new Worker(watch, { eval: true, workerData: process.ppid }).unref(); // it may begin only when the parent is gone
