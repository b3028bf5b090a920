/*
 * Builds the tests that tell what a folded word may be: a title, a role, an organisation word, a
 * listed word, a surname or a first name. Word lists become sets of whole words and of beginnings,
 * while names are also tried with their endings taken off. The lists are folded with the same
 * function that must have folded the words asked about, or nothing would match.
 */
import type { RedactionMode } from '../../shared/pii';
import { roleWordsFor } from '../pipeline/words/role-words';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { firstNames } from './first-names';
import { residualLexiconFor, surnameEndingsFor } from './residual-lexicon';

type Fold = (word: string) => string;
type Test = (norm: string) => boolean;

/** How many letters may follow the beginning that a star stands behind. */
const maxEnding = 4;

function matcherOf(words: ReadonlySet<string>, fold: Fold): Test {
  const whole = new Set<string>();
  const beginnings = new Set<string>();
  for (const word of words) (word.endsWith('*') ? beginnings : whole).add(fold(word.replace('*', '')));
  return (norm) => {
    if (whole.has(norm)) return true;
    // Tries the whole word first, then up to four letters less: a word of eight letters is cut
    // down to four, so "abcd*" covers it, but not one of nine.
    for (let length = norm.length; length >= Math.max(1, norm.length - maxEnding); length--)
      if (beginnings.has(norm.slice(0, length))) return true;
    return false;
  };
}

/** Folded endings of names, the longest first. */
export const foldedSuffixes = ({ suffixes }: EchoStrategy, fold: Fold): readonly string[] =>
  [...new Set(Array.from(suffixes, fold))].filter(Boolean).sort((a, b) => b.length - a.length);

function surnameTest(language: string, strategy: EchoStrategy, fold: Fold): Test {
  const endings = Array.from(surnameEndingsFor(language), fold);
  // Without endings no stem could pass either, so the suffixes need not be prepared.
  if (endings.length === 0) return () => false;
  const suffixes = foldedSuffixes(strategy, fold);
  // At least two letters must stand before the ending, so the ending by itself is no surname.
  const endsLikeOne: Test = (norm) => endings.some((end) => norm.length > end.length + 1 && norm.endsWith(end));
  return (norm) =>
    endsLikeOne(norm) ||
    suffixes.some((suffix) => {
      if (norm.length < suffix.length + 3 || !norm.endsWith(suffix)) return false;
      const stem = norm.slice(0, -suffix.length);
      // An ending may have swallowed the last vowel. Were "iego" a suffix and "ski" a surname
      // ending, "kowalskiego" would leave "kowalsk", which passes once the "i" is back.
      return endsLikeOne(stem) || endsLikeOne(`${stem}i`) || endsLikeOne(`${stem}a`);
    });
}

function firstNameTest(strategy: EchoStrategy, fold: Fold): Test {
  // Folded once when the test is made, as the list spans many languages and the test runs word by
  // word.
  const names = new Set(Array.from(firstNames, fold));
  const suffixes = foldedSuffixes(strategy, fold);
  return (norm) =>
    names.has(norm) ||
    suffixes.some((suffix) => {
      if (norm.length < suffix.length + 3 || !norm.endsWith(suffix)) return false;
      const stem = norm.slice(0, -suffix.length);
      // The "a" is put back for names that lose it before an ending: "anny" cut to "ann" is also
      // tried as "anna".
      return names.has(stem) || names.has(`${stem}a`);
    });
}

/** What the word lists of a language say of a folded word. */
export interface WordTests {
  readonly isTitle: Test;
  readonly isRole: Test;
  readonly isOrg: Test;
  /** True for a word of any list. */
  readonly isListed: Test;
  readonly looksLikeSurname: Test;
  /** True for a first name in any form. */
  readonly isFirstName: Test;
}

export function createWordTests(
  language: string,
  mode: RedactionMode | undefined,
  strategy: EchoStrategy,
  fold: Fold,
): WordTests {
  const lexicon = residualLexiconFor(language);
  const isTitle = matcherOf(lexicon.titles, fold);
  const isRole = matcherOf(lexicon.roles, fold);
  const isOrg = matcherOf(lexicon.org, fold);
  const isCommon = matcherOf(lexicon.common, fold);
  const roleWords = roleWordsFor(language, mode);
  return {
    isTitle,
    isRole,
    isOrg,
    // The surname and first name tests have no part in this, so a word can be listed and look like
    // a name at once.
    isListed: (norm) => !!roleWords?.has(norm) || isCommon(norm) || isTitle(norm) || isRole(norm) || isOrg(norm),
    looksLikeSurname: surnameTest(language, strategy, fold),
    isFirstName: firstNameTest(strategy, fold),
  };
}
