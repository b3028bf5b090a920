/*
 * Sets up a review on top of a library held in memory, so that tests can drive it without a main
 * process. The marked text becomes the library's document, the fake bridge serves it, and saving,
 * exporting and freezing all pass through `store`, which checks and raises the revision. Tests act
 * on the review, call `wait` to let timers and promises run, and then compare what is shown with
 * what is stored.
 */
import { vi } from 'vitest';
import type { ReviewDocument } from '../../shared/review';
import { type Answers, createFakeBridge } from '../fake/fake-bridge';
import { ModelReadiness } from '../review/detect/model-readiness';
import { Detection } from '../review/detection';
import { openReview } from '../review/open-review';
import { Review } from '../review/review';
import type { ConfirmOptions } from '../shell/parts/alert-dialog';
import { describeSpans, readMarkedSpans } from './read-marked-spans';

interface Library {
  /**
   * Replaced by a new object at each successful save, so read it anew from the library.
   */
  document: ReviewDocument;
  /** What the user answers to questions. */
  answer: (question: ConfirmOptions) => boolean | Promise<boolean>;
  /** Why nothing can be stored. */
  failure: string | null;
}

/** For tests: an open review of a library that refuses stale saves. Time stands still until it is moved on. */
export async function openFakeReview(
  marked = '{private_person:Jan} and {private_person:Ewa} of {private_org:Zorza}',
  answers: Partial<Answers> = {},
) {
  // Comes before the review is built, so that timers started by it are already the fake ones.
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
  const { text, spans } = readMarkedSpans(marked);
  // Its fields are read at the time of a call, so a test can change them midway.
  const library: Library = {
    failure: null,
    document: {
      title: 'Letter',
      originalText: text,
      spans,
      mode: 'legal',
      sources: [],
      missingPages: { unread: [], failed: [] },
      language: 'en',
      detectionDegraded: null,
      spansOutdated: null,
      detected: true,
      revision: 1,
    },
    answer: () => true,
  };
  // The revision that the latest successful save started from.
  let lastBuiltOn = 0;
  const store = (saved: ReviewDocument['spans'], expectedRevision: number, isLast = false) => {
    const { revision } = library.document;
    if (library.failure) throw new Error(library.failure);
    // A last save may be sent before the answer to the previous one is known. After a save from
    // revision 1 the library is at 2 and `lastBuiltOn` is 1, so a last save that still expects 1
    // passes and gives 3. A further one expecting 1 is refused, as `lastBuiltOn` is then 2.
    const isBehindOwn = isLast && expectedRevision === lastBuiltOn && revision === lastBuiltOn + 1;
    if (expectedRevision !== revision && !isBehindOwn) throw new Error('STALE_REVISION');
    lastBuiltOn = revision;
    library.document = { ...library.document, spans: saved, revision: revision + 1 };
    return revision + 1;
  };
  const { bridge, calls, emit } = createFakeBridge({
    'review:load': () => library.document,
    'review:save': ({ spans, expectedRevision, isLast }) => ({
      ok: true,
      revision: store(spans, expectedRevision, isLast),
    }),
    'review:exportFile': (request) => ({
      canceled: false,
      filePath: '/home/ana/letter.txt',
      revision: store(request.spans, request.expectedRevision),
    }),
    'restore:freeze': (request) => ({
      ok: true,
      snapshotId: 's1',
      namespace: '7K2QXM',
      revision: store(request.spans, request.expectedRevision),
      tokenCount: 3,
      legacyGrouping: false,
      reused: false,
    }),
    'review:qualityStatus': () => ({ pages: [], spansOutdated: null, scanReads: null, detectionDegraded: null }),
    ...answers,
  });
  const questions: string[] = [];
  const review = new Review('p', bridge, async (question) => {
    questions.push(question.message);
    return library.answer(question);
  });
  const models = new ModelReadiness(bridge, 'p');
  const detection = new Detection(review, models);
  const close = openReview(review, detection, models);
  // Even 0 milliseconds runs the timers that are due and lets pending promises go on.
  const wait = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);
  await wait();
  return {
    review,
    detection,
    library,
    store,
    emit,
    close,
    wait,
    /** What the user was told and asked. */
    questions,
    /** The calls of one channel. */
    callsOf: (channel: string) => calls.filter(([name]) => name === channel).map(([, request]) => request as never),
    shown: () => describeSpans(review.state.spans),
    stored: () => describeSpans(library.document.spans),
    /** Decides on the span with that text. */
    decide: (value: string, decision: 'accepted' | 'rejected' | 'pending') => {
      // Takes the first span with that text, which must exist.
      const span = review.state.spans.find((each) => each.text === value)!;
      review.decide(`${span.start}:${span.end}`, decision);
    },
  };
}
