import type { ExpandedFile } from '../../../shared/project';
import { writeDate } from '../../shell/language/format';
import { extensionOf, isTextFormat } from '../file-format';

/** A file in the list that the user checks before the import. */
export interface StagedFile extends ExpandedFile {
  readonly ext: string;
}

export const toStagedFile = (file: ExpandedFile): StagedFile => ({ ...file, ext: extensionOf(file.name) });

/**
 * Whether files are brought in at once, a chapter for each: texts beside page images, and several texts. One text has a
 * preview of its details, page images one of their pages.
 */
export const isMixedSet = (files: readonly StagedFile[]): boolean =>
  files.length > 1 && files.some(({ ext }) => isTextFormat(ext));

/** The folders of files that share their name with another one: as much of each path as tells them apart. */
export function foldersOfNamesakes(files: readonly StagedFile[]): ReadonlyMap<string, string> {
  const folders = new Map<string, string>();
  for (const [name, paths] of groupPaths(files)) {
    const parts = [...paths].map((path) => ({ path, folders: path.slice(0, -name.length - 1).split(/[/\\]/) }));
    const deepest = Math.max(...parts.map((part) => part.folders.length));
    for (let depth = 1; paths.size > 1 && depth <= deepest; depth++) {
      for (const part of parts) folders.set(part.path, part.folders.slice(-depth).join('/'));
      if (new Set(parts.map(({ path }) => folders.get(path))).size === paths.size) break;
    }
  }
  return folders;
}

function groupPaths(files: readonly StagedFile[]): ReadonlyMap<string, ReadonlySet<string>> {
  const groups = new Map<string, Set<string>>();
  for (const { name, path } of files) groups.set(name, (groups.get(name) ?? new Set()).add(path));
  return groups;
}

export type SortColumn = 'name' | 'ext' | 'size' | 'mtime';

/** The files as the list shows them. They are always imported in the order in which they were added. */
export function sortStagedFiles(
  files: readonly StagedFile[],
  column: SortColumn,
  descending: boolean,
  language: string,
): StagedFile[] {
  const { compare } = new Intl.Collator(language, { numeric: true });
  const byColumn = (a: StagedFile, b: StagedFile) =>
    column === 'size' || column === 'mtime' ? a[column] - b[column] : compare(a[column], b[column]);
  return files.toSorted((a, b) => (descending ? -byColumn(a, b) : byColumn(a, b)));
}

const megabyte = 1024 * 1024;

export function formatFileSize(bytes: number): string {
  if (!bytes) return '';
  return bytes < megabyte ? `${Math.round(bytes / 1024)} KB` : `${(bytes / megabyte).toFixed(1)} MB`;
}

export const formatFileDate = (time: number, language: string): string =>
  time ? writeDate(new Date(time), language, { day: 'numeric', month: 'short', year: '2-digit' }) : '—';
