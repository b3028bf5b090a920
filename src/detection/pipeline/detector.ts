/*
 * Turns a text into one with numbered placeholders, and back. detect picks engines, runs them side
 * by side, filters their labels, hands the finds to joinFinds for one list of spans, numbers these
 * and derives the redacted text and the summary from them. Calls of detect share engines and
 * settings but no results. buildPlaceholderMap and unmap are static, so an answer can be restored
 * without a detector.
 */
import { applyRedaction } from '../../shared/apply-redaction';
import { primarySubtag } from '../../shared/language-codes';
import type { DetectedSpan, EngineId, PiiLabel, RedactionMode } from '../../shared/pii';
import { assignPlaceholders } from '../../shared/placeholder-numbering';
import { findPlaceholderTokens, replaceTokenMatches } from '../../shared/placeholder-tokens';
import type { EngineRunInfo } from '../../shared/review';
import { loadNameScripts } from '../engines/name-scripts/scripts';
import type { PiiEngine } from '../engines/pii-engine';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { countBy } from './count-by';
import type { EchoStats } from './echo';
import { joinFinds } from './join-finds';
import { defaultEchoSettings, type EchoSettings, type EngineLanguages, enginesToSkip } from './mode-presets';
import type { TitleRuleStats } from './title-persons';

interface DetectorOptions {
  /**
   * Labels to keep per engine; an engine without an entry keeps all of its finds, one with an
   * empty set loses them all.
   */
  readonly labelRouting?: ReadonlyMap<EngineId, ReadonlySet<PiiLabel>>;
  readonly echo?: EchoSettings;
  readonly engineLanguages?: EngineLanguages;
}

interface DetectionSummary {
  readonly spanCount: number;
  readonly byLabel: Readonly<Record<string, number>>;
  /**
   * Absent, like titlePersons, when no engine was ready and the searches did not run.
   */
  readonly echoed?: EchoStats;
  readonly titlePersons?: TitleRuleStats;
  readonly engines: EngineRunInfo;
}

interface DetectorOutput {
  readonly redactedText: string;
  readonly detectedSpans: readonly DetectedSpan[];
  readonly summary: DetectionSummary;
}

/** Runs engines over a text and makes of their finds one list of numbered spans that do not overlap. */
export class PiiDetector {
  readonly #engines: readonly PiiEngine[];
  readonly #labelRouting: DetectorOptions['labelRouting'];
  readonly #echoConfig: EchoSettings;
  readonly #engineLanguages: EngineLanguages | undefined;

  constructor(engines: readonly PiiEngine[], { labelRouting, echo, engineLanguages }: DetectorOptions = {}) {
    this.#engines = engines;
    this.#labelRouting = labelRouting;
    this.#echoConfig = echo ?? defaultEchoSettings;
    this.#engineLanguages = engineLanguages;
  }

  /** Loads all engines and the language rules. Fails when one of them does. */
  async load(onProgress?: (engine: EngineId, percent: number) => void): Promise<void> {
    await Promise.all([
      ensureStrategiesLoaded(),
      ...this.#engines.map((engine) => engine.load?.((percent) => onProgress?.(engine.id, percent))),
    ]);
  }

  /** Fails when an engine fails: a partial result would look like a clean one. Engines that are not ready are told. */
  async detect(
    text: string,
    options: {
      readonly language?: string;
      readonly otherLanguages?: readonly string[];
      readonly mode?: RedactionMode;
      readonly engines?: readonly EngineId[];
    } = {},
  ): Promise<DetectorOutput> {
    const candidates = this.#engines.filter(({ id }) => !options.engines || options.engines.includes(id));
    const ids = candidates.map(({ id }) => id);
    // Skipped engines leave the list before readiness is checked, so they count neither as
    // requested nor as failed. With zef, opf and presidio chosen, opf skipped and presidio not
    // ready, requested is zef and presidio, ready is zef and failed is presidio.
    const skipped = enginesToSkip(ids, this.#engineLanguages, options.language);
    const requested = candidates.filter(({ id }) => !skipped.includes(id));
    const ready = requested.filter((engine) => engine.isReady());
    const engines: EngineRunInfo = {
      requested: requested.map(({ id }) => id),
      ready: ready.map(({ id }) => id),
      failed: requested.filter((engine) => !ready.includes(engine)).map(({ id }) => id),
      ...(skipped.length > 0 && { skipped }),
    };
    // The text comes back unchanged here; an empty engines.ready tells this apart from a text in
    // which nothing was found.
    if (ready.length === 0) {
      return { redactedText: text, detectedSpans: [], summary: { spanCount: 0, byLabel: {}, engines } };
    }

    const { language, otherLanguages = [], mode } = options;
    const found = await Promise.all(
      ready.map(async (engine) => {
        const kept = this.#labelRouting?.get(engine.id);
        const spans = await engine.detect(text, { language, otherLanguages, mode });
        return spans.filter(({ label }) => !kept || kept.has(label)).map((span) => ({ span, engineId: engine.id }));
      }),
    );
    // Only the rules fall back to English; the engines were given language as it came, even
    // undefined. The main language is reduced to its primary subtag, pl-PL to pl, while
    // otherLanguages are passed on as they are.
    const languages = [primarySubtag(language) ?? 'en', ...otherLanguages] as const;
    // joinFinds is synchronous and cannot wait for rules or name scripts itself, so both are
    // loaded first.
    await Promise.all([ensureStrategiesLoaded(), loadNameScripts(languages)]);
    const { spans, echoStats, titleStats } = joinFinds(text, found.flat(), languages, mode, this.#echoConfig);
    const detectedSpans = assignPlaceholders(spans);
    return {
      // Built on reading, and anew at each reading, so a caller that wants just the spans does not
      // pay for it.
      get redactedText() {
        return applyRedaction(text, detectedSpans);
      },
      detectedSpans,
      summary: {
        spanCount: detectedSpans.length,
        byLabel: countBy(detectedSpans.map(({ label }) => label)),
        echoed: echoStats,
        titlePersons: titleStats,
        engines,
      },
    };
  }

  /** What each placeholder of an output stands for: the value as it was found directly, where there is one. */
  static buildPlaceholderMap({ detectedSpans }: Pick<DetectorOutput, 'detectedSpans'>): Map<string, string> {
    const found = detectedSpans.filter(({ propagatedFrom }) => propagatedFrom === undefined);
    const values = new Map<string, string>();
    // Direct finds go first and the first value per placeholder wins. The full list follows so
    // that a placeholder with echoed spans alone still gets a value: Nowakiem echoed and Nowak
    // found give Nowak, Nowakiem alone gives Nowakiem.
    for (const { placeholder, text } of [...found, ...detectedSpans]) {
      if (!values.has(placeholder)) values.set(placeholder, text);
    }
    return values;
  }

  /** Puts the values back in place of their placeholders. "narrow" also recognises rewritten ones. */
  static unmap(
    text: string,
    values: ReadonlyMap<string, string>,
    { mode }: { readonly mode?: 'exact' | 'narrow' } = {},
  ): string {
    return replaceTokenMatches(text, findPlaceholderTokens(text, values, mode).matches, values);
  }
}
