import type { PiiLabel } from '../../shared/pii';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { foldEchoText } from './fold-echo-text';
import type { SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import { overlapTest } from './ranges';

/** What further finds of a stem take over from the spans that it came from. */
interface StemOrigin {
  readonly label: PiiLabel;
  readonly confidence: number;
  /** The word it came from. Undefined when several different words share the stem. */
  readonly source: string | undefined;
}

const highestConfidence = 0.6;
const shortestPrefixStem = 2;

/** Finds the further places of the names and addresses that can be trusted, where nothing was found yet. */
export function propagateStems(
  text: string,
  hits: readonly SpanHit[],
  strategy: EchoStrategy,
  settings: EchoSettings,
  labels: ReadonlySet<PiiLabel>,
): SpanHit[] {
  const stems = collectStems(trustedSources(hits, settings, labels), strategy);
  if (stems.size === 0) return [];
  const folded = foldEchoText(text, strategy);
  const overlaps = overlapTest(hits.map(({ span }) => span));
  const places = strategy.cjkScan
    ? placesAnywhere(folded, stems.keys())
    : placesInWords(text, folded, stems.keys(), strategy);
  return places
    .filter(({ start, end }) => !overlaps(start, end))
    .map(({ start, end, stem }) => {
      const { label, confidence, source } = stems.get(stem)!;
      const span = {
        start,
        end,
        text: text.slice(start, end),
        label,
        confidence: Math.min(confidence, highestConfidence),
      };
      return { span: source === undefined ? span : { ...span, propagatedFrom: source }, engineId: 'echo' };
    });
}

function trustedSources(
  hits: readonly SpanHit[],
  { minSourceConfidence = 0, requireAgreement = true }: EchoSettings,
  labels: ReadonlySet<PiiLabel>,
): SpanHit[] {
  const found = hits.filter(({ engineId }) => engineId !== 'echo');
  const engines = new Map<string, Set<string>>();
  const keyOf = ({ span }: SpanHit) => `${span.start}:${span.end}:${span.label}`;
  for (const hit of found) {
    const key = keyOf(hit);
    engines.set(key, (engines.get(key) ?? new Set()).add(hit.engineId));
  }
  return found.filter(
    (hit) =>
      labels.has(hit.span.label) &&
      hit.span.confidence >= minSourceConfidence &&
      (!requireAgreement || engines.get(keyOf(hit))!.size > 1),
  );
}

function collectStems(sources: readonly SpanHit[], strategy: EchoStrategy): Map<string, StemOrigin> {
  const stems = new Map<string, StemOrigin>();
  const add = (stem: string, { span }: SpanHit, source: string) => {
    if (strategy.stoplist.has(stem)) return;
    const known = stems.get(stem);
    stems.set(stem, {
      label: known?.label ?? span.label,
      confidence: Math.max(known?.confidence ?? 0, span.confidence),
      source: known && known.source !== source ? undefined : source,
    });
  };
  for (const hit of sources) {
    for (const word of strategy.splitComponents(hit.span.text)) {
      const stem = strategy.deriveStem(word);
      if (stem && stem.length >= strategy.minStemLength) add(stem, hit, word);
      if (hit.span.label !== 'private_person') continue;
      for (const prefix of strategy.derivePersonPrefixStems?.(word) ?? []) {
        if (prefix.length >= shortestPrefixStem) add(prefix, hit, prefix);
      }
    }
  }
  return stems;
}

interface Place {
  readonly start: number;
  readonly end: number;
  readonly stem: string;
}

/** Tells which stems stand at a place of the folded text, the longest first. As fast for thousands as for one. */
function stemLookup(stems: Iterable<string>): (folded: string, at: number) => string[] {
  const known = new Set(stems);
  const lengths = [...new Set(Array.from(known, (stem) => stem.length))].sort((a, b) => b - a);
  const shortest = lengths.at(-1)!;
  const beginnings = new Set(Array.from(known, (stem) => stem.slice(0, shortest)));
  return (folded, at) =>
    beginnings.has(folded.slice(at, at + shortest))
      ? lengths
          .filter((length) => at + length <= folded.length)
          .map((length) => folded.slice(at, at + length))
          .filter((candidate) => known.has(candidate))
      : [];
}

function placesAnywhere(folded: string, stems: Iterable<string>): Place[] {
  const stemsAt = stemLookup(stems);
  const places: Place[] = [];
  for (let start = 0; start < folded.length; start++) {
    for (const stem of stemsAt(folded, start)) places.push({ start, end: start + stem.length, stem });
  }
  return places;
}

function placesInWords(text: string, folded: string, stems: Iterable<string>, strategy: EchoStrategy): Place[] {
  const { particles, strictSuffixes, suffixes } = strategy;
  const stemsAt = stemLookup(stems);
  const places: Place[] = [];
  let reach = 0;
  for (const { 0: word, index } of folded.matchAll(/[\p{L}\p{M}\p{N}_]+/gu)) {
    if (index < reach) continue;
    const starts = [index];
    for (let length = 1; particles && length < word.length; length++) {
      if (particles.has(word.slice(0, length))) starts.push(index + length);
    }
    const start = starts.find((at) => stemsAt(folded, at).length > 0);
    if (start === undefined) continue;
    const stem = stemsAt(folded, start)[0]!;
    reach = start + stem.length;
    const end = endOfWord(text, start, reach, strictSuffixes);
    const ending = folded.slice(reach, end);
    if (!strictSuffixes || ending === '' || suffixes.has(ending)) places.push({ start, end, stem });
  }
  return places;
}

const longestRest = 100;
const capitalPart = String.raw`-\p{Lu}{1,${longestRest}}(?!\p{L})`;
const smallLetter = String.raw`(?!\p{Lu})[\p{L}\p{M}]`;
const anyLetter = String.raw`[\p{L}\p{M}]`;
const restOfWord = (letter: string, apostrophes: boolean) =>
  new RegExp(
    String.raw`(?:${letter}|${capitalPart}|-\p{L}${apostrophes ? `|['’]${letter}` : ''}){0,${longestRest}}`,
    'uy',
  );
const restPatterns = {
  small: { strict: restOfWord(smallLetter, false), loose: restOfWord(smallLetter, true) },
  capitals: { strict: restOfWord(anyLetter, false), loose: restOfWord(anyLetter, true) },
};
const isInCapitals = /^(?:\P{L}*\p{Lu}){2,}\P{L}*$/u;

/** Where the word ends that begins with a stem. A capital begins the next word, as in "NowakPESEL", unless all are. */
function endOfWord(text: string, start: number, stemEnd: number, strict: boolean): number {
  const { strict: strictRest, loose } =
    restPatterns[isInCapitals.test(text.slice(start, stemEnd)) ? 'capitals' : 'small'];
  const rest = strict ? strictRest : loose;
  rest.lastIndex = stemEnd;
  return stemEnd + rest.exec(text)![0].length;
}
