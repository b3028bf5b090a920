/*
 * Gives the window the state of everything that can hold up a hand-over, and stores what the user
 * confirms about it. Both handlers check their payload before they touch the database. The status
 * carries a version for each page, and a confirmation sends versions back, so that one given for
 * an older text can be reported as changed instead of being counted.
 */
import type { Shell } from '../../desktop/shell';
import type { Database } from '../../library/database';
import { getSpansOutdated } from '../../library/outdated-spans';
import { readPages } from '../../library/review-text';
import { isRecord } from '../../shared/is-record';
import { checkRateLimit, rateLimits, tooManyRequests } from '../../shared/rate-limits';
import type { PageVersionRef, ReviewQualityStatus } from '../../shared/review';
import { assertProjectId } from '../check-request';
import { readReviewState } from '../review-state';
import { confirmPageOcrQuality, pageQualityOf, pageRefOf, shownQuality } from './scan-pages';
import { confirmScanReads, getScanReadsStatus } from './scan-reads';
import { confirmZeroSpanPages, listZeroSpanPages } from './zero-span-pages';

/** All that the hand-over gate will look at, for the window to ask its questions first. */
function getQualityStatus(db: Database, projectId: string): ReviewQualityStatus {
  // Keyed by page number, so that each page below finds its entry without a search through the
  // list.
  const zeroSpanPages = new Map(listZeroSpanPages(db, projectId).map((page) => [page.pageNumber, page]));
  return {
    pages: readPages(db, projectId).map((page) => {
      // Undefined for a page that is not in the list; its status then has no zeroSpans field at
      // all.
      const zeroSpans = zeroSpanPages.get(page.pageNumber);
      return {
        ...pageRefOf(page),
        quality: shownQuality(pageQualityOf(page), page.qualityConfirmedAt !== null),
        ...(zeroSpans && { zeroSpans: { wordCount: zeroSpans.wordCount, confirmed: zeroSpans.confirmed } }),
      };
    }),
    spansOutdated: getSpansOutdated(db, projectId),
    scanReads: getScanReadsStatus(db, projectId),
    detectionDegraded: readReviewState(db, projectId).degraded,
  };
}

/**
 * An empty list passes, so a request that confirms only scans or pages without findings sends
 * pages as []. Leaving pages out is refused.
 */
function assertPageList(pages: unknown, name: string): asserts pages is PageVersionRef[] {
  const isPage = (page: unknown) =>
    isRecord(page) && Number.isInteger(page.pageNumber) && typeof page.textVersion === 'string';
  if (!Array.isArray(pages) || !pages.every(isPage))
    throw new Error(`review:confirmOcrQuality: ${name} must be a list of pages with their textVersion`);
}

/** Shows how far the text can be trusted, and keeps what the user confirmed. */
export function registerQualityHandlers(shell: Shell, getDb: () => Database): void {
  shell.handle('review:qualityStatus', (_, payload) => {
    // A missing payload becomes an empty object, so it fails at the projectId check with a
    // readable message.
    const { projectId, purpose } = payload ?? {};
    assertProjectId(projectId, 'review:qualityStatus');
    if (purpose !== undefined && purpose !== 'gate' && purpose !== 'refresh')
      throw new Error('review:qualityStatus: purpose must be "gate" or "refresh"');
    // Questions before a hand-over have a limit of their own, so that no refresh can hold one up.
    const key = `review:qualityStatus:${purpose === 'gate' ? 'gate' : 'refresh'}`;
    // The key holds no projectId, so all projects share these two limits. Malformed requests were
    // refused above and do not count.
    if (!checkRateLimit(key, rateLimits.readOperation)) throw new Error(tooManyRequests);
    return getQualityStatus(getDb(), projectId);
  });

  shell.handle('review:confirmOcrQuality', (_, payload) => {
    const { projectId, pages, scanReadsVersion, zeroSpanPages } = payload ?? {};
    assertProjectId(projectId, 'review:confirmOcrQuality');
    assertPageList(pages, 'pages');
    // All fields are checked before the first confirmation is stored, so a malformed request
    // leaves nothing half done.
    if (zeroSpanPages !== undefined) assertPageList(zeroSpanPages, 'zeroSpanPages');
    if (scanReadsVersion !== undefined && typeof scanReadsVersion !== 'string')
      throw new Error('review:confirmOcrQuality: scanReadsVersion must be a string');

    const db = getDb();
    const read = confirmPageOcrQuality(db, projectId, pages);
    // Skipped when the list was not sent. An empty list still runs, and its result is reported.
    const empty = zeroSpanPages && confirmZeroSpanPages(db, projectId, zeroSpanPages);
    const scans = scanReadsVersion === undefined ? undefined : confirmScanReads(db, projectId, scanReadsVersion);
    // The scan and zero-span fields appear only if the request asked for them. For scans,
    // "changed" gives scanReadsConfirmed false and scanReadsChanged true.
    return {
      confirmedPages: read.confirmed,
      changedPages: read.changed,
      ...(scans && { scanReadsConfirmed: scans === 'confirmed', scanReadsChanged: scans === 'changed' }),
      ...(empty && { zeroSpanConfirmed: empty.confirmed, zeroSpanChanged: empty.changed }),
    };
  });
}
