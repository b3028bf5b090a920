/*
 * Answers the window's three model channels: which files a detection needs, downloading them, and
 * stopping the download. A request is first checked and turned into a run of mode, engines and
 * language, which goes to the detection worker under a request id. Progress and results from the
 * worker are checked or translated before the window gets them. One variable, running, holds the
 * current download; it makes a second one answer "busy", and gives cancel something to act on.
 */
import type { Shell } from '../../desktop/shell';
import { loadReviewText } from '../../library/review-text';
import type { RequestChannel } from '../../shared/channels';
import type {
  ModelsPrepareProgress,
  ModelsPrepareRequest,
  ModelsPrepareResult,
  ModelsReadinessResult,
} from '../../shared/detection-messages';
import { logEvent } from '../../shared/logging/log-event';
import {
  type ModelPrepareProgress,
  type ModelPrepareResult,
  prepareFailures,
  type ReadinessReport,
} from '../../shared/models';
import { type ModelEngineId, modelEngineIds } from '../../shared/pii';
import { findReviewState } from '../review-state';
import type { DetectionServices } from './detect-review';
import { resolveReviewLanguage } from './review-language';
import { validateDetectRequest } from './validate-detect-request';

/**
 * The answer for a project whose text is blank: ready, with no files, and without a question to
 * the worker.
 */
const nothingNeeded: ReadinessReport = {
  files: [],
  totalBytes: 0,
  missingBytes: 0,
  missingFiles: 0,
  hosts: { primary: [], fallback: [], fallbackEngines: [] },
  cacheDir: '',
  disk: { status: 'ok', freeBytes: null, requiredBytes: 0 },
  ready: true,
  cacheWritable: true,
};

const asModelEngine = (value: unknown): ModelEngineId | undefined => modelEngineIds.find((id) => id === value);

const counts = ['fileIndex', 'fileCount', 'fileDone', 'fileTotal', 'overallDone', 'overallTotal'] as const;

/** A progress message of the worker as the window gets it, or null when anything in it is wrong. */
function parsePrepareProgress(message: unknown): ModelPrepareProgress | null {
  const { engine, file, ...rest } = message as ModelsPrepareProgress;
  // Number.isFinite takes no strings, so a missing, textual, NaN or infinite count drops the whole
  // message, as does a negative one.
  const isGood = counts.every((name) => Number.isFinite(rest[name]) && rest[name] >= 0);
  if (!isGood || typeof file !== 'string' || !asModelEngine(engine)) return null;
  const { fileIndex, fileCount, fileDone, fileTotal, overallDone, overallTotal } = rest;
  // Built field by field, so that the worker's type and requestId do not go on to the window.
  return { engine, file, fileIndex, fileCount, fileDone, fileTotal, overallDone, overallTotal };
}

/** Tells which model files a detection needs, and downloads them. */
export function registerModelHandlers(shell: Shell, { getDb, worker, runs }: DetectionServices): void {
  // Set while a download waits for its result, null otherwise. All three handlers read it.
  let running: { cancel: () => void } | null = null;

  /** What the worker has to know of a run, or null when there is no text to look at. */
  function resolveRun(payload: unknown, channel: RequestChannel) {
    const { projectId, mode, engines } = validateDetectRequest(payload, channel);
    const db = getDb();
    const stored = findReviewState(db, projectId);
    if (!stored) throw new Error(`${channel}: project not found`);
    // A mode in the request wins over the stored one. With neither, the request must name engines,
    // or the next line refuses it.
    const choice = { mode: mode ?? stored.mode ?? undefined, engineOverride: engines };
    if (!choice.mode && !engines) throw new Error(`${channel}: no detection mode chosen`);
    const { text } = loadReviewText(db, projectId);
    // Text of nothing but white space has nothing to detect. The callers turn this null into an
    // answer of their own.
    if (!text.trim()) return null;
    return { ...choice, language: resolveReviewLanguage(stored.language, text) };
  }

  shell.handle('models:readiness', async (_, payload) => {
    const run = resolveRun(payload, 'models:readiness');
    if (!run) return nothingNeeded;
    // True only while neither a detection nor a download runs.
    const message = { type: 'models-readiness', ...run, reclaimStale: !runs.isDetecting && !running };
    const reply = await worker.getDetectWorker().models.request<ModelsReadinessResult>(message).reply;
    if (!('readiness' in reply)) throw new Error('models:readiness: the model files could not be checked');
    const { files, missingFiles, missingBytes, disk } = reply.readiness;
    logEvent('models.readiness', {
      files: files.length,
      missing: missingFiles,
      bytes: missingBytes,
      disk: disk.status,
    });
    return reply.readiness;
  });

  shell.handle('models:prepare', async (_, payload): Promise<ModelPrepareResult> => {
    const run = resolveRun(payload, 'models:prepare');
    // This comes after resolveRun, so a bad payload throws even during a download, and before the
    // test for blank text, so a blank project also hears "busy".
    if (running || runs.isDetecting) return { ok: false, failureClass: 'busy' };
    if (!run) return { ok: true };

    const startTime = performance.now();
    let hasStarted = false;
    const onProgress = (message: ModelsPrepareProgress) => {
      const progress = parsePrepareProgress(message);
      if (!progress) return;
      // Logged once, with the first sound progress, because the number of files and their size are
      // not known here earlier.
      if (!hasStarted) logEvent('models.prepare.start', { files: progress.fileCount, bytes: progress.overallTotal });
      hasStarted = true;
      shell.send('models:progress', progress);
    };
    try {
      const process = worker.getDetectWorker();
      const message: Omit<ModelsPrepareRequest, 'requestId'> = { type: 'models-prepare', ...run };
      const { requestId, reply } = process.models.request<ModelsPrepareResult, ModelsPrepareProgress>(
        message,
        onProgress,
      );
      // Nothing is awaited between the busy test and this line, so two calls cannot both get past
      // that test.
      running = { cancel: () => process.post({ type: 'models-cancel', requestId }) };
      // The await has to stand inside the try: a worker that ends rejects the reply, which the
      // catch turns into "unknown", and running is cleared only after the end.
      return reportPrepare(await reply, performance.now() - startTime);
    } catch (error) {
      logEvent('models.prepare.failed', { failure: 'unknown' }, error);
      return { ok: false, failureClass: 'unknown' };
    } finally {
      // A call refused as busy returns before the try, so it cannot clear the download of another
      // call.
      running = null;
    }
  });

  shell.handle('models:cancel', () => {
    running?.cancel();
    // True means that a cancel was posted, not that the download has ended. running stays set
    // until the worker's result arrives, so a new download is still refused until then.
    return { cancelled: running !== null };
  });
}

/** Logs how a download ended, and answers it as the window knows it. */
function reportPrepare(result: ModelsPrepareResult, durationMs: number): ModelPrepareResult {
  if (result.staleRemoved > 0) logEvent('models.prepare.staleParts', { count: result.staleRemoved });
  if (result.ok) {
    logEvent('models.prepare.done', { durationMs });
    return { ok: true };
  }
  // A class that is not in prepareFailures, such as "quota", becomes "unknown".
  const failureClass = prepareFailures.find((known) => known === result.failureClass) ?? 'unknown';
  const engine = asModelEngine(result.engine);
  if (failureClass === 'cancelled') logEvent('models.prepare.cancelled');
  else logEvent('models.prepare.failed', { failure: failureClass, engine });
  // engine and file are left out when unknown, rather than sent as undefined.
  return {
    ok: false,
    failureClass,
    ...(engine && { engine }),
    ...(typeof result.file === 'string' && { file: result.file }),
  };
}
