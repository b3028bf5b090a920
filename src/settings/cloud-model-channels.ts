/*
 * Serves the two channels of the cloud model choice: one fetches the list with the stored key, if
 * there is one, the other checks an id and writes it to the settings. Both are limited in rate and
 * report failure as an answer with success false, so the window need not catch errors for these
 * cases.
 */
import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import { errorMessageOf } from '../shared/logging/errors';
import { isFreeRoute, isRouterModelId } from '../shared/node/openrouter';
import { tryAgainLater } from '../shared/rate-limits';
import type { SettingsStore } from '../shared/services';
import type { ApiKeys } from './api-keys';
import { fetchOpenRouterModels } from './cloud-models';

/** Answers the list of cloud models, and keeps the user's choice. */
export function registerOpenRouterHandlers(shell: Shell, store: SettingsStore, keys: ApiKeys): void {
  // Keeps an empty list in each failure, so the answer has the same shape whether the limit or the
  // request failed.
  const noModels = (error: string) => ({ success: false, models: [], error });
  const refuseList = () => noModels(tryAgainLater);
  handleLimited(shell, 'openrouter:fetchModels', { limit: 'readOperation', refuse: refuseList }, async () => {
    try {
      // The await belongs inside the try: a promise returned without it would reject past the
      // catch.
      return { success: true, models: await fetchOpenRouterModels(await keys.getDecryptedApiKey('openrouter')) };
    } catch (error) {
      return noModels(errorMessageOf(error));
    }
  });

  const refuse = () => ({ success: false, error: tryAgainLater });
  handleLimited(shell, 'openrouter:setModel', { limit: 'configChange', refuse }, (_sender, id) => {
    // The id comes from the window and need not be one of the fetched list; only its form is
    // checked, and then whether it is a free route.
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
