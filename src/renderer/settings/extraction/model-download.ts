/*
 * Pulls one model at a time to the server and publishes its progress as state. The callback given
 * at construction runs after a successful pull and before the download counts as finished.
 */
import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';
import { failureOf } from '../failure-of';

/**
 * Idle is false with null, a running download is true with progress, and a failed one is false
 * with its message left in progress.
 */
interface ModelDownloadState {
  readonly isRunning: boolean;
  /** What the server does now, or why the last download failed. */
  readonly progress: { readonly status: string; readonly percentComplete: number } | null;
}

/** The download of a vision model to the local server, one at a time. */
export class ModelDownload extends Model<ModelDownloadState> {
  readonly #bridge: Pick<Bridge, 'ollama'>;
  readonly #onDownloaded: (modelId: string) => Promise<void>;

  constructor(bridge: Pick<Bridge, 'ollama'>, onDownloaded: (modelId: string) => Promise<void>) {
    super({ isRunning: false, progress: null });
    this.#bridge = bridge;
    this.#onDownloaded = onDownloaded;
  }

  readonly start = async (modelId: string): Promise<void> => {
    // The flag is set before the first await, so a quick second press finds it and does nothing.
    if (this.state.isRunning) return;
    this.update({ isRunning: true, progress: { status: i18n.t('models.starting'), percentComplete: 0 } });
    const { onPullProgress, pullModel } = this.#bridge.ollama;
    // Subscribed before the pull begins so that no early report is missed, and ended before the
    // result is stored, so that a late one can't overwrite it.
    const stop = onPullProgress(({ status, percentComplete }) => {
      this.update({ progress: { status, percentComplete } });
    });
    const failure = await failureOf(pullModel(modelId));
    stop();
    if (failure === null) await this.#onDownloaded(modelId);
    this.update({
      isRunning: false,
      progress:
        failure === null ? null : { status: failureMessage(failure, 'settings.ollama.pullFailed'), percentComplete: 0 },
    });
  };
}
