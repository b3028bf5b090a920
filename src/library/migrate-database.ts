import type { MigrationInfo } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import { createBackup, rotateBackups } from './backups';
import { type Database, isInMemory } from './database';
import { integrityOf } from './database-health';
import { addedColumns, CURRENT_SCHEMA_VERSION, voiceSamples } from './schema';

interface MigrationStep {
  /** The version that the step leads to. */
  readonly version: number;
  readonly sql: string;
  /** The file may have the step's column already. */
  readonly tolerant?: boolean;
}

/**
 * What `ensureColumns` and the schema script don't do by themselves, in ascending order.
 * No step may rebuild a table that others refer to: dropping the old one deletes all rows that belong to it.
 */
const steps: readonly MigrationStep[] = [
  { version: 9, sql: voiceSamples },
  { version: 11, sql: 'ALTER TABLE project_pages ADD COLUMN ocr_flags TEXT', tolerant: true },
  { version: 15, sql: 'ALTER TABLE projects ADD COLUMN redaction_mode TEXT', tolerant: true },
];

/** Brings an older file to the current version after a backup of it, or leaves it as it was and throws. */
export function migrateDatabase(db: Database, fromVersion: number): MigrationInfo {
  const backup = backUpBeforeMigration(db);
  try {
    db.transaction(() => {
      applySchemaMigrations(db, fromVersion);
      db.prepare('UPDATE schema_version SET version = ?').run(CURRENT_SCHEMA_VERSION);
    });
    const integrity = integrityOf(db);
    if (integrity !== 'ok') logEvent('library.integrity');
  } catch (error) {
    logEvent('library.step.failed', { step: 'migration' }, error);
    throw error;
  }
  if (backup) rotateAfterMigration(db.path);
  logEvent('library.migrated', { from: fromVersion, to: CURRENT_SCHEMA_VERSION });
  return { performed: true, fromVersion, toVersion: CURRENT_SCHEMA_VERSION };
}

function backUpBeforeMigration(db: Database): string | null {
  if (isInMemory(db)) return null;
  try {
    return createBackup(db, `pre-migration-${CURRENT_SCHEMA_VERSION}`);
  } catch (error) {
    logEvent('library.step.failed', { step: 'backup before the migration' }, error);
    return null;
  }
}

function rotateAfterMigration(databasePath: string): void {
  try {
    rotateBackups(databasePath);
  } catch (error) {
    logEvent('library.step.failed', { step: 'deleting an old backup' }, error);
  }
}

function applySchemaMigrations(db: Database, fromVersion: number): void {
  for (const { sql, tolerant } of steps.filter((step) => step.version > fromVersion)) {
    try {
      db.exec(sql);
    } catch (error) {
      // Anything else, such as a full disk, may have ended the whole transaction.
      if (!tolerant || (error as { code?: string }).code !== 'SQLITE_ERROR') throw error;
    }
  }
}

/** Adds the columns that a file lacks, whatever its version says. */
export function ensureColumns(db: Database): void {
  for (const [table, column, definition] of addedColumns) {
    try {
      const columns = db.pragma<{ name: string }>(`table_info(${table})`);
      if (columns.length === 0 || columns.some(({ name }) => name === column)) continue;
      db.exec(`ALTER TABLE ${table} ADD COLUMN ${column} ${definition}`);
    } catch (error) {
      logEvent('library.step.failed', { step: 'adding a column' }, error);
    }
  }
}
