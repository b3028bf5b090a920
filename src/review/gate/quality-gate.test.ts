/*
 * Tests what keeps a project's text from being handed over and how the user's word lifts it. Each
 * test opens a review of its own, changes what is stored by reading pages again, calling channels
 * or running plain SQL, and then looks at the gate's message or at the status that
 * review:qualityStatus answers. Confirmations send back text versions from an earlier status, so a
 * test can change a text between the user's look and their word.
 */
import { expect, it } from 'vitest';
import type { PageQuality } from '../../shared/page-quality';
import { findIn, goodQuality, openTestReview } from '../testing/test-review';
import { assertHandOverAllowed } from './hand-over-gate';

type Review = Awaited<ReturnType<typeof openTestReview>>;
const poor: PageQuality = { ...goodQuality, pageScore: 'poor' };
/**
 * Ten words with one name in them. The length of 49 also decides where pages begin in the first
 * test.
 */
const names = 'Ann and nine more words stand here, so it counts.';

/**
 * Turns the gate's throw into a text, so that one pattern can expect either a message or 'open'.
 */
const gateOf = (review: Review, projectId: string) => {
  try {
    assertHandOverAllowed(review.db, projectId);
    return 'open';
  } catch (error) {
    return (error as Error).message;
  }
};

// The first row changes nothing and shows that the project passes as set up. The later rows start
// from the same state, so their messages come from their own change.
it.each<[string, (review: Review, projectId: string) => unknown, RegExp]>([
  ['all is well', () => {}, /^open$/],
  [
    'an engine was missing',
    ({ db }) => db.exec(`UPDATE projects SET detection_degraded = 'damaged'`),
    /last detection was incomplete/,
  ],
  ['a page was read again', ({ readPage }, id) => readPage(id, 2, `${names} Bob`), /text on page 2 changed/],
  [
    'pages were not measured and others read poorly',
    ({ readPage }, id) => {
      // The text stays the same in these reads, so only the measures differ. Page 1 is poor, while
      // null and 'unknown' both count as unmeasured, which is why the message names pages 2 and 3
      // alone.
      readPage(id, 1, names, poor);
      readPage(id, 2, names, null);
      readPage(id, 3, names, { pageScore: 'unknown', wordCount: 10 });
    },
    /^2 pages were read without .* pages 2, 3 /,
  ],
  ['a page was read poorly', ({ readPage }, id) => readPage(id, 3, names, poor), /^1 scanned page was .* page 3 /],
  [
    'a scanned file was not measured',
    ({ repository }, id) => repository.setScanReads(id, [{ quality: goodQuality }, {}]),
    /^1 scanned file was/,
  ],
  ['a page has words and no finds', ({ db }) => db.exec('DELETE FROM review_spans WHERE id = 2'), /Check page 2/],
])('says what is in the way when %s', async (_, change, expected) => {
  const review = await openTestReview();
  const projectId = review.createProject(names, names, names);
  // Two characters stand between joined pages: 49 + 2 = 51, so 'Ann' starts at 0, 51 and 102. Each
  // page needs its span, or the gate would ask about pages without finds.
  const place = names.length + 2;
  const spans = [0, 1, 2].map((page) => {
    const find = findIn(names, 'Ann');
    return { ...find, start: find.start + page * place, end: find.end + page * place };
  });
  // Detection has to come before the change: one row needs spans made for the older text, another
  // needs stored spans to delete.
  await review.detect(projectId, spans);
  await change(review, projectId);
  expect(gateOf(review, projectId)).toMatch(expected);
});

it('names no missing engines when their record is damaged, and still lets nothing out', async () => {
  const { db, call, createProject } = await openTestReview();
  const projectId = createProject(names);
  db.exec(`UPDATE projects SET detection_degraded = 'damaged'`);
  // The damaged record is read as an empty list of failed engines. loadReview turns an empty list
  // into null, while the gate's status keeps the object, so the project still counts as degraded
  // there.
  expect((await call('review:load', { projectId })).detectionDegraded).toBeNull();
  expect((await call('review:qualityStatus', { projectId, purpose: 'gate' })).detectionDegraded).toEqual({
    failed: [],
  });
});

it('takes the word of the user only for the text that they saw', async () => {
  const review = await openTestReview();
  const { call, createProject, readPage } = review;
  const projectId = createProject(names, names, '9 words are too few for a missed page, surely');
  readPage(projectId, 1, names, poor);
  // expectsFinds goes by the stored measure: with 9 words, page 3 is not asked about although it
  // has no spans.
  readPage(projectId, 3, '9 words are too few for a missed page', { ...goodQuality, wordCount: 9 });
  const seen = await call('review:qualityStatus', { projectId, purpose: 'refresh' });
  expect(seen.pages).toMatchObject([
    { pageNumber: 1, quality: { pageScore: 'poor', confirmed: false } },
    { pageNumber: 2, zeroSpans: { wordCount: 40, confirmed: false } },
    { pageNumber: 3 },
  ]);
  // Page 1 has no spans either, but it is poor and is asked about for its quality instead.
  expect(seen.pages.map((page) => 'zeroSpans' in page)).toEqual([false, true, false]);
  expect(seen).toMatchObject({ spansOutdated: null, scanReads: null, detectionDegraded: null });

  // Sends one list for both questions. matchConfirmedPages leaves out pages that are not open for
  // a question, so page 3 turns up in none of the answer's lists.
  const confirm = (pages = seen.pages) => call('review:confirmOcrQuality', { projectId, pages, zeroSpanPages: pages });
  // The text changes after the status was taken, so the version sent for page 1 no longer fits.
  // Page 2 keeps its version and is confirmed.
  readPage(projectId, 1, `${names} Bob`, poor);
  expect(await confirm()).toEqual({
    confirmedPages: [],
    changedPages: [1],
    zeroSpanConfirmed: [2],
    zeroSpanChanged: [],
  });
  expect(gateOf(review, projectId)).toMatch(/read poorly/);
  const { pages } = await call('review:qualityStatus', { projectId, purpose: 'gate' });
  expect(await confirm(pages)).toMatchObject({ confirmedPages: [1], changedPages: [] });
  expect(gateOf(review, projectId)).toBe('open');

  // The word on a poor page is stored as a time, not as a version, so storing a new text has to
  // clear it, or the gate would stay open.
  readPage(projectId, 1, `${names} Eve`, poor);
  expect(gateOf(review, projectId)).toMatch(/read poorly/);
});

it('asks again about a page that had finds in the meantime', async () => {
  const review = await openTestReview();
  const { call, createProject } = review;
  const projectId = createProject(names);
  const { pages } = await call('review:qualityStatus', { projectId, purpose: 'refresh' });
  await call('review:confirmOcrQuality', { projectId, pages: [], zeroSpanPages: pages });
  expect(gateOf(review, projectId)).toBe('open');
  // A rejected span counts too, since listZeroSpanPages does not look at decisions. The
  // confirmation must go while the span stands: the text and its version stay the same here, so an
  // old one would hold again once the span is gone.
  const spans = [{ ...findIn(names, 'Ann'), decision: 'rejected' as const }];
  const saved = await call('review:save', { projectId, spans, redactedText: '', expectedRevision: 0 });
  await call('review:save', { projectId, spans: [], redactedText: '', expectedRevision: saved.revision });
  expect(gateOf(review, projectId)).toMatch(/Check page 1/);
});

it('binds the word on scanned files to their texts', async () => {
  const { call, createProject, repository } = await openTestReview();
  const projectId = createProject();
  const chapter = { chapterIndex: 0, title: 'Scan', text: 'Dear Ann', wordCount: 2 };
  repository.saveChapters(projectId, [chapter]);
  repository.setScanReads(projectId, [{ chapterIndex: 0, title: 'Scan', quality: poor }]);
  const { scanReads } = await call('review:qualityStatus', { projectId, purpose: 'refresh' });
  expect(scanReads).toMatchObject({ confirmed: false, files: [{ chapterIndex: 0, title: 'Scan', pageScore: 'poor' }] });
  const confirm = () =>
    call('review:confirmOcrQuality', { projectId, pages: [], scanReadsVersion: scanReads!.version });
  expect(await confirm()).toMatchObject({ scanReadsConfirmed: true, scanReadsChanged: false });
  expect(await call('review:qualityStatus', { projectId, purpose: 'refresh' })).toMatchObject({
    scanReads: { confirmed: true },
  });
  // Only the chapter's text changes, not the record of the reads. The version is a hash over both,
  // so the one that confirm still sends no longer fits.
  repository.saveChapters(projectId, [{ ...chapter, text: 'Dear Eve' }]);
  expect(await confirm()).toMatchObject({ scanReadsConfirmed: false, scanReadsChanged: true });
});
