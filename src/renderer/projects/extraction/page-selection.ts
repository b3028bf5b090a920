/*
 * Works out which page numbers are selected after a click and keeps them as React state. The rules
 * are in a pure function, and the hook feeds it the current selection. A change always makes a new
 * Set, because React would not notice one changed in place.
 */
import { useState } from 'react';
import type { PageViewItem } from '../../shell/viewer/page-view-item';

type Selection = ReadonlySet<number>;

/** The selection after a click on a page. Shift adds all pages from the highest selected one to the clicked one. */
export function selectionAfterClick(
  selected: Selection,
  pages: readonly Pick<PageViewItem, 'pageNumber'>[],
  clicked: number,
  { ctrlKey, metaKey, shiftKey }: { readonly ctrlKey: boolean; readonly metaKey: boolean; readonly shiftKey: boolean },
): Selection {
  // Tested before Shift, so Ctrl and Shift together toggle just the clicked page.
  if (ctrlKey || metaKey) {
    const others = [...selected].filter((pageNumber) => pageNumber !== clicked);
    return new Set(selected.has(clicked) ? others : [...others, clicked]);
  }
  if (shiftKey && selected.size > 0) {
    // With 2 and 5 selected, a Shift click on 3 spans 3 to 5 and gives 2, 3, 4 and 5.
    const anchor = Math.max(...selected);
    const [from, to] = [Math.min(anchor, clicked), Math.max(anchor, clicked)];
    // Taken from the pages themselves, so a number that no page has is not selected.
    const range = pages.map(({ pageNumber }) => pageNumber).filter((number) => number >= from && number <= to);
    return new Set([...selected, ...range]);
  }
  // A plain click clears the selection only if the page was the sole one in it.
  return new Set(selected.size === 1 && selected.has(clicked) ? [] : [clicked]);
}

/** The pages that are selected in the grid. */
export function usePageSelection(pages: readonly PageViewItem[]) {
  const [selectedNumbers, select] = useState<Selection>(new Set());
  return {
    selectedNumbers,
    selectedPages: pages.filter(({ pageNumber }) => selectedNumbers.has(pageNumber)),
    click: (pageNumber: number, event: Parameters<typeof selectionAfterClick>[3]) =>
      select(selectionAfterClick(selectedNumbers, pages, pageNumber, event)),
    clearSelection: () => select(new Set()),
    selectAll: () => select(new Set(pages.map(({ pageNumber }) => pageNumber))),
  };
}
