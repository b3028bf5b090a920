/*
 * Checks the choice of catalogue and the wording of failures. `speak` changes state that the whole
 * module shares, so the order of the steps matters, and a language stays set for later tests.
 */
import { expect, it } from 'vitest';
import { failureText, speak, t } from './texts';

it('speaks the language of the window, and English where that has no text', () => {
  const sealed = new Error('DB_KEY_SEALED: no keychain');
  expect([t('common.cancel'), failureText(sealed)]).toEqual(['Cancel', expect.stringMatching(/restart Quorvan/)]);
  speak('ru-RU');
  expect([t('common.cancel'), t('nav.project')]).toEqual(['Отмена', 'Project']);
  speak('tlh');
  expect(t('ocr.pageLabel', { number: 3 })).toBe('Page 3');
});

it('tells a failure without a code in its own words', () => {
  expect(failureText(new Error('The disk is on fire'))).toBe('The disk is on fire');
});
