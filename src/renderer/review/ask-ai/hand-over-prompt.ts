/*
 * Checks the text, asks the user, then sends the prompt and the frozen text out through the
 * bridge. The reply ends as a message under the prompt's key, or as none.
 */
import type { ChatApp } from '../../../shared/chat-apps';
import { i18n } from '../../shell/language/i18n';
import { asRefusal } from '../refusal';
import type { AskAi } from './ask-ai';
import { refusalText, withFrozenSnapshot } from './with-frozen-snapshot';

/** Copies a prompt with the redacted text, or opens both in a chat app. */
export async function handOverPrompt(askAi: AskAi, packItemId: string, target?: ChatApp): Promise<void> {
  const { projectId, bridge } = askAi.review;
  const key = askAi.keyOf(packItemId);
  // The check comes first, so nobody is asked about a text that can't go.
  if (!(await askAi.isFit()) || !(await askAi.confirm(target ? 'link' : 'copy'))) return;
  const way = target ? ({ kind: 'deeplink', target } as const) : ({ kind: 'copy' } as const);
  const reply = await withFrozenSnapshot(askAi, (snapshotId) =>
    bridge.restore.egress({ projectId, snapshotId, packItemId, ...way }).catch(asRefusal),
  );
  if (!reply) return;
  if (!reply.ok) return askAi.tell(key, refusalText(reply.code));
  const whyCopied = i18n.t(reply.isMissing ? 'review.packs.noApp' : 'review.packs.tooLong');
  // An empty message clears the warning that an earlier try left under this key.
  askAi.tell(key, reply.fellBackToClipboard ? whyCopied : '');
  if (!target) askAi.showCopied(key);
}
