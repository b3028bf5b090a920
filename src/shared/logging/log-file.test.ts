/*
 * Runs the file output against real temporary folders: an event goes through writeLog to the
 * output that configureFileLogging added, and the test then reads the folder. Outputs stay added,
 * so a later test also writes into the folders of earlier ones. The console is silenced.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { logEvent } from './log-event';
import { configureFileLogging, logFileName } from './log-file';

let folder: string;
let file: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'quorvan-log-'));
  file = join(folder, logFileName);
  for (const level of ['info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

it('begins a new file under the same name when the old one is full, and keeps two old ones', () => {
  configureFileLogging(folder);
  // Each turn fills the newest file with 5 MiB, so one more line moves it on: after b the old
  // files are b and a, after c they are c and b.
  for (const letter of 'abc') {
    writeFileSync(file, letter.repeat(5 * 1024 * 1024));
    logEvent('pipeline.failed', {}, new Error('Kowalski'));
  }
  logEvent('ollama.ready');
  expect(readFileSync(file, 'utf8')).toMatch(
    /^[\d-]{10} [\d:]{8} \[ERROR\]: \[pipeline\] failed \[Error\]\n {4}at [\s\S]*\n.* \[INFO\]: \[ollama\] ready\n$/,
  );
  // The newest file starts with the year, hence the 2.
  expect(readdirSync(folder).map((name) => `${name} ${readFileSync(join(folder, name), 'utf8')[0]}`)).toEqual([
    `${logFileName} 2`,
    'Quorvan1.log c',
    'Quorvan2.log b',
  ]);
});

it('says once that the file can not be written, and goes on when it can', () => {
  configureFileLogging(folder);
  // A folder in the place of the file makes each append fail.
  mkdirSync(file);
  logEvent('ollama.ready');
  logEvent('ollama.ready');
  expect(vi.mocked(console.error).mock.calls).toEqual([
    ['The log file can not be written:', expect.stringContaining('EISDIR')],
  ]);
  rmSync(file, { recursive: true });
  logEvent('ollama.ready');
  expect(readFileSync(file, 'utf8')).toMatch(/ready\n$/);
});

it('fails when the folder can not be made', () => {
  writeFileSync(join(folder, 'logs'), '');
  expect(() => configureFileLogging(join(folder, 'logs'))).toThrow();
});
