import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';

interface LogPreviewState {
  readonly status: 'loading' | 'ready' | 'failed';
  /** The lines, or null when there are none. */
  readonly text: string | null;
}

/** The lines of the log that go along with a bug report: what is sent is what the user saw. */
export class LogPreview extends Model<LogPreviewState> {
  readonly #bridge: Pick<Bridge, 'feedback'>;

  constructor(bridge: Pick<Bridge, 'feedback'>) {
    super({ status: 'loading', text: null });
    this.#bridge = bridge;
  }

  /** Reads them anew. Returns what calls it off. */
  readonly read = (): (() => void) => {
    let isWanted = true;
    const show = (state: LogPreviewState) => {
      if (isWanted) this.update(state);
    };
    show({ status: 'loading', text: null });
    this.#bridge.feedback.previewLogs().then(
      ({ text }) => show({ status: 'ready', text }),
      () => show({ status: 'failed', text: null }),
    );
    return () => {
      isWanted = false;
    };
  };

  /** What a report takes along. */
  readonly logs = (isIncluded: boolean): { includeLogs: boolean; logsText?: string } =>
    isIncluded && this.state.status === 'ready'
      ? { includeLogs: true, logsText: this.state.text ?? '' }
      : { includeLogs: false };
}
