/*
 * Connects the restore channels to the code that freezes, hands over, restores, saves and deletes.
 * Each handler goes through the local handle function, which applies a rate limit, refuses
 * payloads that are no records and turns a thrown error into a logged INTERNAL refusal. Handlers
 * check ids themselves or pass the payload on to a function that does its own checks. The database
 * is asked for with getDb on each request, so no handler holds on to one. Log entries carry codes,
 * counts and snapshot ids, not text of the answer.
 */
import { handleLimited, type LimitName } from '../../desktop/handle-limited';
import type { ShellWindow } from '../../desktop/shell';
import { t } from '../../desktop/texts';
import { writeUserFile } from '../../desktop/write-file-atomic';
import type { Answer, RequestChannel } from '../../shared/channels';
import { isRecord } from '../../shared/is-record';
import { logEvent } from '../../shared/logging/log-event';
import type { LogEventId } from '../../shared/logging/log-events';
import type { RestoreApplyResult, RestoreRefusal } from '../../shared/restore';
import { isCount, isId } from '../check-request';
import type { ReviewServices } from '../review-services';
import { applyRestoreRequest, listSnapshotsWithCurrency } from './apply-restore-request';
import { FreezeError, freezeReview } from './freeze-review';
import { handOverPrompt } from './hand-over-prompt';
import { RestoreSnapshotStore } from './restore-snapshot-store';

type RestoreChannel = Extract<RequestChannel, `restore:${string}`>;

/**
 * Without a message the field is left out altogether, rather than set to undefined.
 */
const refuse = (code: string, message?: string): RestoreRefusal => ({ ok: false, code, ...(message && { message }) });
const succeed = <Fields>(fields: Fields) => ({ ok: true as const, ...fields });

/**
 * Freezes a review into a snapshot, hands its text to an AI, and restores the answer. Refusals are answers with a code,
 * never errors.
 */
export function registerRestoreHandlers({ shell, getDb }: ReviewServices): void {
  /** Registers a handler that takes a record. What it throws is logged under the event. */
  function handle<C extends RestoreChannel>(
    channel: C,
    limit: LimitName,
    failure: LogEventId,
    answer: (payload: Record<string, unknown>, window: ShellWindow) => Answer<C> | Promise<Answer<C>>,
  ): void {
    const answerSafely = async (window: ShellWindow, payload: unknown): Promise<Answer<C> | RestoreRefusal> => {
      if (!isRecord(payload)) return refuse('INVALID_REQUEST');
      try {
        // The await matters: a promise returned without it would reject outside this try, and the
        // caller would get an error instead of INTERNAL.
        return await answer(payload, window);
      } catch (error) {
        logEvent(failure, {}, error);
        return refuse('INTERNAL');
      }
    };
    handleLimited(shell, channel, { limit, refuse: () => refuse('RATE_LIMIT') as Answer<C> }, answerSafely as never);
  }

  handle('restore:freeze', 'projectCrud', 'restore.freeze.failed', ({ projectId, spans, expectedRevision }) => {
    if (!isId(projectId) || !isCount(expectedRevision)) return refuse('INVALID_REQUEST');
    try {
      // output and header are taken out so that the reply carries neither the frozen text nor the
      // full header.
      const { output, header, ...frozen } = freezeReview(getDb(), { projectId, spans, expectedRevision });
      const { snapshotId, tokenCount, reused, revision } = frozen;
      logEvent('restore.freeze', { snapshot: snapshotId, tokens: tokenCount, reused, revision });
      return succeed(frozen);
    } catch (error) {
      // Anything but a FreezeError goes on to the catch in handle, which logs it as a failure and
      // not as a refusal.
      if (!(error instanceof FreezeError)) throw error;
      const { code, message } = error;
      logEvent('restore.freeze.refused', { code });
      return refuse(code, code === 'GATE' || code === 'INVALID_SPANS' ? message : undefined);
    }
  });

  handle('restore:egress', 'readOperation', 'restore.egress.failed', (payload, window) =>
    handOverPrompt(shell, window, getDb(), payload),
  );

  handle('restore:listSnapshots', 'projectCrud', 'restore.apply.failed', ({ projectId }) =>
    isId(projectId) ? succeed({ snapshots: listSnapshotsWithCurrency(getDb(), projectId) }) : refuse('INVALID_REQUEST'),
  );

  handle('restore:apply', 'readOperation', 'restore.apply.failed', (payload) => {
    const reply = applyRestoreRequest(getDb(), payload);
    logRestore(reply);
    return reply;
  });

  handle('restore:saveRestored', 'projectCrud', 'restore.apply.failed', async (payload) => {
    // A file is saved for a named snapshot only, so a request without one ends here.
    if (payload.snapshotId === undefined) return refuse('INVALID_REQUEST');
    // The text is restored afresh from the payload, and before the dialog, so a refused request
    // never asks for a file name.
    const reply = applyRestoreRequest(getDb(), payload);
    if (!reply.ok) return reply;
    const filePath = await shell.dialog.save({
      defaultPath: `${t('fileName.restored')}.txt`,
      filters: [{ name: t('picker.textFiles'), extensions: ['txt'] }],
    });
    // Closing the dialog is a success with canceled set, not a refusal.
    if (!filePath) return succeed({ canceled: true, filePath });
    // The segments cover the whole answer in order, with kept tokens as written, so joining them
    // without a separator gives the complete text.
    writeUserFile(filePath, reply.result.segments.map(({ text }) => text).join(''));
    logEvent('restore.saved', { snapshot: reply.snapshotId });
    return succeed({ canceled: false, filePath });
  });

  handle('restore:deleteSnapshot', 'projectCrud', 'restore.apply.failed', ({ projectId, snapshotId }) => {
    if (!isId(projectId) || !isId(snapshotId)) return refuse('INVALID_REQUEST');
    const deleted = new RestoreSnapshotStore(getDb()).deleteSnapshot(projectId, snapshotId);
    // Deleting a snapshot that is not there succeeds too, with deleted false and a logged count of
    // 0.
    logEvent('restore.deleted', { count: deleted ? 1 : 0 });
    return succeed({ deleted });
  });

  handle('restore:deleteAllForProject', 'projectCrud', 'restore.apply.failed', ({ projectId }) => {
    if (!isId(projectId)) return refuse('INVALID_REQUEST');
    const deleted = new RestoreSnapshotStore(getDb()).deleteAllForProject(projectId);
    logEvent('restore.deleted', { count: deleted });
    return succeed({ deleted });
  });
}

function logRestore(reply: RestoreApplyResult | RestoreRefusal): void {
  if (!reply.ok) {
    logEvent('restore.apply.refused', { code: reply.code });
    return;
  }
  const { counts } = reply.result;
  // What remains in left is every kind that was neither restored nor withheld, so a new kind is
  // counted without a change here. With exact 2, normalised 1, withheld 1, unknown 1 and malformed
  // 2, the log says restored 3, withheld 1, left 3.
  const { exact, normalised, withheld, ...left } = counts;
  logEvent('restore.apply', {
    snapshot: reply.snapshotId,
    recognised: reply.recognised,
    restored: exact + normalised,
    withheld,
    left: Object.values(left).reduce((sum, count) => sum + count, 0),
  });
}
