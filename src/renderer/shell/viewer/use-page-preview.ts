import { useState } from 'react';
import type { PageViewItem } from './page-view-item';

/** The page that is shown over the whole window, with the way to its neighbours in the list. */
export function usePagePreview(pages: readonly PageViewItem[]) {
  const [pageNumber, setPageNumber] = useState<number | null>(null);
  const at = pages.findIndex((page) => page.pageNumber === pageNumber);
  const goTo = (page: PageViewItem | undefined) => page && (() => setPageNumber(page.pageNumber));
  const close = () => setPageNumber(null);
  return {
    show: setPageNumber,
    close,
    props: {
      page: pages[at] ?? null,
      totalPages: pages.length,
      onClose: close,
      onPrevPage: goTo(pages[at - 1]),
      onNextPage: goTo(pages[at + 1]),
    },
  };
}
