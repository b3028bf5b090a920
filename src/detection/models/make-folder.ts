import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';

const hasCode = (error: unknown, code: string) => (error as NodeJS.ErrnoException).code === code;

/** Another process may make the same folder. */
const makeOne = (path: string) =>
  mkdir(path).catch((error) => {
    if (!hasCode(error, 'EEXIST')) throw error;
  });

/** Makes a folder with its parents. Node's own way never ends where the system refuses a folder although its parent is there. */
export async function makeFolder(path: string): Promise<void> {
  try {
    await makeOne(path);
  } catch (error) {
    if (!hasCode(error, 'ENOENT') || dirname(path) === path) throw error;
    await makeFolder(dirname(path));
    await makeOne(path);
  }
}
