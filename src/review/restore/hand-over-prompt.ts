import type { Shell, ShellWindow } from '../../desktop/shell';
import type { Database } from '../../library/database';
import { type ChatApp, chatApps, isChatApp } from '../../shared/chat-apps';
import { logEvent } from '../../shared/logging/log-event';
import type { EgressReply } from '../../shared/restore';
import { type AiPrompt, AiPromptError, buildAiPrompt } from '../ai/build-ai-prompt';
import { isId } from '../check-request';
import { RestoreSnapshotStore } from './restore-snapshot-store';

/** The link that opens a chat with the prompt in it. Null for a prompt that is too long. */
function buildEgressLink(target: ChatApp, prompt: string): string | null {
  const { base, longestPrompt } = chatApps[target];
  return prompt.length > longestPrompt ? null : `${base}?q=${encodeURIComponent(prompt)}`;
}

/** Copies a prompt, or opens it in a chat app, once for each click. One that is too long for a link is copied, and the bare app opened. */
export async function handOverPrompt(
  shell: Shell,
  window: Pick<ShellWindow, 'takeClick'>,
  db: Database,
  { projectId, snapshotId, packItemId, kind, target }: Record<string, unknown>,
): Promise<EgressReply> {
  const app = kind === 'deeplink' && isChatApp(target) ? target : null;
  if (!isId(projectId) || !isId(snapshotId) || !isId(packItemId) || (kind !== 'copy' && !app))
    return { ok: false, code: 'INVALID_REQUEST' };

  let prompt: AiPrompt;
  try {
    prompt = buildAiPrompt(db, { projectId, snapshotId, task: { kind: 'item', packItemId } });
  } catch (error) {
    if (!(error instanceof AiPromptError)) throw error;
    const { code, message } = error;
    logEvent('restore.egress.refused', { code });
    return { ok: false, code, ...((code === 'GATE' || code === 'PROJECT_NOT_FOUND') && { message }) };
  }
  if (!window.takeClick()) {
    logEvent('restore.egress.refused', { code: 'NO_CLICK' });
    return { ok: false, code: 'NO_CLICK' };
  }

  try {
    const link = app && buildEgressLink(app, prompt.prompt);
    const isOpened = link !== null && (await opens(shell, link));
    if (!isOpened) await shell.copyText(prompt.prompt);
    new RestoreSnapshotStore(db).recordUse(projectId, snapshotId, {
      purpose: isOpened ? 'prompt_deeplink' : 'prompt_clipboard',
      target: app,
      promptRef: prompt.promptRef,
      promptVersion: prompt.promptVersion,
    });
    const fellBackToClipboard = app !== null && !isOpened;
    const isMissing = fellBackToClipboard && !(await opens(shell, chatApps[app].base)); // the copy fits into any other
    logEvent('restore.egress', { snapshot: snapshotId, kind, fellBackToClipboard });
    return { ok: true, ...(fellBackToClipboard && { fellBackToClipboard }), ...(isMissing && { isMissing }) };
  } catch (error) {
    logEvent('restore.egress.failed', {}, error);
    return { ok: false, code: 'EGRESS_FAILED' };
  }
}

/** Desktops refuse long addresses, and some have no program for them. The reason holds the prompt, so nobody logs it. */
const opens = (shell: Shell, link: string): Promise<boolean> =>
  shell.openUrl(link).then(
    () => true,
    () => false,
  );
