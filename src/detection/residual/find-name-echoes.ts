/*
 * Finds words that repeat a name already marked as a person, as it was or with another ending, and
 * widens each hit to the name parts beside it. The known spans are cut from the text, split,
 * folded and reduced to stems, and each token's folded form is scored against them. The widening
 * also serves the search for joined names.
 */
import { Endings } from '../endings';
import type { EchoStrategy } from '../profiles/echo-strategy';
import type { Range } from '../ranges';
import type { DescribedWord } from '../vocabulary/describe-word';
import type { TextWords } from '../vocabulary/text-words';
import type { ResidualFind } from './residual-find';

const minStem = 4;
const maxWords = 3;

type Describe = (spelling: string) => DescribedWord;

/** Tells how surely a folded word is one of the names: 0.85 for the name itself, 0.7 for another form of it. */
function echoScore(texts: Iterable<string>, strategy: EchoStrategy, describe: Describe): (norm: string) => number {
  const endings = new Endings(strategy.suffixes);
  const names = [...texts]
    .flatMap(strategy.splitComponents)
    .map((word) => describe(word.replace(/^[^\p{L}]+|[^\p{L}]+$/gu, '')))
    .filter(({ text, mayBeName }) => text.length > 2 && mayBeName);
  const known = new Set(names.map(({ norm }) => norm));
  // A name for which no stem is found stands as its own stem. Short stems and those in
  // `neverNames` are left out, as too many ordinary words would match them.
  const stems = new Set(
    Array.from(known, (norm) => endings.stemsOf(norm, minStem)[0] ?? norm).filter(
      (stem) => stem.length >= minStem && !strategy.neverNames.has(stem),
    ),
  );
  /** Forms have one ending or two. */
  const isForm = (norm: string): boolean => {
    // Reckoned from the full word for both passes: with a `maxExtension` of 3, a word of ten
    // letters gets 7 as its bound, also when a second ending is taken off.
    const shortest = Math.max(minStem, norm.length - strategy.maxExtension);
    const withoutOne = endings.stemsOf(norm, shortest);
    const withoutTwo = withoutOne.flatMap((stem) => endings.stemsOf(stem, shortest));
    return [...withoutOne, ...withoutTwo].some((stem) => stems.has(stem));
  };
  const scores = new Map<string, number>();
  return (norm) => {
    let score = scores.get(norm);
    // Zero is stored as well, hence the test for undefined: a word that is no name is worked out
    // once, too.
    if (score === undefined) scores.set(norm, (score = known.has(norm) ? 0.85 : isForm(norm) ? 0.7 : 0));
    return score;
  };
}

/** The name with the words and the initial beside it that belong to it: "Piotr" of "Piotr Nowak". */
export function widen(words: TextWords, index: number): Range {
  const { tokens } = words;
  let first = index;
  let last = index;
  // Both directions draw on this one allowance, and the left is served first.
  let room = maxWords - 1;
  const goOn = (from: number, step: 1 | -1) => {
    const next = room > 0 ? words.neighbour(from, step) : -1;
    if (!words.mayStandInRun(tokens[next])) return from;
    room--;
    return next;
  };
  for (let next = goOn(first, -1); next !== first; next = goOn(first, -1)) first = next;
  // The initial needs room but uses none up, so a range can hold three words and an initial.
  if (room > 0 && words.isInitialOf(first - 1, first)) first--;
  for (let next = goOn(last, 1); next !== last; next = goOn(last, 1)) last = next;
  return { start: tokens[first]!.start, end: tokens[last]!.end };
}

/** Further places of names that are redacted already, in whatever form. */
export function* findNameEchoes(
  words: TextWords,
  persons: readonly Range[],
  strategy: EchoStrategy,
  describe: Describe,
): Generator<ResidualFind> {
  const texts = new Set(persons.map(({ start, end }) => words.text.slice(start, end)));
  const scoreOf = echoScore(texts, strategy, describe);
  for (const [i, token] of words.tokens.entries()) {
    const { cap, allCaps, norm, isTitle, isRole } = token.word;
    if (!(cap || allCaps) || norm.length < 3 || isTitle || isRole) continue;
    const score = scoreOf(norm);
    if (score && words.isFree(token) && !words.isMonth(token))
      yield { ...widen(words, i), kind: 'name-echo', label: 'private_person', score };
  }
}
