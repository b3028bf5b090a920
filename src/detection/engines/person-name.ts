const blanks = '[ \\t\\u00a0\\u202f]+';
const rest = `[\\p{L}\\p{M}]*(?:['’-](?:van${blanks}(?:de[rn]?${blanks})?)?[\\p{L}\\p{M}]+)*`;
const initials = '(?:\\p{Lu}\\p{Ll}?\\.[ -]?){1,3}';
/** Small words inside a name, in languages where nouns are small or the word begins no other phrase. */
const inside = `(?:(?:van de[rn]?|von de[rm]|von|van|zu|de l[ao]s?|del(?! Foro)|della|de|di|da|dos?|das|ter|ten|bin|ibn)${blanks})?`;

/**
 * A pattern source for a person's name in Latin, Greek or Cyrillic letters, on one line: "W.J. van der Horst",
 * "Íñigo Sáenz de Miera", "Лаптева О.В.". `first` is what its first word begins with.
 */
export const personName = (first: string, furtherWords: number): string =>
  `(?:${initials}${inside})?${first}${rest}(?:${blanks}(?:\\p{Lu}\\.${blanks})?${inside}(?!\\p{Lu}\\.)\\p{Lu}${rest}){0,${furtherWords}}` +
  `(?:${blanks}\\p{Lu}\\.(?: ?\\p{Lu}\\.)?)?`;
