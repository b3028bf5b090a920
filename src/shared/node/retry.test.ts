/*
 * Drives `retryWithBackoff` with tasks that fail a set number of times, to pin down how many tries
 * it makes and how an abort ends it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { retryWithBackoff } from './retry';

beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

const options = { maxRetries: 2, initialDelayMs: 1, retryableErrors: ['ECONNRESET', 'TimeoutError'] };

function failing(times: number, error: unknown) {
  let calls = 0;
  return async () => {
    // The result is the number of the call that succeeded: after two failures the third call
    // returns 3.
    if (++calls <= times) throw error;
    return calls;
  };
}

it.each([
  ['succeeds on the last try', 2, 'read ECONNRESET', 3],
  ['gives up after the last try', 3, 'read ECONNRESET', 'read ECONNRESET'],
  ['throws a final failure at once', 1, 'no such model', 'no such model'],
])('%s', async (_name, times, message, expected) => {
  const result = retryWithBackoff(failing(times, new Error(message)), options, 'page 3');
  expect(await result.catch((error) => error.message)).toBe(expected);
});

it('ends a wait when the signal aborts, with its reason', async () => {
  const signal = AbortSignal.timeout(20);
  const task = vi.fn(failing(9, new Error('read ECONNRESET')));
  const run = () => retryWithBackoff(task, { ...options, initialDelayMs: 60_000, signal }, 'page 3');
  await expect(run()).rejects.toMatchObject({ name: 'TimeoutError' });
  // The signal has aborted by now, so this second run throws before it calls the task; hence one
  // call over both runs.
  await expect(run()).rejects.toBe(signal.reason);
  expect(task).toHaveBeenCalledTimes(1);
});
