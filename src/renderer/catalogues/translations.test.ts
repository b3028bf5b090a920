/*
 * Compares the translated catalogues with en.json, text by text and as a whole. They are read from
 * the folder at load, so a new JSON file is tested without being named here. Texts marked as still
 * to do must repeat the English and are treated as English. Faults are gathered as strings and
 * compared with an empty list, so that one run shows them all.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { UI_LANGUAGES } from '../../shared/ui-languages';
import english from './en.json';

type Catalogue = Readonly<Record<string, string>>;

const catalogues = readdirSync(import.meta.dirname)
  .filter((file) => file.endsWith('.json') && file !== 'en.json')
  .map((file) => ({
    code: file.slice(0, -'.json'.length),
    texts: JSON.parse(readFileSync(join(import.meta.dirname, file), 'utf8')) as Catalogue,
  }));

const todo = '[TODO] ';
/**
 * Languages may need plural forms that English lacks, such as _few; these are measured against the
 * English _other.
 */
const plural = 'ocr.pagesCompleted_';
const englishOf = (key: string): string | undefined =>
  (english as Catalogue)[key] ?? (key.startsWith(plural) ? english['ocr.pagesCompleted_other'] : undefined);

const count = (text: string, part: string) => text.split(part).length - 1;
/**
 * Sorted, because a translation may order its slots differently; a slot that stands twice in one
 * text must stand twice in the other.
 */
const slotsOf = (text: string) => (text.match(/\{\{\w+\}\}/g) ?? []).sort().join();
const endsOpen = (text: string) => /(\.\.\.|…)$/.test(text);

/** The one text that leaves out a slot on purpose: Polish says "one error" in words. */
const withoutSlot = ['pl ocr.reprocessErrorsOne'];

/** What a translation has in common with its English text. */
const rules: Readonly<Record<string, (text: string, original: string) => boolean>> = {
  'other slots': (text, original) => slotsOf(text) === slotsOf(original),
  'other line breaks': (text, original) => count(text, '\n') === count(original, '\n'),
  'no closing ellipsis': (text, original) => !endsOpen(original) || endsOpen(text),
  'a name or word to type is gone': (text, original) =>
    ['Quorvan', 'Brindlow AI', 'DELETE'].every((name) => !original.includes(name) || text.includes(name)),
  'not composed (form C)': (text) => text === text.normalize('NFC'),
  'direction marks': (text) => !/[\u200e\u200f\u061c\u202a-\u202e\u2066-\u2069]/.test(text),
  // A text runs as its first letter does.
  'a sentence from right to left that begins with a Latin word': (text) =>
    !(/^[a-z]/i.test(text) && /[\u0590-\u08ff].*[.!?؟۔]$/s.test(text)),
};

/** Controls and states that mean different things: who reads one for the other decides wrongly. */
const differentThings = [
  ['common.cancel', 'common.delete'],
  ['common.cancel', 'common.confirm'],
  ['common.cancel', 'common.retry'],
  ['review.ocrQualityConfirmCancel', 'review.ocrQualityConfirmContinue'],
  ['review.textChangedCancel', 'review.textChangedReload'],
  ['rerunOCRConfirm.keepEdits', 'rerunOCRConfirm.replace', 'common.cancel'],
  ['analytics.decline', 'analytics.enable'],
  ['notifications.enable', 'notifications.noThanks', 'notifications.dontAskAgain'],
  ['recovery.restoreFromBackup', 'recovery.startFresh'],
  ['review.spanKeep', 'review.spanRestore', 'common.save'],
  ['review.acceptAll', 'review.rejectAll'],
  ['review.pending', 'review.accepted', 'review.rejected'],
  ['review.residual.redact', 'review.residual.dismiss', 'common.dismiss', 'onboarding.skip'],
  ['review.paneOriginal', 'review.paneRedacted'],
  ['review.showOriginal', 'review.showRedacted'],
  ['review.feedbackAccurate', 'review.feedbackInaccurate'],
  ['home.filterClearAll', 'modePicker.clear', 'setup.removeFile', 'common.delete'],
  ['ocr.statusReady', 'ocr.statusRunning', 'ocr.statusComplete'],
];

/**
 * After the mark, the English must follow word for word, so a change in en.json turns up here as a
 * fault. Marked texts skip the rules. An entry in withoutSlot lifts only the rule on slots.
 */
function faultsOfText(code: string, key: string, text: string): string[] {
  const original = englishOf(key);
  if (original === undefined) return ['unknown key'];
  if (text.startsWith(todo)) return text === todo + original ? [] : ['marked, but not the English text'];
  const broken = Object.keys(rules).filter((rule) => !rules[rule]!(text, original));
  return withoutSlot.includes(`${code} ${key}`) ? broken.filter((rule) => rule !== 'other slots') : broken;
}

it.each(catalogues)('$code.json fits the English texts', ({ code, texts }) => {
  // A marked or absent text falls back to English, so a translation that equals an untranslated
  // neighbour is found too.
  const shown = (key: string) => (texts[key]?.startsWith(todo) ? undefined : texts[key]) ?? englishOf(key);
  const rule = new Intl.PluralRules(code);
  // A row with two equal labels gives a set smaller than the row. The counts 0 to 200 call up the
  // plural forms a language needs: in Polish 1 gives one, 2 gives few and 5 gives many, and a
  // catalogue without such a key fails.
  const faults = [
    ...Object.entries(texts).flatMap(([key, text]) => faultsOfText(code, key, text).map((fault) => `${key}: ${fault}`)),
    ...differentThings.filter((row) => new Set(row.map(shown)).size < row.length).map((row) => `${row}: alike`),
    ...Array.from({ length: 201 }, (_, n) => plural + rule.select(n)).filter((key) => !texts[key]),
  ];
  // Many counts name the same missing plural key, so repeated faults are merged.
  expect([...new Set(faults)]).toEqual([]);
});

it('there is one for each language of the menu', () => {
  const codes = UI_LANGUAGES.map((language) => language.code as string).filter((code) => code !== 'en');
  expect(catalogues.map(({ code }) => code).sort()).toEqual(codes.sort());
});

// A single word can be at home in ten languages, as "E-mail" is.
it("has today's English wherever ten languages hold the same phrase", () => {
  // One phrase in ten catalogues that differs from en.json counts as outdated English; in nine it
  // would pass. Only texts with white space are compared, and marked ones are left to the test
  // above.
  const faults = Object.entries(english).flatMap(([key, original]) => {
    const held = catalogues
      .flatMap(({ texts }) => texts[key] ?? [])
      .filter((text) => /\s/.test(text) && !text.startsWith(todo));
    return [...new Set(held)]
      .filter((text) => text !== original && held.filter((other) => other === text).length >= 10)
      .map((text) => `${key}: ${text}`);
  });
  expect(faults).toEqual([]);
});
