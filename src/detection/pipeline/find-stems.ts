import { beginsLike } from '../begins-like';
import type { NameText } from './name-text';

const isSmall = /\p{Ll}/u;

export interface StemPlace {
  readonly start: number;
  readonly end: number;
  readonly stem: string;
}

/**
 * All places of a text where a stem stands, each to the end of its word: of the words that begin with a small letter, or
 * of all others. As fast for thousands of stems as for one.
 */
export function findStems(nameText: NameText, stems: readonly string[], letter: 'small' | 'other'): StemPlace[] {
  const isAsked = (at: number) => isSmall.test(nameText.text[at]!) === (letter === 'small');
  const stemsAt = stemLookup(nameText.folded, stems);
  return nameText.words.strategy.cjkScan
    ? findAnywhere(nameText.folded, stems, stemsAt).filter(({ start }) => isAsked(start))
    : findInWords(nameText, stems, stemsAt, isAsked);
}

/** The stems that stand at an offset, the longest first. */
type StemsAt = (offset: number) => Iterable<string>;

function stemLookup(folded: string, stems: readonly string[]): StemsAt {
  const known = new Set(stems);
  const longestFirst = [...known].sort((a, b) => b.length - a.length);
  const shortest = longestFirst.at(-1)?.length ?? 0;
  const lengths = new Map<string, Set<number>>(); // of the stems that begin so
  for (const stem of longestFirst) {
    const beginning = stem.slice(0, shortest);
    lengths.set(beginning, (lengths.get(beginning) ?? new Set()).add(stem.length));
  }
  return function* (offset) {
    for (const length of lengths.get(folded.slice(offset, offset + shortest)) ?? []) {
      const candidate = folded.slice(offset, offset + length);
      if (candidate.length === length && known.has(candidate)) yield candidate;
    }
  };
}

/** All places where words stand, in text order and the longest first, be they words of their own or not. */
export const findPlaces = (text: string, words: readonly string[]): StemPlace[] =>
  findAnywhere(text, words, stemLookup(text, words));

function findAnywhere(folded: string, stems: readonly string[], stemsAt: StemsAt): StemPlace[] {
  const mayStandAt = beginsLike(stems);
  const found: StemPlace[] = [];
  for (let start = 0; start < folded.length; start++)
    if (mayStandAt(folded, start))
      for (const stem of stemsAt(start)) found.push({ start, end: start + stem.length, stem });
  return found;
}

const inWord = /[\p{N}_]/u;

function findInWords(
  nameText: NameText,
  stems: readonly string[],
  stemsAt: StemsAt,
  isAsked: (at: number) => boolean,
): StemPlace[] {
  const { text, folded } = nameText;
  const { particles = [], strictSuffixes, suffixes } = nameText.words.strategy;
  const beginnings = ['', ...particles];
  const found: StemPlace[] = [];
  let stemEnd = 0;
  for (const word of nameText.wordsLike(beginnings.flatMap((part) => stems.map((stem) => part + stem)))) {
    if (!isAsked(word.start) || word.start < stemEnd || inWord.test(text[word.start - 1] ?? '')) continue;
    for (const part of beginnings) {
      const start = word.start + part.length;
      const [stem] = folded.startsWith(part, word.start) ? stemsAt(start) : [];
      if (!stem) continue;
      stemEnd = start + stem.length;
      const end = endOfWord(text, start, stemEnd, strictSuffixes);
      const ending = folded.slice(stemEnd, end);
      if (!strictSuffixes || ending === '' || suffixes.has(ending)) found.push({ start, end, stem });
      break;
    }
  }
  return found;
}

const longestRest = 100;

/** The rest of a word. A capital goes on only behind a hyphen, or where the whole word is in capitals. */
function restOfWord(inCapitals: boolean, strict: boolean): RegExp {
  const letter = inCapitals ? String.raw`[\p{L}\p{M}]` : String.raw`(?!\p{Lu})[\p{L}\p{M}]`;
  const next = [letter, String.raw`-\p{Lu}{1,${longestRest}}(?!\p{L})`, String.raw`-\p{L}`];
  if (!strict) next.push(`['’]${letter}`);
  return new RegExp(`(?:${next.join('|')}){0,${longestRest}}`, 'uy');
}
const restPatterns = [false, true].map((inCapitals) => [false, true].map((strict) => restOfWord(inCapitals, strict)));
const isInCapitals = /^(?:\P{L}*\p{Lu}){2,}\P{L}*$/u;

/** Where the word ends that begins with a stem. "NowakPESEL" ends after Nowak. */
function endOfWord(text: string, start: number, stemEnd: number, strict: boolean): number {
  const rest = restPatterns[Number(isInCapitals.test(text.slice(start, stemEnd)))]![Number(strict)]!;
  rest.lastIndex = stemEnd;
  return stemEnd + rest.exec(text)![0].length;
}
