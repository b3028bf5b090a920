/*
 * Answers the channels that create, list, open, change and delete projects, and the one that
 * expands dropped or chosen paths into files. Most handlers are registered through
 * `handleWithRepository`, which gives them the repository as first argument, along with a named
 * limit. Paths from the caller are checked against the allowed roots, which are asked for at each
 * call. Deleting is the one flow with an order to keep: the project must exist, its running work
 * is stopped, and then its data goes.
 */
import { extname } from 'node:path';
import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import { logEvent } from '../shared/logging/log-event';
import { assertPathWithinRoots } from '../shared/node/guards';
import type { Analytics } from '../shared/services';
import { deleteProject } from './delete-project';
import { expandPaths } from './expand-paths';
import { handleWithRepository } from './handle-with-repository';
import type { ProjectRepository } from './project-repository';

export interface ProjectChannelServices {
  readonly shell: Shell;
  /** Throws "Database not initialized" while the library is closed. */
  readonly getProjectRepo: () => ProjectRepository;
  readonly analyticsService: Analytics;
  readonly getAllowedRoots: () => readonly string[];
  /** Ends what still reads a project's documents or writes its page images, and waits for it a few seconds at most. */
  readonly stopProjectWork: (projectId: string) => Promise<void>;
  /** Whether pages of a project are being prepared. */
  readonly isPreparingPages?: (projectId: string) => boolean;
}

/** Creating, opening, changing and deleting projects. */
export function registerProjectHandlers(services: ProjectChannelServices): void {
  const { shell, getProjectRepo, getAllowedRoots } = services;
  const handle = handleWithRepository(shell, getProjectRepo);

  handle('project:create', 'projectCrud', (repository, title, author, sourcePath) => {
    // Throws for a path outside the roots, before anything is counted or stored.
    const path = assertPathWithinRoots(sourcePath, getAllowedRoots());
    const extension = extname(path).slice(1).toLowerCase();
    // The analytics get a short plain extension and nothing else of the file's name: "Book.EPUB"
    // gives "epub", while a missing, long or unusual one gives "unknown".
    const format = /^[a-z0-9]{1,8}$/.test(extension) ? extension : 'unknown';
    services.analyticsService.trackEvent('project_created', { source_format: format });
    const project = repository.createProject(title, author, path);
    // Sent after the row exists, so whoever hears it can load the project.
    shell.send('project:created', { project });
    return project;
  });

  handle('project:list', 'readOperation', (repository, limit, offset) => repository.listProjects(limit, offset));

  // Thumbnails are base64 texts inside the page records, so leaving them out makes the answer much
  // smaller. An unknown project gives no object at all, and `isPreparing` is present only when it
  // is true.
  handle('project:get', 'readOperation', (repository, projectId, withThumbnails = true) => {
    const project = repository.getProject(projectId);
    const pages = repository.getPages(projectId);
    return (
      project && {
        project,
        pages: withThumbnails ? pages : pages.map(({ thumbnailBase64: _, ...page }) => page),
        chapters: repository.getChapters(projectId),
        versions: repository.getVersions(projectId),
        ...(services.isPreparingPages?.(projectId) && { isPreparing: true }),
      }
    );
  });

  handle('project:update', 'projectCrud', (repository, projectId, changes) =>
    repository.updateProject(projectId, changes),
  );

  handle('project:delete', 'projectCrud', async (repository, projectId) => {
    // Without an id, all work would stop until the next start.
    if (!repository.getProject(projectId)) return false;
    // Work that can't be stopped is logged and doesn't keep the project from being deleted.
    await services.stopProjectWork(projectId).catch((error) => {
      logEvent('library.step.failed', { step: 'stopping work on a project' }, error);
    });
    const folders = { userDataDir: shell.app.path('userData'), homeDir: shell.app.path('home') };
    // Asks for the repository again, because the wait above can take seconds and the library may
    // have been closed meanwhile. The call then throws instead of using a closed database.
    return deleteProject(getProjectRepo(), projectId, folders);
  });

  // Needs no repository, so it is registered directly and also answers while the library is
  // closed.
  handleLimited(shell, 'project:expandPaths', { limit: 'readOperation' }, async (_, paths) => {
    // The paths come from another process, where types aren't checked at run time.
    if (!Array.isArray(paths)) throw new Error('project:expandPaths: paths must be a list');
    const files = await expandPaths(paths, getAllowedRoots());
    return { files, totalScanned: files.length };
  });
}
