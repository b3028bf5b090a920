export interface Range {
  readonly start: number;
  readonly end: number;
}

/** One number for each stretch of text, which maps and sets look up faster than a string. */
export const placeOf = ({ start, end }: Range): number => start * 2 ** 20 + (end - start);
