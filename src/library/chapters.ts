/*
 * Reads and writes the chapters of a project, one table row per chapter. The two operations that
 * change text run inside `changeReviewText` and hand the project's complete new list of texts to
 * `markSpansOutdatedIfChaptersChanged` before they touch a row. The viewed mark and the duration
 * alone are set directly, since they leave the text as it is.
 */
import type { ChapterInput, ProjectChapter } from '../shared/project';
import { countWords, estimateDuration } from '../shared/reading-time';
import type { Database } from './database';
import { changeReviewText } from './move-spans';
import { namingFailure } from './naming-failure';
import { markSpansOutdatedIfChaptersChanged } from './outdated-spans';

interface ChapterRow {
  readonly id: number;
  readonly project_id: string;
  readonly chapter_index: number;
  readonly title: string | null;
  readonly text: string | null;
  readonly word_count: number | null;
  readonly est_duration: number | null;
  readonly page_start: number | null;
  readonly page_end: number | null;
  readonly viewed: number;
  readonly source_document: string | null;
}

/**
 * Falls back only on NULL, so a stored duration or page number of 0 stays 0 and doesn't turn into
 * undefined.
 */
const toChapter = (row: ChapterRow): ProjectChapter => ({
  id: row.id,
  projectId: row.project_id,
  chapterIndex: row.chapter_index,
  title: row.title ?? '',
  text: row.text ?? '',
  wordCount: row.word_count ?? 0,
  estimatedDuration: row.est_duration ?? undefined,
  pageStart: row.page_start ?? undefined,
  pageEnd: row.page_end ?? undefined,
  viewed: row.viewed === 1,
  sourceDocument: row.source_document ?? undefined,
});

export function chapterOperations(db: Database) {
  // The id settles the order of rows that share an index. `updateChapterText` builds its list of
  // texts in this order.
  const getChapters = (projectId: string): ProjectChapter[] =>
    db
      .prepare<ChapterRow>('SELECT * FROM project_chapters WHERE project_id = ? ORDER BY chapter_index, id')
      .all(projectId)
      .map(toChapter);

  // `assignments` becomes part of the SQL, so it must be fixed text from this file, with input
  // only in `values`. Those bind first, as SET stands before WHERE. An index without a row changes
  // nothing and raises no error.
  const update = (assignments: string, projectId: string, chapterIndex: number, ...values: unknown[]) =>
    db
      .prepare(`UPDATE project_chapters SET ${assignments} WHERE project_id = ? AND chapter_index = ?`)
      .run(...values, projectId, chapterIndex);

  return {
    getChapters,

    /** Replaces all chapters of the project. */
    saveChapters(projectId: string, chapters: readonly ChapterInput[]): void {
      const insert = db.prepare(
        `INSERT INTO project_chapters
           (project_id, chapter_index, title, text, word_count, est_duration, page_start, page_end, viewed, source_document)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      );
      namingFailure('saveChapters', projectId, `Failed to save ${chapters.length} chapters`, () =>
        changeReviewText(db, projectId, () => {
          // Chapters that come with the indexes 2, 0, 1 are compared as 0, 1, 2, the order in
          // which `getChapters` reads them. The copy leaves the caller's array alone.
          const inOrder = [...chapters].sort((a, b) => a.chapterIndex - b.chapterIndex);
          markSpansOutdatedIfChaptersChanged(
            db,
            projectId,
            inOrder.map(({ text }) => text),
          );
          // Chapters that are not in the new list disappear, and an empty list leaves the project
          // with none. Ids are not carried over, because the insert doesn't name them.
          db.prepare('DELETE FROM project_chapters WHERE project_id = ?').run(projectId);
          for (const chapter of chapters) {
            insert.run(
              projectId,
              chapter.chapterIndex,
              chapter.title,
              chapter.text,
              chapter.wordCount,
              chapter.estimatedDuration,
              chapter.pageStart,
              chapter.pageEnd,
              chapter.viewed ? 1 : 0,
              chapter.sourceDocument,
            );
          }
        }),
      );
    },

    /** Stores an edited text with its word count and the time that it takes to read aloud. */
    updateChapterText(projectId: string, chapterIndex: number, text: string): void {
      const words = countWords(text);
      namingFailure('updateChapterText', projectId, `Failed to update chapter ${chapterIndex}`, () =>
        changeReviewText(db, projectId, () => {
          // With the texts a, b, c and an edit x at index 1, this gives a, x, c. An unknown index
          // gives the stored texts unchanged, and the update below then matches no row.
          const texts = getChapters(projectId).map((chapter) =>
            chapter.chapterIndex === chapterIndex ? text : chapter.text,
          );
          markSpansOutdatedIfChaptersChanged(db, projectId, texts);
          update(
            'text = ?, word_count = ?, est_duration = ?',
            projectId,
            chapterIndex,
            text,
            words,
            estimateDuration(words),
          );
        }),
      );
    },

    setChapterViewed: (projectId: string, chapterIndex: number): void =>
      void update('viewed = 1', projectId, chapterIndex),

    // Lasts until the text is next edited: `updateChapterText` puts an estimate from the word
    // count in its place.
    updateChapterEstDuration: (projectId: string, chapterIndex: number, seconds: number): void =>
      void update('est_duration = ?', projectId, chapterIndex, seconds),
  };
}
