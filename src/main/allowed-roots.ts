import { dirname, join } from 'node:path';
import type { FolderName, Shell } from '../desktop/shell';
import { isWithin } from '../shared/node/guards';
import { realPathOf } from '../shared/node/real-path';
import type { SettingsStore } from '../shared/services';
import { IMPORTS_FOLDER, PAGE_IMAGES_FOLDER } from '../shared/user-data';
import { isTestRun } from './run-mode';

const userFolders: readonly FolderName[] = ['desktop', 'documents', 'downloads', 'pictures', 'music', 'videos'];

export type AllowedRoots = ReturnType<typeof createAllowedRoots>;

/** Knows which files and folders the window may name: Quorvan's own, the usual ones, and what the user picked in this run. */
export function createAllowedRoots(shell: Shell, store: SettingsStore) {
  const files = new Set<string>();
  const folders = new Set<string>();
  const { path } = shell.app;

  const getOutputFolder = (): string => {
    const chosen = store.get('outputDirectory');
    return typeof chosen === 'string' && chosen ? chosen : join(path('home'), 'Quorvan', 'output');
  };

  /** What the user picked in this run: first the files, then the folders. */
  const listGrantedPaths = (): readonly string[] => [...files, ...folders];

  return {
    getOutputFolder,
    listGrantedPaths,

    registerGrantedPaths(paths: string | readonly string[], kind: 'file' | 'dir' = 'file'): void {
      for (const granted of [paths].flat()) {
        if (typeof granted === 'string' && granted !== '') (kind === 'dir' ? folders : files).add(realPathOf(granted));
      }
    },

    /** True for a file that the user picked, and for one that lies directly in a folder that they picked. */
    isGrantedPath: (path: string): boolean => files.has(realPathOf(path)) || folders.has(dirname(realPathOf(path))),

    getAllowedRoots(): readonly string[] {
      const home = realPathOf(path('home'));
      const data = realPathOf(path('userData'));
      const roots = [
        join(data, IMPORTS_FOLDER),
        join(data, PAGE_IMAGES_FOLDER),
        getOutputFolder(),
        path('temp'),
        join(home, 'Quorvan'),
        ...['Desktop', 'Documents', 'Downloads', 'Pictures'].map((name) => join(home, name)),
        // Linux names the home folder for each of them that is switched off.
        ...userFolders.map(path).filter((folder) => !isWithin(realPathOf(folder), home)),
        ...(isTestRun() ? [process.cwd(), '/'] : []),
      ];
      // The rest of the data folder holds the user's keys.
      return [...new Set([`!${data}`, ...roots.map(realPathOf), ...listGrantedPaths()])];
    },
  };
}
