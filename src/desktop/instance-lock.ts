import { createHash } from 'node:crypto';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import Database from 'better-sqlite3-multiple-ciphers';

/** Where the first Quorvan of a data folder listens for later ones. */
const doorbell = (folder: string) =>
  process.platform === 'win32'
    ? `\\\\.\\pipe\\quorvan-${createHash('sha256').update(folder).digest('hex')}`
    : join(folder, 'instance.sock');

const ring = (path: string) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(path, () => socket.end(() => resolve(true)));
    socket.on('error', () => resolve(false));
  });

function isTaken(lock: Database.Database): boolean {
  try {
    lock.exec('BEGIN EXCLUSIVE');
    return false;
  } catch (error) {
    if ((error as { code?: string }).code === 'SQLITE_BUSY') return true;
    throw error;
  }
}

/**
 * Makes sure that one Quorvan works on a data folder. Answers undefined when another does, after telling it so, else
 * a function to call when this one begins to end: a later start then waits for its place.
 * The lock is a database file's: the system frees it however the process ends.
 */
export async function takeInstanceLock(folder: string, onSecondStart: () => void): Promise<(() => void) | undefined> {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const path = doorbell(folder);
  const lock = new Database(join(folder, 'instance.lock'), { timeout: 0 });
  for (let tries = 0; isTaken(lock); tries++) {
    if (tries === 200 || (await ring(path))) return undefined;
    await sleep(100); // the other one is starting or ending
  }
  if (process.platform !== 'win32') rmSync(path, { force: true });
  const bell = createServer((socket) => {
    socket.on('error', () => {}).resume();
    onSecondStart();
  });
  bell.on('error', () => {}); // then a second start ends without a sign
  bell.listen(path).unref();
  process.on('exit', () => lock.close());
  return () => void bell.close();
}
