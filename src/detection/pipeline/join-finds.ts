/*
 * Runs the steps that turn raw hits into the final spans, each working on the result of the one
 * before: derive hits for each language, drop mere parties, separate persons, search for further
 * places, merge, trim and unite. Derivation and the further search run once for each language,
 * while separating and uniting use the main language alone.
 */
import type { RedactionMode } from '../../shared/pii';
import { applyEchoAndTitles } from './apply-echo-and-titles';
import type { EchoStats } from './echo';
import { findAgain } from './find-again';
import { isOnlyParty } from './is-only-party';
import { type MergedSpan, mergeSpanHits, type SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import { NameText } from './name-text';
import { personSeparator } from './separate-persons';
import type { TitleRuleStats } from './title-persons';
import { trimDetectedSpans } from './trim-spans';
import { uniteCompanies } from './unite-companies';
import { unitePersons } from './unite-persons';
import { withBrokenWord } from './with-broken-word';

interface JoinedFinds {
  readonly spans: MergedSpan[];
  readonly echoStats: EchoStats;
  readonly titleStats: TitleRuleStats;
}

/**
 * Makes one list, in text order and without overlaps, of what the engines found and of all that follows from it. The
 * text's main language is the first one.
 */
export function joinFinds(
  text: string,
  found: readonly SpanHit[],
  languages: readonly [main: string, ...others: string[]],
  mode: RedactionMode | undefined,
  echo: EchoSettings,
): JoinedFinds {
  const [language] = languages;
  const texts = languages.map((spoken) => new NameText(text, spoken));
  // Each language starts from the engines' hits only and doesn't see what another language
  // derived.
  const derived = texts.map((nameText, i) => applyEchoAndTitles(nameText, found, echo, languages[i]!));
  // One language that reads a person's text as a mere party is enough to drop the hit, and this
  // happens before findAgain could spread it to other places.
  const isSomebody = ({ span }: SpanHit) =>
    span.label !== 'private_person' || !texts.some((nameText) => isOnlyParty(span.text, nameText));
  const hits = [...found, ...derived.flatMap(({ spans }) => spans)].filter(isSomebody);
  const spans = hits.map(({ span }) => span);
  const separate = personSeparator(spans, texts[0]!.words);
  const separated = hits.flatMap((hit) =>
    separate(hit.span).map((span) => ({ ...hit, span: withBrokenWord(span, text) })),
  );
  const all = [...separated, ...texts.flatMap((nameText) => findAgain(nameText, separated))];
  // The separator runs a second time, on the merged spans. Trimming also gets the unmerged hits.
  const trimmed = trimDetectedSpans(mergeSpanHits(all).flatMap(separate), language, mode, undefined, all);
  const united = uniteCompanies(unitePersons(trimmed, texts[0]!));
  // The statistics are those of the main language; the counts of the others are not added.
  const { echoStats, titleStats } = derived[0]!;
  return { spans: united.sort((a, b) => a.start - b.start), echoStats, titleStats };
}
