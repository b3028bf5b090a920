/*
 * Checks a value against the rules listed for its setting: an address, a fixed choice, a boolean,
 * a whole number in a range, or the path of a Python program. A key may fall under several rules,
 * and the first one broken throws; a key in none of the lists passes with any value.
 */
import { existsSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { isLocalOllamaUrl } from '../shared/local-ollama';
import { validateUrl } from '../shared/node/guards';
import { booleanKeys, configEnumValues, numberRanges, pythonPathKeys, urlKeys } from './config-keys';

/** Throws when a setting can't hold this value, with a text that the window shows. */
export function validateConfigValue(key: string, value: unknown): void {
  if (urlKeys.includes(key)) validateAddress(key, value);
  // Object.hasOwn keeps a key such as "toString" from finding an inherited member and having it
  // taken for a list of choices.
  if (Object.hasOwn(configEnumValues, key) && !configEnumValues[key]!.includes(value)) {
    throw new Error(`Invalid value for ${key}`);
  }
  if (booleanKeys.includes(key) && typeof value !== 'boolean') throw new Error(`${key} must be true or false`);
  if (Object.hasOwn(numberRanges, key)) {
    const [least, most] = numberRanges[key]!;
    if (!Number.isInteger(value) || (value as number) < least || (value as number) > most) {
      throw new Error(`${key} must be a whole number from ${least} to ${most}`);
    }
  }
  if (pythonPathKeys.includes(key)) validatePythonPath(key, value);
}

function validateAddress(key: string, value: unknown) {
  if (typeof value !== 'string') throw new Error('URL value must be a string');
  validateUrl(value, { allowLocalhost: true });
  if (key === 'ollama.baseUrl' && !isLocalOllamaUrl(value)) throw new Error('Ollama must run on this computer');
}

function validatePythonPath(key: string, value: unknown) {
  if (typeof value !== 'string') throw new Error(`${key} must be a path`);
  if (/[;&|`$(){}!#]/.test(value)) throw new Error(`${key} contains disallowed characters`);
  const path = resolve(value);
  // Lower-casing lets "Python.EXE" pass. "python3.11" fits too, while "pythonw.exe" does not.
  if (!/^python3?(?:\.\d+)?(?:\.exe)?$/.test(basename(path).toLowerCase())) {
    throw new Error(`${key} must point to a Python executable (e.g., python3, python.exe)`);
  }
  if (!existsSync(path)) throw new Error(`${key} names a file that does not exist: ${path}`);
}
