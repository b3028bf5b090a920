import type { Database } from '../../library/database';
import { type ReviewPage, readPages } from '../../library/review-text';
import {
  isLowQuality,
  type PageQuality,
  parseStoredPageQuality,
  unknownPageQuality,
  unreadablePage,
} from '../../shared/page-quality';
import type { PageVersionRef, ReviewPageQuality } from '../../shared/review';
import { textVersion } from './text-version';

/** How well a page was read. A page without a measure has only its count of words. */
export const pageQualityOf = ({ quality, text }: ReviewPage): PageQuality =>
  quality === null ? unknownPageQuality(text ?? '') : (parseStoredPageQuality(quality) ?? unreadablePage);

/** The part of a quality that the window shows. */
export const shownQuality = (quality: PageQuality, confirmed: boolean): ReviewPageQuality => ({
  pageScore: quality.pageScore,
  ...(quality.pageScore !== 'unknown' && { meanConfidence: quality.meanConfidence }),
  wordCount: quality.wordCount,
  confirmed,
});

export const pageRefOf = ({ pageNumber, text }: ReviewPage): PageVersionRef => ({
  pageNumber,
  textVersion: textVersion(text ?? ''),
});

interface UnconfirmedPage extends PageVersionRef {
  readonly kind: 'poor' | 'unmeasured';
}

/** The pages that the user still has to compare with their images before the text may leave. */
export const listUnconfirmedScanPages = (db: Database, projectId: string): UnconfirmedPage[] =>
  readPages(db, projectId)
    .filter((page) => page.qualityConfirmedAt === null)
    .flatMap((page) => {
      const quality = pageQualityOf(page);
      if (isLowQuality(quality)) return { ...pageRefOf(page), kind: 'poor' as const };
      return quality.pageScore === 'unknown' ? { ...pageRefOf(page), kind: 'unmeasured' as const } : [];
    });

export interface Confirmation {
  readonly confirmed: number[];
  /** Pages whose text is another one than the user saw. */
  readonly changed: number[];
}

/** Sorts the pages that the user confirmed by whether they saw the text that is there now. Others are left out. */
export function matchConfirmedPages(open: readonly PageVersionRef[], seen: readonly PageVersionRef[]): Confirmation {
  const seenVersions = new Map(seen.map((page) => [page.pageNumber, page.textVersion]));
  const answered = open.filter(({ pageNumber }) => seenVersions.has(pageNumber));
  const isSame = (page: PageVersionRef) => seenVersions.get(page.pageNumber) === page.textVersion;
  return {
    confirmed: answered.filter(isSame).map(({ pageNumber }) => pageNumber),
    changed: answered.filter((page) => !isSame(page)).map(({ pageNumber }) => pageNumber),
  };
}

/** Keeps the user's word that these pages were read well enough. */
export const confirmPageOcrQuality = (
  db: Database,
  projectId: string,
  pages: readonly PageVersionRef[],
): Confirmation =>
  db.transaction(() => {
    const result = matchConfirmedPages(listUnconfirmedScanPages(db, projectId), pages);
    const confirm = db.prepare(
      "UPDATE project_pages SET quality_confirmed_at = datetime('now') WHERE project_id = ? AND page_number = ?",
    );
    for (const pageNumber of result.confirmed) confirm.run(projectId, pageNumber);
    return result;
  });
