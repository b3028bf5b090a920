/*
 * Drives the settings channels through a fake shell, calling each channel by name and comparing
 * the answer, or the message of its error, with what is expected. Shell, store and keys are built
 * anew before each test, and the tests look past the channels into the store and the keys to see
 * what was really kept. A local HTTP server stands in for the cloud router during the whole file.
 * The cached model list also outlives single tests, so the test that counts list requests needs to
 * be the first to fetch it.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { t } from '../desktop/texts';
import { parseCodedError } from '../shared/coded-errors';
import { createApiKeys } from './api-keys';
import { registerSettingsChannels } from './channels';
import { openSettings, type Settings } from './settings-file';

let desktop: ReturnType<typeof fakeShell>;
let store: Settings;
let keys: ReturnType<typeof createApiKeys>;

// The keys are built on the same store and folder that the channels get, so a key stored directly
// is seen by a channel and the other way round.
beforeEach(() => {
  desktop = fakeShell();
  const { shell } = desktop;
  const folder = shell.app.path('userData');
  store = openSettings(folder);
  keys = createApiKeys(store, shell.keychain, folder);
  registerSettingsChannels({
    shell,
    store,
    apiKeys: keys,
    getAllowedRoots: () => ['/allowed'],
  });
});

/**
 * Turns a rejection into its message, so that one table column can hold either the answer of a
 * call or the text of its error.
 */
const outcome = (answer: Promise<unknown>) => answer.catch((error) => error.message);

// The cases sit at the edges of each rule: 512 is the least context window and passes while 511
// fails, and 65536 is one above the highest port. The empty output directory passes because the
// check against the allowed roots is skipped for it. The key with __proto__ begins with "test."
// and so gets through the access list; its refusal comes from a later step.
it.each<[key: string, value: unknown, answer: unknown]>([
  ['ui.theme', 'dark', true],
  ['ui.theme', 'blue', 'Invalid value for ui.theme'],
  ['', 1, 'Invalid config key'],
  ['userProfile', {}, 'This setting can not be reached from the window'],
  ['analytics.consent', true, 'This setting can not be reached from the window'],
  ['apiKeys.openrouter', 'x', 'This setting can not be reached from the window'],
  ['test.anything', { a: [1] }, true],
  ['test.__proto__.polluted', 1, 'Invalid config key'],
  ['ollama.baseUrl', 'http://127.0.0.1:11434', true],
  ['ollama.baseUrl', 'http://example.org:11434', 'Ollama must run on this computer'],
  ['ollama.baseUrl', 'ftp://127.0.0.1', 'URLs must begin with http or https'],
  ['plex.serverUrl', 5, 'URL value must be a string'],
  ['outputDirectory', '/allowed/books', true],
  ['outputDirectory', '', true],
  ['outputDirectory', '/', 'Access denied: path is outside allowed directories'],
  ['ollama.contextWindow', 512, true],
  ['ollama.contextWindow', 511, 'ollama.contextWindow must be a whole number from 512 to 1000000'],
  ['fishSpeech.port', 65_536, 'fishSpeech.port must be a whole number from 1 to 65535'],
  ['notifications.askAgain', 'yes', 'notifications.askAgain must be true or false'],
  ['chatterbox.pythonPath', '/$HOME/python', 'chatterbox.pythonPath contains disallowed characters'],
  ['chatterbox.pythonPath', '/usr/bin/py', expect.stringContaining('must point to a Python executable')],
  ['chatterbox.pythonPath', '/no/such/python3.11', expect.stringContaining('does not exist')],
])('sets %s to %j: %s', async (key, value, answer) => {
  // An expected answer may be a matcher such as stringContaining, which toEqual applies and toBe
  // would not.
  expect(await outcome(desktop.call('config:set', key, value))).toEqual(answer);
  // Read back only after a success, since a refused key may not be readable either.
  if (answer === true) expect(await desktop.call('config:get', key)).toEqual(value);
});

it("speaks the window's language as soon as it is chosen", async () => {
  // The handler stores the language and then switches the texts at once, so the lookup below needs
  // no restart.
  await desktop.call('config:set', 'ui.language', 'de');
  expect(t('common.cancel')).toBe('Abbrechen');
});

it('never hands a secret to the window', async () => {
  // The value is trimmed and goes to the API keys instead of the settings, so "hush" without its
  // blanks is what comes back.
  await desktop.call('config:set', 'audiobookshelf.apiToken', ' hush ');
  expect(await keys.getDecryptedApiKey('audiobookshelf')).toBe('hush');
  expect(JSON.stringify(store.all())).not.toContain('hush');
  const all = await desktop.call('config:getAll');
  // The encrypted entry under apiKeys is not on the read list and stays out. The old name appears
  // only because a key is stored for its service, and its mask has eight dots whatever the length
  // of the secret.
  expect(all).toEqual({ 'audiobookshelf.apiToken': '••••••••' });
  expect(await desktop.call('config:get', 'audiobookshelf.apiToken')).toBe('••••••••');
  // A value of blanks is empty after trimming, which deletes the key, so the next read gives null
  // and no mask.
  await desktop.call('config:set', 'audiobookshelf.apiToken', '  ');
  expect(await desktop.call('config:get', 'audiobookshelf.apiToken')).toBeNull();
  // The theme can be written but is missing from the list of settings that may be deleted.
  expect(await outcome(desktop.call('config:delete', 'ui.theme'))).toMatch('can not be reached');
});

it('keeps an API key encrypted, with a keychain and without', async () => {
  const key = 'sk-or-v1-0123456789';
  expect(await desktop.call('secure:setApiKey', 'openrouter', ` ${key} `)).toEqual({ stored: true, encrypted: true });
  expect(await desktop.call('secure:getApiKeyMask', 'openrouter')).toBe('••••6789');

  // Without a keychain the key is sealed with the secret file: the answer says encrypted is false,
  // yet the text still does not appear in the settings.
  desktop.state.keychain = false;
  expect(await desktop.call('secure:setApiKey', 'plex', key)).toEqual({ stored: true, encrypted: false });
  expect(await keys.getDecryptedApiKey('plex')).toBe(key);
  expect(JSON.stringify(store.all())).not.toContain(key);
  // A value without the "sealed:" mark is handed back as it stands while there is no keychain.
  store.set('apiKeys.calibre', 'written by an older version');
  expect(await keys.getDecryptedApiKey('calibre')).toBe('written by an older version');

  // With the keychain back, each value takes its own path: the first is decrypted by the keychain,
  // the marked one still by the secret file, and the plain one fails to decrypt and gives null.
  desktop.state.keychain = true;
  const stored = ['openrouter', 'plex', 'calibre'].map((service) => keys.getDecryptedApiKey(service));
  expect(await Promise.all(stored)).toEqual([key, key, null]);
  // Having a key means only that a value is stored, so this is true even though the value can not
  // be read.
  expect(await desktop.call('secure:hasApiKey', 'calibre')).toBe(true);
});

// The last case has a key of exactly four characters. The mask shows an ending only for longer
// keys, so it must be dots alone, or it would give away the whole key.
it.each([
  ['openrouter', '  ', 'The API key is empty: paste the key again'],
  ['', 'key', 'Invalid API key service'],
  ['dropbox', 'key', 'Unknown API key service'],
  ['test-1', 'abcd', { stored: true, encrypted: true }],
])('stores for %j the key %j: %s', async (service, key, answer) => {
  expect(await outcome(desktop.call('secure:setApiKey', service, key))).toEqual(answer);
  if (typeof answer === 'object') expect(await desktop.call('secure:getApiKeyMask', service)).toBe('••••');
});

it('stores a key once for a click: a page could have documents read with one of somebody else', async () => {
  // The first call uses up the only click, so the second is refused, and the mask shows that the
  // first key was not replaced.
  desktop.state.clicks = 1;
  await desktop.call('secure:setApiKey', 'openrouter', 'sk-mine');
  expect(await outcome(desktop.call('secure:setApiKey', 'openrouter', 'sk-else'))).toMatch('click');
  expect(await desktop.call('secure:getApiKeyMask', 'openrouter')).toBe('••••mine');
});

it.each([
  ['https://example.org/a', true],
  ['mailto:a@example.org', 'Invalid URL'],
  ['file:///etc/passwd', 'Invalid URL'],
  ['https://user@example.org', 'Invalid URL'],
  ['https://', 'Invalid URL'],
])('opens %s outside, once for a click: %s', async (url, answer) => {
  desktop.state.clicks = 1;
  expect(await outcome(desktop.call('shell:openExternal', url))).toBe(answer);
  expect(desktop.opened).toEqual(answer === true ? [url] : []);
  // Refused addresses throw before a click is taken, so the click may still be there and has to be
  // removed before the last call.
  desktop.state.clicks = 0;
  expect(await outcome(desktop.call('shell:openExternal', 'https://example.org/?q=secret'))).toMatch('click');
});

it('keeps the theme, applies it and tells the window of a change', async () => {
  await desktop.call('theme:set', 'dark');
  expect([await desktop.call('theme:get'), desktop.shell.theme.source]).toEqual(['dark', 'dark']);
  // The cast gets a wrong value past the types, since the handler must check what arrives at run
  // time.
  expect(await outcome(desktop.call('theme:set', 'blue' as 'dark'))).toBe('Invalid theme: blue');
  desktop.setDark(true);
  expect(desktop.events).toEqual([['theme:changed', true]]);
});

/**
 * Collects path and authorization of each request, so that a test can tell whether a call reached
 * the server or was answered from the cache.
 */
const requests: [path: string | undefined, authorization: string | undefined][] = [];
let router: Server;
beforeAll(async () => {
  // Only the key check looks at the authorization; any other path gets the model list.
  router = createServer((request, response) => {
    requests.push([request.url, request.headers.authorization]);
    if (request.url === '/api/v1/auth/key') {
      response.statusCode = request.headers.authorization === 'Bearer good' ? 200 : 401;
      return response.end('no such key');
    }
    const text = { output_modalities: ['text'] };
    // Just the first two entries may survive. They come in the wrong order to show the sorting,
    // and the second has neither name nor architecture, which counts as a model for text. The
    // others are free routes, write only images, have no provider in their id, or are null.
    const data = [
      { id: 'b/two', name: 'Two', context_length: 8000, architecture: text },
      { id: 'a/one' },
      { id: 'a/free:free', architecture: text },
      { id: 'openrouter/free' },
      { id: 'a/painter', architecture: { output_modalities: ['image'] } },
      { id: 'a/drawer', architecture: { modality: 'text->image' } },
      { id: 'no-provider' },
      null,
    ];
    response.end(JSON.stringify({ data }));
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens, so the
  // address is set after this wait.
  await new Promise<void>((resolve) => router.listen(0, '127.0.0.1', resolve));
  vi.stubEnv('QUORVAN_OPENROUTER_URL', `http://127.0.0.1:${(router.address() as AddressInfo).port}`);
});
afterAll(() => {
  vi.unstubAllEnvs();
  router.close();
});

it('tests the stored key of the cloud router', async () => {
  // The error travels as one string, from which the code and its parameters are parsed again.
  const codeOf = async () => parseCodedError((await desktop.call('apikey:testOpenRouter')).error ?? '');
  expect(await codeOf()).toEqual({ code: 'API_KEY_MISSING', params: {} });
  keys.storeApiKey('openrouter', 'bad');
  expect(await codeOf()).toEqual({ code: 'API_KEY_REJECTED', params: { status: 401 } });
  keys.storeApiKey('openrouter', 'good');
  expect(await desktop.call('apikey:testOpenRouter')).toEqual({ success: true });
});

it('lists the models that write text, once an hour', async () => {
  // The server is shared, so requests of earlier tests are dropped before counting.
  requests.length = 0;
  const models = [
    { id: 'a/one', name: 'a/one' },
    { id: 'b/two', name: 'Two', contextLength: 8000 },
  ];
  expect(await desktop.call('openrouter:fetchModels')).toEqual({ success: true, models });
  // Storing a key between the calls does not renew the list. The single request below has no
  // authorization because no key was stored when it was made.
  keys.storeApiKey('openrouter', 'good');
  expect(await desktop.call('openrouter:fetchModels')).toEqual({ success: true, models });
  expect(requests).toEqual([['/api/v1/models', undefined]]);
});

// The long id has 201 characters and is refused for its length, since its form is otherwise that
// of a valid one.
it.each([
  ['provider/model-1.5:thinking', true],
  ['model', false],
  [`a/${'b'.repeat(199)}`, false],
  ['a/b:free', false],
  ['openrouter/free', false],
])('chooses the cloud model %s: %s', async (id, success) => {
  expect(await desktop.call('openrouter:setModel', id)).toMatchObject({ success });
  // The store starts without a model, so undefined proves that a refused choice wrote nothing.
  expect(store.get('openrouter.model')).toBe(success ? id : undefined);
});
