/*
 * Joins a project's pages, or else its chapters, into one review text and describes each piece for
 * display. mapPageWindows sets the offsets, and sources are matched to them by position, so
 * neither list may be filtered or sorted in between.
 */
import { t } from '../desktop/texts';
import type { Database } from '../library/database';
import { mapPageWindows, readChapters, readPages } from '../library/review-text';
import type { ReviewSource } from '../shared/review';
import { pageQualityOf, pageRefOf, shownQuality } from './gate/scan-pages';
import { getScanReadsStatus } from './gate/scan-reads';

/** The review text, and the pages or chapters that it is made of. */
export function buildReviewSources(db: Database, projectId: string): { text: string; sources: ReviewSource[] } {
  // Pages win: chapters are read only when there is not a single page.
  const pages = readPages(db, projectId);
  if (pages.length > 0) {
    const { text, windows, startOffsets } = mapPageWindows(pages.map((page) => page.text));
    const sources = pages.map(
      (page, i): ReviewSource => ({
        kind: 'page',
        index: page.pageNumber,
        label: page.isTitlePage ? t('pageStack.titlePage') : t('ocr.pageLabel', { number: page.pageNumber }),
        startOffset: startOffsets[i]!,
        ...(page.sourceDocument && { group: page.sourceDocument }),
        quality: shownQuality(pageQualityOf(page), page.qualityConfirmedAt !== null),
        textVersion: pageRefOf(page).textVersion,
        textRange: windows[i]!,
      }),
    );
    return { text, sources };
  }

  // Chapters carry no text version or range, unlike pages.
  const chapters = readChapters(db, projectId);
  const scanReads = getScanReadsStatus(db, projectId);
  const { text, startOffsets } = mapPageWindows(chapters.map((chapter) => chapter.text));
  const sources = chapters.map(({ index, title, sourceDocument }, i): ReviewSource => {
    // Matched by the chapter's index, not by its place in the list. A chapter without a scanned
    // file gets no quality, and the confirmation is one for all files, where each page has its
    // own.
    const scan = scanReads?.files.find(({ chapterIndex }) => chapterIndex === index);
    return {
      kind: 'chapter',
      index,
      label: title?.trim() || t('review.chapter', { number: index + 1 }),
      startOffset: startOffsets[i]!,
      ...(sourceDocument && { group: sourceDocument }),
      ...(scanReads &&
        scan && {
          quality: {
            pageScore: scan.pageScore,
            ...(scan.meanConfidence !== undefined && { meanConfidence: scan.meanConfidence }),
            wordCount: scan.wordCount,
            confirmed: scanReads.confirmed,
          },
        }),
    };
  });
  return { text, sources };
}
