import { type PageQuality, unknownPageQuality } from '../shared/page-quality';
import type { NarrationChapter } from './narration/transcript';
import type { ScanRead } from './pipeline/document-pipeline';

interface ScanReadEntry {
  /** The chapter that holds the text of the scanned file. */
  readonly chapterIndex: number | null;
  readonly title: string;
  readonly quality: PageQuality;
}

/** How each scanned file of a mixed import was read, with an entry for each, even when nothing is known of it. */
export function buildScanReadEntries(
  scanReads: readonly ScanRead[],
  chapters: readonly Pick<NarrationChapter, 'index' | 'title'>[],
  scanCount: number,
): ScanReadEntry[] {
  const entries: ScanReadEntry[] = scanReads.map(({ chapterTitle: title, quality }) => ({
    chapterIndex: chapters.find((chapter) => chapter.title === title)?.index ?? null,
    title,
    quality,
  }));
  while (entries.length < scanCount) entries.push({ chapterIndex: null, title: '', quality: unknownPageQuality('') });
  return entries;
}
