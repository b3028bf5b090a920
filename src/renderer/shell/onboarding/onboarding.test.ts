/*
 * Drives the `Onboarding` model without drawing anything, on fake timers, so that the changes of
 * step and the exit pass without waiting.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Onboarding } from './onboarding-flow';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('goes one step for two quick presses, and back from the terms to the step before them', () => {
  const flow = new Onboarding(async () => {}, vi.fn());
  const after = (...presses: (() => void)[]) => {
    for (const press of presses) press();
    vi.advanceTimersByTime(300);
    return flow.state.step;
  };
  // The calls run in order on one flow, each starting where the last one ended. `next` on the
  // terms has no target, so the third entry is `terms` again.
  expect([after(flow.next, flow.next), after(flow.skip), after(flow.next), after(flow.back), after(flow.back)]).toEqual(
    ['extraction', 'terms', 'terms', 'privacy', 'extraction'],
  );
});

it.each([
  ['after its exit', async () => {}, 500],
  ['at once when the end cannot be stored', () => Promise.reject(new Error('read-only')), 0],
])('ends once, %s', async (_when, complete, time) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const ended = vi.fn();
  // Resolves once the end is stored or has failed to be, before the exit timer fires. So after a
  // success nothing has been called yet, and after a failure the one call has already come.
  await new Onboarding(complete, ended).complete();
  expect(ended).toHaveBeenCalledTimes(time ? 0 : 1);
  vi.advanceTimersByTime(time);
  expect(ended).toHaveBeenCalledTimes(1);
});
