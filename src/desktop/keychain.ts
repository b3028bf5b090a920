import { randomBytes } from 'node:crypto';
import { Entry } from '@napi-rs/keyring';
import { seal, unseal } from './seal';
import type { Keychain } from './shell';

const mark = Buffer.from('QVK1');

/**
 * Protects texts with a master key that lies in the system's keychain.
 * A keychain that can't be read counts as not available: it may hold the key, so no new one is ever put in its place.
 */
export function systemKeychain(): Keychain {
  let known: Buffer | undefined;

  // On Linux the library would fall back to a store that forgets everything at the next restart.
  const entry = () => new Entry('Quorvan', 'master-key', { linux: { store: 'secret-service' } });

  function masterKey(): Buffer | undefined {
    const text = known ? undefined : entry().getPassword();
    if (text) known = Buffer.from(text, 'base64');
    return known;
  }

  function newMasterKey(): Buffer {
    entry().setPassword(randomBytes(32).toString('base64'));
    const kept = masterKey();
    if (!kept) throw new Error('The keychain did not keep the key');
    return kept;
  }

  return {
    available: () => {
      try {
        masterKey();
        return true;
      } catch {
        return false;
      }
    },
    encrypt: (text) => Buffer.concat([mark, seal(text, masterKey() ?? newMasterKey())]),
    decrypt: (bytes) => {
      if (!bytes.subarray(0, mark.length).equals(mark)) throw new Error('Not sealed by this keychain');
      const key = masterKey();
      if (!key) throw new Error('The keychain no longer holds the key');
      return unseal(bytes.subarray(mark.length), key);
    },
  };
}
