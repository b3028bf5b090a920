/*
 * Times saving, loading, freezing and restoring on one long review in a temporary library. Every
 * save or freeze takes the revision that the one before returned, so expectedRevision is carried
 * through all steps in order. The folder is removed even if a step throws.
 */
import { rmSync } from 'node:fs';
import { loadReview } from '../src/review/load-review';
import { applyRestoreRequest } from '../src/review/restore/apply-restore-request';
import { freezeReview } from '../src/review/restore/freeze-review';
import { saveReview } from '../src/review/save-review';
import type { ReviewSpan } from '../src/shared/review';
import { createLongLibrary } from './support/long-library';
import { measure } from './support/measure';

/*
 * A review of 10,000 spans in 1,000 pages. Loading must stay under 200 ms, saving and freezing under 500 ms each. An
 * answer of 50,000 characters with 1,000 placeholders must be restored and drawn within 500 ms (review-page.ts draws one).
 */

const { userData, db, projectId, spans } = createLongLibrary();

try {
  let expectedRevision = 0;
  measure('save', () => (expectedRevision = saveReview(db, { projectId, spans, expectedRevision }).revision));
  measure('load', () => loadReview(db, projectId));
  measure('freeze into a new snapshot', (run) => {
    // Run 0 rejects the first span, run 1 the second, so the decisions differ from those of the
    // run before.
    const decided = spans.map((span, i): ReviewSpan => ({ ...span, decision: i === run ? 'rejected' : 'accepted' }));
    expectedRevision = freezeReview(db, { projectId, spans: decided, expectedRevision }).revision;
  });
  measure('freeze an unchanged review', () => {
    expectedRevision = freezeReview(db, { projectId, spans, expectedRevision }).revision;
  });
  // Frozen once more to learn the namespace that the placeholders must carry and the snapshot they
  // belong to.
  const { snapshotId, namespace } = freezeReview(db, { projectId, spans, expectedRevision });
  const words = ' has to answer by Friday, says the model.';
  // The numbers run from 1 to 900 and then start again, so the last 100 lines repeat PERSON_1 to
  // PERSON_100.
  const answer = Array.from({ length: 1000 }, (_, i) => `<PV_${namespace}_PERSON_${(i % 900) + 1}>${words}`).join('\n');
  measure('restore 1,000 placeholders', () => applyRestoreRequest(db, { projectId, snapshotId, answer }));
  db.close();
} finally {
  rmSync(userData, { recursive: true });
}
