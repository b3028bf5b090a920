import type { Range } from '../ranges';
import { isNoGermanNoun } from '../vocabulary/describe-word';
import { isMonthAt } from '../vocabulary/is-month';
import { NameForms } from '../vocabulary/name-forms';
import type { NameWords } from '../vocabulary/name-words';
import { particle } from '../vocabulary/particles';
import type { NameText } from './name-text';

/** A place of a name that is known already, and which of the names it is. */
interface NamePlace extends Range {
  readonly name: number;
}

/** One word of one name or of several. */
interface Word {
  readonly folded: string;
  /** Whether it is a short form in one of its cases, which takes no other endings. */
  readonly isShort: boolean;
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

function wordsOf(names: readonly string[], nameText: NameText): Word[] {
  const words = new Map<string, Word>();
  for (const [name, text] of names.entries()) {
    const read = nameText.readName(text);
    const add = (folded: string, isShort: boolean) => {
      const key = `${folded}${isShort}`;
      const word = words.get(key) ?? { folded, isShort, names: new Set(), isFamily: false, small: 0 };
      words.set(key, word);
      word.names.add(name);
      word.isFamily ||= read.family.has(folded);
    };
    for (const folded of read.words) add(folded, false);
    for (const folded of read.shortForms) add(folded, true);
  }
  return [...words.values()];
}

/** Every word of the text that is a form of one of the words. */
function findTokens(text: NameText, reader: NameWords, words: readonly Word[]): Token[] {
  const forms = new NameForms<Word>(reader.strategy);
  const shortForms = new Map<string, Word>();
  const beginnings: string[] = []; // "Marek", "Marka"
  for (const word of words) {
    const { folded, isShort } = word;
    if (isShort) shortForms.set(folded, word);
    const stems = isShort ? reader.strategy.nameStems(folded) : forms.add(folded, word);
    for (const stem of stems) if (stem.startsWith(folded.slice(0, 2))) beginnings.push(stem);
  }
  const tokens: Token[] = [];
  for (const { start, end } of text.wordsLike(beginnings)) {
    const folded = text.folded.slice(start, end);
    const short = shortForms.get(folded);
    const found = short ? [...forms.get(folded), short] : forms.get(folded);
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

/** Words that stand together and are one name, or a word that stands alone: then `names` is undefined. */
interface Group extends Range {
  readonly first: Token;
  readonly words: readonly Word[];
  readonly names: ReadonlySet<number> | undefined;
}

function shared(a: ReadonlySet<number>, b: ReadonlySet<number>): ReadonlySet<number> {
  const [few, many] = a.size < b.size ? [a, b] : [b, a];
  return new Set([...few].filter((name) => many.has(name)));
}

/** A further word of the same names, if the token is one. */
function findNextWord(token: Token, { words, names }: Pick<Group, 'words' | 'names'>) {
  for (const word of token.words.filter((each) => !words.includes(each)))
    for (const known of words) {
      const both = shared(names ?? known.names, word.names);
      if (both.size) return { word, names: both };
    }
  return undefined;
}

/** Whether what stands between two words of a name is none of it: "Brandts Vater Xaver Brandt". */
const hasOtherWords = (gap: string, reader: NameWords) =>
  (gap.match(/\p{Lu}[\p{L}\p{M}]{2,}/gu) ?? []).some((word) =>
    reader.strategy.articles ? !reader.isFirstName(word) : reader.isRole(word),
  );

function groupTokens(text: string, tokens: readonly Token[], reader: NameWords): Group[] {
  /** What stands between a token and the next one, if it may stand inside a name. */
  const gapBehind = (at: number): string | undefined => {
    const [end, start] = [tokens[at]!.end, tokens[at + 1]?.start ?? Number.POSITIVE_INFINITY];
    const gap = start - end < 40 ? text.slice(end, start) : '';
    return insideName.test(gap) && !hasOtherWords(gap, reader) ? gap : undefined;
  };
  /** "Kowalski, Anna Kowalska": a comma binds less than a blank. */
  const belongsToNext = (at: number, word: Word) =>
    gapBehind(at)?.includes(',') === false && findNextWord(tokens[at + 1]!, { words: [word], names: undefined });

  const groups: Group[] = [];
  for (let at = 0; at < tokens.length; at++) {
    const first = tokens[at]!;
    let group: Group = { first, start: first.start, end: first.end, words: first.words, names: undefined };
    for (let gap = gapBehind(at); gap !== undefined; gap = gapBehind(at)) {
      const next = tokens[at + 1]!;
      const found = findNextWord(next, group);
      if (!found || (gap.includes(',') && belongsToNext(at + 1, found.word))) break;
      group = { ...group, end: next.end, words: [...group.words, found.word], names: found.names };
      at++;
    }
    groups.push(group);
  }
  return groups;
}

/** "Le Quellec", "De Biasio" */
const familyWithParticle = new RegExp(`(?<!\\p{L})(?=\\p{Lu})(?:${particle}[ \\t]){1,3}\\p{Lu}[\\p{L}\\p{M}]+`, 'gu');

/** Finds the new places of people's names, in all forms that the language gives them. */
export function findNamesAgain(
  nameText: NameText,
  names: readonly string[],
  isNew: (place: Range) => boolean = () => true,
): NamePlace[] {
  const reader = nameText.words;
  const words = wordsOf(names, nameText);
  if (words.length === 0) return [];
  const groups = groupTokens(nameText.text, findTokens(nameText, reader, words), reader);
  const withParticle = new Set(names.flatMap((name) => name.match(familyWithParticle) ?? []).map(reader.fold));
  /** "der Koch", but not "die Bajramović" */
  const isNoun = (start: number, end: number) =>
    nameText.isBehindArticle(start) && !isNoGermanNoun.test(nameText.text.slice(start, end));
  const isMonth = ({ start, end, names }: Group) => !names && isMonthAt(nameText.text, start, end);
  for (const { start, end, first, names } of groups) {
    if (names || nameText.isInAddress(start, end)) continue;
    const isOrdinary = !first.hasCapital || isNoun(start, end);
    for (const word of first.words) word.small += isOrdinary ? 1 : -1;
  }

  return groups
    .filter((group) => isNew(group) && !isMonth(group))
    .flatMap(({ start, end, first, words, names }) => {
      const hasFamily = words.some((word) => word.isFamily);
      const particles = nameText.particlesBefore(start);
      const isWithParticle = withParticle.has(reader.fold(particles + nameText.text.slice(start, first.end)));
      const begin = isWithParticle ? start - particles.length : start;
      const from = first.hasCapital && (names || hasFamily) ? Math.min(begin, nameText.startOfName(start)) : start;
      if (names) {
        if (!first.hasCapital && words.every(({ folded }) => reader.isOrdinary(folded))) return [];
        const to = hasFamily ? end : nameText.endOfName(end, false);
        return [{ ...nameText.wholeWords({ start: from, end: to }), name: [...names][0]! }];
      }
      const isOrdinary = words.every(({ folded, small }) => small > 0 || reader.isOrdinary(folded));
      if (!first.hasCapital || (isOrdinary && from === start && !nameText.isNameHere(start, end))) return [];
      const isOnlyFamily = hasFamily && !words.some(({ folded }) => reader.isFirstName(folded));
      const to = nameText.endOfName(end, isOnlyFamily);
      return [{ ...nameText.wholeWords({ start: from, end: to }), name: [...words[0]!.names][0]! }];
    });
}
