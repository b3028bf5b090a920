/*
 * Sweeps a folder of its own that holds one case for each rule: owner files that are absent,
 * unreadable, dead or alive, a name that doesn't fit, and a file in place of a folder.
 */
import { mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { sweepStalePdfTempDirs } from './temp-folders';

it('sweeps up old folders whose owner is gone, and nothing else', async () => {
  const dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
  const folder = (digit: string, owner?: string) => {
    const path = join(dir, `Quorvan-pdf-${digit.repeat(12)}`);
    mkdirSync(path);
    if (owner !== undefined) writeFileSync(join(path, '.owner'), owner);
  };
  folder('1');
  folder('2', 'not JSON');
  // The id is a string, not a number, so this folder counts as having no owner.
  folder('3', '{"pid":"7"}');
  folder('4', '{"pid":2147483647}'); // no process has this id
  folder('5', JSON.stringify({ pid: process.pid }));
  mkdirSync(join(dir, 'Quorvan-pdf-other'));
  writeFileSync(join(dir, 'Quorvan-pdf-666666666666'), 'a file');

  // The clock is moved instead of the folders' dates: a minute before six hours nothing is old
  // enough, a minute after it folders 1 to 4 go.
  const inSixHours = Date.now() + 6 * 60 * 60 * 1000;
  expect(await sweepStalePdfTempDirs(dir, undefined, inSixHours - 60_000)).toBe(0);
  expect(await sweepStalePdfTempDirs(dir, undefined, inSixHours + 60_000)).toBe(4);
  expect(readdirSync(dir).sort()).toEqual([
    'Quorvan-pdf-555555555555',
    'Quorvan-pdf-666666666666',
    'Quorvan-pdf-other',
  ]);
  expect(await sweepStalePdfTempDirs(join(dir, 'nowhere'))).toBe(0);
});
