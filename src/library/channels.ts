import { type DatabaseChannelServices, registerDatabaseHandlers } from './database-channels';
import { type ProjectChannelServices, registerProjectHandlers } from './project-channels';
import { registerProjectQueryHandlers } from './project-query-channels';

/** Registers all requests about projects as a whole and about the database. Call it once; it needs no open library. */
export function registerLibraryChannels(services: DatabaseChannelServices & ProjectChannelServices): void {
  registerDatabaseHandlers(services);
  registerProjectHandlers(services);
  registerProjectQueryHandlers(services.shell, services.getProjectRepo);
}
