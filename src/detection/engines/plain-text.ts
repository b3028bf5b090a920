const signs = /[\u00a0\u2000-\u200a\u2010-\u2015\u2212\u202f\u205f\u3000\uff01-\uff5e\u0660-\u0669\u06f0-\u06f9]/g;

function plainSign(sign: string): string {
  const code = sign.charCodeAt(0);
  if (code >= 0xff01) return String.fromCharCode(code - 0xfee0);
  if (code >= 0x0660 && code <= 0x06f9) return String(code & 0xf);
  return (code >= 0x2010 && code <= 0x2015) || code === 0x2212 ? '-' : ' ';
}

/** A line break inside a paragraph: it ends a long line without columns, and no item of a list follows. */
const wrap = /\n(?=[\p{L}\p{N}(])(?!\p{N}{1,3}[.)])(?<=(?:[^\s]| (?! )){60}\n)/gu;

/** The text with a blank for each line break that only wraps a paragraph, in the same length. */
export const unwrapLines = (text: string): string => text.replace(wrap, ' ');

/** The text with plain blanks, hyphens, digits and wide Latin signs, in the same length: offsets stay true. */
export const plainText = (text: string): string => unwrapLines(text).replace(signs, plainSign);

const withoutAccent = (letter: string) => {
  const [plain = letter] = letter === 'ł' ? 'l' : letter.normalize('NFD');
  return plain;
};

/** The text in small letters without accents, in the same length. */
export const foldedText = (text: string): string =>
  text
    .replaceAll('İ', 'I')
    .toLowerCase()
    .replace(/[\u00e0-\u024f\u0451\u1e00-\u1eff]/g, withoutAccent);
