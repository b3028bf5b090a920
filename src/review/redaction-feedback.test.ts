/*
 * Tests recording and listing of feedback through its channels. Values of the wrong kind are
 * either cleaned or refused, depending on the field, and the list shows what was really stored.
 */
import { expect, it } from 'vitest';
import { openTestReview } from './testing/test-review';

const feedback = {
  mode: 'legal',
  engines: ['zef'],
  language: 'pl',
  spanCount: 3,
  byLabel: { secret: 3 },
  outcome: 'accepted',
} as const;

it('keeps how a review ended, cleaned of what does not belong there', async () => {
  const { call } = await openTestReview();
  // Each odd value has its own fate: 7 is dropped from the engines, -1 becomes 0, 2.7 becomes 2,
  // 'many' is dropped, the note is cut to 500, and the shell's version replaces the one sent.
  const given = {
    ...feedback,
    engines: ['zef', 7],
    language: 5,
    spanCount: -1,
    byLabel: { secret: 2.7, private_id: 'many' },
    rating: 2,
    issueReason: 'missed_pii',
    note: 'x'.repeat(600),
    appVersion: '0',
  };
  const stored = await call('redactionFeedback:record', given as never);
  expect(stored).toMatchObject({
    ...feedback,
    language: '',
    spanCount: 0,
    byLabel: { secret: 2 },
    rating: 2,
    issueReason: 'missed_pii',
    note: 'x'.repeat(500),
    appVersion: '1.0.7',
  });
  const next = await call('redactionFeedback:record', feedback);
  expect(next).toMatchObject({ rating: null, issueReason: null, note: null });
  // Both records may fall into the same millisecond; the order then rests on the rowid.
  expect(await call('redactionFeedback:list')).toEqual([next, stored]);
  expect(await call('redactionFeedback:list', 1, 1)).toEqual([stored]);
});

it.each([
  [{ mode: 'fast' }, 'fast'],
  [{ outcome: 'lost' }, 'lost'],
  [{ issueReason: 'none' }, 'none'],
  [{ rating: 6 }, 'Invalid redaction feedback rating: 6'],
])('refuses %j', async (more, ending) => {
  const { call } = await openTestReview();
  await expect(call('redactionFeedback:record', { ...feedback, ...more } as never)).rejects.toThrow(
    new RegExp(`${ending}$`),
  );
  // The checks throw before the insert, so a refused record leaves no row.
  expect(await call('redactionFeedback:list')).toEqual([]);
});
