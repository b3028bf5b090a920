import { parentPort } from 'node:worker_threads';
import type { NamedSpan } from './find-name-echoes';
import { ensureResidualScanReady, type ResidualScanOptions, scanResidual } from './scan-residual';

export interface ResidualScanRequest extends ResidualScanOptions {
  readonly text: string;
  /** All that will be redacted. */
  readonly spans: readonly NamedSpan[];
}

/*
 * The thread in which a text is scanned, so that the main process goes on answering. It answers each request with the
 * candidates, in turn. A scan that fails ends it.
 */

await ensureResidualScanReady();
parentPort!.on('message', ({ text, spans, ...options }: ResidualScanRequest) =>
  parentPort!.postMessage(scanResidual(text, spans, options)),
);
