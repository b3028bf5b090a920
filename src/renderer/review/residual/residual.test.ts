/*
 * Checks how ResidualScan times its requests and keeps its results, how candidates are grouped,
 * and how a find is cut out with its surroundings. The scan tests go through openScan, whose
 * bridge handler searches the fake review's own text and answers as the shared answer object says.
 * A test changes that object or the review, lets time pass with wait, and then looks at the
 * recorded calls or the groups. The grouping and snippet tests at the end call the plain functions
 * directly.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { ResidualCandidate, ReviewSource } from '../../../shared/review';
import { openFakeReview } from '../../testing/open-fake-review';
import { groupResidualCandidates } from './group-residual-candidates';
import { ResidualScan } from './residual-scan';
import { residualSnippet } from './residual-snippet';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * The original text is 40 characters long: Jan stands at 0 to 3, Ewa Wilk at 8 to 16 and Ola at 37
 * to 40. The second Ewa Wilk differs in case and has two blanks, yet must fall into the same group
 * as the first.
 */
const marked = '{private_person:Jan} met Ewa Wilk, then EWA  WILK and Ola';

/** A find of the value at each of its places, whatever its letter case. */
function candidatesOf(text: string, value: RegExp, more: Partial<ResidualCandidate> = {}): ResidualCandidate[] {
  return Array.from(text.matchAll(value), ({ 0: found, index: start }) => ({
    start,
    end: start + found.length,
    text: found,
    kind: 'name-pair',
    score: 0.5,
    label: 'private_person',
    ...more,
  }));
}

async function openScan(sources: readonly ReviewSource[] = []) {
  // Tests change this object after openScan has returned, and the next request sees the change.
  const answer = { delayMs: 0, error: null as Error | null, language: 'en' };
  const fake = await openFakeReview(marked, {
    'review:residual': async ({ spans }) => {
      // Delay and error are read when the request arrives, so a request that is still waiting
      // keeps its own while a test sets others for the next one.
      const { delayMs, error } = answer;
      if (delayMs) await new Promise((resolve) => setTimeout(resolve, delayMs));
      if (error) throw error;
      const text = fake.review.state.originalText;
      // Imitates a scan that skips what is already marked. With Jan as the only span all three
      // finds are returned; once both places of Ewa Wilk are spans too, slice(2) leaves just Ola.
      const candidates = [...candidatesOf(text, /ewa\s+wilk/gi), ...candidatesOf(text, /Ola/g)].slice(
        spans!.length - 1,
      );
      return { candidates, total: 3, truncated: false, truncatedRanges: [], language: answer.language };
    },
  });
  fake.review.set({ sources });
  const scan = new ResidualScan(fake.review);
  const stop = scan.start();
  // Groups are worked out anew at each call from the spans of that moment, so a decision can show
  // in them before the next scan has run.
  const groups = () => {
    const { spans, originalText } = fake.review.state;
    const range = { start: 0, end: originalText.length };
    return groupResidualCandidates(scan.state.candidates, scan.state.dismissed, spans, range);
  };
  return { ...fake, answer, scan, stop, groups, texts: () => groups().map(({ text }) => text) };
}

// The change at 300 ms starts the delay of 600 ms again: nothing has been sent at 899 ms, and a
// single request goes out at 900 ms.
it('scans once, shortly after the last change, and tells the spans by their places only', async () => {
  const { decide, wait, callsOf, texts } = await openScan();
  await wait(300);
  decide('Jan', 'rejected');
  await wait(599);
  expect(callsOf('review:residual')).toEqual([]);
  await wait(1);
  const spans = [{ start: 0, end: 3, label: 'private_person', decision: 'rejected' }];
  expect(callsOf('review:residual')).toEqual([{ projectId: 'p', spans }]);
  expect(texts()).toEqual(['Ewa Wilk', 'Ola']);
});

it.each([
  ['pl', true],
  ['ja', false],
  ['hi', false],
])('tells whether names are looked for in a text in %s', async (language, looksForNames) => {
  const { answer, wait, scan } = await openScan();
  answer.language = language;
  await wait(600);
  expect(scan.state.looksForNames).toBe(looksForNames);
});

// The first group holds both places of Ewa Wilk, so one redaction adds two accepted spans. The
// selected key is the start and end of the first place, 8:16.
it('redacts every place of a suggestion, shows the first in the text, and scans again', async () => {
  const { wait, scan, groups, texts, shown, review, callsOf } = await openScan();
  await wait(600);
  scan.redact(groups()[0]!);
  expect(texts()).toEqual(['Ola']);
  expect(shown()).toBe('Jan pending, Ewa Wilk accepted, EWA  WILK accepted');
  expect(review.state.selectedSpanKey).toBe('8:16');
  await wait(600);
  expect(callsOf('review:residual')).toHaveLength(2);
});

it('remembers what is no personal data as long as the window lives', async () => {
  const { wait, scan, groups, texts, review } = await openScan();
  await wait(600);
  scan.dismiss(groups()[1]!);
  expect(texts()).toEqual(['Ewa Wilk']);
  // This second scan is never started, so what it knows as dismissed must come from outside the
  // first instance. The text is kept in lower case.
  const later = new ResidualScan(review);
  expect([...later.state.dismissed]).toEqual(['ola']);
  later.restoreDismissed();
  expect(new ResidualScan(review).state.dismissed.size).toBe(0);
});

it('keeps the last result when a scan fails, and ignores an answer that comes too late', async () => {
  const { wait, answer, decide, scan, texts } = await openScan();
  await wait(600);
  answer.error = new Error('too many requests');
  decide('Jan', 'accepted');
  await wait(600);
  expect(scan.state).toMatchObject({ failed: true, loading: false });
  expect(texts()).toEqual(['Ewa Wilk', 'Ola']);

  // The error is still set, so this request is going to fail 5000 ms after it was sent. The next
  // one succeeds 600 ms later, and the old failure arriving afterwards must not set failed again.
  answer.delayMs = 5000;
  decide('Jan', 'rejected');
  await wait(600);
  Object.assign(answer, { delayMs: 0, error: null });
  decide('Jan', 'pending');
  await wait(600);
  expect(scan.state.failed).toBe(false);
  await wait(5000);
  expect(scan.state.failed).toBe(false);
});

const page = (index: number, start: number, end: number) =>
  ({ kind: 'page', index, label: '', startOffset: start, textRange: { start, end } }) as const;

// The second page runs from 12 to 12 and holds no text, so showing it adds no request. Units count
// from 0 although the pages are numbered from 1. While detection runs, no scan is sent either.
it('scans what is on show, and nothing while that is blank', async () => {
  const sources = [page(1, 0, 12), page(2, 12, 12), page(3, 12, 40)];
  const { wait, review, callsOf, scan } = await openScan(sources);
  await wait(600);
  review.showUnit({ kind: 'unit', i: 1 });
  await wait(600);
  expect(callsOf('review:residual')).toMatchObject([{ range: { start: 0, end: 40 } }]);
  review.showUnit({ kind: 'unit', i: 0 });
  expect(scan.state.loading).toBe(true);
  await wait(600);
  expect(callsOf('review:residual')[1]).toMatchObject({ range: { start: 0, end: 12 } });
  review.set({ isDetecting: true });
  await wait(600);
  expect(callsOf('review:residual')).toHaveLength(2);
});

it('groups places of the same text under the surest of them, the surest group first', () => {
  const text = 'Ola, jan, JAN, jan';
  const candidates = [
    ...candidatesOf(text, /jan/g, { kind: 'name-echo', score: 0.4 }),
    ...candidatesOf(text, /JAN/g, { kind: 'caps-name', score: 0.6 }),
    ...candidatesOf(text, /Ola/g),
  ];
  // The range ends at 15, where the last "jan" begins, so that place is left out and the group has
  // two items. Its best score of 0.6 comes from "JAN" and puts it before Ola with 0.5.
  const groups = groupResidualCandidates(candidates, new Set(), [], { start: 0, end: 15 });
  expect(groups.map(({ text, best, items }) => [text, best.kind, items.length])).toEqual([
    ['jan', 'caps-name', 2],
    ['Ola', 'name-pair', 1],
  ]);
});

it('takes a name that goes on in the next comment for the same one', () => {
  const text = '# by Eva\n# Roth, Eva Roth';
  const candidates = candidatesOf(text, /Eva\s#? ?Roth/g);
  const [group, ...others] = groupResidualCandidates(candidates, new Set(), [], { start: 0, end: text.length });
  expect([group!.items.length, others]).toEqual([2, []]);
});

it.each([
  ['one two three [four] five six seven', 8, '…three |four| five…'],
  ['one [two]\n\nthree', 48, 'one |two| three'],
  ['unbrokenword[x]unbrokenword', 4, '…word|x|unbr…'],
])('shows a find within its sentence: %s', (text, context, expected) => {
  const start = text.indexOf('[');
  // Taking out the opening bracket moves everything after it one to the left, hence the 1 taken
  // off the end.
  const end = text.indexOf(']') - 1;
  const { before, match, after } = residualSnippet(text.replace(/[[\]]/g, ''), { start, end }, context);
  expect([before, match, after].join('|')).toBe(expected);
});
