/*
 * Deletes the user's data from the data folder step by step and reports on each kind of thing.
 * Work is stopped and the database closed first, then files are removed through `Item`, which
 * collects counts and failures. A failed step is recorded and the others still run. The database
 * key goes last, and only when the database and the backups are gone. The folder is then listed
 * again to name what is left.
 */
import { readdirSync } from 'node:fs';
import type { RemovalFailure, ResetItem, ResetResult } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import {
  API_KEYS_SECRET_FILE,
  CRASH_DUMPS_FOLDER,
  DATABASE_FILE,
  databaseFiles,
  IMPORTS_FOLDER,
  isRecognised,
  KEY_FILE,
  LOGS_FOLDER,
  PAGE_IMAGES_FOLDER,
  SETTINGS_FILE,
  SPARE_SETTINGS_FILE,
  setAsideDatabasePattern,
  setAsideSettingsPattern,
  unfinishedPattern,
} from '../shared/user-data';
import { codeOf, resolveDataRoot, safeRemoveWithin } from './safe-remove';

export interface ResetOptions {
  readonly userDataDir: string;
  readonly homeDir: string;
  /**
   * May throw. The reset then goes on, but reports the database as failed and keeps the key.
   */
  readonly closeDatabase: () => void;
  /** Ends everything that may still write into the data folder. Rejects when something would not end. */
  readonly stopWork: () => Promise<void>;
  readonly clearBrowserStorage: () => Promise<void>;
}

/**
 * Removes all that Quorvan keeps of the user, and reports on each thing. It never throws, and it reopens nothing:
 * the application has to start again afterwards.
 */
export async function resetAllUserData(options: ResetOptions): Promise<ResetResult> {
  const { userDataDir } = options;
  let root: string;
  try {
    root = resolveDataRoot(userDataDir, options.homeDir);
  } catch (error) {
    // Without a valid root nothing has been stopped, closed or removed yet, so the item list is
    // empty.
    return { success: false, userDataDir, items: [], unrecognised: [], fatal: { code: codeOf(error) } };
  }

  // Comes before closing, so that running work doesn't lose its connection halfway or write new
  // files behind the removal.
  const stopped = await succeeds(options.stopWork);
  const closed = await succeeds(options.closeDatabase);
  // Listed once before the removals, because set-aside and unfinished files are known only by the
  // pattern of their names.
  const found = listNames(root);
  const matching = (pattern: RegExp) => found.names.filter((name) => pattern.test(name));

  const backups = new Item(root, 'backups', 'data').remove('backups');
  const pageImages = new Item(root, 'page-images', 'data').remove(PAGE_IMAGES_FOLDER);
  // The images were removed all the same, but work that still runs may draw new ones, so the item
  // can't count as done.
  if (!stopped) pageImages.fail(PAGE_IMAGES_FOLDER, 'ESTOP');
  const imports = new Item(root, 'imports', 'data').remove(IMPORTS_FOLDER);
  const voiceSamples = new Item(root, 'voice-samples', 'data').remove('voice-samples');
  // Last of the data: as long as projects are still listed, nobody takes a reset that was cut off for a whole one.
  const database = new Item(root, 'database', 'data');
  database.remove(...databaseFiles, ...matching(setAsideDatabasePattern), ...matching(unfinishedPattern));
  // With no listing the patterns matched nothing, so set-aside databases may remain. The failure
  // also keeps the key.
  if (found.error) database.fail('.', found.error);
  // Added only when no other failure is there, since one is enough to mark the item.
  if (!closed && !database.failed) database.fail(DATABASE_FILE, 'ECLOSE');

  const settings = new Item(root, 'settings', 'settings').remove(SETTINGS_FILE);
  if (!settings.failed)
    settings.remove(SPARE_SETTINGS_FILE, API_KEYS_SECRET_FILE, ...matching(setAsideSettingsPattern));

  const logs = new Item(root, 'logs', 'logs').empty(LOGS_FOLDER);
  const crashReports = new Item(root, 'crash-reports', 'logs').empty('crash-reports', CRASH_DUMPS_FOLDER);

  const browser = new Item(root, 'browser-storage', 'settings');
  // Browser storage has no file count, so this flag is what makes the report say 'removed' instead
  // of 'absent'.
  if (await succeeds(options.clearBrowserStorage)) browser.existed = true;
  else browser.fail('browser-storage', 'ECLEAR');

  const items = [database, backups, pageImages, imports, voiceSamples, settings, logs, crashReports, browser].map(
    (item) => item.report(),
  );
  // Whatever is left of the database or the backups needs the key to be opened. A kept key is
  // 'skipped', which also makes the whole reset unsuccessful.
  items.push(closed && !database.failed && !backups.failed ? removeKey(root) : keptKey);

  const left = listNames(root);
  // Unrecognised names are reported but don't affect success.
  return {
    success: !left.error && items.every(({ status }) => status === 'removed' || status === 'absent'),
    userDataDir,
    items,
    unrecognised: left.names.filter((name) => !isRecognised(name)),
    ...(left.error && { listingError: left.error }),
  };
}

const removeKey = (root: string): ResetItem => new Item(root, 'database-key', 'key').remove(KEY_FILE).report();

const keptKey: ResetItem = {
  id: 'database-key',
  category: 'key',
  status: 'skipped',
  files: 0,
  failures: [],
  reason: 'The key was kept because the database that it opens is still there',
};

/** One thing that a reset removes, and what became of it. */
class Item {
  readonly #root: string;
  readonly #id: ResetItem['id'];
  readonly #category: ResetItem['category'];
  readonly #failures: RemovalFailure[] = [];
  #files = 0;
  /**
   * Open to the outside because browser storage is cleared without `remove`.
   */
  existed = false;

  constructor(root: string, id: ResetItem['id'], category: ResetItem['category']) {
    this.#root = root;
    this.#id = id;
    this.#category = category;
  }

  get failed(): boolean {
    return this.#failures.length > 0;
  }

  remove(...paths: readonly string[]): this {
    return this.#remove(paths, false);
  }

  /** Removes what folders hold and keeps the folders. */
  empty(...folders: readonly string[]): this {
    return this.#remove(folders, true);
  }

  fail(path: string, code: string): void {
    this.#failures.push({ path, code });
  }

  /**
   * A failure outweighs the rest: with three files removed and one refused, the status is 'failed'
   * and the count still 3.
   */
  report(): ResetItem {
    const removed = this.existed || this.#files > 0 ? 'removed' : 'absent';
    return {
      id: this.#id,
      category: this.#category,
      status: this.failed ? 'failed' : removed,
      files: this.#files,
      failures: this.#failures,
    };
  }

  /**
   * Goes on after a path that failed. Results add up over several calls on the same item.
   */
  #remove(paths: readonly string[], contentsOnly: boolean): this {
    for (const path of paths) {
      const removal = safeRemoveWithin(this.#root, path, { contentsOnly });
      this.existed ||= removal.existed;
      this.#files += removal.files;
      this.#failures.push(...removal.failures);
    }
    return this;
  }
}

/**
 * Awaiting inside the try catches a synchronous throw as well as a rejected promise.
 */
async function succeeds(step: () => void | Promise<void>): Promise<boolean> {
  try {
    await step();
    return true;
  } catch (error) {
    logEvent('library.step.failed', { step: 'reset step' }, error);
    return false;
  }
}

/**
 * On failure the names are empty too, so callers must look at the error before taking the folder
 * for empty.
 */
function listNames(folder: string): { readonly names: readonly string[]; readonly error?: string } {
  try {
    return { names: readdirSync(folder) };
  } catch (error) {
    return { names: [], error: codeOf(error) };
  }
}
