/*
 * Drives the models behind toasts, questions, the theme and the project list directly, without
 * drawing anything: each test calls methods on an instance and then reads its `state`. Time is
 * faked throughout, so `advanceTimersByTime` moves the clock by hand, and the async variant with 0
 * lets pending promises settle before the next check. The theme and project tests use a fake
 * bridge: the handlers given to it answer requests, and `emit` plays an event coming from the main
 * process.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createFakeBridge } from '../../fake/fake-bridge';
import { Confirmation } from './confirm';
import { ProjectList } from './project-list';
import { ThemeChoice } from './theme';
import { Toasts } from './toast';

beforeEach(() => vi.useFakeTimers());
// Restoring the spies too keeps a silenced `console.error` from hiding messages in the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('shows each toast for 3.5 seconds, or until it is closed by hand', () => {
  const toasts = new Toasts();
  // Writes the stack as one string, with a toast that is on its way out in brackets.
  const shown = () => toasts.state.toasts.map(({ message, exiting }) => (exiting ? `(${message})` : message)).join(' ');
  toasts.toast('first');
  vi.advanceTimersByTime(1000);
  toasts.toast('second', 'error');
  toasts.toast('third');
  // Ids count up from 0, so '2' is the third toast.
  toasts.dismiss('2');
  expect(shown()).toBe('first second (third)');
  vi.advanceTimersByTime(200);
  expect(shown()).toBe('first second');
  // The clock now stands at 1000 + 200 + 2300 = 3500 ms, just when the first toast's time is up.
  // The second began at 1000 and has 1000 ms left.
  vi.advanceTimersByTime(2300);
  expect(shown()).toBe('(first) second');
  // At 4700 ms the second toast has run out (4500) and its 200 ms exit is over as well.
  vi.advanceTimersByTime(1200);
  expect(shown()).toBe('');
});

it('answers a question with false when the next one comes', async () => {
  const confirmation = new Confirmation();
  const first = confirmation.confirm({ message: 'First?' });
  const second = confirmation.confirm({ message: 'Second?' });
  expect(await first).toBe(false);
  expect(confirmation.state).toMatchObject({ question: { message: 'Second?' } });
  confirmation.answer(true);
  expect(await second).toBe(true);
  expect(confirmation.state.question).toBeNull();
});

it('offers a check box that is ticked at first', () => {
  const confirmation = new Confirmation();
  const onCheckboxChange = vi.fn();
  void confirmation.confirm({ message: 'Go on?', checkboxLabel: 'Hide them too', onCheckboxChange });
  expect(confirmation.state.checked).toBe(true);
  confirmation.check(false);
  expect([confirmation.state.checked, onCheckboxChange.mock.calls]).toEqual([false, [[false]]]);
  // The tick removed from the previous question must not carry over to this one.
  void confirmation.confirm({ message: 'And now?' });
  expect(confirmation.state.checked).toBe(true);
});

describe('the theme', () => {
  // Starts a choice on a dark system and lets the first load finish, so `apply` has already been
  // called once with true when a test goes on. Storing a theme is left to `set`, which may throw.
  const begin = async (set: () => void) => {
    vi.spyOn(console, 'error').mockReturnValue();
    const apply = vi.fn();
    const { bridge, emit } = createFakeBridge({
      'theme:get': () => 'system',
      'theme:getEffective': () => true,
      'theme:set': set,
    });
    const choice = new ThemeChoice(bridge, apply);
    choice.start();
    await vi.advanceTimersByTimeAsync(0);
    return { choice, apply, emit };
  };

  it('follows the system and the user', async () => {
    const { choice, apply, emit } = await begin(() => {});
    emit('theme:changed', false);
    await choice.setTheme('dark');
    expect(choice.state).toEqual({ theme: 'dark', isDark: true });
    // The three calls come from the load, the system's event and the user's choice, in that order.
    // The last is true because the fake reports a dark system whatever is stored.
    expect(apply.mock.calls).toEqual([[true], [false], [true]]);
  });

  it('stays as it was when the choice cannot be stored', async () => {
    const { choice, apply } = await begin(() => {
      throw new Error('read-only');
    });
    expect(await choice.setTheme('light')).toBe(false);
    expect(choice.state).toEqual({ theme: 'system', isDark: true });
    // The one call is from the load: a failed store is undone in the state and never reaches the
    // page.
    expect(apply).toHaveBeenCalledTimes(1);
  });
});

it('keeps the projects and their running work up to date', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Kept in a variable so that the test can make a later `project:list` fail without a new bridge.
  let answer = () => [] as never;
  const { bridge, emit, calls } = createFakeBridge({ 'project:list': () => answer() });
  const list = new ProjectList(bridge);
  const stop = list.start();
  await vi.advanceTimersByTimeAsync(0);
  expect(list.state).toMatchObject({ projects: [], loading: false });

  const progress = { projectId: 'p', pageNumber: 3, totalPages: 8, processedPages: 3 };
  emit('project:preprocessProgress', { projectId: 'q', current: 1, total: 2, percentComplete: 50 });
  // Without a percentage it is worked out from the pages: 3 of 8 is 37.5, rounded to 38.
  emit('project:ocrProgress', { ...progress, percentComplete: undefined as never });
  expect([...list.state.progressMap.values()].map(({ type, percentComplete }) => [type, percentComplete])).toEqual([
    ['preprocess', 50],
    ['ocr', 38],
  ]);
  await vi.advanceTimersByTimeAsync(0);

  answer = () => {
    throw new Error('Rate limit exceeded');
  };
  // Compared by identity below: a reload that fails must leave the very same array in place.
  const before = list.state.projects;
  emit('project:ocrCancelled', { projectId: 'p' });
  await vi.advanceTimersByTimeAsync(0);
  expect([...list.state.progressMap.keys()]).toEqual(['q']);
  expect(list.state.projects).toBe(before);
  // Project 'q' moves from preprocessing to OCR. The map is keyed by project, so the end of the
  // sample empties it.
  emit('project:ocrProgress', { ...progress, projectId: 'q', percentComplete: 67 });
  emit('project:ocrSampleComplete', { projectId: 'q', processedPages: 2, remainingPages: 1, totalPages: 3 });
  expect(list.state.progressMap.size).toBe(0);
  stop();
  // Sent after `stop`, so it must not add a call. The six are the start, 'q' preprocessing, 'p'
  // OCR, the cancelling of 'p', 'q' OCR and the end of its sample.
  emit('project:ocrComplete', { projectId: 'q', processedPages: 2 });
  expect(calls).toHaveLength(6); // at the start, when a kind of work begins, and when it ends
});
