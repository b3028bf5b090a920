import { text } from 'node:stream/consumers';
import { formatCodedError } from '../../shared/coded-errors';
import { isRecord, parseRecord } from '../../shared/is-record';
import { askOllama, assertOllamaLocalOnly, OllamaRefusalError } from '../../shared/node/ask-ollama';
import { openRouterUrl } from '../../shared/node/openrouter';
import type { ChatModel } from './find-model';

const minute = 60_000;

/** What the model answers to a prompt. `beforeSend` runs directly before the prompt leaves; if it throws, none does. */
export async function requestChatCompletion(model: ChatModel, prompt: string, beforeSend: () => void): Promise<string> {
  const chat = { model: model.name, messages: [{ role: 'user', content: prompt }], stream: false };
  const message =
    model.provider === 'openrouter'
      ? await askRouter(model.apiKey, chat, beforeSend)
      : await askOwnServer(model.baseUrl, { ...chat, ...roomFor(prompt) }, beforeSend);
  const content = isRecord(message) ? message.content : undefined;
  if (typeof content === 'string' && content.trim()) return content;
  throw new Error(formatCodedError('AI_NO_CONTENT', 'The model returned no answer'));
}

const requestFailed = (status: number): Error =>
  new Error(formatCodedError('AI_REQUEST_FAILED', `The model did not answer correctly (${status})`, { status }));

/** Node's own `fetch` would give up after five minutes. */
async function askRouter(apiKey: string, chat: object, beforeSend: () => void): Promise<unknown> {
  const { request } = await import('undici');
  beforeSend();
  const { statusCode, body } = await request(`${openRouterUrl()}/api/v1/chat/completions`, {
    method: 'POST',
    headers: { authorization: `Bearer ${apiKey}`, 'content-type': 'application/json' },
    body: JSON.stringify(chat),
    signal: AbortSignal.timeout(10 * minute),
    headersTimeout: 0,
    bodyTimeout: 0,
  });
  const answer = await body.text();
  if (statusCode < 200 || statusCode >= 300) throw requestFailed(statusCode);
  const choices = parseRecord(answer)?.choices;
  return Array.isArray(choices) && isRecord(choices[0]) ? choices[0].message : undefined;
}

async function askOwnServer(baseUrl: string, chat: object, beforeSend: () => void): Promise<unknown> {
  await assertOllamaLocalOnly(baseUrl);
  beforeSend();
  try {
    const signal = AbortSignal.timeout(30 * minute);
    const answer = await text(await askOllama(baseUrl, '/api/chat', { method: 'POST', json: chat, signal }));
    return parseRecord(answer)?.message;
  } catch (error) {
    throw error instanceof OllamaRefusalError ? requestFailed(error.status) : error;
  }
}

/**
 * Lets Ollama read the whole prompt, or refuse it: by default it reads a few thousand tokens and drops the beginning,
 * where the task stands. A text full of placeholders has two bytes to a token. The sizes are few, since the server loads
 * its model anew for each.
 */
function roomFor(prompt: string): object {
  const step = 8192;
  const answer = 4096;
  const tokens = Buffer.byteLength(prompt) / 2 + answer;
  return { truncate: false, options: { num_ctx: Math.ceil(tokens / step) * step } };
}
