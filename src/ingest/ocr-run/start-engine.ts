import type { Sender } from '../../shared/channels';
import { formatCodedError, parseCodedError } from '../../shared/coded-errors';
import { errorMessageOf } from '../../shared/logging/errors';
import { OllamaUnreachableError } from '../../shared/node/ask-ollama';
import type { OcrConfig, OcrEngine } from '../ocr/ocr-engine';
import type { OcrJob } from './ocr-jobs';

/** Makes the engine of a run ready before any page is touched: one that can't start is no fault of the pages. */
export async function startEngine({ projectId, config, session, signal }: OcrJob, window: Sender): Promise<OcrEngine> {
  const provider = config.ocrProvider;
  if (provider === 'ollama') window.send('project:ocrConnecting', { projectId, provider });
  try {
    return await session.startOCR();
  } catch (error) {
    signal.throwIfAborted();
    throw startFailure(error, config);
  }
}

/** Why an engine can't start, in words that the window shows in the user's language. */
export function startFailure(error: unknown, { ocrProvider, ollama }: OcrConfig): unknown {
  if (ocrProvider !== 'ollama' || parseCodedError(errorMessageOf(error))) return error;
  const url = ollama?.baseUrl ?? '';
  const message =
    error instanceof OllamaUnreachableError
      ? formatCodedError('OCR_OLLAMA_UNREACHABLE', `Cannot connect to Ollama at ${url}. Is Ollama running?`, { url })
      : formatCodedError('OCR_OLLAMA_PREFLIGHT', `Ollama is not ready to read pages. ${errorMessageOf(error)}`);
  return new Error(message, { cause: error });
}
