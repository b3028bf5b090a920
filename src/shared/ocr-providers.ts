/** The id of the OCR engine that comes with Quorvan. Stored pages and settings name it so, pages as their model, too. */
export const builtInOcr = 'tesseract';

/** What can read page images: the built-in engine, and vision models on a server of this computer. */
export const supportedOcrProviders = [builtInOcr, 'ollama'] as const;
export type OcrProvider = (typeof supportedOcrProviders)[number];

export const isSupportedOcrProvider = (value: unknown): value is OcrProvider =>
  supportedOcrProviders.some((provider) => provider === value);

/** A stored setting as the engine that it names, else the built-in one. */
export const normalizeOcrProvider = (value: unknown): OcrProvider =>
  isSupportedOcrProvider(value) ? value : builtInOcr;

/** The languages that the built-in engine reads without a network: their data come with the packages. */
export const offlineOcrLanguages: readonly string[] = ['cs', 'de', 'en', 'es', 'fr', 'it', 'nl', 'pl', 'pt', 'uk'];
