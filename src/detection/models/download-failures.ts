/*
 * Defines the errors of a download and maps any error to the one reason shown to the user. The
 * order of the checks in classifyDownloadFailure decides, since one error can fit several reasons:
 * cancelling and a wrong checksum come first, then trouble with the local disk, then the network.
 */
import type { PrepareFailure } from '../../shared/models';

export class DownloadError extends Error {
  override readonly name = 'DownloadError';
  /**
   * Set when no connection came about and the cause had a code; `status` is set when the server
   * did answer.
   */
  readonly code?: string;
  readonly status?: number;

  constructor(message: string, { code, status, cause }: { code?: string; status?: number; cause?: unknown } = {}) {
    super(message, { cause });
    this.code = code;
    this.status = status;
  }
}

/** The file's size or digest is not the pinned one. */
export class ChecksumError extends Error {
  override readonly name = 'ChecksumError';
}

export class DownloadCancelledError extends Error {
  override readonly name = 'DownloadCancelledError';
  constructor() {
    super('The download was cancelled');
  }
}

/** The first code on the error, its cause or the errors it gathers, at most four levels deep. */
export function errorCodeOf(error: unknown, levels = 4): string | undefined {
  // The level limit also ends the search when errors refer to each other in a circle.
  if (levels === 0 || typeof error !== 'object' || error === null) return undefined;
  const { code, cause, errors } = error as { code?: unknown; cause?: unknown; errors?: unknown };
  if (typeof code === 'string' && code !== '') return code;
  // fetch hides the network error in `cause`, and an AggregateError keeps its own in `errors`. The
  // cause is searched first.
  for (const inner of [cause, ...(Array.isArray(errors) ? errors : [])]) {
    const found = errorCodeOf(inner, levels - 1);
    if (found) return found;
  }
}

const classOfCode: Readonly<Record<string, PrepareFailure>> = {
  ENOSPC: 'disk_full',
  EDQUOT: 'disk_full',
  EACCES: 'not_writable',
  EPERM: 'not_writable',
  EROFS: 'not_writable',
  ENOTFOUND: 'offline',
  EAI_AGAIN: 'offline',
  EAI_FAIL: 'offline',
  ENETDOWN: 'offline',
  ENETUNREACH: 'offline',
  ENONET: 'offline',
  ECONNRESET: 'interrupted',
  ECONNABORTED: 'interrupted',
  EPIPE: 'interrupted',
  ETIMEDOUT: 'interrupted',
  UND_ERR_SOCKET: 'interrupted',
  UND_ERR_BODY_TIMEOUT: 'interrupted',
};

/** What the user is told went wrong. A server that can't be reached differs from a transfer that broke off. */
export function classifyDownloadFailure(error: unknown): PrepareFailure {
  const { name, message = '' } = error instanceof Error ? error : {};
  if (error instanceof DownloadCancelledError || name === 'AbortError') return 'cancelled';
  if (error instanceof ChecksumError) return 'checksum';

  const isDownloadError = error instanceof DownloadError;
  // A DownloadError counts only with the code it was given; other errors are searched through
  // their causes.
  const byCode = classOfCode[(isDownloadError ? error.code : errorCodeOf(error)) ?? ''];
  if (byCode === 'disk_full' || byCode === 'not_writable') return byCode;
  // An answer with a bad status proves that the network works, so this must come before the
  // offline check.
  if (isDownloadError && error.status !== undefined) return 'host_unreachable';
  if (byCode === 'offline') return byCode;
  // A DownloadError with ECONNRESET ends here, as its transfer never began. The same code on
  // another error means a transfer that broke off.
  if (isDownloadError) return 'host_unreachable';
  if (byCode === 'interrupted') return byCode;
  if (error instanceof TypeError && /terminated|fetch failed|network/i.test(message)) return 'interrupted';
  return /connection reset|socket hang up|aborted/i.test(message) ? 'interrupted' : 'unknown';
}
