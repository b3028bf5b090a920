/*
 * Tests the review:residual channel from request to answer, with findResiduals called in the
 * test's own process instead of a thread. That lets a spy count the real scans, which shows when a
 * cached one was used. The rows and limits at the end cover requests that the channel refuses.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ensureResidualScanReady, scanResidual } from '../../detection/residual/scan-residual';
import { guardOwnMark } from '../../shared/narration-tags';
import type { ReviewSpan } from '../../shared/review';
import { findIn, openTestReview } from '../testing/test-review';
import { findResiduals } from './find-residuals';
import { registerResidualHandler } from './residual-channel';

// With spy, the real functions still run and their calls are recorded.
vi.mock('../../detection/residual/scan-residual', { spy: true });

const letter = 'Please write to jan@example.com or ola@example.com.';

let elapsed = 0;
beforeEach(() => {
  vi.mocked(scanResidual).mockClear();
  vi.useFakeTimers({ toFake: ['performance'] });
  // A new fake clock starts over in each test, so the advance itself has to grow: 60,001 ms, then
  // 120,002 and so on. Only performance is faked; other timers run as usual.
  vi.advanceTimersByTime((elapsed += 60_001)); // each test has a minute of its own
  return () => vi.useRealTimers();
});

async function openResidualReview(...pages: string[]) {
  const review = await openTestReview();
  // The scan itself is synchronous and cannot wait for its preparation, so that has to be finished
  // before the first request.
  await ensureResidualScanReady();
  registerResidualHandler(
    review.shell,
    () => review.db,
    async (request) => findResiduals(request),
  );
  const projectId = review.createProject(...pages);
  // Options come after projectId and may replace it, which the refused requests below make use of.
  const find = async (options: object = {}) => {
    const result = await review.call('review:residual', { projectId, ...options } as never);
    return { ...result, texts: result.candidates.map(({ text }) => text) };
  };
  return { ...review, projectId, find };
}

const spanOf = (value: string, decision: ReviewSpan['decision']) => ({ ...findIn(letter, value), decision });

it('finds what no redaction covers, on the page or, without its spans, in the library', async () => {
  const { find, detect, projectId } = await openResidualReview(letter);
  await detect(projectId, [findIn(letter, 'jan@example.com')]);
  expect((await find()).texts).toEqual(['ola@example.com']);
  // The spans sent take the place of the stored ones. A rejected span covers nothing, so jan shows
  // up again, while a pending one hides ola.
  const spans = [spanOf('jan@example.com', 'rejected'), spanOf('ola@example.com', 'pending')];
  expect(await find({ spans })).toMatchObject({ texts: ['jan@example.com'], total: 1, truncated: false });
});

it('reads comments as text, and tells places of the review', async () => {
  const review = '# Ask\n# jan@example.com\n\n# or ola@example.com';
  const { find } = await openResidualReview(review.split('\n').map(guardOwnMark).join('\n'));
  // The scan runs on a text without line marks, and its finds are mapped back. Places therefore
  // count the marks: jan stands at 8 to 23 and ola at 30 to 45.
  const start = review.indexOf('jan');
  const spans = [{ start, end: start + 15, decision: 'pending' }];
  const { candidates } = await find({ spans });
  expect(candidates).toMatchObject([{ start: review.indexOf('ola'), end: review.length, text: 'ola@example.com' }]);
});

it('scans again only when the answer could differ', async () => {
  const { find, readPage, projectId } = await openResidualReview(letter, letter);
  const jan = (decision: ReviewSpan['decision']) => ({ spans: [spanOf('jan@example.com', decision)] });
  await find(jan('pending'));
  await find(jan('accepted'));
  // The range is applied after the cache, so it needs no new scan. It starts at 51 and so leaves
  // out ola at 35 on the first page; both addresses of the second page remain.
  expect(await find({ ...jan('accepted'), range: { start: letter.length, end: 500 } })).toMatchObject({ total: 2 });
  expect(scanResidual).toHaveBeenCalledTimes(1);
  // From here each call changes something that the digest holds: the covering spans, then the
  // minimum score, then the text. With the first scan that makes four.
  await find(jan('rejected'));
  await find({ ...jan('rejected'), minScore: 0.5 });
  readPage(projectId, 2, 'Nothing.');
  await find({ ...jan('rejected'), minScore: 0.5 });
  expect(scanResidual).toHaveBeenCalledTimes(4);
});

// A stored language wins over what the text looks like and is cut to two letters, so 'pl-PL' gives
// 'pl' for an English letter. Without one the text decides, and 'en' is the last resort.
it.each([
  ['pl-PL', letter, 'pl'],
  [null, 'Call me.', 'en'],
  [null, 'Der Vertrag wurde gestern von beiden Seiten unterschrieben und liegt nun beim Notar.', 'de'],
])('scans a project of the language %s with the text "%s" as %s', async (stored, text, language) => {
  const { find, db, projectId } = await openResidualReview(text);
  db.prepare('UPDATE projects SET language = ? WHERE id = ?').run(stored, projectId);
  expect((await find()).language).toBe(language);
});

it('answers at once for an empty text', async () => {
  const { find } = await openResidualReview(' ');
  // The blank text returns before the language is worked out, so the project's missing one stays
  // null instead of becoming 'en'.
  expect(await find()).toMatchObject({ candidates: [], total: 0, language: null });
  expect(scanResidual).not.toHaveBeenCalled();
});

it('leaves each page its best 300', async () => {
  const addresses = (count: number) => Array.from({ length: count }, (_, i) => `a${i}@example.com`).join(' ');
  // The second page has 1 + 300 = 301 candidates, one too many. The total of 2 + 301 + 3 = 306 is
  // counted before the cut, and 305 remain. The web address goes although it stands first, because
  // the choice is by score; the rest keep their order.
  const { find } = await openResidualReview(addresses(2), `www.weak.example ${addresses(300)}`, addresses(3));
  const { total, truncated, truncatedRanges, texts } = await find();
  expect([total, truncated, truncatedRanges.length, texts.length]).toEqual([306, true, 1, 305]);
  expect(texts).not.toContain('www.weak.example');
  expect(texts.slice(0, 3)).toEqual(['a0@example.com', 'a1@example.com', 'a0@example.com']);
});

/**
 * A valid span, so that a row fails only for the part it spoils. The letter has 51 characters,
 * which puts an end of 999 outside it.
 */
const span = spanOf('jan@example.com', 'pending');
it.each([
  [{ projectId: '' }, 'review:residual: projectId must be a text of 1 to 200 characters'],
  [{ projectId: 'gone' }, 'review:residual: project not found'],
  [{ minScore: 1.5 }, 'review:residual: minScore must be a number in [0, 1]'],
  [{ minScore: '0.5' }, 'review:residual: minScore must be a number in [0, 1]'],
  [{ range: { start: 5, end: 5 } }, 'review:residual: range must'],
  [{ range: [] }, 'review:residual: range must'],
  [{ spans: {} }, 'review:residual rejected: spans must be a list'],
  [{ spans: Array(100_001).fill(span) }, 'review:residual rejected: too many spans (limit 100000)'],
  [{ spans: [span, { ...span, end: 999 }] }, 'review:residual rejected: spans[1].end must be'],
  [{ spans: [{ ...span, label: 'name' }] }, 'review:residual rejected: spans[0].label is not'],
  [{ spans: [{ ...span, decision: 'no' }] }, 'spans[0].decision must be accepted, rejected or pending'],
])('refuses a request that makes no sense (%#)', async (request, reason) => {
  const { find } = await openResidualReview(letter);
  await expect(find(request)).rejects.toThrow(reason);
});

it('refuses the 121st request within a minute', async () => {
  const { find } = await openResidualReview('');
  // The fake clock stands still during the loop, so all these requests fall into one minute
  // however long they take. Empty texts count as well, though nothing is scanned.
  for (let i = 0; i < 120; i++) await find();
  await expect(find()).rejects.toThrow('review:residual: too many requests, try again in a moment');
});
