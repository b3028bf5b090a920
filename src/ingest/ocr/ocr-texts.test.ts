/*
 * Checks the rules around OCR that need no page image: the choice of language data, the detection
 * of a language, the finding of chapters and the choice of an engine.
 */
import { describe, expect, it } from 'vitest';
import { detectTextLanguage } from '../../shared/detect-text-language';
import { createOcrClient } from './create-ocr-client';
import { detectOcrChapters } from './detect-ocr-chapters';
import type { OcrConfig } from './ocr-engine';
import { TesseractOcrEngine } from './tesseract-engine';
import { mapTesseractLanguages } from './tesseract-languages';

// Codes that lead to the same data count once, and unknown ones fall back to Polish and English.
// "constructor" is a name that every plain object inherits, so a careless lookup would find it.
it.each([
  [['de', 'en'], undefined, 'deu+eng'],
  [['de', 'de-AT'], undefined, 'deu'],
  [['xx'], undefined, 'pol+eng'],
  [['constructor'], undefined, 'pol+eng'],
  [['zh_TW'], undefined, 'chi_tra'],
  [['chi_sim', 'nb'], 'fr', 'chi_sim+nor'],
  [undefined, 'fr', 'fra+eng'],
  [[], 'auto', 'pol+eng'],
])('reads languages %j with the hint %s by the data %s', (languages, hint, expected) => {
  expect(mapTesseractLanguages(languages, hint)).toBe(expected);
});

it.each([
  ['Umowa najmu została zawarta w Krakowie dnia trzeciego maja.', 'pl'],
  ['تم توقيع عقد الإيجار في المدينة يوم الأحد الماضي', 'ar'],
  ['This is too short', null],
  ['0123456789 0123456789 0123456789', null],
])('finds the language of "%s"', (text, expected) => expect(detectTextLanguage(text)).toBe(expected));

describe('chapters of a text from page images', () => {
  it.each([
    ['## Intro', 'Intro'],
    ['  chapter 3: Rain', 'chapter 3: Rain'],
    ['Część II. Droga', 'Część II. Droga'],
    ['Chapter three', undefined],
  ])('"%s"', (line, title) => expect(detectOcrChapters(line, 1)[0]?.title).toBe(title));

  it('places them on the pages by their distance from the start', () => {
    // The second heading starts at character 101 of 201. Over four pages that is just past the
    // middle, so it falls on page 3 and the first chapter ends on page 2.
    const text = `## One\n${'x'.repeat(93)}\n## one\n${'x'.repeat(93)}`;
    expect(detectOcrChapters(text, 4)).toEqual([
      { title: 'One', pageStart: 1, pageEnd: 2, level: 1, ordinal: 1 },
      { title: 'one', pageStart: 3, pageEnd: 4, level: 1, ordinal: 2 },
    ]);
  });
});

it('makes the built-in engine unless another is asked for', async () => {
  expect(await createOcrClient({})).toBeInstanceOf(TesseractOcrEngine);
  await expect(createOcrClient({ ocrProvider: 'ollama' })).rejects.toThrow('Ollama configuration is required');
  // The cast lets a provider through that the type does not allow.
  const retired = { ocrProvider: 'openai' } as unknown as OcrConfig;
  await expect(createOcrClient(retired)).rejects.toThrow(/"openai" is no longer offered.*tesseract, ollama\.$/);
});
