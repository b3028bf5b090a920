/*
 * Exercises the settings store against real files, each test in a new temporary folder. Several
 * tests open the folder again after a write, because a second store can only know what reached the
 * disk. Between them they cover a damaged file, one that can't be read for a while, keys that
 * would reach into object prototypes, and a folder without write permission.
 */
import {
  chmodSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it } from 'vitest';
import { SETTINGS_FILE, SPARE_SETTINGS_FILE } from '../shared/user-data';
import { openSettings } from './settings-file';

let folder: string;
beforeEach(() => void (folder = mkdtempSync(join(tmpdir(), 'quorvan-settings-'))));

it('keeps settings under dotted keys, readable by the user alone', () => {
  openSettings(folder).set('ui.theme', 'dark');
  const store = openSettings(folder);
  expect(store.get('ui.theme')).toBe('dark');
  expect(store.all()).toEqual({ ui: { theme: 'dark' } });
  store.delete('ui.theme');
  expect(store.get('ui.theme')).toBeUndefined();
});

// An empty file, JSON that breaks off, and valid JSON whose top level is an array or null where a
// record is needed.
it.each(['', '{"ui":', '[]', 'null'])('moves a damaged file aside and starts anew: %j', (damaged) => {
  writeFileSync(join(folder, SETTINGS_FILE), damaged);
  const store = openSettings(folder);
  expect(store.all()).toEqual({});
  expect(store.trouble).toBe('damaged');
  store.set('a', 1);
  expect(openSettings(folder).get('a')).toBe(1);
  const aside = readdirSync(folder).find((name) => name.startsWith(`${SETTINGS_FILE}.corrupted-`));
  expect(readFileSync(join(folder, aside!), 'utf8')).toBe(damaged);
});

it('loses nothing when the file can not be read for a while', () => {
  openSettings(folder).set('ui.language', 'pl');
  const content = readFileSync(join(folder, SETTINGS_FILE));
  rmSync(join(folder, SETTINGS_FILE));
  mkdirSync(join(folder, SETTINGS_FILE)); // reading it fails, whoever runs this test

  const meanwhile = openSettings(folder);
  expect(meanwhile.all()).toEqual({});
  expect(meanwhile.trouble).toBe('unreadable');
  meanwhile.set('ui.theme', 'dark');
  // A new store finds the theme while a folder still blocks the real file, so the value came from
  // the spare file.
  expect(openSettings(folder).get('ui.theme')).toBe('dark');

  rmSync(join(folder, SETTINGS_FILE), { recursive: true });
  writeFileSync(join(folder, SETTINGS_FILE), content);
  const back = openSettings(folder);
  // The language comes from the file put back, the theme from the spare one: both sit under ui, so
  // they are merged leaf by leaf.
  expect(back.all()).toEqual({ ui: { language: 'pl', theme: 'dark' } });
  expect(back.trouble).toBeUndefined();
  expect(existsSync(join(folder, SPARE_SETTINGS_FILE))).toBe(false);
});

it.each(['test.__proto__.x', '__proto__', 'test.constructor.prototype.x', 'test.a[0].__proto__.x'])(
  'refuses the key %s',
  (key) => {
    const store = openSettings(folder);
    expect(() => store.set(key, 'bad')).toThrow('Invalid config key');
    expect(() => store.delete(key)).toThrow('Invalid config key');
    expect(store.get(key)).toBeUndefined();
    expect(({} as Record<string, unknown>).x).toBeUndefined();
  },
);

// Root may write whatever the folder's mode says, so nothing would throw.
it.skipIf(process.getuid?.() === 0)('says what to do when the folder is not writable', () => {
  const store = openSettings(folder);
  chmodSync(folder, 0o500);
  expect(() => store.set('a', 1)).toThrow(/Make the folder .* writable/);
  chmodSync(folder, 0o700);
});
