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
