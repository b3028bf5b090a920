import { createHash } from 'node:crypto';
import { type CoveringSpan, scanResidual } from '../../detection/residual/scan-residual';
import { mapPageWindows } from '../../library/review-text';
import { withoutLineMarks } from '../../shared/line-marks';
import type { TextRange } from '../../shared/page-quality';
import type { RedactionMode } from '../../shared/pii';
import type { ResidualCandidate, ResidualScanResult } from '../../shared/review';
import { resolveReviewLanguage } from '../detection/review-language';
import { keepBestOfSections } from './keep-best-of-sections';
import { validateResidualSpans } from './validate-residual-spans';

export interface ResidualRequest {
  readonly projectId: string;
  /** The texts of the project's pages or chapters. */
  readonly sections: readonly string[];
  /** As the window sent them. */
  readonly spans: unknown;
  /** The project's language, if it has one. */
  readonly language: string | null;
  readonly mode: RedactionMode | null;
  readonly minScore?: number;
  /** What of the text is on show. */
  readonly range?: TextRange;
}

const defaultMinScore = 0.3;
const maxCachedScans = 8;

/** The last scan of each project, the oldest first. */
const residualScanCache = new Map<string, { readonly digest: string; readonly candidates: ResidualCandidate[] }>();

/** Tells whether two scans would answer alike. Whether a span is accepted or pending makes no difference. */
function digestOf(text: string, settings: readonly unknown[], spans: readonly CoveringSpan[]): string {
  const places = spans
    .map(({ start, end, label = '' }) => [start, end, label] as const)
    .sort((a, b) => a[0] - b[0] || a[1] - b[1] || a[2].localeCompare(b[2]));
  const rest = JSON.stringify([...settings, places]);
  return createHash('sha256').update(text).update(rest).digest('hex');
}

/** What a review would leave in clear text although it looks like personal data, and how long the text is. */
export function findResiduals({ projectId, sections, spans, mode, range, ...request }: ResidualRequest): {
  readonly length: number;
  readonly result: ResidualScanResult;
} {
  const { text, startOffsets } = mapPageWindows(sections);
  const { length } = text;
  if (!text.trim()) {
    const result = {
      candidates: [],
      total: 0,
      truncated: false,
      truncatedRanges: [],
      language: request.language || null,
    };
    return { length, result };
  }
  const covering = validateResidualSpans(spans, length);
  const spoken = resolveReviewLanguage(request.language, text) ?? 'en';
  const language = spoken.slice(0, 2).toLowerCase();
  const minScore = request.minScore ?? defaultMinScore;

  const digest = digestOf(text, [language, mode, minScore], covering);
  let scan = residualScanCache.get(projectId);
  if (scan?.digest !== digest) {
    const plain = withoutLineMarks(text);
    const hidden = covering.map(plain.toPlain).filter(({ start, end }) => start < end);
    const found = scanResidual(plain.text, hidden, { language, mode: mode ?? undefined, minScore });
    const candidates = found.map(plain.toMarked).map((find) => ({ ...find, text: text.slice(find.start, find.end) }));
    scan = { digest, candidates };
    residualScanCache.delete(projectId);
    residualScanCache.set(projectId, scan);
    if (residualScanCache.size > maxCachedScans) residualScanCache.delete(residualScanCache.keys().next().value!);
  }

  const inRange = scan.candidates.filter(({ start }) => !range || (start >= range.start && start < range.end));
  const { kept, truncatedRanges } = keepBestOfSections(inRange, length, startOffsets);
  const truncated = truncatedRanges.length > 0;
  return { length, result: { candidates: kept, total: inRange.length, truncated, truncatedRanges, language } };
}
