import { existsSync } from 'node:fs';
import type { BackupInfo, DatabaseHealth } from '../shared/app';
import { formatCodedError } from '../shared/coded-errors';
import { errorMessageOf } from '../shared/logging/errors';
import { listBackups } from './backups';
import { type Database, openEncrypted } from './database';
import { codeOf } from './safe-remove';

/**
 * Reads the whole database file once and says whether it is sound. Throws when the file can't be read now: that says
 * nothing about what is in it.
 */
export function checkDatabaseHealth(databasePath: string, key: string): DatabaseHealth {
  const [latestBackup] = backupsOrNone(databasePath);
  const backups = { hasBackups: latestBackup !== undefined, latestBackup };
  if (!existsSync(databasePath)) {
    const error = formatCodedError('DB_FILE_MISSING', 'There is no project database yet');
    return { exists: false, healthy: false, error, ...backups };
  }
  const error = findFault(databasePath, key);
  return { exists: true, healthy: error === undefined, error, ...backups };
}

/** What is wrong with a database file, as a coded error text; undefined when it is sound. Throws as above. */
export function findFault(path: string, key: string): string | undefined {
  let db: Database | undefined;
  try {
    db = openEncrypted(path, key, { readonly: true });
    const integrity = integrityOf(db);
    if (integrity !== 'ok') {
      return formatCodedError('DB_INTEGRITY_FAILED', `The project database is damaged: ${integrity}`);
    }
    const tables = db.pragma('table_info(schema_version)');
    if (tables.length === 0) {
      return formatCodedError('DB_STRUCTURE_INVALID', 'The project database has no version table');
    }
    return undefined;
  } catch (error) {
    // All other codes tell of the disk, of missing rights or of another program.
    if (!/^SQLITE_(NOTADB|CORRUPT)/.test(codeOf(error))) throw error;
    return formatCodedError('DB_OPEN_FAILED', `The project database can't be opened: ${errorMessageOf(error)}`);
  } finally {
    db?.close();
  }
}

/** "ok", or the first thing that is wrong. */
export const integrityOf = (db: Database): string =>
  db.pragma<{ integrity_check: string }>('integrity_check')[0]?.integrity_check ?? 'no answer';

function backupsOrNone(databasePath: string): BackupInfo[] {
  try {
    return listBackups(databasePath);
  } catch {
    return [];
  }
}
