/*
 * Takes requests from the port, hands each to its handler by type, and posts what comes back under
 * the id of the request. Handlers for detection and models get the post function and send their
 * own replies, progress among them.
 */
import type { DetectionWorkerReply, DetectionWorkerRequest } from '../shared/detection-messages';
import { errorMessageOf } from '../shared/logging/errors';
import { workerPort } from '../shared/node/worker-port';
import { handleDetect } from './detect';
import { getModelCacheLocation } from './model-cache';
import { cancelPreparation, handleModelsPrepare, handleModelsReadiness } from './models/handle-model-requests';
import { workerLog } from './worker-log';

/*
 * The process in which personal data is looked for. Requests are answered as they come, side by side; the main process
 * ends the worker to cancel a detection.
 */

const post = (reply: DetectionWorkerReply) => workerPort.post(reply);

async function handleDetectWorkerMessage(request: DetectionWorkerRequest): Promise<void> {
  // A type not listed here falls through and gets no reply.
  switch (request.type) {
    case 'models-cancel':
      return cancelPreparation(request.requestId);
    case 'models-readiness':
      return handleModelsReadiness(request, post);
    case 'models-prepare':
      return handleModelsPrepare(request, post);
    case 'pii-detect':
      return handleDetect(request, post);
    case 'model-cache-report': {
      const { type, requestId } = request;
      return getModelCacheLocation().then(
        (state) => post({ type, requestId, state }),
        (error) => post({ type, requestId, error: errorMessageOf(error) }),
      );
    }
  }
}

// Nothing waits for the handler, so a long detection does not hold up the next request.
workerPort.onMessage((request) => void handleDetectWorkerMessage(request as DetectionWorkerRequest));

// Comes after the port is listening, so requests can already arrive while the cache folder is
// looked up.
if (process.env.QUORVAN_MODELS_DIR) {
  const { cacheDir, writable, error } = await getModelCacheLocation();
  workerLog(`model cache dir=${cacheDir} writable=${writable}${error ? ` (${error})` : ''}`);
}
