import type { RedactionMode } from '../../shared/pii';
import type { EchoStrategy } from '../profiles/echo-strategy';
import type { Range } from '../ranges';
import type { CoverageMap } from '../vocabulary/coverage-map';
import { wordDescriber } from '../vocabulary/describe-word';
import { TextWords } from '../vocabulary/text-words';
import { findJoinedNames } from './find-joined-names';
import { findNameEchoes } from './find-name-echoes';
import { findCapitalisedRuns, findCapsRuns, findFirstNames, findInitials } from './find-name-forms';
import { findNamesAfterTitles } from './find-names-after-titles';
import type { ResidualFind } from './residual-find';

interface NameSearch {
  readonly text: string;
  /** The names that are redacted: they are looked for in other places. */
  readonly persons: readonly Range[];
  /** Follows the finds: each is marked before the next one is looked for. */
  readonly coverage: CoverageMap;
  readonly language: string;
  readonly mode?: RedactionMode;
  readonly strategy: EchoStrategy;
}

/** Finds people's names that nothing covers yet, the surest signs first. */
export function* findNamePairResiduals({
  text,
  persons,
  coverage,
  language,
  mode,
  strategy,
}: NameSearch): Generator<ResidualFind> {
  const describe = wordDescriber(language, mode);
  /** What a capital says: little in German, where every noun has one. */
  const capitalScore = language === 'de' ? 0.3 : 0.4;
  const words = new TextWords(text, describe, coverage);
  const afterTitles = [...findNamesAfterTitles(words)];
  yield* afterTitles;
  yield* findNameEchoes(words, persons, strategy, describe);
  yield* findInitials(words);
  yield* findJoinedNames(words, [...persons, ...afterTitles]);
  yield* findCapitalisedRuns(words, capitalScore);
  yield* findFirstNames(words, capitalScore + 0.1);
  yield* findCapsRuns(words);
}
