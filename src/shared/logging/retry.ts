/**
 * Holds the settings for retrying, read-only and each of them optional.
 */
export interface RetryOptions {
  readonly retries?: number;
  readonly delayMs?: number;
  readonly maxDelayMs?: number;
  readonly signal?: AbortSignal;
  readonly isRetryable?: (error: unknown) => boolean;
}
