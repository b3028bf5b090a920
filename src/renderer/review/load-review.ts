import { maskFromSpans } from '../../shared/mask-entries';
import type { DetectedSpan } from '../../shared/pii';
import type { FailedEngines, ReviewDocument, ReviewSpan } from '../../shared/review';
import { failureMessage } from '../shell/language/failure-message';
import { i18n } from '../shell/language/i18n';
import type { Review, ReviewPageState } from './review';
import { findUnitAgain, firstUnit } from './spans/review-sources';

/** Spans as the page keeps them: one without a decision is pending. */
export const asUndecided = (
  spans: readonly (DetectedSpan & Partial<Pick<ReviewSpan, 'decision'>>)[],
): readonly ReviewSpan[] => spans.map((span) => ({ ...span, decision: span.decision ?? 'pending' }));

/** False for what the user marked by hand. */
export const isDetected = ({ detectedBy }: Pick<ReviewSpan, 'detectedBy'>): boolean =>
  detectedBy.some((id) => id !== 'manual');

/** What a list of engines that did not load means for the page. */
export const partlyDetected = (engines: FailedEngines | null | undefined): ReviewPageState['detectionDegraded'] =>
  engines?.failed?.length ? { kind: 'partial', failed: engines.failed } : null;

/** Makes the library's spans the page's own, with whatever else changes along with them. */
export function adoptSpans(review: Review, document: ReviewDocument, change: Partial<ReviewPageState>): void {
  const { revision, mode, language } = document;
  const spans = asUndecided(document.spans);
  if (typeof revision === 'number') review.expectedRevision = revision;
  review.feedbackContext = { mode, language, detectedSpans: spans.filter(isDetected), hasDetection: spans.length > 0 };
  review.originMask = maskFromSpans(spans, null);
  review.autosave.markSaved(spans, spans.length > 0);
  review.set({ ...change, spans, mode: mode ?? null, language });
}

/** Reads the whole review. When that fails, the page keeps what it had and says so. */
export async function loadReview(review: Review): Promise<void> {
  const turn = ++review.loads;
  const isLate = () => !review.mounted || turn !== review.loads;
  review.set({ loading: true });
  let document: ReviewDocument;
  try {
    document = await review.bridge.review.load(review.projectId);
  } catch (error) {
    console.error('review:load failed', error);
    if (!isLate()) review.set({ loading: false, loadError: failureMessage(error, 'ocr.error.loadFailed') });
    return;
  }
  if (isLate()) return;
  const { originalText, spans, sources = [] } = document;
  const { selectedUnit, sources: before } = review.state;
  adoptSpans(review, document, {
    loading: false,
    loadError: null,
    title: document.title,
    originalText,
    sources,
    missingPages: document.missingPages,
    selectedUnit: findUnitAgain(selectedUnit, before, sources) ?? firstUnit(sources, spans, originalText.length),
    selectedSpanKey: null,
    textChangedPages: [],
    spansOutdated: document.spansOutdated ?? null,
    detectionDegraded: partlyDetected(document.detectionDegraded),
    hasDetection: document.detected || spans.length > 0,
    modePickerOpen: review.state.modePickerOpen || !document.mode,
  });
}

/**
 * Tells that another save or detection came before the spans that were sent, and takes what the library holds. Decisions
 * made since are offered first: they hold when only the text has changed.
 */
export async function reactToStaleRevision(review: Review, sent: readonly ReviewSpan[]): Promise<void> {
  const { projectId, bridge, expectedRevision, state } = review;
  review.expectedRevision = undefined; // until the load has succeeded
  review.tell('warning', i18n.t('review.staleRevision'));
  if (review.mounted) review.set({ loading: true });
  if (state.spans !== sent && expectedRevision !== undefined)
    await bridge.review.save(projectId, state.spans, '', expectedRevision, true).catch(() => {});
  if (review.mounted) await loadReview(review);
}
