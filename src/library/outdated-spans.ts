import { parseRecord } from '../shared/is-record';
import type { SpansOutdated } from '../shared/review';
import type { Database } from './database';

/** What no longer fits between a project's review spans and its text, or null when they fit. */
export function getSpansOutdated(db: Database, projectId: string): SpansOutdated | null {
  const stored = db
    .prepare<{ spans_outdated: string | null }>('SELECT spans_outdated FROM projects WHERE id = ?')
    .get(projectId)?.spans_outdated;
  if (!stored) return null;
  const { pages, dropped } = parseRecord(stored) ?? {}; // outdated they are, even when it can't be read
  return {
    pages: Array.isArray(pages) ? pages.filter(Number.isInteger) : [],
    dropped: typeof dropped === 'number' && dropped > 0 ? Math.floor(dropped) : 0,
  };
}

/** Adds pages to the record of a project, and replaces its count of dropped spans when one is given. */
export function addSpansOutdated(
  db: Database,
  projectId: string,
  { pages = [], dropped }: Partial<SpansOutdated> = {},
): SpansOutdated {
  const stored = getSpansOutdated(db, projectId);
  const record = {
    pages: [...new Set([...(stored?.pages ?? []), ...pages])].sort((a, b) => a - b),
    dropped: dropped ?? stored?.dropped ?? 0,
  };
  db.prepare('UPDATE projects SET spans_outdated = ? WHERE id = ?').run(JSON.stringify(record), projectId);
  return record;
}

export function clearSpansOutdated(db: Database, projectId: string): void {
  db.prepare('UPDATE projects SET spans_outdated = NULL WHERE id = ?').run(projectId);
}

/** Call it before a page's text is replaced. */
export function markSpansOutdatedIfTextChanged(
  db: Database,
  projectId: string,
  pageNumber: number,
  text: string,
): void {
  const page = db
    .prepare<{ ocr_text: string | null }>('SELECT ocr_text FROM project_pages WHERE project_id = ? AND page_number = ?')
    .get(projectId, pageNumber);
  if (page && (page.ocr_text ?? '') !== text && isReviewed(db, projectId)) {
    addSpansOutdated(db, projectId, { pages: [pageNumber] });
  }
}

/** Call it before the chapters' texts are replaced by these, given in the order of the chapters. */
export function markSpansOutdatedIfChaptersChanged(db: Database, projectId: string, texts: readonly string[]): void {
  // The review reads chapters only while no page has been read.
  if (hasReviewPage(db, projectId)) return;
  const current = db
    .prepare<{ text: string | null }>('SELECT text FROM project_chapters WHERE project_id = ? ORDER BY chapter_index')
    .all(projectId);
  const changed = current.map(({ text }) => text ?? '').join('\n\n') !== texts.join('\n\n');
  if (changed && isReviewed(db, projectId)) addSpansOutdated(db, projectId);
}

/**
 * The pages that a review reads. A page keeps its last text while it is read again, and when that is cancelled or fails:
 * without it, the spans on all pages after it would lose their places, and the next save the decisions on them.
 */
export const isReviewPage = "(ocr_status = 'complete' OR ocr_text IS NOT NULL)";

export const hasReviewPage = (db: Database, projectId: string): boolean =>
  db.prepare(`SELECT 1 FROM project_pages WHERE project_id = ? AND ${isReviewPage} LIMIT 1`).get(projectId) !==
  undefined;

/** True when the project has spans, or a redacted text that a detection or a save left. */
export const isReviewed = (db: Database, projectId: string): boolean =>
  db
    .prepare(
      `SELECT 1 WHERE EXISTS (SELECT 1 FROM review_spans WHERE project_id = @id)
       OR EXISTS (SELECT 1 FROM project_outputs WHERE project_id = @id AND output_type = 'redacted_text')`,
    )
    .get({ id: projectId }) !== undefined;

/** Answers the new revision. Call it in the transaction that changes the spans. */
export const bumpReviewRevision = (db: Database, projectId: string): number =>
  db
    .prepare<{ revision: number }>(
      'UPDATE projects SET review_revision = review_revision + 1 WHERE id = ? RETURNING review_revision AS revision',
    )
    .get(projectId)!.revision;
