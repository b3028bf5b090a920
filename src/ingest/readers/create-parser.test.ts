/*
 * Checks that each format readable without OCR gets a fitting reader, that aliases share one, and
 * that other names are refused.
 */
import { expect, it } from 'vitest';
import { inputFormatByExtension, needsOCR } from '../../shared/document-formats';
import { createParser } from './create-parser';

const texts = Object.entries(inputFormatByExtension).filter(([, format]) => !needsOCR(format));

it.each(texts)('gives %s files to the reader that names them', (extension, format) => {
  expect(createParser(format).supportedExtensions).toContain(extension);
});

it('knows the formats that the window names by their extension', () => {
  expect(createParser('htm')).toBe(createParser('html'));
  expect(createParser('text')).toBe(createParser('txt'));
});

// `toString` exists on every plain object by inheritance, so a lookup without the own-key check
// would return a function.
it.each(['image', 'pdf-scanned', 'toString'])('has no reader for %s', (format) => {
  expect(() => createParser(format)).toThrow(`${format}. Use OCR instead.`);
});
