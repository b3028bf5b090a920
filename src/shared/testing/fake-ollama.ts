import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import { sameModelId } from '../vision-models';

interface FakeOllamaRequest {
  readonly path: string;
  // biome-ignore lint/suspicious/noExplicitAny: the tests look into it
  readonly body: any;
}

type Answer = (response: ServerResponse, request: FakeOllamaRequest) => unknown;

/** What the server tells of a model that can read images. */
export const visionModel = { capabilities: ['completion', 'vision'] };

/**
 * A server on this computer that answers as Ollama does, for tests. `read` is its model; `answers` takes the place of
 * all that it answers at a path, for a server that stalls, dies or lies.
 */
export async function startFakeOllama({ port = 0 } = {}) {
  const requests: FakeOllamaRequest[] = [];
  const fake = {
    requests,
    models: { 'qwen3-vl:8b': visionModel } as Record<string, object>,
    /** What the model writes for a question. */
    read: (_request: FakeOllamaRequest['body']): string => 'Nothing',
    /** How many bytes the network carries at once. */
    chunkSize: 1 << 16,
    answers: {} as Record<string, Answer>,
  };
  const defaults: Record<string, Answer> = {
    '/api/status': (response) => send(response, [{ cloud: { disabled: true } }]),
    '/api/version': (response) => send(response, [{ version: '0.12.0' }]),
    '/api/tags': (response) => send(response, [{ models: Object.keys(fake.models).map((name) => ({ name })) }]),
    '/api/show': (response, { body }) => {
      const [, model] = Object.entries(fake.models).find(([name]) => sameModelId(name, body.model)) ?? [];
      send(response, [model ?? { error: 'model not found' }], model ? 200 : 404);
    },
    '/api/generate': (response, { body }) => {
      const words = fake.read(body).match(/\s*\S+|\s+/g) ?? [];
      const last = { response: '', done: true, done_reason: 'stop' };
      if (body.stream) send(response, [...words.map((word) => ({ response: word, done: false })), last]);
      else send(response, [{ ...last, response: words.join('') }]);
    },
    '/api/chat': (response, { body }) =>
      send(response, [{ message: { role: 'assistant', content: fake.read(body) }, done: true, done_reason: 'stop' }]),
  };

  function send(response: ServerResponse, records: readonly object[], status = 200): void {
    const bytes = Buffer.from(records.map((record) => JSON.stringify(record)).join('\n'));
    response.writeHead(status, { 'content-type': 'application/x-ndjson' });
    for (let at = 0; at < bytes.length; at += fake.chunkSize) response.write(bytes.subarray(at, at + fake.chunkSize));
    response.end();
  }

  const server = createServer(async (incoming, response) => {
    const path = incoming.url ?? '';
    const body = incoming.method === 'GET' ? undefined : await json(incoming).catch(() => undefined);
    const request = { path, body };
    requests.push(request);
    const answer = fake.answers[path] ?? defaults[path];
    if (answer) answer(response, request);
    else response.writeHead(404).end();
  });
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  const address = server.address() as AddressInfo;
  return Object.assign(fake, {
    port: address.port,
    baseUrl: `http://127.0.0.1:${address.port}`,
    send,
    /** The questions that its model was asked: pages to read, or a chat. */
    questions: () => requests.filter(({ path }) => /^\/api\/(generate|chat)$/.test(path)).map(({ body }) => body),
    /** Ends as a killed process does, in the middle of everything. */
    kill: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  });
}

export type FakeOllama = Awaited<ReturnType<typeof startFakeOllama>>;

/** A page as a general model writes it down. */
export const pageAnswer = (text: string, detectedLanguage = 'en'): string =>
  JSON.stringify({ detectedLanguage, text, pageFlags: [] });
