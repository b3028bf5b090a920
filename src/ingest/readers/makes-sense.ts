/** Signs whose letter nobody knows. Some fonts keep pictures in the private ones. */
const unknown = '[\\uFFFD\\x03-\\x08\\x0E-\\x1F\\x7F-\\x9F]';
const tornWord = new RegExp(
  `\\p{L}{2}${unknown}|${unknown}\\p{L}{2}|(?:(${unknown})(?!\\1)){3}|\\p{L}[\\uE000-\\uF8FF]+\\p{L}`,
  'u',
);

/**
 * Ghostscript 10.0 writes some "ff" as "û" and some "ffi" as "þ", and "fi" as "ü", which can't be told from a real one.
 * These places have no such letter in any language: "Steûen", "Hoûmann" and "Griþn", but "goûter" and "Alþingi".
 */
const wrongLigature = /[aeiouäöü]û[aeiouäöü]|oû[fm]|\p{Ll}þ[bcdfgklnpst]/u;

const unknownSigns = new RegExp(unknown, 'g');

/** Whether a word of a text holds a sign whose letter nobody knows, or a wrong letter. */
export const hasTornWords = (text: string): boolean => tornWord.test(text) || wrongLigature.test(text);

/** Takes out the signs that belong to no word, such as bullets. */
export const withoutUnknownSigns = (text: string): string => text.replace(unknownSigns, ' ').trim();

const enoughLetters = 100;

/**
 * Whether a text can be one that people wrote. Some PDFs hold one of wrong letters behind a page that looks right. Only
 * words in Latin letters are judged: in any language over a third of these are vowels. Plots have marks such as "lll".
 */
export function makesSense(text: string): boolean {
  if (count(text, unknownSigns) > text.length / 5) return false;
  const words = text.normalize('NFD').match(/\p{Script=Latin}[\p{Script=Latin}\p{M}]{2,}/gu) ?? [];
  const letters = words.filter((word) => !/^(.)\1*$/.test(word)).join('');
  if (letters.length < enoughLetters || letters.length < text.length / 3) return true;
  return count(letters, /[aeiouyæøœı]/gi) > 0.2 * letters.length;
}

const count = (text: string, pattern: RegExp): number => text.match(pattern)?.length ?? 0;
