import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createDailyBackup, listBackups } from './backups';
import type { Database } from './database';
import { openDatabase } from './open-database';
import { restoreFromBackup } from './restore-backup';

const disk = vi.hoisted(() => ({ full: false }));

vi.mock('node:fs', async (importOriginal) => {
  const fs = await importOriginal<typeof import('node:fs')>();
  const copyFileSync: typeof fs.copyFileSync = (from, to) => {
    if (!disk.full) return fs.copyFileSync(from, to);
    fs.writeFileSync(to, fs.readFileSync(from).subarray(0, 5000));
    throw Object.assign(new Error('no space left on device'), { code: 'ENOSPC' });
  };
  return { ...fs, copyFileSync };
});

const key = 'a'.repeat(64);
let folder: string;
let path: string;
let db: Database;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  folder = mkdtempSync(join(tmpdir(), 'quorvan-full-disk-'));
  path = join(folder, 'Quorvan.db');
  db = openDatabase(path, key).db;
  disk.full = true;
});
afterEach(() => {
  vi.restoreAllMocks();
  disk.full = false;
  db.close();
});

it('leaves no half-written backup that would count as the newest', () => {
  expect(createDailyBackup(db)).toBeNull();
  expect(listBackups(path)).toEqual([]);
  disk.full = false;
  expect(createDailyBackup(db)).not.toBeNull();
  expect(listBackups(path)).toHaveLength(1);
});

it('keeps the database in its place when there is no room for the backup beside it', () => {
  disk.full = false;
  createDailyBackup(db);
  db.close();
  writeFileSync(path, 'damaged');
  disk.full = true;
  expect(restoreFromBackup(path, listBackups(path)[0]!.name, key)).toBe(false);
  expect(readFileSync(path, 'utf8')).toBe('damaged');
  expect(readdirSync(folder)).toEqual(['Quorvan.db', 'backups']);
});
