import { joinBrokenWords } from '../../shared/join-broken-words';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { foldEchoText } from '../profiles/fold-echo-text';
import { firstNamesIn } from '../profiles/names/first-names';
import { shortNamesOf } from '../profiles/names/short-names';
import { isRoleIn } from './describe-word';
import { NameForms } from './name-forms';
import { isParticle } from './particles';
import { offices, titleWordsFor } from './words/title-words';

export const isPatronymic = /(?:[оеії]вич|ьич|[оеії]вн)\p{L}{0,3}$/u;

export interface ReadName {
  /** Folded, in the order in which they stand. */
  readonly words: readonly string[];
  /** Those of them that a family shares. */
  readonly family: ReadonlySet<string>;
  /** What the person is called for short. */
  readonly shortForms: readonly string[];
}

/** What a language knows of the words in names. */
export class NameWords {
  readonly strategy: EchoStrategy;
  readonly #firstNames: NameForms<true>;
  readonly #shortForms: NameForms<readonly string[]>;
  readonly #title: RegExp;

  constructor(strategy: EchoStrategy) {
    this.strategy = strategy;
    this.fold = (text) => foldEchoText(text, strategy);
    this.#firstNames = new NameForms(strategy);
    for (const name of firstNamesIn(strategy.language)) this.#firstNames.add(this.fold(name), true);
    this.#shortForms = new NameForms(strategy);
    for (const [name = '', ...shortForms] of shortNamesOf(strategy.language))
      this.#shortForms.add(this.fold(name), shortForms.map(this.fold));
    this.#title = new RegExp(`^(?:${[...titleWordsFor(strategy.language), ...offices].join('|')})$`, 'u');
  }

  readonly fold: (text: string) => string;

  /** Whether people are called so by their first name, in any of its forms. */
  readonly isFirstName = (word: string): boolean =>
    word.includes('-') ? word.split('-').every(this.isFirstName) : this.#firstNames.has(this.fold(word));

  /** Whether a word tells what somebody is, such as "Tenant", "Frau" or "świadek". */
  readonly isRole = (word: string): boolean =>
    this.#title.test(word) || // "p." is a title, "P." is an initial
    (!word.endsWith('.') && (this.#title.test(word.toLowerCase()) || this.#isRoleAlone(this.fold(word))));

  /** "Tom Lord": what people are called by as well tells no role. */
  readonly #isRoleAlone = (folded: string): boolean =>
    isRoleIn(this.strategy.language, folded) && !this.strategy.alsoNames.has(folded);

  /** Whether a word of a name is an ordinary word as well. */
  readonly isOrdinary = (folded: string): boolean => {
    const { alsoNames, deriveStem } = this.strategy;
    return alsoNames.has(folded) || alsoNames.has(deriveStem(folded) ?? folded);
  };

  /** Whether two forms of a family name are those of a man and of a woman: "Kowalskim", "Kowalska". */
  readonly differInGender = (one: string, other: string): boolean => {
    let stem = 0;
    while (stem < one.length && one[stem] === other[stem]) stem++;
    for (; stem > 2; stem--) {
      const [a, b] = [one.slice(stem), other.slice(stem)];
      const { genders = [] } = this.strategy;
      if (genders.some(([men, women]) => (men.has(a) && women.has(b)) || (women.has(a) && men.has(b)))) return true;
    }
    return false;
  };

  /** The words that a name can be known by: no titles before it, no initials, no particles. */
  readName(name: string): ReadName {
    const { cjkScan, splitComponents, derivePersonPrefixStems } = this.strategy;
    if (cjkScan) {
      const parts = splitComponents(name);
      const words = new Set([...parts, ...parts.flatMap((part) => derivePersonPrefixStems?.(part) ?? [])]);
      return { words: [...words], family: words, shortForms: [] };
    }
    const written = joinBrokenWords(name).match(/\p{L}[\p{L}\p{M}]+/gu) ?? [];
    while (written.length > 1 && this.isRole(written[0]!)) written.shift();
    const words = [...new Set(written.filter((word) => !isParticle.test(word)).map(this.fold))].filter(
      (word) => !this.strategy.neverNames.has(word),
    );
    // "Copyright Ada Brandt": what stands before the first name of a whole name is none of it.
    const given = new Set(words.filter((word) => this.isFirstName(word) || isPatronymic.test(word)));
    const first = words.findIndex((word) => given.has(word) && this.isFirstName(word));
    if (first > 0 && words.slice(first + 1).some((word) => !given.has(word))) words.splice(0, first);
    const beforeComma = this.fold(/^[^,]+(?=,)/.exec(name)?.[0] ?? '');
    const others = words.filter((word) => (beforeComma ? beforeComma.includes(word) : !given.has(word)));
    const isClear = words.length === 1 || (others.length > 0 && others.length < words.length);
    const family = new Set(isClear ? others : words.slice(-1));
    const shortForms = words.filter((word) => !family.has(word)).flatMap((word) => this.#shortForms.get(word).flat());
    return { words, family, shortForms };
  }
}

const known = new WeakMap<EchoStrategy, NameWords>();

export function nameWordsOf(strategy: EchoStrategy): NameWords {
  const words = known.get(strategy) ?? new NameWords(strategy);
  known.set(strategy, words);
  return words;
}
