import type { ResidualWord } from './describe-word';

/** One word of the text. */
export interface ResidualToken {
  readonly start: number;
  readonly end: number;
  readonly word: ResidualWord;
}

/** The article of "l’infirmière" and "dell’avvocato" is a word of its own. That of "D’Angelo" is not. */
const articles = "(?:[ldjmtsnc]|(?:jus|lors|puis)?qu|d?all|[dns]?[eu]ll|un)['’](?=\\p{L}{2})";
const capitalArticles = "(?:[LDJMTSNC]|Qu|D?[Aa]ll|[DNS][eu]ll|Un)['’](?=\\p{Ll}{2})";
const anyWord = new RegExp(
  `${articles}|${capitalArticles}|\\p{L}[\\p{L}\\p{M}]*(?:(?!['’]s(?!\\p{L}))['’-]\\p{L}[\\p{L}\\p{M}]*)*`,
  'gu',
);

/** The words of a text in order. Each spelling is described once, however often it occurs. */
export function tokenizeResidualWords(text: string, describe: (spelling: string) => ResidualWord): ResidualToken[] {
  const known = new Map<string, ResidualWord>();
  return Array.from(text.matchAll(anyWord), ({ 0: spelling, index: start }) => {
    let word = known.get(spelling);
    if (!word) known.set(spelling, (word = describe(spelling)));
    return { start, end: start + spelling.length, word };
  });
}
