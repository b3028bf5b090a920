import type { Database } from '../library/database';
import { stripNarrationTags } from '../shared/narration-tags';
import type { ReviewSource } from '../shared/review';
import { mapPageWindows, readChapters, readCompletePages, sectionBreak } from './review-text';
import { pageQualityOf, pageRefOf, shownQuality } from './scan-pages';
import { getScanReadsStatus } from './scan-reads';

/** The offsets of sections that are joined by a break. A little too high after an empty one; a page's range is exact. */
function startOffsets(texts: readonly (string | null)[]): number[] {
  let offset = 0;
  return texts.map((text) => {
    const start = offset;
    offset += stripNarrationTags(text ?? '').length + sectionBreak.length;
    return start;
  });
}

/** The pages or chapters that the review text is made of. */
export function buildReviewSources(db: Database, projectId: string): ReviewSource[] {
  const pages = readCompletePages(db, projectId);
  if (pages.length > 0) {
    const texts = pages.map(({ text }) => text);
    const { windows } = mapPageWindows(texts);
    const offsets = startOffsets(texts);
    return pages.map((page, i) => ({
      kind: 'page',
      index: page.pageNumber,
      label: page.isTitlePage ? 'Title page' : `Page ${page.pageNumber}`,
      startOffset: offsets[i]!,
      ...(page.sourceDocument && { group: page.sourceDocument }),
      quality: shownQuality(pageQualityOf(page), page.qualityConfirmedAt !== null),
      textVersion: pageRefOf(page).textVersion,
      textRange: windows[i]!,
    }));
  }

  const chapters = readChapters(db, projectId);
  const scanReads = getScanReadsStatus(db, projectId);
  const offsets = startOffsets(chapters.map(({ text }) => text));
  return chapters.map(({ index, title }, i) => {
    const scan = scanReads?.files.find(({ chapterIndex }) => chapterIndex === index);
    return {
      kind: 'chapter',
      index,
      label: title?.trim() || `Chapter ${index + 1}`,
      startOffset: offsets[i]!,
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
}
