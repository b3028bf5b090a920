/*
 * Yields name-like words that a list or an "and" ties to a known person, by comparing the offsets
 * where known persons start and end with those where a joint starts or ends. Tokens are walked in
 * text order and each find adds its end to the known ends, so a list is followed rightwards, name
 * by name.
 */
import type { Range } from '../ranges';
import { and } from '../vocabulary/and';
import type { TextWords } from '../vocabulary/text-words';
import { widen } from './find-name-echoes';
import type { ResidualFind } from './residual-find';

const blank = '[ \\t\\n\\u00a0\\u202f]';
const joint = `(?:,?${blank}(?:${and}|&)|;)${blank}`;
const andBefore = new RegExp(`${joint}$`, 'u');
const andAfter = new RegExp(`^${joint}`, 'u');
const longestAnd = 8;
const word = "\\p{Lu}[\\p{L}'’.-]*";
/** The rest of a list that ends as in ", Oduya and Tench". */
const restOfList = new RegExp(`^(?:,${blank}${word}(?:${blank}${word}){0,2}){0,20}${joint}\\p{Lu}`, 'u');

/** "Featherstone, Quillan and Oduya": whoever is joined to somebody who is redacted already. */
export function* findJoinedNames(words: TextWords, persons: readonly Range[]): Generator<ResidualFind> {
  const { text, tokens } = words;
  // Nothing is added to the starts later on, so leftwards only a word right beside a given person
  // counts as joined.
  const starts = new Set(persons.map(({ start }) => start));
  const ends = new Set(persons.map(({ end }) => end));
  for (const [i, token] of tokens.entries()) {
    if (!words.mayStandInRun(token)) continue;
    const { start, end } = widen(words, i);
    const before = andBefore.exec(text.slice(Math.max(0, start - longestAnd), start));
    const after = andAfter.exec(text.slice(end, end + longestAnd));
    const isJoined =
      (before && ends.has(start - before[0].length)) ||
      (after && starts.has(end + after[0].length)) ||
      (text[start - 2] === ',' && ends.has(start - 2) && restOfList.test(text.slice(end, end + 500)));
    if (!isJoined || words.isBeforeCompanyForm(end)) continue;
    // In "Present: Quell, Zyrbo and Quurz", with Quell known, Zyrbo passes as part of a list, and
    // its end then lets " and " join Quurz.
    ends.add(end); // the list goes on from here
    const isName = token.word.looksLikeSurname || token.word.isFirstName;
    yield { start, end, kind: 'name-pair', label: 'private_person', score: isName ? 0.7 : 0.5 };
  }
}
