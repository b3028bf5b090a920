import clsx from 'clsx';
import { Files } from 'lucide-react';
import type { MouseEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useOneStop } from '../parts/use-one-stop';
import { PageThumbnail } from './page-thumbnail';
import type { PageViewItem } from './page-view-item';

interface PageGridProps {
  readonly pages: readonly PageViewItem[];
  readonly onPageClick?: (pageNumber: number, event: MouseEvent) => void;
  readonly onPageDoubleClick?: (pageNumber: number) => void;
  readonly onPageExpand?: (pageNumber: number) => void;
  readonly selectedPages?: ReadonlySet<number>;
  readonly dimPending?: boolean;
  readonly className?: string;
}

export function PageGrid({ pages, selectedPages, dimPending, className, ...on }: PageGridProps) {
  const { t } = useTranslation();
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
      {pages.map((page) => {
        const { pageNumber } = page;
        return (
          <PageThumbnail
            key={pageNumber}
            page={page}
            selected={selectedPages?.has(pageNumber)}
            dimPending={dimPending}
            onClick={on.onPageClick && ((event) => on.onPageClick?.(pageNumber, event))}
            onDoubleClick={on.onPageDoubleClick && (() => on.onPageDoubleClick?.(pageNumber))}
            onExpand={on.onPageExpand && (() => on.onPageExpand?.(pageNumber))}
          />
        );
      })}
    </div>
  );
}
