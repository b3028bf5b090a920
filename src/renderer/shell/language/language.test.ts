/*
 * Checks how a language is chosen at the start, how texts are filled, and how failures, durations
 * and days are told to the user. The tests share the one `i18n` instance, so each begins by going
 * back to English. Settings come from a fake bridge whose recorded calls show what was written.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { dropTodoEntries } from '../../../shared/catalogue';
import { mapLocaleToUiLanguage } from '../../../shared/ui-languages';
import { createFakeBridge } from '../../fake/fake-bridge';
import { chooseStartupLanguage } from './choose-language';
import { failureMessage } from './failure-message';
import { formatDate, formatDuration } from './format';
import { i18n } from './i18n';
import { pageFailureMessage } from './page-failure';

// The empty `then` drops the translate function that `changeLanguage` resolves to: Vitest would
// call a function returned from here as a clean-up after the test.
beforeEach(() => i18n.changeLanguage('en').then(() => {}));

// `tlh` begins with the letters of `tl` yet ends in English, so a locale has to be matched by
// whole subtags and not by its first letters.
it.each([
  ['zh-TW', 'zh-Hant'],
  ['zh-Hant', 'zh-Hant'],
  ['zh-CN', 'zh-Hans'],
  ['zh', 'zh-Hans'],
  ['tl-PH', 'fil'],
  ['nn', 'nb'],
  ['pt-BR', 'pt'],
  ['sr-Latn', 'sr'],
  ['tlh', 'en'],
])('shows the locale %s in %s', (locale, language) => {
  expect(mapLocaleToUiLanguage(locale)).toBe(language);
});

describe('the language at the start', () => {
  // Returns the writes along with the language, so a test can also prove that nothing was stored.
  const start = async (stored: unknown, locale = 'zh-TW') => {
    const { bridge, calls } = createFakeBridge({ 'config:get': () => stored, 'config:getLocale': () => locale });
    return { language: await chooseStartupLanguage(bridge), written: calls.filter(([name]) => name === 'config:set') };
  };

  it('is the stored one', async () => {
    expect(await start('de')).toEqual({ language: 'de', written: [] });
    expect(i18n.language).toBe('de');
  });

  // `xx` is no interface language and so counts as nothing stored; the locale `zh-TW` then
  // decides.
  it('is the system language where none is stored, and is then stored', async () => {
    expect(await start('xx')).toEqual({ language: 'zh-Hant', written: [['config:set', 'ui.language', 'zh-Hant']] });
  });

  // The failed read lands in the `catch` of `chooseStartupLanguage`, so the locale is not asked
  // for either.
  it('is English when the settings cannot be read', async () => {
    const { bridge } = createFakeBridge({ 'config:get': () => Promise.reject(new Error('closed')) });
    expect(await chooseStartupLanguage(bridge)).toBe('en');
  });
});

describe('a text', () => {
  // The value of `step` holds a slot and a `$&`, which a string replacement would expand. A second
  // pass would turn its `{{total}}` into 3.
  it('is filled in one pass, whatever the values hold', () => {
    expect(i18n.t('onboarding.stepOf', { step: '{{total}} $& <b>', total: 3 })).toBe('Step {{total}} $& <b> of 3');
  });

  it('takes the plural form of its count', () => {
    expect(i18n.t('ocr.pagesCompleted', { count: 1, done: 0 })).toBe('0 of 1 page completed');
    expect(i18n.t('ocr.pagesCompleted', { count: 4, done: 2 })).toBe('2 of 4 pages completed');
  });

  // The Welsh bundle added here has one key, so `common.close` has to come from English.
  it('is English where a language has none yet', async () => {
    expect(dropTodoEntries({ 'common.ok': '[TODO] OK', 'common.back': 'Zurück' })).toEqual({ 'common.back': 'Zurück' });
    i18n.addResourceBundle('cy', 'translation', { 'common.back': 'Yn ôl' });
    await i18n.changeLanguage('cy');
    expect([i18n.t('common.back'), i18n.t('common.close')]).toEqual(['Yn ôl', 'Close']);
  });
});

describe('a failure', () => {
  const prefix = "Error invoking remote method 'project:startOCR': Error: ";

  // The full disk carries no code and is known by its words, while `disk on fire` matches nothing
  // and gets the fallback. A status that is an object leaves its slot empty.
  it.each([
    [new Error(`${prefix}OCR_INPUT_MISSING_MANY {"page":3,"more":2}: gone`), 'Page 3 and 2 more: the source files are'],
    ['AI_REQUEST_FAILED {"status":{"a":1}}: x', 'The model did not answer correctly (code ). Try again'],
    [new Error('disk on fire'), 'Try again or start fresh.'],
    [new Error(`${prefix}database or disk is full`), 'Free up space'],
    [undefined, 'Try again or start fresh.'],
  ])('%s is told in our own words', (error, message) => {
    expect(failureMessage(error, 'recovery.restoreFailedHint')).toContain(message);
  });
});

// Several rows match more than one rule and pin the order of `pageFailureRules`: `429 after
// timeout` is a rate limit, and a refused connection to Ollama with `fetch failed` is a network
// error.
it.each([
  [null, 'unexpected'],
  ['   ', 'generic'],
  ['EACCES: permission denied, open', 'accessDenied'],
  ['EPERM: operation not permitted', 'filePermission'],
  ['connect ECONNREFUSED 127.0.0.1:11434', 'network'],
  ['Cannot connect to Ollama: fetch failed', 'network'],
  ['Cannot connect to Ollama', 'ollamaDown'],
  ['Request failed with status code 503', 'overloaded'],
  ['no answer after 1500 ms', 'serverError'],
  ['429 after timeout', 'rateLimited'],
  ['{"error":{"message":"quota exceeded"}}', 'rateLimited'],
  ['{"error":"model \\"x\\" not found, try pulling it"}', 'modelMissing'],
  ['{"error":{"code":"request timed out"}}', 'timeout'],
  ['{"broken', 'generic'],
  ['response truncated (done_reason=length)', 'truncated'],
] as const)('tells the page error %j as %s', (error, kind) => {
  expect(pageFailureMessage(error)).toBe(i18n.t(`failure.page.${kind}`));
});

// The text after the code would match the timeout rule, but a coded error does not reach the
// rules.
it('prefers the code of a page error to its words', () => {
  expect(pageFailureMessage('OCR_INPUT_MISSING {"page":3}: timeout')).toBe(
    'Page 3: the source file is missing. Import the document again.',
  );
});

// 400 ms rounds to zero seconds, which are still written below a minute. 3,725,000 ms is 1 h 2 min
// 5 s, and the third unit is cut.
it('writes durations and days', () => {
  expect([400, 65_000, 3_725_000, 7_200_000].map(formatDuration)).toEqual([
    '0 sec',
    '1 min 5 sec',
    '1 hr 2 min',
    '2 hr',
  ]);
  // The date is read as UTC, and 10:30 UTC falls on 30 December from UTC-10 to UTC+13, so the test
  // hardly depends on the machine's time zone.
  expect(formatDate('2026-12-30 10:30:00', 'en')).toBe('Dec 30, 2026');
  expect(formatDate('never')).toBe('');
});
