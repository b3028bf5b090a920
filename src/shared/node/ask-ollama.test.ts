/*
 * Runs the local-only check against a fake server whose answers each test can replace by path. The
 * fake also records its requests, so a test can prove that nothing was sent, not merely that the
 * call failed. Each test gets a fresh server.
 */
import { networkInterfaces } from 'node:os';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type FakeOllama, startFakeOllama } from '../testing/fake-ollama';
import { assertOllamaLocalOnly, isOllamaAvailable } from './ask-ollama';

let ollama: FakeOllama;
beforeEach(async () => void (ollama = await startFakeOllama()));
afterEach(() => ollama.kill());

it('trusts a server that says it works on this computer only, by any name of this computer', async () => {
  await assertOllamaLocalOnly(ollama.baseUrl);
  await assertOllamaLocalOnly(`http://localhost:${ollama.port}/`);
  expect(await isOllamaAvailable(ollama.baseUrl)).toBe(true);
});

// Only the boolean true at cloud.disabled counts; every other shape ends in the same coded error.
it.each<[string, unknown]>([
  ['cloud features that are on', { cloud: { disabled: false } }],
  ['a flag that only looks true', { cloud: { disabled: 'true' } }],
  ['no flag', { cloud: null }],
  ['another record', { disabled: true }],
  ['a list', [{ cloud: { disabled: true } }]],
])('trusts no server with %s', async (_, status) => {
  ollama.answers['/api/status'] = (response) => response.end(JSON.stringify(status));
  await expect(assertOllamaLocalOnly(ollama.baseUrl)).rejects.toThrow(/^OLLAMA_LOCAL_ONLY_UNCONFIRMED/);
});

it('does not follow a server that sends it elsewhere', async () => {
  const elsewhere = await startFakeOllama();
  ollama.answers['/api/status'] = (response) =>
    response.writeHead(302, { location: `${elsewhere.baseUrl}/api/status` }).end();
  await expect(assertOllamaLocalOnly(ollama.baseUrl)).rejects.toThrow(/^OLLAMA_LOCAL_ONLY_UNCONFIRMED/);
  // The error alone would not show that the redirect was left alone; the empty list does.
  expect(elsewhere.requests).toEqual([]);
  // The afterEach knows only the first server, so this one is stopped here.
  await elsewhere.kill();
});

it('says nothing to a server on another computer', async () => {
  const addresses = Object.values(networkInterfaces()).flatMap((found = []) => found);
  // Prefers a real outside address of this computer, where the fake's port might even answer;
  // without one, a reserved documentation address serves.
  const outside = addresses.find(({ internal, family }) => !internal && family === 'IPv4')?.address ?? '192.0.2.1';
  for (const url of [`http://${outside}:${ollama.port}`, `http://user@127.0.0.1:${ollama.port}`, 'ftp://127.0.0.1']) {
    await expect(assertOllamaLocalOnly(url)).rejects.toThrow(/Ollama/);
  }
  await expect(assertOllamaLocalOnly(`${ollama.baseUrl}/proxy`)).rejects.toThrow('must end after its port');
  // Still empty after all the refusals: the address is checked before any connection is opened.
  expect(ollama.requests).toEqual([]);
});

it('leaves a server that stalls when the caller gives up', async () => {
  // Never ends the response, so only the abort can finish the call. The caller must then see its
  // own AbortError and not the coded "unconfirmed" one.
  ollama.answers['/api/status'] = () => {};
  const caller = new AbortController();
  const asking = assertOllamaLocalOnly(ollama.baseUrl, caller.signal);
  setTimeout(() => caller.abort(), 50);
  await expect(asking).rejects.toThrow(expect.objectContaining({ name: 'AbortError' }));
});
