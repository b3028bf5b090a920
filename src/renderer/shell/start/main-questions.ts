import type { ConfirmRequest } from '../../../shared/app';
import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';

/** Questions of the main process to the user: one at a time, each answered exactly once. */
export class MainQuestions extends Model<{ readonly open: boolean; readonly request: ConfirmRequest }> {
  readonly #dialog: Bridge['dialog'];

  constructor({ dialog }: Pick<Bridge, 'dialog'>) {
    super({ open: false, request: { requestId: '', message: '' } });
    this.#dialog = dialog;
  }

  start(): () => void {
    return this.#dialog.onConfirmRequest((request) => {
      this.answer(false); // whoever asked before must not wait for ever
      this.update({ open: true, request });
    });
  }

  readonly answer = (confirmed: boolean): void => {
    if (!this.state.open) return;
    this.#dialog.respondConfirm(this.state.request.requestId, confirmed);
    this.update({ open: false });
  };
}
