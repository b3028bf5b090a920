/*
 * Runs withoutMixedUp on broken ligatures, and on the same signs where nothing beside them marks a
 * ligature.
 */
import { expect, it } from 'vitest';
import { withoutMixedUp } from './pdf-letters';

it.each([
  ['Gri昀昀椀n, 昀氀at 4', 'Griffin, flat 4'],
  ['Gri昀케n, Pfif昀ner', 'Griffin, Pfiffner'],
  ['\uF0DEne pro\uF0DEle, \uF0DE Next', 'fine profile, \uF0DE Next'],
  ['ل䐧', 'لا'],
  ['山田昀さん', '山田昀さん'],
])('repairs %s', (text, expected) => {
  expect(withoutMixedUp(text)).toBe(expected);
});
