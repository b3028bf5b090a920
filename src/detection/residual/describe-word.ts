import type { RedactionMode } from '../../shared/pii';
import { products } from '../engines/sentence-words';
import { roleWordsFor } from '../pipeline/words/role-words';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { firstNamesIn } from '../profiles/first-names';
import { surnamesIn } from '../profiles/surnames';
import { possibleFirstNames } from './possible-first-names';
import { endingsFor, residualLexiconFor } from './residual-lexicon';

/** What is known of a word wherever it stands. */
export interface ResidualWord {
  readonly text: string;
  /** Folded, as all words are compared. */
  readonly norm: string;
  /** "Anna": the first letter is a capital, and some other one is small. */
  readonly cap: boolean;
  /** "ANNA": three letters at least, all capitals. */
  readonly allCaps: boolean;
  readonly isTitle: boolean;
  readonly isRole: boolean;
  /** A role that nobody is called by. */
  readonly isParty: boolean;
  readonly isOrg: boolean;
  /** "das", in a language where it tells a noun from a name. */
  readonly isArticle: boolean;
  /** It ends like a noun, in a language that gives each of them a capital. */
  readonly isNoun: boolean;
  /** Capitalised, and in no list of words that nobody is called by. */
  readonly mayBeName: boolean;
  /** A first name in any form. */
  readonly isFirstName: boolean;
  readonly looksLikeSurname: boolean;
  /** It is in the list of surnames that mean nothing else. */
  readonly isSurname: boolean;
  /** It is in the list of surnames, and perhaps an ordinary word too. */
  readonly mayBeSurname: boolean;
}

type Fold = (text: string) => string;
type Test = (norm: string) => boolean;

/** Folds a word as the language's names are folded, then in small letters. */
export const residualFold =
  ({ diacriticInsensitive, normChar }: Pick<EchoStrategy, 'diacriticInsensitive' | 'normChar'>): Fold =>
  (word) =>
    (diacriticInsensitive ? Array.from(word, normChar).join('') : word).toLowerCase();

export const isCapital = (letter: string): boolean =>
  letter !== letter.toLowerCase() && letter === letter.toUpperCase();
export const isSmall = (letter: string): boolean => letter !== letter.toUpperCase() && letter === letter.toLowerCase();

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

/** Folded endings of names, the longest first. */
export const foldedSuffixes = ({ suffixes }: EchoStrategy): readonly string[] =>
  [...suffixes].filter(Boolean).sort((a, b) => b.length - a.length);

/** A test that also holds for what passes once an ending is taken off, or an "i" or "a" stands in its place. */
const inAnyForm =
  (passes: Test, suffixes: readonly string[]): Test =>
  (norm) =>
    passes(norm) ||
    suffixes.some((suffix) => {
      if (norm.length < suffix.length + 3 || !norm.endsWith(suffix)) return false;
      const stem = norm.slice(0, -suffix.length);
      return passes(stem) || passes(`${stem}i`) || passes(`${stem}a`);
    });

const prefixes = "M[a']?c|D[aeiu]|L[aeio]|V[ao]n|Fitz|Te[nr]|San|St|El|Al";
/** "PolicyKit", "APIs", but "McDonald", "IJsbrand" */
const isProgram = new RegExp(`^(?!(?:${prefixes})\\p{Lu})\\p{L}*\\p{Ll}\\p{Lu}|^(?!IJ)\\p{Lu}{2,}\\p{Ll}`, 'u');

/** Whether the form of a capitalised word tells that it is nobody: "Web-based", "PolicyKit", "Linux-PAM". */
function isThing(word: string, isFirstName: Test): boolean {
  const [part = ''] = word.split('-');
  if (isFirstName(part)) return false; // "Jean-loup"
  return isProgram.test(word) || /-\p{Ll}{4}/u.test(word) || products.has(part);
}

type DescribeWord = (text: string) => ResidualWord;

const describers = new Map<string, DescribeWord>();

/** What describes the words of a language. In some modes more words are known as roles. */
export function wordDescriber(language: string, mode: RedactionMode | undefined, strategy: EchoStrategy): DescribeWord {
  const key = `${language} ${mode}`;
  const known = describers.get(key) ?? makeDescriber(language, mode, strategy);
  describers.set(key, known);
  return known;
}

function makeDescriber(language: string, mode: RedactionMode | undefined, strategy: EchoStrategy): DescribeWord {
  const { articles, neverNames, deriveStem, strictSuffixes } = strategy;
  const fold = residualFold(strategy);
  const suffixes = foldedSuffixes(strategy);
  const lexicon = residualLexiconFor(language);
  const isTitle = listTest(lexicon.titles, fold);
  const isParty = listTest(lexicon.parties, fold);
  const isOtherRole = listTest(lexicon.roles, fold);
  const isCommon = listTest(lexicon.common, fold);
  const isOrg = listTest(lexicon.org, fold);
  const roleWords = roleWordsFor(language, mode);
  const names = new Set(Array.from([...possibleFirstNames, ...firstNamesIn(language)], fold));
  const { surnameEndings, roleEndings = [], nounEndings = [] } = endingsFor(language);
  const listed = new Set(Array.from(surnamesIn(language), fold));
  for (const word of strategy.alsoNames) listed.delete(word);
  const endings = Array.from(surnameEndings, fold);
  const looksLikeSurname = inAnyForm(
    (norm) => listed.has(norm) || endings.some((end) => norm.length > end.length + 1 && norm.endsWith(end)),
    suffixes,
  );
  const endsIn = (endings: Iterable<string>): Test => {
    const folded = Array.from(endings, fold);
    return (norm) => folded.some((end) => norm.endsWith(end)) && !listed.has(norm) && !names.has(norm);
  };
  const isNoun = endsIn(nounEndings);
  const endsLikeRole = endsIn(roleEndings);
  const isFirstName = inAnyForm(
    (norm) => names.has(norm) || (norm.includes('-') && norm.split('-').every((part) => names.has(part))),
    strictSuffixes ? [] : suffixes,
  );

  return (text) => {
    const [first = '', ...others] = text.replace(/[^\p{L}]/gu, '');
    const norm = fold(text);
    const cap = isCapital(first) && others.some(isSmall);
    const allCaps = others.length > 1 && isCapital(first) && others.every(isCapital);
    const isPartyHere = isParty(norm);
    const meaning = {
      isTitle: isTitle(norm),
      isRole: isPartyHere || isOtherRole(norm) || endsLikeRole(norm),
      isOrg: isOrg(norm),
      isNoun: isNoun(norm),
    };
    const isOrdinary = () =>
      isThing(text, (part) => names.has(fold(part))) ||
      Object.values(meaning).includes(true) ||
      isCommon(norm) ||
      roleWords?.has(norm) ||
      neverNames.has(norm) ||
      neverNames.has(deriveStem(text) ?? '');
    const mayBeName = (cap || allCaps) && !isOrdinary();
    return {
      text,
      norm,
      cap,
      allCaps,
      ...meaning,
      isParty: isPartyHere,
      isArticle: articles?.has(norm) ?? false,
      mayBeName,
      isFirstName: mayBeName && isFirstName(norm),
      looksLikeSurname: mayBeName && looksLikeSurname(norm),
      isSurname: mayBeName && listed.has(norm),
      mayBeSurname: listed.has(norm),
    };
  };
}
