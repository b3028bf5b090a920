import { randomUUID } from 'node:crypto';
import { copyFile, mkdir, stat } from 'node:fs/promises';
import { basename, join, resolve } from 'node:path';
import { handleLimited } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import { tryAgainLater } from '../shared/rate-limits';
import { IMPORTS_FOLDER } from '../shared/user-data';
import type { AllowedRoots } from './allowed-roots';
import { fileDialogFilters } from './file-dialog-filters';

/** Lets the user pick files and folders, and grants the window what they picked. */
export function registerDialogHandlers(shell: Shell, grants: AllowedRoots): void {
  const refuse = () => {
    throw new Error(tryAgainLater);
  };
  const limited = { limit: 'fileDialog', refuse } as const;

  handleLimited(shell, 'dialog:openFile', limited, async (_sender, { filters, format, multiple = false } = {}) => {
    const chosen = filters?.length ? filters : fileDialogFilters[format || 'auto'];
    const paths = await shell.dialog.open({ filters: chosen, multiple });
    if (!paths?.length) return null;
    grants.registerGrantedPaths(paths);
    return multiple ? paths : paths[0]!;
  });

  handleLimited(shell, 'dialog:openDirectory', limited, async () => {
    const folder = (await shell.dialog.open({ directory: true }))?.[0];
    if (!folder) return null;
    grants.registerGrantedPaths(folder, 'dir');
    return folder;
  });

  handleLimited(shell, 'dialog:saveFile', limited, async (_sender, { defaultPath, filters } = {}) => {
    const chosen = filters?.length ? filters : [{ name: 'All files', extensions: ['*'] }];
    const path = await shell.dialog.save({ defaultPath, filters: chosen });
    if (path) grants.registerGrantedPaths(path);
    return path;
  });

  shell.handle('file:copyToInternal', (_sender, source, subfolder = IMPORTS_FOLDER) =>
    copyToInternal(shell.app.path('userData'), grants, source, subfolder),
  );

  // The shell tells the paths of a drop or a pick itself, before the page can ask for anything with them. What the
  // page sends about them grants nothing.
  shell.onNativePaths(async (paths) => {
    for (const path of paths) {
      const isFolder = await stat(path).then(
        (found) => found.isDirectory(),
        () => false,
      );
      grants.registerGrantedPaths(path, isFolder ? 'dir' : 'file');
    }
  });
}

/** Copies a file that the user picked into the data folder, where later steps find it, and answers the copy's path. */
async function copyToInternal(
  userData: string,
  grants: AllowedRoots,
  source: unknown,
  subfolder: unknown,
): Promise<string> {
  if (typeof source !== 'string' || source === '') throw new Error('Invalid source path');
  if (typeof subfolder !== 'string' || /^\.{0,2}$|[/\\\0]/.test(subfolder)) throw new Error('Invalid folder name');
  const path = resolve(source);
  if (!grants.isGrantedPath(path)) throw new Error('This file was not picked by the user: choose it once more');
  const found = await stat(path).catch(() => {
    throw new Error('The file does not exist any more');
  });
  if (!found.isFile()) throw new Error('This is not a file');
  const folder = join(userData, subfolder);
  await mkdir(folder, { recursive: true });
  const copy = join(folder, `${randomUUID()}.${basename(path).split('.').pop()}`);
  await copyFile(path, copy);
  return copy;
}
