import { firstIndex } from '../../shared/first-index';

/** A word of letters only, so no address, link or number, that goes on behind a hyphen in the next line. */
const splitWord =
  /(?<=^|[\s(["'„“‘«])((?:\p{L}+-)*\p{L}*\p{Ll})([-\u2010])\n(\p{Ll}+(?:-\p{L}+)*)([^\s\p{L}\p{N}-]*)(\s|$)/gu;

/**
 * Joins the words that were split at the end of a line, so that a name is found whole. A hyphen of U+2010 only ever splits.
 * A plain one may belong to the word, as in "user-defined": then it stands elsewhere too, or its second half is a word.
 */
export function joinSplitWords(text: string): string {
  const rest = text.replace(splitWord, ' ');
  if (rest === text) return text;
  const distinct = new Set<string>();
  for (const [word] of rest.toLowerCase().matchAll(/\p{L}+(?:-\p{L}+)*/gu)) distinct.add(word);
  const words = [...distinct].sort();
  const beginsWord = (start: string) => words[firstFrom(words, start)]?.startsWith(start) ?? false;
  const isWord = (word: string) => words[firstFrom(words, word)] === word;
  return text.replace(splitWord, (split, first: string, hyphen: string, second: string, marks, end, offset: number) => {
    const [start, rest] = [first.toLowerCase(), second.toLowerCase()];
    const isHeading = text[text.lastIndexOf('\n', offset) + 1] === '#';
    const isSplit = hyphen !== '-' || isWord(start + rest) || !beginsWord(rest);
    return isHeading || !isSplit || isWord(`${start}-${rest}`) ? split : first + second + marks + (end && '\n');
  });
}

/** The index of the first word that is not before `start` in the alphabet. */
const firstFrom = (words: readonly string[], start: string): number => firstIndex(words, (word) => word >= start);
