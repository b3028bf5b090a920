/*
 * Adds hits for other forms of what the engines found. runEcho first lengthens hits that stop
 * short of a word's ending, then searches for stems with the hits and the lengthened copies as
 * input, and last joins neighbouring names. The engines' own hits are read, but neither changed
 * nor returned.
 */
import { overlapsAny } from '../../shared/overlaps-any';
import type { PiiLabel } from '../../shared/pii';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { foldEchoText } from '../profiles/fold-echo-text';
import { DEFAULT_ECHO_LABELS } from '../profiles/registry';
import type { SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import type { NameText } from './name-text';
import { propagateStems } from './propagate-stems';

export interface EchoStats {
  /** Finds that were lengthened to the end of their word. */
  readonly boundary: number;
  /** Further places where a found name stands. */
  readonly propagated: number;
}

/** Looks for what the engines found in its other forms: "Kowalski" makes "Kowalskiego" a find. Returns new hits only. */
export function runEcho(
  nameText: NameText,
  hits: readonly SpanHit[],
  settings: EchoSettings,
): { spans: SpanHit[]; stats: EchoStats } {
  if (!settings.enabled) return { spans: [], stats: { boundary: 0, propagated: 0 } };
  const {
    text,
    words: { strategy },
  } = nameText;
  const labels = new Set(settings.echoLabels ?? DEFAULT_ECHO_LABELS);
  const repaired = settings.boundaryRepair === false ? [] : repairBoundaries(text, hits, strategy, labels);
  const propagated = propagateStems(nameText, [...hits, ...repaired], settings, labels);
  // Counted before the join, so two propagated names that become one span still count as two.
  return {
    spans: mergeEchoPersons([...repaired, ...propagated], text),
    stats: { boundary: repaired.length, propagated: propagated.length },
  };
}

/** Longer copies of the hits that stop before an ending of their word. */
function repairBoundaries(
  text: string,
  hits: readonly SpanHit[],
  strategy: EchoStrategy,
  labels: ReadonlySet<PiiLabel>,
): SpanHit[] {
  if (strategy.maxExtension === 0) return [];
  // Capitals are refused, so Nowak in "NowakPESEL" is not lengthened.
  const extension = new RegExp(`(?:(?![A-ZŁÓŚĆŻŹŃĄĘ])[\\p{L}\\p{M}]){1,${strategy.maxExtension}}`, 'uy');
  const overlaps = overlapsAny(hits.map(({ span }) => span));
  return hits.flatMap(({ span }) => {
    if (!labels.has(span.label)) return [];
    // The pattern is sticky and shared by all hits: it matches exactly at lastIndex, which must be
    // set before each exec.
    extension.lastIndex = span.end;
    const letters = extension.exec(text)?.[0];
    if (!letters) return [];
    const found = foldEchoText(text.slice(span.start, span.end), strategy);
    const suffixes = strategy.deriveSuffixVariants?.(found) ?? strategy.suffixes;
    const end = span.end + letters.length;
    // With Nowak in "Nowakami" the letters are "ami" and the end moves from 5 to 8. The range
    // checked against the hits starts at the old end, so the hit does not collide with itself.
    if (!suffixes.has(foldEchoText(letters, strategy)) || overlaps(span.end, end)) return [];
    const { start, label, confidence } = span;
    return [{ span: { start, end, text: text.slice(start, end), label, confidence }, engineId: 'echo' }];
  });
}

/** Joins names with nothing but blanks or hyphens between them into one. */
export function mergeEchoPersons(hits: readonly SpanHit[], text: string): SpanHit[] {
  const merged: SpanHit[] = [];
  for (const hit of [...hits].sort((a, b) => a.span.start - b.span.start)) {
    const last = merged.at(-1);
    // The gap must hold at least one character: touching hits, or overlapping ones, for which
    // slice gives an empty text, stay apart.
    const joins =
      last !== undefined &&
      [last, hit].every(({ span, engineId }) => engineId === 'echo' && span.label === 'private_person') &&
      /^[\s-]+$/.test(text.slice(last.span.end, hit.span.start));
    if (!joins) {
      merged.push(hit);
      continue;
    }
    const { start, label, confidence } = last.span;
    const { end } = hit.span;
    const span = {
      start,
      end,
      text: text.slice(start, end),
      label,
      confidence: Math.min(confidence, hit.span.confidence),
    };
    // The joined span takes the last place, so a chain can go on: Jan and Maria join first, then
    // "Jan Maria" and Nowak.
    merged[merged.length - 1] = { span, engineId: 'echo' };
  }
  return merged;
}
