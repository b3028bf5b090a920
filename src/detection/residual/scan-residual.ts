import type { PiiLabel, RedactionMode } from '../../shared/pii';
import type { ResidualCandidate } from '../../shared/review';
import { plainSigns } from '../engines/plain-text';
import { unwrapLines } from '../engines/unwrap-lines';
import type { EchoStrategy } from '../profiles/echo-strategy';
import { ensureStrategiesLoaded, getEchoStrategy } from '../profiles/registry';
import type { Range } from '../ranges';
import { CoverageMap } from '../vocabulary/coverage-map';
import { withoutCapitals } from '../vocabulary/lexicon';
import { findNamePairResiduals } from './find-name-residuals';
import { findStructuredResiduals } from './find-structured-residuals';
import type { ResidualFind } from './residual-find';

/** What will be redacted. */
export interface CoveringSpan extends Range {
  readonly label?: PiiLabel;
}

export interface ResidualScanOptions {
  /** Two letters. */
  readonly language?: string;
  /** Leaves out what is less sure, 0 to 1. */
  readonly minScore?: number;
  readonly mode?: RedactionMode;
  /** The most candidates to answer. The best remain. */
  readonly cap?: number;
}

/** Await it once before the first scan. */
export const ensureResidualScanReady = (): Promise<void> => ensureStrategiesLoaded();

function strategyFor(language: string): EchoStrategy {
  try {
    return getEchoStrategy(language);
  } catch {
    throw new Error(
      'scanResidual: echo strategies are not loaded. Call `await ensureResidualScanReady()` once before scanning.',
    );
  }
}

/**
 * Finds what still looks like personal data outside the given spans, which are all that will be redacted. The
 * candidates come in text order and never overlap a span or each other.
 */
export function scanResidual(
  text: string,
  spans: readonly CoveringSpan[],
  { language = 'en', minScore = 0, mode, cap }: ResidualScanOptions = {},
): ResidualCandidate[] {
  const strategy = strategyFor(language);
  const coverage = new CoverageMap(text.length);
  for (const { start, end } of spans) coverage.mark(start, end);

  const candidates: ResidualCandidate[] = [];
  const emit = ({ start, end, kind, label, score: rawScore }: ResidualFind) => {
    if (start >= end || coverage.covered(start, end)) return;
    const score = Math.min(1, Math.max(0, Math.round(rawScore * 100) / 100));
    if (score < minScore) return;
    candidates.push({ start, end, text: text.slice(start, end), kind, score, label });
    coverage.mark(start, end);
  };
  for (const find of findStructuredResiduals(plainSigns(text), language)) emit(find);
  if (!withoutCapitals.has(language)) {
    // A name may go on behind a line break that only wraps a paragraph.
    const persons = spans.filter(({ label }) => label === 'private_person');
    const search = { text: unwrapLines(text), persons, coverage, language, mode, strategy };
    for (const find of findNamePairResiduals(search)) emit(find);
  }

  const best =
    cap !== undefined && candidates.length > cap
      ? candidates.sort((a, b) => b.score - a.score || a.start - b.start).slice(0, cap)
      : candidates;
  return best.sort((a, b) => a.start - b.start);
}
