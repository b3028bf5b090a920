import type { Shell } from '../desktop/shell';
import type { ProjectRepository } from '../library/project-repository';
import type { Analytics, SettingsStore } from '../shared/services';

/** What the import of documents is given by the main process. */
export interface IngestDependencies {
  readonly shell: Shell;
  readonly store: SettingsStore;
  readonly analyticsService: Analytics;
  /** Throws "Database not initialized" while the library is closed. */
  getProjectRepo(): ProjectRepository;
  getAllowedRoots(): readonly string[];
  maybeNotifyCompletion(title: string, body: string): void;
  /** Writes a line for developers, when they have asked for it. Of `message` only the program's own words stay. */
  appendDebugLog(text: string, message?: unknown): void;
}
