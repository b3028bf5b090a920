/*
 * Drives the parent side of the page workers with a fake worker, whose messages and exit the tests
 * emit by hand, and with fake timers, so that minutes of waiting pass at once. `start` hands back
 * the pending pages with the means to speak or exit as the worker. One test covers the patience
 * between messages, the other the stopping of one project's workers.
 */
import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Worker } from '../../desktop/shell';
import { fakeShell } from '../../desktop/testing/fake-shell';
import { isTimeout, preparePagesInWorker, stopPageImageWorkers } from './page-image-workers';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const request = { inputPaths: ['/long.pdf'], pdfOutputDir: '/out' };

function start(projectId: string, kill = () => {}) {
  const events = new EventEmitter();
  const worker = { post: vi.fn(), kill: vi.fn(kill), on: events.on.bind(events) } as unknown as Worker;
  const shell = { ...fakeShell().shell, fork: () => worker };
  const pages = preparePagesInWorker(shell, projectId, request, () => {});
  // A test may await the rejection later or not at all; this keeps it from counting as unhandled.
  pages.catch(() => {});
  return { pages, worker, say: (type: string) => events.emit('message', { type }), end: () => events.emit('exit', 1) };
}

it('waits for a long document as long as there are signs of life', async () => {
  const { pages, worker, say, end } = start('long');
  // Ten gaps of 100 s make 1000 s in all, yet none reaches the 120 s that end a worker.
  for (let page = 0; page < 10; page++) {
    vi.advanceTimersByTime(100_000);
    say('progress');
  }
  expect(worker.kill).not.toHaveBeenCalled();
  vi.advanceTimersByTime(120_000);
  expect(worker.kill).toHaveBeenCalledOnce();
  // The mocked kill ends nothing, so the promise settles only with this exit.
  end();
  await expect(pages).rejects.toThrow('Preprocess worker timed out after 120s');
  await expect(pages).rejects.toSatisfy(isTimeout);
});

it('tells of a worker that would not end, and stops only those of the project', async () => {
  const other = start('other');
  const stuck = start('stuck');
  const obedient = start('stuck', () => obedient.end());
  const stopped = stopPageImageWorkers('stuck');
  await vi.advanceTimersByTimeAsync(3000);
  expect(await stopped).toBe(1);
  expect(other.worker.kill).not.toHaveBeenCalled();
  await expect(obedient.pages).rejects.toThrow('exit code 1');
  stuck.end();
  other.end();
});
