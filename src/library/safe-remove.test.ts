/*
 * Checks removal against real files and links in a fresh temporary folder, with nothing mocked.
 * Before each test a data folder with one import and a folder beside it with one letter are
 * written; many tests then end by looking whether the letter is still there. The first group
 * settles which folder may serve as `root`, the second removes paths below such a root, and the
 * third does the same through `removeProjectFiles`. Expected file counts rest on the single import
 * that the setup writes.
 */
import { existsSync, mkdirSync, mkdtempSync, readdirSync, realpathSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, describe, expect, it } from 'vitest';
import { removeProjectFiles } from './remove-project-files';
import { resolveDataRoot, safeRemoveWithin } from './safe-remove';

/**
 * All three are set anew before each test, so they hold nothing yet while the `describe` bodies
 * run. `outside` lies beside `root` under the same `home`, which puts it within reach of
 * `../letters`.
 */
let home: string;
let root: string;
let outside: string;

/**
 * Makes the folders on the way as well, and returns the full path so that a test can pass it on as
 * a reference.
 */
const write = (...path: string[]) => {
  const file = join(...path);
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, 'x');
  return file;
};

beforeEach(() => {
  // The temporary folder may itself be reached through a link, as on macOS. `safeRemoveWithin`
  // needs a real path as its root, and the test of a linked data folder compares the result with
  // `root` letter by letter.
  home = realpathSync(mkdtempSync(join(tmpdir(), 'quorvan-remove-')));
  root = join(home, 'data');
  outside = join(home, 'letters');
  write(root, 'imports', 'a.pdf');
  write(outside, 'will.txt');
});

describe('the data folder', () => {
  // The folders are given as functions because this table is built before `beforeEach` has set
  // `home`; a plain value would be undefined here.
  it.each([
    ['a relative path', () => 'data', 'EREFUSED'],
    ['the root of a drive', () => '/', 'EUNSAFE_ROOT'],
    ['the home folder', () => home, 'EREFUSED'],
    ['a folder that is not there', () => join(home, 'missing'), 'ENOENT'],
    [
      'a link to a folder above the home folder',
      () => {
        // The link's own path lies inside the home folder and looks harmless. Only its real path,
        // the parent of `home`, contains the home folder, so this case fails if the check looks at
        // the unresolved path alone.
        symlinkSync(join(home, '..'), join(home, 'link'));
        return join(home, 'link');
      },
      'EREFUSED',
    ],
  ])('is refused when it is %s', (_, folder, code) => {
    // Only the code is compared, so the wording of the messages can change freely.
    expect(() => resolveDataRoot(folder(), home)).toThrow(expect.objectContaining({ code }));
  });

  it('may be a link to a folder of its own', () => {
    symlinkSync(root, join(home, 'link'));
    // The real path comes back, not the link, since removals compare what they find with the real
    // root.
    expect(resolveDataRoot(join(home, 'link'), home)).toBe(root);
  });
});

describe('a removal', () => {
  it('deletes links and never follows them', () => {
    symlinkSync(outside, join(root, 'imports', 'folder'));
    symlinkSync(join(outside, 'will.txt'), join(root, 'imports', 'file'));
    // The three are `a.pdf` and the two links. The folder `imports` goes too but isn't counted, as
    // `files` covers files and links only.
    expect(safeRemoveWithin(root, 'imports')).toEqual({ existed: true, files: 3, failures: [] });
    expect(existsSync(join(root, 'imports'))).toBe(false);
    expect(readdirSync(outside)).toEqual(['will.txt']);
  });

  it('empties a folder that stays, but not one that a link leads to', () => {
    // With `contentsOnly` the folder's one file goes and the folder itself remains, which the next
    // line reads as an empty list.
    expect(safeRemoveWithin(root, 'imports', { contentsOnly: true }).files).toBe(1);
    expect(readdirSync(join(root, 'imports'))).toEqual([]);
    symlinkSync(outside, join(root, 'logs'));
    // The status is that of the link itself, which is no directory, so `contentsOnly` doesn't
    // apply and the link is removed like any other entry. Listing its contents instead would have
    // deleted the letter.
    safeRemoveWithin(root, 'logs', { contentsOnly: true });
    expect(readdirSync(outside)).toEqual(['will.txt']);
  });

  // Each of these is turned away by its form alone, before the disk is looked at: it is absolute
  // or has an empty, `.` or `..` segment. `imports//a.pdf` would lead to an existing file, yet its
  // empty middle segment is enough to refuse it.
  it.each(['', '.', '..', '../letters', 'imports/../../letters', '/etc', 'imports//a.pdf'])('refuses %j', (path) => {
    // `existed` is true although nothing was looked up, because false is kept for a target that is
    // known to be absent.
    expect(safeRemoveWithin(root, path)).toEqual({ existed: true, files: 0, failures: [{ path, code: 'EREFUSED' }] });
  });

  it('refuses to go through a link', () => {
    symlinkSync(outside, join(root, 'link'));
    // A link as the last segment is deleted, but one on the way to the target ends the removal.
    // The code `EUNSAFE` tells this apart from a path refused for its form.
    expect(safeRemoveWithin(root, 'link/will.txt').failures).toEqual([{ path: 'link/will.txt', code: 'EUNSAFE' }]);
    expect(readdirSync(outside)).toEqual(['will.txt']);
  });

  it('finds nothing where nothing is', () => {
    const absent = { existed: false, files: 0, failures: [] };
    // Here the folder on the way is missing, while in the last line the file itself is gone and
    // its folder still stands. Both give the same result, so removing something twice is no
    // failure.
    expect(safeRemoveWithin(root, 'missing/a')).toEqual(absent);
    expect(safeRemoveWithin(root, 'imports/a.pdf')).toMatchObject({ files: 1 });
    expect(safeRemoveWithin(root, 'imports/a.pdf')).toEqual(absent);
  });

  it('leaves a branch that is too deep, and takes what lies beside it', () => {
    // `imports` is at depth 0 and the folder named `0` at depth 1, so the folder `39` is at depth
    // 40, where the limit applies. 41 levels put one more folder and a file below that point.
    const deep = Array.from({ length: 41 }, (_, level) => `${level}`);
    write(root, 'imports', ...deep, 'deep.txt');
    const { files, failures } = safeRemoveWithin(root, 'imports');
    expect(files).toBe(1);
    // One failure is reported, for the folder `39`, with `/` as separator on every system. The
    // folders above it stay without failures of their own, because a folder is only removed when
    // nothing inside it failed.
    expect(failures).toEqual([{ path: ['imports', ...deep.slice(0, 40)].join('/'), code: 'EDEPTH' }]);
  });
});

describe('the files of a deleted project', () => {
  // By default no other project refers to anything. `otherReferences` is a function, so a test can
  // also let the lookup itself fail.
  const remove = (projectId: string, references: string[], otherReferences: () => string[] = () => []) =>
    removeProjectFiles({ userDataDir: root, homeDir: home, projectId, references, otherReferences });

  it('go, except for documents that lie elsewhere or that another project uses', () => {
    write(root, 'page-images', 'p1', '1.jpg');
    write(root, 'page-images', 'p2', '1.jpg');
    const shared = write(root, 'imports', 'shared.pdf');
    const own = join(root, 'imports', 'a.pdf');
    const letter = join(outside, 'will.txt');
    // `own` is listed twice but counted once, and the second mention is no failure. `shared` is
    // kept because the other project names it. The letter lies outside the data folder and appears
    // in no count and no failure.
    expect(remove('p1', [own, own, shared, letter], () => [shared])).toEqual({
      pageImageFiles: 1,
      importsRemoved: 1,
      importsShared: 1,
      failures: [],
    });
    expect(readdirSync(join(root, 'imports'))).toEqual(['shared.pdf']);
    // The folder `p1` is gone together with its image, and the one of the other project is
    // untouched.
    expect(readdirSync(join(root, 'page-images'))).toEqual(['p2']);
    expect(existsSync(letter)).toBe(true);
  });

  it('stay when it is not known who else uses them', () => {
    // A failed lookup counts as "in use": the document stays and is reported as shared, and the
    // error doesn't reach the caller.
    const result = remove('p1', [join(root, 'imports', 'a.pdf')], () => {
      throw new Error('closed');
    });
    expect(result).toMatchObject({ importsRemoved: 0, importsShared: 1 });
  });

  // The first two ids contain a separator and would lead to another folder than one directly below
  // `page-images`. The third is made of plain letters, so it is its length that gets it refused.
  it.each(['../p1', 'a/b', 'x'.repeat(129)])('are not looked for under the id %j', (projectId) => {
    // With no references given, the failure can only come from the page images. It names the
    // folder `page-images` and not the id.
    expect(remove(projectId, []).failures).toEqual([{ path: 'page-images', code: 'EREFUSED' }]);
  });
});
