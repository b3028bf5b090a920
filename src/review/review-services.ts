import type { Shell } from '../desktop/shell';
import type { Database } from '../library/database';
import type { SettingsStore } from '../shared/services';

/** What main/ hands to this room. */
export interface ReviewServices {
  readonly shell: Shell;
  readonly store: SettingsStore;
  /** Throws "Database not initialized" while the library is closed. */
  readonly getDb: () => Database;
  readonly hasApiKey: (service: string) => boolean;
  readonly getDecryptedApiKey: (service: string) => Promise<string | null>;
}
