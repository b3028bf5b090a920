/*
 * Runs the library against real files in a fresh temporary folder, with a fake keychain and a Map
 * as the settings. Many tests make a library with one project and close it, then damage a file,
 * move the clock or switch the keychain, and start a second Library on the same folder as the next
 * process would. Libraries are recorded as they are made, so that the cleanup after each test can
 * close them. The fake shell is shared by the tests, so its keychain is switched on again before
 * each one.
 */
import { randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmdirSync,
  rmSync,
  statSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { parseCodedError } from '../shared/coded-errors';
import { PAGE_IMAGES_FOLDER, UNFINISHED_IMPORT } from '../shared/user-data';
import { Database } from './database';
import { Library } from './library';

let folder: string;
let databasePath: string;
let settings: Map<string, unknown>;
const { shell, state } = fakeShell();
const opened: Library[] = [];

/**
 * Recorded before it starts, so that a library whose start throws is closed after the test as
 * well.
 */
const newLibrary = () => {
  const library = new Library(folder, shell.keychain, settings);
  opened.push(library);
  return library;
};
const startLibrary = () => {
  const library = newLibrary();
  library.start();
  return library;
};
const titles = (library: Library) => library.repository.listProjects().map(({ title }) => title);
const backups = () => (existsSync(join(folder, 'backups')) ? readdirSync(join(folder, 'backups')) : []);
/** A library with one project, closed again. */
const makeLibrary = () => {
  const library = startLibrary();
  library.repository.createProject('Secret contract', 'Żaneta', '');
  library.closeDatabase();
};

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  // Some tests switch the keychain off, and the shell outlives them.
  state.keychain = true;
  settings = new Map();
  folder = mkdtempSync(join(tmpdir(), 'quorvan-library-'));
  databasePath = join(folder, 'Quorvan.db');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  // splice empties the list while handing over its libraries, so the next test begins with none.
  // Closing a library that a test has closed already does nothing.
  for (const library of opened.splice(0)) library.closeDatabase();
});

it('writes nothing in the clear, neither to the database nor to its log nor to a backup', () => {
  const library = startLibrary();
  library.repository.createProject('Secret contract', 'Żaneta', '');
  // The recursive listing names folders too, and reading one as a file would fail.
  const files = () =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => statSync(join(folder, name)).isFile());
  // Makes sure that the log exists at this point; otherwise the search below could pass without
  // having looked at one.
  expect(files()).toContain('Quorvan.db-wal');
  // latin1 turns each byte into one character, so plain text is found even between binary data.
  // "SQLite format" is how an unencrypted database file begins.
  const leaks = () =>
    files().filter((name) => /Secret contract|SQLite format/.test(readFileSync(join(folder, name), 'latin1')));
  expect(leaks()).toEqual([]);
  library.closeDatabase();
  expect(files()).not.toContain('Quorvan.db-wal');
  expect(leaks()).toEqual([]);
});

it('refuses to work with a driver that cannot encrypt', () => {
  // SQLite has no answer to a pragma that it doesn't know.
  vi.spyOn(Database.prototype, 'pragma').mockReturnValue([]);
  expect(startLibrary).toThrow('cannot encrypt');
  // The refusal must come before there is a library file, or an unencrypted one would be left
  // behind.
  expect(existsSync(databasePath)).toBe(false);
});

describe('a bad file', () => {
  // Has the form of a key, 64 hex digits, but isn't the one that the library was made with.
  const older = '1'.repeat(64);

  // Each row holds the words for the title, the expected error code, and the damage done to a
  // closed library. Without a code, either of two will do.
  it.each<[state: string, code: string | undefined, damage: () => void]>([
    ['with another key', 'DB_OPEN_FAILED', () => writeFileSync(join(folder, 'db.key'), older)],
    ['whose key file is gone', 'DB_OPEN_FAILED', () => rmSync(join(folder, 'db.key'))],
    ['of random bytes', 'DB_OPEN_FAILED', () => writeFileSync(databasePath, 'x'.repeat(8192))],
    ['that was cut', undefined, () => truncateSync(databasePath, 3 * 4096)],
    ['of zero bytes', 'DB_STRUCTURE_INVALID', () => truncateSync(databasePath, 0)],
    [
      'that is not encrypted',
      'DB_OPEN_FAILED',
      () => {
        rmSync(databasePath);
        const plain = new Database(databasePath);
        // With these tables in place, the file has to fail at being opened with the key, not for
        // lacking a structure.
        plain.exec('CREATE TABLE schema_version (version INTEGER); CREATE TABLE projects (id)');
        plain.close();
      },
    ],
  ])('%s stays closed and untouched until the user decides', (_, code, damage) => {
    makeLibrary();
    damage();
    // Compared twice: with the file after the start, which must not have changed it, and with the
    // copy set aside on recovery.
    const before = readFileSync(databasePath);

    const library = startLibrary();
    const { exists, healthy, error = '' } = library.initialHealth;
    expect([exists, healthy]).toEqual([true, false]);
    // A cut file may fail when it is opened or only when its content is checked, so the pattern
    // accepts both codes.
    expect(parseCodedError(error)?.code).toMatch(code ?? /^DB_(OPEN|INTEGRITY)_FAILED$/);
    expect(() => library.repository).toThrow('Database not initialized');
    expect(readFileSync(databasePath).equals(before)).toBe(true);

    // Stands for the user's decision. The file is still damaged, so it is set aside and an empty
    // library takes its place.
    library.initializeAfterRecovery();
    expect(titles(library)).toEqual([]);
    // The pattern ends after the digits, so it finds the database itself and not a log set aside
    // with it.
    const aside = readdirSync(folder).find((name) => /^Quorvan\.db\.corrupted-\d+$/.test(name));
    expect(readFileSync(join(folder, aside!)).equals(before)).toBe(true);
  });

  it('is not what a sound one is called that cannot be read for a moment', () => {
    makeLibrary();
    mkdirSync(`${databasePath}-wal`); // fails whoever runs this test, as a full disk or a missing right does
    const before = readdirSync(folder);
    const library = newLibrary();
    // The same instance is tried twice. Recovery matters more here: were the failure taken for
    // damage, it would set a sound file aside and begin an empty library.
    for (const open of [() => library.start(), () => library.initializeAfterRecovery()]) {
      expect(open).toThrow(/^DB_UNAVAILABLE \{"reason":".+","folder":".+","backups":".+backups"\}/);
    }
    // Neither attempt may rename, remove or add anything.
    expect(readdirSync(folder)).toEqual(before);
    rmdirSync(`${databasePath}-wal`);
    expect(titles(startLibrary())).toEqual(['Secret contract']);
  });

  it('is never replaced by a file that only its key is missing for', () => {
    makeLibrary();
    // The key was sealed while the keychain was there, so now it can't be read. The start must
    // throw instead of making a new key, which would not open the existing file.
    state.keychain = false;
    expect(startLibrary).toThrow('DB_KEY_SEALED: The existing database key requires the OS keychain.');
    state.keychain = true;
    expect(titles(startLibrary())).toEqual(['Secret contract']);
  });
});

it('opens a missing file as a new library, and keeps the log of the one that is gone', () => {
  writeFileSync(`${databasePath}-wal`, 'what was saved last');
  const library = startLibrary();
  // The health is taken before the new file is made, so it says that none exists although the
  // library is open by now.
  expect(library.initialHealth).toMatchObject({ exists: false, healthy: false, hasBackups: false });
  expect(titles(library)).toEqual([]);
  const kept = readdirSync(folder).find((name) => /^Quorvan\.db\.corrupted-\d+-wal$/.test(name));
  expect(readFileSync(join(folder, kept!), 'utf8')).toBe('what was saved last');
});

it('starts anew where an earlier start was killed while it made the library', () => {
  // Leftovers of a new database, of a restored one and of a key file, each under the name it has
  // before it is whole.
  for (const name of ['Quorvan.db.new', 'Quorvan.db.new-wal', 'Quorvan.db.restored', `db.key.${randomUUID()}.tmp`]) {
    writeFileSync(join(folder, name), 'half made');
  }
  const library = startLibrary();
  expect(library.initialHealth.exists).toBe(false);
  // Closing removes the -wal and -shm files, which would otherwise show up in the listing.
  library.closeDatabase();
  expect(readdirSync(folder)).toEqual(['Quorvan.db', 'backups', 'db.key']);
});

it('removes the page images of an import that was cut off, and no others', () => {
  // Only the folder "cut" holds the marker of an unfinished import, and the marker alone decides
  // what is removed.
  for (const name of ['cut/1.jpg', `cut/${UNFINISHED_IMPORT}`, 'whole/1.jpg']) {
    const path = join(folder, PAGE_IMAGES_FOLDER, 'project', name);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, '');
  }
  startLibrary();
  // No project in the library owns these images, yet "whole" stays: being unknown to the library
  // is no reason for removal.
  expect(readdirSync(join(folder, PAGE_IMAGES_FOLDER, 'project'))).toEqual(['whole']);
});

it('opens a file of a newer version as it is', () => {
  makeLibrary();
  const first = startLibrary();
  // Stands for a version that this code doesn't know yet.
  first.db.exec('UPDATE schema_version SET version = 99');
  first.closeDatabase();
  const library = startLibrary();
  expect(titles(library)).toEqual(['Secret contract']);
  // The start must not write its own version over the newer one, and no migration may be reported.
  expect(library.db.prepare('SELECT version FROM schema_version').all()).toEqual([{ version: 99 }]);
  expect(library.getLastMigrationInfo()).toBeNull();
});

describe('the key', () => {
  const keyFile = () => readFileSync(join(folder, 'db.key'), 'utf8');

  it('lies in the clear only without a keychain, readable by its owner alone', () => {
    state.keychain = false;
    makeLibrary();
    expect(keyFile()).toMatch(/^[a-f0-9]{64}$/);
    // The mask drops the bits for the file type and leaves the permissions: read and write for the
    // owner, nothing for others.
    expect(statSync(join(folder, 'db.key')).mode & 0o777).toBe(0o600);
    state.keychain = true;
    // The first start with a keychain seals the key that lay in the clear. It remains the same
    // key, so the project can still be read.
    expect(titles(startLibrary())).toEqual(['Secret contract']);
    expect(keyFile()).toMatch(/^sealed:/);
  });

  it('stays in the clear when the keychain would not give it back', () => {
    state.keychain = false;
    makeLibrary();
    state.keychain = true;
    // A sealed key that comes back different would lock the library for good, so the clear one has
    // to stay.
    vi.spyOn(shell.keychain, 'decrypt').mockReturnValue('something else');
    expect(titles(startLibrary())).toEqual(['Secret contract']);
    expect(keyFile()).toMatch(/^[a-f0-9]{64}$/);
  });

  it('is asked for once more when the disk refuses it, with a word on what to do', () => {
    mkdirSync(join(folder, 'db.key')); // reading it fails, whoever runs this test
    expect(startLibrary).toThrow(/^DB_UNAVAILABLE /);
    // No database was begun without a key.
    expect(readdirSync(folder)).toEqual(['db.key']);
  });

  it('is kept when it cannot be read', () => {
    // An empty key file isn't a missing one. It must neither be replaced by a new key nor lead to
    // a new database.
    writeFileSync(join(folder, 'db.key'), '');
    expect(startLibrary).toThrow('could not be read');
    expect([keyFile(), existsSync(databasePath)]).toEqual(['', false]);
  });
});

describe('backups', () => {
  it('are made once a day, and three are kept', () => {
    // Only Date is faked; real timers go on running.
    vi.useFakeTimers({ now: new Date('2030-12-31T12:00Z'), toFake: ['Date'] });
    makeLibrary();
    expect(backups()).toHaveLength(1);
    makeLibrary();
    expect(backups()).toHaveLength(1);
    // Four more days make five backups with the one from December. Three are kept, so those of
    // December 31 and January 1 go.
    for (const day of ['01', '02', '03', '04']) {
      vi.useFakeTimers({ now: new Date(`2031-01-${day}T00:00:01Z`), toFake: ['Date'] });
      startLibrary().closeDatabase();
    }
    // The name holds the time with dashes for colons and the dot: 00:00:01.000Z becomes
    // 00-00-01-000Z.
    expect(backups()).toEqual(['02', '03', '04'].map((day) => `Quorvan-daily-2031-01-${day}T00-00-01-000Z.db`));
  });

  it('from a day when the clock was wrong go first', () => {
    // The name from 2041 sorts behind those from 2031, so dropping the first names in order would
    // keep it forever. Of four backups, it is the one that has to go.
    vi.useFakeTimers({ now: new Date('2041-01-01'), toFake: ['Date'] });
    makeLibrary();
    for (const day of ['01', '02', '03']) {
      vi.setSystemTime(`2031-01-${day}`);
      startLibrary().closeDatabase();
    }
    expect(backups()).toHaveLength(3);
    expect(backups().at(-1)).toMatch('2031-01-03');
  });

  it('do not keep a project for good that was the last one, and was deleted', () => {
    makeLibrary();
    const withProject = backups();
    const library = startLibrary();
    library.repository.deleteProject(library.repository.listProjects()[0]!.id);
    library.closeDatabase();
    // Three later days fill the three places, although the library is empty by now, so the backup
    // from before the deletion is pushed out.
    for (const day of ['01', '02', '03']) {
      vi.useFakeTimers({ now: new Date(`2031-01-${day}`), toFake: ['Date'] });
      startLibrary().closeDatabase();
    }
    expect([backups().length, backups().includes(withProject[0]!)]).toEqual([3, false]);
  });

  it('of a full library are not pushed out by a new one', () => {
    makeLibrary();
    const kept = backups();
    // Only the database goes. The next start, on a later day, makes an empty library, which must
    // not add a backup or displace the one that is there.
    rmSync(databasePath);
    vi.useFakeTimers({ now: new Date('2031-01-01'), toFake: ['Date'] });
    startLibrary();
    expect(backups()).toEqual(kept);
  });

  it.each(['closed', 'open'])('bring the library back when it is %s, whatever log lies beside it', (when) => {
    makeLibrary();
    const [name] = backups();
    // This backup was made when the library was first opened, before the project was created.
    // Another start on a later day makes one that holds the project.
    rmSync(join(folder, 'backups', name!));
    vi.useFakeTimers({ now: new Date('2031-01-01'), toFake: ['Date'] });
    startLibrary().closeDatabase();
    const [backup] = backups();

    // A damaged file keeps the library closed after its start; a sound one is open while the
    // backup is brought back.
    if (when === 'closed') writeFileSync(databasePath, 'damaged');
    const library = startLibrary();
    if (when === 'open') library.repository.createProject('Later', '', '');
    else writeFileSync(`${databasePath}-wal`, 'stale');
    expect(library.restoreFromBackup(backup!)).toBe(true);
    // A restore leaves the library closed in both cases, until it is initialised again.
    expect(() => library.db).toThrow('Database not initialized');
    library.initializeAfterRecovery();
    // "Later" was created after the backup, so it is gone, and nothing of the stale log has got
    // in.
    expect(titles(library)).toEqual(['Secret contract']);
    // The database that the backup replaced is set aside, not deleted.
    expect(readdirSync(folder).some((file) => /^Quorvan\.db\.corrupted-\d+$/.test(file))).toBe(true);
  });

  it('that are damaged, missing or elsewhere leave the open library as it is', () => {
    makeLibrary();
    const library = startLibrary();
    mkdirSync(join(folder, 'backups'), { recursive: true });
    // A copy cut after 9000 bytes: it begins like a real database but isn't whole.
    writeFileSync(join(folder, 'backups', 'Quorvan-bad.db'), readFileSync(databasePath).subarray(0, 9000));
    writeFileSync(join(folder, 'backups', 'Quorvan-empty.db'), '');
    for (const name of ['Quorvan-bad.db', 'Quorvan-empty.db', 'Quorvan-missing.db']) {
      expect(library.restoreFromBackup(name)).toBe(false);
    }
    // A name that leads out of the backup folder is an error of the caller and throws, while a bad
    // backup only answers false.
    expect(() => library.restoreFromBackup('../Quorvan.db')).toThrow('not the name of a backup');
    expect(titles(library)).toEqual(['Secret contract']);
    // The -shm and -wal files belong to the open library. Beyond them, the failed attempts may
    // leave no files of their own.
    expect(readdirSync(folder).sort()).toEqual(
      ['Quorvan.db', 'Quorvan.db-shm', 'Quorvan.db-wal', 'backups', 'db.key'].sort(),
    );
  });
});

it('lets what an earlier process was reading be read again', () => {
  const first = startLibrary();
  const { id } = first.repository.createProject('Half read', '', '');
  first.repository.addPages(id, [{ pageNumber: 1, sourcePath: '/1.jpg' }]);
  // Page, project and job are left in the middle of their work, as by a process that was killed.
  // Closing doesn't tidy them up; the next start does.
  first.repository.updatePageOCRStatus(id, 1, 'processing');
  first.repository.updateProjectStatus(id, 'ocr_in_progress');
  first.repository.createExtractionJob(id, { languageCode: 'fr', extractionType: 'ocr', totalPages: 1 });
  first.closeDatabase();
  const { repository } = startLibrary();
  expect(repository.getProject(id)?.status).toBe('ocr_pending');
  expect(repository.getPage(id, 1)?.ocrStatus).toBe('pending');
  // The job was marked as interrupted, so it no longer counts as active. It isn't resumed, whereas
  // the page waits to be read again.
  expect(repository.getActiveExtractionJobs(id)).toEqual([]);
});

it('takes over the projects that earlier releases kept in the settings, once', () => {
  // One entry has no id, the other nothing but an id, so both show what is filled in. The old
  // status 'processing' becomes 'ocr_in_progress'.
  settings.set('projects', [{ name: 'Old', inputPath: '/old.pdf', status: 'processing' }, { id: 'a-1' }]);
  const library = startLibrary();
  expect(library.repository.listProjects()).toMatchObject([
    { id: 'a-1', title: 'Untitled', status: 'created' },
    { title: 'Old', sourcePath: '/old.pdf', status: 'ocr_in_progress' },
  ]);
  // The entry is removed once taken over; if it stayed, the next start would find it again and
  // could add the project without an id twice.
  expect(settings.has('projects')).toBe(false);
  library.closeDatabase();
  expect(titles(startLibrary())).toHaveLength(2);
});
