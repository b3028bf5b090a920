/*
 * Tests the keychain wrapper against a fake entry held in memory. Each call of `systemKeychain`
 * stands for a fresh start, because the master key is remembered per instance, while `system`
 * plays the part that outlasts it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { systemKeychain } from './keychain';

/** Stands in for the system's keychain, which keeps one entry. Only this store of Linux outlasts a restart. */
const system = vi.hoisted(() => ({ entry: null as string | null, isLocked: false }));
// Vitest moves this call above the imports, so the state that it uses must come from `vi.hoisted`.
vi.mock('@napi-rs/keyring', () => ({
  Entry: class {
    constructor(_service: string, _name: string, options?: { linux?: { store?: string } }) {
      // Every test fails here if the wrapper stops naming the lasting store.
      if (options?.linux?.store !== 'secret-service') throw new Error('forgets everything at the next restart');
    }
    getPassword() {
      if (system.isLocked) throw new Error('locked');
      return system.entry;
    }
    setPassword(text: string) {
      if (system.isLocked) throw new Error('locked');
      system.entry = text;
    }
  },
}));

// The fake is shared, so a key or a lock left by one test would reach the next.
beforeEach(() => Object.assign(system, { entry: null, isLocked: false }));

it('opens after a restart what it sealed before', () => {
  const key = 'a'.repeat(64);
  const sealed = systemKeychain().encrypt(key);
  expect(sealed.includes(key)).toBe(false);
  expect(systemKeychain().decrypt(sealed)).toBe(key);
});

it('never puts a new master key in the place of one that it can not read', () => {
  const sealed = systemKeychain().encrypt('text');
  const before = system.entry;
  system.isLocked = true;
  const locked = systemKeychain();
  expect(locked.available()).toBe(false);
  // The error comes from reading the entry, before a new key could be written.
  expect(() => locked.encrypt('text')).toThrow('locked');
  system.isLocked = false;
  expect(system.entry).toBe(before);
  // The same instance works once the keychain is unlocked: a failed read is not remembered.
  expect(locked.decrypt(sealed)).toBe('text');
});

it('refuses what it did not seal, what was changed, and what another key sealed', () => {
  const sealed = systemKeychain().encrypt('text');
  const changed = Buffer.from(sealed);
  // Flips a single bit of the last byte, and the mark at the front stays whole, so it is the
  // unsealing that has to notice.
  changed[changed.length - 1]! ^= 1;
  expect(() => systemKeychain().decrypt(Buffer.from('text'))).toThrow();
  expect(() => systemKeychain().decrypt(changed)).toThrow();
  system.entry = null;
  // A new instance is needed here, as one that had sealed before would still know its key.
  expect(() => systemKeychain().decrypt(sealed)).toThrow('no longer holds the key');
});
