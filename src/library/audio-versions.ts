/*
 * Reads the audio versions of a project from the database and turns the rows into the shared
 * types. One query fetches the versions and a second all their chapters, which are then dealt out
 * to the versions in memory. Nothing here writes.
 */
import type { ProjectVersion, VersionChapter } from '../shared/project';
import type { Database } from './database';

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
 * An empty column comes as null and goes on as undefined; a 0 or an empty text stays, since ??
 * replaces only null and undefined.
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
export const audioVersionOperations = (db: Database) => ({
  /** The newest first, each with its chapters. */
  getVersions(projectId: string): ProjectVersion[] {
    // rowid settles the order of versions with the same created_at: the higher one comes first.
    const versions = db
      .prepare<VersionRow>('SELECT * FROM project_versions WHERE project_id = ? ORDER BY created_at DESC, rowid DESC')
      .all(projectId);
    if (versions.length === 0) return [];
    // The join finds the chapters through their versions, since a chapter row holds no project id.
    // One query serves all versions.
    const chapters = db
      .prepare<VersionChapterRow>(
        `SELECT c.* FROM version_chapters c JOIN project_versions v ON v.id = c.version_id
         WHERE v.project_id = ? ORDER BY c.chapter_index`,
      )
      .all(projectId)
      .map(toVersionChapter);
    // filter keeps the order of the query, so the chapters of each version stay sorted by
    // chapter_index. A version without chapters gets an empty list.
    return versions.map((row) =>
      toVersion(
        row,
        chapters.filter(({ versionId }) => versionId === row.id),
      ),
    );
  },
});
