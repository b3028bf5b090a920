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

/**
 * Makes sure that one Quorvan works on a data folder. Answers false when another does, after telling it so.
 * The lock is a database file's: the system frees it however the process ends.
 */
export async function takeInstanceLock(folder: string, onSecondStart: () => void, patience = 0): Promise<boolean> {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const path = doorbell(folder);
  const lock = new Database(join(folder, 'instance.lock'), { timeout: patience });
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    if ((error as { code?: string }).code !== 'SQLITE_BUSY') throw error;
    for (let tries = 0; tries < 20 && !(await ring(path)); tries++) await sleep(100); // it may be starting as well
    return false;
  }
  if (process.platform !== 'win32') rmSync(path, { force: true });
  createServer((socket) => {
    socket.on('error', () => {}).resume();
    onSecondStart();
  })
    .on('error', () => {}) // then a second start ends without a sign
    .listen(path)
    .unref();
  process.on('exit', () => lock.close());
  return true;
}
