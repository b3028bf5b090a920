/*
 * Checks on the real file system that makeFolder creates nested folders, accepts existing ones and
 * gives up with an error where the system refuses.
 */
import { existsSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { makeFolder } from './make-folder';

it('makes a folder with its parents', async () => {
  const path = join(mkdtempSync(join(tmpdir(), 'quorvan-folders-')), 'a/b/c');
  // The second round finds the folder there already, which must not be an error.
  for (let time = 0; time < 2; time++) await makeFolder(path);
  expect(existsSync(path)).toBe(true);
});

it.runIf(process.platform === 'linux')('fails where the system takes no folder', async () => {
  // /proc exists but takes no folders, so the retry after climbing to it fails again and must end
  // the recursion.
  await expect(makeFolder('/proc/quorvan/models')).rejects.toThrow('ENOENT');
});
