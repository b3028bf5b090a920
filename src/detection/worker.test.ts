/*
 * Runs the real detection worker as a process of its own and checks its replies to detection,
 * readiness and preparation requests. One worker serves all the tests, started before the first
 * and killed after the last. Requests go through ask, which gathers the replies with the same id
 * until one comes that is not progress.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { forkWorker } from '../desktop/fork-worker';
import type { Worker } from '../desktop/shell';
import type { DetectionWorkerReply, DetectionWorkerRequest, DetectResult } from '../shared/detection-messages';

/**
 * Shared by all tests, so whatever a test leaves in the worker is there for the next.
 */
let worker: Worker;
/**
 * A new and empty folder, so no model files can be found in it. The tests on the failing "zef"
 * engine and on four missing files build on that.
 */
const models = mkdtempSync(join(tmpdir(), 'quorvan-no-models-'));
// "void" keeps the assigned worker from becoming the return value of the hook, where Vitest looks
// for a clean-up function.
beforeAll(
  () => void (worker = forkWorker('detection-worker.js', { QUORVAN_MODELS_DIR: models, QUORVAN_ZEF_MODEL_DIR: '' })),
);
afterAll(() => worker.kill());

/** All that the worker answers to a request, up to and with the reply that ends it. */
function ask(request: DetectionWorkerRequest): Promise<DetectionWorkerReply[]> {
  // The array grows in the listener and is handed over whole, in order of arrival.
  const replies: DetectionWorkerReply[] = [];
  return new Promise((resolve) => {
    // The listener is set before the request is posted, so no early reply can be missed. It is not
    // removed afterwards; a later request with the same id still reaches it, but a promise
    // resolves only once.
    worker.on('message', (message) => {
      const reply = message as DetectionWorkerReply;
      // Replies to several open requests arrive mixed, and the id alone tells them apart.
      if (reply.requestId !== request.requestId) return;
      replies.push(reply);
      // Any type that does not end in "progress" counts as the last reply, errors included.
      if (!reply.type.endsWith('progress')) resolve(replies);
    });
    worker.post(request);
  });
}

const contact = 'Kontakt: jan@example.com, tel. 601 202 303, PESEL 44051401359';

// The second text puts six UTF-16 units in front: two for the emoji, one for the letter, one for
// its accent and two blanks. The address then starts at 15 instead of 9. Counted in code points it
// would be 14, and the slices below would come out wrong.
it.each([
  ['req-1', contact],
  ['req-2', `😀 e\u0301 ${contact}`],
])('finds contact data with right offsets and tells its progress (%s)', async (requestId, text) => {
  const replies = await ask({ type: 'pii-detect', requestId, text, mode: 'developer', language: 'pl' });
  // Progress is compared by position: the first two values, type and id, are cut off, so the order
  // of a reply's fields matters here.
  expect(replies.slice(0, -1).map((reply) => Object.values(reply).slice(2))).toEqual([
    [5, 'loading'],
    [50, 'loading', 'presidio'],
    [50, 'detecting'],
    [100, 'detecting'],
  ]);
  const { spans, ...result } = replies.at(-1) as DetectResult;
  expect(spans.map(({ start, end, placeholder }) => [text.slice(start, end), placeholder])).toEqual([
    ['jan@example.com', '<PRIVATE_EMAIL_1>'],
    ['601 202 303', '<PRIVATE_PHONE_1>'],
    ['44051401359', '<PRIVATE_ID_1>'],
  ]);
  expect(result).toMatchObject({ type: 'pii-detect-result', mode: 'developer', byEngine: { presidio: 3 } });
  expect(result).not.toHaveProperty('degraded');
});

it('tells which engine failed when the others did their work', async () => {
  const request = { type: 'pii-detect', requestId: 'd', text: contact, engineOverride: ['zef', 'presidio'] } as const;
  // One engine that works is enough for a result, and the one that failed is named beside it.
  expect((await ask(request)).at(-1)).toMatchObject({
    type: 'pii-detect-result',
    byLabel: { private_email: 1 },
    degraded: { failed: ['zef'] },
  });
  // With "zef" alone no engine is left, so the same failure now ends in an error.
  expect((await ask({ ...request, requestId: 'e', engineOverride: ['zef'] })).at(-1)).toMatchObject({
    type: 'pii-detect-error',
    message: expect.stringMatching(/^DETECT_NO_ENGINES: /),
    detectionUnavailable: { failed: ['zef'] },
  });
});

it('answers side by side, ignores what it does not know, and says what a request lacks', async () => {
  // No reply is awaited for this one. That the next requests are answered shows that the worker
  // got over it.
  worker.post({ type: 'nonsense', requestId: 'x' });
  const [found, refused] = await Promise.all([
    ask({ type: 'pii-detect', requestId: 'a', text: contact, engineOverride: ['presidio'], mode: 'legal' }),
    ask({ type: 'pii-detect', requestId: 'b', text: contact }),
  ]);
  expect(found.at(-1)).toMatchObject({ type: 'pii-detect-result', mode: 'legal' });
  // An array has to match in length too, so the refusal must be the only reply, with no progress
  // before it.
  expect(refused).toMatchObject([{ type: 'pii-detect-error', message: expect.stringContaining('neither a mode') }]);
});

it('tells which model files are missing, and answers a preparation once', async () => {
  const choice = { mode: 'secure', language: 'pl' } as const;
  const [readiness] = await ask({ type: 'models-readiness', requestId: 'c', ...choice });
  expect(readiness).toMatchObject({ readiness: { ready: false, files: { length: 4 }, missingFiles: 4 } });
  const replies = await ask({ type: 'models-prepare', requestId: 'd', ...choice });
  // One entry means that a single reply came, without progress.
  expect(replies).toMatchObject([
    { ok: false, failureClass: 'host_unreachable', engine: 'zef', file: 'model_int8.onnx' },
  ]);
});
