import type { Bridge } from '../../../shared/channels';
import type { RestoreApplyResult, RestoreRefusal, SnapshotCurrency, SnapshotSummary } from '../../../shared/restore';
import { Model } from '../../model';
import { i18n } from '../../shell/language/i18n';
import type { Confirmation } from '../../shell/services/confirm';
import { asRefusal } from '../refusal';

const { t } = i18n;

/** A text that was exported or sent, and what its placeholders stand for. */
export type SavedText = SnapshotSummary & SnapshotCurrency;

interface RestoreAnswerState {
  /** Null until they were read. */
  readonly savedTexts: readonly SavedText[] | null;
  readonly listFailed: boolean;
  readonly answer: string;
  /** Null lets the codes in the answer decide. */
  readonly selectedId: string | null;
  readonly busy: boolean;
  readonly reply: RestoreApplyResult | RestoreRefusal | null;
  /** The answer that the reply was made from, and whether it shows credentials. */
  readonly restored: { readonly answer: string; readonly revealCredentials: boolean };
  readonly copied: boolean;
  /** Why the restored text could not be copied or saved. */
  readonly actionError: string | null;
}

const initialState: RestoreAnswerState = {
  savedTexts: null,
  listFailed: false,
  answer: '',
  selectedId: null,
  busy: false,
  reply: null,
  restored: { answer: '', revealCredentials: false },
  copied: false,
  actionError: null,
};

interface Services {
  readonly bridge: Pick<Bridge, 'restore'>;
  readonly ask: Confirmation['confirm'];
  readonly copy: (text: string) => Promise<void>;
}

/** Puts the real values back into an AI's answer. It keeps the answer only while the dialog is open. */
export class RestoreAnswer extends Model<RestoreAnswerState> {
  readonly #projectId: string;
  readonly #services: Services;
  #copiedTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(projectId: string, services: Services) {
    super(initialState);
    this.#projectId = projectId;
    this.#services = services;
  }

  readonly loadSavedTexts = async (): Promise<void> => {
    const reply = await this.#services.bridge.restore.listSnapshots(this.#projectId).catch(asRefusal);
    this.update(reply.ok ? { savedTexts: reply.snapshots, listFailed: false } : { listFailed: true });
  };

  readonly write = (answer: string): void => this.update({ answer });
  readonly select = (selectedId: string): void => this.update({ selectedId });

  /** The restored answer, while it still is that of the answer and the saved text on show. */
  get shown(): RestoreApplyResult | null {
    const { reply, restored, answer, selectedId } = this.state;
    const isCurrent = reply?.ok && restored.answer === answer && (selectedId ?? reply.snapshotId) === reply.snapshotId;
    return isCurrent ? reply : null;
  }

  get canRestore(): boolean {
    const { busy, answer, savedTexts, listFailed } = this.state;
    return !busy && !listFailed && Boolean(savedTexts?.length) && answer.trim() !== '';
  }

  readonly restore = async (snapshotId = this.state.selectedId, revealCredentials = false): Promise<void> => {
    if (!this.canRestore) return;
    const { answer } = this.state;
    this.update({ busy: true, actionError: null });
    const reply = await this.#services.bridge.restore
      .apply({
        projectId: this.#projectId,
        answer,
        ...(snapshotId && { snapshotId }),
        ...(revealCredentials && { revealCredentials }),
      })
      .catch(asRefusal);
    this.update({ busy: false, reply, restored: { answer, revealCredentials }, copied: false });
  };

  /** Takes the saved text that the placeholders belong to, in place of the one that the user chose. */
  readonly followSuggestion = (snapshotId: string): Promise<void> => {
    this.select(snapshotId);
    return this.restore(snapshotId);
  };

  readonly reveal = ({ snapshotId }: RestoreApplyResult): Promise<void> => this.restore(snapshotId, true);

  readonly copy = async ({ result }: RestoreApplyResult): Promise<void> => {
    const { ask, copy } = this.#services;
    if (!(await ask({ type: 'warning', message: t('review.restore.confirmCopyPersonalData') }))) return;
    try {
      await copy(result.segments.map(({ text }) => text).join(''));
    } catch {
      return this.update({ actionError: t('review.restore.copyFailed') });
    }
    clearTimeout(this.#copiedTimer);
    this.update({ copied: true, actionError: null });
    this.#copiedTimer = setTimeout(() => this.update({ copied: false }), 2500);
  };

  readonly save = async ({ snapshotId }: RestoreApplyResult): Promise<void> => {
    const { ask, bridge } = this.#services;
    const { answer, revealCredentials } = this.state.restored;
    if (!(await ask({ type: 'warning', message: t('review.restore.confirmSavePersonalData') }))) return;
    const request = { projectId: this.#projectId, snapshotId, answer, ...(revealCredentials && { revealCredentials }) };
    const reply = await bridge.restore.saveRestored(request).catch(asRefusal);
    this.update({ actionError: reply.ok ? null : t('review.restore.failed', { code: reply.code }) });
  };

  /** Answers to the text can't be restored any more. */
  readonly forget = async (snapshotId: string): Promise<void> => {
    const { ask, bridge } = this.#services;
    if (!(await ask({ type: 'warning', message: t('review.restore.deleteConfirm') }))) return;
    const deleted = await bridge.restore.deleteSnapshot(this.#projectId, snapshotId).catch(asRefusal);
    const { reply, selectedId } = this.state;
    if (deleted.ok && reply?.ok && reply.snapshotId === snapshotId) this.update({ reply: null });
    if (deleted.ok && selectedId === snapshotId) this.update({ selectedId: null });
    await this.loadSavedTexts();
  };
}
