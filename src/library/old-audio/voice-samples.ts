/*
 * Keeps voice recordings in the table voice_samples: it saves, reads and deletes them, one by one
 * or for a whole project. Rows that are read pass through `toSample`, which turns column names
 * into field names, and a save reads its row back the same way, so callers get one shape from
 * both. The operations share the database handle and hold no state of their own.
 */
import type { Database } from '../database';
import { namingCause } from '../naming-failure';

/** A short recording of a voice, which earlier releases kept with a project. */
interface VoiceSample {
  readonly id: string;
  readonly projectId: string;
  readonly voiceId: string;
  readonly voiceName: string;
  readonly provider: string;
  readonly audioData: Uint8Array;
  /** In seconds. */
  readonly duration: number;
  readonly textPreview: string;
  readonly createdAt: string;
}

interface SampleRow {
  readonly id: string;
  readonly project_id: string;
  readonly voice_id: string;
  readonly voice_name: string;
  readonly provider: string;
  readonly audio_data: Uint8Array;
  readonly duration: number;
  readonly text_preview: string;
  readonly created_at: string;
}

/**
 * Renames without converting, so a new column has to be added to the row type, the sample type and
 * here.
 */
const toSample = (row: SampleRow): VoiceSample => ({
  id: row.id,
  projectId: row.project_id,
  voiceId: row.voice_id,
  voiceName: row.voice_name,
  provider: row.provider,
  audioData: row.audio_data,
  duration: row.duration,
  textPreview: row.text_preview,
  createdAt: row.created_at,
});

export function voiceSampleOperations(db: Database) {
  const getSample = (id: string): VoiceSample | null => {
    const row = db.prepare<SampleRow>('SELECT * FROM voice_samples WHERE id = ?').get(id);
    // An unknown id gives null rather than an error.
    return row ? toSample(row) : null;
  };

  return {
    // The caller leaves out `createdAt`, and the INSERT doesn't name it either. The answer is
    // therefore read from the database instead of built from the argument.
    saveSample: (sample: Omit<VoiceSample, 'createdAt'>): VoiceSample =>
      namingCause('Failed to save sample', () => {
        db.prepare(
          `INSERT INTO voice_samples
             (id, project_id, voice_id, voice_name, provider, audio_data, duration, text_preview)
           VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
        ).run(
          sample.id,
          sample.projectId,
          sample.voiceId,
          sample.voiceName,
          sample.provider,
          sample.audioData,
          sample.duration,
          sample.textPreview,
        );
        // A failed INSERT throws before this line, so the row is there to be found.
        return getSample(sample.id)!;
      }),

    getSample,

    /** The newest first. */
    getSamplesForProject: (projectId: string): VoiceSample[] =>
      db
        .prepare<SampleRow>('SELECT * FROM voice_samples WHERE project_id = ? ORDER BY created_at DESC, rowid DESC')
        .all(projectId)
        .map(toSample),

    // False means that no row had this id, so deleting twice does no harm.
    deleteSample: (id: string): boolean => db.prepare('DELETE FROM voice_samples WHERE id = ?').run(id).changes > 0,

    deleteSamplesForProject(projectId: string): void {
      db.prepare('DELETE FROM voice_samples WHERE project_id = ?').run(projectId);
    },
  };
}
