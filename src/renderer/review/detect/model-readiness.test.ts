/*
 * Runs ModelReadiness against a fake bridge, from the question whether a run may start to its
 * answer. Most tests keep the promise of ensureModels pending, act as the user would in the
 * dialog, and then check both the phase and what the promise resolves to: a run to start, or null
 * for none.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { ModelPrepareResult, ReadinessReport } from '../../../shared/models';
import { createFakeBridge } from '../../fake/fake-bridge';
import { ModelReadiness } from './model-readiness';

afterEach(() => vi.restoreAllMocks());

/**
 * By itself this report leads to "confirm": files are missing, a host is known, and there is room
 * on a writable disk. Tests override single fields.
 */
const missing: ReadinessReport = {
  files: [],
  totalBytes: 9,
  missingBytes: 9,
  missingFiles: 1,
  hosts: { primary: ['models.example'], fallback: [], fallbackEngines: [] },
  cacheDir: '/models',
  disk: { status: 'ok', freeBytes: 99, requiredBytes: 10 },
  ready: false,
  cacheWritable: true,
};
const run = { mode: 'legal' } as const;
/**
 * Waits for one timer, by which time promise callbacks already queued have run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/**
 * An Error as report makes the check itself fail. Preparing answers only after a timer, which
 * leaves a test time to cancel while the download is under way.
 */
function begin(report: Partial<ReadinessReport> | Error, prepare: () => ModelPrepareResult = () => ({ ok: true })) {
  vi.spyOn(console, 'error').mockReturnValue();
  const { bridge, calls } = createFakeBridge({
    'models:readiness': () => {
      if (report instanceof Error) throw report;
      return { ...missing, ...report };
    },
    'models:prepare': () => settled().then(prepare),
  });
  return { models: new ModelReadiness(bridge, 'p'), called: () => calls.map(([name]) => name) };
}

it.each([
  ['lets a run start whose models are here', { ready: true }],
  ['lets a run start when the check fails', new Error('no worker')],
])('%s', async (_, report) => {
  const { models } = begin(report);
  // Asks twice, to show that the first answer doesn't block a later run.
  expect([await models.ensureModels(run), await models.ensureModels(run)]).toEqual([run, run]);
});

it.each([
  ['confirm', {}],
  ['blocked', { disk: { status: 'insufficient', freeBytes: null, requiredBytes: 10 } }],
  ['blocked', { cacheWritable: false }],
  ['blocked', { hosts: { primary: [], fallback: [], fallbackEngines: [] } }],
] as const)('opens in the phase "%s" for %j', async (phase, report) => {
  const { models } = begin(report);
  const answer = models.ensureModels(run);
  await settled();
  expect(models.state.phase).toBe(phase);
  // While the dialog is open a second request gets null at once, and the first stays pending until
  // close.
  expect(await models.ensureModels(run)).toBeNull();
  models.close();
  expect([await answer, models.state.phase]).toEqual([null, 'closed']);
});

it('lets a run start without models where none can be downloaded, however full the disk is, and asks once', async () => {
  const report: Partial<ReadinessReport> = {
    hosts: { primary: [], fallback: [], fallbackEngines: [] },
    disk: { status: 'insufficient', freeBytes: 1, requiredBytes: 10 },
  };
  // Both obstacles apply here, and the missing server has to win, as only that reason lets the run
  // start without models.
  const { models } = begin(report);
  const answer = models.ensureModels(run);
  await settled();
  expect(models.state).toMatchObject({ reason: 'no_server' });
  models.startWithoutModels();
  expect(await answer).toEqual({ mode: 'legal', engines: ['presidio'] });

  // A new instance answers without opening the dialog, so the earlier consent must outlast the
  // instance that got it.
  const { models: ofNextDocument } = begin(report);
  expect(await ofNextDocument.ensureModels({ mode: 'medical' })).toEqual({ mode: 'medical', engines: ['presidio'] });
  // Engines picked by hand are not replaced silently: the dialog opens again. The promise stays
  // pending, hence no await.
  void ofNextDocument.ensureModels({ engines: ['zef'] }); // picked by hand
  await settled();
  expect(ofNextDocument.state.phase).toBe('blocked');
});

it('starts the run only when the user says so after the download, which may be tried again', async () => {
  const results: ModelPrepareResult[] = [{ ok: false, failureClass: 'interrupted', file: 'a.onnx' }, { ok: true }];
  // Each attempt takes the next result, so the first download fails and the second succeeds.
  const { models } = begin({}, () => results.shift()!);
  const answer = models.ensureModels(run);
  await settled();
  await models.download();
  expect(models.state).toMatchObject({ phase: 'failed', failureClass: 'interrupted', file: 'a.onnx' });
  await models.download();
  expect(models.state.phase).toBe('ready');
  models.startRun();
  // The very object that was passed in, unlike a start without models, which adds engines.
  expect(await answer).toBe(run);
});

it('ends a download, and the run with it, when the user cancels or leaves', async () => {
  const cancelled = () => ({ ok: false, failureClass: 'cancelled' }) as const;
  for (const end of ['cancelDownload', 'stop'] as const) {
    const { models, called } = begin({}, cancelled);
    const answer = models.ensureModels(run);
    await settled();
    const download = models.download();
    // Called before the download is awaited, so it arrives while preparing is still under way.
    models[end]();
    await download;
    // A cancelled download ends in "closed" and not in "failed", and the bridge has been told to
    // cancel in both cases.
    expect([await answer, models.state.phase, called().includes('models:cancel')]).toEqual([null, 'closed', true]);
  }
});
