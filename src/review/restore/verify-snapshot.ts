import type { Database } from '../../library/database';
import { loadReviewText } from '../../library/review-text';
import type { MaskEntry } from '../../shared/mask-entries';
import { pseudonymiseText } from '../../shared/pseudonymise-text';
import { readReviewMask } from '../review-spans';
import { computeContentKey, hashText } from './content-key';
import type { SnapshotHeader } from './create-snapshot';
import { RestoreSnapshotStore } from './restore-snapshot-store';

/** A stored snapshot can't be made again from the review as it is now. */
export class SnapshotCheckError extends Error {
  override readonly name = 'SnapshotCheckError';
  readonly code: 'SNAPSHOT_NOT_FOUND' | 'SOURCE_CHANGED' | 'OUTPUT_CHANGED';

  constructor(code: SnapshotCheckError['code']) {
    super(code);
    this.code = code;
  }
}

/** Makes the text of a stored snapshot again. Null when it comes out differently than the first time. */
export function rebuildOutput(header: SnapshotHeader, source: string, mask: readonly MaskEntry[]): string | null {
  const { text } = pseudonymiseText(source, mask, header);
  return hashText(text) === header.outputHash ? text : null;
}

/** The text of a snapshot, made again from the review. Throws when either has changed since. */
export function verifySnapshot(
  db: Database,
  projectId: string,
  snapshotId: string,
): { header: SnapshotHeader; output: string } {
  const header = new RestoreSnapshotStore(db).findById(projectId, snapshotId);
  if (!header) throw new SnapshotCheckError('SNAPSHOT_NOT_FOUND');
  const { text } = loadReviewText(db, projectId);
  const mask = readReviewMask(db, projectId);
  if (computeContentKey(text, mask, header.formatVersion).contentKey !== header.contentKey)
    throw new SnapshotCheckError('SOURCE_CHANGED');
  const output = rebuildOutput(header, text, mask);
  if (output === null) throw new SnapshotCheckError('OUTPUT_CHANGED');
  return { header, output };
}
