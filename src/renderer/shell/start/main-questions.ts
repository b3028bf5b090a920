import type { Bridge } from '../../../shared/channels';
import type { Confirmation } from '../services/confirm';

/** Puts the questions of the main process to the user, and hands back the answers. Returns what ends that. */
export const passOnQuestions = ({ dialog }: Pick<Bridge, 'dialog'>, { confirm }: Confirmation): (() => void) =>
  dialog.onConfirmRequest(({ requestId, ...question }) => {
    void confirm({ type: 'warning', ...question }).then((answer) => dialog.respondConfirm(requestId, answer));
  });
