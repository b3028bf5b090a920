import type { Shell, ShellWindow } from '../desktop/shell';
import type { ApiKeys } from './api-keys';
import { registerAppHandlers } from './app-channels';
import { registerOpenRouterHandlers } from './cloud-model-channels';
import { registerConfigHandlers } from './config-channels';
import { registerApiKeyTestHandlers, registerSecureKeyHandlers } from './key-channels';
import { registerUserHandlers } from './profile-channels';
import type { Settings } from './settings-file';
import { registerThemeHandlers } from './theme';

export interface SettingsDependencies {
  readonly shell: Shell;
  readonly store: Settings;
  readonly apiKeys: ApiKeys;
  getMainWindow(): ShellWindow | undefined;
}

/** Answers everything that the window asks about settings, keys, the user, the application and the cloud router. */
export function registerSettingsChannels({ shell, store, apiKeys, getMainWindow }: SettingsDependencies): void {
  registerConfigHandlers(shell, store, apiKeys);
  registerSecureKeyHandlers(shell, apiKeys);
  registerApiKeyTestHandlers(shell, apiKeys);
  registerUserHandlers(shell, store);
  registerAppHandlers(shell);
  registerOpenRouterHandlers(shell, store, apiKeys);
  registerThemeHandlers(shell, store, getMainWindow);
}
