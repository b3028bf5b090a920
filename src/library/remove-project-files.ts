import { lstatSync } from 'node:fs';
import { join, relative, resolve, sep } from 'node:path';
import type { RemovalFailure } from '../shared/app';
import { realPathOf } from '../shared/node/real-path';
import { IMPORTS_FOLDER, PAGE_IMAGES_FOLDER } from '../shared/user-data';
import { codeOf, comparablePath, isInside, REFUSED, resolveDataRoot, safeRemoveWithin } from './safe-remove';

interface ProjectFiles {
  readonly userDataDir: string;
  readonly homeDir: string;
  readonly projectId: string;
  /** The files that the project named. */
  readonly references: readonly string[];
  /** The files that the remaining projects name; asked for only when it matters. */
  readonly otherReferences: () => readonly string[];
}

interface ProjectFilesRemoval {
  readonly pageImageFiles: number;
  readonly importsRemoved: number;
  /** Copies that stay because another project uses them, or may use them. */
  readonly importsShared: number;
  readonly failures: readonly RemovalFailure[];
}

/** Removes a deleted project's page images and the copies of its documents. Never throws. */
export function removeProjectFiles(project: ProjectFiles): ProjectFilesRemoval {
  const result = { pageImageFiles: 0, importsRemoved: 0, importsShared: 0, failures: [] as RemovalFailure[] };
  let root: string;
  try {
    root = resolveDataRoot(project.userDataDir, project.homeDir);
  } catch (error) {
    return { ...result, failures: [{ path: '.', code: codeOf(error) }] };
  }

  if (/^[A-Za-z0-9_-]{1,128}$/.test(project.projectId)) {
    const images = safeRemoveWithin(root, `${PAGE_IMAGES_FOLDER}/${project.projectId}`);
    result.pageImageFiles = images.files;
    result.failures.push(...images.failures);
  } else {
    result.failures.push({ path: PAGE_IMAGES_FOLDER, code: REFUSED });
  }

  // Most of what a library names are pages that Quorvan has drawn, and none of them is a copy of a document.
  const drawnPages = join(resolve(project.userDataDir), PAGE_IMAGES_FOLDER, sep);
  const isDocument = (path: string) => !path.startsWith(drawnPages);
  let others: ReadonlySet<string> | undefined;
  for (const path of importedCopies(root, project)) {
    try {
      others ??= new Set(project.otherReferences().filter(isDocument).map(realComparable));
    } catch {
      result.importsShared++;
      continue;
    }
    if (others.has(realComparable(join(root, path)))) {
      result.importsShared++;
      continue;
    }
    const removal = safeRemoveWithin(root, path);
    if (removal.failures.length === 0 && removal.files > 0) result.importsRemoved++;
    result.failures.push(...removal.failures);
  }
  return result;
}

const realComparable = (path: string): string => comparablePath(realPathOf(path));

/** The project's files among the imports, relative to the data folder, each once. */
function importedCopies(root: string, { userDataDir, references }: ProjectFiles): Set<string> {
  const folders = [root, resolve(userDataDir)].map((folder) => join(folder, IMPORTS_FOLDER));
  const copies = references.flatMap((reference) => {
    const path = resolve(reference);
    const folder = folders.find((candidate) => isInside(candidate, path) && !isInside(path, candidate));
    return folder ? [`${IMPORTS_FOLDER}/${relative(folder, path).replaceAll(sep, '/')}`] : [];
  });
  return new Set(copies.filter((path) => isFile(join(root, path))));
}

function isFile(path: string): boolean {
  try {
    return lstatSync(path).isFile();
  } catch {
    return false;
  }
}
