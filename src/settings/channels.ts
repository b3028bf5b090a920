/*
 * Joins the channel groups of the settings into one registration. The caller hands over one shell,
 * store and set of keys, and these same objects go to each group, so a key stored by one is seen
 * by the others.
 */
import type { Shell } from '../desktop/shell';
import type { ApiKeys } from './api-keys';
import { registerAppHandlers } from './app-channels';
import { registerOpenRouterHandlers } from './cloud-model-channels';
import { registerConfigHandlers } from './config-channels';
import { registerApiKeyTestHandlers, registerSecureKeyHandlers } from './key-channels';
import { registerUserHandlers } from './profile-channels';
import type { Settings } from './settings-file';
import { registerThemeHandlers } from './theme';

interface SettingsDependencies {
  readonly shell: Shell;
  readonly store: Settings;
  readonly apiKeys: ApiKeys;
  /**
   * Passed on as a function and asked at each check of an output directory, so the answer may
   * change while the program runs. It is handed over detached from its object and must not rely on
   * "this".
   */
  getAllowedRoots(): readonly string[];
}

/** Answers everything that the window asks about settings, keys, the user, the application and the cloud router. */
export function registerSettingsChannels(deps: SettingsDependencies): void {
  const { shell, store, apiKeys } = deps;
  registerConfigHandlers(shell, store, apiKeys, deps.getAllowedRoots);
  registerSecureKeyHandlers(shell, apiKeys);
  registerApiKeyTestHandlers(shell, apiKeys);
  registerUserHandlers(shell, store);
  registerAppHandlers(shell);
  registerOpenRouterHandlers(shell, store, apiKeys);
  registerThemeHandlers(shell, store);
}
