import { lstatSync, readdirSync, realpathSync, rmdirSync, type Stats, unlinkSync } from 'node:fs';
import { basename, dirname, isAbsolute, join, parse, relative, resolve, sep } from 'node:path';
import type { RemovalFailure } from '../shared/app';
import { isWithin } from '../shared/node/guards';
import { realPathOf } from '../shared/node/real-path';

/** A refusal to touch a folder at all. */
class SafeDeleteError extends Error {
  override readonly name = 'SafeDeleteError';
  readonly code: string;

  constructor(message: string, code: string) {
    super(message);
    this.code = code;
  }
}

interface RemovalResult {
  /** False only when the target, or a folder on the way to it, isn't there. */
  readonly existed: boolean;
  /** Files and links that are gone. */
  readonly files: number;
  readonly failures: readonly RemovalFailure[];
}

/** The code of a path that is refused. */
export const REFUSED = 'EREFUSED';
const DEPTH_LIMIT = 40;

const ignoresCase = process.platform === 'win32' || process.platform === 'darwin';
export const comparablePath = (path: string): string => (ignoresCase ? resolve(path).toLowerCase() : resolve(path));

/** As `isWithin`, whatever the case of letters where the system makes no difference. */
export const isInside = (folder: string, path: string): boolean =>
  isWithin(comparablePath(folder), comparablePath(path));
const isSame = (a: string, b: string): boolean => comparablePath(a) === comparablePath(b);
const isRoot = (path: string): boolean => isSame(path, parse(path).root);

export const codeOf = (error: unknown): string => (error as NodeJS.ErrnoException | null)?.code ?? 'EUNKNOWN';

/** The real path of the data folder. Throws when removing things there could reach the user's own files. */
export function resolveDataRoot(dataFolder: string, homeFolder: string): string {
  if (!dataFolder || !isAbsolute(dataFolder)) {
    throw new SafeDeleteError('The data folder is not an absolute path', REFUSED);
  }
  const resolved = resolve(dataFolder);
  if (isRoot(resolved)) throw new SafeDeleteError('The data folder is a drive root', 'EUNSAFE_ROOT');
  let real: string;
  try {
    real = realpathSync(resolved);
  } catch (error) {
    throw new SafeDeleteError('The data folder cannot be read', codeOf(error));
  }
  if (isRoot(real)) throw new SafeDeleteError('The data folder resolves to a drive root', REFUSED);
  const homes = [resolve(homeFolder), realPathOf(homeFolder)];
  if ([resolved, real].some((folder) => homes.some((home) => isInside(folder, home)))) {
    throw new SafeDeleteError('The data folder contains the home folder', REFUSED);
  }
  return real;
}

/**
 * Removes a file or a folder below `root`, which must be a real path, or only what the folder holds. Links are
 * removed and never followed. What would not go is told in the result; nothing is thrown.
 */
export function safeRemoveWithin(root: string, path: string, { contentsOnly = false } = {}): RemovalResult {
  const refused = (code = REFUSED): RemovalResult => ({ existed: true, files: 0, failures: [{ path, code }] });
  const absent: RemovalResult = { existed: false, files: 0, failures: [] };

  const segments = path.split(/[/\\]/);
  const target = join(root, ...segments);
  if (isAbsolute(path) || segments.some((segment) => ['', '.', '..'].includes(segment))) return refused();
  if (!isInside(root, target) || isSame(root, target)) return refused();
  try {
    for (let depth = 1; depth < segments.length; depth++) {
      const parent = statusOf(join(root, ...segments.slice(0, depth)));
      if (!parent) return absent;
      if (!parent.isDirectory()) return refused('EUNSAFE');
    }
    const parent = realpathSync(dirname(target));
    if (!isInside(root, parent)) return refused();
    const status = statusOf(target);
    if (!status) return absent;
    const removal = new Removal(root);
    if (contentsOnly && status.isDirectory() && removal.isInPlace(target)) removal.removeContents(target, 0);
    else removal.remove(target, 0);
    return { existed: true, files: removal.files, failures: removal.failures };
  } catch (error) {
    return refused(codeOf(error));
  }
}

/** The status of the entry itself, not of what a link leads to; undefined when there is none. */
function statusOf(path: string): Stats | undefined {
  try {
    return lstatSync(path);
  } catch (error) {
    if (['ENOENT', 'ENOTDIR'].includes(codeOf(error))) return undefined;
    throw error;
  }
}

class Removal {
  readonly #root: string;
  readonly failures: RemovalFailure[] = [];
  files = 0;

  constructor(root: string) {
    this.#root = root;
  }

  remove(path: string, depth: number): void {
    this.#try(path, () => {
      const status = statusOf(path);
      if (!status) return;
      if (status.isSymbolicLink()) this.#removeLink(path);
      else if (!status.isDirectory()) this.#removeFile(path);
      else if (!this.isInPlace(path)) this.#removeLink(path, REFUSED);
      else if (depth >= DEPTH_LIMIT) this.#fail(path, 'EDEPTH');
      else {
        const failuresBefore = this.failures.length;
        this.removeContents(path, depth);
        if (this.failures.length === failuresBefore) ignoringAbsence(() => rmdirSync(path));
      }
    });
  }

  removeContents(folder: string, depth: number): void {
    this.#try(folder, () => {
      for (const name of readdirSync(folder)) this.remove(join(folder, name), depth + 1);
    });
  }

  /** False for a folder that really lies elsewhere, such as a mount or a junction. */
  isInPlace(folder: string): boolean {
    const real = realpathSync(folder);
    return isSame(real, join(realpathSync(dirname(folder)), basename(folder))) && isInside(this.#root, real);
  }

  #removeFile(path: string): void {
    if (ignoringAbsence(() => unlinkSync(path))) this.files++;
  }

  #removeLink(path: string, code?: string): void {
    try {
      unlinkSync(path);
    } catch (error) {
      try {
        // Some systems treat a link to a folder as an empty folder.
        rmdirSync(path);
      } catch {
        this.#fail(path, code ?? codeOf(error));
        return;
      }
    }
    this.files++;
  }

  #try(path: string, work: () => void): void {
    try {
      work();
    } catch (error) {
      this.#fail(path, codeOf(error));
    }
  }

  #fail(path: string, code: string): void {
    this.failures.push({ path: relative(this.#root, path).replaceAll(sep, '/') || '.', code });
  }
}

/** False when the entry was gone already. */
function ignoringAbsence(work: () => void): boolean {
  try {
    work();
    return true;
  } catch (error) {
    if (codeOf(error) === 'ENOENT') return false;
    throw error;
  }
}
