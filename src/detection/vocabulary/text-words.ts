import { startsSentence } from '../sentence-start';
import type { CoverageMap } from './coverage-map';
import type { DescribeWord } from './describe-word';
import { isMonthAt } from './is-month';
import { isParticle } from './particles';
import { tokenizeWords, type WordToken } from './tokenize-words';

const sentenceEnd = /[\n.:!?]/;
/** More of them set columns apart. */
const blanks = /^[ \t\u00a0\u202f]{1,2}$/;
const maxParticles = 2;
const beforeLine = /[ \t\u00a0\u202f*•–—-]/;
const company =
  /^[ ,]*(?:sp\.|s\.a\.|s\.r\.o\.|spółk|spolk|gmbh|ltd|llc|inc(?!\p{L})|plc|sarl|sas(?!\p{L})|ag(?!\p{L})|a\.s\.|ооо|оао|тов|bv(?!\p{L})|s\.l\.|spa(?!\p{L})|srl(?!\p{L}))/iu;

/** A text in which new names are looked for: its words, and what each place says about the word that stands there. */
export class TextWords {
  readonly text: string;
  readonly tokens: readonly WordToken[];
  readonly #coverage: CoverageMap;
  /** The words that stand somewhere in small letters. */
  readonly #ordinary: ReadonlySet<string>;
  #nouns: ReadonlySet<string> | undefined;

  constructor(text: string, describe: DescribeWord, coverage: CoverageMap, isManual = false) {
    this.text = text;
    this.tokens = tokenizeWords(text, describe);
    this.#coverage = coverage;
    this.#ordinary = this.#findOrdinary(isManual);
  }

  /**
   * The words that stand somewhere in small letters. Whoever begins sentences so writes names so as well: there a word
   * must stand small as often as with a capital elsewhere. The sentences of a manual begin with commands.
   */
  #findOrdinary(isManual: boolean): ReadonlySet<string> {
    const ordinary = new Set<string>();
    const balance = new Map<string, number>();
    let isCareful = true;
    let end = 0;
    for (const token of this.tokens) {
      const { word, start } = token;
      if (start !== end + 1 && sentenceEnd.test(this.text.slice(end, start))) isCareful = isManual || !word.startsSmall;
      end = token.end;
      if (ordinary.has(word.norm)) continue;
      const isSmall = this.isProse(token);
      if (isSmall && isCareful) ordinary.add(word.norm);
      else if (isSmall || word.cap) balance.set(word.norm, (balance.get(word.norm) ?? 0) + (isSmall ? 1 : -1));
    }
    for (const [word, count] of balance) if (count >= 0) ordinary.add(word);
    return ordinary;
  }

  /** A small word of three letters or more that is no part of an address on the net or of program code. */
  isProse({ start, end, word }: WordToken): boolean {
    if (word.norm.length < 3 || !word.startsSmall) return false;
    const before = this.text[start - 1] ?? '';
    const after = this.text[end] ?? '';
    return !(
      /[@_/\d]/.test(before + after) ||
      (before === '.' && /\p{L}/u.test(this.text[start - 2] ?? '')) ||
      (after === '.' && /\p{L}/u.test(this.text[end + 1] ?? ''))
    );
  }

  /** Whether a folded word stands somewhere in small letters, and so is an ordinary one. */
  standsSmall(norm: string): boolean {
    return this.#ordinary.has(norm);
  }

  isFree({ start, end }: WordToken): boolean {
    return !this.#coverage.covered(start, end);
  }

  /** Free, and a word that somebody may be called by. */
  isNameLike(token: WordToken | undefined): token is WordToken {
    return !!token && token.word.mayBeName && token.word.text.length > 1 && this.isFree(token);
  }

  isMonth({ start, end }: WordToken): boolean {
    return isMonthAt(this.text, start, end);
  }

  /** Name-like, and nowhere in the text an ordinary word in small letters. */
  mayStandInRun(token: WordToken | undefined): token is WordToken {
    return this.isNameLike(token) && !this.#ordinary.has(token.word.norm);
  }

  /** True when only blanks stand between two tokens, whichever comes first. */
  areSpaced(a: WordToken | undefined, b: WordToken | undefined): boolean {
    return !!a && !!b && blanks.test(this.text.slice(Math.min(a.end, b.end), Math.max(a.start, b.start)));
  }

  /**
   * The index of the next or previous word of the same name; -1 when the name ends. Small particles stand behind a first
   * name only: "Anna von Stetten", but not "Art von Vertrag". An article is none: "... gab Anna das Geld".
   */
  neighbour(index: number, step: 1 | -1): number {
    let isBehindSmall = false;
    let isBehindArticle = false;
    for (let at = index + step, particles = 0; particles <= maxParticles; at += step, particles++) {
      const token = this.tokens[at];
      if (!token || !this.areSpaced(this.tokens[at - step], token)) return -1;
      if (!isParticle.test(token.word.text)) {
        const first = step > 0 ? this.tokens[index]! : token;
        return isBehindArticle || (isBehindSmall && !first.word.isFirstName && !first.word.isSurname) ? -1 : at;
      }
      isBehindArticle = token.word.isArticle && (particles === 0 || isBehindArticle);
      isBehindSmall ||= token.word.startsSmall;
    }
    return -1;
  }

  /** True for an initial with its dot and the name right behind it: "J. Nowak", "J.-M. Overney". */
  isInitialOf(index: number, nameIndex: number): boolean {
    const initial = this.tokens[index];
    const name = this.tokens[nameIndex];
    return (
      !!initial &&
      !!name &&
      /^(?:\p{Lu}|Ph|Th|Chr?)$/u.test(initial.word.text) &&
      /^\.[ \t\u00a0-]?$/.test(this.text.slice(initial.end, name.start)) &&
      !/(?<!\p{L})\p{Ll}\.$/u.test(this.text.slice(Math.max(0, initial.start - 3), initial.start)) && // "i.V. Krasniqi"
      this.isFree(initial)
    );
  }

  /** True when a company's form follows, which makes a company's name of what stands before it. */
  isBeforeCompanyForm(position: number): boolean {
    return company.test(this.text.slice(position, position + 14));
  }

  /** True when the word before is that of a company or a house: "Kancelaria Nowak", 'Istituto "Aldo Moro"'. */
  isBehindOrgWord(index: number): boolean {
    const before = this.tokens[index - 1];
    if (!before?.word.isOrg || !/^[ \t\u00a0]+["„“«]?$/.test(this.text.slice(before.end, this.tokens[index]!.start)))
      return false;
    return before.word.text.length > 2 || before.word.startsCapital; // "known as Anna"
  }

  /** Capitalised words that stand somewhere behind a word such as "each", and so name things: "each Contributor". */
  nounsBehind(determiner: RegExp): ReadonlySet<string> {
    this.#nouns ??= new Set(
      this.tokens
        .filter(({ word }, at) => word.startsCapital && determiner.test(this.tokens[at - 1]?.word.norm ?? ''))
        .map(({ word }) => word.norm),
    );
    return this.#nouns;
  }

  startsLine(index: number): boolean {
    const { start } = this.tokens[index]!;
    let at = start - 1;
    while (at >= 0 && beforeLine.test(this.text[at]!)) at--;
    return at < 0 || /[\r\n]/.test(this.text[at]!);
  }

  startsSentence(index: number): boolean {
    return startsSentence(this.text, this.tokens[index]!.start);
  }
}
