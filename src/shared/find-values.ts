import type { TextRange } from './page-quality';
import { signTable } from './sign-table';

/** A place where a value stands. `value` is its index in the list that was searched for. */
export interface ValuePlace extends TextRange {
  readonly value: number;
}

/** 1 for letters, marks and digits, but not in scripts that write words without blanks between them. */
const inWord = signTable(
  /(?![\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}ー])[\p{L}\p{M}\p{N}]/u,
);
const isBlank = (code: number) =>
  code === 32 || (code > 8 && code < 14) || code === 0xa0 || (code >= 0x2000 && /\s/.test(String.fromCharCode(code)));
const isDigit = (code: number) => code > 47 && code < 58;
const isAccent = (code: number) => code >= 0x300 && code < 0x370;

/**
 * A text as values are compared: in small letters, accents joined with their letter, one blank for each run of blanks
 * and line breaks, none beside a digit. `offsets` tells for each sign where it stood.
 */
function comparable(text: string): { readonly plain: string; readonly offsets: Uint32Array } {
  const codes = new Uint16Array(text.length);
  const offsets = new Uint32Array(text.length);
  let length = 0;
  for (let i = 0; i < text.length; i++) {
    let code = text.charCodeAt(i);
    const before = codes[length - 1] ?? 32;
    if (isBlank(code)) {
      if (before === 32 || isDigit(before)) continue;
      code = 32;
    } else if (isDigit(code) && before === 32 && length > 0) {
      length--;
    } else if (isAccent(code)) {
      const joined = (String.fromCharCode(before) + text[i]).normalize('NFC');
      if (joined.length === 1) {
        codes[length - 1] = joined.charCodeAt(0);
        continue;
      }
    }
    codes[length] = code;
    offsets[length++] = i;
  }
  const plain = new TextDecoder('utf-16le', { ignoreBOM: true }).decode(codes.subarray(0, length));
  return { plain: plain.replaceAll('İ', 'i').toLowerCase(), offsets };
}

/** Signs by which a beginning is told: letters without case and accents. 0 for blanks and accents, which don't count. */
const plainSigns = Uint16Array.from({ length: 0x10000 }, (_, code) => {
  if (isBlank(code) || isAccent(code)) return 0;
  const sign = String.fromCharCode(code).toLowerCase();
  return (code < 0x250 ? sign.normalize('NFD') : sign).charCodeAt(0);
});

/** A number for the first signs at a place. Most places can be passed over by it at a glance. */
function markAt(text: string, at: number, signs: number): number {
  let mark = 0;
  for (let i = at, left = signs; left > 0 && i < text.length; i++) {
    const sign = plainSigns[text.charCodeAt(i)]!;
    if (!sign) continue;
    mark = (mark * 31 + sign) & 0xffff;
    left--;
  }
  return mark;
}

const cutsWord = (text: string, at: number) => inWord[text.charCodeAt(at - 1)] && inWord[text.charCodeAt(at)];

/**
 * Finds every place of many values at once: whole words only, whatever the case, blanks and line breaks. Values that
 * stand inside others are found too. As fast for thousands of values as for one.
 */
export function findValues(text: string, values: readonly string[]): ValuePlace[] {
  const wanted = new Map<string, number[]>();
  for (const [value, written] of values.entries()) {
    const { plain } = comparable(written.trim());
    if (plain.length > 1) wanted.set(plain, [...(wanted.get(plain) ?? []), value]);
  }
  const places = [4, 2].flatMap((beginning) => findByBeginning(text, wanted, beginning));
  return places.sort((a, b) => a.start - b.start || b.end - a.end);
}

/** The places of values by their first four signs, or by their first two when they have no more than three. */
function findByBeginning(
  text: string,
  wanted: ReadonlyMap<string, readonly number[]>,
  beginning: number,
): ValuePlace[] {
  const values = [...wanted.keys()].filter((value) => value.length > 3 === beginning > 3);
  if (!values.length) return [];
  /** For each mark, how much text the longest value may take. */
  const reach = new Uint32Array(0x10000);
  const firstSigns = new Uint8Array(0x10000);
  const lengths = new Map<string, Set<number>>();
  for (const value of values) {
    firstSigns[plainSigns[value.charCodeAt(0)]!] = 1;
    const mark = markAt(value, 0, beginning);
    reach[mark] = Math.max(reach[mark]!, value.length * 2 + 40);
    const key = value.slice(0, beginning);
    lengths.set(key, (lengths.get(key) ?? new Set()).add(value.length));
  }
  const places: ValuePlace[] = [];
  for (let start = 0; start < text.length; start++) {
    if (!firstSigns[plainSigns[text.charCodeAt(start)]!] || cutsWord(text, start)) continue;
    const length = reach[markAt(text, start, beginning)]!;
    if (!length) continue;
    const { plain, offsets } = comparable(text.slice(start, start + length));
    for (const length of lengths.get(plain.slice(0, beginning)) ?? []) {
      const found = wanted.get(plain.slice(0, length));
      if (!found) continue;
      let end = start + offsets[length - 1]! + 1;
      while (isAccent(text.charCodeAt(end))) end++;
      if (!cutsWord(text, end)) places.push(...found.map((value) => ({ start, end, value })));
    }
  }
  return places;
}
