/*
 * Fetches the cloud router's model list, reduces it to paid text models that can be chosen, and
 * sorts them by name. The result is kept in a module variable, so all callers in the process share
 * it for an hour.
 */
import type { OpenRouterModel } from '../shared/app';
import { isFreeRoute, isRouterModelId, openRouterUrl } from '../shared/node/openrouter';

/**
 * The fields are unknown because they come from the network; each is checked before use.
 */
interface ListedModel {
  readonly id?: unknown;
  readonly name?: unknown;
  readonly context_length?: unknown;
  readonly architecture?: { readonly output_modalities?: unknown; readonly modality?: unknown } | null;
}

const hour = 3_600_000;
let cache: { readonly at: number; readonly models: readonly OpenRouterModel[] } | undefined;

/** The models that the cloud router offers for text, asked for once an hour. */
export async function fetchOpenRouterModels(apiKey: string | null): Promise<readonly OpenRouterModel[]> {
  // The key plays no part here: a list fetched without one is also given to a caller who has one.
  // After the hour a new request is made, and if it fails the caller gets the error, not the old
  // list.
  if (cache && Date.now() - cache.at < hour) return cache.models;
  const response = await fetch(`${openRouterUrl()}/api/v1/models`, {
    headers: apiKey ? { Authorization: `Bearer ${apiKey}` } : {},
    signal: AbortSignal.timeout(10_000),
  });
  if (!response.ok) throw new Error(`The model list could not be loaded (status ${response.status})`);
  // Set only after the body has been read, so a failed request leaves the cache as it was and the
  // next call tries again.
  cache = { at: Date.now(), models: filterOpenRouterModels(await response.json()) };
  return cache.models;
}

/** Those of a model list that write text, can be chosen here and are no free routes, by name. */
function filterOpenRouterModels(body: unknown): readonly OpenRouterModel[] {
  const data = (body as { data?: unknown } | null)?.data;
  if (!Array.isArray(data)) return [];
  return (data as (ListedModel | null)[])
    .flatMap((model): OpenRouterModel[] => {
      const id = model?.id;
      if (!model || !isRouterModelId(id) || isFreeRoute(id) || !writesText(model)) return [];
      const name = typeof model.name === 'string' && model.name ? model.name : id;
      const contextLength = model.context_length;
      // The context length is left out when it is not a number, so that no undefined field appears
      // in the model.
      return [typeof contextLength === 'number' ? { id, name, contextLength } : { id, name }];
    })
    .sort((a, b) => a.name.localeCompare(b.name));
}

function writesText({ architecture }: ListedModel): boolean {
  const { output_modalities: outputs, modality } = architecture ?? {};
  // A list of outputs decides alone; the older single text is looked at only without one.
  if (Array.isArray(outputs)) return outputs.includes('text');
  // "text->image" is refused, since no "text" follows the arrow. A missing modality, or one
  // without an arrow, counts as text.
  return typeof modality !== 'string' || !modality.includes('->') || /->\s*text/.test(modality);
}
