/*
 * Runs the trace files against fresh temporary home folders and reads back what they appended. One
 * test separates the caller's own text, which is kept, from the error's text, which is sanitized;
 * the other feeds one error in many times and checks how often it reaches the crash log.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { openTraceFiles } from './trace-files';

it('writes its own lines for developers as they are, and no word of a document that an error brings', () => {
  vi.stubEnv('QUORVAN_DEBUG_LOG', '1');
  const home = mkdtempSync(join(tmpdir(), 'quorvan-home-'));
  const { debug } = openTraceFiles(home);
  debug('preprocess: worker timeout after 120000ms');
  debug('preprocess: error ', new Error('Failed to open /home/ana/Kowalski.pdf of Jan Kowalski'));
  expect(readFileSync(join(home, 'Quorvan-debug.log'), 'utf8').replace(/^\[.*?\] /gm, '')).toBe(
    'preprocess: worker timeout after 120000ms\npreprocess: error Error: Failed to open <path> of ?\n',
  );
});

it('counts an error that comes again and again in place of filling the disk with it', () => {
  const home = mkdtempSync(join(tmpdir(), 'quorvan-home-'));
  openTraceFiles(home).recordCrashes();
  // The hook just added is the last in the list. Calling it directly keeps the error away from the
  // listeners that the test runner may have of its own.
  const [record, onRejection] = [process.listeners('uncaughtException').at(-1)!, 'unhandledRejection'] as const;
  for (const error of Array(1000).fill(new Error('write EIO'))) record(error, 'uncaughtException');
  process.off('uncaughtException', record).off(onRejection, process.listeners(onRejection).at(-1)!);
  // The first note carries no count, so the matches begin at 2; 512 is the last power of two
  // within 1000 calls.
  const noted = readFileSync(join(home, 'Quorvan-crash.log'), 'utf8').match(/(?<=uncaughtException, )\d+/g);
  expect(noted).toEqual(['2', '4', '8', '16', '32', '64', '128', '256', '512']);
});
