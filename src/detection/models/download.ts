/*
 * Downloads model files, checks them against a pinned size and digest, and moves them into place
 * only when both fit. downloadVerified joins or starts the one transfer for a target path;
 * fetchFile does the work in a part file beside the target. The `transfers` map is the shared
 * state: an entry stays until its transfer has settled, cleanup included. downloadWithFallback
 * runs this for one address after another.
 */
import { createHash } from 'node:crypto';
import { open, rename, rm } from 'node:fs/promises';
import { logEvent } from '../../shared/logging/log-event';
import { ChecksumError, DownloadCancelledError, DownloadError, errorCodeOf } from './download-failures';
import { getsHubToken, type ModelFilePin } from './model-files';

interface DownloadOptions {
  readonly signal?: AbortSignal;
  /** Bytes received so far, and the bytes of the whole file. */
  readonly onBytes?: (done: number, total: number) => void;
}

/**
 * Brings a file to its place, whole and with the pinned size and digest, or not at all.
 * Callers that ask for the same place at the same time share one transfer: each has its own progress and its own
 * cancel, and the transfer ends when the last of them has left.
 */
export async function downloadVerified(
  url: string,
  targetPath: string,
  pin: ModelFilePin,
  onPercent?: (percent: number) => void,
  { signal, onBytes }: DownloadOptions = {},
): Promise<void> {
  const throwIfCancelled = () => {
    if (signal?.aborted) throw new DownloadCancelledError();
  };
  throwIfCancelled();
  // An aborted transfer stays in the map until its part file is removed. Joining it would only
  // bring its cancellation, and starting beside it would use the same part file. It loops because
  // another caller may have started and aborted a new one meanwhile.
  for (let left = transfers.get(targetPath); left?.abort.signal.aborted; left = transfers.get(targetPath)) {
    await left.done.catch(() => {});
    throwIfCancelled();
  }
  // Nothing is awaited since the last look at the map, so two callers can't both start. Whoever
  // joins gets the url and pin of the first caller.
  const transfer = transfers.get(targetPath) ?? startTransfer(url, targetPath, pin);
  const listener = (done: number) => {
    onBytes?.(done, pin.size);
    onPercent?.((done / pin.size) * 100);
  };
  transfer.listeners.add(listener);
  let onAbort = () => {};
  const cancelled = new Promise<never>((_resolve, reject) => {
    onAbort = () => reject(new DownloadCancelledError());
  });
  signal?.addEventListener('abort', onAbort);
  try {
    // A caller that cancels leaves at once, while the transfer goes on for the others.
    await Promise.race([transfer.done, cancelled]);
  } finally {
    signal?.removeEventListener('abort', onAbort);
    transfer.listeners.delete(listener);
    // The listeners serve as the count of callers, so this one has to be removed first. Waiting
    // for the end means that the part file is dealt with before the caller hears of the cancel.
    if (signal?.aborted && transfer.listeners.size === 0) {
      transfer.abort.abort();
      await transfer.done.catch(() => {});
    }
  }
}

interface Transfer {
  readonly done: Promise<void>;
  readonly abort: AbortController;
  readonly listeners: Set<(done: number) => void>;
}

/** The running transfers by target path. */
const transfers = new Map<string, Transfer>();

function startTransfer(url: string, targetPath: string, pin: ModelFilePin): Transfer {
  const abort = new AbortController();
  const listeners: Transfer['listeners'] = new Set();
  const onBytes = (done: number) => {
    for (const listener of listeners) listener(done);
  };
  // The entry goes on success and failure alike, so a later call starts anew. The callback runs
  // asynchronously even if fetchFile fails at once, hence after the `set` below.
  const done = fetchFile(url, targetPath, pin, abort.signal, onBytes).finally(() => transfers.delete(targetPath));
  const transfer = { done, abort, listeners };
  transfers.set(targetPath, transfer);
  return transfer;
}

async function fetchFile(
  url: string,
  targetPath: string,
  pin: ModelFilePin,
  signal: AbortSignal,
  onBytes: (done: number) => void,
): Promise<void> {
  // Without a complete digest nothing could be checked, so this fails before any request.
  if (!/^[0-9a-f]{64}$/i.test(pin.sha256)) throw new ChecksumError(`No digest to check ${url} against`);
  const body = await openBody(url, signal);
  // In the target's folder, so that the rename stays within one file system; the process id keeps
  // two processes out of each other's part file.
  const partPath = `${targetPath}.${process.pid}.part`;
  const hash = createHash('sha256');
  let received = 0;
  try {
    const file = await open(partPath, 'w');
    try {
      for await (const chunk of body) {
        if (signal.aborted) throw new DownloadCancelledError();
        received += chunk.length;
        // Stops at the first chunk too many instead of filling the disk with a body of unknown
        // length.
        if (received > pin.size) throw new ChecksumError(`More than the expected ${pin.size} bytes came from ${url}`);
        hash.update(chunk);
        await file.writeFile(chunk);
        onBytes(received);
      }
      // The data should be on the disk before the file gets its final name.
      await file.sync();
    } finally {
      await file.close();
    }
    if (received !== pin.size || hash.digest('hex') !== pin.sha256.toLowerCase()) {
      throw new ChecksumError(`What came from ${url} is not the expected file`);
    }
    await rename(partPath, targetPath);
  } catch (error) {
    await rm(partPath, { force: true });
    // An abort can surface as various errors of the stream, so the signal decides what is
    // reported.
    throw signal.aborted ? new DownloadCancelledError() : error;
  }
}

async function openBody(url: string, signal: AbortSignal): Promise<ReadableStream<Uint8Array>> {
  const token = process.env.QUORVAN_MODEL_HUB_TOKEN;
  // fetch drops the header when a redirect leads to another host.
  const headers: HeadersInit = token && getsHubToken(new URL(url)) ? { authorization: `Bearer ${token}` } : {};
  let response: Response;
  try {
    response = await fetch(url, { headers, signal });
  } catch (error) {
    if (signal.aborted) throw new DownloadCancelledError();
    throw new DownloadError(`No connection to ${new URL(url).host}`, { code: errorCodeOf(error), cause: error });
  }
  if (!response.ok || !response.body) {
    // Frees the connection, as nobody will read this body.
    await response.body?.cancel();
    throw new DownloadError(`${new URL(url).host} answered ${response.status}`, { status: response.status });
  }
  return response.body;
}

/** Tries the addresses in order until one gives the right file. */
export async function downloadWithFallback(
  urls: readonly string[],
  targetPath: string,
  pin: ModelFilePin,
  onPercent?: (percent: number) => void,
  options: DownloadOptions = {},
): Promise<void> {
  for (const [i, url] of urls.entries()) {
    try {
      return await downloadVerified(url, targetPath, pin, onPercent, options);
    } catch (error) {
      const next = urls[i + 1];
      const isHostsFault = error instanceof DownloadError || error instanceof ChecksumError;
      // Another address can't help against a full disk or a cancel, so only errors blamed on the
      // host lead on to the next one.
      if (!isHostsFault || next === undefined || options.signal?.aborted) throw error;
      logEvent('download.hostFailed', { failed: new URL(url).hostname, next: new URL(next).hostname });
    }
  }
  // Reached only with an empty list, since the last address either returns or throws.
  throw new DownloadError('There is no address to download from');
}
