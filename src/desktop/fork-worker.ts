import { fork } from 'node:child_process';
import { passOnLogLine } from '../shared/logging/log-output';
import { isLogLine } from '../shared/node/worker-log-line';
import { distFile } from './folders';
import type { Worker } from './shell';

const execArgv = [
  ...process.execArgv,
  // Otherwise V8 drops the fast form of a pattern that rested for a while, and reads it ten times as slowly from then on.
  // Only a process that begins with this flag can bear it: set later, it crashes patterns that were used before.
  '--no-regexp-tier-up',
  // Otherwise V8 lets the memory grow to four times what is in use before it clears it.
  '--heap-growing-percent=50',
];

/** Starts a script of the build as a process of its own. `worker-port` is its side of the conversation. */
export function forkWorker(script: string, env: Readonly<Record<string, string>> = {}): Worker {
  const child = fork(distFile(script), { serialization: 'advanced', execArgv, env: { ...process.env, ...env } });
  child.on('error', () => {
    // A process that could not be started tells of no end. Else it is a message to one that has just ended.
    if (child.pid === undefined) child.emit('exit', null, null);
  });
  child.on('message', (message) => {
    if (isLogLine(message)) passOnLogLine(message.logLine);
    else child.emit('reply', message);
  });
  return {
    post: (message) => void (child.connected && child.send(message as object)),
    kill: () => void child.kill(),
    on: (event: string, listener: (value: never) => void) =>
      void child.on(event === 'message' ? 'reply' : event, listener as () => void),
  };
}
