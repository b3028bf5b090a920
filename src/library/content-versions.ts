/*
 * Stores texts of pages and chapters by project and language, in one table for each kind. Pages
 * are written one at a time and replace their predecessor, while the chapters of a language are
 * deleted and inserted as a set. `saveLanguage` joins both ways in one transaction, built on the
 * same operations that callers can use singly. Reading turns the rows into the shared types and
 * fills in for NULL.
 */
import type { ChapterContentVersion, ExtractionType, PageContentVersion } from '../shared/project';
import type { Database } from './database';

interface PageVersionRow {
  readonly id: number;
  readonly project_id: string;
  readonly page_number: number;
  readonly language_code: string;
  readonly extraction_type: ExtractionType;
  readonly content: string;
  readonly source_provider: string | null;
  readonly source_model: string | null;
  readonly created_at: string;
}

interface ChapterVersionRow {
  readonly id: number;
  readonly project_id: string;
  readonly chapter_index: number;
  readonly language_code: string;
  readonly title: string | null;
  readonly content: string | null;
  readonly word_count: number | null;
  readonly est_duration: number | null;
  readonly created_at: string;
}

/**
 * The caller leaves out what comes from elsewhere: the project is an argument of its own, and the
 * insert leaves id and creation time to the database.
 */
type NewPageVersion = Omit<PageContentVersion, 'id' | 'projectId' | 'createdAt'>;

export interface NewChapterVersion {
  readonly chapterIndex: number;
  readonly title: string;
  readonly content: string;
  readonly wordCount: number;
  readonly estDuration?: number;
}

/**
 * A page keeps an unknown provider or model as undefined, whereas `toChapterVersion` gives empty
 * texts and zeros for NULL.
 */
const toPageVersion = (row: PageVersionRow): PageContentVersion => ({
  id: row.id,
  projectId: row.project_id,
  pageNumber: row.page_number,
  languageCode: row.language_code,
  extractionType: row.extraction_type,
  content: row.content,
  sourceProvider: row.source_provider ?? undefined,
  sourceModel: row.source_model ?? undefined,
  createdAt: row.created_at,
});

/**
 * A chapter saved without a duration comes back with 0, so a reader can't tell unknown from zero
 * here.
 */
const toChapterVersion = (row: ChapterVersionRow): ChapterContentVersion => ({
  id: row.id,
  projectId: row.project_id,
  chapterIndex: row.chapter_index,
  languageCode: row.language_code,
  title: row.title ?? '',
  content: row.content ?? '',
  wordCount: row.word_count ?? 0,
  estimatedDuration: row.est_duration ?? 0,
  createdAt: row.created_at,
});

/**
 * SQL can't bind a table name as a parameter, so it goes into the statement as text. The type of
 * `table` limits it to these two names; keep it that narrow. Deleting a language that has no rows
 * does nothing.
 */
function deleteFrom(
  db: Database,
  table: 'page_content_versions' | 'chapter_content_versions',
  projectId: string,
  languageCode: string,
): void {
  db.prepare(`DELETE FROM ${table} WHERE project_id = ? AND language_code = ?`).run(projectId, languageCode);
}

const versionOperations = (db: Database) => ({
  /** Replaces an earlier text of the same page and language. */
  createPageContentVersion(projectId: string, version: NewPageVersion): void {
    // `OR REPLACE` takes effect where the new row breaks a uniqueness rule of the table. SQLite
    // then deletes the old row and inserts another, so id and created_at, which are not listed,
    // are set afresh. An empty provider or model is stored as NULL, because `||` also catches the
    // empty string.
    db.prepare(
      `INSERT OR REPLACE INTO page_content_versions
         (project_id, page_number, language_code, extraction_type, content, source_provider, source_model)
       VALUES (?, ?, ?, ?, ?, ?, ?)`,
    ).run(
      projectId,
      version.pageNumber,
      version.languageCode,
      version.extractionType,
      version.content,
      version.sourceProvider || null,
      version.sourceModel || null,
    );
  },

  getPageContentVersions: (projectId: string, languageCode: string): PageContentVersion[] =>
    db
      .prepare<PageVersionRow>(
        'SELECT * FROM page_content_versions WHERE project_id = ? AND language_code = ? ORDER BY page_number',
      )
      .all(projectId, languageCode)
      .map(toPageVersion),

  getPageContentVersion(projectId: string, pageNumber: number, languageCode: string): PageContentVersion | null {
    const row = db
      .prepare<PageVersionRow>(
        'SELECT * FROM page_content_versions WHERE project_id = ? AND page_number = ? AND language_code = ?',
      )
      .get(projectId, pageNumber, languageCode);
    // The driver answers undefined when no row matches; callers get null instead.
    return row ? toPageVersion(row) : null;
  },

  // Removes the pages only. The chapters in that language stay until
  // `deleteChapterContentVersions` is called too.
  deletePageContentVersions: (projectId: string, languageCode: string): void =>
    deleteFrom(db, 'page_content_versions', projectId, languageCode),

  // Looks at pages alone: a language that has only chapters stored is not in the list.
  getAvailableLanguages: (projectId: string): string[] =>
    db
      .prepare<{ language_code: string }>(
        'SELECT DISTINCT language_code FROM page_content_versions WHERE project_id = ? ORDER BY language_code',
      )
      .all(projectId)
      .map((row) => row.language_code),

  /** Replaces all chapters of the project in that language. */
  saveChapterContentVersions(projectId: string, languageCode: string, chapters: readonly NewChapterVersion[]): void {
    // If the third of five inserts throws, the deletion is undone as well and the earlier chapters
    // are still there. Called from `saveLanguage`, this becomes a part of the outer transaction.
    db.transaction(() => {
      deleteFrom(db, 'chapter_content_versions', projectId, languageCode);
      const insert = db.prepare(
        `INSERT INTO chapter_content_versions
           (project_id, language_code, chapter_index, title, content, word_count, est_duration)
         VALUES (?, ?, ?, ?, ?, ?, ?)`,
      );
      // An undefined `estDuration` is bound as NULL.
      for (const { chapterIndex, title, content, wordCount, estDuration } of chapters) {
        insert.run(projectId, languageCode, chapterIndex, title, content, wordCount, estDuration);
      }
    });
  },

  deleteChapterContentVersions: (projectId: string, languageCode: string): void =>
    deleteFrom(db, 'chapter_content_versions', projectId, languageCode),

  getChapterContentVersions: (projectId: string, languageCode: string): ChapterContentVersion[] =>
    db
      .prepare<ChapterVersionRow>(
        'SELECT * FROM chapter_content_versions WHERE project_id = ? AND language_code = ? ORDER BY chapter_index',
      )
      .all(projectId, languageCode)
      .map(toChapterVersion),
});

/** The text of a document in further languages, and backups of chapters that the user shaped. */
export function contentVersionOperations(db: Database) {
  // Held in a constant so that `saveLanguage` can call the single operations without `this`, which
  // would be lost when a caller takes a method out of the object.
  const operations = versionOperations(db);
  return {
    ...operations,

    /** Stores a document in one more language, whole or not at all. */
    saveLanguage(
      projectId: string,
      languageCode: string,
      pages: readonly Omit<NewPageVersion, 'languageCode'>[],
      chapters: readonly NewChapterVersion[],
    ): void {
      // The chapters open a transaction of their own inside this one. An error there, once it
      // leaves this callback, takes back the pages too.
      db.transaction(() => {
        // The language is set after the spread, so one code holds for all pages and for the
        // chapters below.
        for (const page of pages) operations.createPageContentVersion(projectId, { ...page, languageCode });
        operations.saveChapterContentVersions(projectId, languageCode, chapters);
      });
    },
  };
}
