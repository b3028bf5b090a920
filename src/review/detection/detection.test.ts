import { expect, it, vi } from 'vitest';
import { maskFromSpans } from '../../shared/mask-entries';
import { guardOwnMark } from '../../shared/narration-tags';
import { pseudonymiseText } from '../../shared/pseudonymise-text';
import { findIn, openTestReview } from '../testing/test-review';

const text = 'Jan Kowalski wrote to Ann in Warsaw about the rent on the first day of May.';
/**
 * Picks the payloads of the settled events in the order they were sent, so a test can check how
 * many runs ended and how.
 */
const settled = (review: Awaited<ReturnType<typeof openTestReview>>) =>
  review.events.filter(([channel]) => channel === 'review:detect-settled').map(([, payload]) => payload);

it('replaces the spans with what was found, and tells the window how far it is', async () => {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  const { result, worker } = await review.startDetection(projectId);
  expect(worker.posted[0]).toMatchObject({ type: 'pii-detect', text, mode: 'developer', language: 'en' });
  // The message carries the id of the posted request, which ties the progress to the detection
  // that waits for it.
  worker.say({ type: 'progress', requestId: worker.posted[0]!.requestId, pct: 5, phase: 'loading', engineId: 'zef' });
  const progress = { pct: 5, phase: 'loading', engineId: 'zef' };
  expect(await review.call('review:detect-status')).toEqual({ running: true, projectId, progress });

  // A find that the worker derived from another one; the reload below shows that `propagatedFrom`
  // survives storing.
  const echo = { ...findIn(text, 'Ann'), propagatedFrom: 'Anna' };
  worker.find([findIn(text, 'Jan Kowalski'), echo], { degraded: { failed: ['opf'] } });
  expect(await result).toMatchObject({ spanCount: 2, mode: 'developer', language: 'en', revision: 1 });
  expect(review.events).toEqual([
    ['review:detect-progress', progress],
    ['review:detect-settled', { projectId, ok: true, degraded: { failed: ['opf'] } }],
  ]);
  expect(await review.call('review:detect-status')).toEqual({ running: false });

  expect(await review.call('review:load', { projectId })).toMatchObject({
    originalText: text,
    mode: 'developer',
    language: 'en',
    detectionDegraded: { failed: ['opf'] },
    detected: true,
    revision: 1,
    spans: [
      { text: 'Jan Kowalski', decision: 'pending', origin: 'detector', mergeTail: false },
      { text: 'Ann', propagatedFrom: 'Anna' },
    ],
  });
});

it('reads comments as text, and hides a name that goes on in the next one whole', async () => {
  const review = await openTestReview();
  const comments = '# Jan\n# Kowalski\nOWNER="Jan Kowalski"';
  const projectId = review.createProject(comments.split('\n').map(guardOwnMark).join('\n'));
  const { result, worker } = await review.startDetection(projectId);
  const { text: read = '' } = worker.posted[0]!;
  // The worker sees neither the comment signs nor the guards, so the name is broken by a bare line
  // end.
  expect(read).toBe('Jan\nKowalski\nOWNER="Jan Kowalski"');
  worker.find([findIn(read, 'Jan\nKowalski'), findIn(read, 'Jan Kowalski')]);
  const { spans } = await result;
  // The first find grows from "\n" to "\n# " between its two words. Slicing the comments as they
  // were written at the same places gives the same text, so the places fit there too.
  expect(spans.map(({ start, end, text }) => [text, comments.slice(start, end)])).toEqual([
    ['Jan\n# Kowalski', 'Jan\n# Kowalski'],
    ['Jan Kowalski', 'Jan Kowalski'],
  ]);
  // The first "# " lies before the span and stays, while the second lies inside it and goes. Both
  // spellings of the name share number 1 although one is broken over two lines.
  expect(pseudonymiseText(comments, maskFromSpans(spans, 'detector'), { namespace: null }).text).toBe(
    '# <PERSON_1>\nOWNER="<PERSON_1>"',
  );
});

it('refuses to run without a mode, and starts no worker for an empty document', async () => {
  const review = await openTestReview();
  const projectId = review.createProject('');
  // The mode is checked before the text, so even an empty document is refused here. The next two
  // requests already fail when the payload is validated.
  await expect(review.call('review:detect', { projectId })).rejects.toThrow('UNCLASSIFIED');
  await expect(review.call('review:detect', { projectId, mode: 'fast' as never })).rejects.toThrow('unknown mode');
  await expect(review.call('review:detect', { projectId, engines: 'zef' as never })).rejects.toThrow('engines');
  expect(await review.call('review:detect', { projectId, mode: 'legal' })).toEqual({
    spans: [],
    spanCount: 0,
    byLabel: {},
    mode: 'legal',
  });
  // The mode was stored although there was nothing to search.
  expect((await review.call('review:load', { projectId })).mode).toBe('legal');
  expect(review.workers).toEqual([]);
  expect(await review.call('review:cancel')).toEqual({ cancelled: false, pending: 0 });
});

// Each case ends a running detection in its own way and names what the settled event must then
// carry besides `ok: false`.
it.each<[string, (review: Awaited<ReturnType<typeof openTestReview>>, projectId: string) => unknown, object]>([
  [
    'the text changes meanwhile',
    (review, projectId) => {
      // The finds fit the text that was sent, but by the time they arrive the page reads
      // differently, so storing them is refused.
      review.readPage(projectId, 1, `${text} Yours`);
      review.workers[0]!.find([findIn(text, 'Ann')]);
    },
    { error: expect.stringContaining('DETECT_TEXT_CHANGED') },
  ],
  [
    'the user cancels',
    (review) => review.call('review:cancel'),
    { error: expect.stringContaining('DETECT_CANCELLED') },
  ],
  [
    'the worker dies',
    (review) => review.workers[0]!.exit(9),
    { error: 'DETECT_WORKER_EXIT: PII worker exited (code 9)' },
  ],
  [
    'no engine can run',
    ({ workers: [worker] }) =>
      worker!.say({
        type: 'pii-detect-error',
        requestId: worker!.posted.at(-1)!.requestId,
        message: 'DETECT_NO_ENGINES: none',
        detectionUnavailable: { failed: ['zef'] },
      }),
    { error: 'DETECT_NO_ENGINES: none', detectionUnavailable: { failed: ['zef'] } },
  ],
])('keeps all decisions when %s', async (_, end, outcome) => {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  const revision = await review.detect(projectId, [findIn(text, 'Jan Kowalski')]);
  const { spans } = await review.call('review:load', { projectId });
  // Rejected differs from the pending state that a new detection would give, so a replaced span
  // would show in the last check.
  const decided = spans.map((span) => ({ ...span, decision: 'rejected' as const }));
  await review.call('review:save', { projectId, spans: decided, redactedText: '', expectedRevision: revision });
  // Drops the settled event of the first detection; what is counted below comes from the second.
  review.events.length = 0;

  const { result } = await review.startDetection(projectId);
  // Attached before the run is ended, so that the rejection finds a handler waiting whenever it
  // comes.
  const failure = expect(result).rejects.toThrow();
  await end(review, projectId);
  await failure;
  expect(settled(review)).toEqual([{ projectId, ok: false, ...outcome }]);
  // Puts the old text back for the case that changed it, so that the stored spans can be compared
  // in the text they were made for.
  review.readPage(projectId, 1, text);
  expect(await review.call('review:load', { projectId })).toMatchObject({ spans: decided });
});

it('lets a worker that was ended late do no harm to the next one', async () => {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  // Model downloads use the same process as detections, so this starts the first worker without
  // any detection.
  const prepare = review.call('models:prepare', { projectId, mode: 'legal' });
  await vi.waitFor(() => expect(review.workers[0]?.posted).toHaveLength(1), 10_000);
  // `pending` counts detections and not downloads, hence 0 although a download is ended. The
  // download itself is not settled by the cancel; it waits for the exit of its process.
  expect(await review.call('review:cancel')).toEqual({ cancelled: true, pending: 0 });
  expect(review.workers[0]!.killed).toBe(true);
  const { result, worker } = await review.startDetection(projectId);

  // The first process exits while the second is current. The exit handler compares the two before
  // it clears the current one, and rejects just what waited for its own process.
  review.workers[0]!.exit(0);
  expect(await prepare).toEqual({ ok: false, failureClass: 'unknown' });
  worker.find([findIn(text, 'Ann')]);
  expect(await result).toMatchObject({ spanCount: 1 });
  // One worker for the download and one for the detection: the late exit did not cause a third.
  expect(review.workers).toHaveLength(2);
});

it('can be cancelled before the worker was asked anything', async () => {
  const review = await openTestReview();
  const run = review.call('review:detect', { projectId: review.createProject(text), mode: 'legal' });
  const failure = expect(run).rejects.toThrow('DETECT_CANCELLED');
  // The process is there but has no request yet, so 0 are pending. The detection fails all the
  // same when it gets to its request.
  expect(await review.call('review:cancel')).toEqual({ cancelled: true, pending: 0 });
  await failure;
});

it('tells of each of two detections under its own project', async () => {
  const review = await openTestReview();
  const [first, second] = [review.createProject(text), review.createProject(text)];
  const runs = [await review.startDetection(first), await review.startDetection(second)] as const;
  expect(await review.call('review:detect-status', first)).toMatchObject({ running: true, projectId: first });
  const { worker } = runs[0];
  // Answers the first request by its id; the second one in the same process goes on.
  worker.say({ type: 'pii-detect-error', requestId: worker.posted[0]!.requestId, message: 'no' });
  await expect(runs[0].result).rejects.toThrow('no');
  expect(settled(review)).toEqual([{ projectId: first, ok: false, error: 'no' }]);
  expect(await review.call('review:detect-status')).toMatchObject({ running: true, projectId: second });
  // The first project has no run left, yet the request is refused because the second project is
  // still being searched.
  expect(await review.call('models:prepare', { projectId: first })).toEqual({ ok: false, failureClass: 'busy' });
  worker.find([]);
  await runs[1].result;
  expect(settled(review)).toHaveLength(2);
});

it('takes saves while it runs, replaces them at its end, and refuses those prepared before', async () => {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  const revision = await review.detect(projectId, [findIn(text, 'Ann')]);
  const { result, worker } = await review.startDetection(projectId);
  const save = (expectedRevision: number) =>
    review.call('review:save', { projectId, spans: [], redactedText: '', expectedRevision });
  // The first detection gave revision 1, this save makes it 2, and the finds below make it 3. A
  // save that still expects 2 is then stale and must not overwrite the new spans.
  expect(await save(revision)).toEqual({ ok: true, revision: 2 });
  worker.find([findIn(text, 'Jan')]);
  expect(await result).toMatchObject({ revision: 3 });
  await expect(save(2)).rejects.toThrow('STALE_REVISION');
  expect(await review.call('review:load', { projectId })).toMatchObject({ revision: 3, spans: [{ text: 'Jan' }] });
});

it('stops the detection of a project that is deleted, unless others share the worker', async () => {
  const review = await openTestReview();
  const [first, second] = [review.createProject(text), review.createProject(text)];
  const runs = [await review.startDetection(first), await review.startDetection(second)] as const;
  const { worker } = runs[0];
  // Two projects have runs, so the process is left alone and the first detection goes on as well.
  await review.stopProjectDetection(first);
  expect(worker.killed).toBe(false);
  worker.find([]);
  await runs[1].result;

  // Not awaited yet: the stop waits until the process is gone, which happens with the exit below.
  // Awaiting it here would hang the test.
  const stopped = review.stopProjectDetection(first);
  await expect(runs[0].result).rejects.toThrow('DETECT_CANCELLED');
  worker.exit(0);
  await stopped;
});
