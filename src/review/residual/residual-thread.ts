import { parentPort } from 'node:worker_threads';
import { ensureResidualScanReady } from '../../detection/residual/scan-residual';
import { errorMessageOf } from '../../shared/logging/errors';
import { findResiduals, type ResidualRequest } from './find-residuals';

export type ResidualReply = ReturnType<typeof findResiduals> | { readonly error: string };

/* The thread in which texts are scanned: the main process has others to answer meanwhile. One reply a request, in turn. */

function reply(request: ResidualRequest): ResidualReply {
  try {
    return findResiduals(request);
  } catch (error) {
    return { error: errorMessageOf(error) };
  }
}

await ensureResidualScanReady();
parentPort!.on('message', (request: ResidualRequest) => parentPort!.postMessage(reply(request)));
