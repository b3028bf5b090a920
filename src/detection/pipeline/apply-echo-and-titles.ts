import { type EchoStats, runEcho } from './echo';
import type { SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import type { NameText } from './name-text';
import { findTitlePersons, type TitleRuleStats } from './title-persons';

/** What follows from the engines' hits: their other forms, names behind titles, and the other forms of those. */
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
  const titleSettings = { ...settings, minSourceConfidence: 0, boundaryRepair: false };
  const titleEcho = titleHits.length > 0 ? runEcho(text, titleHits, titleSettings).spans : [];
  return { spans: [...echo.spans, ...titleHits, ...titleEcho], echoStats: echo.stats, titleStats: titles.stats };
}
