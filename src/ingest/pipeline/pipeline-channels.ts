/*
 * Answers the requests to start and to cancel the reading of a document. A start is refused while
 * another run holds `running`; otherwise its paths are checked and the work goes to a document
 * worker. Progress flows back from the worker to the window, and each change of stage also becomes
 * a notice. Cancelling aborts the run's signal and frees the place at once, without waiting for
 * the worker to stop.
 */
import { join } from 'node:path';
import type { PipelineReply, PipelineStage } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { logEvent } from '../../shared/logging/log-event';
import { assertPathWithinRoots, SecurityError } from '../../shared/node/guards';
import { checkRateLimit, rateLimits, tryAgainLater } from '../../shared/rate-limits';
import { IMPORTS_FOLDER } from '../../shared/user-data';
import { inDocumentWorker } from '../in-document-worker';
import type { IngestDependencies } from '../ingest-dependencies';
import { buildOcrConfig } from '../ocr/ocr-config';

const reading = 'Reading your document';
/**
 * Looked up by the stage of each progress report. The `Record` type demands an entry for every
 * stage, so a new stage doesn't compile without its notice.
 */
const stageNotices: Readonly<Record<PipelineStage, readonly [title: string, body: string]>> = {
  scanning: ['Quorvan', 'Looking for pages'],
  parsing: [reading, 'Taking the text out of the document'],
  ocr: [reading, 'Reading the pages'],
  enriching: [reading, 'Putting the text in order'],
  generating: ['Quorvan', 'Preparing the result'],
  uploading: [reading, 'Storing the result'],
  complete: ['Quorvan', 'Your document is ready'],
};

/** Where a transcript goes for which no folder was named. A reset of all data removes it. */
const transcriptFolder = [IMPORTS_FOLDER, 'transcript'];

/** The whole application runs one at a time. A cancelled run may still be finishing its step beside the next one. */
let running: AbortController | undefined;

/**
 * Does nothing when no run is under way. Clearing `running` here lets a new run start before the
 * aborted one has settled.
 */
export function cancelPipeline(): void {
  if (!running) return;
  running.abort();
  running = undefined;
  logEvent('pipeline.cancel');
}

/** A document turned into a transcript file, without a project. Failures are answers here. */
export function registerPipelineHandlers(deps: IngestDependencies): void {
  const { shell, store, getAllowedRoots } = deps;

  shell.handle('pipeline:start', async (_sender, { inputDir, outputDir, title, author }) => {
    if (running) return refusal('A document is being read already. Wait for it, or cancel it.');
    if (!checkRateLimit('pipeline:start', rateLimits.ocrOperation)) return refusal(tryAgainLater);
    const run = new AbortController();
    try {
      // Both named paths pass this check before any work begins; its `SecurityError` is told apart
      // in the catch below. The default folder is built here and needs no check.
      const allowed = (path: string) => assertPathWithinRoots(path, getAllowedRoots());
      const paths = {
        inputDir: allowed(inputDir),
        outputDir: outputDir ? allowed(outputDir) : join(shell.app.path('userData'), ...transcriptFolder),
      };
      const request = { ...paths, title, author, config: buildOcrConfig(store) };
      // Nothing is awaited between the test of `running` and this line, so two starts can't both
      // get through. Set only now, a request with a forbidden path doesn't take the place.
      running = run;
      let lastStage: PipelineStage | undefined;
      // The `await` matters: without it the catch would miss a failure of the worker, and the
      // finally would free the place while the document is still being read.
      return await inDocumentWorker(shell, 'transcribe', request, {
        signal: run.signal,
        onProgress: (progress, event) => {
          if (event) shell.send('pipeline:ocrEvent', event);
          if (!progress) return;
          shell.send('pipeline:progress', progress);
          // Progress comes many times in a stage, but for ocr, ocr, enriching only the first and
          // the third report give a notice.
          if (progress.stage !== lastStage) shell.notify(...stageNotices[progress.stage]);
          lastStage = progress.stage;
        },
      });
    } catch (error) {
      const prefix = error instanceof SecurityError ? 'Quorvan may not use this folder. ' : '';
      return refusal(prefix + errorMessageOf(error));
    } finally {
      // A cancelled run may end after the next has begun. If A is cancelled and B started,
      // `running` is B when A gets here, and clearing it would let a third run in beside B.
      if (running === run) running = undefined;
    }
  });

  shell.handle('pipeline:cancel', cancelPipeline);
}

const refusal = (error: string): PipelineReply => ({ success: false, errors: [error] });
