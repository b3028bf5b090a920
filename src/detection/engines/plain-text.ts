import { signMap } from '../sign-map';

/** The text with plain blanks, hyphens, digits and wide Latin signs, in the same length. */
export const plainSigns = signMap((sign) => {
  const code = sign.charCodeAt(0);
  if (code >= 0xff01 && code <= 0xff5e) return String.fromCharCode(code - 0xfee0);
  if (/[\u0660-\u0669\u06f0-\u06f9]/.test(sign)) return String(code & 0xf);
  if (/[\u2010-\u2015\u2212]/.test(sign)) return '-';
  return /[\u00a0\u2000-\u200a\u202f\u205f\u3000]/.test(sign) ? ' ' : sign;
});

/** The text in small letters without accents, in the same length. */
export const foldedText = signMap((sign) => {
  if (sign === 'İ') return 'i';
  const small = sign.toLowerCase();
  if (small === 'ł') return 'l';
  return /[\u00e0-\u024f\u0451\u1e00-\u1eff]/.test(small) ? small.normalize('NFD') : small;
});
