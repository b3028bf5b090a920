import type { Shell } from '../desktop/shell';
import type { SettingsStore } from '../shared/services';
import { isTestRun } from './run-mode';

/** Makes the function that tells of completed work, unless the user has switched that off. */
export const completionNotifier =
  (shell: Shell, store: SettingsStore) =>
  (title: string, body: string): void => {
    if (isTestRun() || store.get('notifications.completionEnabled') === false) return;
    shell.notify(title, body);
    shell.setBadge(1);
  };
