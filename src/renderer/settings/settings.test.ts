/*
 * Runs the settings models against a fake bridge and checks which channels they call and what
 * state they end in. `opened` loads a `Settings` with chosen answers and returns helpers that read
 * the log of calls, so a test can also prove that nothing was written. The clock is faked: pauses
 * and the fake download pass only when a test advances it. The last tests cover the update check
 * and the comparison of Ollama versions.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { ResetResult } from '../../shared/app';
import { type Answers, createFakeBridge } from '../fake/fake-bridge';
import { isOllamaVersionOlder } from './extraction/ollama-models';
import { Reset } from './reset';
import { Settings } from './settings';
import { Updates } from './updates';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
});
/**
 * Advancing by 0 ms moves no pause forward but lets promise callbacks that are already due run.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);
const never = () => new Promise<never>(() => {});

async function opened(answers: Partial<Answers> = {}) {
  const { bridge, calls, emit } = createFakeBridge(answers);
  const settings = new Settings(bridge);
  // Not awaited, because `load` ends with a check of the model server and would hang the test when
  // that is answered by `never`.
  void settings.load();
  await settle();
  // Gives the arguments of each call on the channel without its name, so `[['x']]` means one call
  // with one argument.
  const asked = (channel: string) => calls.filter(([name]) => name === channel).map((call) => call.slice(1));
  // Counts as a write any channel with ":set" in its name, such as "ollama:setBaseUrl". A download
  // or a restart does not show up here.
  const written = () => calls.map(([name]) => name).filter((name) => /:set/.test(name));
  return { settings, extraction: settings.extraction, bridge, asked, written, emit };
}

it('shows what is stored and writes nothing back, also while the model server hangs', async () => {
  const { settings, extraction, written } = await opened({
    'config:getAll': () => ({ ocrProvider: 'gemini', 'notifications.completionEnabled': false }),
    'analytics:getConsent': () => null,
    'ollama:checkStatus': never,
  });
  // A stored "gemini" is shown as "tesseract" and an unanswered consent as false. Neither may be
  // written back as a correction.
  expect([
    settings.state.isLoading,
    settings.userName.state.value,
    settings.notifications.state.value,
    settings.analytics.state.value,
    extraction.ocrProvider.state.value,
  ]).toEqual([false, 'Ana', false, false, 'tesseract']);
  // Longer than the 600 ms pause of the user name, so a delayed write would have shown by now.
  await vi.advanceTimersByTimeAsync(2000);
  expect(written()).toEqual([]);
});

it('shows the rest when something can not be read', async () => {
  // The name comes over another channel than the configuration, and `load` waits for all readings
  // to settle, so one rejection neither hides the name nor keeps the page loading.
  const { settings } = await opened({ 'config:getAll': () => Promise.reject(new Error('EACCES')) });
  expect([settings.state.isLoading, settings.userName.state.value]).toEqual([false, 'Ana']);
});

describe('the address of the model server', () => {
  it('is stored after a pause, as a whole, and then the server is asked', async () => {
    const { extraction, asked } = await opened();
    // Loading may already have asked for the status, so only the increase is compared.
    const checks = asked('ollama:checkStatus').length;
    for (const address of ['http://localhost:1143', 'http://localhost:114', 'http://localhost:11500']) {
      extraction.setOllamaBaseUrl(address);
      await vi.advanceTimersByTimeAsync(400);
    }
    // The edits come 400 ms apart, so the first two are replaced before they are stored. The third
    // has waited 400 ms when the loop ends, and these 100 ms bring it to 500.
    await vi.advanceTimersByTimeAsync(100);
    expect(asked('ollama:setBaseUrl')).toEqual([['http://localhost:11500']]);
    expect(asked('ollama:checkStatus')).toHaveLength(checks + 1);
  });

  it('needs no "http://"', async () => {
    const { extraction, asked } = await opened();
    extraction.setOllamaBaseUrl(' localhost:11500');
    // Read without advancing the clock: the answer follows the typed text, not the stored address.
    expect(extraction.isLocalAddress).toBe(true);
    await vi.advanceTimersByTimeAsync(500);
    expect(asked('ollama:setBaseUrl')).toEqual([['http://localhost:11500']]);
    extraction.setOllamaBaseUrl('192.168.1.20:11434');
    expect(extraction.isLocalAddress).toBe(false);
  });

  it('stays as typed when it is refused, with the reason; one on another computer is not even tried', async () => {
    const { extraction, asked } = await opened({
      'ollama:setBaseUrl': () => ({ success: false, error: 'OLLAMA_URL_INVALID: no' }),
    });
    // The address is not local, so typing it leads to no write even after 1000 ms. Only the
    // explicit `connect` brings up the error, and the typed text stays in the field.
    extraction.setOllamaBaseUrl('http://192.168.1.20');
    await vi.advanceTimersByTimeAsync(1000);
    expect(asked('ollama:setBaseUrl')).toEqual([]);
    await extraction.connect();
    expect(extraction.state).toMatchObject({
      ollamaBaseUrl: 'http://192.168.1.20',
      ollamaUrlError: 'This is not a valid Ollama address.',
    });
  });
});

describe('the context window', () => {
  const ollama = { 'config:getAll': () => ({ ocrProvider: 'ollama' }) };

  it('is the recommended one at first', async () => {
    // With Ollama in use and no stored size, loading itself writes the recommended 8192, exactly
    // once.
    const { extraction, asked } = await opened({ ...ollama, 'ollama:getContextWindow': () => undefined });
    expect(asked('ollama:setContextWindow')).toEqual([[8192]]);
    expect(extraction.contextWindow.state.value).toBe(8192);
  });

  // In the first row 3000 is kept although it differs from the recommended size. In the second no
  // engine is stored, so the size stays null and nothing is written.
  it.each([
    ['one is stored by now', { ...ollama, 'ollama:getContextWindow': () => 3000 }, 3000],
    ['pages are read by the built-in engine', { 'config:getAll': () => ({}) }, null],
  ])('is left alone when %s', async (_, answers, value) => {
    const { extraction, asked } = await opened(answers);
    expect(asked('ollama:setContextWindow')).toEqual([]);
    expect(extraction.contextWindow.state.value).toBe(value);
  });
});

describe('the download of a model', () => {
  it('goes on while the page is closed, and its model is then in use', async () => {
    const { settings, extraction, asked, emit } = await opened();
    // Not awaited, since the test has to act while the download is still running.
    void extraction.download.start('moondream');
    emit('ollama:pullProgress', { status: 'pulling layers', percentComplete: 40 });
    settings.flush(); // the page closes
    void settings.load(); // and opens again
    await settle();
    expect(extraction.download.state).toMatchObject({ isRunning: true });
    // Ignored while the first download runs, which is why a single "ollama:pullModel" call is
    // expected below.
    void extraction.download.start('qwen3-vl:4b'); // one at a time
    await vi.advanceTimersByTimeAsync(5000);
    expect(asked('ollama:pullModel')).toEqual([['moondream']]);
    expect(extraction.download.state).toEqual({ isRunning: false, progress: null });
    expect(extraction.selectedModel.state.value).toBe('moondream');
    expect(extraction.state.ollamaStatus?.models.map(({ name }) => name)).toContain('moondream');
  });

  it('says why it failed', async () => {
    const { extraction } = await opened({ 'ollama:pullModel': () => ({ success: false, error: 'disk full' }) });
    await extraction.download.start('moondream');
    // A failure leaves `progress` filled with a message at 0 percent, whereas a finished download
    // clears it to null.
    expect(extraction.download.state).toEqual({
      isRunning: false,
      progress: { status: 'The model could not be downloaded.', percentComplete: 0 },
    });
  });
});

describe('the reset of all data', () => {
  // The empty `items` do no harm: `run` decides by `success` and `unrecognised` alone.
  const clean: ResetResult = { success: true, userDataDir: '/data', items: [], unrecognised: [] };

  // The last two columns are the final phase and the number of restarts. After a clean reset the
  // phase stays "running", because `run` changes it only when the restart fails. The null row
  // makes the bridge reject, which `run` catches and turns into a missing report.
  it.each([
    ['restarts when everything went', clean, 'running', 1],
    ['reports what it does not know', { ...clean, unrecognised: ['notes.txt'] }, 'reported', 0],
    ['reports a failure', { ...clean, success: false }, 'reported', 0],
    ['says when it did not report back', null, 'reported', 0],
  ])('%s', async (_, report, phase, restarts) => {
    const { bridge, asked } = await opened({
      'db:resetAllData': () => report ?? Promise.reject(new Error('Rate limit exceeded')),
    });
    const reset = new Reset(bridge, () => {});
    await reset.run();
    expect([reset.state.phase, asked('app:relaunch').length]).toEqual([phase, restarts]);
  });

  it('lets nothing be written behind it', async () => {
    const { settings, extraction, bridge, written } = await opened({ 'db:resetAllData': never });
    // Three writes are pending when the reset begins: the name and the address wait out their
    // pauses, and the download would select its model at the end. `flush` then ends the pause of
    // the name, but `change` finds the setting closed and returns without writing. The 5000 ms
    // leave time for the others to show up.
    void settings.userName.change('Jan');
    extraction.setOllamaBaseUrl('http://localhost:11500');
    void extraction.download.start('moondream');
    void new Reset(bridge, settings.stopWriting).run();
    settings.flush();
    await vi.advanceTimersByTimeAsync(5000);
    expect(written()).toEqual([]);
  });
});

it.each([
  [{ updateAvailable: true, version: '1.2.3' }, 'settings.updates.available'],
  [{ updateAvailable: false }, 'settings.updates.upToDate'],
  [{ updateAvailable: false, errorKind: 'offline', error: 'x' }, 'settings.updates.error.offline'],
  [{ updateAvailable: false, error: 'Rate limit exceeded' }, 'settings.updates.error.other'],
] as const)('tells what a check for updates found: %o', async (answer, key) => {
  const { bridge, emit } = createFakeBridge({ 'updates:check': () => answer });
  const updates = new Updates(bridge);
  updates.start();
  await updates.check();
  expect(updates.state.status.key).toBe(key);
  // A kind that the types do not allow, hence the cast, has to end in the general message as well.
  emit('update:error', { kind: 'strange' as never });
  expect(updates.state.status.key).toBe('settings.updates.error.other');
});

// A missing part counts as 0, so "0.20" equals "0.20.0" and is not older. The suffix in
// "0.20.0-rc1" does not make it older either, unlike in semantic versioning, where a pre-release
// comes before its release.
it.each([
  ['0.19.3', true],
  ['0.19', true],
  ['0.20', false],
  ['0.20.0-rc1', false],
  ['0.21.1', false],
  ['1.0.0', false],
])('knows whether Ollama %s is too old', (version, isOlder) => {
  expect(isOllamaVersionOlder(version, '0.20.0')).toBe(isOlder);
});
