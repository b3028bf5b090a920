import type { Database } from '../library/database';
import { loadReviewText } from '../library/review-text';
import { applyRedaction } from '../shared/apply-redaction';
import { isRecord } from '../shared/is-record';
import { assertProjectId, isCount } from './check-request';
import { assertReviewRevision, noteWrite, revisionAtClosing } from './review-revision';
import { saveReviewSpans } from './review-spans';
import { validateReviewSpans } from './validate-review-spans';

/** Stores the user's decisions as the window sent them, with the text as it is redacted by them. */
export function saveReview(db: Database, payload: unknown): { readonly ok: true; readonly revision: number } {
  if (!isRecord(payload)) throw new Error('review:save: payload must be an object');
  const { projectId, expectedRevision, isLast } = payload;
  assertProjectId(projectId, 'review:save');
  if (!isCount(expectedRevision)) throw new Error('review:save: expectedRevision must be a whole number, 0 or more');
  const builtOn = isLast ? revisionAtClosing(projectId, expectedRevision) : expectedRevision;
  assertReviewRevision(db, projectId, builtOn); // spans of an older text are outdated, not faulty
  const { text } = loadReviewText(db, projectId);
  const spans = validateReviewSpans(payload.spans, text.length);
  const redactedText = applyRedaction(text, spans);
  const revision = saveReviewSpans(db, projectId, spans, { expectedRevision: builtOn, redactedText });
  noteWrite(projectId, builtOn, revision);
  return { ok: true, revision };
}
