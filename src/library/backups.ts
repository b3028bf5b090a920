import {
  closeSync,
  constants,
  copyFileSync,
  existsSync,
  fsyncSync,
  futimesSync,
  mkdirSync,
  openSync,
  readdirSync,
  readSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { BackupInfo } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import { type Database, isInMemory } from './database';

/* Backups are whole copies of the encrypted file, in the folder "backups" beside it. */

const databaseSuffixes = ['', '-wal', '-shm'] as const;

export const getBackupsDir = (databasePath: string): string => join(dirname(databasePath), 'backups');

/** The newest first. One from the future was made while the computer's clock was wrong: it counts as the oldest. */
export function listBackups(databasePath: string): BackupInfo[] {
  const folder = getBackupsDir(databasePath);
  if (!existsSync(folder)) return [];
  return readdirSync(folder)
    .filter((name) => name.startsWith('Quorvan-') && name.endsWith('.db'))
    .map((name) => {
      const { mtime, size } = statSync(join(folder, name));
      return { name, date: mtime, size };
    })
    .sort((a, b) => Number(isFromFuture(a)) - Number(isFromFuture(b)) || b.date.getTime() - a.date.getTime());
}

const isFromFuture = ({ date }: BackupInfo): boolean => date.getTime() > Date.now();

/** Copies all that is saved into a new backup and answers its path. */
export function createBackup(db: Database, kind: string): string {
  const [checkpoint] = db.pragma<{ busy: number }>('wal_checkpoint(TRUNCATE)');
  if (checkpoint?.busy !== 0) throw new Error('The database is busy');
  const folder = getBackupsDir(db.path);
  mkdirSync(folder, { recursive: true });
  const path = join(folder, `Quorvan-${kind}-${new Date().toISOString().replace(/[:.]/g, '-')}.db`);
  // Only a whole copy may bear the name of a backup.
  const unfinished = join(folder, 'backup.part');
  copyFlushed(db.path, unfinished);
  renameSync(unfinished, path);
  logEvent('backup.made');
  return path;
}

/** Deletes all backups but the newest ones. */
export function rotateBackups(databasePath: string, keep = 3): void {
  for (const { name } of listBackups(databasePath).slice(keep)) {
    try {
      rmSync(join(getBackupsDir(databasePath), name));
      logEvent('backup.deleted');
    } catch (error) {
      logEvent('library.step.failed', { step: 'deleting an old backup' }, error);
    }
  }
}

/** Days are those of UTC. */
const hasDailyBackupToday = (databasePath: string): boolean => {
  const today = `Quorvan-daily-${new Date().toISOString().slice(0, 10)}`;
  return listBackups(databasePath).some(({ name }) => name.startsWith(today));
};

/** The first bytes of an encrypted file: its own for all its life, and the same in its backups. */
function saltOf(path: string): Buffer {
  const salt = Buffer.alloc(16);
  const file = openSync(path, 'r');
  try {
    readSync(file, salt, 0, salt.length, 0);
    return salt;
  } finally {
    closeSync(file);
  }
}

/** Makes the backup of this day (in UTC) if there is none yet. Never throws: the library opens without it as well. */
export function createDailyBackup(db: Database): string | null {
  if (isInMemory(db)) return null;
  try {
    if (hasDailyBackupToday(db.path)) return null;
    // A library that began anew must not push out the backups of the one before it. One whose projects were deleted
    // must: they would stay in its backups.
    const [newest] = listBackups(db.path);
    const isEmpty = !db.prepare('SELECT 1 FROM projects LIMIT 1').get();
    if (newest && isEmpty && !saltOf(db.path).equals(saltOf(resolveBackupPath(db.path, newest.name)))) return null;
    const path = createBackup(db, 'daily');
    rotateBackups(db.path);
    return path;
  } catch (error) {
    logEvent('library.step.failed', { step: 'daily backup' }, error);
    return null;
  }
}

/**
 * Moves the database and its log files to a name of their own, where nothing touches them.
 * Answers that name, or null when there was no database file.
 */
export function setAsideDatabase(databasePath: string): string | null {
  const aside = `${databasePath}.corrupted-${Date.now()}`;
  const existed = existsSync(databasePath);
  moveDatabase(databasePath, aside);
  if (!existed) return null;
  logEvent('library.setAside');
  return aside;
}

/** Moves what there is of a database. A log that stayed would be replayed into whatever database comes there next. */
export function moveDatabase(from: string, to: string): void {
  for (const suffix of databaseSuffixes) {
    if (existsSync(from + suffix)) renameSync(from + suffix, to + suffix);
  }
}

/** Removes a database that nobody needs, with its logs. */
export function removeDatabase(path: string): void {
  for (const suffix of databaseSuffixes) rmSync(path + suffix, { force: true });
}

/** The path of a backup; throws for a name that leads out of the folder. */
export function resolveBackupPath(databasePath: string, name: string): string {
  const folder = resolve(getBackupsDir(databasePath));
  const path = resolve(folder, name);
  if (dirname(path) !== folder) throw new Error('This is not the name of a backup');
  return path;
}

/** Copies a file and waits until the copy is on the disk. A copy that fails leaves nothing behind. */
export function copyFlushed(from: string, to: string): void {
  try {
    // Many file systems can share the bytes of both, which takes no time.
    copyFileSync(from, to, constants.COPYFILE_FICLONE);
    const file = openSync(to, 'r+');
    try {
      const now = new Date();
      futimesSync(file, now, now);
      fsyncSync(file);
    } finally {
      closeSync(file);
    }
  } catch (error) {
    rmSync(to, { force: true });
    throw error;
  }
}
