/*
 * Checks the two judgements on extracted text: whether it can be real language, and whether single
 * words hold broken signs.
 */
import { expect, it } from 'vitest';
import { hasTornWords, makesSense } from './makes-sense';

/**
 * Below 100 letters `makesSense` lets a text pass. The row of shifted letters counts 25 once, but
 * 750 after thirty repeats.
 */
const repeat = (text: string) => `${text} `.repeat(30);

it.each([
  ['a letter', repeat('Sehr geehrter Herr Müller, wir schreiben Ihnen wegen des Vertrags.'), true],
  ['Czech words without vowels', repeat('Pan Dvořák z Brna napsal, že vlk zmrzl.'), true],
  ['Greek', repeat('Ο κύριος Παπαδόπουλος'), true],
  ['a table of codes', repeat('A 440 B 493 lll'), true],
  ['letters of another order', repeat('Wklv frqwdfw lv vljqhg kjkl mxmw'), false],
  ['signs without names', repeat('\u0003\u0005\u0007 \u0004'), false],
])('tells whether %s makes sense', (_, text, expected) => {
  expect(makesSense(text)).toBe(expected);
});

// The last two rows hold real "û" and "þ", which must not count as wrong ligatures.
it.each([
  ['Ste\u001Ben', true],
  ['M\uE0A1ller', true],
  ['\uE0A1 Phone: 12', false],
  ['\u000F first point', false],
  ['Herr Steûen', true],
  ['the oþce', true],
  ['Un goûter, dûment, à jeun, en août: le stoûpa et le jeûne', false],
  ['Steinþór á Alþingi, með ryþma og algóriþma, Guðþrúður', false],
])('finds torn words in %j', (text, expected) => {
  expect(hasTornWords(text)).toBe(expected);
});
