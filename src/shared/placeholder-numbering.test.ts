/*
 * Checks how assignPlaceholders numbers the spans of one text. Each row lists values in text order
 * with the placeholders they should get, so a row pins both which values share a number and the
 * order in which new ones are given out.
 */
import { expect, it } from 'vitest';
import type { DetectedSpan, PiiLabel } from './pii';
import { assignPlaceholders } from './placeholder-numbering';

type Value = [label: PiiLabel, text: string, more?: Partial<DetectedSpan>];

/**
 * The offsets can all be 0 because numbering goes by the order of the array and never reads them.
 * The fields in "more" are spread last, and the slice drops the angle brackets.
 */
const number = (...values: Value[]) =>
  assignPlaceholders(
    values.map(([label, text, more]) => ({ start: 0, end: 0, label, text, confidence: 1, detectedBy: [], ...more })),
  ).map(({ placeholder }) => placeholder.slice(1, -1));

// "(22) 601-20.30" and "22/6012030" both normalize to 226012030. Nowakiem takes number 1 before
// Nowak is reached, since the sources are collected beforehand; Kowalski never stands alone, so
// both Kowalskim fall back to their own spelling. A tail has an empty key, which is never stored,
// yet it uses up a number.
it.each<[string, Value[], string[]]>([
  [
    'a person keeps one number whatever the case and blanks',
    [
      ['private_person', 'Jan Kowalski'],
      ['private_person', 'Anna Nowak'],
      ['private_person', 'jan  kowalski'],
    ],
    ['PRIVATE_PERSON_1', 'PRIVATE_PERSON_2', 'PRIVATE_PERSON_1'],
  ],
  [
    'phone and identity numbers are compared by their digits, each label for itself',
    [
      ['private_phone', '(22) 601-20.30'],
      ['private_id', '4405 1401359'],
      ['private_phone', '22/6012030'],
      ['private_id', '44051401359'],
    ],
    ['PRIVATE_PHONE_1', 'PRIVATE_ID_1', 'PRIVATE_PHONE_1', 'PRIVATE_ID_1'],
  ],
  [
    'organisations keep their case',
    [
      ['private_org', 'Nova'],
      ['private_org', 'NOVA'],
    ],
    ['PRIVATE_ORG_1', 'PRIVATE_ORG_2'],
  ],
  [
    'an echo shares the number of its source only when that stands alone somewhere',
    [
      ['private_person', 'Nowakiem', { propagatedFrom: 'Nowak' }],
      ['private_person', 'Nowak'],
      ['private_person', 'Kowalskim', { propagatedFrom: 'Kowalski' }],
      ['private_person', 'Kowalskim', { propagatedFrom: 'Kowalski' }],
    ],
    ['PRIVATE_PERSON_1', 'PRIVATE_PERSON_1', 'PRIVATE_PERSON_2', 'PRIVATE_PERSON_2'],
  ],
  [
    'the tail of a cut span never shares a number',
    [
      ['private_person', 'ski'],
      ['private_person', 'ski', { mergeTail: true }],
      ['private_person', 'ski', { mergeTail: true }],
    ],
    ['PRIVATE_PERSON_1', 'PRIVATE_PERSON_2', 'PRIVATE_PERSON_3'],
  ],
])('%s', (_, values, expected) => expect(number(...values)).toEqual(expected));
