/*
 * Checks that rows of scores, one for each token, decode into the likeliest entities whose classes
 * may follow each other, and that class names lead to labels.
 */
import { expect, it } from 'vitest';
import { labelOfClass } from './class-labels';
import { decodeClasses, readClasses } from './decode-classes';

const begins = ['O', 'B-PER', 'I-PER', 'B-CITY', 'I-CITY'];
/**
 * With an E class, O cannot follow B-PER, so E-PER wins with 4 against 5.
 */
const ends = ['O', 'B-PER', 'I-PER', 'E-PER', 'S-PER'];

it.each<[what: string, classes: string[], scores: number[][], expected: string[]]>([
  [
    'the likeliest classes',
    begins,
    [
      [0, 9, 0, 0, 0],
      [0, 0, 9, 0, 0],
      [9, 0, 0, 0, 0],
    ],
    ['PER 0-2'],
  ],
  [
    'no inside without a beginning',
    begins,
    [
      [9, 0, 0, 0, 0],
      [1, 3, 4, 0, 0],
      [9, 0, 0, 0, 0],
    ],
    ['PER 1-2'],
  ],
  [
    'no change of kind inside',
    begins,
    [
      [0, 9, 0, 0, 0],
      [0, 0, 3, 0, 4],
      [0, 0, 9, 0, 0],
    ],
    ['PER 0-3'],
  ],
  [
    'two that touch',
    begins,
    [
      [0, 9, 0, 0, 0],
      [0, 9, 0, 0, 0],
    ],
    ['PER 0-1', 'PER 1-2'],
  ],
  [
    'an end for what began',
    ends,
    [
      [0, 9, 0, 0, 0],
      [5, 0, 0, 4, 0],
      [9, 0, 0, 0, 0],
    ],
    ['PER 0-2'],
  ],
  [
    'one class a kind',
    ['O', 'PER', 'CITY'],
    [
      [0, 9, 0],
      [0, 9, 0],
      [0, 0, 9],
      [9, 0, 0],
    ],
    ['PER 0-2', 'CITY 2-3'],
  ],
])('finds %s', (_what, names, scores, expected) => {
  const entities = decodeClasses(Float32Array.from(scores.flat()), readClasses(names));
  expect(entities.map(({ tokenClass, from, to }) => `${tokenClass.kind} ${from}-${to}`)).toEqual(expected);
});

// CURRENCYNAME contains "name" too, but the words without a label are tried first.
it.each([
  ['GIVENNAME', 'private_person'],
  ['private_url', 'private_url'],
  ['USERNAME', 'private_username'],
  ['CREDITCARDNUMBER', 'account_number'],
  ['ZIPCODE', 'private_address'],
  ['DATE_OF_BIRTH', 'private_date'],
  ['IDCARDNUM', 'private_id'],
  ['TAXNUM', 'private_id'],
  ['CURRENCYNAME', undefined],
  ['MISC', undefined],
])('reads the class %s as %s', (name, label) => {
  expect(labelOfClass(name)).toBe(label);
});
