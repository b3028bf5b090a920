/*
 * Checks spellings of loopback hosts against near misses: 7f12 has 127 as its high byte, 7f has 0.
 */
import { expect, it } from 'vitest';
import { isLocalHostname } from './is-local-hostname';

it.each([
  [' LocalHost. ', true],
  ['127.0.0.255', true],
  ['127.0.0.256', false],
  ['127.0.1', false],
  ['[::1]', true],
  ['::ffff:7f12:1', true],
  ['::ffff:7f:1', false],
  ['app.localhost', false],
  ['', false],
])('the host name %j means this computer: %s', (host, local) => {
  expect(isLocalHostname(host)).toBe(local);
});
