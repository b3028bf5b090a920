/*
 * Checks how known placeholders are found again in a text that was rewritten on its way, and how
 * values are put back in their place. The cases fix the limits of the tolerant search: what still
 * counts as a spelling, what is ambiguous, and that offsets point into the original text.
 */
import { expect, it } from 'vitest';
import { canonicalPlaceholderLabel, findPlaceholderTokens, replaceTokenMatches } from './placeholder-tokens';
import { cpuTimeOf } from './testing/cpu-time';

const known = (...tokens: string[]) => new Set(tokens);

// PRIVATE is a filler, so the known token has the key angle|PERSON|3, which "imię 3" also yields.
// Numbers are compared as text, so 03 is not 3, and a label of fillers alone gives no key.
it.each([
  ['&lt;OSOBA 3&gt;', true],
  ['\\<PERSON\\_3\\>', true],
  ['\\u003cprivate_person_3\\u003e', true],
  ['< PRIVATE PERSON_3 >', true],
  ['<imię 3>', true],
  ['[[PERSON_3]]', false],
  ['<PERSON_3]]', false],
  ['<PERSON_03>', false],
  ['<PERSON3>', false],
  ['<PRIVATE NUMBER 3>', false],
  ['<CONSTRUCTOR_3>', false],
])('reads %s as the person with number 3: %s', (raw, found) => {
  const text = `Dear ${raw}, <PRIVATE_PERSON_3>`;
  const { matches } = findPlaceholderTokens(text, known('<PRIVATE_PERSON_3>'), 'narrow');
  expect(matches.map((match) => [match.raw, text.slice(match.start, match.end)])).toEqual([
    ...(found ? [[raw, raw]] : []),
    ['<PRIVATE_PERSON_3>', '<PRIVATE_PERSON_3>'],
  ]);
});

it('reports a spelling that could mean two placeholders, and still takes the exact ones', () => {
  const tokens = known('<PERSON_1>', '<PRIVATE_PERSON_1>');
  const { matches, ambiguous } = findPlaceholderTokens('<PERSON_1> <person 1> <PRIVATE_PERSON_1>', tokens, 'narrow');
  expect(matches.map(({ token }) => token)).toEqual(['<PERSON_1>', '<PRIVATE_PERSON_1>']);
  // Both known tokens reduce to the key angle|PERSON|1. The exact search runs first and does not
  // use keys, so only the spelling between the two exact tokens is in doubt.
  expect(ambiguous).toEqual([{ start: 11, end: 21, raw: '<person 1>', tokens: ['<PERSON_1>', '<PRIVATE_PERSON_1>'] }]);
});

it('takes only literal placeholders of the known set unless asked for more', () => {
  const text = '<PERSON_1> <PERSON_2> <person 1>';
  expect(findPlaceholderTokens(text, known('<PERSON_1>')).matches.map(({ start }) => start)).toEqual([0]);
});

it('finds a token of a snapshot by its code, label word and number', () => {
  const token = '<PV_7QK2MX_PERSON_1>';
  // The code is an ordinary label word here, so 7QK2MY gives another key and finds nothing.
  const { matches } = findPlaceholderTokens('&lt;pv 7qk2mx osoba 1&gt; <PV_7QK2MY_PERSON_1>', known(token), 'narrow');
  expect(matches.map((match) => match.token)).toEqual([token]);
});

it('replaces what the map knows and leaves the rest as written', () => {
  const text = 'Hi <name 1>, call <PHONE_1>.';
  const { matches } = findPlaceholderTokens(text, known('<PERSON_1>', '<PHONE_1>'), 'narrow');
  // The phone token is matched because it is known, but the map has no value for it, so its raw
  // text stays.
  expect(replaceTokenMatches(text, matches, new Map([['<PERSON_1>', 'Jan']]))).toBe('Hi Jan, call <PHONE_1>.');
});

it.each([
  [['private', 'email', 'address'], 'EMAIL'],
  [['ADRES'], 'ADDRESS'],
  [['PRYWATNY', 'Rachunek'], 'ACCOUNT_NUMBER'],
  [['PRIVATE', 'NUMBER'], ''],
])('%j names the label %s', (words, label) => expect(canonicalPlaceholderLabel(words)).toBe(label));

it('takes linear time on hostile text', async () => {
  // The known set must not be empty and the mode must be "narrow", or the search returns before it
  // reaches the tolerant pattern.
  const time = (text: string) => cpuTimeOf(() => findPlaceholderTokens(text, known('<PERSON_1>'), 'narrow'));
  for (const piece of ['<', '<A_1', 'a ', '<a a a a a a ', '1_', '&lt; '])
    expect(await time(piece.repeat(300_000 / piece.length))).toBeLessThan(1000);
});
