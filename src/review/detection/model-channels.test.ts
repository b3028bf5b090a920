/*
 * Drives the model channels through a review opened by openTestReview, with the test itself
 * speaking for the worker. openPrepare starts a download and stops once the worker has its
 * request. The tests then use that request's id to send progress and results, and look at what
 * reaches the window and what was posted to the worker.
 */
import { expect, it, vi } from 'vitest';
import { openTestReview } from '../testing/test-review';

const text = 'The tenant pays on the first day of each month, and nobody else does.';

async function openPrepare() {
  const review = await openTestReview();
  const projectId = review.createProject(text);
  // Not awaited, because it settles only after the worker answers. It is handed back inside an
  // object, so that awaiting openPrepare does not wait for the download too.
  const prepare = review.call('models:prepare', { projectId, mode: 'legal' });
  await vi.waitFor(() => expect(review.workers[0]?.posted).toHaveLength(1), 10_000);
  const worker = review.workers[0]!;
  const { requestId } = worker.posted[0]!;
  return { ...review, projectId, prepare, worker, requestId };
}

it('downloads one after the other, passes on sound progress and can be stopped', async () => {
  const { call, events, worker, requestId, prepare, projectId } = await openPrepare();
  const progress = {
    engine: 'zef',
    file: 'model.onnx',
    fileIndex: 1,
    fileCount: 2,
    fileDone: 5,
    fileTotal: 10,
    overallDone: 5,
    overallTotal: 20,
  };
  const say = (more: object) => worker.say({ type: 'models-prepare-progress', requestId, ...progress, ...more });
  // Two messages are dropped: one for the negative count, one for an engine that has no models
  // here. Only the third comes through, without its type and requestId.
  say({ fileDone: -1 });
  say({ engine: 'presidio' });
  say({});
  expect(events).toEqual([['models:progress', progress]]);

  expect(await call('models:prepare', { projectId, mode: 'legal' })).toMatchObject({ failureClass: 'busy' });
  expect(await call('models:cancel')).toEqual({ cancelled: true });
  // The cancel is the sole new message, so the refused second download never got to the worker.
  // The first stays pending until the worker's own result arrives.
  expect(worker.posted.slice(1)).toEqual([{ type: 'models-cancel', requestId }]);
  worker.say({ type: 'models-prepare-result', requestId, ok: false, failureClass: 'cancelled', staleRemoved: 0 });
  expect(await prepare).toEqual({ ok: false, failureClass: 'cancelled' });
  expect(await call('models:cancel')).toEqual({ cancelled: false });
});

// Where the second value is undefined, the result must come through unchanged. A failure class or
// engine outside the known lists becomes "unknown" or is left out.
it.each([
  [{ ok: true }, { ok: true }],
  [
    { ok: false, failureClass: 'quota', engine: 'presidio' },
    { ok: false, failureClass: 'unknown' },
  ],
  [{ ok: false, failureClass: 'checksum', engine: 'opf', file: 'a' }, undefined],
])('answers %j in words that the window knows', async (result, expected) => {
  const { worker, requestId, prepare } = await openPrepare();
  worker.say({ type: 'models-prepare-result', requestId, staleRemoved: 0, ...result });
  expect(await prepare).toEqual(expected ?? result);
});

it('asks the worker which files are there, but not for an empty document', async () => {
  const { call, createProject, worker, projectId } = await openPrepare();
  const readiness = { files: [], missingFiles: 0, missingBytes: 0, disk: { status: 'ok' } };
  const check = call('models:readiness', { projectId, mode: 'legal' });
  await vi.waitFor(() => expect(worker.posted).toHaveLength(2), 10_000);
  const [, { requestId, ...request }] = worker.posted as [unknown, { requestId: string }];
  // reclaimStale is false because the download from openPrepare is still running.
  expect(request).toMatchObject({ type: 'models-readiness', mode: 'legal', language: 'en', reclaimStale: false });
  worker.say({ type: 'models-readiness-result', requestId, readiness });
  expect(await check).toEqual(readiness);

  const empty = createProject(' ');
  expect(await call('models:readiness', { projectId: empty, mode: 'legal' })).toMatchObject({ ready: true, files: [] });
  expect(worker.posted).toHaveLength(2);
});

// Each payload is spread over a valid projectId, so a row spoils just what it names.
it.each([
  [{ engines: Array(9).fill('zef') }, 'at most 8 engine ids'],
  [{ engines: ['Zef'] }, 'at most 8 engine ids'],
  [{ mode: 'fast' }, 'unknown mode'],
  [{ projectId: '' }, 'projectId'],
  [{ projectId: 'gone', mode: 'legal' }, 'project not found'],
])('refuses %j', async (payload, message) => {
  const { call, createProject } = await openTestReview();
  const request = { projectId: createProject(text), ...payload } as never;
  await expect(call('models:readiness', request)).rejects.toThrow(new RegExp(`^models:readiness: .*${message}`));
});
