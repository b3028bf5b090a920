/*
 * Clears leftover .part files out of the folders that hold cached models. The folders come from
 * the paths of the cache entries, each visited once, and unreadable folders or undeletable files
 * are passed over without an error.
 */
import { readdir, rm } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { isProcessAlive } from '../../shared/node/is-process-alive';
import type { InventoryEntry } from './model-inventory';

/** Deletes what ended processes left of their downloads, and tells how many files that were. */
export async function removeStaleParts(
  entries: readonly InventoryEntry[],
  isAlive: (pid: number) => boolean = isProcessAlive,
): Promise<number> {
  const cached = entries.filter(({ source }) => source === 'cache');
  let removed = 0;
  for (const folder of new Set(cached.map(({ path }) => dirname(path)))) {
    for (const name of await readdir(folder).catch(() => [])) {
      if (!name.endsWith('.part') || !cached.some(({ file }) => name.startsWith(`${file}.`))) continue;
      // The name bert.onnx.4711.part yields 4711 and is kept while that process runs; a name
      // without a number is deleted.
      const pid = /\.(\d+)\.part$/.exec(name)?.[1];
      if (pid && isAlive(Number(pid))) continue;
      await rm(join(folder, name)).then(
        () => removed++,
        () => {},
      );
    }
  }
  return removed;
}
