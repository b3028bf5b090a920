/*
 * Checks which kind a failure gets from its code, HTTP status, text, name or cause, and that a
 * value with none of these counts as "other".
 */
import { expect, it } from 'vitest';
import { classifyUpdateError, UpdateError } from './update-errors';

it.each<[unknown, string]>([
  [new UpdateError('', { code: 'ENOENT' }), 'no-feed'],
  [new Error('Cannot download, status 404'), 'no-feed'],
  [new UpdateError('', { status: 500 }), 'other'],
  [new TypeError('fetch failed', { cause: { code: 'ENOTFOUND' } }), 'offline'],
  [new Error('net::ERR_PROXY_CONNECTION_FAILED'), 'offline'],
  [new DOMException('', 'TimeoutError'), 'offline'],
  ['anything', 'other'],
  [null, 'other'],
])('tells of %j as %s', (error, kind) => {
  expect(classifyUpdateError(error)).toBe(kind);
});
