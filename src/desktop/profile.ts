import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const deny = 2;

/** The browser keeps nothing of what the user reads or types, and the page may ask for nothing. */
const preferences = {
  profile: {
    password_manager_enabled: false,
    default_content_setting_values: {
      notifications: deny,
      geolocation: deny,
      media_stream_camera: deny,
      media_stream_mic: deny,
      popups: deny,
      usb_guard: deny,
      bluetooth_guard: deny,
    },
  },
  credentials_enable_service: false,
  autofill: { enabled: false, profile_enabled: false, credit_card_enabled: false },
  // The history would hold every window title, and with it the names of the user's documents.
  history: { saving_disabled: true },
  spellcheck: { use_spelling_service: false },
  translate: { enabled: false },
};

type Tree = { [key: string]: unknown };
const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null && !Array.isArray(value);
const merge = (under: Tree, over: Tree): Tree => {
  const merged = { ...under };
  for (const [key, value] of Object.entries(over)) {
    const below = merged[key];
    merged[key] = isTree(value) && isTree(below) ? merge(below, value) : value;
  }
  return merged;
};

function readPreferences(file: string): Tree {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return {}; // none yet, or damaged: the browser would start anew as well
  }
}

/** Makes the folder where the browser keeps the window's storage. Throws when it can't be written. */
export function prepareProfile(folder: string): void {
  const inner = join(folder, 'Default');
  mkdirSync(inner, { recursive: true, mode: 0o700 });
  const file = join(inner, 'Preferences');
  writeFileSync(file, JSON.stringify(merge(readPreferences(file), preferences)));
  // The browser would keep what is typed into fields in these folders. It can't make them where a file stands.
  for (const name of ['Sessions', 'Sessions_Encrypted']) {
    const path = join(inner, name);
    if (statSync(path, { throwIfNoEntry: false })?.isDirectory()) rmSync(path, { recursive: true });
    writeFileSync(path, '');
  }
}
