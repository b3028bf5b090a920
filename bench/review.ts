import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openDatabase } from '../src/library/open-database';
import { createProjectRepository } from '../src/library/project-repository';
import { loadReview } from '../src/review/load-review';
import { applyRestoreRequest } from '../src/review/restore/apply-restore-request';
import { freezeReview } from '../src/review/restore/freeze-review';
import { saveReview } from '../src/review/save-review';
import type { ReviewSpan } from '../src/shared/review';
import { measure } from './support/measure';

/*
 * A review of 10,000 spans in 1,000 pages. Loading must stay under 200 ms, saving and freezing under 500 ms each. An
 * answer of 50,000 characters with 1,000 placeholders must be restored and drawn within 500 ms (review-page.ts draws one).
 */

const PAGES = 1000;
const SPANS_A_PAGE = 10;

const folder = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));

const sentence = (page: number, line: number) =>
  `On the first day of each month Ann${(page * 7 + line) % 900} Kowalska pays 1,200 euros, and the landlord writes a receipt for her. `;
const filler = 'The rent includes water and heating, but no other costs of the flat or the house. ';
const pageText = (page: number) =>
  Array.from({ length: SPANS_A_PAGE }, (_, line) => sentence(page, line) + filler.repeat(2)).join('\n');

try {
  const { db } = openDatabase(join(folder, 'Quorvan.db'), 'b'.repeat(64));
  const repository = createProjectRepository(db);
  const { id: projectId } = repository.createProject('Contract', undefined, '/contract.pdf');
  const pages = Array.from({ length: PAGES }, (_, index) => index + 1);
  db.transaction(() => {
    repository.addPages(
      projectId,
      pages.map((pageNumber) => ({ pageNumber, sourcePath: `/${pageNumber}.jpg`, thumbnail: Buffer.alloc(4000) })),
    );
    for (const page of pages)
      repository.savePageOCRResult(projectId, page, {
        text: pageText(page),
        detectedLanguage: 'en',
        provider: 'tesseract',
        model: 'tesseract',
        quality: {
          pageScore: 'good',
          meanConfidence: 97,
          wordCount: 400,
          lowConfidenceWordShare: 0,
          lowConfidenceRanges: [],
        },
      });
  });

  const { originalText } = loadReview(db, projectId);
  const spans = [...originalText.matchAll(/Ann\d+ Kowalska/g)].map(
    ({ 0: text, index }): ReviewSpan => ({
      start: index,
      end: index + text.length,
      text,
      label: 'private_person',
      placeholder: '<PRIVATE_PERSON_1>',
      confidence: 0.9,
      detectedBy: ['zef', 'presidio'],
      decision: 'pending',
    }),
  );
  console.log(`${spans.length} spans in ${PAGES} pages, ${(originalText.length / 1e6).toFixed(1)} million characters`);

  let expectedRevision = 0;
  measure('save', () => (expectedRevision = saveReview(db, { projectId, spans, expectedRevision }).revision));
  measure('load', () => loadReview(db, projectId));
  measure('freeze into a new snapshot', (run) => {
    const decided = spans.map((span, i): ReviewSpan => ({ ...span, decision: i === run ? 'rejected' : 'accepted' }));
    expectedRevision = freezeReview(db, { projectId, spans: decided, expectedRevision }).revision;
  });
  measure('freeze an unchanged review', () => {
    expectedRevision = freezeReview(db, { projectId, spans, expectedRevision }).revision;
  });
  const { snapshotId, namespace } = freezeReview(db, { projectId, spans, expectedRevision });
  const words = ' has to answer by Friday, says the model.';
  const answer = Array.from({ length: 1000 }, (_, i) => `<PV_${namespace}_PERSON_${(i % 900) + 1}>${words}`).join('\n');
  measure('restore 1,000 placeholders', () => applyRestoreRequest(db, { projectId, snapshotId, answer }));
  db.close();
} finally {
  rmSync(folder, { recursive: true });
}
