import { joinTexts, sectionBreak } from '../library/review-text';
import { stripNarrationTags } from '../shared/narration-tags';
import type { TextRange } from '../shared/page-quality';

export { loadReviewText, type ReviewPage, readChapters, readPages, readSections } from '../library/review-text';

interface TextSections {
  readonly text: string;
  /**
   * Where each section stands in the text. Null for one that changed when it was joined to its neighbours, and for all
   * after it.
   */
  readonly windows: readonly (TextRange | null)[];
  /** Where each section would begin if joining changed nothing: a little too high after an empty one. */
  readonly startOffsets: readonly number[];
}

/** Puts the review text together and finds its pages or chapters in it. */
export function mapPageWindows(pageTexts: readonly (string | null)[]): TextSections {
  const text = joinTexts(pageTexts);
  let cursor = 0;
  let offset = 0;
  const startOffsets: number[] = [];
  const windows = pageTexts.map((pageText) => {
    const own = stripNarrationTags(pageText ?? '');
    startOffsets.push(offset);
    offset += own.length + sectionBreak.length;
    if (cursor < 0) return null;
    const start = own ? text.indexOf(own, cursor) : cursor;
    cursor = start < 0 ? -1 : start + own.length;
    return start < 0 ? null : { start, end: cursor };
  });
  return { text, windows, startOffsets };
}
