import type { DrawnSign, PageFont } from './pdf-drawn-signs';

/** The signs of TeX's two text encodings that differ from ASCII, by their codes. */
const oldTexText = texEncoding({
  0: 'ΓΔΘΛΞΠΣΥΦΨΩ',
  11: ['ff', 'fi', 'fl', 'ffi', 'ffl'],
  16: 'ıȷ`´ˇ˘¯˚¸ßæœøÆŒØ',
  34: '”',
  39: '’',
  60: '¡',
  62: '¿',
  92: '“',
  95: '˙',
  96: '‘',
  123: '–—˝˜¨',
});
const newTexText = texEncoding({
  0: '`´ˆ˜¨˝˚ˇ˘¯˙¸˛‚‹›“”„«»–—',
  23: [''],
  25: 'ıȷ',
  27: ['ff', 'fi', 'fl', 'ffi', 'ffl'],
  39: '’',
  96: '‘',
  127: '-ĂĄĆČĎĚĘĞĹĽŁŃŇŊŐŔŘŚŠŞŤŢŰŮŸŹŽŻĲİđ§ăąćčďěęğĺľłńňŋőŕřśšşťţűůÿźžżĳ¡¿£',
  215: 'Œ',
  223: ['SS'],
  247: 'œ',
  255: 'ß',
});

function texEncoding(signs: Readonly<Record<number, string | readonly string[]>>): ReadonlyMap<number, string> {
  return new Map(Object.entries(signs).flatMap(([first, texts]) => [...texts].map((text, at) => [+first + at, text])));
}

/** Names that say no more than the code, as bitmap fonts have them: "a27" or "BC". */
const numbered = /^(?:[A-Za-z]{1,2}\d+|[A-Z][A-Z\d])$/;
const usedCodes = ({ widths = {} }: PageFont): number[] =>
  Object.entries(widths).flatMap(([code, width]) => (width ? [Number(code)] : []));
const unknownSign = '\uFFFD';

/**
 * Whether the codes say nothing, since the file numbers the signs as they come, or at random: a large font of Latin text
 * has most of the small letters in their places.
 */
function isArbitrary(codes: readonly number[]): boolean {
  const smallLetters = codes.filter((code) => code >= 0x61 && code <= 0x7a);
  return codes.length > 4 && (codes.at(-1) === codes.length - 1 || (codes.length > 60 && smallLetters.length < 18));
}

/** TeX's own fonts, of which some files hold a copy without names. */
const texFont = /\+(?:CM|MSAM|MSBM)[A-Z]*\d+$/;
const oldTexFont = /\+CM(?:R|B|BX|BXTI|BXSL|CSC|SL|SS|SSBX|SSDC|SSI|TI)\d+$/;
const control = /[\0-\x1F\x7F-\x9F]/;

/**
 * Names the signs for which the PDF library has only a code, since neither the font nor the file tells their text. Some
 * have a name of parts, such as "t_t". The others are those of a bitmap font of TeX, which knows two orders of signs.
 */
export function nameLetters(signs: readonly DrawnSign[]): DrawnSign[] {
  const textByFont = new Map<PageFont, string>();
  for (const { font, text } of signs) textByFont.set(font, (textByFont.get(font) ?? '') + text);
  const encodings = new Map<PageFont, ReadonlyMap<number, string> | undefined>();
  for (const [font, text] of textByFont) encodings.set(font, texEncodingOf(font, text));

  return signs.map((sign) => {
    const { font, code } = sign;
    const name = font.differences?.[code] ?? '';
    if (name.startsWith('Thai')) return { ...sign, text: thaiLetter(font, name) ?? sign.text };
    if (/^[A-Za-z]+(?:_[A-Za-z]+)+$/.test(name)) return { ...sign, text: name.replaceAll('_', '') };
    const itself = String.fromCharCode(code);
    const isNameless = font.isType3Font ? numbered.test(name) : texFont.test(font.name);
    const hasOnlyCode = isNameless && (sign.text === itself || control.test(sign.text));
    return hasOnlyCode ? { ...sign, text: encodings.get(font)?.get(code) ?? itself.replace(control, ' ') } : sign;
  });
}

/** Thai fonts hold some signs several times, for different heights: that in the place of the Thai standard tells which. */
function thaiLetter({ differences = [] }: PageFont, name: string): string | undefined {
  const plain = (other = '') => other.replace(/(?:Low)?(?:Left)?(?:Descless)?$/, '');
  const place = differences.findIndex((other, code) => code > 0xa0 && plain(other) === plain(name));
  return place < 0 ? undefined : String.fromCharCode(0x0e00 + place - 0xa0);
}

/** The order of signs of a bitmap font, unless it is one of symbols. */
function texEncodingOf(font: PageFont, text: string): ReadonlyMap<number, string> | undefined {
  if (!font.isType3Font) return oldTexFont.test(font.name) ? oldTexText : undefined;
  const codes = usedCodes(font);
  if (isArbitrary(codes)) return new Map(codes.map((code) => [code, unknownSign]));
  const isText = /[a-z]{3}|[A-Z]{3}|[A-Z][a-z]/.test(text) || (codes.includes(0x2e) && codes.includes(0x65));
  if (!isText) return undefined;
  const isTypewriter = codes.length > 3 && new Set(codes.map((code) => font.widths?.[code])).size === 1;
  const hasOldLigatures = codes.some((code) => code >= 0x0b && code <= 0x0f) && codes.every((code) => code < 0x80);
  return hasOldLigatures && !isTypewriter ? oldTexText : newTexText;
}
