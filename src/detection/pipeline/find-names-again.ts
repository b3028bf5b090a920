import { NameForms } from './name-forms';
import type { NameText } from './name-text';
import { type NameWords, particle } from './name-words';
import type { Range } from './ranges';

/** A place of a name that is known already, and which of the names it is. */
interface NamePlace extends Range {
  readonly name: number;
}

/** One word of one name or of several. */
interface Word {
  readonly folded: string;
  readonly names: Set<number>;
  /** Whether it is a family name in one of them. */
  isFamily: boolean;
  /** How often it stands alone as an ordinary word, in small letters or behind an article, less how often as a name. */
  small: number;
}

interface Token extends Range {
  readonly words: readonly Word[];
  readonly hasCapital: boolean;
}

function wordsOf(names: readonly string[], reader: NameWords): Word[] {
  const words = new Map<string, Word>();
  for (const [name, text] of names.entries()) {
    const read = reader.readName(text);
    for (const folded of read.words) {
      const word = words.get(folded) ?? { folded, names: new Set(), isFamily: false, small: 0 };
      words.set(folded, word);
      word.names.add(name);
      word.isFamily ||= read.family.has(folded);
    }
  }
  return [...words.values()];
}

/** Every word of the text that is a form of one of the words. */
function findTokens(text: NameText, reader: NameWords, words: readonly Word[]): Token[] {
  const forms = new NameForms<Word>(reader.strategy);
  for (const word of words) forms.add(word.folded, word);
  const tokens: Token[] = [];
  for (const { start, end } of text.wordsLike(words.map(({ folded }) => folded))) {
    const found = forms.get(text.folded.slice(start, end));
    if (found.length)
      tokens.push({ start, end, words: found, hasCapital: /^\p{Lu}/u.test(text.text.slice(start, end)) });
  }
  return tokens;
}

const blank = '[ \\t\\u00a0\\u202f]{1,3}';
const middle = `(?:\\p{Lu}[\\p{L}\\p{M}'’-]*\\.?|${particle})`;
/** What may stand between two words of a name: "Jan Kowalski", "KOWALSKI, Jan", "Jan M. van der Berg", "jan.kowalski". */
const insideName = new RegExp(
  `^(?:,?${blank}|,|[-._'’]|,?${blank}(?:\\p{Lu}\\.[ -]?${blank}?){1,3}|${blank}(?:${middle}${blank}){1,3})$`,
  'u',
);

const shared = (a: ReadonlySet<number>, b: ReadonlySet<number>): ReadonlySet<number> => {
  const [few, many] = a.size < b.size ? [a, b] : [b, a];
  return new Set([...few].filter((name) => many.has(name)));
};

/** Finds the further places of people's names, in all forms that the language gives them. */
export function findNamesAgain(places: NameText, names: readonly string[], reader: NameWords): NamePlace[] {
  const words = wordsOf(names, reader);
  if (words.length === 0) return [];
  const { text } = places;
  const tokens = findTokens(places, reader, words);
  const found: NamePlace[] = [];
  const singles: Token[] = [];

  const joins = (a: Token, b: Token | undefined): b is Token =>
    b !== undefined && b.start - a.end < 40 && insideName.test(text.slice(a.end, b.start));
  /** The names that both words belong to, each as another of its words. */
  const common = (names: ReadonlySet<number> | undefined, used: readonly Word[], next: Token) => {
    for (const word of next.words) {
      if (used.includes(word)) continue;
      for (const first of used) {
        const both = shared(names ?? first.names, word.names);
        if (both.size) return { names: both, word };
      }
    }
    return undefined;
  };

  for (let at = 0; at < tokens.length; at++) {
    const first = tokens[at]!;
    let last = first;
    let match: { names: ReadonlySet<number>; word: Word } | undefined;
    const used = [...first.words];
    for (let next = tokens[at + 1]; joins(last, next); next = tokens[at + 1]) {
      const more = common(match?.names, used, next);
      if (!more) break;
      const isList = text.slice(last.end, next.start).includes(',') && joins(next, tokens[at + 2]);
      if (
        isList &&
        !text.slice(next.end, tokens[at + 2]!.start).includes(',') &&
        common(undefined, [more.word], tokens[at + 2]!)
      )
        break;
      match = more;
      used.push(more.word);
      last = next;
      at++;
    }
    if (!match) {
      singles.push(first);
      if (places.isInAddress(first.start, first.end)) continue;
      const isOrdinary = !first.hasCapital || places.isBehindArticle(first.start);
      for (const word of first.words) word.small += isOrdinary ? 1 : -1;
    } else if (first.hasCapital || last.hasCapital || !used.every(({ folded }) => reader.isOrdinary(folded))) {
      const start = first.hasCapital ? places.startOfName(first.start) : first.start;
      const end = used.some((word) => word.isFamily) ? last.end : places.endOfName(last.end, false);
      found.push({ start, end, name: [...match.names][0]! });
    }
  }

  for (const { start, end, words, hasCapital } of singles) {
    if (!hasCapital) continue;
    const isFamily = words.some((word) => word.isFamily);
    const from = isFamily ? places.startOfName(start) : start;
    const isOrdinary = words.every(({ folded, small }) => small > 0 || reader.isOrdinary(folded));
    if (isOrdinary && from === start && !places.isNameHere(start, end)) continue;
    const isOnlyFamily = isFamily && !words.some(({ folded }) => reader.isFirstName(folded));
    found.push({ start: from, end: places.endOfName(end, isOnlyFamily), name: [...words[0]!.names][0]! });
  }
  return found.map((place) => ({ ...place, ...places.wholeWords(place) }));
}
