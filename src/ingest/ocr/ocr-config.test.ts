/*
 * Checks how settings and the choices for one run become a configuration, and that providers and
 * servers beyond this computer are refused.
 */
import { expect, it } from 'vitest';
import {
  assertLocalOcrConfig,
  buildOcrConfig,
  isRemoteOllamaError,
  RemoteOllamaError,
  tesseractLanguagesFor,
} from './ocr-config';

/**
 * A Map can stand in for the settings store, with dotted keys as plain names.
 */
const storeOf = (settings: Record<string, unknown>) => new Map(Object.entries(settings));

// Codes are trimmed and put in lower case, and English is added once. "auto" and blank give
// undefined.
it.each([
  [' EN ', ['en']],
  ['de', ['de', 'en']],
  ['auto', undefined],
  ['  ', undefined],
])('reads a document in "%s" with %j', (language, expected) =>
  expect(tesseractLanguagesFor(language)).toEqual(expected),
);

it('follows the settings, and what was chosen for one run', () => {
  expect(buildOcrConfig(storeOf({ ocrProvider: 'gemini', 'language.outputLanguage': 'auto' }))).toEqual({
    ocrProvider: 'tesseract',
    tesseract: {},
    language: {},
  });
  const store = storeOf({ ocrProvider: 'tesseract', 'ollama.model': 'one', 'language.outputLanguage': 'pl' });
  // The run's provider and model win over the stored ones, while the base URL falls back to its
  // default.
  expect(buildOcrConfig(store, { ocrProvider: 'ollama', model: 'two', documentLanguage: 'de' })).toEqual({
    ocrProvider: 'ollama',
    ollama: { baseUrl: 'http://localhost:11434', model: 'two' },
    language: { outputLanguage: 'pl', sourceLanguageHint: 'de' },
  });
});

it('never sends a page to another computer', () => {
  // The host only begins like a loopback address, so a check by prefix would let it through.
  const store = storeOf({ ocrProvider: 'ollama', 'ollama.baseUrl': 'http://127.0.0.1.example.org:11434' });
  expect(() => buildOcrConfig(store)).toThrow(RemoteOllamaError);
  expect(() => assertLocalOcrConfig({ ocrProvider: 'openai' as 'ollama' })).toThrow(
    '"openai" is not supported — OCR is local only (tesseract, ollama).',
  );
  // The error is recognised by its message even inside another error's text.
  const wrapped = new Error(`Reading failed: ${new RemoteOllamaError().message}`);
  expect([wrapped, 'OCR_ALREADY_RUNNING', undefined].map(isRemoteOllamaError)).toEqual([true, false, false]);
});
