import type { Bridge } from '../../shared/channels';
import { Model } from '../model';
import { ApiKey } from './api-key';
import { ContentExtraction } from './extraction/content-extraction';
import { Setting } from './setting';

/**
 * All that the page shows of what is stored. It lives as long as the window does: opened again, the page shows it at
 * once, and a download that was started goes on.
 */
export class Settings extends Model<{ readonly isLoading: boolean }> {
  readonly #bridge: Bridge;
  readonly userName: Setting<string>;
  readonly notifications: Setting<boolean>;
  readonly analytics: Setting<boolean>;
  readonly openRouterKey: ApiKey;
  readonly extraction: ContentExtraction;

  constructor(bridge: Bridge) {
    super({ isLoading: true });
    this.#bridge = bridge;
    this.userName = new Setting('', (name) => bridge.user.setProfile({ name: name.trim() }), 600);
    this.notifications = new Setting<boolean>(true, (on) => bridge.config.set('notifications.completionEnabled', on));
    this.analytics = new Setting<boolean>(false, bridge.analytics.setConsent);
    this.openRouterKey = new ApiKey(bridge);
    this.extraction = new ContentExtraction(bridge);
  }

  /** Reads everything anew. What can't be read stays as it was. */
  async load(): Promise<void> {
    const { config, user, analytics } = this.#bridge;
    const stored = config.getAll();
    const readings = await Promise.allSettled([
      this.userName.take(user.getProfile().then((profile) => profile?.name ?? '')),
      this.notifications.take(stored.then((all) => all['notifications.completionEnabled'] !== false)),
      this.analytics.take(analytics.getConsent().then((consent) => consent === true)),
      this.openRouterKey.load(),
      this.extraction.load(stored),
    ]);
    for (const reading of readings) {
      if (reading.status === 'rejected') console.error('Failed to load settings:', reading.reason);
    }
    this.update({ isLoading: false });
    await this.extraction.check();
  }

  /** Stores what was typed a moment ago. */
  readonly flush = (): void => {
    this.userName.flush();
    this.extraction.flush();
  };

  /** A reset of all data has begun: nothing that is written now may outlive it. */
  readonly stopWriting = (): void => {
    this.userName.close();
    this.extraction.stopWriting();
  };
}
