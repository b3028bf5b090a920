/*
 * Answers two requests about model files: whether they are there, and to bring those that are
 * missing. Both find the cache folder and the request's engines first, then work from the same
 * inventory, and both turn errors into a reply instead of throwing them. A preparation checks the
 * cheap obstacles, a cache that can't be written and a full drive, before it downloads, and its
 * abort controller stays in a shared map while it runs so that a cancel can find it.
 */
import type {
  ModelsPrepareProgress,
  ModelsPrepareRequest,
  ModelsPrepareResult,
  ModelsReadinessRequest,
  ModelsReadinessResult,
} from '../../shared/detection-messages';
import { errorMessageOf } from '../../shared/logging/errors';
import { sanitizeLogText } from '../../shared/logging/sanitize';
import type { ModelPrepareResult, PrepareFailure } from '../../shared/models';
import { engineIdsForRequest } from '../create-engines';
import { getModelCacheLocation } from '../model-cache';
import { workerLog } from '../worker-log';
import { classifyDownloadFailure } from './download-failures';
import { downloadMissingModelFiles, ModelPrepareError } from './fetch-model-files';
import { listModelFiles, missingModelFiles } from './model-inventory';
import { checkDiskSpace, type FileSystemStatistics, getModelReadiness, requiredDiskBytes } from './readiness';
import { removeStaleParts } from './stale-parts';

type Outcome = ModelPrepareResult & { readonly failureClass?: PrepareFailure };

/** The running preparations by request. */
const preparations = new Map<string, AbortController>();

/** Ends a running preparation, which then answers "cancelled". Does nothing for any other id. */
export const cancelPreparation = (requestId: string): void => preparations.get(requestId)?.abort();

/** Answers which model files the request's engines need and which are missing. */
export async function handleModelsReadiness(
  { requestId, mode, engineOverride, language, reclaimStale }: ModelsReadinessRequest,
  post: (reply: ModelsReadinessResult) => void,
): Promise<void> {
  const type = 'models-readiness-result';
  try {
    const { cacheDir, writable } = await getModelCacheLocation();
    const engineIds = engineIdsForRequest(mode, engineOverride, language);
    // Comes before the readiness check, so that the free space measured there includes what the
    // removed parts took up.
    if (reclaimStale) await removeStaleParts(listModelFiles(engineIds, { cacheBase: cacheDir }));
    const readiness = await getModelReadiness(engineIds, { cacheBase: cacheDir });
    post({ type, requestId, readiness: { ...readiness, cacheWritable: writable } });
  } catch (error) {
    workerLog(`could not check the model files: ${sanitizeLogText(errorMessageOf(error))}`);
    // The reply carries a fixed text; the details go only to the log, after sanitizing.
    post({ type, requestId, error: 'The model files could not be checked.' });
  }
}

/** Downloads what is missing for the request's engines: progress, then exactly one result, also when cancelled. */
export async function handleModelsPrepare(
  { requestId, mode, engineOverride, language }: ModelsPrepareRequest,
  post: (reply: ModelsPrepareProgress | ModelsPrepareResult) => void,
  statistics?: FileSystemStatistics,
): Promise<void> {
  const abort = new AbortController();
  // Registered before the first await, so a cancel that arrives early already finds it.
  preparations.set(requestId, abort);
  // Kept outside prepare so that the result can tell the number even when a later step fails.
  let staleRemoved = 0;

  const prepare = async (): Promise<Outcome> => {
    const { cacheDir, writable } = await getModelCacheLocation();
    const engineIds = engineIdsForRequest(mode, engineOverride, language);
    const entries = listModelFiles(engineIds, { cacheBase: cacheDir });
    staleRemoved = await removeStaleParts(entries);
    const missing = missingModelFiles(entries);
    if (missing.length > 0) {
      // Asked only when something is missing: a complete cache that can't be written to is still a
      // success.
      if (!writable) return { ok: false, failureClass: 'not_writable' };
      // For 400,000,000 missing bytes this asks for 1,000,000,000: a quarter more, plus
      // 500,000,000.
      const needed = requiredDiskBytes(missing.reduce((sum, { size }) => sum + size, 0));
      const { status } = await checkDiskSpace(cacheDir, needed, statistics);
      // A drive whose free space is "unknown" does not stop the download.
      if (status === 'insufficient') return { ok: false, failureClass: 'disk_full' };
      await downloadMissingModelFiles(missing, {
        signal: abort.signal,
        onProgress: (progress) => post({ type: 'models-prepare-progress', requestId, ...progress }),
      });
    }
    // Looks at the disk again, so that success means the files are there now and not just that no
    // download threw. The first one still missing is named.
    const [left] = missingModelFiles(listModelFiles(engineIds, { cacheBase: cacheDir }));
    return left ? { ok: false, failureClass: 'unknown', engine: left.engine, file: left.file } : { ok: true };
  };

  // Turning a failure into an outcome here lets both ways go through the same clean-up and the
  // single result below.
  const outcome = await prepare().catch((error): Outcome => {
    const known = error instanceof ModelPrepareError ? error : undefined;
    // Errors from before the downloads, such as a missing pin, belong to no file; they are
    // classified directly and answered without engine and file.
    const failureClass = known?.failureClass ?? classifyDownloadFailure(error);
    if (failureClass !== 'cancelled') {
      workerLog(`preparing the model files failed: ${failureClass}, ${sanitizeLogText(errorMessageOf(error))}`);
    }
    return { ok: false, failureClass, ...(known && { engine: known.engine, file: known.file }) };
  });
  preparations.delete(requestId);
  post({ type: 'models-prepare-result', requestId, staleRemoved, ...outcome });
}
