/*
 * Checks how model ids are compared, looked up and sorted into downloadable and transcribing ones,
 * and how a stored engine name is normalised. The model cases use the real catalogue, so a change
 * to its rows can change the expected results.
 */
import { expect, it } from 'vitest';
import { normalizeOcrProvider } from './ocr-providers';
import {
  downloadableVisionModels,
  findVisionModel,
  hasRecommendationEvidence,
  isDownloadableVisionModel,
  isOcrModelName,
  sameModelId,
} from './vision-models';

// A missing tag counts as "latest", and case matters. The colon in "localhost:5000/llava" belongs
// to the port, so that id still gets a tag.
it.each([
  ['  moondream ', 'moondream:latest', true],
  ['Moondream', 'moondream', false],
  ['qwen3-vl:8b', 'qwen3-vl:4b', false],
  ['localhost:5000/llava', 'localhost:5000/llava:latest', true],
  ['library/llava:7b', 'library/llava', false],
])('%j and %j are the same model: %s', (a, b, same) => {
  expect(sameModelId(a, b)).toBe(same);
});

it('finds the models it knows, whether or not the tag is written', () => {
  expect(findVisionModel('deepseek-ocr')?.name).toBe('DeepSeek OCR');
  // Becomes "qwen3-vl:latest", while the catalogue has only tags with sizes.
  expect(findVisionModel('qwen3-vl')).toBeUndefined();
  expect(hasRecommendationEvidence('qwen3-vl:8b')).toBe(false);
});

it('offers for download what the server can fetch', () => {
  // Thirteen entries less the five marked as installed only.
  expect(downloadableVisionModels).toHaveLength(8);
  expect(isDownloadableVisionModel('moondream:latest')).toBe(true);
  expect([undefined, 'glm-ocr', 'somebody/else'].some(isDownloadableVisionModel)).toBe(false);
});

it.each([
  ['glm-ocr', true],
  ['library/GLM-OCR:bf16', true],
  ['glm-ocr-2', false],
  ['glm-ocr/llava', false],
])('%s only transcribes: %s', (id, transcribes) => {
  expect(isOcrModelName(id)).toBe(transcribes);
});

it('takes what is no known engine for the built-in one', () => {
  expect(['ollama', 'Ollama', '', 7, undefined].map(normalizeOcrProvider)).toEqual([
    'ollama',
    'tesseract',
    'tesseract',
    'tesseract',
    'tesseract',
  ]);
});
