import { type DatabaseChannelServices, registerDatabaseHandlers } from './database-channels';
import { type ProjectChannelServices, registerProjectHandlers } from './project-channels';
import { registerProjectQueryHandlers } from './project-query-channels';

export interface LibraryChannelServices
  extends DatabaseChannelServices,
    Omit<ProjectChannelServices, 'getProjectRepo'> {}

/** Registers all requests about projects as a whole and about the database. Call it once; it needs no open library. */
export function registerLibraryChannels(services: LibraryChannelServices): void {
  const getProjectRepo = () => services.library.repository;
  registerDatabaseHandlers(services);
  registerProjectHandlers({ ...services, getProjectRepo });
  registerProjectQueryHandlers(services.shell, getProjectRepo);
}
