import type { Shell } from '../desktop/shell';
import type { Database } from '../library/database';
import type { ProjectRepository } from '../library/project-repository';
import type { Analytics, SettingsStore } from '../shared/services';

/**
 * What main/ hands to the rooms. A room's registration function takes a record with those of these fields that it
 * needs, under these names.
 */
export interface IpcDependencies {
  readonly shell: Shell;
  readonly store: SettingsStore;
  readonly analyticsService: Analytics;
  /** The open project database. Throws "Database not initialized" while there is none, and so answers the window. */
  getDb(): Database;
  /** The repository over that database. Throws likewise. */
  getProjectRepo(): ProjectRepository;
  /** The files and folders that the window may name. Ask for each check: the user's choices add to it. */
  getAllowedRoots(): readonly string[];
  hasApiKey(service: string): boolean;
  /** Lets the window name what the user picked. */
  grantPaths(paths: string | readonly string[], kind: 'file' | 'dir'): void;
  /** Where earlier releases wrote audio. */
  getOutputFolder(): string;
  getDecryptedApiKey(service: string): Promise<string | null>;
  /** Tells a user who is elsewhere that long work is done. */
  maybeNotifyCompletion(title: string, body: string): void;
}
