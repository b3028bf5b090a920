/*
 * Lists, examines, downloads and deletes the models of an Ollama server through its HTTP API. The
 * list of usable models comes from asking for all models and then probing each for how it reads
 * pages. Probe results stay in a cache that lasts as long as the module, so later listings ask
 * only about models it does not hold.
 */
import { formatCodedError } from '../../shared/coded-errors';
import { askOllama, askOllamaBriefly, OllamaRefusalError } from '../../shared/node/ask-ollama';
import { withTimeLimit } from '../../shared/node/with-time-limit';
import type { ModelPullProgress, OllamaModel, OllamaVisionModel } from '../../shared/ollama';
import { isOcrModelName } from '../../shared/vision-models';
import { processWithConcurrency } from '../process-with-concurrency';
import { readRecords } from './read-records';

export type OcrProfile = OllamaVisionModel['ocrProfile'];

interface ModelDetails {
  readonly capabilities: unknown;
  readonly renderer: unknown;
  readonly parser: unknown;
  readonly model_info: Readonly<Record<string, unknown>> | null;
}

/** The family that only transcribes, and the vocabulary of its builds that do so reliably. */
const ocrFamily = 'glm-ocr';
const ocrVocabulary = 59253;

export async function listModels(baseUrl: string, signal?: AbortSignal): Promise<OllamaModel[]> {
  const { models } = await askOllamaBriefly<{ models: OllamaModel[] }>(baseUrl, '/api/tags', { signal });
  if (!Array.isArray(models)) throw new Error('Ollama did not tell which models it has');
  // Entries without a name are dropped, since probing a model needs its name.
  return models.filter((model) => typeof model?.name === 'string');
}

/**
 * A failed request gives undefined instead of a rejection, so callers need no catch.
 */
export const getVersion = (baseUrl: string): Promise<string | undefined> =>
  askOllamaBriefly<{ version: string }>(baseUrl, '/api/version').then(
    ({ version }) => version,
    () => undefined,
  );

/** How a model reads pages. Fails for one that can't. */
export async function probeVisionModel(baseUrl: string, model: string, signal?: AbortSignal): Promise<OcrProfile> {
  const request = { method: 'POST', json: { model }, signal } as const;
  // Only a refusal by the server is reworded to name the model; other errors pass through
  // unchanged, so callers can still tell them apart.
  const details = await askOllamaBriefly<ModelDetails>(baseUrl, '/api/show', request).catch((error) => {
    if (!(error instanceof OllamaRefusalError)) throw error;
    throw new Error(`Ollama does not open the model "${model}" (${error.status})`);
  });
  const { capabilities, renderer, parser, model_info } = details;
  if (!Array.isArray(capabilities) || !capabilities.includes('vision')) {
    throw new Error(`The model "${model}" cannot read images. Choose a vision model.`);
  }
  const families = [renderer, parser].filter((name) => typeof name === 'string' && name.trim());
  // What the model declares outweighs its name. Once a renderer or parser is given, both must be
  // the OCR family, and the name decides only when neither is.
  const transcribes = families.length ? renderer === ocrFamily && parser === ocrFamily : isOcrModelName(model);
  if (!transcribes) return 'general';
  // Keys are matched by their ending, so whatever stands before "vocab_size" does not matter.
  // Without model_info the list is empty, and the model is reported as needing an update.
  const vocabularies = Object.entries(model_info ?? {}).filter(([key]) => key.endsWith('vocab_size'));
  if (vocabularies.some(([, size]) => size === ocrVocabulary)) return 'transcription';
  const message = `The model "${model}" needs an update. Download it again in Ollama.`;
  throw new Error(formatCodedError('GLM_OCR_MODEL_UPDATE_REQUIRED', message));
}

/** What is known of models by their digest, which changes with every build. */
const ocrProfileCache = new Map<string, OcrProfile>();

/** The models that can read pages, and how each does. One that doesn't answer in time is left out. */
export async function listModelsWithProfiles(baseUrl: string): Promise<OllamaVisionModel[]> {
  const models = await listModels(baseUrl);
  const profiles = new Map<OllamaModel, OcrProfile>();
  // One time limit covers the whole list, with at most four probes under way at a time.
  await withTimeLimit(10_000, undefined, (signal) =>
    processWithConcurrency(models, 4, async (model) => {
      // The address is part of the key, so servers don't share entries, and JSON keeps the three
      // parts from running together.
      const key = JSON.stringify([baseUrl, model.name, model.digest]);
      const known = model.digest && ocrProfileCache.get(key);
      // A failed probe is not cached, so the next listing tries that model again.
      const profile = known || (await probeVisionModel(baseUrl, model.name, signal).catch(() => undefined));
      if (!profile) return;
      profiles.set(model, profile);
      // Emptying the cache keeps it from growing without end. This listing loses nothing by it,
      // because its results are in a map of their own.
      if (ocrProfileCache.size >= 256) ocrProfileCache.clear();
      // Without a digest a new build could not be told from the old one, so such a model is probed
      // every time.
      if (model.digest) ocrProfileCache.set(key, profile);
    }),
  );
  // Walks the server's list rather than the map, because probes finish in any order and the
  // server's order should stay.
  return models.flatMap((model) => {
    const ocrProfile = profiles.get(model);
    return ocrProfile ? [{ ...model, ocrProfile }] : [];
  });
}

/** Has the server download a model. That may take hours, and fails with the server's own words. */
export async function pullModel(
  name: string,
  baseUrl: string,
  onProgress: (progress: Omit<ModelPullProgress, 'percentComplete'>) => void,
): Promise<void> {
  const body = await askOllama(baseUrl, '/api/pull', { method: 'POST', json: { name, stream: true } });
  for await (const { status, completed, total, error } of readRecords(body)) {
    // A download can fail after the stream has begun, and the failure then arrives as a record
    // among the progress reports.
    if (error) throw new Error(String(error));
    onProgress({ status: String(status ?? ''), completed: count(completed), total: count(total) });
  }
}

/**
 * Keeps 0 apart from undefined: nothing loaded yet is not the same as an amount that was not
 * given.
 */
const count = (value: unknown): number | undefined => (typeof value === 'number' ? value : undefined);

/**
 * The cached profile may stay behind: its key holds the digest, so it serves only if the same
 * build comes back.
 */
export async function deleteModel(name: string, baseUrl: string): Promise<void> {
  await askOllamaBriefly(baseUrl, '/api/delete', { method: 'DELETE', json: { name } });
}
