import clsx from 'clsx';
import { BookOpen, Image as ImageIcon, Maximize2, TriangleAlert } from 'lucide-react';
import { type MouseEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { OcrQualityBadge } from '../parts/ocr-quality-badge';
import { openFlags, type PageViewItem, thumbnailSource } from './page-view-item';

interface PageThumbnailProps {
  readonly page: PageViewItem;
  readonly onClick?: (event: MouseEvent) => void;
  readonly onDoubleClick?: (event: MouseEvent) => void;
  readonly onExpand?: (event: MouseEvent) => void;
  readonly selected?: boolean;
  readonly dimPending?: boolean;
  readonly className?: string;
}

/** The card of one page, in a list that the arrow keys go through. A button when it can be clicked. */
export function PageThumbnail({ page, selected, dimPending = true, className, ...on }: PageThumbnailProps) {
  const { t } = useTranslation();
  const { pageNumber, ocrStatus } = page;
  const processing = ocrStatus === 'processing';
  const warnings = openFlags(page);
  const label = t('pageStack.pageN', { page: pageNumber });
  const state = processing ? 'running' : selected ? 'selected' : ocrStatus === 'error' ? 'failed' : 'plain';
  const content = (
    <span className="flex aspect-3/4 w-full flex-col">
      <span className="relative min-h-0 flex-1 bg-well">
        <ThumbnailImage key={page.thumbnailBase64} page={page} label={label} />
        {!processing && page.ocrQuality && ocrStatus === 'complete' && (
          <OcrQualityBadge quality={page.ocrQuality} className="absolute inset-x-1.5 bottom-8 w-fit" />
        )}
      </span>
      <span
        className={clsx(
          'block px-2 py-1 text-center text-xs font-medium',
          !processing && 'absolute inset-x-0 bottom-0 bg-sheet/90',
        )}
      >
        {label}
      </span>
      {page.isTitlePage && (
        <span title={t('pageStack.titlePage')} className="page-mark top-1.5 left-1.5 text-ink-2">
          <BookOpen aria-label={t('pageStack.titlePage')} />
        </span>
      )}
      {warnings.length > 0 && (
        <span
          title={warnings.map(({ message }) => message).join('; ')}
          className="page-mark top-1.5 right-1.5 text-warn"
        >
          <TriangleAlert aria-label={warnings.map(({ message }) => message).join('; ')} />
        </span>
      )}
    </span>
  );
  return (
    <div
      className={clsx(
        'page-card group',
        `page-card-${state}`,
        ocrStatus === 'pending' && dimPending && 'page-card-waiting',
        className,
      )}
    >
      {on.onClick || on.onDoubleClick ? (
        <button
          type="button"
          tabIndex={-1}
          aria-pressed={on.onClick ? (selected ?? false) : undefined}
          className="block w-full overflow-hidden rounded-[inherit]"
          onClick={on.onClick}
          onDoubleClick={on.onDoubleClick}
        >
          {content}
        </button>
      ) : (
        <div className="overflow-hidden rounded-[inherit]">{content}</div>
      )}
      {on.onExpand && (
        <button
          type="button"
          tabIndex={-1}
          title={t('pageStack.viewFull')}
          aria-label={t('pageStack.expandPage', { page: pageNumber })}
          className="page-mark right-1.5 bottom-8 text-ink-2 opacity-0 group-hover:opacity-100 group-hover:delay-150 hover:text-ink focus-visible:opacity-100"
          onClick={(event) => {
            event.stopPropagation();
            on.onExpand?.(event);
          }}
        >
          <Maximize2 />
        </button>
      )}
    </div>
  );
}

function ThumbnailImage({ page, label }: { readonly page: PageViewItem; readonly label: string }) {
  const [failed, setFailed] = useState(false);
  const source = thumbnailSource(page);
  if (!source || failed) {
    return <ImageIcon aria-hidden className="absolute inset-0 m-auto size-8 text-line-strong" />;
  }
  return (
    <img
      src={source}
      alt={label}
      loading="lazy"
      draggable={false}
      className="size-full object-cover"
      onError={() => {
        setFailed(true);
        console.warn(
          `[PageThumbnail] Failed to render thumbnail for page ${page.pageNumber}, src length: ${source.length}`,
        );
      }}
    />
  );
}
