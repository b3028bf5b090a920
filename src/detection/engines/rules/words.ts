/** The words of a table: a line for each language, its code, then the words with commas between them. */
export const words = (table: string): readonly string[] =>
  table
    .trim()
    .split('\n')
    .flatMap((line) =>
      line
        .trim()
        .replace(/^\S+\s+/, '')
        .split(', '),
    );

/** A pattern source for any of the words, with a capital or without. */
export const withAnyCapital = (list: readonly string[]): string =>
  list.map((word) => `[${word[0]}${word[0]!.toUpperCase()}]${word.slice(1).replaceAll('.', '\\.')}`).join('|');

/** Whether a word leads to a value in forms alone, as "owner:" does, and not in a sentence. */
export const isField = (word: string): boolean => word.endsWith(':');
