import type { Shell } from '../desktop/shell';
import { speak } from '../desktop/texts';
import { isRecord } from '../shared/is-record';
import { assertPathWithinRoots } from '../shared/node/guards';
import type { ApiKeys } from './api-keys';
import { isConfigKeyAllowed, legacySecrets } from './config-keys';
import type { Settings } from './settings-file';
import { validateConfigValue } from './validate-config-value';

/** Stands for a secret that is stored. */
const secretMask = '••••••••';

/** Answers the window's questions about settings, each within the lists of config-keys.ts. */
export function registerConfigHandlers(
  shell: Shell,
  store: Settings,
  keys: ApiKeys,
  getAllowedRoots: () => readonly string[],
): void {
  const check = (key: unknown, operation: Parameters<typeof isConfigKeyAllowed>[1]) => {
    if (typeof key !== 'string' || key === '') throw new Error('Invalid config key');
    if (!isConfigKeyAllowed(key, operation)) throw new Error('This setting can not be reached from the window');
  };
  const maskOf = (service: string) => (keys.hasApiKey(service) ? secretMask : null);

  shell.handle('config:get', (_sender, key) => {
    check(key, 'read');
    const service = legacySecrets[key];
    return service ? maskOf(service) : store.get(key);
  });

  shell.handle('config:set', (_sender, key, value) => {
    check(key, 'write');
    const service = legacySecrets[key];
    if (!service) {
      validateConfigValue(key, value);
      // What lies in this folder may be read by the window, so it must be one that the user chose, or "" for the usual.
      if (key === 'outputDirectory' && value !== '') assertPathWithinRoots(value as string, getAllowedRoots());
      store.set(key, value);
      if (key === 'ui.language') speak(String(value));
      return true as const;
    }
    if (typeof (value ?? '') !== 'string') throw new Error('Legacy secret value must be a string');
    const secret = String(value ?? '').trim();
    if (secret) keys.storeApiKey(service, secret);
    else keys.deleteApiKey(service);
    store.delete(key);
    return true as const;
  });

  shell.handle('config:delete', (_sender, key) => {
    check(key, 'delete');
    const service = legacySecrets[key];
    if (service) keys.deleteApiKey(service);
    store.delete(key);
    return true as const;
  });

  shell.handle('config:getAll', () => {
    const all = getAllConfig(store);
    for (const [key, service] of Object.entries(legacySecrets)) {
      const mask = maskOf(service);
      if (mask) all[key] = mask;
      else delete all[key];
    }
    return all;
  });

  shell.handle('config:getLocale', () => shell.app.locale());
}

/** Every setting that the window may read, under its dotted key. A group of settings stands there as a whole, too. */
function getAllConfig(store: Settings): Record<string, unknown> {
  const found: Record<string, unknown> = {};
  const collect = (tree: Readonly<Record<string, unknown>>, path: string) => {
    for (const [name, value] of Object.entries(tree)) {
      const key = path + name;
      if (isConfigKeyAllowed(key, 'read')) found[key] = value;
      if (isRecord(value)) collect(value, `${key}.`);
    }
  };
  collect(store.all(), '');
  return found;
}
