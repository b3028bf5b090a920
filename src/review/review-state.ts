import type { Database } from '../library/database';
import { parseRecord, textsIn } from '../shared/is-record';
import { asRedactionMode, type RedactionMode } from '../shared/pii';
import type { FailedEngines } from '../shared/review';

/** What a project's row says of its review. */
interface ReviewState {
  readonly title: string;
  readonly mode: RedactionMode | null;
  readonly language: string | null;
  /** How often the spans have been rewritten. */
  readonly revision: number;
  /** The engines that were missing in the last detection. A record that can't be read names none, and still blocks. */
  readonly degraded: FailedEngines | null;
  /** How well the scans among the text files were read, as stored. */
  readonly scanReads: string | null;
  readonly scanReadsConfirmedVersion: string | null;
}

interface StoredState extends Omit<ReviewState, 'mode' | 'degraded'> {
  readonly mode: string | null;
  readonly degraded: string | null;
}

const parseDegraded = (stored: string | null): FailedEngines | null =>
  stored ? { failed: textsIn(parseRecord(stored)?.failed) } : null;

/** Undefined when there is no such project. */
export function findReviewState(db: Database, projectId: string): ReviewState | undefined {
  const stored = db
    .prepare<StoredState>(
      `SELECT title, redaction_mode AS mode, language, review_revision AS revision, detection_degraded AS degraded,
         scan_reads AS scanReads, scan_reads_confirmed_version AS scanReadsConfirmedVersion
       FROM projects WHERE id = ?`,
    )
    .get(projectId);
  return stored && { ...stored, mode: asRedactionMode(stored.mode), degraded: parseDegraded(stored.degraded) };
}

export function readReviewState(db: Database, projectId: string): ReviewState {
  const state = findReviewState(db, projectId);
  if (!state) throw new Error('project not found');
  return state;
}
