/*
 * Runs the path and URL guards against tables of inputs and compares each outcome with a short
 * expected string. A refusal is reduced to its error code, so one row can state what several
 * guards make of the same URL. Name lookups are answered from a fixed table, so the DNS cases need
 * no network; they compare messages instead of codes.
 */
import { join, resolve } from 'node:path';
import { expect, it, vi } from 'vitest';
import { assertLocalServiceUrl, assertPathWithinRoots, SecurityError, validateUrl, validateUrlWithDns } from './guards';

const names = {
  'inside.example.org': '10.1.2.3',
  'mapped.example.org': '::ffff:10.1.2.3',
  'public.example.org': '93.184.216.34',
};
// Vitest moves this call above the imports, so the factory must not read `names` itself; `lookup`
// reads it later, when a guard calls it.
vi.mock('node:dns/promises', () => ({
  lookup: async (host: keyof typeof names) => {
    if (!names[host]) throw new Error('ENOTFOUND');
    // The public address comes first, so a guard that checked the first answer alone would let the
    // inside host pass.
    return [{ address: '93.184.216.34' }, { address: names[host] }];
  },
}));

const codeOf = (guard: () => unknown) => {
  try {
    guard();
  } catch (error) {
    // Any other error is returned whole, so a crash in a guard fails the comparison instead of
    // counting as a refusal.
    return error instanceof SecurityError ? error.code : error;
  }
  return 'ok';
};

const root = resolve('/allowed');
// `..notes.pdf` begins with two dots yet stays inside; `/allowed-not` shares the root's letters
// but lies beside it.
it.each<[path: unknown, code: string]>([
  [root, 'ok'],
  [join(root, 'a/b.pdf'), 'ok'],
  [join(root, '..notes.pdf'), 'ok'],
  [`${root}/a/../../etc/passwd`, 'PATH_TRAVERSAL'],
  [`${root}-not`, 'PATH_TRAVERSAL'],
  ['/', 'PATH_TRAVERSAL'],
  [`${root}/a\0.pdf`, 'INVALID_PATH'],
  ['', 'INVALID_PATH'],
  [undefined, 'INVALID_PATH'],
])('guards the path %j: %s', (path, code) => {
  expect(codeOf(() => assertPathWithinRoots(path as string, [root]))).toBe(code);
});

it('allows no path without roots', () => {
  expect(codeOf(() => assertPathWithinRoots(root, []))).toBe('NO_ALLOWED_ROOTS');
});

it.each<[url: unknown, anywhere: string, allowingLocalhost: string, localService: string]>([
  ['https://example.org/a', 'ok', 'ok', 'NOT_LOCAL'],
  ['http://localhost:11434', 'LOCALHOST_NOT_ALLOWED', 'ok', 'ok'],
  ['http://localhost.:11434', 'LOCALHOST_NOT_ALLOWED', 'ok', 'ok'],
  ['http://[::1]/', 'LOCALHOST_NOT_ALLOWED', 'ok', 'ok'],
  ['http://[::ffff:127.0.0.1]/', 'LOCALHOST_NOT_ALLOWED', 'ok', 'ok'],
  ['http://0x7f.1/', 'LOCALHOST_NOT_ALLOWED', 'ok', 'ok'],
  ['http://127.0.0.1.example.org', 'ok', 'ok', 'NOT_LOCAL'],
  ['http://localhost.example.org', 'ok', 'ok', 'NOT_LOCAL'],
  ['http://app.localhost', 'LOCALHOST_NOT_ALLOWED', 'ok', 'NOT_LOCAL'],
  ['http://192.168.1.5', 'PRIVATE_ADDRESS', 'ok', 'NOT_LOCAL'],
  ['http://[fd12::1]/', 'PRIVATE_ADDRESS', 'ok', 'NOT_LOCAL'],
  ['http://169.254.169.254/latest', 'BLOCKED_HOST', 'BLOCKED_HOST', 'NOT_LOCAL'],
  ['http://user:pw@localhost', 'LOCALHOST_NOT_ALLOWED', 'ok', 'CREDENTIALS_IN_URL'],
  ['file:///etc/passwd', 'INVALID_SCHEME', 'INVALID_SCHEME', 'INVALID_SCHEME'],
  ['localhost', 'INVALID_URL', 'INVALID_URL', 'INVALID_URL'],
  [undefined, 'INVALID_URL', 'INVALID_URL', 'INVALID_URL'],
])('guards the URL %s', (url, anywhere, allowingLocalhost, localService) => {
  expect([
    codeOf(() => validateUrl(url as string)),
    codeOf(() => validateUrl(url as string, { allowLocalhost: true })),
    codeOf(() => assertLocalServiceUrl(url as string, 'Ollama')),
  ]).toEqual([anywhere, allowingLocalhost, localService]);
});

it('keeps to the schemes and hosts that a caller allows', () => {
  // `EXAMPLE.org.` meets the blocked name once it is lower-cased and its final dot dropped.
  const rules = { allowedSchemes: ['https'], blockedHosts: ['example.org'] };
  expect(
    ['https://example.com', 'http://example.com', 'https://EXAMPLE.org.'].map((url) =>
      codeOf(() => validateUrl(url, rules)),
    ),
  ).toEqual(['ok', 'INVALID_SCHEME', 'BLOCKED_HOST']);
});

it.each([
  ['http://public.example.org', 'ok'],
  ['http://localhost:11434', 'ok'],
  ['http://inside.example.org', 'DNS resolves to private IP: 10.1.2.3'],
  ['http://mapped.example.org', 'DNS resolves to private IP: ::ffff:10.1.2.3'],
  ['http://gone.example.org', 'The host of the URL can not be found'],
])('looks up the host of %s', async (url, expected) => {
  // `localhost` isn't in the table: it passes because the guard returns before the lookup. Other
  // names are still refused when they resolve to a private address.
  const answer = validateUrlWithDns(url, { allowLocalhost: true });
  expect(
    await answer.then(
      () => 'ok',
      (error) => error.message,
    ),
  ).toBe(expected);
});
