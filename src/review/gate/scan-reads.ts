import type { Database } from '../../library/database';
import { readChapters } from '../../library/review-text';
import { parseRecord } from '../../shared/is-record';
import { parseStoredPageQuality, unreadablePage } from '../../shared/page-quality';
import type { ScanReadFile, ScanReadsStatus } from '../../shared/review';
import { readReviewState } from '../review-state';
import { textVersion } from './text-version';

interface StoredFile {
  readonly chapterIndex?: unknown;
  readonly title?: unknown;
  readonly quality?: unknown;
}

function readStoredFiles(stored: string): readonly StoredFile[] {
  const files = parseRecord(stored)?.files;
  return Array.isArray(files) && files.length > 0 ? files : [{}]; // something was read, and nobody can say how well
}

function toScanReadFile(file: StoredFile | null): ScanReadFile {
  const { chapterIndex, title, quality: stored } = file ?? {};
  const quality = parseStoredPageQuality(JSON.stringify(stored)) ?? unreadablePage;
  return {
    chapterIndex: Number.isInteger(chapterIndex) ? (chapterIndex as number) : null,
    title: typeof title === 'string' ? title : '',
    pageScore: quality.pageScore,
    ...(quality.pageScore !== 'unknown' && { meanConfidence: quality.meanConfidence }),
    wordCount: quality.wordCount,
  };
}

/** How well the images among a project's text files were read, or null when there were none. */
export function getScanReadsStatus(db: Database, projectId: string): ScanReadsStatus | null {
  const { scanReads, scanReadsConfirmedVersion } = readReviewState(db, projectId);
  if (!scanReads) return null;
  const chapters = readChapters(db, projectId).map(({ text }) => text ?? '');
  const version = textVersion([scanReads, ...chapters].join('\0'));
  return {
    version,
    confirmed: scanReadsConfirmedVersion === version,
    files: readStoredFiles(scanReads).map(toScanReadFile),
  };
}

/** Keeps the user's word that the images were read well enough, unless anything changed since they looked. */
export function confirmScanReads(db: Database, projectId: string, version: string): 'none' | 'changed' | 'confirmed' {
  const status = getScanReadsStatus(db, projectId);
  if (!status) return 'none';
  if (status.version !== version) return 'changed';
  db.prepare('UPDATE projects SET scan_reads_confirmed_version = ? WHERE id = ?').run(version, projectId);
  return 'confirmed';
}
