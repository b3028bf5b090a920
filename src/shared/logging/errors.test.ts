/*
 * Checks the text of a DatabaseError with and without its optional parts, and how other thrown
 * values are read and then sorted by words in their message.
 */
import { expect, it } from 'vitest';
import { classifyErrorType, DatabaseError, errorMessageOf } from './errors';

it('writes a database error with all that it knows', () => {
  const error = new DatabaseError('no row', { operation: 'getProject', entityId: 'p1', cause: new Error('closed') });
  expect(`${error}`).toBe('[DatabaseError] getProject: no row (entity: p1)\n  Caused by: closed');
  expect(`${new DatabaseError('no row', { operation: 'list' })}`).toBe('[DatabaseError] list: no row');
});

// Reading the message throws for the object with the getter and for null. errorMessageOf catches
// both and gives "Unknown error", which fits no type.
it.each<[unknown, string, string]>([
  [new Error('Fetch failed'), 'Fetch failed', 'network_error'],
  ['Quota used up', 'Quota used up', 'quota_exceeded'],
  [{ message: 'ENOENT: no such file' }, 'ENOENT: no such file', 'not_found'],
  [Object.defineProperty({}, 'message', { get: () => expect.fail() }), 'Unknown error', 'unknown'],
  [null, 'Unknown error', 'unknown'],
])('reads the error of case %#', (value, message, type) => {
  expect([errorMessageOf(value), classifyErrorType(value)]).toEqual([message, type]);
});
