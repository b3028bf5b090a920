/*
 * Runs document tasks against a fake process whose messages and exit the tests fire by hand, on
 * fake timers, so that minutes of silence pass at once. A test starts a task, plays the worker
 * through `say` and `end`, and checks when `kill` is called and how the promise settles. That
 * promise waits for the exit event, so where `kill` does nothing the test has to call `end`
 * itself.
 */
import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Worker } from '../desktop/shell';
import { fakeShell } from '../desktop/testing/fake-shell';
import { inDocumentWorker, stopWorkers, warmUpWorker } from './in-document-worker';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * By default `kill` does nothing, like a process that ignores it. With `(end) => end()` the
 * process exits at once, with code 1.
 */
function shellWith(kill: (end: () => void) => void = () => {}) {
  const events = new EventEmitter();
  const end = () => void events.emit('exit', 1);
  const worker = { post: vi.fn(), kill: vi.fn(() => kill(end)), on: events.on.bind(events) };
  const fork = vi.fn(() => worker as unknown as Worker);
  return {
    shell: { ...fakeShell().shell, fork },
    fork,
    worker,
    end,
    say: (reply: object) => events.emit('message', reply),
  };
}

function start(projectId: string, kill?: (end: () => void) => void, signal?: AbortSignal) {
  const { shell, ...rest } = shellWith(kill);
  const found = inDocumentWorker(shell, 'findScans', ['/long.pdf'], { projectId, signal });
  // Keeps a rejection that comes before the test looks at it from being reported as unhandled.
  // `found` itself still rejects.
  found.catch(() => {});
  return { found, ...rest };
}

it('waits for a long document as long as there are signs of life', async () => {
  const { found, worker, say, end } = start('long');
  // Ten waits of 100 s are far more than 120 s together, but each sign of life starts the count
  // anew.
  for (let page = 0; page < 10; page++) {
    vi.advanceTimersByTime(100_000);
    say({ type: 'alive' });
  }
  expect(worker.kill).not.toHaveBeenCalled();
  vi.advanceTimersByTime(120_000);
  expect(worker.kill).toHaveBeenCalledOnce();
  end();
  await expect(found).rejects.toThrow('Preprocess worker timed out after 120s');
});

it('lets a cancelled task answer, but not for long', async () => {
  const caller = new AbortController();
  const [quick, stuck] = ['a', 'b'].map((id) => start(id, (end) => end(), caller.signal));
  caller.abort();
  quick!.say({ type: 'result', result: ['/scan.pdf'] });
  expect(await quick!.found).toEqual(['/scan.pdf']);
  // After a cancel a sign of life must not bring back the 120 s wait: the 2 s of grace go on.
  stuck!.say({ type: 'alive' });
  vi.advanceTimersByTime(2000);
  await expect(stuck!.found).rejects.toMatchObject({ name: 'AbortError' });
});

it('uses a process that was made ready, once', async () => {
  const { shell, fork, say } = shellWith((end) => end());
  warmUpWorker(shell);
  warmUpWorker(shell);
  const found = inDocumentWorker(shell, 'findScans', []);
  expect(fork).toHaveBeenCalledOnce();
  say({ type: 'result', result: [] });
  await found;
  inDocumentWorker(shell, 'findScans', []).catch(() => {});
  expect(fork).toHaveBeenCalledTimes(2);
});

it('tells of a worker that would not end, and stops only those of the project', async () => {
  const other = start('other');
  const stuck = start('stuck');
  const obedient = start('stuck', (end) => end());
  const stopped = stopWorkers('stuck');
  // 3000 ms is the default patience of `stopWorkers`. `obedient` exits within its `kill`, so only
  // `stuck` is counted.
  await vi.advanceTimersByTimeAsync(3000);
  expect(await stopped).toBe(1);
  expect(other.worker.kill).not.toHaveBeenCalled();
  await expect(obedient.found).rejects.toThrow('exit code 1');
  // Takes both tasks out of the module's set of running ones.
  stuck.end();
  other.end();
});
