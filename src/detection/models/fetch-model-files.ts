/*
 * Brings missing cache files into place one at a time and stops at the first that fails. The
 * address check, the folder and the download share one try block, so whatever goes wrong there
 * reaches the caller as a ModelPrepareError naming engine and file. Progress counts bytes of the
 * current file and of the whole batch, whose total is fixed before the first download.
 */
import { rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { errorMessageOf } from '../../shared/logging/errors';
import type { ModelPrepareProgress, PrepareFailure } from '../../shared/models';
import type { ModelEngineId } from '../../shared/pii';
import { downloadWithFallback } from './download';
import { classifyDownloadFailure, DownloadError } from './download-failures';
import { makeFolder } from './make-folder';
import { type InventoryEntry, sizeOf } from './model-inventory';

/** A model file that could not be had, and why. */
export class ModelPrepareError extends Error {
  override readonly name = 'ModelPrepareError';
  readonly failureClass: PrepareFailure;
  readonly engine: ModelEngineId;
  readonly file: string;

  constructor({ engine, file }: InventoryEntry, cause: unknown) {
    super(errorMessageOf(cause), { cause });
    this.failureClass = classifyDownloadFailure(cause);
    this.engine = engine;
    this.file = file;
  }
}

/** Downloads model files one after another. Each is either in its place and verified, or not there. */
export async function downloadMissingModelFiles(
  entries: readonly InventoryEntry[],
  {
    signal,
    onProgress,
    throttleMs = 200,
  }: {
    readonly signal?: AbortSignal;
    readonly onProgress?: (progress: ModelPrepareProgress) => void;
    readonly throttleMs?: number;
  } = {},
): Promise<void> {
  // Entries from a folder of the user's own are dropped here too, so nothing there is deleted or
  // written, whatever list the caller passes.
  const wanted = entries.filter(({ source }) => source === 'cache');
  const overallTotal = wanted.reduce((sum, { size }) => sum + size, 0);
  let finished = 0;
  for (const [i, entry] of wanted.entries()) {
    const { engine, file, size, path, urls, sha256 } = entry;
    const report = (fileDone: number) =>
      onProgress?.({
        engine,
        file,
        fileIndex: i + 1,
        fileCount: wanted.length,
        fileDone,
        fileTotal: size,
        overallDone: finished + fileDone,
        overallTotal,
      });
    // Minus infinity lets each file's first byte count through; later ones wait for the throttle,
    // except the count that completes the file.
    let lastReport = Number.NEGATIVE_INFINITY;
    try {
      if (urls.length === 0) throw new DownloadError(`no download source for ${file}`);
      report(0);
      const onBytes = (done: number) => {
        if (done !== size && performance.now() - lastReport < throttleMs) return;
        lastReport = performance.now();
        report(done);
      };
      // Another caller may have brought it meanwhile.
      if (sizeOf(path) !== size) {
        // Runs only after the address check, so a file of the wrong size stays when there is
        // nowhere to get another.
        rmSync(path, { force: true });
        await makeFolder(dirname(path));
        await downloadWithFallback(urls, path, { size, sha256 }, undefined, { signal, onBytes });
      }
    } catch (error) {
      throw new ModelPrepareError(entry, error);
    }
    report(size);
    // Added after the last report, or that file would count twice in overallDone.
    finished += size;
  }
}
