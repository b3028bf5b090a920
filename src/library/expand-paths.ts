import { readdir, realpath, stat } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { byName } from '../shared/by-name';
import { acceptedFileTypes } from '../shared/document-formats';
import { assertPathWithinRoots } from '../shared/node/guards';
import type { ExpandedFile } from '../shared/project';

const accepted = Object.values(acceptedFileTypes).flat();
/** What Word lays beside an open document, and macOS beside a copied one: "~$Contract.docx", "._Contract.docx". */
const companion = /^(~\$|\._)/;

/**
 * All files that the paths name or hold, to any depth: page 2 before page 10. What a folder holds but can't be read, or is a
 * link that leads out of the roots, counts as unsupported, so that nobody takes the rest for all.
 */
export async function expandPaths(paths: readonly unknown[], roots: readonly string[]): Promise<ExpandedFile[]> {
  const files: ExpandedFile[] = [];

  const walk = async (given: string, parents: readonly string[]): Promise<void> => {
    const path = assertPathWithinRoots(given, roots);
    const status = await stat(path);
    if (status.isFile()) {
      const name = basename(path);
      const supported = !companion.test(name) && accepted.some((extension) => name.toLowerCase().endsWith(extension));
      files.push({ path, name, size: status.size, mtime: status.mtimeMs, supported });
    } else if (status.isDirectory()) {
      const real = await realpath(path);
      // A link that leads back up would never end.
      if (parents.includes(real)) return;
      for (const name of (await readdir(path)).sort(byName)) {
        const inside = join(path, name);
        await walk(inside, [...parents, real]).catch(() =>
          files.push({ path: inside, name, size: 0, mtime: 0, supported: false }),
        );
      }
    }
  };

  for (const path of paths) {
    if (typeof path === 'string' && path) await walk(path, []).catch(() => {});
  }
  return files;
}
