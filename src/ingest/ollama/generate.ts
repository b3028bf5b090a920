import { logEvent } from '../../shared/logging/log-event';
import { askOllama, assertOllamaLocalOnly, OllamaUnreachableError } from '../../shared/node/ask-ollama';
import { readRecords } from './read-records';

const path = '/api/generate';

/**
 * The model's whole answer, and its pieces as they come for a caller who wants them. Nothing is sent before the server
 * has confirmed that it works on this computer only. An answer that was cut off is no answer.
 */
export async function generate(
  baseUrl: string,
  request: { readonly options: { readonly num_ctx: number } },
  signal?: AbortSignal,
  onText?: (text: string) => void,
): Promise<string> {
  const stream = onText !== undefined;
  const kind = stream ? 'stream fetch' : 'fetch';
  await assertOllamaLocalOnly(baseUrl, signal);
  logEvent('ollama.fetch', { kind, path });
  try {
    const body = await askOllama(baseUrl, path, { method: 'POST', json: { ...request, stream }, signal });
    return await readAnswer(body, request.options.num_ctx, onText);
  } catch (error) {
    if (error instanceof OllamaUnreachableError) logEvent('ollama.fetchFailed', { kind }, error.cause);
    throw error;
  }
}

/** Reads no more pieces than the model's context window holds: one that goes on has lost its way and would never stop. */
async function readAnswer(
  body: AsyncIterable<Uint8Array>,
  contextWindow: number,
  onText?: (text: string) => void,
): Promise<string> {
  let answer = '';
  let pieces = 0;
  let isWhole = false;
  for await (const { response, error, done, done_reason } of readRecords(body)) {
    if (error) throw new Error(String(error));
    checkDoneReason(done_reason);
    if (typeof response === 'string' && response) {
      if (++pieces > contextWindow) checkDoneReason('length');
      answer += response;
      onText?.(response);
    }
    isWhole ||= done === true;
  }
  if (!isWhole) throw new OllamaUnreachableError('The answer has no end');
  return answer.trim();
}

function checkDoneReason(reason: unknown): void {
  if (reason !== 'length') return;
  throw new Error('The answer of the model was cut off (done_reason=length). Give it a larger context window.');
}
