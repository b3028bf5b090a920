/*
 * Fills a fresh database in a new temporary folder through the repository, then reads the joined
 * text back with loadReview and finds the names in it by a pattern, so that no detector has to
 * run. The spans thus carry offsets into the text as the review sees it. The database is returned
 * open and the folder stays on disk, so both belong to the caller.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openDatabase } from '../../src/library/open-database';
import { createProjectRepository } from '../../src/library/project-repository';
import { loadReview } from '../../src/review/load-review';
import type { ReviewSpan } from '../../src/shared/review';

const pageCount = 1000;
const spansOnPage = 10;

const sentence = (page: number, line: number) =>
  `On the first day of each month Ann${(page * 7 + line) % 900} Kowalska pays 1,200 euros, and the landlord writes a receipt for her. `;
/**
 * Must hold nothing that the pattern for the names below matches, since it may only add length,
 * not spans.
 */
const filler = 'The rent includes water and heating, but no other costs of the flat or the house. ';
const pageText = (page: number) =>
  Array.from({ length: spansOnPage }, (_, line) => sentence(page, line) + filler.repeat(2)).join('\n');

/** A data folder with a contract of 1,000 pages, and the 10,000 spans that a detection finds in it. */
export function createLongLibrary() {
  const userData = mkdtempSync(join(tmpdir(), 'quorvan-bench-'));
  const key = 'b'.repeat(64);
  writeFileSync(join(userData, 'db.key'), key);
  const { db } = openDatabase(join(userData, 'Quorvan.db'), key);
  const repository = createProjectRepository(db);
  const { id: projectId } = repository.createProject('Contract', undefined, '/contract.pdf');
  const pages = Array.from({ length: pageCount }, (_, index) => index + 1);
  // One transaction holds all the writes, so that a thousand results are not committed one by one.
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
  // The end is exclusive: "Ann7 Kowalska" has 13 signs, so a match at 31 ends at 44.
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
  console.log(
    `${spans.length} spans in ${pageCount} pages, ${(originalText.length / 1e6).toFixed(1)} million characters`,
  );
  return { userData, db, projectId, spans };
}
