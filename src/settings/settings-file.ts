import { existsSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { deleteProperty, escapePath, getProperty, parsePath, setProperty } from 'dot-prop';
import { writeFileAtomic } from '../desktop/write-file-atomic';
import { isRecord, parseRecord } from '../shared/is-record';
import { logEvent } from '../shared/logging/log-event';
import type { SettingsStore } from '../shared/services';
import { SETTINGS_FILE, SPARE_SETTINGS_FILE } from '../shared/user-data';

export interface Settings extends SettingsStore {
  /** Everything that is stored, as one tree. */
  all(): Readonly<Record<string, unknown>>;
  /** What went wrong with the stored settings. The user has to know. */
  readonly trouble?: 'damaged' | 'unreadable';
}

/**
 * The settings of a data folder. A file that can't be understood is moved aside; one that can't be read now is left
 * alone, and this run keeps its settings beside it until the next run that can read both.
 */
export function openSettings(folder: string): Settings {
  const file = join(folder, SETTINGS_FILE);
  const spare = join(folder, SPARE_SETTINGS_FILE);
  const state = prepare(file);
  if (state === 'unreadable') {
    prepare(spare);
    return { ...settingsIn(folder, SPARE_SETTINGS_FILE), trouble: state };
  }
  const settings = settingsIn(folder, SETTINGS_FILE);
  takeBack(settings, spare);
  return state === 'sound' ? settings : { ...settings, trouble: state };
}

/** Looks whether settings can be kept in a file. What it holds is moved aside when that is damaged. */
function prepare(path: string): 'sound' | 'damaged' | 'unreadable' {
  try {
    if (parseRecord(readFileSync(path, 'utf8'))) return 'sound';
    renameSync(path, `${path}.corrupted-${Date.now()}`);
    return 'damaged';
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ENOENT' ? 'sound' : 'unreadable';
  }
}

/** The file is read anew each time, so that it alone says what the settings are. */
function settingsIn(folder: string, name: string): Settings {
  const file = join(folder, name);
  const all = () => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});
  const change = (key: string, apply: (tree: Record<string, unknown>) => void) => {
    // The path of a key that would reach past the settings into every object of the program is empty.
    if (parsePath(key).length === 0) throw new Error('Invalid config key');
    try {
      const tree = all();
      apply(tree);
      writeFileAtomic(file, JSON.stringify(tree, null, 2));
    } catch (cause) {
      throw new Error(
        `Your settings could not be saved. Make the folder ${folder} writable and free some disk space, then try again.`,
        { cause },
      );
    }
  };
  return {
    get: (key) => getProperty(all(), key),
    set: (key, value) => change(key, (tree) => setProperty(tree, key, value)),
    delete: (key) => change(key, (tree) => deleteProperty(tree, key)),
    all,
  };
}

/** Puts what an earlier run had to keep in the spare file where it belongs. */
function takeBack(settings: Settings, spare: string): void {
  try {
    const kept = parseRecord(readFileSync(spare, 'utf8')) ?? {};
    for (const [key, value] of leaves(kept)) settings.set(key, value);
    rmSync(spare);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT')
      logEvent('settings.step.failed', { step: 'taking back settings' }, error);
  }
}

const leaves = (tree: object, path = ''): [key: string, value: unknown][] =>
  Object.entries(tree).flatMap(([name, value]) => {
    const key = path + escapePath(name);
    return isRecord(value) ? leaves(value, `${key}.`) : [[key, value]];
  });
