/*
 * Runs two searches in a fixed order: first the echo on the engines' hits, then the title rule,
 * which gets those hits and the echo's spans as occupied places. It returns the new spans alone,
 * echo before titles, so the caller must combine them with the hits.
 */
import { type EchoStats, runEcho } from './echo';
import type { SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import type { NameText } from './name-text';
import { findTitlePersons, type TitleRuleStats } from './title-persons';

/** What follows from the engines' hits: their other forms, and names behind titles. `findAgain` looks for those. */
export function applyEchoAndTitles(
  text: NameText,
  hits: readonly SpanHit[],
  settings: EchoSettings,
  language: string,
): { spans: SpanHit[]; echoStats: EchoStats; titleStats: TitleRuleStats } {
  const echo = runEcho(text, hits, settings);
  const occupied = [...hits, ...echo.spans].map(({ span }) => span);
  const titles = findTitlePersons(text, occupied, language);
  const titleHits = titles.spans.map((span) => ({ span, engineId: 'title-rule' }));
  return { spans: [...echo.spans, ...titleHits], echoStats: echo.stats, titleStats: titles.stats };
}
