import { accessSync, constants, existsSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import type { Keychain } from '../desktop/shell';
import type { BackupInfo, DatabaseHealth, MigrationInfo } from '../shared/app';
import { formatCodedError, parseCodedError } from '../shared/coded-errors';
import { errorMessageOf } from '../shared/logging/errors';
import { logEvent } from '../shared/logging/log-event';
import type { SettingsStore } from '../shared/services';
import { DATABASE_FILE, PAGE_IMAGES_FOLDER, UNFINISHED_IMPORT, unfinishedPattern } from '../shared/user-data';
import { createDailyBackup, getBackupsDir, listBackups, removeDatabase, setAsideDatabase } from './backups';
import { migrateLegacyProjects } from './carry-over-projects';
import type { Database } from './database';
import { checkDatabaseHealth } from './database-health';
import { getOrCreateDatabaseKey } from './database-key';
import { finishDeletions } from './delete-project';
import { openDatabase } from './open-database';
import { createProjectRepository, type ProjectRepository } from './project-repository';
import { restoreFromBackup } from './restore-backup';

/**
 * The project library of this process: its key, its one connection, and the way back after damage.
 * Rooms get `db` and `repository` through functions, since both are new after a recovery.
 */
export class Library {
  readonly databasePath: string;
  readonly #dataFolder: string;
  readonly #keychain: Keychain;
  readonly #settings: SettingsStore;
  #key = '';
  #open: { readonly db: Database; readonly repository: ProjectRepository } | null = null;
  #initialHealth: DatabaseHealth | null = null;
  #lastMigration: MigrationInfo | null = null;
  #isClosedForGood = false;

  constructor(dataFolder: string, keychain: Keychain, settings: SettingsStore) {
    this.#dataFolder = dataFolder;
    this.databasePath = join(dataFolder, DATABASE_FILE);
    this.#keychain = keychain;
    this.#settings = settings;
  }

  /**
   * Gets the key, tests the file and opens it when it is sound or missing; a damaged file stays closed and untouched.
   * Throws a text for the user when the key can't be had, or the file can't be read: Quorvan must not go on then.
   */
  start(): void {
    this.#key = this.#withAdvice(() => getOrCreateDatabaseKey(this.#dataFolder, this.#keychain));
    this.#initialHealth = this.checkHealth();
    if (this.#initialHealth.healthy || !this.#initialHealth.exists) this.initializeDatabase();
    else logEvent('library.damaged', parseCodedError(this.#initialHealth.error ?? '') ?? {});
  }

  /** Throws "Database not initialized" while the library is closed, as does `repository`. */
  get db(): Database {
    return this.#opened().db;
  }

  get repository(): ProjectRepository {
    return this.#opened().repository;
  }

  /** The health at the start of this process, whatever happened since, and whether it was put right. */
  get initialHealth(): DatabaseHealth {
    if (!this.#initialHealth) throw new Error('Database not initialized');
    return this.#initialHealth;
  }

  /** The migration that this process made, if it made one. */
  getLastMigrationInfo(): MigrationInfo | null {
    return this.#lastMigration;
  }

  checkHealth(): DatabaseHealth {
    return this.#withAdvice(() => checkDatabaseHealth(this.databasePath, this.#key));
  }

  listBackups(): readonly BackupInfo[] {
    return listBackups(this.databasePath);
  }

  /** Opens the library and puts right what an earlier process left unfinished. Does nothing when it is open. */
  initializeDatabase(): void {
    if (this.#open) return;
    if (this.#isClosedForGood) throw new Error('Quorvan has removed its data. Start it again.');
    const { db, migration } = this.#withAdvice(() => this.#openFile());
    this.#open = { db, repository: createProjectRepository(db) };
    this.#lastMigration = migration ?? this.#lastMigration;
    createDailyBackup(db);
    this.#finishInterruptedWork(this.#open);
    logEvent('library.open');
  }

  /** Opens the restored file, or sets one that is still damaged aside and begins a new library. */
  initializeAfterRecovery(): void {
    if (!this.#open) {
      const { exists, healthy } = this.checkHealth();
      if (exists && !healthy) setAsideDatabase(this.databasePath);
      this.initializeDatabase();
    }
    this.#initialHealth = { ...this.initialHealth, isRecovered: true };
  }

  /** False, with the library as it was, when the backup is no good. After true it is closed until it is initialised. */
  restoreFromBackup(name: string): boolean {
    const wasOpen = this.#open !== null;
    const restored = restoreFromBackup(this.databasePath, name, this.#key, () => this.closeDatabase());
    if (!restored && wasOpen) this.initializeDatabase();
    return restored;
  }

  /** For good, after a reset: a new library would get the key that is about to be removed. */
  closeDatabase(forGood = false): void {
    this.#isClosedForGood ||= forGood;
    const open = this.#open;
    this.#open = null;
    open?.db.close();
  }

  #openFile() {
    if (!existsSync(this.databasePath)) {
      // Logs without their database belong to one that is gone; the new one would delete them.
      setAsideDatabase(this.databasePath);
      // A new file gets its name once it is whole: the next start would take the beginnings of one for a damaged library.
      const beginnings = `${this.databasePath}.new`;
      removeDatabase(beginnings);
      openDatabase(beginnings, this.#key).db.close();
      renameSync(beginnings, this.databasePath);
    }
    accessSync(this.databasePath, constants.W_OK); // else it would open, and refuse each save
    return openDatabase(this.databasePath, this.#key);
  }

  /** Says what to do when the disk or the database refuses. Other errors say it themselves. */
  #withAdvice<T>(work: () => T): T {
    try {
      return work();
    } catch (cause) {
      if (!(cause as { code?: string }).code) throw cause;
      const reason = errorMessageOf(cause);
      const params = { reason, folder: this.#dataFolder, backups: getBackupsDir(this.databasePath) };
      throw new Error(formatCodedError('DB_UNAVAILABLE', reason, params), { cause });
    }
  }

  #opened() {
    if (!this.#open) throw new Error('Database not initialized');
    return this.#open;
  }

  /** The library is usable without these steps, so their failures are only logged. */
  #finishInterruptedWork({ db, repository }: { db: Database; repository: ProjectRepository }): void {
    attempt('cleaning up', () => removeUnfinishedFiles(this.#dataFolder));
    attempt('cleaning up', () => finishDeletions(repository, { userDataDir: this.#dataFolder, homeDir: homedir() }));
    attempt('ending interrupted jobs', () => repository.releaseInterruptedPages());
    attempt('taking over old projects', () => {
      const { migrated } = migrateLegacyProjects(db, this.#settings);
      if (migrated > 0) logEvent('library.takenOver', { count: migrated });
    });
    attempt('ending interrupted jobs', () => {
      const jobs = repository.markStaleJobsAsInterrupted();
      if (jobs > 0) logEvent('library.jobsEnded', { count: jobs });
    });
  }
}

function removeUnfinishedFiles(folder: string): void {
  for (const name of readdirSync(folder)) if (unfinishedPattern.test(name)) rmSync(join(folder, name));
  const foldersIn = (path: string) =>
    existsSync(path) ? readdirSync(path, { withFileTypes: true }).filter((entry) => entry.isDirectory()) : [];
  const images = join(folder, PAGE_IMAGES_FOLDER);
  for (const project of foldersIn(images)) {
    for (const { name } of foldersIn(join(images, project.name))) {
      const pages = join(images, project.name, name);
      if (existsSync(join(pages, UNFINISHED_IMPORT))) rmSync(pages, { recursive: true });
    }
  }
}

function attempt(step: string, work: () => void): void {
  try {
    work();
  } catch (error) {
    logEvent('library.step.failed', { step }, error);
  }
}
