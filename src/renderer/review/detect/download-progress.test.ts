/*
 * Pins the rounding and the limits of the download figures.
 */
import { expect, it } from 'vitest';
import { formatSize, minutesLeft } from './download-progress';

it.each([
  [376e6, '376 MB'],
  [999_999_999, '1,000 MB'],
  [1.2345e9, '1.23 GB'],
  [-5, '0 MB'],
])('shows %i bytes as %s', (bytes, text) => expect(formatSize(bytes)).toBe(text));

const start = { startedAt: 0, startDone: 100 };

// From 100 to 200 bytes in ten seconds is 10 bytes a second, so 590 left takes 59 seconds (0), and
// 610 takes 61 (2).
it.each([
  ['too early to tell', 4999, 200, 300, null],
  ['nothing has come yet', 9000, 100, 300, null],
  ['less than a minute', 10_000, 200, 790, 0],
  ['a minute', 10_000, 200, 800, 1],
  ['a minute and a second', 10_000, 200, 810, 2],
  ['done', 10_000, 200, 200, null],
])('%s', (_, now, done, total, minutes) => expect(minutesLeft(start, now, done, total)).toBe(minutes));
