import type { EchoStrategy } from '../profiles/echo-strategy';

type Folding = Pick<EchoStrategy, 'diacriticInsensitive' | 'normChar' | 'language'>;

/** The text in small letters, folded as its language wants it. Every offset into the result is one into the text. */
export function foldEchoText(text: string, { diacriticInsensitive, normChar, language }: Folding): string {
  const plain = diacriticInsensitive ? text.replace(/[^\0-\x7f]/gu, (character) => normChar(character)) : text;
  const folded = plain.replaceAll('İ', 'i').toLowerCase();
  if (folded.length !== text.length) {
    throw new Error(`Folding changed the length of a text from ${text.length} to ${folded.length} (lang=${language})`);
  }
  return folded;
}
