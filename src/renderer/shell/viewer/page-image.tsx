/*
 * Shows one page's image inside a pan and zoom frame. It tries the full image first, falls back to
 * the thumbnail when there is no path or loading fails, and shows a notice when neither exists.
 * One state value drives both the choice of source and the spinner.
 */
import { Image as ImageIcon, LoaderCircle } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TransformComponent, TransformWrapper } from 'react-zoom-pan-pinch';
import { mediaUrl } from '../../../shared/media-url';
import { type PageViewItem, thumbnailSource } from './page-view-item';
import { ZoomToolbar } from './zoom-toolbar';

/** A page's full image with pan and zoom; its thumbnail where the image can't be loaded. */
export function PageImage({ page }: { readonly page: PageViewItem }) {
  const { t } = useTranslation();
  // Belongs to one page, so the parent must remount this component for another page, by its key.
  // Once failed it stays failed: the thumbnail's own load event must not turn it into loaded, or
  // the broken full image would be picked again.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // Undefined after a failure, which also hides the spinner while the thumbnail loads.
  const full = page.sourcePath && state !== 'failed' ? mediaUrl(page.sourcePath) : undefined;
  const source = full ?? thumbnailSource(page);
  if (!source) {
    return (
      <div className="grid h-full place-content-center justify-items-center gap-3 text-ink-3">
        <ImageIcon aria-hidden className="size-12" strokeWidth={1.2} />
        {t('pagePreview.noImage')}
      </div>
    );
  }
  return (
    <TransformWrapper
      initialScale={1}
      minScale={0.5}
      maxScale={10}
      centerOnInit
      limitToBounds
      doubleClick={{ mode: 'reset' }}
    >
      <TransformComponent
        wrapperStyle={{ width: '100%', height: '100%' }}
        contentStyle={{ width: '100%', height: '100%' }}
      >
        <img
          src={source}
          alt={t('pagePreview.pageSource', { page: page.pageNumber })}
          draggable={false}
          className="size-full object-contain p-4 select-none"
          onLoad={() => setState((before) => (before === 'loading' ? 'loaded' : before))}
          onError={() => {
            // Rendering again with this state swaps the source to the thumbnail, or to the notice
            // if the page has none.
            setState('failed');
            console.warn(
              `[PagePreviewModal] Failed to load source image for page ${page.pageNumber}: ${page.sourcePath}`,
            );
          }}
        />
      </TransformComponent>
      {full && state === 'loading' && (
        <LoaderCircle aria-hidden className="absolute inset-0 m-auto size-7 animate-spin text-ink-3" />
      )}
      <ZoomToolbar />
    </TransformWrapper>
  );
}
