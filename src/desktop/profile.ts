import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { isRecord, parseRecord } from '../shared/is-record';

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
      clipboard: deny,
      local_fonts: deny,
      midi: deny,
      midi_sysex: deny,
      idle_detection: deny,
      window_placement: deny,
    },
  },
  hardware: { screen_capture_enabled: false },
  credentials_enable_service: false,
  autofill: { enabled: false, profile_enabled: false, credit_card_enabled: false },
  // The history would hold every window title, and with it the names of the user's documents.
  history: { saving_disabled: true },
  spellcheck: { use_spelling_service: false },
  // A field's menu would print the whole page, with all its names.
  printing: { enabled: false },
  translate: { enabled: false },
  // Calls between browsers would go past the proxy, and so to other computers.
  webrtc: { ip_handling_policy: 'disable_non_proxied_udp' },
};

/** The browser finds no name server: a page could tell one a word by asking where "word.example" is. */
const localState = { dns_over_https: { mode: 'secure', templates: 'https://127.0.0.1:9/' } };

type Tree = { [key: string]: unknown };
const merge = (under: Tree, over: Tree): Tree => {
  const merged = { ...under };
  for (const [key, value] of Object.entries(over)) {
    const below = merged[key];
    merged[key] = isRecord(value) && isRecord(below) ? merge(below, value) : value;
  }
  return merged;
};

function setPreferences(file: string, set: Tree): void {
  const kept = existsSync(file) ? parseRecord(readFileSync(file, 'utf8')) : undefined;
  writeFileSync(file, JSON.stringify(merge(kept ?? {}, set))); // with a damaged file the browser starts anew as well
}

/** The browser can't make a folder where a file stands. */
function closeFolder(path: string): void {
  rmSync(path, { recursive: true, force: true });
  writeFileSync(path, '');
}

/** Makes the folders that the browser writes to, and closes those in which it would keep what the user types or reads. */
export function prepareProfile(folder: string, crashDumps: string): void {
  const inner = join(folder, 'Default');
  mkdirSync(inner, { recursive: true, mode: 0o700 });
  // No other Quorvan is here. A lock was left by a killed browser, which asks about it when the computer's name has changed.
  rmSync(join(folder, 'SingletonLock'), { force: true });
  setPreferences(join(inner, 'Preferences'), preferences);
  setPreferences(join(folder, 'Local State'), localState);
  for (const name of ['Sessions', 'Sessions_Encrypted']) closeFolder(join(inner, name));
  rmSync(crashDumps, { recursive: true, force: true });
  mkdirSync(crashDumps, { mode: 0o700 });
  for (const name of ['new', 'reports']) closeFolder(join(crashDumps, name));
}
