/*
 * Drives the library's channels as the window would, through a fake shell, over a real library in
 * a fresh temporary folder. Before each test the folders, the shell and the library are made anew
 * and the channels registered. The tests then call channels and look at the answers, the events,
 * the calls recorded in shared lists and the files on the disk. Requests about projects need the
 * library started first, which the tests do themselves.
 */
import { existsSync, mkdirSync, mkdtempSync, readdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { registerLibraryChannels } from './channels';
import { Library } from './library';

let home: string;
let userData: string;
let documents: string;
let desktop: ReturnType<typeof fakeShell>;
let library: Library;
let stopAll: () => Promise<void>;
const tracked: unknown[] = [];
const stopped: string[] = [];

const write = (...path: string[]) => {
  const file = join(...path);
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, 'x');
  return file;
};

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  tracked.length = 0;
  stopped.length = 0;
  home = mkdtempSync(join(tmpdir(), 'quorvan-channels-'));
  userData = join(home, 'data');
  documents = join(home, 'documents');
  mkdirSync(userData);
  mkdirSync(documents);
  desktop = fakeShell({ userData });
  // userData is read at each call, not when the mock is made, so a test can still move the data
  // folder after the channels are registered.
  vi.spyOn(desktop.shell.app, 'path').mockImplementation((name) => (name === 'userData' ? userData : join(home, name)));
  library = new Library(userData, desktop.shell.keychain, new Map<string, unknown>());
  stopAll = async () => {};
  registerLibraryChannels({
    shell: desktop.shell,
    library,
    getProjectRepo: () => library.repository,
    analyticsService: { trackEvent: (...event) => void tracked.push(event), captureError: () => {} },
    getAllowedRoots: () => [documents, userData],
    stopProjectWork: async (id) => void stopped.push(id),
    // The arrow looks stopAll up when it is called; passed directly, the function of this moment
    // would stay even after a test replaced it.
    stopWork: () => stopAll(),
  });
});
afterEach(() => {
  // Some tests never start the library, so closing must work on one that was not opened.
  library.closeDatabase();
  vi.restoreAllMocks();
});

it('refuses all requests about projects until the library is open', async () => {
  await expect(desktop.call('project:list')).rejects.toThrow('Database not initialized');
  library.start();
  expect(await desktop.call('project:list')).toEqual([]);
});

describe('projects', () => {
  beforeEach(() => library.start());

  it('are made from documents that the user picked, and announced', async () => {
    // No file is written here: the project is made from the path alone. The ending counts without
    // regard to case, so .PDF is tracked as pdf, and a name without one as unknown. The refused
    // path leaves no entry.
    const project = await desktop.call('project:create', 'Report', undefined, join(documents, 'Report.PDF'));
    expect(desktop.events).toEqual([['project:created', { project }]]);
    await desktop.call('project:create', 'Notes', undefined, join(documents, 'notes'));
    await expect(desktop.call('project:create', 'No', undefined, '/etc/passwd')).rejects.toThrow('outside allowed');
    expect(tracked).toEqual([
      ['project_created', { source_format: 'pdf' }],
      ['project_created', { source_format: 'unknown' }],
    ]);
    expect(await desktop.call('project:get', project.id)).toEqual({ project, pages: [], chapters: [], versions: [] });
    expect(await desktop.call('project:get', 'unknown')).toBeNull();
    expect(await desktop.call('project:addTag', project.id, 'urgent')).toEqual(['urgent']);
  });

  it('take their files with them, and no other file of a folder with their audio', async () => {
    const copy = write(userData, 'imports', 'report.pdf');
    const { id } = await desktop.call('project:create', 'Report', undefined, copy);
    write(userData, 'page-images', id, '1.jpg');
    const music = join(home, 'music');
    const [audio, song] = [write(music, 'chapter-1.mp3'), write(music, 'song.mp3')];
    // The letter is entered below as the audio of a chapter but lies outside output_dir, so it
    // must stay. The song lies inside but belongs to no chapter, so it stays as well.
    const letter = write(home, 'letter.txt');
    library.db.exec(`
      INSERT INTO project_versions (id, project_id, created_at, output_dir) VALUES ('v', '${id}', '', '${music}');
      INSERT INTO version_chapters (version_id, chapter_index, audio_path) VALUES ('v', 0, '${audio}'), ('v', 1, '${letter}')`);

    expect(await desktop.call('project:delete', id)).toBe(true);
    expect([copy, audio, song, letter].map(existsSync)).toEqual([false, false, true, true]);
    expect(readdirSync(join(userData, 'page-images'))).toEqual([]);
    for (const gone of [id, undefined as never]) expect(await desktop.call('project:delete', gone)).toBe(false);
    expect(stopped).toEqual([id]); // no id would stop the work on all projects, until the next start
  });

  it('leave nothing behind when their deletion is cut off, while all other images stay', async () => {
    const copy = write(userData, 'imports', 'report.pdf');
    const { id } = await desktop.call('project:create', 'Report', undefined, copy);
    // The folder set-aside belongs to no project. Its survival shows that the next start removes
    // what the deletion left, and not every folder without a project.
    const images = [write(userData, 'page-images', id, '1.jpg'), write(userData, 'page-images', 'set-aside', '1.jpg')];
    // Taken before the spy is set, as the mock would otherwise call itself.
    const { deleteProject } = library.repository;
    // The row is gone before the error comes, so the files are left for the next start to remove.
    vi.spyOn(library.repository, 'deleteProject').mockImplementation((projectId) => {
      deleteProject(projectId);
      throw new Error('killed');
    });
    await expect(desktop.call('project:delete', id)).rejects.toThrow('killed');
    library.closeDatabase();
    mkdirSync(join(userData, 'Quorvan.db.restored')); // stays, since it is no file, and must not keep the others
    library.start();
    expect([copy, ...images].map(existsSync)).toEqual([false, false, true]);
    expect(readdirSync(join(userData, 'page-images'))).toEqual(['set-aside']);
  });

  it('are deleted on a full disk, too: their files make the room for it', async () => {
    const { id } = await desktop.call('project:create', 'Report', undefined, join(documents, 'Report.PDF'));
    const image = write(userData, 'page-images', id, '1.jpg');
    const { deleteProject } = library.repository;
    // The database refuses while the page image exists, so the answer true is reached only if the
    // files go and the deletion runs after that.
    vi.spyOn(library.repository, 'deleteProject').mockImplementation((projectId) => {
      if (existsSync(image)) throw Object.assign(new Error('database or disk is full'), { code: 'SQLITE_FULL' });
      return deleteProject(projectId);
    });
    expect(await desktop.call('project:delete', id)).toBe(true);
    expect(library.repository.getProject(id)).toBeNull();
  });

  it('are answered with the thumbnails of their pages, or without', async () => {
    const { id } = await desktop.call('project:create', 'Scan', undefined, join(documents, 'scan.pdf'));
    library.repository.addPages(id, [{ pageNumber: 1, sourcePath: '/1.jpg', thumbnail: new Uint8Array([1]) }]);
    const [whole, quick] = [await desktop.call('project:get', id), await desktop.call('project:get', id, false)];
    expect(whole?.pages[0]?.thumbnailBase64).toBe('data:image/jpeg;base64,AQ==');
    expect(quick?.pages[0]).toMatchObject({ pageNumber: 1 });
    expect(quick?.pages[0]).not.toHaveProperty('thumbnailBase64');
  });

  it('are found in dropped folders in the order of their names, however these are linked', async () => {
    write(documents, 'page 10.pdf');
    write(documents, 'page 9.pdf');
    write(documents, 'deep', 'b.XLS');
    write(documents, '~$letter.docx');
    // This link leads back to the folder above it. Followed without a check, it would list the
    // same files again and again; the count of 5 below rules that out.
    symlinkSync(documents, join(documents, 'deep', 'up'));
    symlinkSync('/etc/hostname', join(documents, 'elsewhere.txt'));
    const { files, totalScanned } = await desktop.call('project:expandPaths', [documents, '/etc/passwd', '']);
    // Sorted by file name across folders, with numbers by value: 9 before 10. The link to a file
    // outside the allowed folders is listed but not supported. The forbidden path and the empty
    // one add nothing.
    expect(files.map(({ name, supported }) => [name, supported])).toEqual([
      ['~$letter.docx', false],
      ['b.XLS', false],
      ['elsewhere.txt', false],
      ['page 9.pdf', true],
      ['page 10.pdf', true],
    ]);
    expect(totalScanned).toBe(5);
    await expect(desktop.call('project:expandPaths', documents as never)).rejects.toThrow('must be a list');
  });
});

describe('a reset of all data', () => {
  // Turns the list of items into an object from id to status, so that expectations can name single
  // items whatever their order.
  const statuses = async () => {
    const result = await desktop.call('db:resetAllData');
    return { ...result, items: Object.fromEntries(result.items.map(({ id, status }) => [id, status])) };
  };
  // What a reset answers for a started library with no other files; the tests override the items
  // they change.
  const clean = {
    database: 'removed',
    backups: 'removed',
    'page-images': 'absent',
    imports: 'absent',
    'voice-samples': 'absent',
    settings: 'absent',
    logs: 'absent',
    'crash-reports': 'absent',
    'browser-storage': 'removed',
    'database-key': 'removed',
  };

  it('leaves only empty folders', async () => {
    library.start();
    write(userData, 'Quorvan.db.corrupted-1-wal');
    write(userData, 'Quorvan-config.json.corrupted-1');
    write(userData, 'Quorvan-config-spare.json.corrupted-1');
    write(userData, 'api-keys.secret');
    write(userData, 'logs', 'main.log');
    write(userData, 'page-images', 'p', '1.jpg');
    write(userData, 'window', 'Preferences');
    const result = await statuses();
    expect(result).toMatchObject({
      success: true,
      unrecognised: [],
      items: { ...clean, 'page-images': 'removed', settings: 'removed', logs: 'removed' },
    });
    await expect(desktop.call('db:initializeAfterRecovery')).rejects.toThrow('Start it again');
    expect(readdirSync(userData)).toEqual(['logs', 'window']);
    expect(readdirSync(join(userData, 'logs'))).toEqual([]);
  });

  it('tells of what would not go, and keeps the key as long as it opens something', async () => {
    library.start();
    stopAll = async () => {
      throw new Error('a preprocess worker did not stop');
    };
    // Fails only once, so that afterEach can close the database for real.
    vi.spyOn(library, 'closeDatabase').mockImplementationOnce(() => {
      throw new Error('busy');
    });
    write(userData, 'diary.txt');
    const result = await statuses();
    // One failure does not hold up the rest: the backups still go. The key is skipped, since the
    // database that stayed can be opened only with it.
    expect(result).toMatchObject({
      success: false,
      unrecognised: ['diary.txt'],
      items: { ...clean, database: 'failed', 'page-images': 'failed', 'database-key': 'skipped' },
    });
    expect(existsSync(join(userData, 'db.key'))).toBe(true);
  });

  it('touches nothing when the data folder is not safe', async () => {
    library.start();
    // The data folder is now the one that holds the documents as well; the reset refuses it as a
    // whole and lists no items.
    userData = home;
    expect(await desktop.call('db:resetAllData')).toMatchObject({
      success: false,
      items: [],
      fatal: { code: 'EREFUSED' },
    });
    expect(readdirSync(home).sort()).toEqual(['data', 'documents']);
  });
});

it('refuses names that are no backup', async () => {
  // The last name stays inside the folder, so resolveBackupPath alone would accept it; it is
  // refused as well. The library is not started here.
  for (const name of ['../Quorvan.db', 'a/b.db', 'notes.txt']) {
    await expect(desktop.call('db:restoreFromBackup', name)).rejects.toThrow('not the name of a backup');
  }
});
