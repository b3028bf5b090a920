import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { logEvent } from './log-event';
import { configureFileLogging, logFileName } from './log-file';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'quorvan-log-'));
  for (const level of ['info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

it('begins a new file under the same name when the old one is full', async () => {
  const file = join(folder, logFileName);
  writeFileSync(file, 'x'.repeat(5 * 1024 * 1024));
  await configureFileLogging(folder);
  logEvent('pipeline.failed', {}, new Error('Kowalski'));
  logEvent('ollama.ready');
  await vi.waitFor(
    () =>
      expect(readFileSync(file, 'utf8')).toMatch(
        /^[\d-]{10} [\d:]{8} \[ERROR\]: \[pipeline\] failed \[Error\]\n {4}at [\s\S]*\n.* \[INFO\]: \[ollama\] ready\n$/,
      ),
    { timeout: 15_000 },
  );
  expect(readdirSync(folder)).toHaveLength(2);
});

it('fails when the folder can not be made', async () => {
  writeFileSync(join(folder, 'logs'), '');
  await expect(configureFileLogging(join(folder, 'logs'))).rejects.toThrow();
});
