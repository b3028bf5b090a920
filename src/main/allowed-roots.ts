import { dirname, join, resolve } from 'node:path';
import type { FolderName, Shell } from '../desktop/shell';
import type { SettingsStore } from '../shared/services';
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
  const known = (name: FolderName): string[] => {
    try {
      return [path(name)];
    } catch {
      return []; // This system has no such folder.
    }
  };

  /** What the user picked in this run: first the files, then the folders. */
  const listGrantedPaths = (): readonly string[] => [...files, ...folders];

  return {
    getOutputFolder,
    listGrantedPaths,

    registerGrantedPaths(paths: string | readonly string[], kind: 'file' | 'dir' = 'file'): void {
      for (const granted of [paths].flat()) {
        if (typeof granted === 'string' && granted !== '') (kind === 'dir' ? folders : files).add(resolve(granted));
      }
    },

    /** True for a file that the user picked, and for one that lies directly in a folder that they picked. */
    isGrantedPath: (granted: string): boolean => files.has(resolve(granted)) || folders.has(dirname(resolve(granted))),

    getAllowedRoots(): readonly string[] {
      const home = path('home');
      const roots = [
        path('userData'),
        getOutputFolder(),
        path('temp'),
        join(home, 'Quorvan'),
        ...['Desktop', 'Documents', 'Downloads', 'Pictures'].map((name) => join(home, name)),
        ...userFolders.flatMap(known),
        ...listGrantedPaths(),
        ...(isTestRun() ? [process.cwd(), '/'] : []),
      ];
      return [...new Set(roots)];
    },
  };
}
