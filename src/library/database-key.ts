import { randomBytes } from 'node:crypto';
import { chmodSync, existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Keychain } from '../desktop/shell';
import { writeFileAtomic } from '../desktop/write-file-atomic';
import { formatCodedError } from '../shared/coded-errors';
import { logEvent } from '../shared/logging/log-event';
import { KEY_FILE } from '../shared/user-data';

const keyPattern = /^[a-f0-9]{64}$/i;

/**
 * The key of the project database. It lies beside the database, sealed by the system's keychain where there is one.
 * Throws when an existing key can't be read: a new one would open nothing.
 */
export function getOrCreateDatabaseKey(dataFolder: string, keychain: Keychain): string {
  const path = join(dataFolder, KEY_FILE);
  if (existsSync(path)) return readKey(path, keychain);

  const key = randomBytes(32).toString('hex');
  const sealed = seal(key, keychain);
  if (!sealed) logEvent('keychain.missing', { what: 'the database key' });
  writeFileAtomic(path, sealed ?? key);
  return key;
}

function readKey(path: string, keychain: Keychain): string {
  const stored = readFileSync(path);
  const text = stored.toString();
  if (keyPattern.test(text)) {
    const sealed = seal(text, keychain);
    if (sealed) writeFileAtomic(path, sealed);
    else chmodSync(path, 0o600);
    return text;
  }
  if (!keychain.available()) {
    const message =
      'The existing database key requires the OS keychain. Unlock or restore that keychain and restart Quorvan. The key and database were preserved.';
    throw new Error(formatCodedError('DB_KEY_SEALED', message));
  }
  const key = unseal(stored, keychain);
  if (key && keyPattern.test(key)) return key;
  throw new Error(formatCodedError('DB_KEY_UNREADABLE', 'The key of the project database could not be read'));
}

/** The key as only this keychain can read it, or null when the keychain would not give it back. */
function seal(key: string, keychain: Keychain): Buffer | null {
  if (!keychain.available()) return null;
  try {
    const sealed = keychain.encrypt(key);
    return unseal(sealed, keychain) === key ? sealed : null;
  } catch {
    return null;
  }
}

function unseal(bytes: Buffer, keychain: Keychain): string | null {
  try {
    return keychain.decrypt(bytes);
  } catch {
    return null;
  }
}
