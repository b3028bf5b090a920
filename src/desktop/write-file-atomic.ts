import { randomUUID } from 'node:crypto';
import { closeSync, fsyncSync, openSync, realpathSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * Replaces a file as a whole. After a failure, a crash or a power cut, the old content or the new one is there.
 * Without a `mode`, its owner alone can read it.
 */
export function writeFileAtomic(path: string, data: string | Uint8Array, mode = 0o600): void {
  const temporary = join(dirname(path), `.${randomUUID()}.tmp`);
  try {
    const file = openSync(temporary, 'wx', mode);
    try {
      writeFileSync(file, data);
      fsyncSync(file);
    } finally {
      closeSync(file);
    }
    renameSync(temporary, path);
  } catch (cause) {
    if ((cause as NodeJS.ErrnoException).code !== 'ENOSPC') throw cause;
    const error = new Error('The disk is full. Free some space, then try again.', { cause });
    throw Object.assign(error, { code: 'ENOSPC' });
  } finally {
    rmSync(temporary, { force: true });
  }
}

/** Writes a file where the user wants it, in the same way. It has the rights that their files have. */
export function writeUserFile(path: string, text: string): void {
  const existing = statSync(path, { throwIfNoEntry: false });
  writeFileAtomic(existing ? realpathSync(path) : path, text, existing?.mode ?? 0o666);
}
