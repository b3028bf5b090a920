/*
 * Checks how texts are cut, measured and put together again for a model with a limited context
 * window. The cutting is tested with a plain length limit in place of a token estimate, so the
 * expected pieces can be counted by hand.
 */
import { expect, it } from 'vitest';
import { fitsContextWindow, rewritePieces, splitText } from './split-text';

/**
 * Length counts UTF-16 units, so an emoji takes two: a limit of 4 holds two of them.
 */
const upTo = (length: number) => (piece: string) => piece.length <= length;

it.each([
  ['one piece', 'One.\n\nTwo.', 20, ['One.\n\nTwo.']],
  ['paragraphs', 'One.\n\nTwo.\n\nThree.', 12, ['One.\n\nTwo.\n\n', 'Three.']],
  ['sentences of a long paragraph', 'One.\n\nIt rained. It stopped.', 12, ['One.\n\n', 'It rained. ', 'It stopped.']],
  ['words of a long sentence', 'It rained all day', 10, ['It rained ', 'all day']],
  ['letters of a long word', '🙂🙂🙂🙂🙂', 4, ['🙂🙂', '🙂🙂', '🙂']],
  ['an empty text', '', 4, ['']],
])('cuts at %s', (_, text, length, pieces) => {
  expect(splitText(text, upTo(length))).toEqual(pieces);
});

it('loses nothing, and makes no piece too long', () => {
  const text = 'Ein Satz mit 12 Wörtern.\n  Noch einer!\n\n\n\nEnde… '.repeat(500);
  const pieces = splitText(text, upTo(97));
  expect(pieces.join('')).toBe(text);
  expect(Math.max(...pieces.map(({ length }) => length))).toBeLessThanOrEqual(97);
  expect(pieces.length).toBeLessThan(text.length / 40);
});

it('leaves room for the answer, more for digits and other scripts than for English', () => {
  // (4096 - 96) / 2 leaves 2000 tokens. 1200 times "word " is 6000 bytes, a third of which just
  // fits; a digit counts as 1/3 + 2/3 = 1 token.
  const fits = fitsContextWindow(4096, 96);
  expect([fits('word '.repeat(1200)), fits('word '.repeat(1300))]).toEqual([true, false]);
  expect([fits('1'.repeat(2000)), fits('1'.repeat(2001))]).toEqual([true, false]);
  expect(fits('語'.repeat(2001))).toBe(false);
  // 512 - 900 is negative, so the least of 100 tokens applies.
  expect(fitsContextWindow(512, 900)('a few words')).toBe(true);
});

it('keeps the white space between rewritten pieces', async () => {
  const rewritten = await rewritePieces([' one\n\n', 'two ', '\n', 'three'], async (piece) => piece.toUpperCase());
  expect(rewritten).toBe(' ONE\n\nTWO \nTHREE');
});
