/*
 * Writes a reviewed text, with tokens in place of what is redacted, to a file that the user picks.
 * The review is frozen into a snapshot first, and the file gets exactly that frozen output. Since
 * the dialog can stay open for long, everything is checked again before the write. A snapshot made
 * for an export that writes no file is dropped; after a write it stays and its use is noted.
 */
import { t } from '../desktop/texts';
import { writeUserFile } from '../desktop/write-file-atomic';
import type { Database } from '../library/database';
import { isRecord } from '../shared/is-record';
import { logEvent } from '../shared/logging/log-event';
import type { ExportFileResult } from '../shared/review';
import { assertProjectId, isCount } from './check-request';
import { assertHandOverAllowed, HandOverRefusal } from './gate/hand-over-gate';
import { dropUnusedSnapshot, FreezeError, type FreezeResult, freezeReview } from './restore/freeze-review';
import { noteUse } from './restore/restore-snapshot-store';
import { SnapshotCheckError, verifySnapshot } from './restore/verify-snapshot';
import { assertReviewRevision, StaleRevisionError } from './review-revision';
import type { ReviewServices } from './review-services';

function checkExportRequest(payload: unknown) {
  if (!isRecord(payload)) throw new Error('review:exportFile: the payload must be an object');
  // The default replaces only a missing format; null is refused. spans are passed on unchecked,
  // since freezeReview refuses bad ones with INVALID_SPANS.
  const { projectId, spans, expectedRevision, format = 'txt' } = payload;
  if (format !== 'txt') throw new Error('review:exportFile: the only format is "txt"');
  assertProjectId(projectId, 'review:exportFile');
  // The first eight characters of the id go into the suggested file name, where a slash would
  // point to another folder.
  if (/[/\\]/.test(projectId)) throw new Error('review:exportFile: projectId must not hold a slash');
  if (!isCount(expectedRevision))
    throw new Error('review:exportFile: expectedRevision must be a whole number, 0 or more');
  return { projectId, spans, expectedRevision, format };
}

/** The codes that the window looks for stand first in the message. */
function freezeOrThrow(db: Database, request: Parameters<typeof freezeReview>[1]): FreezeResult {
  try {
    return freezeReview(db, request);
  } catch (error) {
    if (!(error instanceof FreezeError)) throw error;
    // These two carry a message that says which page or span is meant. The other codes go out
    // alone.
    const tellsWhatToDo = error.code === 'GATE' || error.code === 'INVALID_SPANS';
    throw new Error(tellsWhatToDo ? `${error.code}: ${error.message}` : error.code);
  }
}

/** Throws when anything has changed since the review was frozen. */
function assertStillFrozen(db: Database, projectId: string, frozen: FreezeResult): void {
  assertReviewRevision(db, projectId, frozen.revision);
  try {
    assertHandOverAllowed(db, projectId);
    // A different output falls through to the StaleRevisionError below, just as a snapshot that
    // fails its check does.
    if (verifySnapshot(db, projectId, frozen.snapshotId).output === frozen.output) return;
  } catch (error) {
    if (error instanceof HandOverRefusal) throw new Error(`GATE: ${error.message}`);
    if (!(error instanceof SnapshotCheckError)) throw error;
  }
  throw new StaleRevisionError();
}

/** Saves the user's spans, asks for a file and writes the text with a token for everything that is redacted. */
export async function exportReview({ shell, getDb }: ReviewServices, payload: unknown): Promise<ExportFileResult> {
  const { format, ...request } = checkExportRequest(payload);
  const { projectId } = request;
  const frozen = freezeOrThrow(getDb(), request);
  const { snapshotId, revision, reused } = frozen;
  let filePath: string | null = null;
  try {
    const chosen = await shell.dialog.save({
      defaultPath: `${t('fileName.redacted', { id: projectId.slice(0, 8) })}.${format}`,
      filters: [{ name: t('picker.textFiles'), extensions: [format] }],
    });
    if (chosen) {
      // Nothing is awaited between this check and the write, so no other request can change the
      // review in between.
      assertStillFrozen(getDb(), projectId, frozen);
      writeUserFile(chosen, frozen.output);
      // Set only after the write, because the finally block takes a missing path to mean that no
      // file exists.
      filePath = chosen;
    }
  } finally {
    // Runs after a cancel, a failed check and a failed write alike. A reused snapshot was there
    // before this export, so it is not this export's to drop.
    if (!filePath && !reused) dropUnusedSnapshot(getDb(), projectId, snapshotId);
  }
  // The revision is returned even here, because freezing has already saved the spans and raised
  // it.
  if (!filePath) return { canceled: true, filePath, revision };

  // The file is there: from now on nothing may delete what its tokens stand for, or call this a failure.
  noteUse(getDb(), projectId, snapshotId, { purpose: 'export_file' });
  logEvent('review.exportFile', { snapshot: snapshotId, tokens: frozen.tokenCount, reused });
  return { canceled: false, filePath, revision };
}
