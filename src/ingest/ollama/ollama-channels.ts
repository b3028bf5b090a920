/*
 * Registers the channels through which the settings check the Ollama server, manage its models and
 * store its address, model and context window. A call passes the rate limit, then its handler,
 * which reads the current address from the store, so a new address holds from the next call on.
 * Refusals and thrown errors are turned into answers of the channel's own shape by the inner
 * `handle`. Values are checked before they are stored, and the progress of a download goes out as
 * separate messages while its call is still pending.
 */
import { handleLimited, type LimitName } from '../../desktop/handle-limited';
import type { Answer, HandlerArguments, RequestChannel } from '../../shared/channels';
import { formatCodedError } from '../../shared/coded-errors';
import { isLocalOllamaUrl, ollamaUrlOf } from '../../shared/local-ollama';
import { errorMessageOf } from '../../shared/logging/errors';
import { assertOllamaLocalOnly, assertOllamaUrl, isOllamaAvailable } from '../../shared/node/ask-ollama';
import { SecurityError } from '../../shared/node/guards';
import type { GpuDetectionResult, ModelPullProgress } from '../../shared/ollama';
import { percentOf } from '../../shared/percent-of';
import { tooManyRequests } from '../../shared/rate-limits';
import { textSetting } from '../../shared/services';
import { defaultVisionModel, isDownloadableVisionModel, sameModelId } from '../../shared/vision-models';
import type { IngestDependencies } from '../ingest-dependencies';
import { deleteModel, getVersion, listModels, listModelsWithProfiles, pullModel } from './models';

type OllamaChannel = Extract<RequestChannel, `ollama:${string}`>;
type Failure = { readonly success: false; readonly error: string };

/** The local vision-model server and its models, as the settings manage them. Failures are answers here. */
export function registerOllamaHandlers({ shell, store }: IngestDependencies): void {
  // Both a refusal by the limit and an error from the handler go through `failed`. A channel whose
  // answer needs more than `success` and `error` passes its own, as the list of models does to add
  // an empty array.
  function handle<C extends OllamaChannel>(
    channel: C,
    limit: LimitName,
    handler: (...args: HandlerArguments<C>) => Answer<C> | Promise<Answer<C>>,
    failed = (failure: Failure) => failure as Answer<C>,
  ): void {
    const fail = (error: string) => failed({ success: false, error });
    handleLimited(shell, channel, { limit, refuse: () => fail(tooManyRequests) }, async (_sender, ...args) => {
      try {
        // Without `await` a rejected promise would leave this block before it fails, and the
        // caller would get a rejection instead of an answer.
        return await handler(...args);
      } catch (error) {
        return fail(errorMessageOf(error));
      }
    });
  }

  handle('ollama:checkStatus', 'readOperation', async () => {
    const url = ollamaUrlOf(store);
    const selected = textSetting(store, 'ollama.model') ?? defaultVisionModel;
    // A server that doesn't run is a normal state for the settings, hence a success. The selection
    // can't be checked without a list of models and goes back as it is.
    if (!(await isOllamaAvailable(url)))
      return { success: true as const, running: false, localOnly: false, models: [], selectedModel: selected };
    // The rejection becomes `false` here, because inside `Promise.all` it would discard the models
    // and the version as well.
    const isLocalOnly = assertOllamaLocalOnly(url).then(
      () => true,
      () => false,
    );
    const [localOnly, models, version] = await Promise.all([isLocalOnly, listModelsWithProfiles(url), getVersion(url)]);
    // A setting of "moondream" matches "moondream:latest" and is kept as written. One that matches
    // no listed model gives an empty selection, while the store stays unchanged.
    const selectedModel = models.some(({ name }) => sameModelId(name, selected)) ? selected : '';
    return { success: true as const, running: true, localOnly, models, selectedModel, version };
  });

  handle(
    'ollama:listModels',
    'readOperation',
    async () => ({ success: true as const, models: await listModels(ollamaUrlOf(store)) }),
    (failure) => ({ ...failure, models: [] }),
  );

  handle('ollama:pullModel', 'configChange', async (name) => {
    if (!isDownloadableVisionModel(name)) {
      throw new Error(formatCodedError('OLLAMA_MODEL_NOT_OFFERED', 'Quorvan does not offer this model for download.'));
    }
    await pullModel(name, ollamaUrlOf(store), (progress) =>
      shell.send('ollama:pullProgress', { ...progress, percentComplete: percentComplete(progress) }),
    );
    return { success: true };
  });

  handle('ollama:deleteModel', 'configChange', async (name) => {
    await deleteModel(name, ollamaUrlOf(store));
    return { success: true };
  });

  handle('ollama:setModel', 'configChange', (name) => {
    if (typeof name !== 'string' || !name || name.length > 200) throw new Error('Choose a model by its name');
    // The anchors make the pattern cover the whole name: "library/llava:7b" passes, "two words"
    // fails at the space. `\w` means ASCII letters here, so an "ü" fails too.
    if (!/^[\w.:\-/]+$/.test(name)) throw new Error('The name of a model holds letters, digits and . : - / _ only');
    store.set('ollama.model', name);
    return { success: true };
  });

  handle('ollama:setBaseUrl', 'configChange', (url) => {
    // Comes before the general check because this answer carries `remote: true`, which an error
    // thrown to `handle` would lose. What is no web address at all falls through to the check
    // below.
    if (isWebAddress(url) && !isLocalOllamaUrl(url)) {
      const message = 'Ollama must run on this computer, since it sees documents in the clear.';
      return { success: false, remote: true, error: formatCodedError('OCR_REMOTE_OLLAMA_REJECTED', message) };
    }
    try {
      assertOllamaUrl(url);
    } catch (error) {
      // Only a rejected address is reported as an invalid URL. Another error keeps its own message
      // on the way to `handle`.
      if (!(error instanceof SecurityError)) throw error;
      throw new Error(formatCodedError('OLLAMA_URL_INVALID', `Invalid URL: ${error.message}`));
    }
    store.set('ollama.baseUrl', url);
    return { success: true };
  });

  handle(
    'ollama:detectGPU',
    'readOperation',
    async () => {
      // Errors are caught here, including a failed import, so that the message also appears as the
      // warning. The function at the end is left with refusals by the limit, which get no warning.
      try {
        const { detectGPU } = await import('./detect-gpu');
        return await detectGPU(ollamaUrlOf(store));
      } catch (error) {
        const message = errorMessageOf(error);
        return undetected(message, message);
      }
    },
    ({ error }) => undetected(error),
  );

  handle('ollama:setContextWindow', 'configChange', (tokens) => {
    // `Number.isInteger` is false for "4096" as well as for 4096.5, so a string from the window is
    // never converted. Both ends of the range are allowed.
    if (!Number.isInteger(tokens) || tokens < 512 || tokens > 1_000_000) {
      throw new Error('The context window must be a whole number from 512 to 1,000,000');
    }
    store.set('ollama.contextWindow', tokens);
    return { success: true };
  });

  // Registered without a limit and without `handle`. A missing value and 0 both come back as
  // undefined.
  shell.handle('ollama:getContextWindow', () => (store.get('ollama.contextWindow') as number) || undefined);
}

/** What is recommended when nothing is known of this computer. */
const undetected = (error: string, warning?: string): GpuDetectionResult => ({
  gpu: { detected: false, error },
  ollamaProcess: null,
  recommendation: {
    recommendedModel: 'qwen3-vl:2b',
    recommendedContextWindow: 2048,
    reason: 'Runs on most computers',
    warning,
  },
});

/**
 * "localhost" doesn't parse, and "localhost:11434" parses with the protocol "localhost:", so
 * neither is a web address. `canParse` has to come first, since the constructor throws on what it
 * can't parse.
 */
const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && URL.canParse(url) && /^https?:$/.test(new URL(url).protocol);

/**
 * A missing total and a total of 0 both leave the decision to the status, which also avoids a
 * division by zero. "pulling manifest" gives 0, "success" gives 100, and 1 of 3 gives 33.
 */
function percentComplete({ status, completed = 0, total }: Omit<ModelPullProgress, 'percentComplete'>): number {
  if (total) return percentOf(completed, total);
  return /success|complete|done/i.test(status) ? 100 : 0;
}
