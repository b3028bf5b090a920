import { randomBytes } from 'node:crypto';
import { rmSync } from 'node:fs';
import { mkdir, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';
import { isProcessAlive } from '../../shared/node/is-process-alive';

/*
 * Pages that are needed only while they are read stand in a temporary folder with the id of the process that made it.
 * The main process removes it when that process has ended in the middle of its work. What is left when both were killed,
 * a later process finds and removes.
 */

const namePattern = /^Quorvan-pdf-[0-9a-f]{12}$/;
const ownerFile = '.owner';
const staleAgeMs = 6 * 60 * 60 * 1000;

export const newTempDir = (): string => join(tmpdir(), `Quorvan-pdf-${randomBytes(6).toString('hex')}`);

/** The path for a new folder: the one that the main process knows, if it does. It sweeps up first, and makes nothing yet. */
export async function createOwnedTempDir(): Promise<string> {
  await sweepStalePdfTempDirs();
  return process.env.QUORVAN_PAGES_FOLDER ?? newTempDir();
}

/** Removes the folder of a process that has ended, if there is one. What would not go is swept up later. */
export function removeTempDir(dir: string): void {
  try {
    rmSync(dir, { recursive: true, force: true });
  } catch (error) {
    logEvent('pipeline.step.failed', { step: 'page image cleanup' }, error);
  }
}

/** Makes the folder, for this user's eyes only, and marks it as this process's. */
export async function claimTempDir(dir: string): Promise<void> {
  await mkdir(dir, { recursive: true, mode: 0o700 });
  const owner = JSON.stringify({ pid: process.pid, startedAt: new Date().toISOString() });
  await writeFile(join(dir, ownerFile), owner).catch((error) => logEvent('image.folder.ownerFailed', {}, error));
}

/** Removes old folders whose owner is gone, and answers how many. */
export async function sweepStalePdfTempDirs(
  tempDir = tmpdir(),
  maxAgeMs = staleAgeMs,
  now = Date.now(),
): Promise<number> {
  const names = await readdir(tempDir).catch(() => []);
  let count = 0;
  for (const dir of names.filter((name) => namePattern.test(name)).map((name) => join(tempDir, name))) {
    try {
      const status = await stat(dir);
      if (!status.isDirectory() || now - status.mtimeMs < maxAgeMs) continue;
      const pid = await readOwnerPid(dir);
      if (pid !== null && isProcessAlive(pid)) continue;
      await rm(dir, { recursive: true, force: true });
      count++;
    } catch {
      // Another process may be sweeping too.
    }
  }
  if (count > 0) logEvent('image.folders.stale', { count });
  return count;
}

async function readOwnerPid(dir: string): Promise<number | null> {
  const owner = parseRecord(await readFile(join(dir, ownerFile), 'utf8').catch(() => ''));
  return typeof owner?.pid === 'number' ? owner.pid : null;
}
