import type { Database } from '../library/database';
import { findTextMoves, followText, noteMovedSave } from '../library/move-spans';
import { addSpansOutdated, getSpansOutdated } from '../library/outdated-spans';
import { loadReviewText } from '../library/review-text';
import { applyRedaction } from '../shared/apply-redaction';
import { isRecord } from '../shared/is-record';
import { assertProjectId, isCount } from './check-request';
import { noteWrite, revisionAtClosing, StaleRevisionError } from './review-revision';
import { saveReviewSpans } from './review-spans';
import { readReviewState } from './review-state';
import { validateReviewSpans } from './validate-review-spans';

/**
 * Stores the user's decisions as the window sent them, with the text as it is redacted by them. When only the text has
 * changed since the window read it, they are stored where their words stand now, and the window is told to read it anew.
 */
export function saveReview(db: Database, payload: unknown): { readonly ok: true; readonly revision: number } {
  if (!isRecord(payload)) throw new Error('review:save: payload must be an object');
  const { projectId, expectedRevision, isLast } = payload;
  assertProjectId(projectId, 'review:save');
  if (!isCount(expectedRevision)) throw new Error('review:save: expectedRevision must be a whole number, 0 or more');
  const builtOn = isLast ? revisionAtClosing(projectId, expectedRevision) : expectedRevision;
  const { revision: current } = readReviewState(db, projectId);
  const moves = findTextMoves(db, projectId, builtOn, current);
  if (!moves) throw new StaleRevisionError(); // spans of an older text are outdated, not faulty
  const { text } = loadReviewText(db, projectId);
  const lengthThen = moves.reduce((length, { shift }) => length - shift, text.length);
  const sent = validateReviewSpans(payload.spans, lengthThen);
  const spans = moves.reduce(followText, sent);
  const revision = db.transaction(() => {
    const dropped = sent.length - spans.length;
    if (dropped)
      addSpansOutdated(db, projectId, { dropped: dropped + (getSpansOutdated(db, projectId)?.dropped ?? 0) });
    return saveReviewSpans(db, projectId, spans, {
      expectedRevision: current,
      redactedText: applyRedaction(text, spans),
    });
  });
  if (moves.length) {
    noteMovedSave(db, projectId, revision);
    throw new StaleRevisionError();
  }
  noteWrite(projectId, builtOn, revision);
  return { ok: true, revision };
}
