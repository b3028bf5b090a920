/*
 * Checks the logic behind the extraction page without drawing any view. Page selection is tested
 * as a plain function, while the settings, the further languages and the way to the review run
 * against a fake bridge whose answers a test can replace and whose events it can emit. Fake timers
 * stand in for the clock, so seconds pass only when a test moves them on.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createFakeBridge } from '../../fake/fake-bridge';
import { fakeProjects } from '../../fake/fake-library';
import { i18n } from '../../shell/language/i18n';
import { MultiLanguageExtraction } from './multi-language-extraction';
import { localLanguageName, localOcrLanguages } from './ocr-languages';
import { OcrLiveStatus } from './ocr-live-status';
import { languageNote, OcrSettings, runConfigOf } from './ocr-settings';
import { selectionAfterClick } from './page-selection';
import { WayToReview } from './way-to-review';

beforeEach(() => void vi.useFakeTimers());
// The interface language is shared by the whole module, so a test that switches to Polish would
// otherwise change the names that later tests see.
afterEach(() => i18n.changeLanguage('en').then(() => {}));

const plain = { ctrlKey: false, metaKey: false, shiftKey: false };
/**
 * Page 3 is left out on purpose, so that a range across the gap shows whether only existing pages
 * are taken.
 */
const pages = [1, 2, 4, 5, 6, 7].map((pageNumber) => ({ pageNumber }));

it.each([
  ['a click takes the page alone', [2, 7], 4, plain, [4]],
  ['a click on the only selected page takes it out', [4], 4, plain, []],
  ['Ctrl adds a page', [2], 4, { ...plain, ctrlKey: true }, [2, 4]],
  ['Cmd takes a page out', [2, 4], 4, { ...plain, metaKey: true }, [2]],
  ['Shift reaches from the highest selected page', [2, 7], 4, { ...plain, shiftKey: true }, [2, 7, 4, 5, 6]],
  ['Shift takes no pages that there are not', [1], 4, { ...plain, shiftKey: true }, [1, 2, 4]],
  ['Shift takes one page when none is selected', [], 4, { ...plain, shiftKey: true }, [4]],
])('%s', (_, selected, clicked, event, expected) => {
  // Spreading the set into an array makes the order count too: from 2 and 7, Shift on 4 keeps
  // these two in front and then adds 4, 5 and 6.
  expect([...selectionAfterClick(new Set(selected), pages, clicked, event)]).toEqual(expected);
});

it('counts the seconds of a run on the local server, and keeps its last estimate', async () => {
  const status = new OcrLiveStatus();
  // Progress alone starts no clock: three seconds later the time is still the 500 that was
  // reported.
  status.updateFromProgress({ elapsedMs: 500, etaMs: 9000, calibrated: true });
  await vi.advanceTimersByTimeAsync(3000);
  expect(status.state.elapsedMs).toBe(500); // the built-in engine tells it with each page
  // Connecting does start a clock, and from zero: two seconds give 2000, not 2500. After `end` the
  // time stands still, and the estimate of 9000 from the earlier progress is still there.
  status.setConnecting();
  await vi.advanceTimersByTimeAsync(2000);
  expect(status.state).toMatchObject({ phase: 'connecting', elapsedMs: 2000 });
  status.end();
  await vi.advanceTimersByTimeAsync(2000);
  expect(status.state).toMatchObject({ phase: 'idle', elapsedMs: 2000, etaMs: 9000 });
});

describe('the settings', () => {
  const vision = (...names: string[]) => names.map((name) => ({ name, ocrProfile: undefined as never }));
  // The server's selected model is the second of the list, or an empty string when there are fewer
  // than two. The settings are returned only after the check has finished, so the tests judge a
  // settled state.
  const open = async (models: ReturnType<typeof vision> | 'down', model = '', localOnly = true) => {
    const { bridge } = createFakeBridge({
      'ollama:checkStatus': () =>
        models === 'down'
          ? { success: false, error: 'refused' }
          : { success: true, running: true, localOnly, models, selectedModel: models[1]?.name ?? '' },
    });
    const settings = new OcrSettings(bridge, { provider: 'ollama', model, targetLanguage: 'de' });
    await settings.check();
    return settings;
  };

  it('need a model that the local server has', async () => {
    // A model that the server lacks gives way to the server's selected one, "b", while "a:latest"
    // counts as the listed "a" and keeps its spelling.
    expect(runConfigOf((await open(vision('a', 'b'), 'gone')).state)?.model).toBe('b');
    expect(runConfigOf((await open(vision('a', 'b'), 'a:latest')).state)?.model).toBe('a:latest');
    for (const [models, reason] of [
      [vision(), 'ocr.noVisionModels'],
      ['down', 'ocr.ollamaNotRunning'],
      [vision('a'), 'settings.ollama.cloudOn'],
    ] as const) {
      // `localOnly` is false just for the third case, where a model is there and only the cloud
      // setting stands in the way.
      const settings = await open(models, '', reason !== 'settings.ollama.cloudOn');
      expect([settings.state.notReady, runConfigOf(settings.state)]).toEqual([reason, null]);
      // The built-in engine does not depend on the server, so the same settings yield a run at
      // once although the check had failed.
      settings.choose({ provider: 'tesseract' });
      expect(runConfigOf(settings.state)).toEqual({ provider: 'tesseract', model: 'tesseract', targetLanguage: 'de' });
      expect(languageNote(settings.state)).toBe('ocrModal.languageOffline');
      settings.choose({ targetLanguage: 'ru' });
      expect(languageNote(settings.state)).toBe('ocrModal.languageDownload');
    }
  });

  it('offer further languages only with a model that translates', async () => {
    const settings = await open(vision('llava', 'x/GLM-OCR:bf16'), 'llava');
    // Switched on without a language chosen, the settings give no run yet.
    settings.toggleMultiLanguage();
    expect(runConfigOf(settings.state)).toBeNull();
    // "pl" is toggled on, off and on again, so it ends up chosen and stands behind "fr" and "it".
    for (const code of ['pl', 'fr', 'it', 'pl', 'pl']) settings.toggleTarget(code);
    expect(runConfigOf(settings.state)?.multiLanguage).toEqual({
      targetLanguages: ['fr', 'it', 'pl'],
      extractionMode: 'smart',
    });
    // With this model the further languages drop out of the run, and the target "de" turns into
    // "auto".
    settings.choose({ model: 'x/GLM-OCR:bf16' });
    expect(runConfigOf(settings.state)).toEqual({
      provider: 'ollama',
      model: 'x/GLM-OCR:bf16',
      targetLanguage: 'auto',
    });
  });
});

it('follows the further languages of a document, and ends with them when all are cancelled', async () => {
  const { bridge, emit } = createFakeBridge();
  const extraction = new MultiLanguageExtraction(bridge, 'p');
  extraction.start();
  await extraction.extract('en', ['de', 'fr', 'pl'], 'smart', 4);
  const job = { projectId: 'p', currentPage: 4, totalPages: 4, extractionType: 'translation' } as const;
  emit('project:multiLanguageProgress', { ...job, languageCode: 'de', status: 'complete' });
  emit('project:languageExtractionFailed', { projectId: 'p', languageCode: 'fr', error: 'no' });
  // Only "pl" is still open here. Cancelling must leave the finished "de" and the failed "fr" as
  // they are.
  await extraction.cancelAll();
  expect(extraction.state.multiLanguageJobs.map(({ status }) => status)).toEqual(['complete', 'error', 'cancelled']);
  expect(extraction.state.isMultiLanguageRunning).toBe(false);
});

it.each([
  [['de', 'EN'], ['de']],
  [['en'], ['en']],
])('of %j it lists %j for an English document', async (targets, listed) => {
  // The list comes from `extract` itself, with no event emitted. "EN" is dropped next to "de",
  // whatever its case, but English stays when it is the only target.
  const extraction = new MultiLanguageExtraction(createFakeBridge().bridge, 'p');
  await extraction.extract('en', targets, 'smart', 4);
  expect(extraction.state.multiLanguageJobs.map(({ languageCode }) => languageCode)).toEqual(listed);
});

it('asks for a language before the review only when none was found', async () => {
  // The handler reads this variable at each call, so assigning it later changes what the project
  // says.
  let language: string | undefined = 'de';
  const { bridge } = createFakeBridge({
    'project:get': () => ({ project: { ...fakeProjects[0]!, language }, pages: [], chapters: [], versions: [] }),
  });
  const way = new WayToReview(bridge, 'lease');
  expect(await way.toReview(null)).toBe('/project/lease/review');
  language = undefined;
  expect([await way.toReview(null), way.state.showLanguageConfirm]).toEqual([null, true]);
  expect(await way.confirmLanguage('pl')).toBe('/project/lease/review');
});

it('names and sorts languages as the interface does', async () => {
  expect(localOcrLanguages()[0]?.name).toBe('Arabic');
  await i18n.changeLanguage('pl');
  expect(localLanguageName({ code: 'de', name: 'German' })).toBe('Niemiecki');
  // The trailing hyphen makes this a malformed language tag, for which the given English name has
  // to serve.
  expect(localLanguageName({ code: 'xx-nonsense-', name: 'English name' })).toBe('English name');
  // The order follows the translated names: English comes first in Polish as "Angielski", where
  // Arabic led before.
  expect(localOcrLanguages()[0]?.name).toBe('Angielski');
});
