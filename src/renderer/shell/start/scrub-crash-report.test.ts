/*
 * Checks the scrubbing in three layers: the masking of paths in one text, the copying of nested
 * values within limits, and a whole event with a path in many of its fields.
 */
import { expect, it } from 'vitest';
import { maskPaths, scrubCrashReportEvent, scrubCrashValue } from './scrub-crash-report';

// A path is masked up to a quote or the end of the line, so " again" goes too in the first case.
// The last case must stay whole: its slashes follow a letter or another slash, or come before a
// blank or a slash.
it.each([
  ['cannot open C:\\Users\\Ana\\lease.pdf again', 'cannot open <path>'],
  ['ENOENT "/home/ana/my lease.pdf" (read)', 'ENOENT "<path>" (read)'],
  ['at FILE:///home/ana/x.js:3\nnext line', 'at <path>\nnext line'],
  ['\\\\server\\share\\ana and more', '<path>'],
  ['opened /école/élève.pdf', 'opened <path>'],
  ['and/or 3 / 4 of https://quorvan.invalid', 'and/or 3 / 4 of https://quorvan.invalid'],
])('masks the locations in %j', (text, masked) => {
  expect(maskPaths(text)).toBe(masked);
});

it('sends no value whole that is long, deep or unreadable', () => {
  const scrub = (value: unknown) => scrubCrashValue(value, maskPaths);
  expect(scrub(Array(150).fill(1))).toEqual([...Array(100).fill(1), '[truncated]']);
  expect(scrub('x'.repeat(30_000))).toHaveLength(20_000);
  expect(scrub([new Uint8Array(3), null, 4])).toEqual(['[binary]', null, 4]);
  // The second mention of an object counts as nested even without a cycle, because objects once
  // seen stay noted for the whole call.
  const shared = { a: 1 };
  expect(scrub([shared, shared])).toEqual([{ a: 1 }, '[nested]']);
  let deep: object = { end: true };
  // Objects at depths 0 to 8 are copied, which makes nine; the one at depth 9 is replaced.
  for (let level = 0; level < 10; level++) deep = { deep };
  expect(JSON.stringify(scrub(deep))).toBe(`${'{"deep":'.repeat(9)}"[nested]"${'}'.repeat(9)}`);
  // `toFixed(999)` throws a RangeError, which makes this a getter that can't be read.
  expect(scrub(Object.defineProperty({}, 'x', { enumerable: true, get: () => shared.a.toFixed(999) }))).toBe(
    '[unreadable]',
  );
  // Neither list exceeds 100 items, but together they hold 10,000 numbers. The limit of 2000
  // values counts the lists too, so 1979 zeros get through.
  const many = scrub(Array.from({ length: 100 }, () => Array(100).fill(0))) as unknown[][];
  expect(many.flat().filter((value) => value === 0).length).toBeLessThan(2000);
});

it('scrubs every part of an event that can hold a location', () => {
  // One path used everywhere, so a single search of the JSON below finds any field that was
  // missed.
  const path = '/home/ana/lease.pdf';
  const event = scrubCrashReportEvent({
    message: path,
    exception: {
      values: [
        {
          value: path,
          mechanism: { data: path },
          stacktrace: {
            frames: [
              { filename: 'app:///main.js', abs_path: path, vars: { path }, context_line: path, pre_context: [path] },
            ],
          },
        },
      ],
    },
    breadcrumbs: [{ message: path, data: { path } }],
    request: { url: `file://${path}`, headers: { referer: path } },
    tags: { path },
    extra: { path },
    contexts: { path },
    transaction: path,
  });
  expect(JSON.stringify(event)).not.toContain('ana');
  expect(event.exception?.values?.[0]?.stacktrace?.frames?.[0]).toMatchObject({ filename: 'app:///main.js' });
});
