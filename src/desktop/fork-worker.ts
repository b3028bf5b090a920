import { fork } from 'node:child_process';
import { distFile } from './folders';
import type { Worker } from './shell';

/** Starts a script of the build as a process of its own. `worker-port` is its side of the conversation. */
export function forkWorker(script: string, env: Readonly<Record<string, string>> = {}): Worker {
  const child = fork(distFile(script), { serialization: 'advanced', env: { ...process.env, ...env } });
  child.on('error', () => {}); // a message to a worker that has just ended; "exit" tells of the end
  return {
    post: (message) => void (child.connected && child.send(message as object)),
    kill: () => void child.kill(),
    on: (event: string, listener: (value: never) => void) => void child.on(event, listener as () => void),
  };
}
