import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { DescribedWord } from '../../vocabulary/describe-word';
import type { NameWords } from '../../vocabulary/name-words';
import { isParticle } from '../../vocabulary/particles';
import { possibleFirstNames } from '../../vocabulary/possible-first-names';
import type { TextWords } from '../../vocabulary/text-words';
import { firstNameEnding, hasCapital, type KnownNames, longestName, restOfLine } from './known-names';

const mostParticles = 2;

/** "Callum P. said", "Callum P said", "Callum P 14:05" */
const behindInitial = /^(?:[.,):]|['’]s| [\p{Ll}\d(]|[ \t]*\n|$)/u;

/** Russian lists have no letters that look like initials, as "Stawka A." does. */
const cyrillic = /^\p{Script=Cyrillic}/u;

/** "Amparo C. L." */
const secondInitial = /^\. ?\p{Lu}\.(?!\p{L})/u;

/** "Zapsala", "Написал" */
const pastTense = /(?:l[aio]?|ł[aioy]?|л[аои]?)$/u;

/** Capitalised words in a row that nobody has found yet. */
export interface Row {
  readonly words: readonly DescribedWord[];
  /** Indexes of tokens. Initials stand at the beginning. */
  readonly first: number;
  readonly last: number;
  /** Or a "De", as in "De Biasio", which tells a name as surely. */
  readonly hasInitial: boolean;
  /** "Callum R.": then `last` is the initial. */
  readonly endsInInitial: boolean;
}

/** Reads the rows of capitalised words that may be names. */
export class RowReader {
  readonly #known: KnownNames;
  readonly #words: TextWords;
  readonly #strategy: EchoStrategy;
  readonly #nameWords: NameWords;

  constructor(known: KnownNames) {
    this.#known = known;
    this.#words = known.words;
    this.#strategy = known.strategy;
    this.#nameWords = known.nameWords;
  }

  *rows(): Generator<Row> {
    const { tokens } = this.#words;
    for (let at = 0; at < tokens.length; at++) {
      if (!this.#isPart(at) || this.#isOpener(at)) continue;
      let first = at;
      while (at - first < mostParticles && this.#isParticleOf(first - 1, at)) first--;
      const begin = first;
      while (this.#words.isInitialOf(first - 1, first) && !this.#isTitle(first - 1)) first--;
      first = this.#startOfInitials(first);
      const words = [tokens[at]!.word];
      for (let next = this.#next(at); next > 0 && !this.#beginsName(next, words); next = this.#next(at)) {
        words.push(tokens[next]!.word);
        at = next;
      }
      const endsInInitial = first === begin && this.#isSurnameInitial(at + 1, words); // "J. Reed T. Hale" are two
      if (endsInInitial)
        at += secondInitial.test(this.#words.text.slice(tokens[at + 1]!.end, tokens[at + 1]!.end + 5)) ? 2 : 1;
      const hasInitial =
        first < begin ||
        (words.length === 1 &&
          /^[DV]\p{Ll}/u.test(tokens[begin]!.word.text) &&
          !this.#known.isGerman &&
          words[0] !== tokens[begin]!.word);
      yield { words, first, last: at, hasInitial, endsInInitial };
    }
  }

  /** "Ergotherapie Arslan Yildirim", "Akte Lindner": a German noun and the name behind it stand in one row. So do "Firma Begoña Ruiz". */
  #beginsName(index: number, before: readonly DescribedWord[]): boolean {
    if (before.length > longestName) return false;
    const token = this.#words.tokens[index]!;
    const hasPlainStart = this.#known.isRomance || this.#strategy.language === 'nl';
    if (hasPlainStart && before.length === 1 && this.#words.startsSentence(index - 1))
      return (
        this.#known.isKnownFirstName(token) &&
        !before.some((word) => word.isFirstName || word.looksLikeSurname || word.allCaps) // "PETIT Marie"
      );
    if (!this.#known.isGerman || before.some((word) => word.isFirstName || firstNameEnding.test(word.text)))
      return false;
    const next = this.#next(index);
    return next > 0
      ? token.word.isFirstName && !this.#words.tokens[next]!.word.isFirstName
      : (token.word.isSurname || this.#known.isKnownFirstName(token)) &&
          !before.some((word) => word.looksLikeSurname) &&
          !this.#known.isListItem(index - before.length, index);
  }

  #isSurnameInitial(index: number, [first, ...others]: readonly DescribedWord[]): boolean {
    const { tokens, text } = this.#words;
    const initial = tokens[index];
    return (
      (others.length === 0 || (others.length < 3 && this.#known.isRomance)) &&
      (first!.cap || first!.isFirstName) &&
      (first!.isFirstName ||
        (first!.looksLikeSurname && cyrillic.test(first!.text)) ||
        this.#known.isKnownFirstName(tokens[index - 1])) &&
      initial?.word.text.length === 1 &&
      hasCapital(initial) &&
      behindInitial.test(text.slice(initial.end, initial.end + 3)) &&
      this.#words.areSpaced(tokens[index - 1], initial)
    );
  }

  /** Where the bare initials before a name begin: "Mr A Popescu", "Signature: R J Colquhoun". */
  #startOfInitials(name: number): number {
    const { tokens, text } = this.#words;
    const isInitial = (at: number) =>
      tokens[at]?.word.text.length === 1 &&
      !/\d/.test(text[tokens[at]!.start - 1] ?? '') &&
      hasCapital(tokens[at]) &&
      tokens[at]!.end + 1 === tokens[at + 1]?.start;
    let first = name;
    while (isInitial(first - 1)) first--;
    const initial = tokens[first]!;
    const { word } = tokens[name]!;
    const before = text.slice(Math.max(0, initial.start - 3), initial.start);
    const hasTitle = tokens[first - 1]?.word.isTitle && /\p{L}\.? $/u.test(before);
    return hasTitle || ((word.isSurname || name - first > 1) && /^$|\n|[:/] $| {2}$|\t$/.test(before)) ? first : name;
  }

  /** "Ask Daniel", "Zadzwoniła Anna Lis" */
  #isOpener(index: number): boolean {
    const { word } = this.#words.tokens[index]!;
    return (
      (!!this.#strategy.openers?.has(word.norm) || this.#isVerbBeforeName(index)) &&
      this.#words.startsSentence(index) &&
      !this.#isSurnameInCapitals(index)
    );
  }

  /** Slavic sentences begin with a verb as often as with a name. In a list, "Duda Jan" is whole. */
  #isVerbBeforeName(index: number): boolean {
    const { tokens, text } = this.#words;
    const { word } = tokens[index]!;
    const name = tokens[index + 1];
    return (
      !this.#strategy.strictSuffixes &&
      !word.isFirstName &&
      !word.looksLikeSurname &&
      !!name &&
      this.#words.areSpaced(tokens[index], name) &&
      (this.#nameWords.isFirstName(name.word.text)
        ? !(this.#words.startsLine(index) && restOfLine.test(text.slice(name.end, name.end + 9)))
        : name.word.isSurname && pastTense.test(word.text))
    );
  }

  /** "Sophie MERCIER", "MERCIER Sophie", and on a line of its own "Wivine MBOKOLO" too */
  #isNameWithCapitals(one: number, other: number): boolean {
    const { tokens, text } = this.#words;
    const [first, last] = [tokens[one]!, tokens[other]!];
    if (this.#known.isGerman) return false;
    if (first.word.allCaps) return last.word.isFirstName;
    const isAlone = this.#words.startsLine(one) && restOfLine.test(text.slice(last.end, last.end + 9));
    return isAlone || first.word.isFirstName;
  }

  /** The "Le" of "Mme Le Quellec", but not that of "Le Concorde" */
  #isParticleOf(index: number, name: number): boolean {
    const { tokens } = this.#words;
    const [particle, { word }] = [tokens[index], tokens[name]!];
    return (
      hasCapital(particle) &&
      isParticle.test(particle!.word.text) &&
      !word.isFirstName &&
      this.#words.areSpaced(particle, tokens[index + 1]) &&
      !this.#words.startsSentence(index)
    );
  }

  /** "M." is no initial in French, but for "J.-M." */
  #isTitle(index: number): boolean {
    const { start, word } = this.#words.tokens[index]!;
    return this.#words.text[start - 1] !== '-' && this.#nameWords.isRole(`${word.text}.`);
  }

  /** A first name also counts when it stands somewhere in small letters, as user names do, but not in "UID_MAX". */
  #isPart(index: number): boolean {
    const { text, tokens } = this.#words;
    const token = tokens[index];
    if (token?.word.allCaps && (text[token.start - 1] === '_' || text[token.end] === '_')) return false;
    if (this.#words.isNameLike(token) && (this.#known.isKnownFirstName(token) || this.#words.mayStandInRun(token)))
      return true;
    return this.#isSurnameInCapitals(index);
  }

  /** "PETIT Marie": an ordinary word in capitals, with a first name behind it. */
  #isSurnameInCapitals(index: number): boolean {
    const [word, firstName] = [this.#words.tokens[index]!, this.#words.tokens[index + 1]];
    return (
      word.word.allCaps &&
      this.#strategy.alsoNames.has(word.word.norm) &&
      this.#words.isFree(word) &&
      !!firstName?.word.cap &&
      this.#words.areSpaced(word, firstName) &&
      this.#known.isKnownFirstName(firstName)
    );
  }

  /** The index of the word that goes on with the name, behind particles and initials; -1 when the name ends. */
  #next(at: number): number {
    const { tokens } = this.#words;
    if (this.#isOwner(tokens[at]!.word.text)) return -1;
    // "Anna do Krakowa", "Ali da Veli"
    if (!this.#strategy.strictSuffixes && /^d[ao]$/.test(tokens[at + 1]?.word.text ?? '')) return -1;
    let next = this.#words.neighbour(at, 1);
    if (this.#words.isInitialOf(next, next + 1)) {
      if (!tokens[at]!.word.isFirstName) return -1; // "Written by M. Kubiak"
      next++;
    }
    const token = tokens[next];
    if (!token) return -1;
    if (token.word.allCaps !== tokens[at]!.word.allCaps && !this.#isNameWithCapitals(at, next)) return -1;
    // "Peter Long", "Frau Sabine Richter": behind a first name an ordinary word is a surname too.
    const isSurname =
      (this.#known.isKnownFirstName(tokens[at]) || this.#known.isListedSurname(tokens[at])) &&
      ((token.word.cap && (this.#strategy.alsoNames.has(token.word.norm) || token.word.looksLikeSurname)) ||
        this.#known.isListedSurname(token)) &&
      this.#words.isFree(token) &&
      this.#words.text[token.end] !== ':';
    return isSurname || this.#isPart(next) ? next : -1;
  }

  /** "Emils Jacke": behind a German first name with an "s" stands what is his. */
  #isOwner(word: string): boolean {
    return (
      this.#known.isGerman &&
      word.endsWith('s') &&
      !possibleFirstNames.has(word) &&
      possibleFirstNames.has(word.slice(0, -1))
    );
  }
}
