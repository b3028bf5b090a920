import type { TextRange } from './page-quality';

/** A place where a value stands. `value` is its index in the list that was searched for. */
export interface ValuePlace extends TextRange {
  readonly value: number;
}

/** 1 for letters, marks and digits, but not in scripts that write words without blanks between them. */
const inWord = Uint8Array.from({ length: 0x10000 }, (_, code) =>
  Number(
    /(?![\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}ー])[\p{L}\p{M}\p{N}]/u.test(
      String.fromCharCode(code),
    ),
  ),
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

/** The lengths of values are looked up by their beginning, of the longest of these lengths that it has. */
const beginningLengths = [8, 4, 2];
const startOf = (text: string, at: number) => (text.charCodeAt(at) * 31 + text.charCodeAt(at + 1)) & 0xffff;

/**
 * Finds every place of many values at once: whole words only, whatever the case, blanks and line breaks. Values that
 * stand inside others are found too. As fast for thousands of values as for one.
 */
export function findValues(text: string, values: readonly string[]): ValuePlace[] {
  const wanted = new Map<string, number[]>();
  const lengths = new Map<string, Set<number>>();
  const starts = new Uint8Array(0x10000);
  for (const [value, written] of values.entries()) {
    const plain = comparable(written).plain.trim();
    const beginning = beginningLengths.find((length) => length <= plain.length);
    if (!beginning) continue;
    wanted.set(plain, [...(wanted.get(plain) ?? []), value]);
    const key = plain.slice(0, beginning);
    lengths.set(key, (lengths.get(key) ?? new Set()).add(plain.length));
    starts[startOf(plain, 0)] = 1;
  }
  if (wanted.size === 0) return [];

  const { plain, offsets } = comparable(text);
  const places: ValuePlace[] = [];
  const cutsWord = (at: number) => inWord[text.charCodeAt(at - 1)] && inWord[text.charCodeAt(at)];
  for (let at = 0; at < plain.length; at++) {
    if (!starts[startOf(plain, at)] || cutsWord(offsets[at]!)) continue;
    for (const beginning of beginningLengths) {
      for (const length of lengths.get(plain.slice(at, at + beginning)) ?? []) {
        const found = length >= beginning && wanted.get(plain.slice(at, at + length));
        if (!found) continue;
        let end = offsets[at + length - 1]! + 1;
        while (isAccent(text.charCodeAt(end))) end++;
        if (!cutsWord(end)) places.push(...found.map((value) => ({ start: offsets[at]!, end, value })));
      }
    }
  }
  return places;
}
