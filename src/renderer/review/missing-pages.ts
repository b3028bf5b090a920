/*
 * Turns page numbers into short lists of runs, and builds from them the progress line and page
 * lists that are shown for an incomplete review.
 */
import { i18n } from '../shell/language/i18n';
import type { ReviewPageState } from './review';

/** "4, 11–30" */
export function listPages(numbers: readonly number[]): string {
  const runs: [first: number, last: number][] = [];
  for (const number of numbers) {
    // Numbers must come in ascending order, as nothing sorts them here: 4, 11, 12 gives [4, 4] and
    // [11, 12], so "4, 11–12". With no run yet the comparison fails and the first one is pushed.
    const run = runs.at(-1);
    if (run?.[1] === number - 1) run[1] = number;
    else runs.push([number, number]);
  }
  return runs.map(([first, last]) => (first === last ? first : `${first}–${last}`)).join(', ');
}

/** How much of the document the review holds, and which pages it lacks; null when it is whole. */
export function describeMissingPages({ sources, missingPages }: Pick<ReviewPageState, 'sources' | 'missingPages'>) {
  const { unread, failed } = missingPages;
  const count = unread.length + failed.length;
  if (!count) return null;
  const lists = [
    unread.length && `${i18n.t('ocr.pageStatus.pending')}: ${listPages(unread)}`,
    failed.length && `${i18n.t('ocr.pageStatus.error')}: ${listPages(failed)}`,
  ];
  // Each source counts as a finished page: 8 sources and 2 missing pages give 8 done of 10.
  return {
    count,
    progress: i18n.t('ocr.pagesCompleted', { done: sources.length, count: sources.length + count }),
    pages: lists.filter(Boolean).join(' · '),
  };
}
