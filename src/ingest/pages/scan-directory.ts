import { readdir } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { byName } from '../../shared/by-name';
import { inputFormatByExtension } from '../../shared/document-formats';
import { logEvent } from '../../shared/logging/log-event';
import type { PageImage } from './page-image';

/** The images of a folder, by the page numbers in their names; images with the same number, by name. */
export async function scanDirectory(dir: string): Promise<PageImage[]> {
  const entries = await readdir(dir, { withFileTypes: true });
  const pages = entries
    .filter((entry) => entry.isFile() && normalizeFormat(extname(entry.name)))
    .map((entry) => entry.name)
    .sort(byName)
    .map((name) => ({
      path: join(dir, name),
      pageNumber: extractPageNumber(name),
      format: normalizeFormat(extname(name))!,
    }))
    .sort((a, b) => a.pageNumber - b.pageNumber);
  logEvent('image.found', { count: pages.length });
  return pages;
}

/** The format of an image that can be a page, by its file extension. */
export function normalizeFormat(extension: string): string | undefined {
  const lower = extension.toLowerCase();
  if (inputFormatByExtension[lower] !== 'image') return undefined;
  return lower === '.jpg' ? 'jpeg' : lower.slice(1);
}

/** The format of a stored page, by its file's name. */
export const formatOf = (path: string): string => normalizeFormat(extname(path)) ?? 'jpeg';

const numberPatterns = [/page[_-]?(\d+)/i, /^(\d+)$/, /[_-](\d+)$/, /IMG[_-]?(\d+)/i, /DSC[_-]?(\d+)/i, /(\d+)/];

/** The page number that a file name tells, or 0. */
function extractPageNumber(fileName: string): number {
  const name = fileName.slice(0, fileName.length - extname(fileName).length);
  for (const pattern of numberPatterns) {
    const digits = pattern.exec(name)?.[1];
    if (digits) return Number.parseInt(digits, 10);
  }
  return 0;
}
