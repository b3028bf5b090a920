import { signMap } from '../sign-map';

/** The text with plain blanks, hyphens, digits and wide Latin signs, in the same length. */
export const plainSigns = signMap((sign) => {
  const code = sign.charCodeAt(0);
  if (code >= 0xff01 && code <= 0xff5e) return String.fromCharCode(code - 0xfee0);
  if (/[\u0660-\u0669\u06f0-\u06f9]/.test(sign)) return String(code & 0xf);
  if (/[\u2010-\u2015\u2212]/.test(sign)) return '-';
  return /[\u00a0\u2000-\u200a\u202f\u205f\u3000]/.test(sign) ? ' ' : sign;
});

/** A line break inside a paragraph: it ends a long line without columns, and neither an item of a list, a table row nor a date follows. */
const wrap =
  /\n(?=[\p{L}\p{N}(])(?!\p{N}{1,3}[.)]|(?<!\p{Lu}\p{Ll}{1,20}\n)\p{Lu}[\p{L} ]{2,30}:|\p{Lu}[\p{L}'’ ]{2,40} :|\p{Lu}{3,30} ?:|\p{N}{1,2}(?:\/\p{N}{1,2}| \p{Lu}\p{Ll}{2,8})[ \t]|[^\n|]*\||\p{Lu}[^\n]{1,40} \d{1,2}:\d{2}[ \t]*(?:\n|$)|\d[^\n]{5,24}\d[ \t]*(?:\n|$))(?<=(?:[^\s|]| (?! )){60}\n)/gu;

/** Or it breaks a postcode: "LS1 / 4AB", "1017 / GP Amsterdam". */
const brokenPostcode =
  /\n(?=\d?[A-Z]{2}(?![\p{L}\d]))(?:(?=\d)(?<=(?<![\p{L}\d])[A-Z]{1,2}\d[A-Z\d]?\n)|(?=\D{3}\p{Lu}\p{Ll})(?<=(?<!\d)\d{4}\n))/gu;

/** Or an account number: "DE89 3704 / 0044 0532 0130 00" */
const brokenIban = /\n(?=\d{2,4}(?!\d))(?<=(?<![\p{L}\d])[A-Z]{2}\d{2}(?: [A-Z\d]{4}){0,7}\n)/gu;

/** Or a number in a sentence, also in shorter lines: "you can ring me on 07700 / 900562". */
const brokenNumber = /\n(?=\d[\d /-]{0,14}(?:[.,;)]| \p{Ll}))(?<=(?<!\p{L})(?:\p{L}{1,20},? ){2}\+?\d[\d /-]{1,9}\n)/gu;

/** Or it breaks a name in a sentence, also in shorter lines: "the witness Martin / Holloway said". No French label is one. */
const brokenName =
  /\n(?!\p{Lu}[\p{L}'’ ]{2,40} :)(?=\p{Lu}[\p{L}'’-]{1,30}[,.)]{0,2} \p{Ll})(?<=[^\n|]{12} \p{Ll}[^\n|]{0,40} \p{Lu}\p{Ll}{1,20}\n)/gu;

/** The text with a blank for each line break that only wraps a paragraph, in the same length. */
export const unwrapLines = (text: string): string =>
  text
    .replace(wrap, ' ')
    .replace(brokenPostcode, ' ')
    .replace(brokenIban, ' ')
    .replace(brokenNumber, ' ')
    .replace(brokenName, ' ');

/** The text in small letters without accents, in the same length. */
export const foldedText = signMap((sign) => {
  if (sign === 'İ') return 'i';
  const small = sign.toLowerCase();
  if (small === 'ł') return 'l';
  return /[\u00e0-\u024f\u0451\u1e00-\u1eff]/.test(small) ? small.normalize('NFD') : small;
});
