/*
 * Stores and reads the audio versions of a project, each with its chapters. All reading goes
 * through one `select`, which fetches the version rows, then the chapters of all of them, and
 * joins the two in memory. The writing methods each change one table and answer nothing, except
 * that creating reads the new version back and deleting tells whether a row was there. A version
 * starts without chapters: they are added as numbered rows first, and later updates find them by
 * version and index.
 */
import { randomUUID } from 'node:crypto';
import type { ProjectVersion, VersionChapter } from '../../shared/project';
import type { Database } from '../database';
import { namingCause, namingFailure } from '../naming-failure';

/**
 * What a caller may choose. The id and the creation time are set when the row is made.
 */
type NewVersion = Pick<
  ProjectVersion,
  'versionName' | 'ttsProvider' | 'voiceId' | 'voiceName' | 'outputLanguage' | 'outputDir' | 'elevenLabsModel'
>;

/**
 * A row as SQLite returns it, with null where nothing is stored; `toVersion` turns that into
 * undefined.
 */
interface VersionRow {
  readonly id: string;
  readonly project_id: string;
  readonly version_name: string | null;
  readonly tts_provider: string | null;
  readonly voice_id: string | null;
  readonly voice_name: string | null;
  readonly output_language: string | null;
  readonly output_dir: string | null;
  readonly elevenlabs_model: string | null;
  readonly status: string;
  readonly error: string | null;
  readonly created_at: string;
  readonly completed_at: string | null;
  readonly total_duration: number | null;
}

interface VersionChapterRow {
  readonly id: number;
  readonly version_id: string;
  readonly chapter_index: number;
  readonly audio_path: string | null;
  readonly duration_secs: number | null;
  readonly status: string;
}

/**
 * Only null becomes undefined: a duration of 0 stays 0, which `||` would have lost.
 */
const toVersion = (row: VersionRow, chapters: readonly VersionChapter[]): ProjectVersion => ({
  id: row.id,
  projectId: row.project_id,
  versionName: row.version_name ?? undefined,
  ttsProvider: row.tts_provider ?? undefined,
  voiceId: row.voice_id ?? undefined,
  voiceName: row.voice_name ?? undefined,
  outputLanguage: row.output_language ?? undefined,
  outputDir: row.output_dir ?? undefined,
  elevenLabsModel: row.elevenlabs_model ?? undefined,
  status: row.status,
  createdAt: row.created_at,
  completedAt: row.completed_at ?? undefined,
  totalDuration: row.total_duration ?? undefined,
  error: row.error ?? undefined,
  chapters,
});

const toVersionChapter = (row: VersionChapterRow): VersionChapter => ({
  id: row.id,
  versionId: row.version_id,
  chapterIndex: row.chapter_index,
  audioPath: row.audio_path ?? undefined,
  durationSeconds: row.duration_secs ?? undefined,
  status: row.status,
});

/** Audio that earlier releases made of a project. */
export function audioVersionOperations(db: Database) {
  // The condition becomes part of the SQL text, so it must be fixed text from this code with
  // exactly one placeholder; the value from outside is bound to it.
  const select = (condition: string, value: string): ProjectVersion[] => {
    // ISO times sort as text in order of time. Two versions made in the same millisecond are told
    // apart by rowid, the later one first.
    const versions = db
      .prepare<VersionRow>(`SELECT * FROM project_versions WHERE ${condition} ORDER BY created_at DESC, rowid DESC`)
      .all(value);
    if (versions.length === 0) return [];
    // One query serves all versions: three of them give `IN (?,?,?)`, with the ids bound in the
    // same order.
    const chapters = db
      .prepare<VersionChapterRow>(
        `SELECT * FROM version_chapters WHERE version_id IN (${versions.map(() => '?').join()}) ORDER BY chapter_index`,
      )
      .all(...versions.map(({ id }) => id))
      .map(toVersionChapter);
    // Filtering keeps the query's order, so each version has its chapters by ascending index, or
    // an empty list.
    return versions.map((row) =>
      toVersion(
        row,
        chapters.filter(({ versionId }) => versionId === row.id),
      ),
    );
  };

  return {
    // Empty strings are stored as null and so read back as undefined. The status is left to the
    // table's default, which is why the answer is read from the database and not built from the
    // input.
    createVersion(projectId: string, version: NewVersion): ProjectVersion {
      const id = randomUUID();
      return namingCause('Failed to create version', () => {
        db.prepare(
          `INSERT INTO project_versions
             (id, project_id, version_name, tts_provider, voice_id, voice_name, output_language, output_dir,
              elevenlabs_model, created_at)
           VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        ).run(
          id,
          projectId,
          version.versionName || null,
          version.ttsProvider || null,
          version.voiceId || null,
          version.voiceName || null,
          version.outputLanguage || null,
          version.outputDir || null,
          version.elevenLabsModel || null,
          new Date().toISOString(),
        );
        // The insert above has succeeded on the same connection, so there is a row; a failed one
        // has thrown before.
        return select('id = ?', id)[0]!;
      });
    },

    getVersionById: (id: string): ProjectVersion | null => select('id = ?', id)[0] ?? null,

    /** The newest first, each with its chapters. */
    getVersions: (projectId: string): ProjectVersion[] => select('project_id = ?', projectId),

    // Writes all three columns each time: a status other than 'complete' clears the completion
    // time, and a call without an error clears an earlier one.
    updateVersionStatus(id: string, status: string, error?: string): void {
      const completedAt = status === 'complete' ? new Date().toISOString() : null;
      db.prepare('UPDATE project_versions SET status = ?, error = ?, completed_at = ? WHERE id = ?').run(
        status,
        error || null,
        completedAt,
        id,
      );
    },

    updateVersionDetail(id: string, totalDuration: number): void {
      db.prepare('UPDATE project_versions SET total_duration = ? WHERE id = ?').run(totalDuration, id);
    },

    /** True when there was such a version. Its chapters go with it. */
    deleteVersion: (id: string): boolean =>
      namingFailure(
        'deleteVersion',
        id,
        'Failed to delete version',
        () => db.prepare('DELETE FROM project_versions WHERE id = ?').run(id).changes > 0,
      ),

    // Indexes start at 0, so a count of 3 makes 0, 1 and 2, and a count of 0 makes none. The
    // transaction keeps a failure halfway from leaving some of them behind.
    addVersionChapters(id: string, count: number): void {
      namingFailure('addVersionChapters', id, `Failed to add ${count} chapters`, () =>
        db.transaction(() => {
          const insert = db.prepare('INSERT INTO version_chapters (version_id, chapter_index) VALUES (?, ?)');
          for (let index = 0; index < count; index++) insert.run(id, index);
        }),
      );
    },

    // Changes no status; that takes a call of its own. An index without a row changes nothing and
    // doesn't throw.
    updateVersionChapter(id: string, chapterIndex: number, audioPath: string, durationSeconds: number): void {
      db.prepare(
        'UPDATE version_chapters SET audio_path = ?, duration_secs = ? WHERE version_id = ? AND chapter_index = ?',
      ).run(audioPath, durationSeconds, id, chapterIndex);
    },

    updateVersionChapterStatus(id: string, chapterIndex: number, status: string): void {
      db.prepare('UPDATE version_chapters SET status = ? WHERE version_id = ? AND chapter_index = ?').run(
        status,
        id,
        chapterIndex,
      );
    },
  };
}
