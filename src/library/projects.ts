/*
 * Reads and writes the projects table and answers the questions that span all projects, such as
 * totals and the values to filter by. Reads of whole projects go through one SELECT, which counts
 * pages, chapters and versions at that moment, and through `toProject`, which turns NULL into
 * undefined. Creating and updating read the project back, so the caller gets what the database
 * holds. Nothing is kept between calls but the connection. Times are stored in two forms, ISO text
 * from here and SQLite's own from `datetime('now')`, so sorting and date filters have to go
 * through SQLite's date functions.
 */
import { randomUUID } from 'node:crypto';
import { asRedactionMode, type RedactionMode } from '../shared/pii';
import type { AggregateMetrics, Project, ProjectChanges, ProjectSearchFilters, ProjectStatus } from '../shared/project';
import { type Database, fold } from './database';
import { namingCause } from './naming-failure';

/**
 * One row of `selectProjects`. The three counts are computed by subqueries, not stored.
 */
interface ProjectRow {
  readonly id: string;
  readonly title: string;
  readonly author: string | null;
  readonly source_path: string;
  readonly status: ProjectStatus;
  readonly created_at: string;
  readonly updated_at: string;
  readonly cover_page_num: number | null;
  /**
   * Also null in lists, whether or not a cover is stored. Only `getProject` selects it.
   */
  readonly cover_thumbnail: Buffer | null;
  readonly language: string | null;
  readonly page_count: number;
  readonly chapter_count: number;
  readonly version_count: number;
}

/** Lists leave the covers out: no page shows them, and they are most of what a large library holds. */
const selectProjects = (cover = 'NULL') => `
  SELECT p.id, p.title, p.author, p.source_path, p.status, p.created_at, p.updated_at, p.cover_page_num, p.language,
    ${cover} AS cover_thumbnail,
    (SELECT COUNT(*) FROM project_pages WHERE project_id = p.id) AS page_count,
    (SELECT COUNT(*) FROM project_chapters WHERE project_id = p.id) AS chapter_count,
    (SELECT COUNT(*) FROM project_versions WHERE project_id = p.id) AS version_count
  FROM projects p`;

// The two forms in which times are stored sort wrongly as text.
const newestFirst = 'ORDER BY datetime(p.updated_at) DESC, p.rowid DESC';

/**
 * A filter that is NULL switches itself off, so one statement serves every combination. The inner
 * query picks the rowids of one page of results, and the page, chapter and version counts are then
 * computed for those rows alone. The order is given twice: inside it decides which rows fall under
 * the limit, outside it sorts them, since IN keeps no order. `instr` takes '%' and '_' literally.
 */
const searchProjectsSql = `
  ${selectProjects()}
  WHERE p.rowid IN (
    SELECT p.rowid FROM projects p
    WHERE (@search IS NULL OR instr(fold(p.title), @search) OR instr(fold(p.author), @search))
      AND (@status IS NULL OR p.status IN (SELECT value FROM json_each(@status)))
      AND (@authors IS NULL OR p.author IN (SELECT value FROM json_each(@authors)))
      AND (@dateFrom IS NULL OR date(p.updated_at, 'localtime') >= @dateFrom)
      AND (@dateTo IS NULL OR date(p.updated_at, 'localtime') <= @dateTo)
      AND (@languages IS NULL OR p.language IN (SELECT value FROM json_each(@languages)) OR EXISTS (
        SELECT 1 FROM project_pages WHERE project_id = p.id AND ocr_status = 'complete'
          AND detected_lang IN (SELECT value FROM json_each(@languages))))
      AND (@tags IS NULL OR EXISTS (
        SELECT 1 FROM project_tags WHERE project_id = p.id AND tag IN (SELECT value FROM json_each(@tags))))
      AND (@voices IS NULL OR EXISTS (
        SELECT 1 FROM project_versions WHERE project_id = p.id
          AND voice_name IN (SELECT value FROM json_each(@voices))))
    ${newestFirst} LIMIT @limit OFFSET @offset)
  ${newestFirst}`;

const toProject = (row: ProjectRow): Project => ({
  id: row.id,
  title: row.title,
  author: row.author ?? undefined,
  createdAt: row.created_at,
  updatedAt: row.updated_at,
  coverPageNum: row.cover_page_num ?? undefined,
  coverThumbnailBase64: row.cover_thumbnail?.toString('base64'),
  sourcePath: row.source_path,
  status: row.status,
  language: row.language ?? undefined,
  pageCount: row.page_count,
  chapterCount: row.chapter_count,
  versionCount: row.version_count,
});

/** The projects themselves: what the library page lists. */
export function projectOperations(db: Database) {
  const getProject = (id: string): Project | null => {
    const row = db.prepare<ProjectRow>(`${selectProjects('p.cover_thumbnail')} WHERE p.id = ?`).get(id);
    return row ? toProject(row) : null;
  };

  /** The projects that fit all filters that are given, the last changed first. */
  const searchProjects = (filters: ProjectSearchFilters = {}): Project[] => {
    // An empty list means no filter, not "match nothing". Other lists travel as one JSON text,
    // which `json_each` unpacks, so the SQL stays the same for any number of values.
    const list = (values?: readonly string[]) => (values?.length ? JSON.stringify(values) : null);
    // Empty dates and an empty search text count as not given. For the limit only a missing value
    // gets the default, so a limit of 0 finds nothing.
    return db
      .prepare<ProjectRow>(searchProjectsSql)
      .all({
        search: fold(filters.search) || null,
        status: list(filters.status),
        authors: list(filters.authors),
        languages: list(filters.languages),
        tags: list(filters.tags),
        voices: list(filters.voices),
        dateFrom: filters.dateFrom || null,
        dateTo: filters.dateTo || null,
        limit: filters.limit ?? 200,
        offset: filters.offset ?? 0,
      })
      .map(toProject);
  };

  // The column name becomes part of the SQL text, so it must be a literal from this code and never
  // come from a caller. The statement does not set `updated_at`, and an unknown id changes nothing
  // without an error.
  const set = (column: string, id: string, value: unknown) =>
    db.prepare(`UPDATE projects SET ${column} = ? WHERE id = ?`).run(value, id);

  // The query has to name its column `value` and drop duplicates itself, by DISTINCT or UNION.
  const distinct = (sql: string): string[] =>
    db
      .prepare<{ value: string }>(sql)
      .all()
      .map(({ value }) => value);

  return {
    getProject,
    searchProjects,
    // A search without filters, so the order is the same. With the default limit, an offset of 100
    // gives the third page.
    listProjects: (limit = 50, offset = 0): Project[] => searchProjects({ limit, offset }),

    createProject(title: string, author: string | undefined, sourcePath: string): Project {
      const id = randomUUID();
      // One moment serves for both columns, so a new project has equal creation and change times.
      const now = new Date().toISOString();
      return namingCause('Failed to create project', () =>
        db.transaction(() => {
          db.prepare(
            'INSERT INTO projects (id, title, author, created_at, updated_at, source_path) VALUES (?, ?, ?, ?, ?, ?)',
          ).run(id, title, author || null, now, now, sourcePath);
          // Read back within the transaction, because the status and the counts come from the
          // database and not from the arguments.
          const project = getProject(id);
          if (!project) throw new Error(`Failed to retrieve project after creation: ${id}`);
          return project;
        }),
      );
    },

    /** Changes what is given, and stamps the project as changed in any case. An empty author or language goes. */
    updateProject(id: string, changes: ProjectChanges): Project | null {
      // Here undefined means "leave as it is" and null means "clear". So { author: '', language:
      // 'de' } sets the author to NULL, the language to 'de', and nothing else. The keys are
      // column names that end up in the SQL, which is why they are written out here.
      const columns = {
        title: changes.title,
        author: changes.author === undefined ? undefined : changes.author || null,
        cover_page_num: changes.coverPageNum,
        status: changes.status,
        language: changes.language === undefined ? undefined : changes.language || null,
      };
      const given = Object.entries(columns).filter(([, value]) => value !== undefined);
      // Names and values come from the same filtered list, so the placeholders line up, with the
      // id last. When nothing is given, the stamp alone is written.
      db.prepare(
        `UPDATE projects SET updated_at = datetime('now')${given.map(([name]) => `, ${name} = ?`).join('')} WHERE id = ?`,
      ).run(...given.map(([, value]) => value), id);
      return getProject(id);
    },

    updateProjectStatus: (id: string, status: ProjectStatus): void => void set('status', id, status),

    getRedactionMode: (id: string): RedactionMode | null =>
      asRedactionMode(
        db.prepare<{ redaction_mode: unknown }>('SELECT redaction_mode FROM projects WHERE id = ?').get(id)
          ?.redaction_mode,
      ),

    setRedactionMode: (id: string, mode: RedactionMode): void => void set('redaction_mode', id, mode),

    // Writes the page number and its picture in one statement, so the two can't disagree.
    // `updateProject` can change the number alone.
    setCoverPage(id: string, pageNumber: number, thumbnail: Uint8Array): void {
      db.prepare('UPDATE projects SET cover_page_num = ?, cover_thumbnail = ? WHERE id = ?').run(
        pageNumber,
        thumbnail,
        id,
      );
    },

    /** Deletes the project with all its rows. False when there was none. */
    deleteProject: (id: string): boolean => db.prepare('DELETE FROM projects WHERE id = ?').run(id).changes > 0,

    /** Keeps how the scanned files of a text import were read. */
    setScanReads(id: string, files: readonly unknown[]): void {
      // New reads clear the confirmation in the same statement, as it was given for the earlier
      // ones. An empty list is stored as NULL instead of an object without files.
      db.prepare('UPDATE projects SET scan_reads = ?, scan_reads_confirmed_version = NULL WHERE id = ?').run(
        files.length > 0 ? JSON.stringify({ files }) : null,
        id,
      );
    },

    /** Marks a project of several files until their text is stored: its file list is not, so it can't be resumed. */
    markImportSet(id: string, isSet: boolean): void {
      // The row itself is the mark, and its content stays empty. `isImportSet` only asks whether
      // the row exists.
      db.prepare(
        isSet
          ? "INSERT OR REPLACE INTO project_outputs (project_id, output_type, content) VALUES (?, 'import_set', '')"
          : "DELETE FROM project_outputs WHERE project_id = ? AND output_type = 'import_set'",
      ).run(id);
    },

    isImportSet: (id: string): boolean =>
      db.prepare("SELECT 1 FROM project_outputs WHERE project_id = ? AND output_type = 'import_set'").get(id) !==
      undefined,

    getAggregateMetrics(): AggregateMetrics {
      // An aggregate without GROUP BY gives exactly one row even for an empty table, so the result
      // can't be undefined. Queries passed here must be of that kind.
      const count = (sql: string) => db.prepare<{ n: number }>(sql).get()!.n;
      // SUM over no rows is NULL, which COALESCE turns into 0.
      const seconds = count(
        "SELECT COALESCE(SUM(total_duration), 0) AS n FROM project_versions WHERE status = 'complete'",
      );
      // Rounding comes after summing: two versions of 40 seconds make 80 seconds and 1 minute,
      // where rounding each would give 2.
      return {
        totalProjects: count('SELECT COUNT(*) AS n FROM projects'),
        processedPages: count("SELECT COUNT(*) AS n FROM project_pages WHERE ocr_status = 'complete'"),
        audioMinutes: Math.round(seconds / 60),
        redactedSpans: count("SELECT COUNT(*) AS n FROM review_spans WHERE decision != 'rejected'"),
      };
    },

    /** Languages of projects and of their pages. */
    getAllLanguages: (): string[] =>
      distinct(
        `SELECT language AS value FROM projects WHERE language != ''
         UNION SELECT detected_lang FROM project_pages WHERE ocr_status = 'complete' AND detected_lang != '' ORDER BY 1`,
      ),

    getAllVoices: (): string[] =>
      distinct(
        'SELECT DISTINCT voice_name AS value FROM project_versions WHERE voice_name IS NOT NULL ORDER BY voice_name',
      ),

    getAllAuthors: (): string[] =>
      distinct(
        "SELECT DISTINCT author AS value FROM projects WHERE author IS NOT NULL AND author != '' ORDER BY author",
      ),
  };
}
