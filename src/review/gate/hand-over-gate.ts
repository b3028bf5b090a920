/*
 * Decides whether a redacted text may be handed over, from what the database holds about the last
 * detection and the reading of scans. assertHandOverAllowed runs the tests in a fixed order:
 * incomplete detection, changed text, poorly read scans, pages without findings. It returns
 * nothing when all pass, and otherwise throws a HandOverRefusal whose message names the pages
 * where it can.
 */
import type { Database } from '../../library/database';
import { getSpansOutdated } from '../../library/outdated-spans';
import { readReviewState } from '../review-state';
import { listUnconfirmedScanPages } from './scan-pages';
import { getScanReadsStatus } from './scan-reads';
import { listZeroSpanPages } from './zero-span-pages';

/*
 * What has to be true before a redacted text may leave Quorvan. Each test throws with a text for the user, and the
 * first that fails counts.
 */

export class HandOverRefusal extends Error {
  override readonly name = 'HandOverRefusal';
}

const several = (count: number, one: string, many: string) => (count === 1 ? one : many);

/** "page 7" or "pages 7, 9". */
const listPages = (pages: readonly number[]) => `page${several(pages.length, '', 's')} ${pages.join(', ')}`;

/**
 * Throws when the text has changed since its spans were found. The change may name no pages, and
 * then the message speaks of the text as a whole.
 */
export function assertSpansFitText(db: Database, projectId: string): void {
  const outdated = getSpansOutdated(db, projectId);
  if (!outdated) return;
  const where = outdated.pages.length > 0 ? ` on ${listPages(outdated.pages)}` : '';
  throw new HandOverRefusal(`The text${where} changed after the last detection. Run detection again.`);
}

/** The tests of how well scanned pages and files were read. */
function assertExportGate(db: Database, projectId: string): void {
  const pages = listUnconfirmedScanPages(db, projectId);
  // Page numbers of one kind. Poor pages 7 and 9 give "2 scanned pages were read poorly. Compare
  // pages 7, 9 with the original."
  const pagesOf = (kind: 'poor' | 'unmeasured') =>
    pages.filter((page) => page.kind === kind).map(({ pageNumber }) => pageNumber);

  // Asked before the poor pages, so with both kinds present the user hears of these first.
  const unmeasured = pagesOf('unmeasured');
  if (unmeasured.length > 0) {
    const count = several(unmeasured.length, '1 page was', `${unmeasured.length} pages were`);
    throw new HandOverRefusal(
      `${count} read without a measure of quality. Compare ${listPages(unmeasured)} with the original.`,
    );
  }
  const poor = pagesOf('poor');
  if (poor.length > 0) {
    const count = several(poor.length, '1 scanned page was', `${poor.length} scanned pages were`);
    throw new HandOverRefusal(`${count} read poorly. Compare ${listPages(poor)} with the original.`);
  }
  const scanReads = getScanReadsStatus(db, projectId);
  // One confirmation covers all files. Without it, each score other than "good" counts, a missing
  // one too, while a project with no scan reads passes.
  const files = scanReads?.confirmed ? [] : (scanReads?.files ?? []).filter(({ pageScore }) => pageScore !== 'good');
  if (files.length > 0) {
    const count = several(files.length, '1 scanned file was', `${files.length} scanned files were`);
    throw new HandOverRefusal(`${count} read poorly. Compare the text with the original.`);
  }
}

/** Throws unless the reviewed text may leave Quorvan. */
export function assertHandOverAllowed(db: Database, projectId: string): void {
  if (readReviewState(db, projectId).degraded)
    throw new HandOverRefusal(
      'The last detection was incomplete because some engines did not run. Run detection again.',
    );
  assertSpansFitText(db, projectId);
  assertExportGate(db, projectId);
  // Pages that have text but no spans. Those the user has confirmed no longer stand in the way.
  const missed = listZeroSpanPages(db, projectId)
    .filter(({ confirmed }) => !confirmed)
    .map(({ pageNumber }) => pageNumber);
  if (missed.length > 0)
    throw new HandOverRefusal(
      `Nothing was found on ${missed.length} of the pages with text. Check ${listPages(missed)}.`,
    );
}
