/*
 * Serves two channels: one tells which kinds of model can be used, the other sends a prompt. A
 * request to generate passes the rate limit, then the check of its fields, and then goes to
 * `runPrompt`. A refusal or an error on that way becomes a reply with `success: false`, so the
 * window has one shape to handle.
 */
import { handleLimited } from '../../desktop/handle-limited';
import { ollamaUrlOf } from '../../shared/local-ollama';
import { errorMessageOf } from '../../shared/logging/errors';
import { assertOllamaLocalOnly, isOllamaAvailable } from '../../shared/node/ask-ollama';
import { tooManyRequests } from '../../shared/rate-limits';
import type { AiGenerateReply, AiGenerateRequest } from '../../shared/restore';
import { isId } from '../check-request';
import type { ReviewServices } from '../review-services';
import { AiPromptError } from './build-ai-prompt';
import { runPrompt } from './run-prompt';

/** Asks a model about a redacted document: one on this computer, or one in the cloud with the user's own key. */
export function registerAiHandlers(services: ReviewServices): void {
  const { shell, store, hasApiKey } = services;

  // Also the answer when the channel is asked too often, so the window then sees no model on
  // offer.
  const none = { ollamaAvailable: false, byoKeyConfigured: false };
  handleLimited(shell, 'ai:capabilities', { limit: 'readOperation', refuse: () => none }, async () => ({
    ollamaAvailable: await canRunHere(ollamaUrlOf(store)),
    byoKeyConfigured: hasApiKey('openrouter'),
  }));

  const tooMany = () => refuse(tooManyRequests);
  handleLimited(shell, 'ai:generate', { limit: 'configChange', refuse: tooMany }, async (window, request) => {
    const refusal = checkRequest(request);
    if (refusal) return refusal;
    try {
      return { success: true as const, text: await runPrompt(services, window, request) };
    } catch (error) {
      const message = errorMessageOf(error);
      // An `AiPromptError` adds its code and details beside the message, while other errors give
      // the message alone.
      return error instanceof AiPromptError ? { ...refuse(message, error.code), ...error.detail } : refuse(message);
    }
  });
}

const refuse = (error: string, code?: string): Extract<AiGenerateReply, { success: false }> => ({
  success: false,
  error,
  ...(code && { code }),
});

/**
 * Returns the first refusal, or null when the request may go on. The default lets an absent
 * request end as "Invalid provider" instead of throwing.
 */
function checkRequest({ provider, projectId, snapshotId, model }: Partial<AiGenerateRequest> = {}) {
  if (provider !== 'ollama' && provider !== 'openrouter') return refuse('Invalid provider');
  if (!isId(projectId)) return refuse('A project is required: the prompt must carry a project document');
  if (!isId(snapshotId)) return refuse('The text must be frozen before it is sent', 'SNAPSHOT_REQUIRED');
  if (model !== undefined && !isId(model)) return refuse('Invalid model');
  return null;
}

/**
 * The address must pass the local-only check before the server is asked whether it is available; a
 * failed check counts as unavailable.
 */
const canRunHere = (baseUrl: string): Promise<boolean> =>
  assertOllamaLocalOnly(baseUrl).then(
    () => isOllamaAvailable(baseUrl),
    () => false,
  );
