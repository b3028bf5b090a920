import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { seal, unseal } from '../desktop/seal';
import type { Keychain } from '../desktop/shell';
import { writeFileAtomic } from '../desktop/write-file-atomic';
import type { StoredKey } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import type { SettingsStore } from '../shared/services';
import { API_KEYS_SECRET_FILE } from '../shared/user-data';

const services = ['openrouter', 'audiobookshelf', 'plex', 'calibre'];

/** Throws for a service that Quorvan keeps no key of. */
export function assertApiKeyService(service: string): void {
  if (!services.includes(service) && !/^test[a-z\d_-]+$/i.test(service)) throw new Error('Unknown API key service');
}

const nameOf = (service: string) => `apiKeys.${service}`;

/** Marks a key that the secret file protects, since the system had no keychain. */
const mark = 'sealed:';

export type ApiKeys = ReturnType<typeof createApiKeys>;

/** The API keys of outside services. They lie in the settings, encrypted. */
export function createApiKeys(store: SettingsStore, keychain: Keychain, folder: string) {
  const stored = (service: string) => {
    const value = store.get(nameOf(service));
    return typeof value === 'string' && value !== '' ? value : null;
  };

  const read = (service: string): string | null => {
    const value = stored(service);
    if (value === null) return null;
    try {
      if (value.startsWith(mark))
        return unseal(Buffer.from(value.slice(mark.length), 'base64'), readFileSync(secretFile(folder)));
      return keychain.available() ? keychain.decrypt(Buffer.from(value, 'base64')) : value;
    } catch {
      return null; // Made with another keychain or another secret.
    }
  };

  return {
    storeApiKey(service: string, key: string): StoredKey {
      const encrypted = keychain.available();
      if (!encrypted) logEvent('keychain.missing', { what: 'an API key' });
      const sealed = encrypted ? keychain.encrypt(key) : seal(key, secretOf(folder));
      store.set(nameOf(service), (encrypted ? '' : mark) + sealed.toString('base64'));
      return { stored: true, encrypted };
    },

    /** Enough of the key to know it again. */
    getApiKeyMask(service: string): string | null {
      const key = read(service);
      return key && `••••${key.length > 4 ? key.slice(-4) : ''}`;
    },

    hasApiKey: (service: string): boolean => stored(service) !== null,
    deleteApiKey: (service: string): void => store.delete(nameOf(service)),
    getDecryptedApiKey: async (service: string): Promise<string | null> => read(service),
  };
}

const secretFile = (folder: string) => join(folder, API_KEYS_SECRET_FILE);

/** The secret, made when there is none yet. */
function secretOf(folder: string): Buffer {
  const file = secretFile(folder);
  if (!existsSync(file)) writeFileAtomic(file, randomBytes(32));
  return readFileSync(file);
}
