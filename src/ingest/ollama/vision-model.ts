import { formatCodedError } from '../../shared/coded-errors';
import { defaultOllamaUrl } from '../../shared/local-ollama';
import { logEvent } from '../../shared/logging/log-event';
import { assertOllamaLocalOnly, assertOllamaUrl, OllamaUnreachableError } from '../../shared/node/ask-ollama';
import { withTimeLimit } from '../../shared/node/with-time-limit';
import { defaultVisionModel, sameModelId } from '../../shared/vision-models';
import type { OllamaConfig } from '../ocr/ocr-engine';
import { generate } from './generate';
import { listModels, type OcrProfile, probeVisionModel } from './models';

interface Question {
  readonly prompt: string;
  /** As base64. */
  readonly images?: readonly string[];
  /** The JSON schema of the answer. */
  readonly format?: object;
  readonly temperature: number;
}

/** A model on the Ollama server of this computer. */
export class VisionModel {
  readonly name: string;
  /** In tokens: what it is asked and what it answers, together. */
  readonly contextWindow: number;
  /** For reading a page. A model that only transcribes has no choice of words, and reads at 0. */
  readonly temperature: number;
  /** For one question. */
  readonly timeoutMs: number;
  readonly #baseUrl: string;
  #profile?: OcrProfile;

  constructor({ baseUrl, model, contextWindow, temperature = 0.1, timeout = 20 * 60_000 }: OllamaConfig) {
    this.#baseUrl = baseUrl || defaultOllamaUrl;
    assertOllamaUrl(this.#baseUrl);
    this.name = model || defaultVisionModel;
    this.contextWindow = contextWindow || 16_384;
    this.temperature = temperature;
    this.timeoutMs = timeout;
  }

  /** True for a model that writes down a document's own language and can do nothing else. Known once it is open. */
  get onlyTranscribes(): boolean {
    return this.#profile === 'transcription';
  }

  /** Makes sure that the server is there, works on this computer only, and has the model. */
  async open(signal?: AbortSignal): Promise<void> {
    if (this.#profile) return;
    await assertOllamaLocalOnly(this.#baseUrl, signal).catch(throwConnectionFailure);
    const names = (await listModels(this.#baseUrl, signal)).map(({ name }) => name);
    if (!names.some((name) => sameModelId(name, this.name))) {
      logEvent('ollama.model.missing', { available: names.length });
      const available = names.join(', ') || 'none';
      const message = `Model "${this.name}" not found. Available: ${available}. Install it in the settings.`;
      throw new Error(formatCodedError('OCR_OLLAMA_MODEL_MISSING', message, { model: this.name }));
    }
    this.#profile = await probeVisionModel(this.#baseUrl, this.name, signal);
    logEvent('ollama.ready');
  }

  close(): void {
    this.#profile = undefined;
  }

  /** The model's whole answer. Its pieces go to `onText` as they come. */
  async ask(question: Question, signal?: AbortSignal, onText?: (text: string) => void): Promise<string> {
    await this.#assertCurrentProfile(signal);
    const { temperature, ...request } = question;
    const options = { temperature, num_ctx: this.contextWindow };
    const body = { model: this.name, ...request, options };
    return withTimeLimit(this.timeoutMs, signal, (limited) => generate(this.#baseUrl, body, limited, onText)).catch(
      throwConnectionFailure,
    );
  }

  /** The server may have another model under this name by now, which can't do what was asked of the first. */
  async #assertCurrentProfile(signal?: AbortSignal): Promise<void> {
    const profile = await probeVisionModel(this.#baseUrl, this.name, signal);
    if (profile === this.#profile) return;
    this.close();
    throw new Error(`The model "${this.name}" has changed on the server. Try again.`);
  }
}

/** A server that is gone can't confirm anything: then the user has to hear that it is gone. */
function throwConnectionFailure(error: Error): never {
  throw error.cause instanceof OllamaUnreachableError ? error.cause : error;
}
