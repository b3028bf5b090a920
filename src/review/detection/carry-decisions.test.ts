/*
 * Checks how `carryDecisions` treats an accepted piece inside a longer find: it is dropped while
 * that find hides it, and kept once the user has rejected the find.
 */
import { expect, it } from 'vitest';
import { findIn } from '../testing/test-review';
import { carryDecisions } from './carry-decisions';

const text = 'Jan Kowalski';
const span = (value: string, decision: 'pending' | 'accepted' | 'rejected', origin = 'detector') => ({
  ...findIn(text, value),
  decision,
  origin,
});

it.each([
  ['a find hides it too', [], ['Jan Kowalski pending']],
  ['the user lets that find stand', [span(text, 'rejected', 'manual')], ['Jan accepted', 'Jan Kowalski rejected']],
])('keeps hidden what the user has hidden, when %s', (_, others, expected) => {
  const found = { ...span(text, 'pending'), label: 'private_org' as const, propagatedFrom: null, mergeTail: false };
  // The accepted piece is 0 to 3 and the find 0 to 12; a rejection at 0:12 takes that find out of
  // the cover.
  const carried = carryDecisions([found], [span('Jan', 'accepted'), ...others]);
  expect(carried.map((each) => `${each.text} ${each.decision}`)).toEqual(expected);
});
