import type { OcrProvider } from './extraction';

/** What can read page images: the built-in engine, and vision models on a server of this computer. */
export const supportedOcrProviders: readonly OcrProvider[] = ['tesseract', 'ollama'];

export const defaultOcrProvider: OcrProvider = 'tesseract';

export const isSupportedOcrProvider = (value: unknown): value is OcrProvider =>
  supportedOcrProviders.some((provider) => provider === value);

/** A stored setting as the engine that it names, else the built-in one. */
export const normalizeOcrProvider = (value: unknown): OcrProvider =>
  isSupportedOcrProvider(value) ? value : defaultOcrProvider;

/** The languages that the built-in engine reads without a network: their data come with the packages. */
export const offlineOcrLanguages: readonly string[] = ['cs', 'de', 'en', 'es', 'fr', 'it', 'nl', 'pl', 'pt', 'uk'];
