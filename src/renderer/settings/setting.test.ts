/*
 * Checks how a setting reconciles edits with writes and readings that finish in a different order
 * than they began. `open` builds a setting whose writes hang until the test answers them. Timers
 * are faked, so a pause passes only when a test advances the clock, and `console.error` is
 * silenced because a refused write is logged.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Setting } from './setting';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockReturnValue();
});

/** A setting whose writes are answered by hand. */
function open(pauseMs = 0) {
  const writes: { readonly value: string; readonly answer: (answer?: unknown) => void }[] = [];
  const setting = new Setting('old', (value) => new Promise((answer) => writes.push({ value, answer })), pauseMs);
  return { setting, writes, values: () => writes.map(({ value }) => value) };
}
const refusal = { success: false, error: 'No space left' };

it('shows a choice at once, and the stored one again when it is refused', async () => {
  const { setting, writes } = open();
  const saved = setting.change('new');
  expect(setting.state.value).toBe('new');
  // Without a pause, `change` calls the write before its first await, so the entry is already
  // there.
  writes[0]!.answer(refusal);
  expect(await saved).toBe(false);
  expect(setting.state.value).toBe('old');
});

it('keeps the newest choice, whatever becomes of those before it', async () => {
  const { setting, writes } = open();
  const choices = [setting.change('first'), setting.change('second')];
  writes[1]!.answer();
  // The older write fails last. Its `change` reports false but leaves the value alone, because a
  // newer edit has been counted since.
  writes[0]!.answer(refusal);
  expect(await Promise.all(choices)).toEqual([false, true]);
  expect(setting.state.value).toBe('second');
});

it('never shows what was read before the user made a choice', async () => {
  const { setting, writes } = open();
  let answer = (_value: string) => {};
  const reading = setting.take(new Promise((resolve) => (answer = resolve)));
  const saved = setting.change('new');
  writes[0]!.answer(true);
  // This reading began before the edit, so `take` drops its answer; the one below begins after it
  // and is shown.
  answer('stored');
  await Promise.all([saved, reading]);
  expect(setting.state.value).toBe('new');
  await setting.take(Promise.resolve('stored later'));
  expect(setting.state.value).toBe('stored later');
});

it('stores quick edits as one: after a pause, or when the page closes', async () => {
  const { setting, values } = open(600);
  void setting.change('A');
  // "A" has waited 500 of 600 ms when "An" replaces it and starts a new pause. After 599 ms
  // nothing is written, and 1 ms later "An" is. "Ana" needs no wait, as `flush` ends its pause.
  await vi.advanceTimersByTimeAsync(500);
  void setting.change('An');
  await vi.advanceTimersByTimeAsync(599);
  expect(values()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  void setting.change('Ana');
  setting.flush();
  await vi.advanceTimersByTimeAsync(0);
  expect(values()).toEqual(['An', 'Ana']);
});
