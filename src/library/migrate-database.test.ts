/*
 * These tests open a file with the first version's tables through `openDatabase` and compare the
 * result with a new test database. The file is made on disk before each test, so the backup that
 * precedes a migration can be listed beside it. One test follows the migration to its end and
 * opens the file a second time; the other makes the first ALTER fail and checks that the old file
 * is unchanged.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listBackups } from './backups';
import { Database, openEncrypted } from './database';
import { openDatabase } from './open-database';
import { openTestDatabase } from './testing/test-database';

/** A file of the first version: the oldest tables, with the columns that they had then. */
const firstVersion = `
CREATE TABLE schema_version (version INTEGER NOT NULL);
INSERT INTO schema_version VALUES (1);
CREATE TABLE projects (
  id TEXT PRIMARY KEY, title TEXT NOT NULL, author TEXT, source_path TEXT NOT NULL DEFAULT '',
  status TEXT NOT NULL DEFAULT 'created', created_at TEXT NOT NULL, updated_at TEXT NOT NULL,
  cover_page_num INTEGER, cover_thumbnail BLOB);
CREATE TABLE project_pages (
  id INTEGER PRIMARY KEY, project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  page_number INTEGER NOT NULL, source_path TEXT NOT NULL, thumbnail BLOB, is_title_page INTEGER NOT NULL DEFAULT 0,
  ocr_text TEXT, ocr_status TEXT NOT NULL DEFAULT 'pending', ocr_provider TEXT, ocr_model TEXT, detected_lang TEXT);
CREATE TABLE project_chapters (
  id INTEGER PRIMARY KEY, project_id TEXT NOT NULL REFERENCES projects(id) ON DELETE CASCADE,
  chapter_index INTEGER NOT NULL, title TEXT, text TEXT, word_count INTEGER, est_duration INTEGER,
  page_start INTEGER, page_end INTEGER);
INSERT INTO projects VALUES ('p', 'Old contract', NULL, '', 'created', '2020', '2020', NULL, NULL);
INSERT INTO project_pages (project_id, page_number, source_path, ocr_text) VALUES ('p', 1, '/1.jpg', 'Ann');
`;

/**
 * Maps each table to its column names, as in `schema_version: ['version']`. The names are sorted
 * because ALTER TABLE puts a new column last, while a new file may have it elsewhere. SQLite's own
 * tables are left out.
 */
const columns = (db: Database) =>
  Object.fromEntries(
    db
      .prepare<{ name: string }>("SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'")
      .all()
      .map(({ name }) => [
        name,
        db
          .pragma<{ name: string }>(`table_info(${name})`)
          .map((column) => column.name)
          .sort(),
      ]),
  );

const key = 'a'.repeat(64);
let folder: string;
let path: string;

// Each test gets its own folder, so the backups of one are never listed in the other. The handle
// that writes the old tables is closed before `openDatabase` opens the file.
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  folder = mkdtempSync(join(tmpdir(), 'quorvan-migration-'));
  path = join(folder, 'Quorvan.db');
  const old = openEncrypted(path, key);
  old.exec(firstVersion);
  old.close();
});
afterEach(() => vi.restoreAllMocks());

it('gives an old file the tables of a new one, keeps its rows, and makes a backup first', () => {
  const { db, migration } = openDatabase(path, key);
  // From version 1, the steps to 9, 11 and 15 are all due, as each is above 1.
  expect(migration).toEqual({ performed: true, fromVersion: 1, toVersion: 18 });
  expect(columns(db)).toEqual(columns(openTestDatabase()));
  expect(Object.keys(columns(db))).toHaveLength(19);
  expect(db.prepare('SELECT ocr_text FROM project_pages').all()).toEqual([{ ocr_text: 'Ann' }]);
  db.close();

  expect(listBackups(path).map(({ name }) => name)).toEqual([
    expect.stringMatching(/^Quorvan-pre-migration-18-\d{4}-\d\d-\d\dT/),
  ]);
  // The file now says 18, so opening it again has nothing to migrate.
  const again = openDatabase(path, key);
  expect(again.migration).toBeNull();
  again.db.close();
});

it('leaves an old file as it was when the disk is full, even where a statement may fail', () => {
  const { exec } = Database.prototype;
  // The real `exec` was taken out before the spy, or the call below would end in the mock again.
  // The code matters: a tolerant step swallows only `SQLITE_ERROR`, so `SQLITE_FULL` must get
  // through and roll the transaction back.
  vi.spyOn(Database.prototype, 'exec').mockImplementation(function (this: Database, script) {
    if (script.startsWith('ALTER')) throw Object.assign(new Error('database or disk is full'), { code: 'SQLITE_FULL' });
    exec.call(this, script);
  });
  expect(() => openDatabase(path, key)).toThrow('disk is full');
  vi.restoreAllMocks();
  const old = openEncrypted(path, key);
  expect(old.prepare('SELECT version FROM schema_version').all()).toEqual([{ version: 1 }]);
  // The first version has no such table. If it were here, part of the migration would have
  // outlived the failure.
  expect(Object.keys(columns(old))).not.toContain('voice_samples');
  old.close();
});
