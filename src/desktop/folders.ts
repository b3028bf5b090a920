import { existsSync, readFileSync } from 'node:fs';
import { homedir, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { CRASH_DUMPS_FOLDER } from '../shared/user-data';
import type { FolderName } from './shell';

const { env, platform } = process;

function packageFolder(from: string): string {
  return existsSync(join(from, 'package.json')) ? from : packageFolder(dirname(from));
}

/** The folder of the whole application, whether this runs built or from source. */
export const applicationFolder = packageFolder(import.meta.dirname);

/** A script of the build: of the window, or of a worker. */
export const distFile = (name: string): string => join(applicationFolder, 'dist', name);

/** Where Quorvan keeps its data: the system's folder for application data, unless the user names another. */
export function defaultUserData(): string {
  if (env.QUORVAN_USER_DATA) return env.QUORVAN_USER_DATA;
  const home = homedir();
  if (platform === 'win32') return join(env.APPDATA ?? join(home, 'AppData/Roaming'), 'Quorvan');
  if (platform === 'darwin') return join(home, 'Library/Application Support/Quorvan');
  return join(env.XDG_DATA_HOME || join(home, '.local/share'), 'Quorvan');
}

/** Folders of the user that bear a name of their own on each system, and on Linux in each language. */
const userFolders = {
  desktop: ['DESKTOP', 'Desktop'],
  documents: ['DOCUMENTS', 'Documents'],
  downloads: ['DOWNLOAD', 'Downloads'],
  pictures: ['PICTURES', 'Pictures'],
  music: ['MUSIC', 'Music'],
  videos: ['VIDEOS', platform === 'darwin' ? 'Movies' : 'Videos'],
} as const;

function linuxUserFolder(key: string): string | undefined {
  try {
    const file = join(env.XDG_CONFIG_HOME || join(homedir(), '.config'), 'user-dirs.dirs');
    const match = new RegExp(`^XDG_${key}_DIR="(.+)"`, 'm').exec(readFileSync(file, 'utf8'));
    return match?.[1]?.replace(/^\$HOME/, homedir());
  } catch {
    return undefined; // no such file: the usual names hold
  }
}

export function folder(name: FolderName, userData: string): string {
  if (name === 'userData') return userData;
  if (name === 'crashDumps') return join(userData, CRASH_DUMPS_FOLDER);
  if (name === 'resources') return join(applicationFolder, 'resources');
  if (name === 'temp') return tmpdir();
  if (name === 'home') return homedir();
  const [key, usual] = userFolders[name];
  return (platform === 'linux' && linuxUserFolder(key)) || join(homedir(), usual);
}
