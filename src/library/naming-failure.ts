import { DatabaseError, errorMessageOf } from '../shared/logging/errors';

/** Runs an operation; a failure says what could not be done to which project. */
export function namingFailure<T>(operation: string, entityId: string, message: string, run: () => T): T {
  try {
    return run();
  } catch (cause) {
    throw new DatabaseError(message, { operation, entityId, cause });
  }
}

/** Runs an operation that makes a new record; a failure reads "Failed to create …: " and its cause. */
export function namingCause<T>(message: string, run: () => T): T {
  try {
    return run();
  } catch (cause) {
    throw new Error(`${message}: ${errorMessageOf(cause)}`, { cause });
  }
}
