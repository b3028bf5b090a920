/*
 * Checks that tokenOffsets lays tokens on the right stretches of a text, byte-level or not. Each
 * row compares the slices that the offsets cut out, so a wrong start or end shows up as a wrong
 * string.
 */
import { expect, it } from 'vitest';
import { byteSigns } from './testing/tiny-tokenizers';
import { tokenOffsets } from './token-offsets';

/** The text in byte signs, cut after so many bytes. */
function bytesOf(text: string, ...cuts: number[]): string[] {
  const signs = [...Buffer.from(text)].map((byte) => byteSigns[byte]);
  // Cuts are byte positions in the whole text, and the last piece runs to its end: 'a😀b' has six
  // bytes, and a cut at 3 leaves two of the emoji's four on each side.
  return [0, ...cuts].map((from, i) => signs.slice(from, cuts[i]).join(''));
}

it.each<[what: string, text: string, tokens: string[], byteLevel: boolean, expected: string[]]>([
  ['bytes', 'żak 😀!', bytesOf('żak 😀!', 2, 4), true, ['ż', 'ak', ' 😀!']],
  ['a sign cut in two, which belongs to both', 'a😀b', bytesOf('a😀b', 3), true, ['a😀', '😀b']],
  ['a blank that only the tokenizer sees', 'ab c', ['Ġab', 'Ġc'], true, ['ab', ' c']],
  ['pieces of words', 'Jan Kowalski', ['▁Jan', '▁Kowal', 'ski'], false, ['Jan', 'Kowal', 'ski']],
  ['pieces of a sign that the tokenizer writes out', 'ﬁn ５', ['▁f', 'in', '▁5'], false, ['ﬁ', 'ﬁn', '５']],
  ['small letters, and signs for what is unknown', 'Xy €€ Zz', ['xy', '[UNK]', 'zz'], false, ['Xy', ' €€ ', 'Zz']],
])('lays tokens along %s', (_what, text, tokens, byteLevel, expected) => {
  const { starts, ends } = tokenOffsets(text, tokens, byteLevel);
  expect(tokens.map((_token, i) => text.slice(starts[i], ends[i]))).toEqual(expected);
});
