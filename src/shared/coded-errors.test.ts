/*
 * Checks both directions of the one-line error format: what the formatter writes, and what the
 * parser recovers from a longer text.
 */
import { expect, it } from 'vitest';
import { formatCodedError, parseCodedError } from './coded-errors';

it('formats with and without parameters', () => {
  expect(formatCodedError('GATE', 'x')).toBe('GATE: x');
  expect(formatCodedError('GATE', 'x', {})).toBe('GATE {}: x');
});

// Nested braces do not fit the parameter pattern, and "{not json}" fits but does not parse; either
// way the code is kept and the parameters become {}.
it.each([
  ['Error invoking "project:startOCR": OCR_NO_PAGES: nothing', 'OCR_NO_PAGES', {}],
  ['OCR_INPUT_MISSING_MANY {"page":3,"more":2}: gone', 'OCR_INPUT_MISSING_MANY', { page: 3, more: 2 }],
  ['API_KEY_REJECTED {"a":{"b":1}}: no', 'API_KEY_REJECTED', {}],
  ['GATE {not json}: no', 'GATE', {}],
])('finds the code in %s', (text, code, params) => {
  expect(parseCodedError(text)).toEqual({ code, params });
});

it.each(['OCR_NO_PAGES_X: t', 'INVESTIGATE', '/home/GATE/a.txt', 'all is well'])('finds none in %s', (text) => {
  expect(parseCodedError(text)).toBeNull();
});
