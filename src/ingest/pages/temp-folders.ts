import { randomBytes } from 'node:crypto';
import { mkdir, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { logEvent } from '../../shared/logging/log-event';
import { isProcessAlive } from '../../shared/node/is-process-alive';

/*
 * Pages that are needed only while they are read stand in a temporary folder with the id of the process that made it.
 * A process that was killed leaves its folder behind; a later one finds and removes it.
 */

const namePattern = /^Quorvan-pdf-[0-9a-f]{12}$/;
const ownerFile = '.owner';
const staleAgeMs = 6 * 60 * 60 * 1000;

/** The path for a new folder. It sweeps up first, and makes nothing yet. */
export async function createOwnedTempDir(): Promise<string> {
  await sweepStalePdfTempDirs();
  return join(tmpdir(), `Quorvan-pdf-${randomBytes(6).toString('hex')}`);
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
  try {
    const { pid } = JSON.parse(await readFile(join(dir, ownerFile), 'utf8'));
    return typeof pid === 'number' ? pid : null;
  } catch {
    return null;
  }
}
