/*
 * Connects the library page's channels to the repository: search, figures, tags, and the lists of
 * languages, voices and authors to choose from. Each handler passes its arguments on and holds no
 * state. Those that read use the limit "readOperation", those that change something "projectCrud".
 */
import type { Shell } from '../desktop/shell';
import { handleWithRepository } from './handle-with-repository';
import type { ProjectRepository } from './project-repository';

/** Search, tags, languages and the figures of the library page. */
export function registerProjectQueryHandlers(shell: Shell, getProjectRepo: () => ProjectRepository): void {
  const handle = handleWithRepository(shell, getProjectRepo);

  handle('project:search', 'readOperation', (repository, filters) => repository.searchProjects(filters));
  handle('project:aggregateMetrics', 'readOperation', (repository) => repository.getAggregateMetrics());

  // Answers with the project's whole list of tags, read after the change, so the caller can
  // replace its own list without a second request. Removing a tag works the same way.
  handle('project:addTag', 'projectCrud', (repository, projectId, tag) => {
    repository.addTag(projectId, tag);
    return repository.getProjectTags(projectId);
  });
  handle('project:removeTag', 'projectCrud', (repository, projectId, tag) => {
    repository.removeTag(projectId, tag);
    return repository.getProjectTags(projectId);
  });
  handle('project:getTags', 'readOperation', (repository, projectId) => repository.getProjectTags(projectId));

  handle('project:allTags', 'readOperation', (repository) => repository.getAllTags());
  handle('project:allLanguages', 'readOperation', (repository) => repository.getAllLanguages());
  handle('project:allVoices', 'readOperation', (repository) => repository.getAllVoices());
  handle('project:allAuthors', 'readOperation', (repository) => repository.getAllAuthors());

  // Writes the language to the project alone. The one detected on its pages stays as it is.
  handle('project:setLanguage', 'projectCrud', (repository, projectId, language) =>
    repository.updateProject(projectId, { language }),
  );
  // Comes from the pages, in their order, and not from the language set on the project; null when
  // no page has one.
  handle('project:getDetectedLanguage', 'readOperation', (repository, projectId) =>
    repository.getDetectedLanguage(projectId),
  );
}
