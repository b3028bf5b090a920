/*
 * Stores the pages of a project and what was read on them, and hands them out as page records.
 * Reads mostly go through `select` and `toPage`, changes to one page through `update`. A page gets
 * its row from `addPages`, then changes its status until a reading completes it, an error is noted
 * or a reset empties it. Where the text itself changes, the work runs inside `changeReviewText`,
 * and the spans are marked as outdated before the row is overwritten, because that check compares
 * the new text with the stored one.
 */
import { parseJson } from '../shared/is-record';
import { guardOwnBrackets } from '../shared/narration-tags';
import { type PageQuality, parseStoredPageQuality, unreadablePage } from '../shared/page-quality';
import type { PageFlag, PageRecord, PageStatus } from '../shared/project';
import type { Database } from './database';
import { changeReviewText } from './move-spans';
import { namingFailure } from './naming-failure';
import { hasReviewPage, markSpansOutdatedIfTextChanged } from './outdated-spans';

/**
 * A row as SQLite returns it: the title page mark is a number, and flags and quality are JSON
 * texts.
 */
interface PageRow {
  readonly id: number;
  readonly project_id: string;
  readonly page_number: number;
  readonly source_path: string;
  readonly thumbnail: Buffer | null;
  readonly is_title_page: number;
  readonly ocr_text: string | null;
  readonly ocr_status: PageStatus;
  readonly ocr_provider: string | null;
  readonly ocr_model: string | null;
  readonly detected_lang: string | null;
  readonly ocr_error: string | null;
  readonly ocr_flags: string | null;
  readonly ocr_quality: string | null;
  readonly quality_confirmed_at: string | null;
}

export interface NewPage {
  readonly pageNumber: number;
  readonly sourcePath: string;
  readonly sourceDocument?: string;
  /** A JPEG image. */
  readonly thumbnail?: Uint8Array;
}

/** What reading a page gave. */
export interface PageReading {
  /**
   * As the reader gave it. `savePageOCRResult` passes it through `guardOwnBrackets` before it is
   * stored.
   */
  readonly text: string;
  /** Two letters. */
  readonly detectedLanguage?: string | null;
  readonly provider: string;
  readonly model: string;
  readonly flags?: readonly PageFlag[];
  readonly quality: PageQuality | null;
}

/**
 * Checks that the value is a list, but not what is in it. Anything else counts as having no flags.
 */
const parseFlags = (json: string | null): PageFlag[] | undefined => {
  const flags = parseJson(json);
  return Array.isArray(flags) ? flags : undefined;
};

/**
 * An empty text stays an empty string while NULL becomes undefined, so a blank page can be told
 * from one that has no reading. Quality has three cases: NULL gives undefined, a readable value is
 * parsed, and a stored value that can't be read becomes `unreadablePage` instead of vanishing.
 */
const toPage = (row: PageRow): PageRecord => ({
  id: row.id,
  projectId: row.project_id,
  pageNumber: row.page_number,
  sourcePath: row.source_path,
  thumbnailBase64: row.thumbnail ? `data:image/jpeg;base64,${row.thumbnail.toString('base64')}` : undefined,
  isTitlePage: row.is_title_page === 1,
  ocrText: row.ocr_text ?? undefined,
  ocrStatus: row.ocr_status,
  ocrProvider: row.ocr_provider ?? undefined,
  ocrModel: row.ocr_model ?? undefined,
  detectedLanguage: row.detected_lang ?? undefined,
  ocrError: row.ocr_error ?? undefined,
  ocrFlags: parseFlags(row.ocr_flags),
  ocrQuality: row.ocr_quality === null ? undefined : (parseStoredPageQuality(row.ocr_quality) ?? unreadablePage),
  qualityConfirmed: row.quality_confirmed_at !== null,
});

/** The pages of a project: their images, and what was read on them. */
export function pageOperations(db: Database) {
  // The project's id must be the first value, since its placeholder stands before the condition:
  // `getPage` passes the id and then the page number. The condition becomes part of the SQL, so
  // write it as a fixed text and pass what varies as a value.
  const select = (condition: string, ...values: unknown[]): PageRecord[] =>
    db
      .prepare<PageRow>(`SELECT * FROM project_pages WHERE project_id = ? ${condition} ORDER BY page_number`)
      .all(...values)
      .map(toPage);

  /** Changes one page and answers how many rows that were. */
  const update = (assignments: string, projectId: string, pageNumber: number, ...values: unknown[]): number =>
    db
      .prepare(`UPDATE project_pages SET ${assignments} WHERE project_id = ? AND page_number = ?`)
      .run(...values, projectId, pageNumber).changes;

  /** Empties the one chapter that was made of pages, once none of them has a text any more. */
  const resetChaptersIfNoText = (projectId: string): void => {
    // A page counts here while it is complete or still has a text. The statement below adds two
    // more conditions: the project has exactly one chapter, and it isn't being edited.
    if (hasReviewPage(db, projectId)) return;
    db.prepare(
      `UPDATE project_chapters SET text = '', word_count = 0, est_duration = 0, page_start = NULL, page_end = NULL
       WHERE project_id = @id AND (SELECT COUNT(*) FROM project_chapters WHERE project_id = @id) = 1
         AND (SELECT status FROM projects WHERE id = @id) != 'editing'`,
    ).run({ id: projectId });
  };

  return {
    resetChaptersIfNoText,

    addPages(projectId: string, pages: readonly NewPage[]): void {
      const insert = db.prepare(
        `INSERT INTO project_pages (project_id, page_number, source_path, source_document, thumbnail)
         VALUES (?, ?, ?, ?, ?)`,
      );
      // The transaction lies inside the error wrapper, so when one page fails, none of the list is
      // kept, and the error names how many were to be added.
      namingFailure('addPages', projectId, `Failed to add ${pages.length} pages`, () =>
        db.transaction(() => {
          for (const page of pages) {
            insert.run(projectId, page.pageNumber, page.sourcePath, page.sourceDocument, page.thumbnail);
          }
        }),
      );
    },

    getPages: (projectId: string): PageRecord[] => select('', projectId),
    getPage: (projectId: string, pageNumber: number): PageRecord | null =>
      select('AND page_number = ?', projectId, pageNumber)[0] ?? null,
    /** The pages without a finished reading, failed and interrupted ones among them. */
    getPendingOcrPages: (projectId: string): PageRecord[] => select("AND ocr_status != 'complete'", projectId),

    // Null both for a page that doesn't exist and for one without a text. It reads a single
    // column, which spares loading the thumbnail.
    getPageOCRText: (projectId: string, pageNumber: number): string | null =>
      db
        .prepare<{ ocr_text: string | null }>(
          'SELECT ocr_text FROM project_pages WHERE project_id = ? AND page_number = ?',
        )
        .get(projectId, pageNumber)?.ocr_text ?? null,

    /** The language of the first page that has one. */
    getDetectedLanguage: (projectId: string): string | null =>
      db
        .prepare<{ detected_lang: string }>(
          "SELECT detected_lang FROM project_pages WHERE project_id = ? AND detected_lang != '' ORDER BY page_number LIMIT 1",
        )
        .get(projectId)?.detected_lang ?? null,

    // Changes nothing but the status. The earlier text stays, and with it the page's place in the
    // review.
    updatePageOCRStatus: (projectId: string, pageNumber: number, status: PageStatus): void =>
      void update('ocr_status = ?', projectId, pageNumber, status),

    /** Moves all pages of one status to another and answers how many. */
    resetPagesWithStatus: (projectId: string, from: PageStatus, to: PageStatus): number =>
      db
        .prepare('UPDATE project_pages SET ocr_status = ? WHERE project_id = ? AND ocr_status = ?')
        .run(to, projectId, from).changes,

    /** Lets pages and projects that an earlier process was reading be read again. */
    releaseInterruptedPages(): void {
      // This covers all projects at once, so call it while no page is being read; a running one
      // would be set back too. Pages and projects change together or not at all.
      db.transaction(() => {
        db.prepare("UPDATE project_pages SET ocr_status = 'pending' WHERE ocr_status = 'processing'").run();
        db.prepare("UPDATE projects SET status = 'ocr_pending' WHERE status = 'ocr_in_progress'").run();
      });
    },

    /** Completes a page. The user's word on how well the earlier text was read doesn't hold for the new one. */
    savePageOCRResult(projectId: string, pageNumber: number, reading: PageReading): void {
      // Stored texts have been through this step, so it must come before the comparison below. A
      // raw text with brackets could otherwise seem changed when it is the same.
      const text = guardOwnBrackets(reading.text);
      namingFailure('savePageOCRResult', projectId, `Failed to save the text of page ${pageNumber}`, () =>
        changeReviewText(db, projectId, () => {
          // After the update, the stored text would equal the new one and no change would ever be
          // found.
          markSpansOutdatedIfTextChanged(db, projectId, pageNumber, text);
          // The ids come first in the call although their placeholders are last: `update` puts the
          // values before them. The values follow the order of the question marks, and an empty
          // list of flags is stored as NULL.
          update(
            `ocr_text = ?, detected_lang = ?, ocr_provider = ?, ocr_model = ?, ocr_flags = ?, ocr_quality = ?,
             ocr_status = 'complete', ocr_error = NULL, quality_confirmed_at = NULL`,
            projectId,
            pageNumber,
            text,
            reading.detectedLanguage ?? null,
            reading.provider,
            reading.model,
            reading.flags?.length ? JSON.stringify(reading.flags) : null,
            reading.quality && JSON.stringify(reading.quality),
          );
        }),
      );
    },

    /** Forgets what was read on a page, so that it can be read again. */
    resetPageOCR(projectId: string, pageNumber: number): void {
      changeReviewText(db, projectId, () => {
        // A page without a text compares as an empty string, so resetting one that has none marks
        // nothing.
        markSpansOutdatedIfTextChanged(db, projectId, pageNumber, '');
        // Read before the update, which sets the status to pending.
        const [page] = select('AND page_number = ?', projectId, pageNumber);
        // Text and status must both go: either of them alone would keep the page among those that
        // a review reads.
        update(
          `ocr_text = NULL, detected_lang = NULL, ocr_provider = NULL, ocr_model = NULL, ocr_flags = NULL,
           ocr_quality = NULL, ocr_error = NULL, quality_confirmed_at = NULL, ocr_status = 'pending'`,
          projectId,
          pageNumber,
        );
        // Comes after the update, so that this page no longer counts when the remaining ones are
        // checked.
        if (page?.ocrStatus === 'complete') resetChaptersIfNoText(projectId);
      });
    },

    // The text of an earlier reading is kept, so the page goes on being part of the review after a
    // failure.
    setPageOCRError: (projectId: string, pageNumber: number, message: string): void =>
      void update("ocr_status = 'error', ocr_error = ?", projectId, pageNumber, message),

    // One statement sets the mark on the given page and takes it from the others, so a project
    // never has two title pages through this call. A number that no page has leaves it with none.
    setTitlePage(projectId: string, pageNumber: number): void {
      db.prepare('UPDATE project_pages SET is_title_page = (page_number = ?) WHERE project_id = ?').run(
        pageNumber,
        projectId,
      );
    },

    /** Dismisses the warnings of one type, or all with "__all__". */
    dismissPageFlag(projectId: string, pageNumber: number, type: string): void {
      // Dismissed flags stay in the list with a mark. A page without flags is left untouched, and
      // so is a number that no page has.
      const flags = select('AND page_number = ?', projectId, pageNumber)[0]?.ocrFlags;
      if (!flags) return;
      const dismissed = flags.map((flag) =>
        type === '__all__' || flag.type === type ? { ...flag, dismissed: true } : flag,
      );
      update('ocr_flags = ?', projectId, pageNumber, JSON.stringify(dismissed));
    },
  };
}
