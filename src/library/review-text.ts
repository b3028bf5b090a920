import { stripNarrationTags } from '../shared/narration-tags';
import type { TextRange } from '../shared/page-quality';
import type { MissingPages } from '../shared/review';
import type { Database } from './database';
import { hasReviewPage, isReviewPage } from './outdated-spans';

/*
 * The text that every offset of a review refers to. It is never stored: each request puts it together anew, and so
 * notices when a page was read again.
 */

/** What stands between two pages or chapters. */
export const sectionBreak = '\n\n';

export interface ReviewPage {
  readonly pageNumber: number;
  readonly isTitlePage: number;
  readonly text: string | null;
  readonly sourceDocument: string | null;
  readonly quality: string | null;
  readonly qualityConfirmedAt: string | null;
  readonly zeroSpanConfirmedVersion: string | null;
}

interface ReviewChapter {
  readonly index: number;
  readonly title: string | null;
  readonly text: string | null;
  readonly sourceDocument: string | null;
}

/** The pages that have a text, in order. */
export const readPages = (db: Database, projectId: string): ReviewPage[] =>
  db
    .prepare<ReviewPage>(
      `SELECT page_number AS pageNumber, is_title_page AS isTitlePage, ocr_text AS text, source_document AS sourceDocument,
         ocr_quality AS quality, quality_confirmed_at AS qualityConfirmedAt,
         zero_span_confirmed_version AS zeroSpanConfirmedVersion
       FROM project_pages WHERE project_id = ? AND ${isReviewPage} ORDER BY page_number`,
    )
    .all(projectId);

/** Their texts alone, which are read far more often. */
const readPageTexts = (db: Database, projectId: string) =>
  db
    .prepare<Pick<ReviewPage, 'text'>>(
      `SELECT ocr_text AS text FROM project_pages WHERE project_id = ? AND ${isReviewPage} ORDER BY page_number`,
    )
    .all(projectId);

/** The pages that a review of the others lacks. */
export function findMissingPages(db: Database, projectId: string): MissingPages {
  const rows = hasReviewPage(db, projectId)
    ? db
        .prepare<{ page: number; hasFailed: number }>(
          `SELECT page_number AS page, ocr_status = 'error' AS hasFailed
           FROM project_pages WHERE project_id = ? AND NOT ${isReviewPage} ORDER BY page_number`,
        )
        .all(projectId)
    : [];
  const pages = (failed: boolean) =>
    rows.filter(({ hasFailed }) => (hasFailed === 1) === failed).map(({ page }) => page);
  return { unread: pages(false), failed: pages(true) };
}

export const readChapters = (db: Database, projectId: string): ReviewChapter[] =>
  db
    .prepare<ReviewChapter>(
      `SELECT chapter_index AS "index", title, text, source_document AS sourceDocument
       FROM project_chapters WHERE project_id = ? ORDER BY chapter_index, id`,
    )
    .all(projectId);

export const joinTexts = (texts: readonly (string | null)[]) =>
  stripNarrationTags(texts.map((text) => text ?? '').join(sectionBreak));

interface ReviewSections {
  readonly source: 'pages' | 'chapters';
  /** The texts of the pages or chapters, as they are stored. */
  readonly sections: readonly string[];
}

/** The pages, or the chapters while no page has been read. */
export function readSections(db: Database, projectId: string): ReviewSections {
  const source = hasReviewPage(db, projectId) ? 'pages' : 'chapters';
  const rows = source === 'pages' ? readPageTexts(db, projectId) : readChapters(db, projectId);
  return { source, sections: rows.map(({ text }) => text ?? '') };
}

export function loadReviewText(db: Database, projectId: string): ReviewSections & { readonly text: string } {
  const { source, sections } = readSections(db, projectId);
  return { text: joinTexts(sections), source, sections };
}

interface TextSections {
  readonly text: string;
  /**
   * Where each section stands in the text. Null for one that changed when it was joined to its neighbours, and for all
   * after it.
   */
  readonly windows: readonly (TextRange | null)[];
  /** Where each section would begin if joining changed nothing: a little too high after an empty one. */
  readonly startOffsets: readonly number[];
}

/** Puts the review text together and finds its pages or chapters in it. */
export function mapPageWindows(pageTexts: readonly (string | null)[]): TextSections {
  const text = joinTexts(pageTexts);
  let cursor = 0;
  let offset = 0;
  const startOffsets: number[] = [];
  const windows = pageTexts.map((pageText) => {
    const own = stripNarrationTags(pageText ?? '');
    startOffsets.push(offset);
    offset += own.length + sectionBreak.length;
    if (cursor < 0) return null;
    const start = own ? text.indexOf(own, cursor) : cursor;
    cursor = start < 0 ? -1 : start + own.length;
    return start < 0 ? null : { start, end: cursor };
  });
  return { text, windows, startOffsets };
}
