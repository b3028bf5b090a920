import type { Database } from '../../library/database';
import { isReviewed } from '../../library/outdated-spans';
import { loadReviewText } from '../../library/review-text';
import { applyRedaction } from '../../shared/apply-redaction';
import { errorMessageOf } from '../../shared/logging/errors';
import type { FreezeReply } from '../../shared/restore';
import { assertHandOverAllowed, assertSpansFitText, HandOverRefusal } from '../gate/hand-over-gate';
import { matchSpansToText } from '../load-review';
import { noteWrite, StaleRevisionError } from '../review-revision';
import { readReviewMask, saveReviewSpans } from '../review-spans';
import { findReviewState } from '../review-state';
import { SpanValidationError, validateReviewSpans } from '../validate-review-spans';
import { computeContentKey } from './content-key';
import { createSnapshot, NamespaceExhaustedError, type SnapshotHeader } from './create-snapshot';
import { RestoreSnapshotStore } from './restore-snapshot-store';
import { rebuildOutput } from './verify-snapshot';

type FreezeErrorCode =
  | 'PROJECT_NOT_FOUND'
  | 'NOT_DETECTED'
  | 'GATE'
  | 'INVALID_SPANS'
  | 'SPANS_DO_NOT_MATCH_TEXT'
  | 'STALE_REVISION'
  | 'SNAPSHOT_MISMATCH'
  | 'NAMESPACE_COLLISION';

/** Why a review could not be frozen. The message of "GATE" and "INVALID_SPANS" tells the user what to do. */
export class FreezeError extends Error {
  override readonly name = 'FreezeError';
  readonly code: FreezeErrorCode;

  constructor(code: FreezeErrorCode, message: string = code) {
    super(message);
    this.code = code;
  }
}

export interface FreezeResult extends Omit<FreezeReply, 'ok'> {
  readonly output: string;
  readonly header: SnapshotHeader;
}

interface FreezeRequest {
  readonly projectId: string;
  readonly spans: unknown;
  readonly expectedRevision: number;
}

/** What the steps of a freeze refuse it with. Any other failure is passed on as it is. */
const refusals = [
  [HandOverRefusal, 'GATE'],
  [SpanValidationError, 'INVALID_SPANS'],
  [StaleRevisionError, 'STALE_REVISION'],
  [NamespaceExhaustedError, 'NAMESPACE_COLLISION'],
] as const;

/** Snapshots that were handed out again since Quorvan started: their tokens may be on their way already. */
const snapshotsInUse = new Set<string>();

/**
 * Saves the user's spans and answers the text that may leave Quorvan, with the snapshot that can restore it. On any
 * failure nothing is saved.
 */
export function freezeReview(db: Database, request: FreezeRequest): FreezeResult {
  try {
    const frozen = db.transaction(() => saveAndFreeze(db, request));
    noteWrite(request.projectId, request.expectedRevision, frozen.revision);
    return frozen;
  } catch (error) {
    const refusal = refusals.find(([kind]) => error instanceof kind);
    throw refusal ? new FreezeError(refusal[1], errorMessageOf(error)) : error;
  }
}

function saveAndFreeze(db: Database, request: FreezeRequest): FreezeResult {
  const { projectId } = request;
  const project = findReviewState(db, projectId);
  if (!project) throw new FreezeError('PROJECT_NOT_FOUND', 'project not found');
  const { text } = loadReviewText(db, projectId);
  const revision = saveFrozenSpans(db, request, text);
  assertHandOverAllowed(db, projectId);

  const store = new RestoreSnapshotStore(db);
  const mask = readReviewMask(db, projectId);
  const known = store.findByContentKey(projectId, computeContentKey(text, mask).contentKey);
  if (known) {
    const output = rebuildOutput(known, text, mask);
    if (output === null) throw new FreezeError('SNAPSHOT_MISMATCH');
    snapshotsInUse.add(known.id);
    return toResult(known, output, revision, true);
  }
  const snapshot = createSnapshot({
    redactionMode: project.mode,
    language: project.language,
    projectId,
    source: text,
    mask,
    reviewRevision: revision,
    isNamespaceTaken: (code) => store.isNamespaceTaken(code),
  });
  store.insertSnapshot(snapshot);
  return toResult(store.findById(projectId, snapshot.header.id)!, snapshot.output, revision, false);
}

/** Tests the window's spans, saves them and answers the new revision. */
function saveFrozenSpans(db: Database, { projectId, spans, expectedRevision }: FreezeRequest, text: string): number {
  if (!isReviewed(db, projectId) && Array.isArray(spans) && spans.length === 0)
    throw new FreezeError('NOT_DETECTED', 'Run detection before the text leaves Quorvan.');
  assertSpansFitText(db, projectId);
  const checked = validateReviewSpans(spans, text.length);
  if (matchSpansToText(checked, text).mismatched.length > 0)
    throw new FreezeError(
      'SPANS_DO_NOT_MATCH_TEXT',
      'the spans on screen belong to an older version of the text; reload the review before handing the text over',
    );
  return saveReviewSpans(db, projectId, checked, { expectedRevision, redactedText: applyRedaction(text, checked) });
}

const toResult = (header: SnapshotHeader, output: string, revision: number, reused: boolean): FreezeResult => ({
  snapshotId: header.id,
  namespace: header.namespace,
  revision,
  tokenCount: header.tokenCount,
  legacyGrouping: header.legacyGrouping,
  reused,
  output,
  header,
});

/** Deletes a snapshot that was made for a hand-over which did not happen, unless somebody else works with it by now. */
export function dropUnusedSnapshot(db: Database, projectId: string, snapshotId: string): void {
  const store = new RestoreSnapshotStore(db);
  const isUsed = snapshotsInUse.has(snapshotId) || Boolean(store.findById(projectId, snapshotId)?.lastUsedAt);
  if (!isUsed) store.deleteSnapshot(projectId, snapshotId);
}
