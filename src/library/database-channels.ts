/*
 * Connects requests from the user interface to the library and the shell. Most handlers pass the
 * call on and return its answer. Restoring a backup and resetting all data go through
 * `handleLimited`, each under a named limit. A reset is also logged, item by item, once it has
 * ended.
 */
import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import type { ResetResult } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import type { Library } from './library';
import { type ResetOptions, resetAllUserData } from './reset-all-data';

export interface DatabaseChannelServices extends Pick<ResetOptions, 'stopWork'> {
  readonly shell: Shell;
  readonly library: Library;
}

/** The health of the library, its backups, and the reset of everything. */
export function registerDatabaseHandlers(services: DatabaseChannelServices): void {
  const { shell, library } = services;

  shell.handle('db:getInitialHealthStatus', () => library.initialHealth);
  shell.handle('db:initializeAfterRecovery', () => {
    library.initializeAfterRecovery();
    return true as const;
  });
  shell.handle('db:getLastMigrationInfo', () => library.getLastMigrationInfo());
  shell.handle('db:listBackups', () => library.listBackups());
  shell.handle('db:checkHealth', () => library.checkHealth());

  handleLimited(shell, 'db:restoreFromBackup', { limit: 'projectCrud' }, (_, name) => {
    // The name arrives unchecked from the sender. The pattern has no place for a slash or
    // backslash, so `library-1.db` passes and `../library.db` throws before the library sees it.
    if (typeof name !== 'string' || !/^[\w.-]+\.db$/.test(name)) throw new Error('This is not the name of a backup');
    return library.restoreFromBackup(name);
  });

  handleLimited(shell, 'db:resetAllData', { limit: 'apiKeyTest' }, async () => {
    // Closing, stopping and clearing are handed over as functions, so `resetAllUserData` decides
    // when each one runs.
    const result = await resetAllUserData({
      userDataDir: shell.app.path('userData'),
      homeDir: shell.app.path('home'),
      closeDatabase: () => library.closeDatabase(true),
      stopWork: services.stopWork,
      clearBrowserStorage: () => shell.clearBrowserData(),
    });
    logReset(result);
    return result;
  });

  shell.handle('app:openUserDataFolder', async () => {
    // A non-empty answer is the error text; an empty one counts as success.
    const error = await shell.openFolder(shell.app.path('userData'));
    return error ? { success: false, error } : { success: true };
  });

  shell.handle('app:relaunch', () => {
    // Closing comes first because `exit` ends this process, and the file should be released by
    // then.
    library.closeDatabase();
    shell.app.relaunch();
    shell.app.exit(0);
  });
}

/**
 * A fatal reason is logged alone, without the items.
 */
function logReset({ success, items, fatal }: ResetResult): void {
  if (fatal) {
    logEvent('library.reset.refused', fatal);
    return;
  }
  // An item `a` with status `s`, 3 files and 1 failure becomes `a=s(3,1 failed)`, and without
  // failures `a=s(3)`. Failures are only counted, so their details stay out of the log.
  const parts = items.map(({ id, status, files, failures }) => {
    const failed = failures.length > 0 ? `,${failures.length} failed` : '';
    return `${id}=${status}(${files}${failed})`;
  });
  logEvent('library.reset', { outcome: success ? 'complete' : 'incomplete', items: parts.join(' ') });
}
