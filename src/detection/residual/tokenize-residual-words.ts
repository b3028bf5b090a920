import type { EchoStrategy } from '../profiles/echo-strategy';

/** What is known of a word wherever it stands. */
export interface ResidualWord {
  readonly text: string;
  /** Folded, as all words are compared. */
  readonly norm: string;
  /** "Anna": the first letter is a capital, and some other one is small. */
  readonly cap: boolean;
  /** "ANNA": three letters at least, all capitals. */
  readonly allCaps: boolean;
}

/** One word of the text. */
export interface ResidualToken {
  readonly start: number;
  readonly end: number;
  readonly word: ResidualWord;
}

/** Folds a word as the language's names are folded, then in small letters. */
export const residualFold =
  ({ diacriticInsensitive, normChar }: Pick<EchoStrategy, 'diacriticInsensitive' | 'normChar'>) =>
  (word: string): string =>
    (diacriticInsensitive ? Array.from(word, normChar).join('') : word).toLowerCase();

export const isCapital = (letter: string): boolean =>
  letter !== letter.toLowerCase() && letter === letter.toUpperCase();
export const isSmall = (letter: string): boolean => letter !== letter.toUpperCase() && letter === letter.toLowerCase();

function describeWord(text: string, fold: (word: string) => string): ResidualWord {
  const [first = '', ...others] = text.replace(/[^\p{L}]/gu, '');
  return {
    text,
    norm: fold(text),
    cap: isCapital(first) && others.some(isSmall),
    allCaps: others.length > 1 && isCapital(first) && others.every(isCapital),
  };
}

/** The article of "l’infirmière" and "dell’avvocato" is a word of its own. That of "D’Angelo" is not. */
const articles = "(?:[ldjmtsnc]|(?:jus|lors|puis)?qu|d?all|[dns]?[eu]ll|un)['’](?=\\p{L}{2})";
const capitalArticles = "(?:[LDJMTSNC]|Qu|D?[Aa]ll|[DNS][eu]ll|Un)['’](?=\\p{Ll}{2})";
const anyWord = new RegExp(
  `${articles}|${capitalArticles}|\\p{L}[\\p{L}\\p{M}]*(?:(?!['’]s(?!\\p{L}))['’-]\\p{L}[\\p{L}\\p{M}]*)*`,
  'gu',
);

/** The words of a text in order. Each spelling is looked at once, however often it occurs. */
export function tokenizeResidualWords(text: string, fold: (word: string) => string): ResidualToken[] {
  const known = new Map<string, ResidualWord>();
  return Array.from(text.matchAll(anyWord), ({ 0: spelling, index: start }) => {
    let word = known.get(spelling);
    if (!word) known.set(spelling, (word = describeWord(spelling, fold)));
    return { start, end: start + spelling.length, word };
  });
}
