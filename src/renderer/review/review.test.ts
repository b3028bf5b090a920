/*
 * Runs the review's models against a fake bridge and checks how decisions, saving, loading and
 * detection act on each other. A test opens a review, may replace the answers of single channels,
 * makes decisions and lets time pass with wait. It then compares what the page shows with what the
 * library has stored, which channels were called and what the user was asked. Order and timing
 * matter throughout: many cases place a decision, a close or a reload in the middle of a call that
 * has not been answered yet.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { ReviewDetectResult } from '../../shared/review';
import { readiness } from '../fake/fake-answers';
import { openFakeReview } from '../testing/open-fake-review';
import { readMarkedSpans } from '../testing/read-marked-spans';
import { ModelReadiness } from './detect/model-readiness';
import { Detection } from './detection';
import { beforeHandOff, exportReviewedText } from './hand-over';
import { loadReview } from './load-review';
import { openReview, reviewOf } from './open-review';
import { reloadAfterTextChange } from './quality-gate';
import { reviewErrorCode } from './review-error-code';

// Keeps one test's clock and its spies on load from reaching the next.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Gives back a function that throws when called, not before. Its inferred type returns never,
 * which is why a handler that later takes its place has to cast its result.
 */
const failing = (message: string) => () => {
  throw new Error(message);
};

/**
 * Builds a detection answer from marked text. The answer holds spans and a revision but no text,
 * and byLabel stays empty.
 */
const found = (marked: string): ReviewDetectResult => {
  const { spans } = readMarkedSpans(marked);
  return { spans, spanCount: spans.length, byLabel: {}, mode: 'legal', revision: 2 };
};

describe('decisions', () => {
  it('are saved together half a second after the last one', async () => {
    const { decide, wait, callsOf, stored, review } = await openFakeReview();
    // Jan is decided at 0 ms and Ewa at 400 ms, which moves the save to 900 ms. At 899 ms nothing
    // has been sent; one millisecond later both decisions go out in one call.
    decide('Jan', 'accepted');
    await wait(400);
    decide('Ewa', 'rejected');
    await wait(499);
    expect(callsOf('review:save')).toHaveLength(0);
    await wait(1);
    expect(stored()).toBe('Jan accepted, Ewa rejected, Zorza pending');
    // Rejecting and accepting again ends where the last save left off, so the count stays at one
    // call.
    decide('Jan', 'rejected');
    decide('Jan', 'accepted');
    await wait(1000);
    expect(callsOf('review:save')).toHaveLength(1);
    expect(review.autosave.state.saveState).toBe('saved');
  });

  it('survive that the page closes right after them', async () => {
    const { decide, wait, close, stored } = await openFakeReview();
    decide('Jan', 'accepted');
    // Closes well before the half second is over, so the save cannot come from the usual delay.
    close();
    await wait();
    expect(stored()).toBe('Jan accepted, Ewa pending, Zorza pending');
  });

  it('survive that the window closes while earlier ones are being saved', async () => {
    const { decide, wait, stored, review, library, store } = await openFakeReview(undefined, {
      'review:save': async ({ spans, expectedRevision, isLast }) => {
        // Stores at once but answers a second later. In between, the library has moved on and the
        // page cannot know the new revision yet.
        const revision = store(spans, expectedRevision, isLast);
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return { ok: true, revision };
      },
    });
    decide('Jan', 'accepted');
    await wait(600);
    decide('Ewa', 'rejected');
    // The first save began at 500 ms and is unanswered until 1500 ms. At 600 ms the second must go
    // out without waiting for it, because a closing window gives no more time.
    review.autosave.saveBeforeUnload();
    await wait();
    // The stored text shows that Ewa's decision arrived too; the revision shows that the second
    // save was taken rather than refused.
    expect([stored(), library.document.revision]).toEqual(['Jan accepted, Ewa rejected, Zorza pending', 3]);
  });

  it('are saved before the review is read again, also those made while others are being saved', async () => {
    const { decide, wait, stored, review, store } = await openFakeReview(undefined, {
      'review:save': async ({ spans, expectedRevision }) => {
        const revision = store(spans, expectedRevision);
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return { ok: true, revision };
      },
    });
    decide('Jan', 'accepted');
    // Not awaited, because the next decision has to fall while the save that this starts is still
    // running.
    void reloadAfterTextChange(review);
    await wait(100);
    // At 100 ms the first save has 900 ms to go and does not contain this decision. Reading the
    // review after that save alone would lose it.
    decide('Ewa', 'rejected');
    await wait(5000);
    expect(stored()).toBe('Jan accepted, Ewa rejected, Zorza pending');
  });

  it('wait for room on a full disk also when the user leaves the page to make some', async () => {
    const { decide, wait, close, stored, review, library } = await openFakeReview();
    // Asks for the project's review as a newly opened page would. Getting the same object back
    // means that the old one is still kept.
    const openAgain = () => reviewOf('p', review.bridge, review.ask);
    library.failure = 'database or disk is full';
    decide('Jan', 'accepted');
    close();
    await wait(20_000);
    // The unsaved decision lives in this object alone, so a fresh review here would show the
    // library's older state.
    expect(openAgain()).toBe(review);
    // No new decision follows: the closed review has to try again by itself. Once it has saved, it
    // is let go and the next page gets a new one.
    library.failure = null;
    await wait(5000);
    expect(stored()).toBe('Jan accepted, Ewa pending, Zorza pending');
    expect(openAgain()).not.toBe(review);
  });

  it('stay on the page when a save fails, and are saved as soon as that works again', async () => {
    const { decide, wait, shown, stored, review, library, questions } = await openFakeReview();
    library.failure = 'database or disk is full';
    decide('Jan', 'accepted');
    await wait(20_000);
    expect([review.autosave.state.saveState, shown()]).toEqual(['error', 'Jan accepted, Ewa pending, Zorza pending']);
    // Twenty seconds of failure bring a single message, however many attempts were made.
    expect(questions).toEqual([expect.stringMatching(/could not be saved.*Free up space/)]);
    await expect(review.autosave.flushSave()).rejects.toThrow('full'); // as before an export
    library.failure = null;
    await wait(5000);
    expect(stored()).toBe('Jan accepted, Ewa pending, Zorza pending');
  });

  it('give way to an earlier save from elsewhere, and the user is told', async () => {
    const { decide, wait, shown, questions, library } = await openFakeReview();
    // Stands for a save made elsewhere: revision 7, with Jan as the one span. The page still
    // builds on an older revision, so its own save is refused.
    library.document = { ...library.document, ...readMarkedSpans('{private_person:Jan}'), revision: 7 };
    decide('Jan', 'accepted');
    await wait(500);
    expect(shown()).toBe('Jan pending');
    expect(questions).toEqual([expect.stringContaining('The review was reloaded')]);
    // A second decision proves that the reload also took over revision 7. Saved on top of that it
    // gives 8; with the old revision it would be refused again.
    decide('Jan', 'accepted');
    await wait(500);
    expect(library.document.revision).toBe(8);
  });

  it('are not saved again and again when that earlier save cannot be read', async () => {
    const { decide, wait, questions, library, review } = await openFakeReview();
    // Set after the review has opened, so the first load works and the reload after the refused
    // save fails.
    vi.spyOn(review.bridge.review, 'load').mockRejectedValue(new Error('broken row'));
    library.document = { ...library.document, revision: 7 };
    decide('Jan', 'accepted');
    // Long enough for several saves at half-second intervals. One question and a loadError show
    // that the page stopped instead of going round in refusal and reload.
    await wait(5000);
    expect([questions.length, review.state.loadError]).toEqual([1, 'Failed to load project']);
  });
});

describe('a review that could not be read', () => {
  it('says so, lets nothing out, and asks before it is detected anew', async () => {
    // The handler looks this variable up at each call, so assigning it later is enough to make the
    // next load succeed.
    let load = failing('broken row');
    const { review, detection, library, questions, callsOf, wait } = await openFakeReview(undefined, {
      'review:load': () => load() as never,
    });
    expect(review.state).toMatchObject({ loading: false, loadError: 'Failed to load project' });
    await exportReviewedText(review);
    expect(await beforeHandOff(review)).toBe(false);
    library.answer = () => false;
    await detection.runDetection({ mode: 'legal' });
    // The question about discarding comes without a number, as nobody knows how many decisions the
    // unread review holds. The pattern therefore allows more than one space.
    expect(questions).toEqual(['Failed to load project', expect.stringMatching(/discard your +accept/)]);
    expect([callsOf('review:exportFile'), callsOf('review:detect'), callsOf('review:save')]).toEqual([[], [], []]);

    load = () => library.document as never;
    // The same review recovers: a load that works clears the error and fills in the title.
    await loadReview(review);
    await wait();
    expect(review.state).toMatchObject({ loadError: null, title: 'Letter' });
  });
});

describe('detection', () => {
  // Braces mark a span as label and text. Ewa is left unmarked, so a list without Ewa shows that
  // the new finds have replaced the old three spans.
  const marked = '{private_person:Jan} and Ewa of {private_org:Zorza}';

  it('replaces the spans once the user agrees to lose their decisions', async () => {
    const { detection, decide, library, questions, shown, review, wait } = await openFakeReview(undefined, {
      'review:detect': () => found(marked),
    });
    decide('Jan', 'accepted');
    decide('Ewa', 'rejected');
    // The user's reply to the questions that follow; here they refuse, and the page must stay as
    // it was.
    library.answer = () => false;
    await detection.runDetection({ mode: 'legal' });
    // Counts the accepted Jan and the rejected Ewa, but not Zorza, which is still pending.
    expect(questions).toEqual([expect.stringContaining('discard your 2 accept/reject decisions')]);
    expect(shown()).toBe('Jan accepted, Ewa rejected, Zorza pending');

    library.answer = () => true;
    await detection.runDetection({ mode: 'legal' });
    // Jan was accepted before and is pending now: an agreed detection starts from undecided spans.
    expect(shown()).toBe('Jan pending, Zorza pending');
    // The answer's byLabel is empty, so the two label types must come from the spans themselves.
    expect(review.state).toMatchObject({ isDetecting: false, notice: 'Detected 2 PII spans across 2 label types' });
    expect(review.expectedRevision).toBe(2);
    await wait(3000);
    expect(review.state.notice).toBeNull();
  });

  it('asks also about decisions that are made while it looks for its models', async () => {
    const { detection, decide, library, questions, shown, wait } = await openFakeReview(undefined, {
      'models:readiness': () => new Promise((resolve) => setTimeout(() => resolve(readiness), 1000)),
      'review:detect': () => found(marked),
    });
    library.answer = () => false;
    void detection.runDetection({ mode: 'legal' });
    // Nothing was decided when detection started, and the models answer after 1000 ms. The
    // decision at 500 ms must still be counted, so the question has to come after that answer.
    await wait(500);
    decide('Jan', 'accepted');
    await wait(1000);
    expect(questions).toEqual([expect.stringContaining('discard your 1 accept/reject')]);
    expect(shown()).toBe('Jan accepted, Ewa pending, Zorza pending');
  });

  it('asks nothing when it is due since the text has changed, and shows the decisions that the library kept', async () => {
    const { detection, decide, library, questions, shown, review, callsOf } = await openFakeReview(undefined, {
      'review:detect': () => {
        // The library ends at revision 3, while the answer below says 2 and lacks Ewa. Revision 3
        // and Ewa on the page show that it read the library again instead of using the answer's
        // spans.
        library.document = { ...library.document, revision: 3, spansOutdated: null };
        return found(marked);
      },
    });
    review.set({ spansOutdated: { pages: [1], dropped: 0 } });
    decide('Jan', 'accepted');
    await detection.runDetection({ mode: 'legal' });
    expect([questions, shown(), review.expectedRevision]).toEqual([[], 'Jan accepted, Ewa pending, Zorza pending', 3]);
    expect(callsOf('review:detect')).toEqual([{ projectId: 'p', mode: 'legal', keepDecisions: true }]);

    // Out of date again, but with another mode than the run before. Now the decision is at stake,
    // and the question returns.
    review.set({ spansOutdated: { pages: [1], dropped: 0 } });
    await detection.runDetection({ mode: 'medical' });
    expect(questions).toEqual([expect.stringContaining('discard your 1 accept/reject')]);
  });

  it('puts back what was there when it fails, and remembers that nothing was scanned', async () => {
    const { detection, emit, shown, review } = await openFakeReview(undefined, {
      'review:detect': () => {
        // The event arrives before the call fails. It names the engines that failed, and the page
        // must keep that although the error itself ends the run.
        emit('review:detect-settled', { projectId: 'p', ok: false, detectionUnavailable: { failed: ['zef'] } });
        throw new Error('DETECT_NO_ENGINES: none');
      },
    });
    await detection.runDetection({ engines: ['zef'] });
    expect(shown()).toBe('Jan pending, Ewa pending, Zorza pending');
    expect(review.state.detectionDegraded).toEqual({ kind: 'unavailable', failed: ['zef'] });
    // The user gets a readable message, not the code from the thrown error.
    expect(review.state.detectError).not.toMatch(/DETECT/);
  });

  it('puts back nothing old over a review that was read anew while it ran', async () => {
    const { detection, library, shown, review } = await openFakeReview(undefined, {
      'review:detect': async () => {
        // The load inside the handler puts newer text and spans on the page while detection still
        // runs. Restoring the three spans from before the run would then bring back offsets of the
        // old text.
        library.document = { ...library.document, ...readMarkedSpans('Anew: {private_person:Jan}'), revision: 2 };
        await loadReview(review);
        throw new Error('DETECT_CANCELLED');
      },
    });
    await detection.runDetection({ mode: 'legal' });
    expect(shown()).toBe('Jan pending');
  });

  it('takes the text too when it was read again', async () => {
    const { detection, library, review } = await openFakeReview(undefined, {
      'review:detect': () => {
        const { text, spans } = readMarkedSpans('Anew: {private_person:Jan}');
        // The text changes along with the spans. Because a detection answer carries no text, the
        // page has to load the review to get it.
        library.document = { ...library.document, originalText: text, spans, revision: 2 };
        return found('Anew: {private_person:Jan}');
      },
    });
    await detection.runDetection({ mode: 'legal' });
    expect(review.state.originalText).toBe('Anew: Jan');
    // "Anew: " is six characters long, so Jan starts at 6. Against the old text this offset would
    // point elsewhere.
    expect(review.state.spans).toMatchObject([{ text: 'Jan', start: 6 }]);
  });

  it('ends the word that redactions are out of date, also when that came while it ran', async () => {
    // The handler may refer to opened before it is assigned, since it runs when detection is
    // started further down.
    const opened = await openFakeReview(undefined, {
      'review:detect': () => {
        opened.review.set({ spansOutdated: { pages: [1], dropped: 0 } });
        return found(marked);
      },
    });
    await opened.detection.runDetection({ mode: 'legal' });
    expect(opened.review.state.spansOutdated).toBeNull();
  });

  it('whose finds could not be read is no reason to save an empty list over them', async () => {
    const { detection, review, callsOf, questions, wait } = await openFakeReview(undefined, {
      'review:detect': () => found('Anew: {private_person:Jan}'),
    });
    // Detection itself succeeds, but reading its finds from the library fails. Whatever the page
    // then holds must not be taken for the user's work.
    vi.spyOn(review.bridge.review, 'load').mockRejectedValue(new Error('broken row'));
    await detection.runDetection({ mode: 'legal' });
    // Ten times the autosave delay, so a save that was merely waiting would have shown up.
    await wait(5000);
    expect([callsOf('review:save'), questions]).toEqual([[], []]);
  });

  it('that runs elsewhere is followed, for this project only', async () => {
    const { emit, library, shown, review, decide, wait, questions } = await openFakeReview(undefined, {
      'review:detect-status': () => ({ running: true, projectId: 'p', progress: { phase: 'loading', pct: 5 } }),
    });
    expect(review.state).toMatchObject({ isDetecting: true, detectProgress: { pct: 5 } });
    library.document = { ...library.document, ...readMarkedSpans(marked), revision: 2 };
    // The other project's event comes first and must leave this page in its running state.
    emit('review:detect-settled', { projectId: 'q', ok: true });
    await wait();
    expect(review.state.isDetecting).toBe(true);
    // Autosave is off while isDetecting is true, so this decision is not stored. The reload that
    // follows drops it, which is why the user is told.
    decide('Ewa', 'rejected');
    emit('review:detect-settled', { projectId: 'p', ok: true, degraded: { failed: ['opf'] } });
    await wait();
    expect(shown()).toBe('Jan pending, Zorza pending');
    expect(questions).toEqual([expect.stringContaining('The review was reloaded')]);
    expect(review.state).toMatchObject({ isDetecting: false, detectionDegraded: { kind: 'partial', failed: ['opf'] } });
  });

  it('does not begin once its page has gone, also when another page goes on with the review', async () => {
    const { review, detection, decide, close, wait, callsOf } = await openFakeReview(undefined, {
      'review:save': () => new Promise((resolve) => setTimeout(() => resolve({ ok: true, revision: 2 }), 1000)),
    });
    review.set({ spansOutdated: { pages: [1], dropped: 0 } });
    decide('Jan', 'accepted');
    // The pending decision has to be saved before detection may start, and that save takes a
    // second. The page closes during this wait.
    void detection.runDetection({ mode: 'legal' });
    await wait(100);
    close();
    // The save is still unanswered, so the next page gets the same review object.
    expect(reviewOf('p', review.bridge, review.ask)).toBe(review);
    // A new page with its own Detection now has the review open. The old run therefore cannot
    // judge from the review being in use that its own page is still there.
    const models = new ModelReadiness(review.bridge, 'p');
    openReview(review, new Detection(review, models), models);
    await wait(3000);
    expect(callsOf('review:detect')).toEqual([]);
  });

  it('never reaches a page that has gone', async () => {
    // Replaced by the resolve function once the channel is called, so the test decides when
    // detection ends.
    let answer = (_result: ReviewDetectResult) => {};
    const { detection, close, wait, stored, callsOf } = await openFakeReview(undefined, {
      'review:detect': () => new Promise((resolve) => (answer = resolve)),
    });
    void detection.runDetection({ mode: 'legal' });
    // Lets the run get as far as the call. Closing earlier would leave nothing to answer, and the
    // test would prove nothing.
    await wait();
    close();
    answer(found(marked));
    await wait(1000);
    expect(callsOf('review:save')).toEqual([]);
    expect(stored()).toBe('Jan pending, Ewa pending, Zorza pending');
  });

  it('shows a chosen mode at once, and the old one again when its models are missing', async () => {
    const { detection, review, wait } = await openFakeReview(undefined, {
      'models:readiness': () => new Promise(() => {}),
    });
    // Not awaited: the readiness check stays unanswered for good, and so does this run.
    void detection.runMode('medical');
    await wait();
    expect(review.state.mode).toBe('medical');
    // Can be awaited because a second run returns at once instead of queueing behind the first.
    // The mode staying medical shows that the refusal changes nothing.
    await detection.runMode('developer'); // refused: the first check still runs
    expect(review.state.mode).toBe('medical');
  });
});

// The first two rows find the code inside a longer message and before a colon. In the paths, GATE
// follows a letter in INVESTIGATE and a slash in /GATE/; both rule it out, and the result is
// undefined.
it.each([
  ["Error invoking 'review:save': Error: STALE_REVISION", 'STALE_REVISION'],
  ['GATE: the last detection was incomplete', 'GATE'],
  ['EACCES: permission denied, open /home/a/INVESTIGATE/x.txt', undefined],
  ['EACCES: permission denied, open /home/a/GATE/x.txt', undefined],
])('reads the failure "%s"', (message, code) => expect(reviewErrorCode(new Error(message))).toBe(code));
