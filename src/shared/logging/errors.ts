/** The text of anything that was thrown. Never throws. */
export function errorMessageOf(value: unknown): string {
  try {
    if (typeof value === 'string') return value;
    const { message } = value as { message?: unknown };
    if (typeof message === 'string') return message;
  } catch {
    // Nothing readable.
  }
  return 'Unknown error';
}

/** A failure of the project library, with what it was doing to what. */
export class DatabaseError extends Error {
  override readonly name = 'DatabaseError';
  readonly operation: string;
  readonly entityId?: string;

  constructor(
    message: string,
    { operation, entityId, cause }: { operation: string; entityId?: string; cause?: unknown },
  ) {
    super(message, { cause });
    this.operation = operation;
    this.entityId = entityId;
  }

  override toString(): string {
    const entity = this.entityId === undefined ? '' : ` (entity: ${this.entityId})`;
    const cause = this.cause === undefined ? '' : `\n  Caused by: ${errorMessageOf(this.cause)}`;
    return `[DatabaseError] ${this.operation}: ${this.message}${entity}${cause}`;
  }
}

/** Which texts of a message tell of which type of error. The first that fits counts. */
const errorTypes: Readonly<Record<string, readonly string[]>> = {
  cancelled: ['cancel', 'abort'],
  quota_exceeded: ['quota', 'insufficient credit'],
  rate_limited: ['rate limit', 'too many requests', '429'],
  timeout: ['timeout', 'timed out', 'etimedout'],
  network_error: ['network', 'fetch failed', 'econnrefused', 'econnreset', 'enotfound', 'socket hang up'],
  disk_full: ['enospc', 'no space left', 'disk full', 'disk is full'],
  permission_denied: ['permission', 'eacces', 'eperm', 'access denied', 'unauthorized', 'forbidden'],
  not_found: ['not found', 'enoent', 'no such file', 'does not exist'],
  out_of_memory: ['out of memory', 'allocation failed'],
  database_error: ['database', 'sqlite'],
  invalid_data: ['invalid', 'unexpected token', 'malformed', 'corrupt'],
};

/** One fixed word for the kind of an error, "unknown" for the rest. Never throws. */
export function classifyErrorType(error: unknown): string {
  const message = errorMessageOf(error).toLowerCase();
  return Object.keys(errorTypes).find((type) => errorTypes[type]!.some((text) => message.includes(text))) ?? 'unknown';
}
