import type { MigrationInfo } from '../shared/app';
import type { Database } from './database';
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

/** Brings an older file to the current version, or leaves it as it was and throws. */
export function migrateDatabase(db: Database, fromVersion: number): MigrationInfo {
  db.transaction(() => {
    applySchemaMigrations(db, fromVersion);
    db.prepare('UPDATE schema_version SET version = ?').run(CURRENT_SCHEMA_VERSION);
  });
  return { performed: true, fromVersion, toVersion: CURRENT_SCHEMA_VERSION };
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
      console.log(`[Migration] Added column ${table}.${column}`);
    } catch (error) {
      console.warn(`[Migration] Failed to add column ${table}.${column}:`, error);
    }
  }
}
