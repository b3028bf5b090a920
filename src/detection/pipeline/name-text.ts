import { signTable } from '../../shared/sign-table';
import { beginsLike } from '../begins-like';
import { nameScriptOf } from '../engines/name-scripts/scripts';
import { unwrapLines } from '../engines/unwrap-lines';
import { getEchoStrategy } from '../profiles/registry';
import type { Range } from '../ranges';
import { startsSentence } from '../sentence-start';
import { type DescribeWord, wordDescriber } from '../vocabulary/describe-word';
import { type NameWords, nameWordsOf, type ReadName } from '../vocabulary/name-words';
import { particle } from '../vocabulary/particles';
import type { Gender } from '../vocabulary/possible-first-names';
import { genderOfTitle, isTitleAnywhere } from '../vocabulary/words/title-words';

const blank = '[ \\t\\u00a0\\u202f]';
const reach = 60;

const capitalWord = "\\p{Lu}[\\p{L}\\p{M}]*(?:['’-]\\p{L}[\\p{L}\\p{M}]*)*";
const wordBefore = new RegExp(`(?<![\\p{L}\\p{M}\\p{N}_@.-])(${capitalWord})${blank}{1,3}$`, 'u');
const initials = [
  `(?:\\p{Lu}\\p{Ll}?\\.[ -]?){1,3}${blank}{0,2}`, // "J. Reed", "Ch.-L. Reed"
  '(?<=\\p{Ll} |\\| ?)[B-HJ-Z] ', // "told J Reed", but not "Then I"
  '(?<=\\p{Lu}{3} )[BCDFGHJLMNPRT] ', // "PETER J REED"
  '(?:[A-Z] ){2,3}', // "P J Reed"
].join('|');
const initialsBefore = new RegExp(`(?<![\\p{L}\\p{M}\\p{N}])(?:${initials})$`, 'u');
const initialsBehind = new RegExp(`^${blank}(?:\\p{Lu}\\.${blank}?){1,2}(?<!${blank})(?!${blank}*\\p{Lu}\\p{Ll})`, 'u');
const particlesBefore = new RegExp(`(?<![\\p{L}\\p{M}])(?:${particle}${blank}{1,3}){1,3}$`, 'u');
const wordBehind = new RegExp(`^${blank}{1,3}(${capitalWord})(?![\\p{L}\\p{M}\\p{N}_@-])`, 'u');
const firstNameBehindComma = new RegExp(`^,${blank}{1,3}(\\p{Lu}\\p{Ll}[\\p{L}\\p{M}]*)`, 'u');
const joinedBefore = /(?<![\p{L}\p{M}])(?:\p{Lu}['’]|(?:\p{Lu}[\p{L}\p{M}]*-)+)$/u;
const joinedBehind = /^(?:-\p{Lu}[\p{L}\p{M}]*)+/u;

const letters = signTable(/[\p{L}\p{M}]/u);
const smallLetters = signTable(/\p{Ll}/u);

function bordersOf(text: string): Uint32Array {
  const borders = new Uint32Array(text.length + 1);
  let count = 0;
  for (let at = 0, isInWord = 0; at < text.length; at++) {
    if (letters[text.charCodeAt(at)] === isInWord) continue;
    isInWord = 1 - isInWord;
    borders[count++] = at;
  }
  if (count % 2) borders[count++] = text.length;
  return borders.subarray(0, count);
}

/**
 * A text in which known names are looked for again. Tells by the words around a word whether it is a name there. New names
 * are found in `TextWords`.
 */
export class NameText {
  readonly text: string;
  readonly folded: string;
  /** The text without the line breaks that only wrap a paragraph, in the same length. */
  readonly plain: string;
  readonly words: NameWords;
  readonly describe: DescribeWord;
  /** Where each word begins and ends, in turn. Digits, hyphens and apostrophes end a word. */
  readonly #borders: Uint32Array;
  #smallWords: Set<string> | undefined;
  readonly #names = new Map<string, ReadName>();

  constructor(text: string, language: string) {
    const words = nameWordsOf(getEchoStrategy(language));
    this.text = text;
    this.folded = words.fold(text);
    this.plain = unwrapLines(text);
    this.words = words;
    this.describe = wordDescriber(words.strategy.language);
    this.#borders = bordersOf(text);
  }

  /** Reads each name once, however often it is asked for. */
  readName(name: string): ReadName {
    let read = this.#names.get(name);
    if (!read) this.#names.set(name, (read = this.#readParts(name) ?? this.words.readName(name)));
    return read;
  }

  /** Without capitals, only the lists of a language tell the parts of a name. */
  #readParts(name: string): ReadName | undefined {
    const script = /\p{Lu}|\p{Ll}/u.test(name) ? undefined : nameScriptOf(this.words.strategy.language);
    return script && { words: [...new Set(script.partsOf(name))], family: new Set(), shortForms: [] };
  }

  /** The words that may begin so. The beginnings are folded. */
  wordsLike(beginnings: Iterable<string>): Range[] {
    const mayStandAt = beginsLike(beginnings);
    return this.#wordsWhere((start) => mayStandAt(this.folded, start));
  }

  #wordsWhere(passes: (start: number) => unknown): Range[] {
    const words: Range[] = [];
    for (let at = 0; at < this.#borders.length; at += 2) {
      const start = this.#borders[at]!;
      if (passes(start)) words.push({ start, end: this.#borders[at + 1]! });
    }
    return words;
  }

  /** Whether a word is a part of a mail address, a link, a path or the like. */
  isInAddress(start: number, end: number): boolean {
    const [before = ' ', behind = ' '] = [this.text[start - 1], this.text[end]];
    return (
      '@._/-'.includes(before) || '@_/-'.includes(behind) || (behind === '.' && /\p{L}/u.test(this.text[end + 1] ?? ''))
    );
  }

  /** Whether a word stands somewhere in small letters, and so is an ordinary one. */
  standsSmall(word: string): boolean {
    if (!this.#smallWords) {
      this.#smallWords = new Set();
      for (const { start, end } of this.#wordsWhere((at) => smallLetters[this.text.charCodeAt(at)])) {
        const small = this.text.slice(start, end);
        if (!this.#smallWords.has(small) && !this.isInAddress(start, end)) this.#smallWords.add(small);
      }
    }
    return this.#smallWords.has(word.toLowerCase());
  }

  #before(start: number): string {
    return this.plain.slice(Math.max(0, start - reach), start);
  }

  #behind(end: number): string {
    return this.plain.slice(end, end + reach);
  }

  startsSentence(start: number): boolean {
    return startsSentence(this.plain, start) || /[:;][\s"'„“”«»‘([•*–—-]*$/.test(this.#before(start));
  }

  /** The "van der " before a word. */
  particlesBefore(start: number): string {
    return particlesBefore.exec(this.#before(start))?.[0] ?? '';
  }

  /** Whether the title before a name is a man's or a woman's. "Mr and Mrs" says neither. */
  genderAt(start: number): Gender | undefined {
    const { language } = this.words.strategy;
    const words = this.#before(start).trimEnd().split(/\s+/);
    for (let word = words.pop(); word; word = words.pop()) {
      const gender = genderOfTitle(word, language);
      const [other = '', and = ''] = words.slice(-2);
      if (gender) return /^(?:\p{Ll}{1,3}|&)$/u.test(and) && genderOfTitle(other, language) ? undefined : gender;
      if (!this.words.isRole(word)) return undefined;
    }
    return undefined;
  }

  /** Where a name begins that ends with this family name: "Anna Kowalska", "J. Kowalski", "Wouter van der Berg". */
  startOfName(start: number): number {
    const isSmall = /^\p{L}\p{Ll}/u.test(this.text.slice(start, start + 2));
    let from = start;
    for (let words = 0; words < 3; words++) {
      const next = from - this.particlesBefore(from).length;
      const initials = initialsBefore.exec(this.#before(next))?.[0];
      if (initials && !this.words.isRole(initials.trim())) return next - initials.length;
      const [match, word] = wordBefore.exec(this.#before(next)) ?? [];
      if (!word || !this.#isFirstNameAt(word, next - match!.length)) break;
      if (isSmall && !/\p{Ll}/u.test(word) && !this.words.isFirstName(word)) break; // "DNS Zone"
      from = next - match!.length;
    }
    return from;
  }

  /** Where a name ends that begins with this word: "Kowalska Anna", or "Anna Nowak" where only another Anna is known. */
  endOfName(wordEnd: number, isFamily: boolean): number {
    const end = wordEnd + (joinedBehind.exec(this.#behind(wordEnd))?.[0].length ?? 0);
    const behind = this.#behind(end);
    if (isFamily && initialsBehind.test(behind)) return end + initialsBehind.exec(behind)![0].length;
    const isInCapitals = /\p{Lu}{2}$/u.test(this.text.slice(wordEnd - 2, wordEnd));
    const [listed, firstName] = (isFamily && isInCapitals && firstNameBehindComma.exec(behind)) || [];
    if (firstName && this.words.isFirstName(firstName)) return end + listed!.length;
    const [match, word] = wordBehind.exec(behind) ?? [];
    return word &&
      (this.words.isFirstName(word) || (!isFamily && (isInCapitals || /\p{Ll}/u.test(word)) && this.#mayBeName(word)))
      ? end + match!.length
      : end;
  }

  /** The place with what a hyphen or an apostrophe joins to it: "Nowak-Kowalska", "O'Neill". */
  wholeWords({ start, end }: Range): Range {
    const isJoined = "'’-".includes(this.text[start - 1] ?? ' ');
    return {
      start: start - ((isJoined && joinedBefore.exec(this.#before(start))?.[0].length) || 0),
      end: end + (joinedBehind.exec(this.#behind(end))?.[0].length ?? 0),
    };
  }

  #isFirstNameAt(word: string, start: number): boolean {
    if (this.words.isRole(word)) return false;
    if (this.words.isFirstName(word)) return true;
    const { openers } = this.words.strategy;
    const mayStandHere = !this.startsSentence(start) || (openers && !openers.has(this.words.fold(word)));
    return Boolean(mayStandHere) && this.#mayBeName(word);
  }

  /** A word with a capital that is nothing else as far as we know. */
  #mayBeName(word: string): boolean {
    const { articles, neverNames, alsoNames } = this.words.strategy;
    const folded = this.words.fold(word);
    return (
      !articles &&
      word.length > 2 &&
      !/^I['’]/.test(word) &&
      !neverNames.has(folded) &&
      !alsoNames.has(folded) &&
      !this.words.isRole(word) &&
      !isTitleAnywhere(word) &&
      !this.standsSmall(word)
    );
  }

  /** Whether an ordinary word that somebody is called by is meant as a name here. */
  isNameHere(start: number, end: number): boolean {
    const before = this.#before(start);
    const behind = this.#behind(end);
    if (!/^\p{Lu}/u.test(this.text.slice(start, end))) return false;
    if (/^['’]s(?!\p{L})/u.test(behind)) return true;
    const { articles, peopleDo } = this.words.strategy;
    if (this.startsSentence(start))
      return this.#isOwner(start, end) || (peopleDo?.test(/^ (\p{L}+)/u.exec(behind)?.[1] ?? '') ?? false);
    if (/\d[.,]?[ \u00a0]?$/.test(before) || /^(?:[ \u00a0]?\d|-\p{Ll})/u.test(behind)) return false; // "May 2024", "Long-term"
    if (articles) return !this.isBehindArticle(start);
    const next = wordBehind.exec(behind)?.[1];
    const last = wordBefore.exec(before)?.[1];
    const isInCapitals = !/\p{Ll}/u.test(this.plain.slice(start, end));
    if (isInCapitals && [last, next].some((word) => word && !/\p{Ll}/u.test(word))) return false; // a heading
    return !next && (!last || this.words.isRole(last) || this.startsSentence(start - last.length - 1));
  }

  /** "Richters Auto": without an article, whose owner is told by an "s" is a person. */
  #isOwner(start: number, end: number): boolean {
    const { articles, alsoNames } = this.words.strategy;
    const word = this.folded.slice(start, end);
    return (
      !!articles && word.endsWith('s') && alsoNames.has(word.slice(0, -1)) && /^ \p{Lu}\p{Ll}/u.test(this.#behind(end))
    );
  }

  /** Whether a German noun has an article, with adjectives between them or not: "der zuständige Richter". */
  isBehindArticle(start: number): boolean {
    const { articles } = this.words.strategy;
    const before = this.#before(start);
    if (!articles || /,\s*\p{L}+\s+$/u.test(before)) return false; // "..., den Koch nie las"
    const [gap, ...words] = before.split(/ +/).reverse();
    for (const word of gap ? [] : words.slice(0, 3)) {
      if (articles.has(this.words.fold(/[\p{L}\p{M}]*$/u.exec(word)![0]))) return true;
      if (!/^\p{Ll}+(?:e|e[nrsm])$/u.test(word)) return false; // no adjective
    }
    return false;
  }
}
