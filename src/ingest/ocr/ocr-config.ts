import type { ReprocessOptions } from '../../shared/extraction';
import { isLocalOllamaUrl, ollamaUrlOf } from '../../shared/local-ollama';
import { errorMessageOf } from '../../shared/logging/errors';
import {
  builtInOcr,
  isSupportedOcrProvider,
  normalizeOcrProvider,
  type OcrProvider,
  supportedOcrProviders,
} from '../../shared/ocr-providers';
import { type SettingsStore, textSetting } from '../../shared/services';
import { defaultVisionModel } from '../../shared/vision-models';
import type { OcrConfig } from './ocr-engine';

interface OcrChoice {
  /** Without one, the settings decide. */
  readonly ocrProvider?: string;
  readonly model?: string;
  readonly outputLanguage?: string;
  readonly documentLanguage?: string;
}

/** How pages are read: by the settings, and by what was chosen for this run. Throws when pages would leave this computer. */
export function buildOcrConfig(store: SettingsStore, choice: OcrChoice = {}): OcrConfig {
  const ocrProvider = normalizeOcrProvider(choice.ocrProvider || store.get('ocrProvider'));
  const outputLanguage = choice.outputLanguage ?? store.get('language.outputLanguage');
  const { documentLanguage } = choice;
  const language = {
    outputLanguage: knownLanguage(outputLanguage),
    sourceLanguageHint: knownLanguage(documentLanguage),
  };
  if (ocrProvider === builtInOcr) {
    return { ocrProvider, tesseract: { languages: tesseractLanguagesFor(documentLanguage) }, language };
  }
  const model = choice.model || (textSetting(store, 'ollama.model') ?? defaultVisionModel);
  const contextWindow = Number(store.get('ollama.contextWindow')) || undefined;
  const config: OcrConfig = { ocrProvider, ollama: { baseUrl: ollamaUrlOf(store), model, contextWindow }, language };
  assertLocalOcrConfig(config);
  return config;
}

/** Throws for a configuration that would send pages to another computer. */
export function assertLocalOcrConfig({ ocrProvider = builtInOcr, ollama }: OcrConfig): void {
  if (!isSupportedOcrProvider(ocrProvider)) {
    throw new Error(`"${ocrProvider}" is not supported — OCR is local only (${supportedOcrProviders.join(', ')}).`);
  }
  if (ocrProvider === 'ollama' && !isLocalOllamaUrl(ollama?.baseUrl)) throw new RemoteOllamaError();
}

/**
 * The configuration of a run over page images. The built-in engine writes down what it sees, so a language that is
 * asked for can only be the document's own.
 */
export function ocrConfigForRun(store: SettingsStore, run: ReprocessOptions, language?: string): OcrConfig {
  const ocrProvider = normalizeOcrProvider(run.provider || store.get('ocrProvider'));
  const documentLanguage = ocrProvider === builtInOcr ? (knownLanguage(run.targetLanguage) ?? language) : language;
  return buildOcrConfig(store, { ocrProvider, model: run.model, outputLanguage: run.targetLanguage, documentLanguage });
}

/** "auto" and nothing are the same. */
export const knownLanguage = (value: unknown): string | undefined => {
  const language = typeof value === 'string' ? value.trim() : '';
  return language && language !== 'auto' ? language : undefined;
};

/** A document's language together with English, which stands in most documents; nothing when it is not known. */
export function tesseractLanguagesFor(language: unknown): string[] | undefined {
  const code = knownLanguage(language);
  if (!code) return undefined;
  return code.toLowerCase() === 'en' ? ['en'] : [code, 'en'];
}

/** What stands beside a page as its reader. */
export function ocrProviderAndModel({ ocrProvider, ollama }: OcrConfig): {
  providerName: OcrProvider;
  modelName: string;
} {
  return ocrProvider === 'ollama'
    ? { providerName: 'ollama', modelName: ollama?.model ?? defaultVisionModel }
    : { providerName: builtInOcr, modelName: builtInOcr };
}

const remoteRefusal = 'OCR_REMOTE_OLLAMA_REJECTED';

/** Refuses to send pages to another computer. */
export class RemoteOllamaError extends Error {
  override readonly name = 'RemoteOllamaError';
  readonly code = remoteRefusal;

  constructor() {
    super(`[${remoteRefusal}] Pages are only read on this computer. Set the address of Ollama to this one.`);
  }
}

/** True for this refusal in any form, such as in the words of another error. */
export const isRemoteOllamaError = (error: unknown): boolean =>
  (error as { code?: unknown } | null)?.code === remoteRefusal || errorMessageOf(error).includes(remoteRefusal);
