import type { Database } from '../library/database';
import { addSpansOutdated, getSpansOutdated } from '../library/outdated-spans';
import { asRedactionMode } from '../shared/pii';
import type { ReviewDocument, ReviewSpan } from '../shared/review';
import { getDetectionDegraded } from './hand-over-gate';
import { buildReviewSources } from './review-sources';
import { hasRedactedText, readReviewSpans } from './review-spans';

/** Tells the spans that stand in the text as stored from those that don't. */
export function matchSpansToText<Span extends Pick<ReviewSpan, 'start' | 'end' | 'text'>>(
  spans: readonly Span[],
  text: string,
): { matching: Span[]; mismatched: Span[] } {
  const matching: Span[] = [];
  const mismatched: Span[] = [];
  for (const span of spans) {
    const { start, end } = span;
    const isInText = Number.isInteger(start) && Number.isInteger(end) && start >= 0 && end <= text.length;
    (isInText && text.slice(start, end) === span.text ? matching : mismatched).push(span);
  }
  return { matching, mismatched };
}

interface ProjectRow {
  readonly title: string;
  readonly mode: string | null;
  readonly language: string | null;
  readonly revision: number;
}

/** All that the review page shows of a project. Spans that no longer fit the text are left out, counted and kept. */
export function loadReview(db: Database, projectId: string): ReviewDocument {
  const project = db
    .prepare<ProjectRow>(
      'SELECT title, redaction_mode AS mode, language, review_revision AS revision FROM projects WHERE id = ?',
    )
    .get(projectId);
  if (!project) throw new Error(`Project ${projectId} not found`);

  const { text, sources } = buildReviewSources(db, projectId);
  const { matching, mismatched } = matchSpansToText(readReviewSpans(db, projectId), text);
  if (mismatched.length > 0) addSpansOutdated(db, projectId, { dropped: mismatched.length });
  const degraded = getDetectionDegraded(db, projectId);
  return {
    title: project.title,
    originalText: text,
    spans: matching,
    mode: asRedactionMode(project.mode),
    sources,
    ...(project.language && { language: project.language }),
    detectionDegraded: degraded?.failed.length ? degraded : null,
    spansOutdated: getSpansOutdated(db, projectId),
    detected: hasRedactedText(db, projectId),
    revision: project.revision,
  };
}
