import { formatCodedError } from '../../shared/coded-errors';
import { ollamaUrlOf } from '../../shared/local-ollama';
import { isFreeRoute } from '../../shared/node/openrouter';
import type { AiGenerateRequest } from '../../shared/restore';
import { textSetting } from '../../shared/services';
import type { ReviewServices } from '../review-services';
import { AiPromptError } from './build-ai-prompt';

/** A model with all that is needed to ask it. */
export type ChatModel =
  | { readonly provider: 'openrouter'; readonly name: string; readonly apiKey: string }
  | { readonly provider: 'ollama'; readonly name: string; readonly baseUrl: string };

/** The model that a request names, or the one of the settings. Throws when there is none that may be asked. */
export async function findModel(
  { store, getDecryptedApiKey }: ReviewServices,
  { provider, model }: AiGenerateRequest,
): Promise<ChatModel> {
  const name = model ?? textSetting(store, `${provider}.model`);
  if (provider === 'ollama') {
    // The window knows one code for a missing model, whoever runs it.
    if (!name) throw new AiPromptError('AI_NO_MODEL', 'AI_NO_OLLAMA_MODEL: No Ollama model configured');
    return { provider, name, baseUrl: ollamaUrlOf(store) };
  }
  const apiKey = await getDecryptedApiKey(provider);
  if (!apiKey) throw new Error(formatCodedError('AI_NO_API_KEY', 'No OpenRouter API key configured'));
  if (!name) throw new Error(formatCodedError('AI_NO_MODEL', 'No OpenRouter model configured'));
  if (isFreeRoute(name)) throw new Error(formatCodedError('AI_FREE_ROUTE', 'Free OpenRouter routes are not allowed'));
  return { provider, name, apiKey };
}
