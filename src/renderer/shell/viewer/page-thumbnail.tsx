/*
 * Draws one page as a card: its image, a caption, marks for a title page and for warnings, and a
 * corner button that opens the page whole. What the card looks like follows from the page's status
 * and the selection passed in; only a failed image is remembered here. Both buttons start outside
 * the Tab order, so the list around the card has to manage how the keyboard reaches them.
 */
import clsx from 'clsx';
import { BookOpen, Image as ImageIcon, Maximize2, TriangleAlert } from 'lucide-react';
import { type MouseEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { OcrQualityBadge } from '../parts/ocr-quality-badge';
import { openFlags, type PageViewItem, thumbnailSource } from './page-view-item';

interface PageThumbnailProps {
  readonly page: PageViewItem;
  /**
   * A double-click fires this twice before onView, so the handler must cope with both calls.
   */
  readonly onClick?: (event: MouseEvent) => void;
  readonly onView: () => void;
  /** For pages that can be selected. */
  readonly selected?: boolean;
  readonly dimPending?: boolean;
}

/** The card of one page, in a list that the arrow keys go through. */
export function PageThumbnail({ page, onClick, onView, selected, dimPending = true }: PageThumbnailProps) {
  const { t } = useTranslation();
  const { pageNumber, ocrStatus } = page;
  // Also moves the caption: it normally lies over the bottom of the image, but takes a row of its
  // own while the page is processed.
  const processing = ocrStatus === 'processing';
  // One text for both the tooltip and the spoken label. Without flags it is an empty string, which
  // hides the mark.
  const warnings = openFlags(page)
    .map(({ message }) => message)
    .join('; ');
  const label = t('pageStack.pageN', { page: pageNumber });
  // The first match wins, and a card has just one of these looks: a selected page with an error
  // looks selected, and a page being processed looks running even when selected.
  const state = processing ? 'running' : selected ? 'selected' : ocrStatus === 'error' ? 'failed' : 'plain';
  return (
    <div
      className={clsx(
        'page-card group',
        `page-card-${state}`,
        ocrStatus === 'pending' && dimPending && 'page-card-waiting',
      )}
    >
      <button
        type="button"
        tabIndex={-1}
        aria-pressed={selected}
        className="block w-full overflow-hidden rounded-[inherit]"
        onClick={onClick}
        onDoubleClick={onView}
      >
        <span className="flex aspect-3/4 w-full flex-col">
          <span className="relative min-h-0 flex-1 bg-well">
            <ThumbnailImage key={page.thumbnailBase64} page={page} label={label} />
            {ocrStatus === 'complete' && (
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
          {warnings && (
            <span title={warnings} className="page-mark top-1.5 right-1.5 text-warn">
              <TriangleAlert aria-label={warnings} />
            </span>
          )}
        </span>
      </button>
      <button
        type="button"
        tabIndex={-1}
        title={t('pageStack.viewFull')}
        aria-label={t('pageStack.expandPage', { page: pageNumber })}
        className="page-mark right-1.5 bottom-8 text-ink-2 opacity-0 group-hover:opacity-100 group-hover:delay-150 hover:text-ink focus-visible:opacity-100"
        onClick={onView}
      >
        <Maximize2 />
      </button>
    </div>
  );
}

/**
 * The card gives this the thumbnail's data as its key. New data therefore mounts a fresh
 * component, and an earlier failure doesn't hide the new image.
 */
function ThumbnailImage({ page, label }: { readonly page: PageViewItem; readonly label: string }) {
  const [failed, setFailed] = useState(false);
  const source = thumbnailSource(page);
  // One placeholder serves a page without a thumbnail and one whose thumbnail can't be drawn.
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
        // Replaces the image with the placeholder, so the same broken source isn't tried again.
        // The warning below gives only the length of the source, which keeps the log short.
        setFailed(true);
        console.warn(
          `[PageThumbnail] Failed to render thumbnail for page ${page.pageNumber}, src length: ${source.length}`,
        );
      }}
    />
  );
}
