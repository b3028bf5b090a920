/*
 * Checks with small inputs and exact results how event values are limited, how any value is
 * written in short, how paths are masked and what stays of a stack frame.
 */
import { expect, it } from 'vitest';
import { limitEventValue, safeValueText } from './limit-event-value';
import { maskPaths, scrubCrashEvent } from './scrub-crash-event';

/**
 * Leaves texts as they are, so that the limits alone show in the results.
 */
const same = (text: string) => text;

it('limits what a report can hold', () => {
  const loop: Record<string, unknown> = { a: 1 };
  loop.self = loop;
  expect(limitEventValue(loop, same)).toEqual({ a: 1, self: '[nested]' });
  expect(limitEventValue(Array(150).fill(7), same)).toEqual([...Array(100).fill(7), '[truncated]']);
  expect(limitEventValue({ b: Buffer.from('Kowalski') }, same)).toEqual({ b: '[binary]' });
  const many = Object.fromEntries(Array.from({ length: 101 }, (_, index) => [`k${index}`, 1]));
  expect(Object.entries(limitEventValue(many, same) as object).at(-1)).toEqual(['[truncated]', true]);
  // A getter that throws costs the whole object, not just its field x.
  const trap = Object.defineProperty({}, 'x', { enumerable: true, get: () => expect.fail() });
  expect(limitEventValue(trap, same)).toBe('[unreadable]');
});

it.each<[unknown, string]>([
  [5, '5'],
  [{ a: 'x'.repeat(600) }, `{"a":"${'x'.repeat(500)}"}`],
  [Buffer.alloc(3), '[binary, 3 bytes]'],
  [10n, '10n'],
])('writes any value in short', (value, text) => {
  expect(safeValueText(value)).toBe(text);
});

// A slash right after a letter or digit starts no path, so the last text stays. A space doesn't
// end a path, but a quote does.
it.each([
  ["open '/home/anna/My files/a.pdf' failed", "open '<path>' failed"],
  ['read C:\\Users\\Anna\\a b.txt', 'read <path>'],
  ['\\\\server\\share\\x', '<path>'],
  ['FILE:///a/b', '<path>'],
  ['and/or 3/4', 'and/or 3/4'],
])('masks the path in %s', (text, masked) => {
  expect(maskPaths(text)).toBe(masked);
});

it('keeps of a stack frame only what belongs to the program', () => {
  const frames = [
    { filename: 'app:///main.js', abs_path: '/home/anna/quorvan/main.js', vars: { name: 'Kowalski' } },
    { filename: '/home/anna/x.js' },
  ];
  // This scrubber turns each text into "?", so "<path>" in the result shows that file names don't
  // go through it.
  const event = scrubCrashEvent({ exception: { values: [{ stacktrace: { frames } }] } }, () => '?');
  expect(event.exception.values[0]!.stacktrace.frames).toEqual([
    { filename: 'app:///main.js', abs_path: '<path>', vars: { name: '?' } },
    { filename: '<path>' },
  ]);
});
