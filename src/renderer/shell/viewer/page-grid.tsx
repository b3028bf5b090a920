/*
 * Lays pages out as a grid of thumbnails, or shows a short notice when there are none. It keeps no
 * selection of its own: the caller passes the selected page numbers in and hears of clicks by page
 * number.
 */
import clsx from 'clsx';
import { Files } from 'lucide-react';
import type { MouseEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useOneStop } from '../parts/use-one-stop';
import { PageThumbnail } from './page-thumbnail';
import type { PageViewItem } from './page-view-item';

interface PageGridProps {
  readonly pages: readonly PageViewItem[];
  /** Shows a page whole, after a double-click or a press on its corner. */
  readonly onView: (pageNumber: number) => void;
  /**
   * The event comes along, so the caller can read its modifier keys.
   */
  readonly onPageClick?: (pageNumber: number, event: MouseEvent) => void;
  /**
   * Without it, a thumbnail gets undefined instead of false and isn't announced as a toggle
   * button.
   */
  readonly selectedPages?: ReadonlySet<number>;
  /**
   * Left out, it falls back to the thumbnail's own default, which is true.
   */
  readonly dimPending?: boolean;
  readonly className?: string;
}

export function PageGrid({ pages, onView, onPageClick, selectedPages, dimPending, className }: PageGridProps) {
  const { t } = useTranslation();
  // Must stay above the early return: hooks have to run in the same order whether or not there are
  // pages.
  const oneStop = useOneStop();
  if (pages.length === 0) {
    return (
      <div className={clsx('grid place-items-center gap-1 py-16 text-center', className)}>
        <Files aria-hidden className="mb-2 size-7 text-ink-3" />
        <p className="font-medium">{t('pageStack.emptyTitle')}</p>
        <p className="text-sm text-ink-2">{t('pageStack.emptyBody')}</p>
      </div>
    );
  }
  return (
    <div {...oneStop} className={clsx('grid grid-cols-[repeat(auto-fill,minmax(132px,1fr))] gap-4', className)}>
      {pages.map((page) => (
        <PageThumbnail
          key={page.pageNumber}
          page={page}
          selected={selectedPages?.has(page.pageNumber)}
          dimPending={dimPending}
          onClick={onPageClick && ((event) => onPageClick(page.pageNumber, event))}
          onView={() => onView(page.pageNumber)}
        />
      ))}
    </div>
  );
}
