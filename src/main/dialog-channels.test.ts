/*
 * Exercises the dialog, drop and copy handlers together with the real allowed roots, on a fake
 * shell and real temporary files. Each test gets a new shell, new roots and a new folder outside
 * the data folder, so no grant carries over. A test sets the dialog answers or drops a path, calls
 * a channel as the window would, and then looks at the roots or at the copied file.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { assertPathWithinRoots } from '../shared/node/guards';
import { type AllowedRoots, createAllowedRoots } from './allowed-roots';
import { registerDialogHandlers } from './dialog-channels';

let desktop: ReturnType<typeof fakeShell>;
let roots: AllowedRoots;
let outside: string;

beforeEach(() => {
  desktop = fakeShell();
  roots = createAllowedRoots(desktop.shell, new Map<string, unknown>([['outputDirectory', '/books']]));
  registerDialogHandlers(desktop.shell, roots);
  outside = mkdtempSync(join(tmpdir(), 'quorvan-outside-'));
  mkdirSync(join(outside, 'sub'));
  for (const name of ['a.b.txt', 'plain', 'sub/c.txt']) writeFileSync(join(outside, name), name);
});

/**
 * Turns a refusal into its message, so that tests compare a copied path and an error text in the
 * same way.
 */
const outcome = (answer: Promise<unknown>) => answer.catch((error) => error.message);
const copy = (...args: [string, string?]) => outcome(desktop.call('file:copyToInternal', ...args));

it('allows the folders of Quorvan and the user, and what the user picks', async () => {
  const before = roots.getAllowedRoots();
  const { path } = desktop.shell.app;
  expect(before).toEqual(expect.arrayContaining(['/books', path('temp'), path('downloads')]));
  for (const closed of ['/', path('home'), join(path('home'), '.ssh')]) expect(before).not.toContain(closed);

  desktop.answers.open = [join(outside, 'plain')];
  expect(await desktop.call('dialog:openFile')).toBe(join(outside, 'plain'));
  expect(await desktop.call('dialog:openFile', { multiple: true })).toEqual([join(outside, 'plain')]);
  desktop.answers.save = join(outside, 'new.txt');
  expect(await desktop.call('dialog:saveFile')).toBe(join(outside, 'new.txt'));
  // Grants come last, in the order they were made. The first file was picked twice but is listed
  // once, since the roots keep grants in a set.
  expect(roots.getAllowedRoots()).toEqual([...before, join(outside, 'plain'), join(outside, 'new.txt')]);
});

it('grants nothing when a dialog is cancelled', async () => {
  const before = roots.getAllowedRoots();
  const { call } = desktop;
  expect([await call('dialog:openFile'), await call('dialog:openDirectory'), await call('dialog:saveFile')]).toEqual([
    null,
    null,
    null,
  ]);
  expect(roots.getAllowedRoots()).toEqual(before);
});

it('grants what is dropped: a folder with all in it, but for copies only the files directly there', async () => {
  await desktop.drop(outside);
  expect(assertPathWithinRoots(join(outside, 'sub/c.txt'), roots.getAllowedRoots())).toBe(join(outside, 'sub/c.txt'));
  // A copy needs the file itself or its direct parent among the grants. The parent of `sub/c.txt`
  // is `sub`, which nobody dropped, so it is false here although the check above lets the window
  // name it.
  expect([roots.isGrantedPath(join(outside, 'plain')), roots.isGrantedPath(join(outside, 'sub/c.txt'))]).toEqual([
    true,
    false,
  ]);
});

it('keeps the keys in the data folder closed, and the home folder, whatever folder is allowed', () => {
  const { path } = desktop.shell.app;
  const data = path('userData');
  const isAllowed = (file: string) => {
    try {
      return Boolean(assertPathWithinRoots(file, roots.getAllowedRoots()));
    } catch {
      return false;
    }
  };
  // Grants the folder around the data folder: the closed entry for the data folder must still win
  // over it, while imports and page images, which lie deeper, stay open.
  roots.registerGrantedPaths(dirname(data), 'dir');
  expect([join(data, 'db.key'), join(data, 'imports/a.txt'), join(data, 'page-images/p/1.jpg')].map(isAllowed)).toEqual(
    [false, true, true],
  );
  // So Linux names a folder that is switched off. The home folder may be a link itself.
  const home = join(outside, 'home');
  symlinkSync(mkdtempSync(join(tmpdir(), 'quorvan-real-home-')), home);
  // `temp` is narrowed to `outside` because the real home lies in the system's temp folder and
  // would be allowed through that. The slash after `home` checks that paths are compared once
  // resolved, not as text.
  const named: Record<string, string> = { home, music: `${home}/`, temp: outside };
  // Must come before `createAllowedRoots`, which takes `path` out of the app when it is called.
  // The fallback is the function from before the spy, so it doesn't call itself.
  vi.spyOn(desktop.shell.app, 'path').mockImplementation((name) => named[name] ?? path(name));
  roots = createAllowedRoots(desktop.shell, new Map<string, unknown>());
  expect([isAllowed(join(home, 'Documents/a.txt')), isAllowed(join(home, '.ssh/id_rsa'))]).toEqual([true, false]);
});

it('follows links: out of a folder that was dropped they lead nowhere, and to a file that was picked they do', async () => {
  const secret = join(mkdtempSync(join(tmpdir(), 'quorvan-secret-')), 'secret.txt');
  writeFileSync(secret, 'secret');
  const link = join(outside, 'link.txt');
  symlinkSync(secret, link);
  roots.registerGrantedPaths(outside, 'dir');
  // The link lies in the folder but its target doesn't, and the target is what counts.
  expect(() => assertPathWithinRoots(link, [outside])).toThrow('outside allowed');
  expect(await copy(link)).toMatch('not picked');
  // Picking the link itself stores the path of its target, so the same copy now passes.
  roots.registerGrantedPaths(link);
  expect(readFileSync((await copy(link)) as string, 'utf8')).toBe('secret');
});

it('copies a picked file into the data folder', async () => {
  const inside = join(desktop.shell.app.path('userData'), 'own.txt');
  writeFileSync(inside, '');
  // Lying in the data folder is not enough for a copy: only a grant counts.
  expect(await copy(inside)).toMatch('not picked');
  expect(await copy(join(outside, 'plain'))).toMatch('not picked');

  roots.registerGrantedPaths(outside, 'dir');
  const copied = (await copy(join(outside, 'a.b.txt'))) as string;
  expect(dirname(copied)).toBe(join(desktop.shell.app.path('userData'), 'imports'));
  expect(basename(copied)).toMatch(/^[\da-f-]{36}\.txt$/);
  expect(readFileSync(copied, 'utf8')).toBe('a.b.txt');
  // A name without a dot is its own last part, so `plain` becomes the ending of the copy.
  expect(await copy(join(outside, 'plain'), 'other')).toMatch(/[/\\]other[/\\][\da-f-]{36}\.plain$/);

  expect(await copy('')).toBe('Invalid source path');
  // The parent folder is granted, so this and the next case get past the grant check and fail at
  // the look at the disk.
  expect(await copy(join(outside, 'gone'))).toMatch('does not exist');
  expect(await copy(join(outside, 'sub'))).toBe('This is not a file');
  // The default folder stands in only for a missing argument, so an empty name reaches the check
  // and is refused.
  for (const folder of ['', '.', '..', 'a/b', 'a\\b']) {
    expect(await copy(join(outside, 'plain'), folder)).toBe('Invalid folder name');
  }
  expect(existsSync(join(desktop.shell.app.path('userData'), '..', 'plain'))).toBe(false);
});
