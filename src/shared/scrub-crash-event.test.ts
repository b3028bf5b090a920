/*
 * Checks that paths are masked in plain texts, that values of any shape are cut down to a bounded
 * copy, and that both reach the parts of a crash event. The paths are made up, and their blanks
 * and accents show where a mask must not stop early.
 */
import { expect, it } from 'vitest';
import { limitEventValue, maskPaths, scrubCrashEvent } from './scrub-crash-event';

it.each([
  ['cannot open C:\\Users\\Ana\\my lease.pdf again', 'cannot open <path>'],
  ['ENOENT "/home/ana/my lease.pdf" (read)', 'ENOENT "<path>" (read)'],
  ['at FILE:///home/ana/x.js:3\nnext line', 'at <path>\nnext line'],
  ['\\\\server\\share\\ana and more', '<path>'],
  ['opened /home/ana/my`lease.pdf of Ana', 'opened <path>'],
  ['opened /école/élève.pdf', 'opened <path>'],
  ['and/or 3/4, 3 / 4 of https://quorvan.invalid', 'and/or 3/4, 3 / 4 of https://quorvan.invalid'],
])('masks the paths in %j', (text, masked) => {
  expect(maskPaths(text)).toBe(masked);
});

it('sends no value whole that is long, deep or unreadable', () => {
  const limit = (value: unknown) => limitEventValue(value, maskPaths);
  expect(limit(Array(150).fill(1))).toEqual([...Array(100).fill(1), '[truncated]']);
  expect(limit('x'.repeat(30_000))).toHaveLength(20_000);
  expect(limit([new Uint8Array(3), null, 4])).toEqual(['[binary]', null, 4]);
  const loop: Record<string, unknown> = { a: 1 };
  loop.self = loop;
  // The object is marked as seen before its fields are read, which ends the loop at the first
  // return.
  expect(limit(loop)).toEqual({ a: 1, self: '[nested]' });
  let deep: object = { end: true };
  for (let level = 0; level < 10; level++) deep = { deep };
  // The outermost object has depth 0 and depth 8 still passes, so nine levels stay and the tenth
  // is replaced.
  expect(JSON.stringify(limit(deep))).toBe(`${'{"deep":'.repeat(9)}"[nested]"${'}'.repeat(9)}`);
  const manyKeys = Object.fromEntries(Array.from({ length: 101 }, (_, index) => [`k${index}`, 1]));
  expect(Object.entries(limit(manyKeys) as object).at(-1)).toEqual(['[truncated]', true]);
  const trap = Object.defineProperty({}, 'x', { enumerable: true, get: () => expect.fail() });
  // The getter throws while the fields of its owner are being read, so the whole object is given
  // up, not just the field.
  expect(limit(trap)).toBe('[unreadable]');
  const many = limit(Array.from({ length: 100 }, () => Array(100).fill(0))) as unknown[][];
  // All levels share one count, and lists count too: 1 outer and 20 inner lists leave room for
  // 1979 zeros.
  expect(many.flat().filter((value) => value === 0).length).toBeLessThan(2000);
});

it('scrubs every part of an event that can hold a path, and keeps what belongs to the program', () => {
  const path = '/home/ana/lease.pdf';
  const frame = { filename: 'app:///main.js', abs_path: path, vars: { path }, context_line: path, pre_context: [path] };
  const event = scrubCrashEvent({
    message: path,
    exception: { values: [{ value: path, mechanism: { data: path }, stacktrace: { frames: [frame] } }] },
    breadcrumbs: [{ message: path, data: { path } }],
    request: { url: `file://${path}`, headers: { referer: path } },
    tags: { path },
    extra: { path },
    contexts: { path },
    transaction: path,
  });
  // Searching the whole event as JSON finds a leftover in any field.
  expect(JSON.stringify(event)).not.toContain('ana');
  // The event is changed in place, so `frame` shows the result.
  expect(frame.filename).toBe('app:///main.js');
});
