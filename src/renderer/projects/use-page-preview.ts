import { useState } from 'react';
import type { PageViewItem } from '../shell/viewer/page-view-item';

/** The page that is shown over the whole window, with the way to its neighbours in the list. */
export function usePagePreview(pages: readonly PageViewItem[]) {
  const [pageNumber, setPageNumber] = useState<number | null>(null);
  const at = pages.findIndex((page) => page.pageNumber === pageNumber);
  const goTo = (index: number) => {
    const page = pages[index];
    if (page) setPageNumber(page.pageNumber);
  };
  const close = () => setPageNumber(null);
  return {
    show: setPageNumber,
    close,
    props: {
      open: pageNumber !== null,
      page: pages[at] ?? null,
      totalPages: pages.length,
      onClose: close,
      onPrevPage: () => goTo(at - 1),
      onNextPage: () => goTo(at + 1),
      hasPrevPage: at > 0,
      hasNextPage: at >= 0 && at < pages.length - 1,
    },
  };
}
