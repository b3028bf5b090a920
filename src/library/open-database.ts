import type { MigrationInfo } from '../shared/app';
import { type Database, openEncrypted } from './database';
import { ensureColumns, migrateDatabase } from './migrate-database';
import { CURRENT_SCHEMA_VERSION, schema } from './schema';

/**
 * Opens the project database, made anew when the file is missing, and brings it to the current version.
 * A file of a newer version is opened as it is.
 */
export function openDatabase(path: string, key?: string): { db: Database; migration: MigrationInfo | null } {
  const db = openEncrypted(path, key);
  try {
    db.pragma('journal_mode = WAL');
    // An answered save must outlast a power cut, not only a crash.
    db.pragma('synchronous = FULL');
    db.pragma('foreign_keys = ON');
    // In KiB. A page that leaves the cache has to be decrypted again.
    db.pragma('cache_size = -65536');
    db.exec('CREATE TABLE IF NOT EXISTS schema_version (version INTEGER NOT NULL)');
    const found = db.prepare<{ version: number }>('SELECT version FROM schema_version').get()?.version;
    const migration = found !== undefined && found < CURRENT_SCHEMA_VERSION ? migrateDatabase(db, found) : null;
    ensureColumns(db);
    db.transaction(() => {
      db.exec(schema);
      if (found === undefined) db.prepare('INSERT INTO schema_version VALUES (?)').run(CURRENT_SCHEMA_VERSION);
    });
    return { db, migration };
  } catch (error) {
    db.close();
    throw error;
  }
}
