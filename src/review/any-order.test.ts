/*
 * Drives a test review through random sequences of edits, saves, detections and exports, and keeps
 * a simple model of what the review must hold beside it. Each action predicts its outcome and
 * updates the model through `change`; `act` then compares the model with the database. Where an
 * edit moves spans, `followText` checks the stored ones and takes them over into the model. In the
 * end, the exports that hid something are restored and must give back their source text.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { getSpansOutdated } from '../library/outdated-spans';
import type { ReviewSpan } from '../shared/review';
import { randomBelow } from '../shared/testing/random-below';
import { applyRestoreRequest } from './restore/apply-restore-request';
import { readReviewSpans } from './review-spans';
import { findIn, goodQuality, openTestReview } from './testing/test-review';

const file = join(mkdtempSync(join(tmpdir(), 'quorvan-any-order-')), 'redacted.txt');
const names = ['Ann', 'Bob', 'Eve', 'Jan', 'Zoe'];
/**
 * Fixed seeds from 7919 to 79190. The test title shows the seed, so a failing sequence can be run
 * again.
 */
const seeds = Array.from({ length: 10 }, (_, i) => 7919 * (i + 1));

/** Does anything to a review, in any order, and compares it after each step with what it must hold. */
it.each(seeds)('loses no decision and lets nothing out that it must not (%i)', async (seed) => {
  const below = randomBelow(seed);
  const pick = <T>(items: readonly T[]): T => items[below(items.length)]!;
  const { call, db, repository, workers, answers, saveDialog, ...review } = await openTestReview();
  const pages = ['Ann met Bob.', 'Then Eve came.', 'Jan and Zoe left.'];
  const projectId = review.createProject(...pages);
  const readPage = (i: number, text: string) =>
    review.readPage(projectId, i + 1, text, { ...goodQuality, wordCount: 5 });
  for (const [i, page] of pages.entries()) readPage(i, page);
  // The document text expected from the pages. An empty page leaves four newlines in a row, which
  // shrink to two, so it takes up no room; `startOf` counts it as 0 for the same reason.
  const text = (of = pages) =>
    of
      .join('\n\n')
      .replace(/\n{3,}/g, '\n\n')
      .trim();
  /** Where a page that holds something begins. */
  const startOf = (page: number, of = pages) =>
    of.slice(0, page).reduce((sum, own) => sum + (own ? own.length + 2 : 0), 0);
  const fitsIn = (of: string[], { start, end, text: own }: ReviewSpan) => text(of).slice(start, end) === own;
  const fits = (span: ReviewSpan) => fitsIn(pages, span);

  // What the review must hold
  let state = { revision: 0, spans: [] as readonly ReviewSpan[], outdated: false, pages: [...pages] };
  // Starts with the first state, so that `propose` has an old list to pick even before anything
  // has changed.
  const earlier = [state];
  const change = (next: Partial<typeof state>) => {
    earlier.push(state);
    // Copies the pages, because `edit` writes into the same array and would otherwise alter the
    // earlier states too.
    state = { ...state, ...next, pages: [...pages] };
  };
  /** The revisions that came about when only the text had changed. */
  const textRevisions = new Set<number>();
  // For each page, the revision that its latest edit led to. A list with a lower revision was made
  // for other words on that page.
  const lastEdits = [0, 0, 0];
  /** Spans on pages that are as they were stay on their words. Of others it is only known that none is in the way. */
  const followText = ({ spans, pages: before, revision }: typeof state) => {
    const stored = readReviewSpans(db, projectId);
    const known = stored.map(({ start, text: own, decision }) => ({ start, own, decision }));
    for (const span of spans.filter((each) => fitsIn(before, each))) {
      const page = before.findLastIndex((own, i) => own && startOf(i, before) <= span.start);
      // Keeps the distance from the start of the page. "Eve" begins at 19, five characters into a
      // page that starts at 14; if the first page becomes empty, that page starts at 0 and "Eve"
      // at 5.
      const start = span.start - startOf(page, before) + startOf(page);
      if (lastEdits[page]! <= revision)
        expect(known).toContainEqual({ start, own: span.text, decision: span.decision });
    }
    expect(new Set(stored.map(({ start, end }) => `${start}:${end}`)).size).toBe(stored.length);
    change({ revision: state.revision + 1, spans: stored, outdated: true });
    textRevisions.add(state.revision);
  };
  const steps: string[] = [];
  const exported: { source: string; output: string }[] = [];
  let running: { result: Promise<unknown>; worker: (typeof workers)[number]; requestId: string; sent: string }[] = [];

  const decide = (span: ReviewSpan) => ({ ...span, decision: pick(['accepted', 'rejected', 'pending'] as const) });
  const findNames = (source: string) =>
    names.filter((name) => source.includes(name) && below(4)).map((name, i) => findIn(source, name, undefined, i + 1));
  /** The window's list: with new decisions, with other spans, or one that is too old. */
  const propose = () => {
    // One time in five, an earlier list with its old revision, as a window would send that missed
    // a change.
    if (!below(5)) return pick(earlier);
    const spans = below(3) ? state.spans : findNames(text()).map((find) => ({ ...find, decision: 'pending' as const }));
    return { ...state, spans: spans.map(decide) };
  };
  const request = ({ revision, spans }: typeof state) => ({ projectId, spans, expectedRevision: revision });

  const actions = {
    edit: () => {
      const i = below(3);
      const next = pick([pages[i]!, `${pick(names)} wrote to ${pick(names)}.`, '']);
      // Before the first revision there are no decisions to carry along, so an edit then leaves
      // the revision at 0.
      const isOther = next !== pages[i] && state.revision > 0;
      pages[i] = next;
      readPage(i, next);
      if (!isOther) return;
      lastEdits[i] = state.revision + 1;
      followText(state);
    },
    readAgain: () => repository.updatePageOCRStatus(projectId, 1 + below(3), pick(['processing', 'pending', 'error'])),
    load: async () => {
      const { originalText, spans } = await call('review:load', { projectId });
      expect(originalText).toBe(text());
      expect(spans).toMatchObject(state.spans.filter(fits));
      if (!state.spans.every(fits)) change({ outdated: true });
    },
    save: async () => {
      const list = propose();
      const isCurrent = list.revision === state.revision;
      // An old list is measured against the pages of its own time, since its offsets belong to
      // that text.
      const isValid = list.spans.every(({ end }) => end <= text(isCurrent ? pages : list.pages).length);
      const saved = call('review:save', { ...request(list), redactedText: '' });
      expect(await saved.catch(() => null)).toEqual(
        isCurrent && isValid ? { ok: true, revision: state.revision + 1 } : null,
      );
      // A list that is too old is refused, but its decisions still count if only the text has
      // changed since. With a list of revision 3, and 4 and 5 both due to edits, `since` reaches
      // 5; if that is the current revision, the decisions are carried over to the new text under
      // revision 6. A saved decision in between ends the walk, and the list has no effect.
      let since = list.revision;
      while (textRevisions.has(since + 1)) since++;
      if (isValid && isCurrent) change({ revision: state.revision + 1, spans: list.spans });
      else if (isValid && since === state.revision) followText(list);
    },
    detect: async () => {
      if (!text()) return;
      const { result, worker } = await review.startDetection(projectId);
      const { requestId, text: sent } = worker.posted.at(-1)!;
      // Turns a failure into text at once, so that it is not an unhandled rejection while the run
      // waits for `find` or `end`.
      running.push({ result: result.catch(String), worker, requestId, sent: sent! });
    },
    find: async () => {
      const run = running.pop();
      if (!run) return;
      const spans = findNames(run.sent);
      run.worker.say({ type: 'pii-detect-result', requestId: run.requestId, spans, byLabel: {}, byEngine: {} });
      // What counts is the text, not the revision: a save in between does not void the run, but
      // changed words do, and then the model stays as it was.
      if (run.sent !== text()) return expect(await run.result).toContain('DETECT_TEXT_CHANGED');
      const pending = spans.map((span) => ({ ...span, decision: 'pending' as const }));
      change({ revision: state.revision + 1, spans: pending, outdated: false });
      expect(await run.result).toMatchObject({ revision: state.revision });
    },
    end: async () => {
      const isCancelled = below(2) > 0;
      const worker = workers.at(-1);
      if (isCancelled) await call('review:cancel');
      else worker?.exit(9);
      const ended = running;
      running = [];
      for (const { result } of ended)
        expect(await result).toContain(isCancelled ? 'DETECT_CANCELLED' : 'DETECT_WORKER_EXIT');
    },
    export: async () => {
      const list = propose();
      const mayLeave = list.revision === state.revision && !state.outdated && list.spans.every(fits);
      const isDetected = state.revision > 0 || list.spans.length > 0;
      const source = text();
      let frozen: typeof state | undefined;
      answers.save = pick([file, file, undefined]);
      saveDialog.meanwhile = async () => {
        saveDialog.meanwhile = async () => {};
        // The export stores its list before the dialog opens, so the revision rises even if the
        // user then cancels.
        change({ revision: state.revision + 1, spans: list.spans });
        frozen = state;
        if (!below(3)) await act(pick(['edit', 'load', 'save', 'find', 'end', 'export']));
      };
      const result = await call('review:exportFile', { ...request(list), format: 'txt' }).catch(() => null);
      saveDialog.meanwhile = async () => {};
      expect(frozen !== undefined).toBe(mayLeave && isDetected);
      if (!result?.filePath) return;
      // A file may only be written if neither the review nor its text changed while the dialog was
      // open.
      expect([state, text()]).toEqual([frozen, source]);
      const output = readFileSync(file, 'utf8');
      // Pending spans are hidden as well; only a rejected one leaves its words in the file.
      const hidden = list.spans.filter(({ decision }) => decision !== 'rejected');
      expect(output.match(/<PV_\w{6}_PERSON_\d+>/g) ?? []).toHaveLength(hidden.length);
      if (hidden.length > 0) exported.push({ source, output });
    },
  };
  async function act(name: keyof typeof actions): Promise<void> {
    steps.push(name);
    await actions[name]();
    const { revision } = db.prepare<{ revision: number }>('SELECT review_revision AS revision FROM projects').get()!;
    const spans = db
      .prepare('SELECT start_offset AS start, original_text AS text, decision FROM review_spans ORDER BY id')
      .all();
    expect({ revision, spans, outdated: getSpansOutdated(db, projectId) !== null }, steps.join(' ')).toEqual({
      revision: state.revision,
      outdated: state.outdated,
      spans: state.spans.map(({ start, text: own, decision }) => ({ start, text: own, decision })),
    });
  }
  const order = Object.keys(actions) as (keyof typeof actions)[];
  // `find` fills three of the twelve places, since it does nothing unless a detection is waiting.
  for (let step = 0; step < 60; step++) await act(pick([...order, 'save', 'find', 'find', 'export']));

  // Restored only now, after the review has moved on, so an export must not depend on the current
  // text or decisions.
  for (const { source, output } of exported) {
    const reply = applyRestoreRequest(db, { projectId, answer: output });
    expect(reply.ok && reply.result.segments.map((segment) => segment.text).join('')).toBe(source);
  }
});
