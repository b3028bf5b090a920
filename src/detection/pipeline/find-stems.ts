import { signTable } from '../../shared/sign-table';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { beginsLike } from './begins-like';

export interface StemPlace {
  readonly start: number;
  readonly end: number;
  readonly stem: string;
}

/** All places of a text where a stem stands, each to the end of its word. As fast for thousands of stems as for one. */
export function findStems(text: string, folded: string, stems: readonly string[], strategy: EchoStrategy): StemPlace[] {
  const stemsAt = stemLookup(folded, stems);
  return strategy.cjkScan ? findAnywhere(folded.length, stemsAt) : findInWords(text, folded, stems, stemsAt, strategy);
}

/** The stems that stand at an offset, the longest first. */
type StemsAt = (offset: number) => string[];

function stemLookup(folded: string, stems: readonly string[]): StemsAt {
  const known = new Set(stems);
  const lengths = [...new Set(stems.map((stem) => stem.length))].sort((a, b) => b - a);
  const shortest = lengths.at(-1)!;
  const beginnings = new Set(stems.map((stem) => stem.slice(0, shortest)));
  return (offset) =>
    beginnings.has(folded.slice(offset, offset + shortest))
      ? lengths
          .filter((length) => offset + length <= folded.length)
          .map((length) => folded.slice(offset, offset + length))
          .filter((candidate) => known.has(candidate))
      : [];
}

function findAnywhere(textLength: number, stemsAt: StemsAt): StemPlace[] {
  const places: StemPlace[] = [];
  for (let start = 0; start < textLength; start++) {
    for (const stem of stemsAt(start)) places.push({ start, end: start + stem.length, stem });
  }
  return places;
}

const wordSigns = signTable(/[\p{L}\p{M}\p{N}_]/u);

function findInWords(
  text: string,
  folded: string,
  stems: readonly string[],
  stemsAt: StemsAt,
  { particles = new Set(), strictSuffixes, suffixes }: EchoStrategy,
): StemPlace[] {
  const places: StemPlace[] = [];
  const beginnings = ['', ...particles];
  const mayStandAt = beginsLike(beginnings.flatMap((part) => stems.map((stem) => part + stem)));
  for (let at = 0, stemEnd = 0; at < folded.length; at++) {
    if (!wordSigns[folded.charCodeAt(at)]) continue;
    const wordStart = at;
    while (wordSigns[folded.charCodeAt(at)]) at++; // A pattern would run out of stack on a word of some megabytes.
    if (wordStart < stemEnd || !mayStandAt(folded, wordStart)) continue;
    const before = beginnings.find(
      (part) => folded.startsWith(part, wordStart) && stemsAt(wordStart + part.length).length > 0,
    );
    if (before === undefined) continue;
    const start = wordStart + before.length;
    const stem = stemsAt(start)[0]!;
    stemEnd = start + stem.length;
    const end = endOfWord(text, start, stemEnd, strictSuffixes);
    const ending = folded.slice(stemEnd, end);
    if (!strictSuffixes || ending === '' || suffixes.has(ending)) places.push({ start, end, stem });
  }
  return places;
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
