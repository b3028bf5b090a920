/*
 * Runs the way out of a review, from the latest save through the quality gate and the user's
 * consent to the written file, against a fake bridge. Questions and notices of the page land in
 * one list, `questions`, so an exact length also proves that nothing else was said. Handlers
 * passed to `openFakeReview` replace single replies of the main process, and `library` holds the
 * stored document, the user's answers and the failure of a save. Most timing cases decide on a
 * span while something is still pending, then compare what is stored with what the user decided.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { ReviewPageQuality, ReviewQualityStatus, ReviewSource } from '../../shared/review';
import { openFakeReview } from '../testing/open-fake-review';
import { exportReviewedText, freeze } from './hand-over';
import { saveBeforeUnload } from './open-review';
import { passQualityGate } from './quality-gate';

// One gate test spies on the bridge, and that must not reach the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * A status that gives the gate nothing to ask about. Cases spread it and change only the part they
 * are about.
 */
const clear: ReviewQualityStatus = { pages: [], spansOutdated: null, scanReads: null, detectionDegraded: null };

describe('an export', () => {
  it('saves, checks, asks, writes, and remembers how the review ended', async () => {
    const { review, decide, stored, callsOf, close, wait } = await openFakeReview();
    decide('Jan', 'accepted');
    await exportReviewedText(review);
    expect(stored()).toBe('Jan accepted, Ewa pending, Zorza pending');
    // The save and the export both store the spans and answer with a new revision. The page has to
    // follow both, or its next save would build on an old one.
    expect([callsOf('review:save').length, callsOf('review:exportFile').length, review.expectedRevision]).toEqual([
      1, 1, 3,
    ]);
    close();
    await wait();
    // Exactly one record, although the review was exported and then closed. The outcome belongs to
    // the review as a whole: it is "accepted" while two of the three spans are still pending.
    expect(callsOf('redactionFeedback:record')).toEqual([
      {
        mode: 'legal',
        engines: ['presidio'],
        language: 'en',
        spanCount: 3,
        byLabel: { private_person: 2, private_org: 1 },
        outcome: 'accepted',
        rating: null,
        issueReason: null,
        note: null,
      },
    ]);
  });

  it('says where the file is, or why there is none', async () => {
    const { review, questions, callsOf } = await openFakeReview();
    await exportReviewedText(review);
    expect(questions.at(-1)).toBe('Saved to /home/ana/letter.txt');
    // Without a detection the export ends before it saves or asks anything, so the count of
    // written files below stays at one.
    review.set({ hasDetection: false });
    await exportReviewedText(review);
    expect(questions.at(-1)).toBe('Run detection to find personal data in this document.');
    expect(callsOf('review:exportFile')).toHaveLength(1);
  });

  it('names what may have been missed, wherever it stands', async () => {
    const suggest = (text: string, start: number, score: number) =>
      ({ text, start, end: start + text.length, score, kind: 'name-pair', label: 'private_person' }) as const;
    // The expected order follows the scores, not the text: Ola (0.6) comes before Ewa (0.5). Maj
    // (0.4) is not named, nor is Jan, which scores highest but which the user has just rejected.
    const candidates = [
      suggest('Ewa', 8, 0.5),
      suggest('Jan', 0, 0.9),
      suggest('Maj', 16, 0.4),
      suggest('Ola', 20, 0.6),
    ];
    const { review, questions, decide } = await openFakeReview('{private_person:Jan} met Ewa in Maj\nOla', {
      'review:residual': () => ({ candidates, total: 4, truncated: false, truncatedRanges: [], language: 'pl' }),
    });
    decide('Jan', 'rejected');
    await exportReviewedText(review);
    expect(questions[0]).toMatch(/^Possibly missed: Ola, Ewa\n\nDetection can miss/);
  });

  /** An export whose dialog is open until `pick` is called. */
  async function openPicker() {
    // Does nothing until the export has reached its dialog. Called earlier, it would leave the
    // export waiting for good.
    let pick = () => {};
    // The handlers below use `opened` themselves. That works because they are called only after
    // this assignment is done.
    const opened = await openFakeReview(undefined, {
      'review:exportFile': async ({ spans, expectedRevision }) => {
        // The spans are stored before the dialog opens, so even a cancelled export answers with a
        // new revision that the page has to adopt.
        const revision = opened.store(spans, expectedRevision);
        await new Promise<void>((resolve) => (pick = resolve));
        return { canceled: true, filePath: null, revision };
      },
      'review:detect': () => {
        // Moves the stored document on to revision 9, so that the export still waiting in its
        // dialog no longer matches the revision of the page.
        opened.library.document = { ...opened.library.document, revision: 9 };
        const engines = { requested: [], ready: [], failed: [] };
        const { spans } = opened.library.document;
        return { spans, spanCount: 3, byLabel: {}, mode: 'legal', language: 'en', engines, revision: 9 };
      },
    });
    const exported = exportReviewedText(opened.review);
    // Lets the export save, pass the gate and get its consent, so that the dialog is open when the
    // test goes on.
    await opened.wait();
    return {
      ...opened,
      // Looks up the inner `pick` when it is called, since the handler replaces it. The wait
      // afterwards leaves time for a save that was queued behind the export.
      pick: async () => {
        pick();
        await exported;
        await opened.wait(500);
      },
    };
  }

  it('keeps the decisions that are made while the user picks a file', async () => {
    const { decide, wait, pick, stored, questions } = await openPicker();
    decide('Ewa', 'rejected');
    // The dialog stays open all this time. The new decision has to wait for its turn and then go
    // on top of what the export stored.
    await wait(2000);
    await pick();
    expect(stored()).toBe('Jan pending, Ewa rejected, Zorza pending');
    // The one entry is the export's own question: a cancelled export reports nothing, and no
    // warning about a stale revision appears.
    expect(questions).toHaveLength(1);
  });

  // `pick` is never called here, so the turn of the export never ends. The decision must be stored
  // without waiting for it.
  it('keeps them also when the page is left, and the window closes before a file is picked', async () => {
    const { decide, wait, close, stored } = await openPicker();
    decide('Ewa', 'rejected');
    close();
    saveBeforeUnload();
    await wait();
    expect(stored()).toBe('Jan pending, Ewa rejected, Zorza pending');
  });

  // Each case gets the whole opened review and does its part between the decision and the answer
  // of the dialog.
  it.each([
    ['the user cancels', (_: Awaited<ReturnType<typeof openPicker>>) => {}],
    ['the window closes', ({ review }: Awaited<ReturnType<typeof openPicker>>) => review.autosave.saveBeforeUnload()],
  ])('costs no decision on a detection that came meanwhile when %s', async (_what, end) => {
    const opened = await openPicker();
    const { detection, decide, pick, stored, questions } = opened;
    // All spans are pending, so this run discards no decision and asks nothing. The late answer of
    // the export carries an older revision than 9, and adopting it would set the page back.
    await detection.runDetection({ mode: 'legal' });
    decide('Ewa', 'rejected');
    end(opened);
    await pick();
    expect(stored()).toBe('Jan pending, Ewa rejected, Zorza pending');
    expect(questions).toHaveLength(1);
  });

  it('that fails after the spans were stored costs no later decision', async () => {
    const { review, decide, library, wait, stored, questions } = await openFakeReview(undefined, {
      'review:exportFile': ({ spans, expectedRevision }) => {
        // The main process has stored the spans, but the page never gets the new revision as a
        // reply. It has to find out for itself, or the decision below could not be saved.
        library.document = { ...library.document, spans, revision: expectedRevision + 1 };
        // The path contains the name of an error code on purpose. It must not be taken for a stale
        // revision, and it must not show up in the message to the user.
        throw new Error('EBUSY: file is locked, open /home/a/STALE_REVISION/letter.txt');
      },
    });
    await exportReviewedText(review);
    decide('Ewa', 'rejected');
    await wait(500);
    expect(stored()).toBe('Jan pending, Ewa rejected, Zorza pending');
    expect(questions.at(-1)).toBe('Export failed. The redacted file could not be written.');
  });

  it('writes nothing when the spans change while the user is asked', async () => {
    const { review, decide, library, callsOf, questions } = await openFakeReview();
    library.answer = () => {
      // A question is listed before it is answered, so a length of 1 means that the export
      // question is open. The yes that follows was given for other spans and does not count.
      if (questions.length === 1) decide('Ewa', 'rejected');
      return true;
    };
    await exportReviewedText(review);
    expect(callsOf('review:exportFile')).toEqual([]);
    expect(questions.at(-1)).toMatch(/changed while the confirmation was open/);
  });

  it('stops when the latest decisions cannot be saved', async () => {
    const { review, decide, library, callsOf, questions } = await openFakeReview();
    library.failure = 'disk full';
    decide('Ewa', 'rejected');
    await exportReviewedText(review);
    expect(questions).toEqual([expect.stringContaining('Nothing was written.')]);
    // The failed save ends the export before the gate asks for the quality of the pages.
    expect(callsOf('review:qualityStatus')).toEqual([]);
    // The flag has to fall after a failure too, since an export that finds it raised returns at
    // once.
    expect(review.state.exporting).toBe(false);
  });
});

it('a frozen review goes on from the new revision', async () => {
  const { review, decide, wait, stored } = await openFakeReview();
  await freeze(review);
  decide('Ewa', 'rejected');
  await wait(500);
  // Freezing stores the spans as a new revision. The later save succeeds only because the page has
  // adopted it.
  expect([stored(), review.expectedRevision]).toEqual(['Jan pending, Ewa rejected, Zorza pending', 3]);
});

it('a review is not frozen while a detection runs, and keeps its finds', async () => {
  const { review, detection, wait, stored } = await openFakeReview(undefined, {
    'review:detect': () => new Promise(() => {}),
  });
  // This detection never ends, so awaiting it would hang the test.
  void detection.runDetection({ mode: 'legal' });
  await wait();
  expect(await freeze(review)).toEqual({ ok: false, code: 'GATE' });
  // While a run is under way the page holds an empty list of spans. Freezing that would have wiped
  // the three stored ones.
  expect(stored()).toBe('Jan pending, Ewa pending, Zorza pending');
});

describe('a hidden value that can be read elsewhere', () => {
  // Braces mark the hidden spans. The same name in capitals and the same number without spaces
  // count as readable copies, while the single "Ewa" at the end does not.
  const letter = '{private_person manual:Ewa Kos} and {private_phone:601 202 303}. EWA KOS, call 601202303! Ewa';
  const question = 'Hidden in one place and still readable in another: Ewa Kos (1), 601 202 303 (1).';

  it('is hidden there too before anything leaves', async () => {
    const { review, stored, questions } = await openFakeReview(letter);
    expect(await passQualityGate(review)).toBe(true);
    expect(questions).toEqual([question]);
    expect(stored()).toBe('Ewa Kos pending, 601 202 303 pending, EWA KOS accepted, 601202303 accepted');
    // The copies are hidden by now, so the second pass has nothing left to ask.
    expect(await passQualityGate(review)).toBe(true);
    expect(questions).toHaveLength(1);
  });

  it('stays when the user says so, and is asked about again only when the list has changed', async () => {
    const { review, decide, library, shown, questions } = await openFakeReview(letter);
    library.answer = ({ onCheckboxChange }) => {
      // The user unticks the box but agrees to go on: the gate opens, and no span is added.
      onCheckboxChange?.(false);
      return true;
    };
    expect([await passQualityGate(review), await passQualityGate(review)]).toEqual([true, true]);
    expect(questions).toEqual([question]);
    expect(shown()).toBe('Ewa Kos pending, 601 202 303 pending');
    // Rejecting a value changes what is hidden, and with it the list, so the earlier answer no
    // longer covers it.
    decide('Ewa Kos', 'rejected');
    await passQualityGate(review);
    expect(questions).toHaveLength(2);
  });

  it('stops everything when the user goes back', async () => {
    const { review, library, shown } = await openFakeReview(letter);
    library.answer = () => false;
    expect(await passQualityGate(review)).toBe(false);
    expect(shown()).toBe('Ewa Kos pending, 601 202 303 pending');
  });
});

describe('the quality gate', () => {
  const quality = (pageScore: ReviewPageQuality['pageScore'], confirmed = false) => ({
    pageScore,
    wordCount: 40,
    confirmed,
  });
  // `page` is spread last and so replaces the defaults, for example the good quality or the
  // version "v1".
  const pages = (count: number, page: object) =>
    Array.from({ length: count }, (_, at) => ({
      pageNumber: at + 1,
      textVersion: 'v1',
      quality: quality('good'),
      ...page,
    }));
  // Copies the text version of each page from the status, so that the gate sees no page as read
  // again.
  const sourcesOf = (status: ReviewQualityStatus) =>
    status.pages.map(
      ({ pageNumber: index, textVersion }): ReviewSource => ({
        kind: 'page',
        index,
        textVersion,
        label: '',
        startOffset: 0,
      }),
    );
  // Words were read on the page, but no span was found there.
  const bare = { zeroSpans: { wordCount: 40, confirmed: false } };
  const scanReads = {
    version: 'v',
    confirmed: false,
    files: [{ chapterIndex: 0, title: '', pageScore: 'poor', wordCount: 9 }],
  } as const;

  // Of eight poor pages six are named and the rest counted. Unmeasured pages are named up to six,
  // while seven give only their number: "not measured: 7" is a count, not page 7.
  it.each([
    [
      'poor pages',
      { pages: pages(8, { quality: quality('poor') }) },
      /not at all: 1, 2, 3, 4, 5, 6 and 2 more\. Names/,
    ],
    [
      'six unmeasured pages',
      { pages: pages(6, { quality: quality('unknown') }) },
      /not measured: 1, 2, 3, 4, 5, 6\.\n\nHave/,
    ],
    ['seven unmeasured pages', { pages: pages(7, { quality: quality('unknown') }) }, /not measured: 7\.\n\nHave/],
    ['pages without a find', { pages: pages(1, bare) }, /^Pages where words were read but nothing was detected: 1\./],
    ['a scanned file without a name', { scanReads }, /measured quality: Scanned file 1\./],
    ['checked pages', { pages: pages(2, { quality: quality('poor', true) }) }, undefined],
  ])('asks about %s', async (_, part, message) => {
    const status = { ...clear, ...part } as ReviewQualityStatus;
    const { review, questions } = await openFakeReview(undefined, {
      'review:qualityStatus': () => status,
      'review:confirmOcrQuality': (request) => ({
        confirmedPages: request.pages.map(({ pageNumber }) => pageNumber),
        changedPages: [],
        zeroSpanConfirmed: request.zeroSpanPages?.map(({ pageNumber }) => pageNumber),
        scanReadsConfirmed: request.scanReadsVersion === 'v',
      }),
    });
    review.set({ sources: sourcesOf(status) });
    expect(await passQualityGate(review)).toBe(true);
    expect(questions).toEqual(message ? [expect.stringMatching(message)] : []);
  });

  it('names the pages that are missing, each set once, and holds nobody back', async () => {
    const { review, questions } = await openFakeReview();
    review.set({
      sources: sourcesOf({ ...clear, pages: pages(3, {}) }),
      missingPages: { unread: [5, 6, 7], failed: [4] },
    });
    const status = { ...clear, pages: pages(3, {}) };
    vi.spyOn(review.bridge.review, 'qualityStatus').mockResolvedValue(status);
    expect([await passQualityGate(review), await passQualityGate(review)]).toEqual([true, true]);
    const question = '3 of 7 pages completed. Pending: 5–7 · Error: 4';
    expect(questions).toEqual([question]);
    // The total is still seven, but the set is another one, so the user is told again.
    review.set({ missingPages: { unread: [], failed: [4, 5, 6, 7] } });
    await passQualityGate(review);
    expect(questions).toEqual([question, '3 of 7 pages completed. Error: 4–7']);
  });

  it('says when nothing at all was detected', async () => {
    const status = { ...clear, pages: pages(2, bare) };
    // This text has no marked span at all, unlike the default one used above, so the question
    // speaks of the whole document and not of single pages.
    const { review, questions, library } = await openFakeReview('Jan', { 'review:qualityStatus': () => status });
    library.answer = () => false;
    review.set({ sources: sourcesOf(status) });
    expect(await passQualityGate(review)).toBe(false);
    expect(questions[0]).toMatch(/^Nothing was detected in the whole document\./);
  });

  it('gives up after three attempts under which the pages change', async () => {
    const status = { ...clear, pages: pages(1, { quality: quality('poor') }) };
    const { review, questions } = await openFakeReview(undefined, {
      'review:qualityStatus': () => status,
      'review:confirmOcrQuality': () => ({ confirmedPages: [], changedPages: [1] }),
    });
    review.set({ sources: sourcesOf(status) });
    expect(await passQualityGate(review)).toBe(false);
    expect(questions).toHaveLength(3);
  });

  it.each([
    ['detection was incomplete', { detectionDegraded: { failed: ['zef'] } }, /Detection was incomplete/],
    ['the spans are out of date', { spansOutdated: { pages: [2], dropped: 1 } }, /out of date/],
    ['the main process answers less than it should', { scanReads: undefined }, /could not be checked/],
  ])('stops while %s', async (_, part, message) => {
    const { review, questions } = await openFakeReview(undefined, {
      'review:qualityStatus': () => ({ ...clear, ...part }) as ReviewQualityStatus,
    });
    expect(await passQualityGate(review)).toBe(false);
    expect(questions).toEqual([expect.stringMatching(message)]);
  });

  it('notices pages that are read again, and reloads when the user agrees', async () => {
    const status = { ...clear, pages: pages(3, { textVersion: 'v2' }) };
    const { review, emit, wait, callsOf, questions } = await openFakeReview(undefined, {
      'review:qualityStatus': () => status,
    });
    // The page knows pages 1 and 2 at "v1", the status has three at "v2". Two have another version
    // and the third is new, hence 1, 2, 3 below.
    review.set({ sources: sourcesOf({ ...clear, pages: pages(2, {}) }) });
    // An event of another project, which must not count here.
    emit('project:ocrComplete', { projectId: 'q', processedPages: 1 });
    emit('project:ocrComplete', { projectId: 'p', processedPages: 1 });
    await wait(400);
    // Comes 400 ms after the first event of this project, and both together lead to a single
    // check.
    emit('project:ocrComplete', { projectId: 'p', processedPages: 1 });
    await wait(500);
    expect([review.state.textChangedPages, callsOf('review:qualityStatus').length]).toEqual([[1, 2, 3], 1]);
    // The user agrees to reload, yet the gate still answers no, because the new text has not been
    // reviewed. The second load is that reload; the first one opened the review.
    expect(await passQualityGate(review)).toBe(false);
    expect(questions).toEqual([expect.stringContaining('page(s) 1, 2, 3 was read again')]);
    expect([review.state.textChangedPages, callsOf('review:load').length]).toEqual([[], 2]);
  });
});
