/*
 * Runs findValues on small texts and compares the slices that it reports, so each expected entry
 * is the text as written there, not the value searched for. Entries stand in order of their start,
 * the longer first where two start together. A last test bounds the CPU time for a large input.
 */
import { expect, it } from 'vitest';
import { findValues } from './find-values';
import { cpuTimeOf } from './testing/cpu-time';

const found = (text: string, ...values: string[]) =>
  findValues(text, values).map(({ start, end }) => text.slice(start, end));

it.each<[why: string, text: string, values: string[], found: string[]]>([
  ['every place, whatever the case', 'Jan Kos, JAN KOS, jan kos', ['Jan Kos'], ['Jan Kos', 'JAN KOS', 'jan kos']],
  ['whole words only', 'Janek, xJan, Jan2, Jan-Kos, (Jan)', ['Jan'], ['Jan', 'Jan']],
  ['a word beside a number', 'Jan 5 Jan', ['Jan'], ['Jan', 'Jan']],
  ['over a line break', 'Bud-Max Sp.\n  z o.o.', ['Bud-Max Sp. z o.o.'], ['Bud-Max Sp.\n  z o.o.']],
  [
    'numbers with other blanks',
    'PL61109010140000 and 40 1090 1014',
    ['PL61 1090 1014 0000', '4010901014'],
    ['PL61109010140000', '40 1090 1014'],
  ],
  ['no word in place of two', 'maybe', ['may be'], []],
  [
    'accents written either way',
    'Lefe\u0300vre\u0301 Lefèvre',
    ['Lefèvré', 'Lefe\u0300vre'],
    ['Lefe\u0300vre\u0301', 'Lefèvre'],
  ],
  ['values inside others', 'Jan Kos', ['Kos', 'Jan Kos', 'Jan'], ['Jan Kos', 'Jan', 'Kos']],
  ['signs at the edges', 'tel.+48 601 (x)', ['+48 601', '(x)'], ['+48 601', '(x)']],
  ['scripts without blanks', '田中さんと田中', ['田中'], ['田中', '田中']],
  ['nothing for blanks', ' a  b ', [' ', '', 'a'], []],
])('finds %s', (_, text, values, expected) => expect(found(text, ...values)).toEqual(expected));

it('takes no longer for thousands of values', async () => {
  // Different numbers give different names, since the product is written out in full in base 36.
  const word = (n: number) => `Name${(n * 7919).toString(36)}`;
  // The text repeats 20,000 names ten times each, and the values are the first 10,000 of them, so
  // half of its words are finds.
  const text = Array.from({ length: 200_000 }, (_, n) => word(n % 20_000)).join(' ');
  const values = Array.from({ length: 10_000 }, (_, n) => word(n));
  expect(await cpuTimeOf(() => findValues(text, values))).toBeLessThan(5000);
});
