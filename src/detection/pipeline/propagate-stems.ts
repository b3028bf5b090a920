import { overlapsAny } from '../../shared/overlaps-any';
import type { PiiLabel } from '../../shared/pii';
import { findStems, type StemPlace } from './find-stems';
import { keyOf, type SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import type { NameText } from './name-text';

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
  nameText: NameText,
  hits: readonly SpanHit[],
  settings: EchoSettings,
  labels: ReadonlySet<PiiLabel>,
): SpanHit[] {
  const {
    text,
    words: { strategy },
  } = nameText;
  const sources = trustedSources(hits, settings, labels).filter((hit) => !isFoundAgain(hit));
  const stems = collectStems(sources, nameText);
  if (stems.size === 0) return [];
  const overlaps = overlapsAny(hits.map(({ span }) => span));
  const isCompany = (stem: string) => stems.get(stem)!.label === 'private_org';
  const companies = [...stems.keys()].filter(isCompany);
  const ordinary = new Set(findStems(nameText, companies, 'small').map(({ stem }) => stem));
  /** Names have a capital. An ordinary word counts only where it is meant as a name, and never as a company's. */
  const isMeant = (place: StemPlace) => {
    if (!strategy.alsoNames.has(place.stem)) return !ordinary.has(place.stem);
    return !isCompany(place.stem) && nameText.isNameHere(place.start, place.end);
  };
  return findStems(nameText, [...stems.keys()], 'other')
    .filter((place) => !overlaps(place.start, place.end) && isMeant(place))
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

/** Names that rules found are looked for in `findAgain`, which tells "der Mensch" from Mr Mensch. */
const isFoundAgain = ({ engineId, span }: SpanHit) =>
  span.label === 'private_person' && ['presidio', 'title-rule'].includes(engineId);

function trustedSources(
  hits: readonly SpanHit[],
  { minSourceConfidence = 0, requireAgreement = true }: EchoSettings,
  labels: ReadonlySet<PiiLabel>,
): SpanHit[] {
  const found = hits.filter(({ engineId, span }) => engineId !== 'echo' && labels.has(span.label));
  const sure = found.filter(({ span }) => span.confidence >= minSourceConfidence);
  if (!requireAgreement) return sure;
  const engines = new Map<number, Set<string>>();
  for (const hit of found) {
    const key = keyOf(hit.span);
    engines.set(key, (engines.get(key) ?? new Set()).add(hit.engineId));
  }
  return sure.filter((hit) => engines.get(keyOf(hit.span))!.size > 1);
}

function collectStems(sources: readonly SpanHit[], nameText: NameText): Map<string, StemOrigin> {
  const { strategy } = nameText.words;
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
    for (const word of wordsOf(hit.span, nameText)) {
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

/**
 * The words that a find can be known by alone: the capitalised ones, where there are any. Of a company it is the first,
 * unless that only says what it is.
 */
function wordsOf({ label, text }: SpanHit['span'], { words: { strategy }, describe }: NameText): string[] {
  const all = strategy.splitComponents(text);
  const words = /\p{Lu}/u.test(text) ? all.filter((word) => !/^\p{Ll}/u.test(word)) : all;
  if (label !== 'private_org') return words;
  return words.slice(0, 1).filter((word) => describe(word).mayBeName);
}
