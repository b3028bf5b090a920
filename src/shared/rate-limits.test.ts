/*
 * Runs the request limiter on a faked clock, so that a minute passes without waiting.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { checkRateLimit, rateLimits } from './rate-limits';

afterEach(() => void vi.useRealTimers());

it('refuses what goes beyond the limit until the window ends, each key for itself', () => {
  vi.useFakeTimers({ toFake: ['performance'] });
  const ask = (key: string) => checkRateLimit(key, rateLimits.apiKeyTest);
  expect([1, 2, 3, 4, 5, 6, 7].map(() => ask('a'))).toEqual([true, true, true, true, true, false, false]);
  expect(ask('b')).toBe(true);
  // Only a clock past 60,000 ms opens a new window.
  vi.advanceTimersByTime(60_001);
  expect(ask('a')).toBe(true);
});
