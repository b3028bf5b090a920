/*
 * Exercises loading and saving a review through its channels, over a library in memory. A typical
 * test creates a project, runs a fake detection to get a revision, sends decisions built on that
 * revision with review:save and reads back with review:load what was kept. In between, pages or
 * chapters change, to see which decisions follow their words to a new place and which are given
 * up. A save names the revision its spans were built on, and fails with STALE_REVISION once that
 * is outdated. The table at the end calls the validator directly, without a database.
 */
import { expect, it } from 'vitest';
import type { ReviewSpan } from '../shared/review';
import { findIn, openTestReview } from './testing/test-review';
import { validateReviewSpans } from './validate-review-spans';

/**
 * The words that the tests look up here occur once each, so the first place that findIn takes is
 * the right one. Ann stands at 22 to 25, and the whole text is 51 characters long.
 */
const text = 'Jan Kowalski wrote to Ann in Warsaw about the rent.';
const accepted = (...args: Parameters<typeof findIn>): ReviewSpan => ({ ...findIn(...args), decision: 'accepted' });

// Covers the cleaning of page texts, the offsets of each page after it, and the case where joining
// the pages changes them.
it('puts the text together from pages, and says where each of them stands', async () => {
  const { call, createProject, repository, db } = await openTestReview();
  const projectId = createProject('One [pause] page', '', '# Three  pages\n\n\n\nby Ann');
  expect((await call('review:load', { projectId })).originalText).toMatch('One [pause] page\n\nThree');
  // Pages of earlier versions may hold tags.
  const store = (page: number, text: string) =>
    db.prepare('UPDATE project_pages SET ocr_text = ? WHERE page_number = ?').run(text, page);
  // Writing the column directly goes past savePageOCRResult. A [pause] that came in through
  // readPage was kept as words of the page in the load above; the same characters put straight
  // into the row are taken for a tag and removed.
  store(1, 'One [pause] page');
  repository.setTitlePage(projectId, 1);
  const { originalText, sources } = await call('review:load', { projectId });
  expect(originalText).toBe('One page\n\nThree pages\n\nby Ann');
  // The numbers differ after the empty page. Offsets add each length and a break of two: 0, then 0
  // + 8 + 2 = 10, then 10 + 0 + 2 = 12. The joined text has no second break for the empty page, so
  // page 3 really starts at 10 and, being 19 long, ends at 29. The empty page gets the empty range
  // 8 to 8, where the page before it ended.
  expect(sources.map(({ label, startOffset, textRange }) => [label, startOffset, textRange])).toEqual([
    ['Title page', 0, { start: 0, end: 8 }],
    ['Page 2', 10, { start: 8, end: 8 }],
    ['Page 3', 12, { start: 10, end: 29 }],
  ]);
  expect(sources[0]).toMatchObject({ kind: 'page', index: 1, quality: { pageScore: 'good', confirmed: false } });

  // The tag only closes once the pages are joined, so nothing says where either of them stands.
  store(1, 'One [title: long');
  store(2, 'name] two');
  // Page 3 is unchanged and still gets null. When the text of page 1 can't be found in the joined
  // text, there is no known place from which to search on, so mapPageWindows gives up on that page
  // and all after it.
  const joined = await call('review:load', { projectId });
  expect(joined.originalText).toBe('One two\n\nThree pages\n\nby Ann');
  expect(joined.sources.map(({ textRange }) => textRange)).toEqual([null, null, null]);
});

// A project without pages falls back to its chapters. A blank title becomes a label counted from
// 1, although the index counts from 0, and the second chapter starts at 8 + 2 = 10. Quality is
// expected for the chapter that has a scan read.
it('reads the chapters while no page is complete', async () => {
  const { call, createProject, repository } = await openTestReview();
  const projectId = createProject();
  repository.saveChapters(projectId, [
    { chapterIndex: 0, title: ' ', text: 'Dear Ann', wordCount: 2 },
    { chapterIndex: 1, title: 'Scan', text: 'Yours', wordCount: 1 },
  ]);
  repository.setScanReads(projectId, [
    { chapterIndex: 1, title: 'Scan', quality: { pageScore: 'unknown', wordCount: 1 } },
  ]);
  expect(await call('review:load', { projectId })).toMatchObject({
    originalText: 'Dear Ann\n\nYours',
    sources: [
      { kind: 'chapter', index: 0, label: 'Chapter 1', startOffset: 0 },
      { label: 'Scan', startOffset: 10, quality: { pageScore: 'unknown', wordCount: 1, confirmed: false } },
    ],
  });
});

// The new reading ends in Eve, so Ann and Warsaw have lost their words while Jan still fits.
// Loading twice shows that the count stays at 2: a load that added its finding to the stored count
// again would answer 4.
it('leaves out spans that no longer fit the text, and counts them once', async () => {
  const { call, createProject, detect, readPage } = await openTestReview();
  const projectId = createProject(text);
  await detect(projectId, [findIn(text, 'Jan'), findIn(text, 'Ann'), findIn(text, 'Warsaw')]);
  readPage(projectId, 1, 'Jan Kowalski wrote to Eve');
  for (let time = 0; time < 2; time++)
    expect(await call('review:load', { projectId })).toMatchObject({
      spans: [{ text: 'Jan' }],
      spansOutdated: { pages: [1], dropped: 2 },
    });
});

// A change of a page's status must not count as a change of its text. The save still passes with
// the revision from before the status was set, and reading the same words again afterwards drops
// nothing, so spansOutdated stays null.
it.each(['processing', 'pending', 'error'] as const)(
  'keeps every decision when a page is read again, and meanwhile (%s)',
  async (status) => {
    const { call, createProject, detect, readPage, repository } = await openTestReview();
    const projectId = createProject('Dear Ann,', text);
    const whole = `Dear Ann,\n\n${text}`;
    const expectedRevision = await detect(projectId, [findIn(whole, 'Ann'), findIn(whole, 'Warsaw')]);
    repository.updatePageOCRStatus(projectId, 1, status);
    const { spans } = await call('review:load', { projectId });
    const decided = spans.map((span) => ({ ...span, decision: 'rejected' as const }));
    await call('review:save', { projectId, spans: decided, redactedText: '', expectedRevision });
    readPage(projectId, 1, 'Dear Ann,');
    expect(await call('review:load', { projectId })).toMatchObject({
      spans: [
        { text: 'Ann', decision: 'rejected' },
        { text: 'Warsaw', decision: 'rejected' },
      ],
      spansOutdated: null,
    });
  },
);

// Both chapters hold the word Jan with opposite decisions, so matching by word alone could put the
// rejection on the wrong one. Emptying the first chapter takes its rejected Jan away, and
// everything behind it moves 13 to the left: Jan from 13 to 0, Bob from 21 to 8.
it('keeps each decision on its own words when a chapter is edited', async () => {
  const { call, repository, detect } = await openTestReview();
  const projectId = repository.createProject('Letters', undefined, '/letters.txt').id;
  const chapter = { title: '', wordCount: 4 };
  repository.saveChapters(projectId, [
    { ...chapter, chapterIndex: 0, text: 'Jan and Ann' },
    { ...chapter, chapterIndex: 1, text: 'Jan and Bob' },
  ]);
  const whole = 'Jan and Ann\n\nJan and Bob';
  // findIn finds the first Jan both times, so the second is moved by hand to 13, which is the 11
  // characters of the first chapter and the break of two.
  const [first, second] = [findIn(whole, 'Jan'), { ...findIn(whole, 'Jan'), start: 13, end: 16 }];
  const expectedRevision = await detect(projectId, [first, second, findIn(whole, 'Bob')]);
  const decisions = ['rejected', 'accepted', 'accepted'] as const;
  const spans = (await call('review:load', { projectId })).spans.map((span, i) => ({
    ...span,
    decision: decisions[i]!,
  }));
  await call('review:save', { projectId, spans, redactedText: '', expectedRevision });
  repository.updateChapterText(projectId, 0, '');
  expect((await call('review:load', { projectId })).spans).toMatchObject([
    { text: 'Jan', start: 0, decision: 'accepted' },
    { text: 'Bob', start: 8, decision: 'accepted' },
  ]);
});

// The new reading swaps May and Mav, so the rejected word May now stands in a name. Carrying the
// rejection over to it would leave that name readable, so the decision is dropped. The accepted
// rent is kept, once, though the word now occurs twice. The outcome must be the same whether the
// spans were already stored when the text changed or arrive after it.
it.each(['before', 'after'])('hides rather more than less when a page is read again %s the save', async (time) => {
  const { call, createProject, readPage, detect } = await openTestReview();
  const old = 'In May the rent is due for Mav Smith.';
  const projectId = createProject(old);
  const expectedRevision = await detect(projectId, [findIn(old, 'May')]);
  const spans = [{ ...findIn(old, 'May'), decision: 'rejected' as const }, accepted(old, 'rent', 'secret')];
  const save = () => call('review:save', { projectId, spans, redactedText: '', expectedRevision });
  if (time === 'after') await save();
  readPage(projectId, 1, 'In Mav the rent, all rent, is due for May Smith.');
  // The error does not mean that nothing was stored. When only the text has changed, saveReview
  // stores the spans at their new places first and then throws, so that the window reads the text
  // anew. The accepted rent was in no detection, so it can only come from this save.
  if (time === 'before') await expect(save()).rejects.toThrow('STALE_REVISION');
  expect((await call('review:load', { projectId })).spans).toMatchObject([{ text: 'rent', decision: 'accepted' }]);
});

// The edit turns Ann into Anna, which touches the find Ann Lee and costs it its decision. Bob
// merely moves from 19 to 20, and the second page from 25 to 31, so the decisions there move
// along.
it('keeps the decisions on all other words when a page is read again, and the detection due then does too', async () => {
  const { call, createProject, readPage, detect, startDetection } = await openTestReview();
  const old = `Dear Ann Lee, call Bob.\n\n${text}`;
  const projectId = createProject('Dear Ann Lee, call Bob.', text);
  const finds = [findIn(old, 'Ann Lee'), findIn(old, 'Bob'), findIn(old, 'Kowalski'), findIn(old, 'Warsaw')];
  const expectedRevision = await detect(projectId, [...finds, findIn(old, 'about')]);
  const own = accepted(old, 'rent', 'secret');
  const missedLater = { ...findIn(old, 'about'), decision: 'accepted' as const };
  const spans = [...finds.map((find) => ({ ...find, decision: 'rejected' as const })), missedLater, own];
  const save = () => call('review:save', { projectId, spans, redactedText: '', expectedRevision });
  await save();

  const now = `Dear Anna Lee, call Bob soon.\n\n${text}`;
  readPage(projectId, 1, 'Dear Anna Lee, call Bob soon.');
  // Sending the old spans again from the old revision must fail and leave what is stored as it
  // was, which the next check confirms.
  await expect(save()).rejects.toThrow('STALE_REVISION');
  const kept = ['Bob rejected', 'Kowalski rejected', 'Warsaw rejected', 'about accepted', 'rent accepted'];
  const stored = async () => {
    const document = await call('review:load', { projectId });
    // Comparing the words alone would miss a span whose offsets had not moved, so each range is
    // also cut out of the new text.
    expect(document.spans.every(({ start, end, text: word }) => now.slice(start, end) === word)).toBe(true);
    return document.spans.map(({ text: word, decision }) => `${word} ${decision}`);
  };
  expect(await stored()).toEqual(kept);

  // Differs from the kept decisions in three ways: Anna Lee is new, Warsaw has another label, and
  // about is not found any more.
  const again = [
    findIn(now, 'Anna Lee'),
    findIn(now, 'Bob'),
    findIn(now, 'Kowalski'),
    findIn(now, 'Warsaw', 'private_org'),
  ];
  const { result, worker } = await startDetection(projectId, { keepDecisions: true });
  worker.find(again);
  await result;
  // With keepDecisions, a find with the same words and label keeps its decision. Warsaw is pending
  // again because its label changed, and the accepted about and rent stay although this detection
  // did not find them.
  expect(await stored()).toEqual(['Anna Lee pending', ...kept.slice(0, 2), 'Warsaw pending', ...kept.slice(3)]);
  await detect(projectId, again);
  // A detection without keepDecisions starts afresh: all finds are pending, and the user's own
  // rent is gone.
  expect(await stored()).toEqual(['Anna Lee pending', 'Bob pending', 'Kowalski pending', 'Warsaw pending']);
});

// The window can't change where a span comes from. Ann matches a detected span, so its stored
// origin, propagatedFrom and mergeTail win over the forged values. Jan Kowalski reaches further
// than the detected Jan, and Warsaw was not detected, so both count as manual.
it('knows itself where a span comes from, and computes the redacted text itself', async () => {
  const { call, createProject, detect, db } = await openTestReview();
  const projectId = createProject(text);
  const echo = { ...findIn(text, 'Ann'), propagatedFrom: 'Anna', mergeTail: true };
  const expectedRevision = await detect(projectId, [findIn(text, 'Jan'), echo]);
  const spans = [
    accepted(text, 'Jan Kowalski'),
    { ...accepted(text, 'Ann'), origin: 'forged', propagatedFrom: 'forged' },
    { ...accepted(text, 'Warsaw', 'private_address'), decision: 'rejected' as const },
  ];
  await call('review:save', { projectId, spans, redactedText: text, expectedRevision });
  expect((await call('review:load', { projectId })).spans).toMatchObject([
    { text: 'Jan Kowalski', origin: 'manual', decision: 'accepted', mergeTail: false },
    { text: 'Ann', origin: 'detector', propagatedFrom: 'Anna', mergeTail: true },
    { text: 'Warsaw', origin: 'manual', decision: 'rejected' },
  ]);
  // The save sent the unredacted text as redactedText, which is ignored. Both accepted names carry
  // number 1 because findIn gives it by default, and the rejected Warsaw stays readable.
  const stored = db.prepare<{ content: string }>('SELECT content FROM project_outputs').all();
  expect(stored).toEqual([{ content: '<PRIVATE_PERSON_1> wrote to <PRIVATE_PERSON_1> in Warsaw about the rent.' }]);
});

// The first save raises the revision by one, so the second, built on the same revision, has to
// fail as a whole; otherwise it would silently replace the decisions of the first.
it('takes one of two saves from the same revision, and nothing of the other', async () => {
  const { call, createProject, detect } = await openTestReview();
  const projectId = createProject(text);
  const expectedRevision = await detect(projectId, [findIn(text, 'Jan')]);
  const save = (...spans: ReviewSpan[]) =>
    call('review:save', { projectId, spans, redactedText: '', expectedRevision });
  const results = await Promise.allSettled([save(accepted(text, 'Ann')), save(accepted(text, 'Warsaw'))]);
  expect(results).toMatchObject([
    { status: 'fulfilled', value: { ok: true, revision: expectedRevision + 1 } },
    { status: 'rejected', reason: { message: 'STALE_REVISION' } },
  ]);
  expect(await call('review:load', { projectId })).toMatchObject({ spans: [{ text: 'Ann' }] });
});

// With isLast, a save may name the revision from before the page's previous save, whose answer it
// may not have heard. Warsaw therefore replaces Ann although both name the same revision. A
// detection in between is no save of that page, so the next attempt is stale.
it('takes the last save of a page that has not heard what became of the one before, but never over newer finds', async () => {
  const { call, createProject, detect } = await openTestReview();
  const projectId = createProject(text);
  const expectedRevision = await detect(projectId, [findIn(text, 'Jan')]);
  const save = (value: string, more: object = {}) =>
    call('review:save', { projectId, spans: [accepted(text, value)], redactedText: '', expectedRevision, ...more });
  const stored = async () => (await call('review:load', { projectId })).spans.map((each) => each.text);

  // A refused save stores nothing and notes no write, so the saves after it can still build on the
  // same revision.
  await expect(save('Ann', { spans: null })).rejects.toThrow('spans must be a list');
  await save('Ann', { isLast: true });
  await save('Warsaw', { isLast: true });
  expect(await stored()).toEqual(['Warsaw']);
  await detect(projectId, [findIn(text, 'Jan')]);
  await expect(save('Ann', { isLast: true })).rejects.toThrow('STALE_REVISION');
  expect(await stored()).toEqual(['Jan']);
});

/**
 * A valid span from which most rows below depart in one field, so that the expected reason can't
 * come from another check.
 */
const span = accepted(text, 'Ann');
// Reasons are matched as parts of the message, so most leave out the index. The label toString is
// a name that every plain object inherits, which a lookup in an object would accept. The last row
// has another label at the same place, which still counts as a duplicate.
it.each<[unknown, string]>([
  [null, 'spans must be a list'],
  [Array(100_001).fill(span), 'too many spans (limit 100000)'],
  [[[]], 'spans[0] must be an object'],
  [[{ ...span, label: 'toString' }], 'spans[0].label is not a known PII label'],
  [[{ ...span, start: -1 }], '.start'],
  [[{ ...span, end: text.length + 1 }], '.end'],
  [[{ ...span, end: span.start }], '.start must lie before .end'],
  [[{ ...span, text: `${text}!` }], '.text must be a string no longer than the source text'],
  [[{ ...span, placeholder: '<PRIVATE_ORG_1>' }], '.placeholder does not have the <LABEL_N> shape for its label'],
  [[{ ...span, confidence: Number.NaN }], '.confidence'],
  [[{ ...span, detectedBy: ['Zef'] }], '.detectedBy'],
  [[{ ...span, decision: 'maybe' }], '.decision'],
  [[{ ...span, mergeTail: 1 }], '.mergeTail must be a boolean'],
  [[{ ...span, propagatedFrom: null }], '.propagatedFrom'],
  [[span, { ...span, label: 'secret', placeholder: '<SECRET_1>' }], 'spans[1] has the same start and end'],
])('refuses spans that nothing could be done with (%#)', (spans, reason) => {
  expect(() => validateReviewSpans(spans, text.length)).toThrow(reason);
});
