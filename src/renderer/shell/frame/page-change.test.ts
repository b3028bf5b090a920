/*
 * Tests the timing rules of `PageChange` on a fake clock, with no component drawn. `begin` opens a
 * change at time 0, and `after` moves the clock on and tells whether the cover is still there, so
 * its times add up within a test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { PageChange } from './navigation-overlay';

const warn = vi.spyOn(console, 'warn');
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
  warn.mockReset().mockReturnValue();
});
afterEach(() => vi.useRealTimers());

const begin = () => {
  const change = new PageChange(() => '/project/lease');
  change.show();
  const after = (time: number) => {
    vi.advanceTimersByTime(time);
    return change.state.visible;
  };
  return { change, after };
};

it('covers a quick change for 300 ms', () => {
  const { change, after } = begin();
  after(50);
  change.hide();
  // 50 + 200 = 250 ms is still covered; 50 more reach the minimum of 300.
  expect([after(200), after(50)]).toEqual([true, false]);
  expect(warn).not.toHaveBeenCalled();
});

it('tells of a slow change', () => {
  const { change, after } = begin();
  after(2500);
  change.hide();
  expect(after(0)).toBe(false);
  expect(warn).toHaveBeenCalledWith('[perf:nav] Slow navigation: 2500ms to /project/lease');
});

it('waits for everybody who holds it', () => {
  const { change, after } = begin();
  const [first, second] = [change.hold(), change.hold()];
  change.hide();
  first();
  // Releasing the first hold twice must leave the second one in force.
  first();
  expect(after(1000)).toBe(true);
  second();
  expect(after(0)).toBe(false);
});

it('ends without a page after 5 seconds, and with a forgotten hold after a minute', () => {
  const { after } = begin();
  expect([after(4999), after(2)]).toEqual([true, false]);

  const held = begin();
  held.change.hold();
  // The check at 55 seconds defers once more; the one at 60 ends it, before the 65 looked at next.
  expect(held.after(59_000)).toBe(true);
  expect(held.after(6000)).toBe(false);
});

it('starts again when another page is opened meanwhile', () => {
  const { change, after } = begin();
  change.hide();
  after(200);
  change.show();
  // The first change would have ended at 300 ms. It is now 400, but only 200 since the second
  // `show`.
  expect(after(200)).toBe(true);
  change.hide();
  expect(after(100)).toBe(false);
});
