/*
 * Starts a real `sh` through `runHelper` and reads back its `LC_ALL`, so the outcome depends on
 * the locales of the machine.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { runHelper } from './system-helper';

afterEach(() => void vi.unstubAllEnvs());

it.each([
  ['xx_YY.UTF-8', 'C.UTF-8'],
  ['POSIX', 'C.UTF-8'],
  ['C.utf8', 'C.utf8'],
])('gives other programs a locale that exists and knows all letters: %s becomes %s', async (own, given) => {
  vi.stubEnv('LC_ALL', own);
  expect(await runHelper('sh', ['-c', 'echo $LC_ALL'])).toEqual({ code: 0, output: `${given}\n` });
});
