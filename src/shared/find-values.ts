import type { TextRange } from './page-quality';
import { signTable } from './sign-table';

/** A place where a value stands. `value` is its index in the list that was searched for. */
interface ValuePlace extends TextRange {
  readonly value: number;
}

/** 1 for letters, marks and digits, but not in scripts that write words without blanks between them. */
const inWord = signTable(
  /(?![\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}ー])[\p{L}\p{M}\p{N}]/u,
);
const blanks = signTable(/\s/u);
const isDigit = (code: number) => code > 47 && code < 58;
const isAccent = (code: number) => code >= 0x300 && code < 0x370;

const decoder = new TextDecoder('utf-16le', { ignoreBOM: true });

/**
 * A text as values are compared: in small letters, accents joined with their letter, one blank for each run of blanks
 * and line breaks, none beside a digit. `offsets` tells for each sign where it stood.
 */
function comparable(text: string): { readonly plain: string; readonly offsets: Uint32Array } {
  const codes = new Uint16Array(text.length);
  const offsets = new Uint32Array(text.length);
  let length = 0;
  let before = 32;
  for (let i = 0; i < text.length; i++) {
    let code = text.charCodeAt(i);
    if (blanks[code]) {
      if (before === 32 || isDigit(before)) continue;
      code = 32;
    } else if (before === 32 && length > 0 && isDigit(code)) {
      length--;
    } else if (isAccent(code)) {
      const joined = (String.fromCharCode(before) + text[i]).normalize('NFC');
      if (joined.length === 1) {
        before = joined.charCodeAt(0);
        codes[length - 1] = before;
        continue;
      }
    }
    before = code;
    codes[length] = code;
    offsets[length++] = i;
  }
  const plain = decoder.decode(codes.subarray(0, length));
  return { plain: plain.replaceAll('İ', 'i').toLowerCase(), offsets };
}

/**
 * Finds every place of many values at once: whole words only, whatever the case, blanks and line breaks. Values that
 * stand inside others are found too. As fast for thousands of values as for one.
 */
export function findValues(text: string, values: readonly string[]): ValuePlace[] {
  const wanted = new Map<string, number[]>();
  for (const [value, written] of values.entries()) {
    const plain = comparable(written).plain.trim();
    if (plain.length > 1) wanted.set(plain, [...(wanted.get(plain) ?? []), value]);
  }
  if (wanted.size === 0) return [];
  const { plain, offsets } = comparable(text);
  const cutsWord = (at: number) => inWord[text.charCodeAt(at - 1)] && inWord[text.charCodeAt(at)];
  const places: ValuePlace[] = [];
  for (const { at, length } of findBeginnings(plain, [...wanted.keys()], (at) => !cutsWord(offsets[at]!))) {
    const found = wanted.get(plain.slice(at, at + length));
    if (!found) continue;
    const start = offsets[at]!;
    let end = offsets[at + length - 1]! + 1;
    while (isAccent(text.charCodeAt(end))) end++;
    if (!cutsWord(end)) places.push(...found.map((value) => ({ start, end, value })));
  }
  return places.sort((a, b) => a.start - b.start || b.end - a.end);
}

/** Every place where the text begins like a value, with the lengths of the values that begin so. */
function* findBeginnings(text: string, values: readonly string[], mayBegin: (at: number) => boolean) {
  for (const size of [8, 4, 2]) {
    const lengths = new Map<string, Set<number>>();
    // A mark holds something of the last signs that were read. It tells at a glance that no value begins with them.
    const markNext = (mark: number, code: number) => ((mark << (16 / size)) ^ code) & 0xffff;
    const marks = new Uint8Array(0x10000);
    for (const value of values.filter(({ length }) => length >= size && (size === 8 || length < size * 2))) {
      const beginning = value.slice(0, size);
      lengths.set(beginning, (lengths.get(beginning) ?? new Set()).add(value.length));
      marks[beginning.split('').reduce((mark, sign) => markNext(mark, sign.charCodeAt(0)), 0)] = 1;
    }
    if (lengths.size === 0) continue;
    for (let last = 0, mark = 0; last < text.length; last++) {
      mark = markNext(mark, text.charCodeAt(last));
      const at = last + 1 - size;
      if (!marks[mark] || !mayBegin(at)) continue;
      for (const length of lengths.get(text.slice(Math.max(0, at), last + 1)) ?? []) yield { at, length };
    }
  }
}
