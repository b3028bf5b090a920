/*
 * Connects the window's update channels to the updater, with a rate limit on the check alone.
 */
import { handleLimited } from '../../desktop/handle-limited';
import type { Shell } from '../../desktop/shell';
import { tryAgainLater } from '../../shared/rate-limits';
import type { AutoUpdater } from './auto-updater';

/** Lets the window look for a new version and install it. */
export function registerUpdateHandlers(shell: Shell, updater: AutoUpdater): void {
  const refuse = () => ({ updateAvailable: false, error: tryAgainLater });
  handleLimited(shell, 'updates:check', { limit: 'apiKeyTest', refuse }, () => updater.check());
  shell.handle('updates:install', () => updater.install());
  shell.handle('updates:toggle', (_sender, enabled) => {
    // Only the value true switches the search on. Anything else, even 1 or "true", switches it
    // off, and the answer says which.
    updater.toggle(enabled === true);
    return { enabled: enabled === true };
  });
}
