import type { ParseKeys } from 'i18next';
import type { UpdateErrorKind } from '../../shared/app';
import type { Bridge } from '../../shared/channels';
import { Model } from '../model';

interface UpdatesState {
  /** Of this application; null until it is known. */
  readonly version: string | null;
  /** What the last check found. */
  readonly status: { readonly key: ParseKeys; readonly version?: string };
}

const updateErrorKeys: Record<UpdateErrorKind, ParseKeys> = {
  'no-feed': 'settings.updates.error.noFeed',
  offline: 'settings.updates.error.offline',
  signature: 'settings.updates.error.signature',
  checksum: 'settings.updates.error.checksum',
  other: 'settings.updates.error.other',
};

const failure = (kind: UpdateErrorKind = 'other') => ({
  status: { key: updateErrorKeys[kind] ?? updateErrorKeys.other },
});

/** The application's version, and what is known of newer ones. */
export class Updates extends Model<UpdatesState> {
  readonly #bridge: Pick<Bridge, 'app' | 'updates'>;

  constructor(bridge: Pick<Bridge, 'app' | 'updates'>) {
    super({ version: null, status: { key: 'settings.updates.hint' } });
    this.#bridge = bridge;
  }

  /** Also tells of updates that Quorvan looked for by itself and could not install. */
  start(): () => void {
    this.#bridge.app.getVersion().then(
      (version) => this.update({ version }),
      (error) => console.error('Failed to ask for the version:', error),
    );
    return this.#bridge.updates.onUpdateError(({ kind }) => this.update(failure(kind)));
  }

  readonly check = async (): Promise<void> => {
    try {
      const { updateAvailable, version, errorKind, error } = await this.#bridge.updates.checkForUpdates();
      if (updateAvailable) this.update({ status: { key: 'settings.updates.available', version: version ?? '' } });
      else if (errorKind || error) this.update(failure(errorKind));
      else this.update({ status: { key: 'settings.updates.upToDate' } });
    } catch {
      this.update(failure());
    }
  };
}
