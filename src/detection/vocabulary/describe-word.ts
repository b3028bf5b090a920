import type { RedactionMode } from '../../shared/pii';
import { Endings } from '../endings';
import { foldEchoText } from '../profiles/fold-echo-text';
import { firstNamesIn } from '../profiles/names/first-names';
import { surnamesIn } from '../profiles/names/surnames';
import { getEchoStrategy } from '../profiles/registry';
import { endingsFor, lexiconFor } from './lexicon';
import { possibleFirstNames } from './possible-first-names';
import { products } from './products';
import { roleWordsFor } from './words/role-words';

type Fold = (text: string) => string;
type Test = (norm: string) => boolean;

/** How many letters may follow the beginning that a star stands behind. */
const maxEnding = 4;

function listTest(words: ReadonlySet<string>, fold: Fold): Test {
  const whole = new Set<string>();
  const beginnings = new Set<string>();
  for (const word of words) (word.endsWith('*') ? beginnings : whole).add(fold(word.replace('*', '')));
  return (norm) => {
    if (whole.has(norm)) return true;
    for (let length = norm.length; length >= Math.max(1, norm.length - maxEnding); length--)
      if (beginnings.has(norm.slice(0, length))) return true;
    return false;
  };
}

/** A test that also holds for what passes once an ending is taken off, or one of the vowels stands in its place. */
const inAnyForm =
  (passes: Test, suffixes: Endings, vowels: readonly string[]): Test =>
  (norm) =>
    passes(norm) ||
    suffixes.stemsOf(norm, 3).some((stem) => passes(stem) || vowels.some((vowel) => passes(stem + vowel)));

const prefixes = "M[a']?c|D[aeiu]|L[aeio]|V[ao]n|Fitz|Te[nr]|San|St|El|Al";
/** "PolicyKit", "APIs", but "McDonald", "IJsbrand" */
const isProgram = new RegExp(`^(?!(?:${prefixes})\\p{Lu})\\p{L}*\\p{Ll}\\p{Lu}|^(?!IJ)\\p{Lu}{2,}\\p{Ll}`, 'u');

/** Whether the form of a capitalised word tells that it is nobody: "Web-based", "PolicyKit", "Linux-PAM". */
function isThing(word: string, isFirstName: Test): boolean {
  const [part = ''] = word.split('-');
  if (/^\p{Lu}{2,}-\p{Ll}{1,3}$/u.test(word)) return true; // "SID-em"
  if (isFirstName(part)) return false; // "Jean-loup"
  return isProgram.test(word) || /-\p{Ll}{4}/u.test(word) || products.has(part);
}

/** Among German nouns only names are written so: "Szabó", "Yıldız", "El-Sayed", "O'Brien". */
export const isNoGermanNoun = /[áíóúýčćđěğıłńňőřśşšťůűźżžŠŚŞČĆŁŽŻ]|^(?:(?:El|Al)-|[OD]['’])\p{Lu}\p{Ll}/u;

/** What a language tells of words. */
interface WordTests {
  readonly fold: Fold;
  readonly isTitle: Test;
  readonly isRole: Test;
  readonly isParty: Test;
  readonly isOrg: Test;
  readonly isArticle: Test;
  readonly isNoun: Test;
  /** For the folded word and for the word as it is written. */
  readonly isOrdinary: (norm: string, text: string) => boolean;
  readonly isFirstName: Test;
  /** For the folded word and for the word as it is written. */
  readonly looksLikeSurname: (norm: string, text: string) => boolean;
  /** For the folded word and for the word as it is written. */
  readonly isSurname: (norm: string, text: string) => boolean;
}

/** What is known of a word wherever it stands. Most words are asked little, so nothing is looked up before, and all once. */
export class DescribedWord {
  readonly text: string;
  /** Folded, as all words are compared. */
  readonly norm: string;
  readonly startsSmall: boolean;
  readonly startsCapital: boolean;
  /** "Anna": the first letter is a capital, and some other one is small. */
  readonly cap: boolean;
  /** "ANNA": three letters at least, all capitals. */
  readonly allCaps: boolean;
  readonly #tests: WordTests;
  readonly #known: Partial<Record<keyof WordTests, boolean>> = {};
  #mayBeName: boolean | undefined;

  constructor(text: string, tests: WordTests) {
    this.text = text;
    this.norm = tests.fold(text);
    this.startsSmall = /^\p{Ll}/u.test(text);
    this.startsCapital = /^\p{Lu}/u.test(text);
    this.cap = /^\P{L}*\p{Lu}.*\p{Ll}/su.test(text);
    this.allCaps = /^\P{L}*(?:\p{Lu}\P{L}*){3,}$/u.test(text);
    this.#tests = tests;
  }

  #passes(test: Exclude<keyof WordTests, 'fold'>): boolean {
    this.#known[test] ??= this.#tests[test](this.norm, this.text);
    return this.#known[test];
  }

  get isTitle(): boolean {
    return this.#passes('isTitle');
  }
  get isRole(): boolean {
    return this.isParty || this.#passes('isRole');
  }
  /** A role that nobody is called by. */
  get isParty(): boolean {
    return this.#passes('isParty');
  }
  get isOrg(): boolean {
    return this.#passes('isOrg');
  }
  /** "das", in a language where it tells a noun from a name. */
  get isArticle(): boolean {
    return this.#passes('isArticle');
  }
  /** It ends like a noun, in a language that gives each of them a capital. */
  get isNoun(): boolean {
    return this.#passes('isNoun');
  }
  /** Capitalised, and in no list of words that nobody is called by. */
  get mayBeName(): boolean {
    this.#mayBeName ??=
      (this.cap || this.allCaps) &&
      !(this.isTitle || this.isRole || this.isOrg || this.isNoun || this.#passes('isOrdinary'));
    return this.#mayBeName;
  }
  /** A first name in any form. */
  get isFirstName(): boolean {
    return this.mayBeName && this.#passes('isFirstName');
  }
  get looksLikeSurname(): boolean {
    return this.mayBeName && this.#passes('looksLikeSurname');
  }
  /** It is in the list of surnames that mean nothing else. */
  get isSurname(): boolean {
    return this.mayBeName && this.mayBeSurname;
  }
  /** It is in the list of surnames, and perhaps an ordinary word too. */
  get mayBeSurname(): boolean {
    return this.#passes('isSurname');
  }
}

export type DescribeWord = (text: string) => DescribedWord;

const known = new Map<string, WordTests>();

function testsOf(language: string): WordTests {
  const tests = known.get(language) ?? testsFor(language);
  known.set(language, tests);
  return tests;
}

/** Whether a folded word tells what somebody is: "tenant", "frau". */
export function isRoleIn(language: string, norm: string): boolean {
  const { isTitle, isParty, isRole } = testsOf(language);
  return isTitle(norm) || isParty(norm) || isRole(norm);
}

/**
 * What describes the words of a language. In some modes more words are known as roles. It remembers them, so keep it no
 * longer than the text.
 */
export function wordDescriber(language: string, mode?: RedactionMode): DescribeWord {
  const tests = testsOf(language);
  const roleWords = roleWordsFor(language, mode);
  const inMode = roleWords
    ? { ...tests, isOrdinary: (norm: string, text: string) => roleWords.has(norm) || tests.isOrdinary(norm, text) }
    : tests;
  const words = new Map<string, DescribedWord>();
  return (text) => {
    let word = words.get(text);
    if (!word) words.set(text, (word = new DescribedWord(text, inMode)));
    return word;
  };
}

function testsFor(language: string): WordTests {
  const strategy = getEchoStrategy(language);
  const { articles, neverNames, deriveStem, strictSuffixes } = strategy;
  const fold = (text: string) => foldEchoText(text, strategy);
  const suffixes = new Endings(strategy.suffixes);
  const lexicon = lexiconFor(language);
  const isRole = listTest(lexicon.roles, fold);
  const names = new Set(Array.from([...possibleFirstNames, ...firstNamesIn(language)], fold));
  const { surnameEndings, roleEndings = [], nounEndings = [] } = endingsFor(language);
  const spelt = new Set(surnamesIn(language));
  const listed = new Set(Array.from(spelt, fold));
  for (const word of strategy.alsoNames) listed.delete(word);
  const endings = new Endings(Array.from(surnameEndings, fold));
  const vowels = strictSuffixes ? [] : ['i', 'a'];
  const soundsLikeSurname = inAnyForm(
    (norm) => listed.has(norm) || endings.stemsOf(norm, 2).length > 0,
    suffixes,
    vowels,
  );
  const endsIn = (endings: Iterable<string>): Test => {
    const folded = new Endings(Array.from(endings, fold));
    return (norm) => folded.stemsOf(norm).length > 0 && !listed.has(norm) && !names.has(norm);
  };
  const endsLikeRole = endsIn(roleEndings);
  const isFirstName = inAnyForm(
    (norm) => names.has(norm) || (norm.includes('-') && norm.split('-').every((part) => names.has(part))),
    strictSuffixes ? new Endings([]) : suffixes,
    vowels,
  );

  const isForeignName = (text: string) => !!articles && isNoGermanNoun.test(text);
  const isCommon = listTest(lexicon.common, fold);
  return {
    fold,
    isTitle: listTest(lexicon.titles, fold),
    isRole: (norm) => isRole(norm) || endsLikeRole(norm),
    isParty: listTest(lexicon.parties, fold),
    isOrg: listTest(lexicon.org, fold),
    isArticle: (norm) => articles?.has(norm) ?? false,
    isNoun: endsIn(nounEndings),
    isOrdinary: (norm, text) =>
      isThing(text, (part) => names.has(fold(part))) ||
      isCommon(norm) ||
      neverNames.has(norm) ||
      neverNames.has(deriveStem(text) ?? ''),
    isFirstName,
    looksLikeSurname: (norm, text) => soundsLikeSurname(norm) || isForeignName(text),
    isSurname: (norm, text) =>
      isForeignName(text) || (listed.has(norm) && !(articles && /[äöü]/.test(text) && !spelt.has(text))), // "Bücher" is no Bucher
  };
}
