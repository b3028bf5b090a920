import { existsSync, renameSync } from 'node:fs';
import { logEvent } from '../shared/logging/log-event';
import { copyFlushed, moveDatabase, removeDatabase, resolveBackupPath, setAsideDatabase } from './backups';
import { findFault } from './database-health';

/**
 * Puts a backup in the place of the database and sets the old one aside. False, with everything as it was, when the
 * backup can't be read with the key or there is no room for it. `closeDatabase` is called only once the backup is
 * known to be good.
 */
export function restoreFromBackup(
  databasePath: string,
  name: string,
  key: string,
  closeDatabase: () => void = () => {},
): boolean {
  const backup = resolveBackupPath(databasePath, name);
  if (!existsSync(backup)) return false;
  const candidate = `${databasePath}.restored`;
  try {
    copyFlushed(backup, candidate);
    const fault = findFault(candidate, key);
    if (fault) throw new Error(fault);
    closeDatabase();
    replaceDatabase(databasePath, candidate);
    logEvent('backup.restored');
    return true;
  } catch (error) {
    logEvent('library.step.failed', { step: 'restoring a backup' }, error);
    return false;
  } finally {
    removeDatabase(candidate);
  }
}

function replaceDatabase(databasePath: string, candidate: string): void {
  const aside = setAsideDatabase(databasePath);
  try {
    renameSync(candidate, databasePath);
  } catch (error) {
    // The next start would fill an empty place with an empty library.
    if (aside) moveDatabase(aside, databasePath);
    throw error;
  }
}
