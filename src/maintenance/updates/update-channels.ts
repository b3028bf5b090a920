import type { Shell } from '../../desktop/shell';
import { checkRateLimit, rateLimits, tooManyRequests } from '../../shared/rate-limits';
import type { AutoUpdater } from './auto-updater';

/** Lets the window look for a new version and install it. */
export function registerUpdateHandlers(shell: Shell, updater: AutoUpdater): void {
  shell.handle('updates:check', () =>
    checkRateLimit('updates:check', rateLimits.apiKeyTest)
      ? updater.check()
      : { updateAvailable: false, error: tooManyRequests },
  );
  shell.handle('updates:install', () => updater.install());
  shell.handle('updates:toggle', (_sender, enabled) => {
    updater.toggle(enabled === true);
    return { enabled: enabled === true };
  });
}
