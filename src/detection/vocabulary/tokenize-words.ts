import { signTable } from '../../shared/sign-table';
import type { DescribedWord, DescribeWord } from './describe-word';

/** One word of the text. */
export interface WordToken {
  readonly start: number;
  readonly end: number;
  readonly word: DescribedWord;
}

/** The article of "l’infirmière" and "dell’avvocato" is a word of its own. That of "D’Angelo" is not. */
const articles = "(?:[ldjmtsnc]|(?:jus|lors|puis)?qu|d?all|[dns]?[eu]ll|un)['’](?=\\p{L}{2})";
const capitalArticles = "(?:[LDJMTSNC]|Qu|D?[Aa]ll|[DNS][eu]ll|Un)['’](?=\\p{Ll}{2})";
/** A word that an apostrophe or a hyphen joins to the next. */
const joinedWord = new RegExp(
  `${articles}|${capitalArticles}|\\p{L}[\\p{L}\\p{M}]*(?:(?!['’]s(?!\\p{L}))['’-]\\p{L}[\\p{L}\\p{M}]*)*`,
  'uy',
);

const letters = signTable(/\p{L}/u);
const wordSigns = signTable(/[\p{L}\p{M}]/u);
const joins = signTable(/['’-]/);

/** The words of a text in order. */
export function tokenizeWords(text: string, describe: DescribeWord): WordToken[] {
  const tokens: WordToken[] = [];
  for (let start = 0; start < text.length; start++) {
    if (!letters[text.charCodeAt(start)]) continue;
    let end = start + 1;
    while (wordSigns[text.charCodeAt(end)]) end++;
    if (joins[text.charCodeAt(end)]) {
      joinedWord.lastIndex = start;
      end = start + joinedWord.exec(text)![0].length;
    }
    tokens.push({ start, end, word: describe(text.slice(start, end)) });
    start = end - 1;
  }
  return tokens;
}
