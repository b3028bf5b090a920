import { applyRedaction } from '../shared/apply-redaction';
import type { Answer } from '../shared/channels';
import { assertProjectId, isRecord, isRevision } from './check-request';
import { type ExportServices, exportReview } from './export-review';
import { loadReview } from './load-review';
import { saveReviewSpans } from './review-spans';
import { loadReviewText } from './review-text';
import { validateReviewSpans } from './validate-review-spans';

/** Loads, saves and exports the review of a project. */
export function registerReviewHandlers(services: ExportServices): void {
  const { shell, getDb } = services;

  shell.handle('review:load', (_, payload) => loadReview(getDb(), payload.projectId));

  shell.handle('review:save', (_, payload): Answer<'review:save'> => {
    if (!isRecord(payload)) throw new Error('review:save: payload must be an object');
    const { projectId, expectedRevision } = payload;
    assertProjectId(projectId, 'review:save');
    if (!isRevision(expectedRevision))
      throw new Error('review:save: expectedRevision must be a whole number, 0 or more');
    const db = getDb();
    const { text } = loadReviewText(db, projectId);
    const spans = validateReviewSpans(payload.spans, text.length);
    const redactedText = applyRedaction(text, spans);
    const revision = saveReviewSpans(db, projectId, spans, { expectedRevision, redactedText });
    return { ok: true, revision };
  });

  // No reader keeps the places of words on a page yet.
  shell.handle('review:getWordBboxes', () => ({ bboxes: [], source: 'none' }));

  shell.handle('review:exportFile', (sender, payload) => exportReview(services, sender, payload));
}
