import { expect, it } from 'vitest';
import { createParser } from './create-parser';

it('knows the formats that the window names by their extension', () => {
  expect(createParser('htm')).toBe(createParser('html'));
  expect(createParser('text')).toBe(createParser('txt'));
});

it.each(['image', 'pdf-scanned', 'toString'])('has no reader for %s', (format) => {
  expect(() => createParser(format)).toThrow(`${format}. Use OCR instead.`);
});
