import type { ResetResult } from '../../shared/app';
import type { Bridge } from '../../shared/channels';
import { Model } from '../model';

interface ResetState {
  readonly phase: 'idle' | 'confirming' | 'running' | 'reported';
  /** What the reset left behind; null when it did not report back. */
  readonly report: ResetResult | null;
}

/** The reset of all data, from the question to the restart. There is no way back into the application from it. */
export class Reset extends Model<ResetState> {
  readonly #bridge: Pick<Bridge, 'app' | 'db'>;
  readonly #stopWriting: () => void;

  /** `stopWriting` keeps what is still on its way to the settings from outliving them. */
  constructor(bridge: Pick<Bridge, 'app' | 'db'>, stopWriting: () => void) {
    super({ phase: 'idle', report: null });
    this.#bridge = bridge;
    this.#stopWriting = stopWriting;
  }

  readonly ask = (): void => this.update({ phase: 'confirming' });
  readonly cancel = (): void => this.update({ phase: 'idle' });

  /** Restarts Quorvan when everything went; else reports what did not. */
  readonly run = async (): Promise<void> => {
    this.#stopWriting();
    this.update({ phase: 'running' });
    const report = await this.#bridge.db.resetAllData().catch((error) => {
      console.error('[Settings] The reset did not report back:', error);
      return null;
    });
    const isClean = report?.success && report.unrecognised.length === 0;
    if (!isClean || !(await this.restart())) this.update({ phase: 'reported', report });
  };

  /** False when Quorvan is still there. */
  readonly restart = (): Promise<boolean> =>
    this.#bridge.app.relaunch().then(
      () => true,
      (error) => {
        console.error('[Settings] Quorvan did not restart:', error);
        return false;
      },
    );
}
