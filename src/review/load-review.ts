/*
 * Gathers a stored project into the one document that the review page works on. The text is built
 * from its sources first, then the stored spans are checked against it, and only those that fit
 * are handed on. Loading is not a pure read: spans that don't fit are recorded in the database as
 * outdated.
 */
import type { Database } from '../library/database';
import { addSpansOutdated, getSpansOutdated } from '../library/outdated-spans';
import { findMissingPages } from '../library/review-text';
import type { ReviewDocument, ReviewSpan } from '../shared/review';
import { buildReviewSources } from './review-sources';
import { hasRedactedText, readReviewSpans } from './review-spans';
import { findReviewState } from './review-state';

/** Tells the spans that stand in the text as stored from those that don't. */
export function matchSpansToText<Span extends Pick<ReviewSpan, 'start' | 'end' | 'text'>>(
  spans: readonly Span[],
  text: string,
): { matching: Span[]; mismatched: Span[] } {
  const matching: Span[] = [];
  const mismatched: Span[] = [];
  for (const span of spans) {
    const { start, end } = span;
    // The range is checked before the texts are compared because slice bends odd offsets instead
    // of failing. In 'Dear Ann', slice(-3, 8) gives 'Ann' and would pass for a span at 5.
    const isInText = Number.isInteger(start) && Number.isInteger(end) && start >= 0 && end <= text.length;
    (isInText && text.slice(start, end) === span.text ? matching : mismatched).push(span);
  }
  return { matching, mismatched };
}

/** All that the review page shows of a project. Spans that no longer fit the text are left out, counted and kept. */
export function loadReview(db: Database, projectId: string): ReviewDocument {
  const state = findReviewState(db, projectId);
  if (!state) throw new Error(`Project ${projectId} not found`);
  const { title, mode, language, degraded, revision } = state;

  const { text, sources } = buildReviewSources(db, projectId);
  const { matching, mismatched } = matchSpansToText(readReviewSpans(db, projectId), text);
  // Has to run before getSpansOutdated below, or the answer would lack the spans dropped by this
  // very load.
  if (mismatched.length > 0) addSpansOutdated(db, projectId, { dropped: mismatched.length });
  return {
    title,
    originalText: text,
    spans: matching,
    mode,
    sources,
    missingPages: findMissingPages(db, projectId),
    ...(language && { language }),
    detectionDegraded: degraded?.failed.length ? degraded : null,
    spansOutdated: getSpansOutdated(db, projectId),
    detected: hasRedactedText(db, projectId),
    revision,
  };
}
