import { createHash } from 'node:crypto';
import type { Shell } from '../../desktop/shell';
import type { Database } from '../../library/database';
import { isRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';
import type { TextRange } from '../../shared/page-quality';
import { checkRateLimit, rateLimits } from '../../shared/rate-limits';
import type { ResidualCandidate, ResidualScanResult } from '../../shared/review';
import { assertProjectId } from '../check-request';
import { resolveReviewLanguage } from '../detection/review-language';
import { readReviewMask } from '../review-spans';
import { findReviewState } from '../review-state';
import { loadReviewText, mapPageWindows } from '../review-text';
import { keepBestOfSections } from './keep-best-of-sections';
import type { ResidualScan } from './residual-scanner';
import { type CoveringSpan, validateResidualSpans } from './validate-residual-spans';

const defaultMinScore = 0.3;
const maxCachedScans = 8;

function assertOptions(minScore: unknown, range: unknown): void {
  if (minScore !== undefined && !(typeof minScore === 'number' && minScore >= 0 && minScore <= 1))
    throw new Error('review:residual: minScore must be a number in [0, 1]');
  const isRange = ({ start, end }: Record<string, unknown>) =>
    Number.isInteger(start) && Number.isInteger(end) && (start as number) >= 0 && (start as number) < (end as number);
  if (range !== undefined && !(isRecord(range) && isRange(range)))
    throw new Error('review:residual: range must have whole numbers with 0 <= start < end');
}

/** Tells whether two scans would answer alike. Whether a span is accepted or pending makes no difference. */
function digestOf(text: string, settings: readonly unknown[], spans: readonly CoveringSpan[]): string {
  const places = spans
    .map(({ start, end, label = '' }) => [start, end, label] as const)
    .sort((a, b) => a[0] - b[0] || a[1] - b[1] || a[2].localeCompare(b[2]));
  return createHash('sha256')
    .update(text)
    .update(JSON.stringify([...settings, places]))
    .digest('hex');
}

/** Answers what a review would leave in clear text although it looks like personal data. */
export function registerResidualHandler(shell: Shell, getDb: () => Database, scan: ResidualScan): void {
  /** The last scan of each project, the oldest first. */
  const residualScanCache = new Map<
    string,
    { readonly digest: string; readonly candidates: readonly ResidualCandidate[] }
  >();

  shell.handle('review:residual', async (_, payload): Promise<ResidualScanResult> => {
    if (!checkRateLimit('review:residual', rateLimits.residualScan))
      throw new Error('review:residual: too many requests, try again in a moment');
    const { projectId, spans, minScore, range } = payload ?? {};
    assertProjectId(projectId, 'review:residual');
    assertOptions(minScore, range);

    const db = getDb();
    const project = findReviewState(db, projectId);
    if (!project) throw new Error('review:residual: project not found');
    const { text, sections } = loadReviewText(db, projectId);
    if (!text.trim())
      return { candidates: [], total: 0, truncated: false, truncatedRanges: [], language: project.language || null };

    const covering = validateResidualSpans(spans ?? readReviewMask(db, projectId), text.length);
    const spoken = project.language || resolveReviewLanguage(null, text).language;
    const language = (spoken ?? 'en').slice(0, 2).toLowerCase();
    const mode = project.mode ?? undefined;
    const options = { language, mode, minScore: minScore ?? defaultMinScore };

    const digest = digestOf(text, [language, mode ?? null, options.minScore], covering);
    let cached = residualScanCache.get(projectId);
    if (cached?.digest !== digest) {
      cached = { digest, candidates: await scan({ text, spans: covering, ...options }) };
      residualScanCache.delete(projectId);
      residualScanCache.set(projectId, cached);
      if (residualScanCache.size > maxCachedScans) residualScanCache.delete(residualScanCache.keys().next().value!);
    }

    const isInRange = ({ start }: TextRange) => !range || (start >= range.start && start < range.end);
    const inRange = cached.candidates.filter(isInRange);
    const { kept, truncatedRanges } = keepBestOfSections(
      inRange,
      text.length,
      () => mapPageWindows(sections).startOffsets,
    );
    logEvent('review.residual', {
      project: projectId,
      length: text.length,
      candidates: inRange.length,
      kept: kept.length,
    });
    return {
      candidates: kept,
      total: inRange.length,
      truncated: truncatedRanges.length > 0,
      truncatedRanges,
      language,
    };
  });
}
