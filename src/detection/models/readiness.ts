import { existsSync } from 'node:fs';
import { statfs } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { DiskSpaceCheck, ModelHosts, ReadinessReport } from '../../shared/models';
import { type InventoryEntry, listModelFiles, missingModelFiles } from './model-inventory';

/** Available blocks and block size of the file system that holds a path. */
export type FileSystemStatistics = (path: string) => Promise<{ readonly bavail: number; readonly bsize: number }>;

/** What a download of so many bytes needs: a quarter more, and room for the files beside it. */
export const requiredDiskBytes = (bytes: number): number => (bytes <= 0 ? 0 : Math.round(bytes * 1.25) + 500_000_000);

/** Whether the drive of a folder, which need not exist yet, has room. "unknown" when it does not say. */
export async function checkDiskSpace(
  folder: string,
  requiredBytes: number,
  statistics: FileSystemStatistics = statfs,
): Promise<DiskSpaceCheck> {
  if (requiredBytes <= 0) return { status: 'ok', freeBytes: null, requiredBytes: 0 };
  let existing = folder;
  while (!existsSync(existing) && dirname(existing) !== existing) existing = dirname(existing);
  const freeBytes = await statistics(existing).then(
    ({ bavail, bsize }) => bavail * bsize,
    () => Number.NaN,
  );
  if (!Number.isFinite(freeBytes) || freeBytes < 0) return { status: 'unknown', freeBytes: null, requiredBytes };
  return { status: freeBytes >= requiredBytes ? 'ok' : 'insufficient', freeBytes, requiredBytes };
}

const hostsOf = (urls: readonly (string | undefined)[]): string[] => [
  ...new Set(urls.flatMap((url) => (url && URL.canParse(url) ? [new URL(url).hostname] : []))),
];

function hostsFor(missing: readonly InventoryEntry[]): ModelHosts {
  const primary = hostsOf(missing.map(({ urls }) => urls[0]));
  return {
    primary,
    fallback: hostsOf(missing.flatMap(({ urls }) => urls.slice(1))).filter((host) => !primary.includes(host)),
    fallbackEngines: [...new Set(missing.filter(({ urls }) => urls.length > 1).map(({ engine }) => engine))],
  };
}

const sizeOfAll = (entries: readonly InventoryEntry[]) => entries.reduce((sum, { size }) => sum + size, 0);

async function summarizeReadiness(
  entries: readonly InventoryEntry[],
  cacheDir: string,
  statistics?: FileSystemStatistics,
): Promise<Omit<ReadinessReport, 'cacheWritable'>> {
  const missing = missingModelFiles(entries);
  const missingBytes = sizeOfAll(missing);
  return {
    files: entries.map(({ engine, file, size, present, source }) => ({ engine, file, size, present, source })),
    totalBytes: sizeOfAll(entries.filter(({ source }) => source === 'cache')),
    missingBytes,
    missingFiles: missing.length,
    hosts: hostsFor(missing),
    cacheDir,
    disk: await checkDiskSpace(cacheDir, requiredDiskBytes(missingBytes), statistics),
    ready: missing.length === 0,
  };
}

/** Which model files the engines need, which are missing, and what stands in the way of having them. */
export const getModelReadiness = (
  engineIds: readonly string[],
  { cacheBase, statistics }: { readonly cacheBase: string; readonly statistics?: FileSystemStatistics },
): Promise<Omit<ReadinessReport, 'cacheWritable'>> =>
  summarizeReadiness(listModelFiles(engineIds, { cacheBase }), cacheBase, statistics);
