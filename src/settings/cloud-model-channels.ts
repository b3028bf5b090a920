import type { Shell } from '../desktop/shell';
import { errorMessageOf } from '../shared/logging/errors';
import { isFreeRoute, isRouterModelId } from '../shared/node/openrouter';
import { checkRateLimit, rateLimits, tooManyRequests } from '../shared/rate-limits';
import type { SettingsStore } from '../shared/services';
import type { ApiKeys } from './api-keys';
import { fetchOpenRouterModels } from './cloud-models';

/** Answers the list of cloud models, and keeps the user's choice. */
export function registerOpenRouterHandlers(shell: Shell, store: SettingsStore, keys: ApiKeys): void {
  shell.handle('openrouter:fetchModels', async () => {
    if (!checkRateLimit('openrouter:fetchModels', rateLimits.readOperation)) {
      return { success: false, models: [], error: tooManyRequests };
    }
    try {
      return { success: true, models: await fetchOpenRouterModels(await keys.getDecryptedApiKey('openrouter')) };
    } catch (error) {
      return { success: false, models: [], error: errorMessageOf(error) };
    }
  });

  shell.handle('openrouter:setModel', (_sender, id) => {
    if (!checkRateLimit('openrouter:setModel', rateLimits.configChange))
      return { success: false, error: tooManyRequests };
    if (!isRouterModelId(id))
      return { success: false, error: 'This is not the name of a model: choose one of the list' };
    if (isFreeRoute(id)) return { success: false, error: 'Free OpenRouter routes are not allowed' };
    try {
      store.set('openrouter.model', id);
      return { success: true };
    } catch (error) {
      return { success: false, error: errorMessageOf(error) };
    }
  });
}
