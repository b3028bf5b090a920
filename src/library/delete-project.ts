import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  realpathSync,
  rmdirSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { logEvent } from '../shared/logging/log-event';
import type { ProjectVersion } from '../shared/project';
import { PAGE_IMAGES_FOLDER } from '../shared/user-data';
import type { ProjectRepository } from './project-repository';
import { removeProjectFiles } from './remove-project-files';
import { safeRemoveWithin } from './safe-remove';

interface Folders {
  readonly userDataDir: string;
  readonly homeDir: string;
}

/**
 * Deletes a project with its files in the data folder, and the audio that earlier releases made of it. False when
 * there is no such project. Files that would not go are tried again at the next start.
 */
export function deleteProject(repository: ProjectRepository, projectId: string, folders: Folders): boolean {
  if (!repository.getProject(projectId)) return false;
  const versions = repository.getVersions(projectId);
  const references = repository.getProjectFileReferences(projectId);
  noteDeletion(folders, projectId, references);
  try {
    repository.deleteProject(projectId);
  } catch (error) {
    if ((error as { code?: unknown }).code !== 'SQLITE_FULL') throw error;
    removeFiles(repository, projectId, references, folders); // they make the room that the library needs for it
    repository.deleteProject(projectId);
  }
  for (const version of versions) removeAudioFiles(version);
  removeFiles(repository, projectId, references, folders);
  return true;
}

/**
 * Removes the files of projects whose deletion was cut off. Only a note tells them from files that no project names
 * now, but that a library needs which was set aside, or which comes back from a backup.
 */
export function finishDeletions(repository: ProjectRepository, folders: Folders): void {
  const folder = join(folders.userDataDir, PAGE_IMAGES_FOLDER);
  for (const name of existsSync(folder) ? readdirSync(folder) : []) {
    const projectId = /^([\w-]{1,128})\.deleted$/.exec(name)?.[1];
    if (!projectId) continue;
    const note = noteOf(folders, projectId);
    if (repository.getProject(projectId)) rmSync(note);
    else removeFiles(repository, projectId, readFileSync(note, 'utf8').split('\0'), folders);
  }
}

const noteOf = ({ userDataDir }: Folders, projectId: string) =>
  join(userDataDir, PAGE_IMAGES_FOLDER, `${projectId}.deleted`);

function noteDeletion(folders: Folders, projectId: string, references: readonly string[]): void {
  try {
    mkdirSync(join(folders.userDataDir, PAGE_IMAGES_FOLDER), { recursive: true, mode: 0o700 });
    writeFileSync(noteOf(folders, projectId), references.join('\0'), { mode: 0o600 });
  } catch {
    // On a full disk people delete projects to make room.
  }
}

function removeFiles(
  repository: ProjectRepository,
  projectId: string,
  references: readonly string[],
  folders: Folders,
): void {
  const { failures } = removeProjectFiles({
    ...folders,
    projectId,
    references,
    otherReferences: () => repository.getOtherProjectFileReferences(projectId),
  });
  if (failures.length === 0) {
    rmSync(noteOf(folders, projectId), { force: true });
    return;
  }
  logEvent('library.files.left', {
    count: failures.length,
    codes: [...new Set(failures.map(({ code }) => code))].join(),
  });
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
