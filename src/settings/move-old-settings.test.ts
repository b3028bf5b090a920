/*
 * Checks the steps that bring old settings up to date, each called directly on a store filled with
 * old values. Several tests run a step twice, because these steps run at each start and must do
 * nothing once their work is done.
 */
import { expect, it } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { createApiKeys } from './api-keys';
import { moveLegacySecret, removeLegacySettingsKeys, renameModelKeys } from './move-old-settings';
import { removeRetiredOcrSettings } from './retired-ocr-settings';
import { openSettings } from './settings-file';

/**
 * Writes the values straight to the store, past the checks of the channels, since old settings
 * hold keys and values that would be refused today.
 */
function settings(values: Record<string, unknown>) {
  const { shell } = fakeShell();
  const folder = shell.app.path('userData');
  const store = openSettings(folder);
  for (const [key, value] of Object.entries(values)) store.set(key, value);
  return { store, keys: createApiKeys(store, shell.keychain, folder) };
}

it('removes what retired features left, once', () => {
  const { store } = settings({ 'apiKeys.gemini': 'x', 'apiKeys.openrouter': 'y', elevenLabsModel: 'z' });
  // The key of openrouter is not on the retired list and has to survive.
  expect(removeLegacySettingsKeys(store)).toEqual({
    ran: true,
    removed: ['apiKeys.gemini', 'elevenLabsModel'],
    failed: [],
  });
  expect(store.get('apiKeys.openrouter')).toBe('y');
  // The first run had no failures and set the done marker, which stops the second before it looks
  // at a key.
  expect(removeLegacySettingsKeys(store)).toEqual({ ran: false, removed: [], failed: [] });
});

it('tries again at the next start what could not be removed, and says which key it was', () => {
  const { store } = settings({ elevenLabsModel: 'z' });
  const failures: unknown[] = [];
  // Only delete is replaced, so reads and writes still reach the real store and the later call
  // sees the same settings.
  const locked = {
    ...store,
    delete: () => {
      throw Object.assign(new Error('busy'), { code: 'EBUSY' });
    },
  };
  const report = removeLegacySettingsKeys(locked, (error, { local }) => failures.push([error.message, local.path]));
  expect(report.failed).toEqual(['elevenLabsModel']);
  // The message carries the code EBUSY and the key, but not the text of the original error.
  expect(failures).toEqual([['A retired setting could not be removed: elevenLabsModel (EBUSY)', 'elevenLabsModel']]);
  // The failure above left the done marker unset; otherwise this run would remove nothing.
  expect(removeLegacySettingsKeys(store).removed).toEqual(['elevenLabsModel']);
});

// A value under the present name wins over the old one, and the old name is removed in both cases.
it.each([
  [{ ollamaModel: 'old' }, 'old'],
  [{ ollamaModel: 'old', 'ollama.model': 'new' }, 'new'],
])('gives the chosen model its present name: %j', (values, expected) => {
  const { store } = settings(values);
  renameModelKeys(store);
  expect([store.get('ollama.model'), store.get('ollamaModel')]).toEqual([expected, undefined]);
});

it('moves a token out of the clear', async () => {
  const { store, keys } = settings({ 'audiobookshelf.apiToken': 'hush' });
  moveLegacySecret(store, keys);
  expect(await keys.getDecryptedApiKey('audiobookshelf')).toBe('hush');
  expect(JSON.stringify(store.all())).not.toContain('hush');
});

it('reads pages on this computer alone, whatever an earlier version was told', () => {
  // The provider is replaced by "tesseract", not just removed, and the Ollama address goes because
  // it is on another computer. The model name says nothing of where it runs and stays.
  const { store } = settings({
    ocrProvider: 'openai',
    geminiThinkingPreset: 'low',
    anthropicModel: 'x',
    'ollama.baseUrl': 'http://gpu.example.org',
    'ollama.model': 'mine',
  });
  // The comparison minds the order, which is that in which the function works, not that of the
  // values above.
  const changed = ['ocrProvider', 'geminiThinkingPreset', 'ollama.baseUrl', 'anthropicModel'];
  expect(removeRetiredOcrSettings(store)).toEqual(changed);
  expect(store.all()).toEqual({ ocrProvider: 'tesseract', ollama: { model: 'mine' } });
  // The replaced provider is a valid one now, so a second run finds nothing to change.
  expect(removeRetiredOcrSettings(store)).toEqual([]);
});
