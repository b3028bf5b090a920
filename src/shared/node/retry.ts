import { setTimeout as wait } from 'node:timers/promises';
import { errorMessageOf } from '../logging/errors';
import { logEvent } from '../logging/log-event';

interface RetryOptions {
  /** How often a failed task is tried again. */
  readonly maxRetries?: number;
  readonly initialDelayMs?: number;
  readonly maxDelayMs?: number;
  readonly backoffMultiplier?: number;
  /** Only a failure whose message or name contains one of these texts is worth another try. */
  readonly retryableErrors?: readonly string[];
  readonly signal?: AbortSignal;
}

/** Runs a task until it succeeds, its failure is final, the tries are used up, or the signal aborts. */
export async function retryWithBackoff<T>(
  task: () => Promise<T>,
  {
    maxRetries = 3,
    initialDelayMs = 1000,
    maxDelayMs = 30_000,
    backoffMultiplier = 2,
    retryableErrors = [],
    signal,
  }: RetryOptions,
  operation: string,
): Promise<T> {
  let delayMs = initialDelayMs;
  for (let attempt = 1; ; attempt++) {
    signal?.throwIfAborted();
    try {
      return await task();
    } catch (error) {
      const text = `${(error as Error | null)?.name} ${errorMessageOf(error)}`;
      if (signal?.aborted || attempt > maxRetries || !retryableErrors.some((part) => text.includes(part))) throw error;
    }
    const pause = Math.round(delayMs * (1 + Math.random() * 0.3));
    logEvent('retry.attempt', { operation, attempt, max: maxRetries + 1, delayMs: pause });
    await wait(pause, undefined, { signal }).catch(() => signal?.throwIfAborted());
    delayMs = Math.min(delayMs * backoffMultiplier, maxDelayMs);
  }
}
