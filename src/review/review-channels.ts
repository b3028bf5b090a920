import { assertProjectId } from './check-request';
import { exportReview } from './export-review';
import { loadReview } from './load-review';
import type { ReviewServices } from './review-services';
import { saveReview } from './save-review';

/** Loads, saves and exports the review of a project. */
export function registerReviewHandlers(services: ReviewServices): void {
  const { shell, getDb } = services;
  shell.handle('review:load', (_, payload) => {
    const projectId: unknown = payload?.projectId;
    assertProjectId(projectId, 'review:load');
    return loadReview(getDb(), projectId);
  });
  shell.handle('review:save', (_, payload) => saveReview(getDb(), payload));
  shell.handle('review:exportFile', (_sender, payload) => exportReview(services, payload));
  // No reader keeps the places of words on a page yet.
  shell.handle('review:getWordBboxes', () => ({ bboxes: [], source: 'none' }));
}
