/*
 * Adds people to the spans found before, in passes that go from the surest hint to the weakest.
 * The earlier spans come out first, then small names, then rows of words that pass the name test,
 * and last names that only their capital and sentence tell. The passes share one coverage map and
 * one list of where people begin, so their order matters: the last pass measures itself by what
 * the others found.
 */
import { getEchoStrategy } from '../../profiles/registry';
import type { Range } from '../../ranges';
import { CoverageMap } from '../../vocabulary/coverage-map';
import type { DescribedWord, DescribeWord } from '../../vocabulary/describe-word';
import { withoutCapitals } from '../../vocabulary/lexicon';
import { TextWords } from '../../vocabulary/text-words';
import type { EngineSpan } from '../pii-engine';
import { findInSentences } from './find-in-sentences';
import { findSmallNames } from './find-small-names';
import { NameTest } from './is-name';
import { KnownNames } from './known-names';
import { NameSurroundings } from './name-surroundings';
import { withoutOrigin } from './person-name';
import { RowReader } from './read-rows';

const wordsIn = (text: string) => text.match(/[\p{L}\p{M}-]+/gu) ?? [];

/**
 * Finds people by their first names and by who they are said to be: "Olaf Brandt", "our driver Brandt". Yields what was
 * found before as well, but for what is no name in a manual.
 */
export function* findNames(
  text: string,
  found: readonly EngineSpan[],
  language: string,
  describe: DescribeWord,
  inManual: boolean,
): Generator<EngineSpan> {
  if (withoutCapitals.has(language)) return yield* found;
  const coverage = new CoverageMap(text.length);
  // Spans that are dropped below as ordinary words are marked too.
  for (const { start, end } of found) coverage.mark(start, end);
  const strategy = getEchoStrategy(language);
  const words = new TextWords(text, describe, coverage, inManual);
  const isOrdinary = ({ norm, isFirstName }: DescribedWord) =>
    words.standsSmall(norm) && !isFirstName && !strategy.alsoNames.has(norm);
  for (const span of found) {
    // `every` is true of an empty list, so in a manual a person span without any letter is dropped
    // as well.
    const isThing = inManual && span.label === 'private_person' && wordsIn(span.text).map(describe).every(isOrdinary);
    if (!isThing) yield span;
  }
  const people = found.filter(({ label }) => label === 'private_person').map(({ start }) => start);
  const spanAt = ({ start, end: to }: Range): EngineSpan => {
    // Only the length of the shortened name is used, so it must still begin at `start`.
    const end = start + withoutOrigin(text.slice(start, to)).length;
    coverage.mark(start, end);
    people.push(start);
    return { start, end, text: text.slice(start, end), label: 'private_person', confidence: 0.8 };
  };
  for (const name of findSmallNames(words, strategy)) if (!coverage.covered(name.start, name.end)) yield spanAt(name);
  const known = new KnownNames(words, strategy);
  const surroundings = new NameSurroundings(known, found, inManual);
  const test = new NameTest(known, surroundings, inManual);
  for (const row of new RowReader(known).rows()) {
    if (!test.isName(row)) continue;
    const { end } = words.tokens[row.last]!;
    // `test` reads the same surroundings, so this comes before the next row is judged.
    surroundings.noteName(end);
    yield spanAt({ start: words.tokens[row.first]!.start, end });
  }
  if (inManual) return;
  // `people` is copied when this search starts, so names added meanwhile don't raise its limit:
  // two known people allow six more, and a seventh discards them all.
  for (const name of findInSentences(words, strategy, people)) yield spanAt(name);
}
