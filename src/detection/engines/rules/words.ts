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
