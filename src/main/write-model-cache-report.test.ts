/*
 * Writes the report twice to the same file, first with a real forked worker and then with a stub
 * that stays silent. Each test reads the JSON back, so the second also relies on the report
 * replacing the earlier one.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { forkWorker } from '../desktop/fork-worker';
import type { Worker } from '../desktop/shell';
import { writeModelCacheReport } from './write-model-cache-report';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-report-'));
const file = join(folder, 'report.json');
const read = () => JSON.parse(readFileSync(file, 'utf8'));

it('reports what the worker says of its folder', async () => {
  const cacheDir = join(folder, 'new', 'models');
  const fork = (script: string) => forkWorker(script, { QUORVAN_MODELS_DIR: cacheDir });
  await writeModelCacheReport({ fork }, file, folder);
  // `expected` is derived from the user data folder passed in, while `cacheDir` comes from the
  // worker's environment, so the two differ here.
  expect(read()).toMatchObject({
    expected: join(folder, 'models'),
    worker: { cacheDir, configured: true, insideAppArchive: false, writable: true },
  });
});

it('reports a worker that never answers, and ends it', async () => {
  let killed = false;
  const silent: Worker = { post: () => {}, on: () => {}, kill: () => void (killed = true) };
  await writeModelCacheReport({ fork: () => silent }, file, folder, 10);
  expect(read()).toMatchObject({ worker: null, error: expect.stringContaining('10 ms') });
  expect(killed).toBe(true);
});
