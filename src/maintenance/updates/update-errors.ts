/*
 * Makes the errors of an update and sorts failures into the few kinds that the window is told. A
 * known code decides first, then the HTTP status, then the name and text, and at last the cause.
 * The reporter builds a new error from the kind, so the text and cause of the first one don't
 * reach the sinks.
 */
import type { UpdateErrorKind } from '../../shared/app';
import type { ObservabilitySinkRegistry } from '../observability';

/** A failure whose code, or whose HTTP status, tells of what kind it is. */
export class UpdateError extends Error {
  override readonly name = 'UpdateError';
  readonly code?: string;
  readonly status?: number;

  constructor(message: string, { code, status, cause }: { code?: string; status?: number; cause?: unknown }) {
    super(message, { cause });
    this.code = code;
    this.status = status;
  }
}

/** For everything that can't be shown to come from the publisher. */
export const untrustedUpdate = (cause: unknown): UpdateError =>
  new UpdateError('The update is not signed by the publisher of this application', {
    code: 'ERR_UPDATER_INVALID_SIGNATURE',
    cause,
  });

export const damagedDownload = (): UpdateError =>
  new UpdateError('The downloaded update is damaged', { code: 'ERR_UPDATER_CHECKSUM_MISMATCH' });

const offlineCodes = [
  'EAI_AGAIN',
  'ECONNREFUSED',
  'ECONNRESET',
  'EHOSTUNREACH',
  'ENETUNREACH',
  'ENOTFOUND',
  'EPIPE',
  'ERR_INTERNET_DISCONNECTED',
  'ETIMEDOUT',
  'UND_ERR_BODY_TIMEOUT',
  'UND_ERR_CONNECT_TIMEOUT',
  'UND_ERR_HEADERS_TIMEOUT',
  'UND_ERR_SOCKET',
];
const kindOfCode: Readonly<Record<string, UpdateErrorKind>> = {
  ERR_UPDATER_INVALID_SIGNATURE: 'signature',
  ERR_UPDATER_CHECKSUM_MISMATCH: 'checksum',
  ERR_UPDATER_NO_PUBLISHED_VERSIONS: 'no-feed',
  ENOENT: 'no-feed',
  ...Object.fromEntries(offlineCodes.map((code) => [code, 'offline'])),
};
const offlineText =
  /net::ERR_(?:INTERNET_DISCONNECTED|NAME_NOT_RESOLVED|NETWORK_CHANGED|CONNECTION_\w+|TIMED_OUT|ADDRESS_UNREACHABLE|PROXY_\w+|NETWORK_ACCESS_DENIED)/;

/** What the user is told about a failure. */
export function classifyUpdateError(error: unknown): UpdateErrorKind {
  const { code = '', name, message = '', cause } = (error ?? {}) as Partial<Error & { code: string }>;
  // A known code ends the search before the cause is looked at: an untrusted update caused by a
  // 404 is "signature", not "no-feed". Asking for own keys keeps a code such as "constructor" from
  // matching.
  if (Object.hasOwn(kindOfCode, code)) return kindOfCode[code]!;
  if ([403, 404, 410].includes(httpStatus(error) ?? 0)) return 'no-feed';
  if (name === 'TimeoutError' || offlineText.test(message)) return 'offline';
  return cause ? classifyUpdateError(cause) : 'other'; // a failed request names its reason there
}

export function httpStatus(error: unknown): number | undefined {
  const { status, message = '' } = (error ?? {}) as Partial<UpdateError>;
  if (typeof status === 'number') return status;
  // Reads the status from a message when no field holds it: "Cannot download, status 404" gives
  // 404. The comma and the space must be there.
  const found = /, status (\d{3})/.exec(message);
  return found ? Number(found[1]) : undefined;
}

const codeOfKind: Readonly<Record<UpdateErrorKind, string>> = {
  'no-feed': 'E_UPDATE_NO_FEED',
  offline: 'E_UPDATE_OFFLINE',
  signature: 'E_UPDATE_SIGNATURE',
  checksum: 'E_UPDATE_CHECKSUM',
  other: 'E_UPDATE_OTHER',
};

/** Answers a function that reports each failure once, without its text, and tells its kind. */
export function updateErrorReporter(observability: Pick<ObservabilitySinkRegistry, 'recordError'>) {
  // Errors are told apart by identity and held weakly, so remembering them doesn't keep them in
  // memory. A thrown text can't be remembered and is recorded each time.
  const reported = new WeakSet<object>();
  return function reportUpdateError(error: unknown, operation: 'check' | 'download' | 'install'): UpdateErrorKind {
    const kind = classifyUpdateError(error);
    if (typeof error === 'object' && error !== null) {
      if (reported.has(error)) return kind;
      reported.add(error);
    }
    const status = httpStatus(error);
    // A check refused with 404 becomes "Update check failed (404)" with the code E_UPDATE_NO_FEED.
    const failure = new UpdateError(`Update ${operation} failed${status ? ` (${status})` : ''}`, {
      code: codeOfKind[kind],
    });
    const op = `updates:${operation}`;
    // The channel begins with "updates", one of the groups whose message the log sink asks to
    // keep.
    observability.recordError(failure, { op, channel: op, errorType: kind });
    return kind;
  };
}
