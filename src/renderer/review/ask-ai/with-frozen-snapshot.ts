import { i18n } from '../../shell/language/i18n';
import { beforeHandOff, freeze } from '../hand-over';
import { asRefusal } from '../refusal';
import type { AskAi } from './ask-ai';

/** The snapshot no longer is what the review says. */
const changedCodes: ReadonlySet<unknown> = new Set(['SNAPSHOT_STALE', 'SOURCE_CHANGED', 'SNAPSHOT_NOT_FOUND']);

/** Why the main process did not let the text leave. */
export function refusalText(code: string): string {
  if (code === 'GATE') return i18n.t('failure.GATE');
  if (code === 'PROMPT_TOO_LARGE') return i18n.t('review.packs.promptTooLong');
  return i18n.t('review.packs.notHandedOverCode', { code });
}

async function freezeAnew(askAi: AskAi): Promise<string | null> {
  const reply = await freeze(askAi.review).catch(asRefusal);
  if (reply.ok) {
    askAi.keepSnapshot(reply.snapshotId);
    return reply.snapshotId;
  }
  askAi.set({ error: refusalText(reply.code) });
  return null;
}

/**
 * Makes a call that hands over the frozen review. When the review has changed since it was frozen, it is checked and
 * frozen once more. Answers null when nothing was sent, and the user has read why.
 */
export async function withFrozenSnapshot<Reply extends object>(
  askAi: AskAi,
  call: (snapshotId: string) => Promise<Reply | null>,
): Promise<Reply | null> {
  const snapshotId = askAi.snapshotId ?? (await freezeAnew(askAi));
  const reply = snapshotId && (await call(snapshotId));
  if (!reply || !('code' in reply && changedCodes.has(reply.code))) return reply || null;

  askAi.snapshotId = null;
  // More may stand in clear now.
  const anew = (await beforeHandOff(askAi.review)) && (await freezeAnew(askAi));
  return anew ? call(anew) : null;
}
