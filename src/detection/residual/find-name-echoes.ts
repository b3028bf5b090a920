import type { PiiLabel } from '../../shared/pii';
import type { Range } from '../pipeline/ranges';
import type { EchoStrategy } from '../profiles/echo-strategy';
import type { NameText } from './name-text';
import type { ResidualFind } from './residual-find';
import { foldedSuffixes } from './residual-words';
import { isCapital } from './tokenize-residual-words';

export interface NamedSpan extends Range {
  readonly label?: PiiLabel;
}

const minStem = 4;
const maxWords = 3;

/** The words of names that are redacted somewhere, folded, and what their other forms begin with. */
function seedsOf(names: NameText, spans: readonly NamedSpan[], strategy: EchoStrategy, fold: (word: string) => string) {
  const suffixes = foldedSuffixes(strategy, fold);
  const known = new Set<string>();
  const stems = new Set<string>();
  const texts = new Set(
    spans.filter(({ label }) => label === 'private_person').map(({ start, end }) => names.text.slice(start, end)),
  );
  for (const component of [...texts].flatMap(strategy.splitComponents)) {
    const word = component.replace(/^[^\p{L}]+|[^\p{L}]+$/gu, '');
    const norm = fold(word);
    if (word.length < 3 || !isCapital(word[0]!) || known.has(norm)) continue;
    if (names.words.isListed(norm) || strategy.neverNames.has(norm)) continue;
    known.add(norm);
    if (norm.length < minStem) continue;
    const suffix = suffixes.find((end) => norm.endsWith(end) && norm.length - end.length >= minStem) ?? '';
    const stem = norm.slice(0, norm.length - suffix.length);
    if (!strategy.neverNames.has(stem)) stems.add(stem);
  }
  return { known, stems, suffixes: new Set(suffixes) };
}

/** Tells how surely a folded word is one of the names: 0.85 for the name itself, 0.7 for another form of it. */
function echoScore(
  names: NameText,
  spans: readonly NamedSpan[],
  strategy: EchoStrategy,
  fold: (word: string) => string,
) {
  const { known, stems, suffixes } = seedsOf(names, spans, strategy, fold);
  const isEnding = (rest: string, stem: string): boolean => {
    const variants = strategy.deriveSuffixVariants?.(stem);
    const isSuffix = (part: string) => suffixes.has(part) || !!variants?.has(part);
    const cuts = Array.from(rest, (_, at) => at);
    return isSuffix(rest) || cuts.some((at) => isSuffix(rest.slice(0, at)) && isSuffix(rest.slice(at)));
  };
  const isForm = (norm: string): boolean => {
    const shortest = Math.max(minStem, norm.length - strategy.maxExtension);
    for (let length = norm.length - 1; length >= shortest; length--) {
      const stem = norm.slice(0, length);
      if (stems.has(stem) && isEnding(norm.slice(length), stem)) return true;
    }
    return false;
  };
  const scores = new Map<string, number>();
  return (norm: string): number => {
    let score = scores.get(norm);
    if (score === undefined) scores.set(norm, (score = known.has(norm) ? 0.85 : isForm(norm) ? 0.7 : 0));
    return score;
  };
}

/** The name with the words and the initial beside it that belong to it: "Piotr" of "Piotr Nowak". */
function widen(names: NameText, index: number): Range {
  const { tokens } = names;
  let first = index;
  let last = index;
  let room = maxWords - 1;
  const goOn = (from: number, step: 1 | -1) => {
    const next = room > 0 ? names.neighbour(from, step) : -1;
    if (!names.mayStandInRun(tokens[next])) return from;
    room--;
    return next;
  };
  for (let next = goOn(first, -1); next !== first; next = goOn(first, -1)) first = next;
  if (room > 0 && names.isInitialOf(first - 1, first)) first--;
  for (let next = goOn(last, 1); next !== last; next = goOn(last, 1)) last = next;
  return { start: tokens[first]!.start, end: tokens[last]!.end };
}

/** Further places of names that are redacted already, in whatever form. */
export function* findNameEchoes(
  names: NameText,
  spans: readonly NamedSpan[],
  strategy: EchoStrategy,
  fold: (word: string) => string,
): Generator<ResidualFind> {
  const scoreOf = echoScore(names, spans, strategy, fold);
  const { isTitle, isRole } = names.words;
  for (const [i, token] of names.tokens.entries()) {
    const { cap, allCaps, norm } = token.word;
    if (!(cap || allCaps) || norm.length < 3) continue;
    const score = scoreOf(norm);
    if (!score || isRole(norm) || isTitle(norm) || !names.isFree(token)) continue;
    yield { ...widen(names, i), kind: 'name-echo', label: 'private_person', score };
  }
}
