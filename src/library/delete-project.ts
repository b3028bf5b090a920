import { realpathSync, rmdirSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import type { ProjectVersion } from '../shared/project';
import type { ProjectRepository } from './project-repository';
import { removeProjectFiles } from './remove-project-files';
import { safeRemoveWithin } from './safe-remove';

/**
 * Deletes a project with its files in the data folder, and the audio that earlier releases made of it. False when
 * there is no such project. Files that would not go are only logged.
 */
export function deleteProject(
  repository: ProjectRepository,
  projectId: string,
  folders: { readonly userDataDir: string; readonly homeDir: string },
): boolean {
  const versions = repository.getVersions(projectId);
  const references = repository.getProjectFileReferences(projectId);
  if (!repository.deleteProject(projectId)) return false;

  for (const version of versions) removeAudioFiles(version);
  const { failures } = removeProjectFiles({
    ...folders,
    projectId,
    references,
    otherReferences: () => repository.getOtherProjectFileReferences(projectId),
  });
  if (failures.length > 0) {
    const codes = [...new Set(failures.map(({ code }) => code))].join(',');
    console.warn(`[Project] ${failures.length} files of a deleted project could not be removed: ${codes}`);
  }
  return true;
}

/** Removes the audio files alone: the user may have chosen a folder that holds other things as well. */
function removeAudioFiles({ outputDir, chapters }: ProjectVersion): void {
  if (!outputDir) return;
  try {
    const folder = realpathSync(outputDir);
    for (const { audioPath } of chapters) {
      if (audioPath) safeRemoveWithin(folder, relative(resolve(outputDir), resolve(outputDir, audioPath)));
    }
    rmdirSync(folder);
  } catch {
    // The folder is gone already, or it holds something else.
  }
}
