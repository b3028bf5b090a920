import { firstNames } from '../../profiles/names/first-names';

const blanks = '[ \\t\\u00a0\\u202f]{1,2}';
/** Letters and the accents behind them. For `\p{M}`, all marks, the engine takes five times as long to read a pattern. */
const letters = '\\p{L}\\u0300-\\u036f';
const rest = `[${letters}]*(?:(?!['’]s(?![${letters}]))['’-](?:van${blanks}(?:de[rn]?${blanks})?)?[${letters}]+)*`;
const initials = '(?:\\p{Lu}\\p{Ll}?\\.[ -]?){1,3}';
/** Small words inside a name. Those that also begin another phrase, such as German "der", are left out. */
const inside = `(?:(?:van de[rn]?|von de[rm]|von|van|zu(?! (?:Besuch|Hause?|Wort|Bett|Boden|Fuß|Gast|Tisch|Ende|Recht|Hilfe|Protokoll)(?!\\p{L}))|de l[ao]s?|del(?! Foro)|della|de|di|da|dos?|das|ter|ten|bin|ibn)${blanks})?`;

/** "Van den Berg", "De la Cruz" */
const capitalParticles = `(?:V[ao]n|De)${blanks}(?:de[mnr]?|la|het)${blanks}`;

/**
 * A pattern source for a person's name in Latin, Greek or Cyrillic letters, on one line: "W.J. van der Horst",
 * "Íñigo Sáenz de Miera", "Лаптева О.В.". `first` is what its first word begins with.
 */
export const personName = (first: string, furtherWords: number): string =>
  `(?:${initials}${inside}|${capitalParticles})?${first}${rest}(?:${blanks}(?:(?:\\p{Lu}\\.|["“‘]\\p{Lu}\\p{Ll}{1,15}["”’])${blanks})?${inside}(?!\\p{Lu}\\.|I[ '’])\\p{Lu}${rest}){0,${furtherWords}}` +
  `(?:${blanks}\\p{Lu}\\.(?: ?\\p{Lu}\\.)?(?! ?\\p{Lu}\\p{Ll}))?`; // "J. Reed T. Hale" are two

/** "Zoric" of "Zoric von der Zentrale": behind a family name, "von der" and "van" tell where somebody works. */
export function withoutOrigin(name: string): string {
  const end = name.search(/(?<=[\p{L}\p{M}'’-]) (?:von de[rm]|van(?: de)?) (?!de[rn] )/u);
  const before = name.slice(0, Math.max(0, end));
  const word = before.split(/[^\p{L}\p{M}'’-]/u).at(-1);
  return word && !firstNames.has(word) ? before : name;
}

// The name must not take in the label that follows it on the same line.
const name = `${personName('\\p{Lu}', 3)}(?![${letters}]| ?\\.?:| (?:No|Number|ID)\\b)`;
const surname = `\\p{Lu}(?=[${letters}'’-])${rest}(?: \\p{Lu}${rest})?`;

/** A name in Latin, Greek or Cyrillic letters, or "SURNAME, Given" at the end of a line or column. */
export const alphabeticName = `(?:${surname}, ${name}(?= {2}|[ \\t]{0,9}(?:[\\n")|;(]|, ?\\d|$))|${name})`;

const han = '[\\p{Script=Han}々]';
export const japaneseName = `${han}{1,4} [\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}々ー]{1,6}|${han}{2,4}`;
export const koreanName = '\\p{Script=Hangul}{2,5}';
const arabicWord = '[\\p{Script=Arabic}\\p{M}]{2,20}';
export const hebrewWord = '\\p{Script=Hebrew}[\\p{Script=Hebrew}\'"׳״-]{1,20}';

/** What may be a name behind a label in a script without capitals. */
export const capitallessName = [
  japaneseName,
  '[\\p{Script=Katakana}ー]{2,12}(?:・[\\p{Script=Katakana}ー]{2,12}){0,3}',
  koreanName,
  `${arabicWord}(?: ${arabicWord}){0,5}`,
  `${hebrewWord}(?: ${hebrewWord}){0,2}`,
].join('|');
