import type { LookupFunction } from 'node:net';
import { text } from 'node:stream/consumers';
import type { Agent } from 'undici';
import { formatCodedError } from '../coded-errors';
import { parseRecord } from '../is-record';
import { assertLocalServiceUrl, SecurityError } from './guards';
import { withTimeLimit } from './with-time-limit';

/* Requests to the vision-model server of this computer. None ever leaves it. */

/** Where the server tells whether it may pass requests on to servers outside. */
const statusPath = '/api/status';
interface ServerStatus {
  readonly cloud: { readonly disabled?: unknown } | null;
}

export class OllamaUnreachableError extends Error {
  override readonly name = 'OllamaUnreachableError';
  constructor(cause?: unknown) {
    super('Cannot connect to Ollama. Make sure that it is running.', { cause });
  }
}

/** The server understood the request and refused it. */
export class OllamaRefusalError extends Error {
  override readonly name = 'OllamaRefusalError';
  readonly status: number;
  constructor(status: number, answer: string) {
    super(`Ollama answered with status ${status}: ${answer.slice(0, 200)}`);
    this.status = status;
  }
}

interface OllamaRequest {
  readonly method?: 'GET' | 'POST' | 'DELETE';
  readonly json?: unknown;
  readonly signal?: AbortSignal;
}

/** "localhost" is this computer, whatever a name server says. */
const toThisComputer: LookupFunction = (_name, { all }, found) =>
  all
    ? found(null, [
        { address: '127.0.0.1', family: 4 },
        { address: '::1', family: 6 },
      ])
    : found(null, '127.0.0.1', 4);

let streamingAgent: Promise<Agent> | undefined;

/** A model may think for minutes before its first word, so only the caller's signal ends a request. */
const openAgent = async (): Promise<Agent> => {
  const { Agent } = await import('undici');
  return new Agent({
    headersTimeout: 0,
    bodyTimeout: 0,
    keepAliveTimeout: 10_000,
    connect: { lookup: toThisComputer },
  });
};

/** The parsed address of a server that pages may be sent to; throws a `SecurityError` for any other. */
export function assertOllamaUrl(baseUrl: string): URL {
  const url = assertLocalServiceUrl(baseUrl, 'Ollama');
  if (url.pathname !== '/' || url.search || url.hash) {
    throw new SecurityError('The address of Ollama must end after its port', 'INVALID_URL');
  }
  return url;
}

/**
 * The body of the server's answer, as it arrives. Fails with an `OllamaUnreachableError` when the connection can't be
 * made or breaks, and with an `OllamaRefusalError` for any status but success: redirects are never followed.
 */
export async function askOllama(
  baseUrl: string,
  path: string,
  { method = 'GET', json, signal }: OllamaRequest = {},
): Promise<AsyncIterable<Uint8Array>> {
  const { origin } = assertOllamaUrl(baseUrl);
  signal?.throwIfAborted();
  const connection = await (streamingAgent ??= openAgent());
  const { statusCode, body } = await connection
    .request({
      origin,
      path,
      method,
      signal,
      headers: { 'content-type': 'application/json' },
      body: json === undefined ? undefined : JSON.stringify(json),
    })
    .catch((error) => {
      signal?.throwIfAborted();
      throw new OllamaUnreachableError(error);
    });
  async function* read() {
    try {
      yield* body;
    } catch (error) {
      signal?.throwIfAborted();
      throw new OllamaUnreachableError(error);
    }
  }
  if (statusCode >= 200 && statusCode < 300) return read();
  throw new OllamaRefusalError(statusCode, await text(read()));
}

/**
 * The server's whole answer, for requests that take no time; an empty record when it isn't one. A server that says
 * nothing for ten seconds counts as unreachable.
 */
export function askOllamaBriefly<T>(baseUrl: string, path: string, request: OllamaRequest = {}): Promise<Partial<T>> {
  return withTimeLimit(10_000, request.signal, async (signal) => {
    const answer = await text(await askOllama(baseUrl, path, { ...request, signal }));
    return (parseRecord(answer) ?? {}) as Partial<T>;
  }).catch((error) => {
    throw error.name === 'TimeoutError' && !request.signal?.aborted ? new OllamaUnreachableError(error) : error;
  });
}

/**
 * Resolves when the server has confirmed that nothing sent to it leaves this computer. Call it before each request with
 * a word of a document. Any answer but a clear one fails.
 */
export async function assertOllamaLocalOnly(baseUrl: string, signal?: AbortSignal): Promise<void> {
  assertOllamaUrl(baseUrl);
  let cause: unknown;
  try {
    const { cloud } = await askOllamaBriefly<ServerStatus>(baseUrl, statusPath, { signal });
    if (cloud?.disabled === true) return;
  } catch (error) {
    signal?.throwIfAborted();
    cause = error;
  }
  const advice = 'Switch its cloud features off (OLLAMA_NO_CLOUD=1) and start it again.';
  const message = `Ollama did not confirm that it works on this computer only. ${advice}`;
  throw new Error(formatCodedError('OLLAMA_LOCAL_ONLY_UNCONFIRMED', message), { cause });
}

export const isOllamaAvailable = (baseUrl: string, signal?: AbortSignal): Promise<boolean> =>
  askOllamaBriefly(baseUrl, '/api/tags', { signal }).then(
    () => true,
    () => false,
  );
