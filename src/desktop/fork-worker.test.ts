/*
 * Checks that a worker whose program is missing still reports an exit, with null as code and
 * signal.
 */
import { expect, it, vi } from 'vitest';
import { forkWorker } from './fork-worker';

it('tells of the end of a process that could not be started', async () => {
  const { execPath } = process;
  // `fork` reads this path when it is called, so it can be put back right after.
  process.execPath = '/no/such/node';
  const worker = forkWorker('detection-worker.js');
  process.execPath = execPath;
  const onExit = vi.fn();
  worker.on('exit', onExit);
  worker.post({});
  await vi.waitFor(() => expect(onExit).toHaveBeenCalledWith(null, null), 10_000);
});
