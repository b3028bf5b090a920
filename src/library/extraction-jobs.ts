/*
 * Stores extraction jobs in the extraction_jobs table and hands them out as job objects. Reads go
 * through select, which maps rows in the order they were inserted; both cancellations go through
 * cancel, which leaves jobs that have already ended alone. A job is inserted, moves through
 * progress and status updates, and ends with a status that may carry a completion time.
 */
import { randomUUID } from 'node:crypto';
import type { ExtractionJob, ExtractionJobStatus, ExtractionType } from '../shared/project';
import type { Database } from './database';
import { namingCause } from './naming-failure';

/**
 * A row as SQLite returns it: column names in snake case, and null where there is no value.
 */
interface JobRow {
  readonly id: string;
  readonly project_id: string;
  readonly language_code: string;
  readonly extraction_type: ExtractionType;
  readonly source_language_code: string | null;
  readonly status: ExtractionJobStatus;
  readonly progress_pages: number;
  readonly total_pages: number;
  readonly error: string | null;
  readonly created_at: string;
  readonly completed_at: string | null;
}

/**
 * What the caller decides. The id is made on insertion, and columns that the insert doesn't name
 * take their table defaults.
 */
interface NewExtractionJob {
  readonly languageCode: string;
  readonly extractionType: ExtractionType;
  readonly totalPages: number;
  readonly sourceLanguageCode?: string;
}

/**
 * Null turns into undefined, since the optional fields of a job are left out rather than null.
 */
const toJob = (row: JobRow): ExtractionJob => ({
  id: row.id,
  projectId: row.project_id,
  languageCode: row.language_code,
  extractionType: row.extraction_type,
  sourceLanguageCode: row.source_language_code ?? undefined,
  status: row.status,
  progressPages: row.progress_pages,
  totalPages: row.total_pages,
  error: row.error ?? undefined,
  createdAt: row.created_at,
  completedAt: row.completed_at ?? undefined,
});

/**
 * Spliced into SQL as text, so that cancelling, listing active jobs and marking stale ones agree
 * on what counts as unfinished.
 */
const unfinished = "status IN ('pending', 'processing')";
/**
 * Statuses that get a completion time. 'interrupted' isn't among them.
 */
const stamped: readonly ExtractionJobStatus[] = ['complete', 'error', 'cancelled'];

/** The runs that read a document in further languages. */
export function extractionJobOperations(db: Database) {
  // The condition becomes part of the SQL, so it must be fixed text; anything from a caller
  // belongs in values, one for each question mark.
  const select = (condition: string, ...values: unknown[]): ExtractionJob[] =>
    db
      .prepare<JobRow>(`SELECT * FROM extraction_jobs WHERE ${condition} ORDER BY rowid`)
      .all(...values)
      .map(toJob);

  // The time fills the first question mark, so the condition's own values must follow it.
  const cancel = (condition: string, ...values: unknown[]): number =>
    db
      .prepare(`UPDATE extraction_jobs SET status = 'cancelled', completed_at = ? WHERE ${unfinished} AND ${condition}`)
      .run(new Date().toISOString(), ...values).changes;

  return {
    createExtractionJob(projectId: string, job: NewExtractionJob): ExtractionJob {
      const id = randomUUID();
      return namingCause('Failed to create extraction job', () => {
        // An empty source language is stored as null, like a missing one.
        db.prepare(
          `INSERT INTO extraction_jobs
             (id, project_id, language_code, extraction_type, source_language_code, total_pages)
           VALUES (?, ?, ?, ?, ?, ?)`,
        ).run(id, projectId, job.languageCode, job.extractionType, job.sourceLanguageCode || null, job.totalPages);
        // Read back so that the answer holds the table defaults too. The insert would have thrown
        // otherwise, so the row is there.
        return select('id = ?', id)[0]!;
      });
    },

    getExtractionJob: (id: string): ExtractionJob | null => select('id = ?', id)[0] ?? null,
    getExtractionJobs: (projectId: string): ExtractionJob[] => select('project_id = ?', projectId),
    getActiveExtractionJobs: (projectId: string): ExtractionJob[] =>
      select(`project_id = ? AND ${unfinished}`, projectId),

    // Replaces the page count instead of adding to it, and moves a pending job to 'processing'.
    updateExtractionJobProgress(id: string, pagesDone: number): void {
      db.prepare("UPDATE extraction_jobs SET progress_pages = ?, status = 'processing' WHERE id = ?").run(
        pagesDone,
        id,
      );
    },

    // Writes all three columns: without an error the earlier one is cleared, and a status outside
    // the stamped ones clears the completion time.
    updateExtractionJobStatus(id: string, status: ExtractionJobStatus, error?: string): void {
      const completedAt = stamped.includes(status) ? new Date().toISOString() : null;
      db.prepare('UPDATE extraction_jobs SET status = ?, error = ?, completed_at = ? WHERE id = ?').run(
        status,
        error || null,
        completedAt,
        id,
      );
    },

    // False when no job has this id.
    deleteExtractionJob: (id: string): boolean =>
      db.prepare('DELETE FROM extraction_jobs WHERE id = ?').run(id).changes > 0,

    cancelExtractionJobsByProject: (projectId: string): void => void cancel('project_id = ?', projectId),
    /** Answers how many jobs were cancelled. */
    cancelExtractionJobsByLanguage: (projectId: string, languageCode: string): number =>
      cancel('project_id = ? AND language_code = ?', projectId, languageCode),

    /** Ends the jobs that an earlier process left unfinished, and answers how many. */
    markStaleJobsAsInterrupted: (): number =>
      db.prepare(`UPDATE extraction_jobs SET status = 'interrupted' WHERE ${unfinished}`).run().changes,
  };
}
