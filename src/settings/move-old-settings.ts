import { errorLabel } from '../shared/logging/describe-error';
import { logEvent } from '../shared/logging/log-event';
import type { SettingsStore } from '../shared/services';
import type { ApiKeys } from './api-keys';
import { removeRetiredOcrSettings } from './retired-ocr-settings';

/** Settings of features that are gone. */
const retired = [
  ...['gemini', 'openai', 'elevenlabs', 'resemble', 'mistral'].map((service) => `apiKeys.${service}`),
  'elevenLabsModel',
  'resemble.projectUuid',
  'resemble.voiceUuid',
  'geminiModel',
];
const doneMarker = 'migrations.legacySettingsRemoved';

interface RemovalReport {
  readonly ran: boolean;
  readonly removed: readonly string[];
  readonly failed: readonly string[];
}

type OnError = (error: Error, context: { readonly op: string; readonly local: { readonly path: string } }) => void;

/** Brings the settings of older versions up to date. What fails is logged and tried again next time. */
export function moveOldSettings(store: SettingsStore, keys: ApiKeys, onError: OnError): void {
  const tell = (keys: readonly string[]) => {
    if (keys.length > 0) logEvent('settings.removed', { count: keys.length });
  };
  const steps = [
    ['removing retired settings', () => tell(removeRetiredOcrSettings(store))],
    ['removing retired settings', () => tell(removeLegacySettingsKeys(store, onError).removed)],
    ['moving a stored token', () => moveLegacySecret(store, keys)],
    ['renaming settings', () => renameModelKeys(store)],
  ] as const;
  for (const [step, work] of steps) {
    try {
      work();
    } catch (error) {
      logEvent('settings.step.failed', { step }, error);
    }
  }
}

/** Removes what retired features left in the settings, once. After a failure the next start tries again. */
export function removeLegacySettingsKeys(store: SettingsStore, onError?: OnError): RemovalReport {
  const removed: string[] = [];
  const failed: string[] = [];
  const attempt = (key: string, work: () => void) => {
    try {
      work();
    } catch (error) {
      failed.push(key);
      try {
        const message = `A retired setting could not be removed: ${key} (${errorLabel(error).split(' ').pop()})`;
        onError?.(new Error(message), { op: 'settings:removeLegacyKeys', local: { path: key } });
      } catch {
        // Telling of a failure must not be one.
      }
    }
  };

  let ran = false;
  attempt(doneMarker, () => (ran = store.get(doneMarker) !== true));
  if (!ran) return { ran, removed, failed };
  for (const key of retired) {
    attempt(key, () => {
      if (store.get(key) === undefined) return;
      store.delete(key);
      removed.push(key);
    });
  }
  if (failed.length === 0) attempt(doneMarker, () => store.set(doneMarker, true));
  return { ran, removed, failed };
}

/** Moves the one token that once lay in the clear among the settings to the API keys. */
export function moveLegacySecret(store: SettingsStore, keys: ApiKeys): void {
  const token = store.get('audiobookshelf.apiToken');
  if (token === undefined) return;
  if (typeof token === 'string' && token !== '') keys.storeApiKey('audiobookshelf', token);
  store.delete('audiobookshelf.apiToken');
}

/** Gives the settings of the chosen models their present names. */
export function renameModelKeys(store: SettingsStore): void {
  for (const [old, current] of [
    ['openrouterModel', 'openrouter.model'],
    ['ollamaModel', 'ollama.model'],
  ] as const) {
    const value = store.get(old);
    if (value === undefined) continue;
    if (store.get(current) === undefined) store.set(current, value);
    store.delete(old);
  }
}
