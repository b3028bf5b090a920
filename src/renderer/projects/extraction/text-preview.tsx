/*
 * Shows the text of the pages read so far, or of the chapters when no page has text, followed by
 * the piece that is just streaming in. The finished text comes from the page model and the
 * streaming piece from its `liveStatus`, each with its own subscription. Scrolling notes whether
 * the end is in view, and the effect uses that note when new text arrives.
 */
import clsx from 'clsx';
import { FileText } from 'lucide-react';
import { memo, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { stripNarrationTags } from '../../../shared/narration-tags';
import { useModel } from '../../model';
import type { OcrPageModel } from './ocr-page-model';

/** The text that was read so far. It follows the reading as long as its end is in view. */
export function TextPreview({ model }: { readonly model: OcrPageModel }) {
  const { t } = useTranslation();
  const { pageData, chapters, isRunning } = useModel(model);
  const { streamingText } = useModel(model.liveStatus);
  const area = useRef<HTMLElement>(null);
  // A ref, as scrolling must not render anything anew. It starts as true so that the first text is
  // followed.
  const isAtEnd = useRef(true);
  // Pages without text are dropped, so an empty list here is what brings in the chapters.
  const pages = pageData.filter(({ ocrText }) => ocrText);
  const hasText = pages.length > 0 || chapters.length > 0 || streamingText !== '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: new text moves the end
  useEffect(() => {
    // More text alone fires no scroll event, so the ref still tells where the reader was before it
    // came. Whoever has scrolled up is left in peace, and outside a run nothing moves.
    if (isRunning && isAtEnd.current) area.current?.scrollTo({ top: area.current.scrollHeight });
  }, [isRunning, pages.length, streamingText]);

  // Without text the card is hidden entirely if there are no pages, and only on narrow windows if
  // there are some; wide ones then show the placeholder.
  return (
    <div className={clsx('card overflow-hidden', !hasText && (pageData.length > 0 ? 'max-lg:hidden' : 'hidden'))}>
      <h2 className="border-b border-line px-5 py-3 font-semibold">{t('ocr.textPreview')}</h2>
      <section
        ref={area}
        aria-label={t('ocr.textPreviewRegion')}
        aria-live="polite"
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard must be able to scroll it
        tabIndex={0}
        className="h-125 max-lg:h-80 overflow-y-auto p-5 -outline-offset-2 font-mono text-xs leading-relaxed"
        onScroll={({ currentTarget: { scrollTop, scrollHeight, clientHeight } }) => {
          // Within 80 pixels counts as the end. With a height of 1000, 500 of it visible, a
          // position of 430 leaves 70 and follows; 400 leaves 100 and does not.
          isAtEnd.current = scrollHeight - scrollTop - clientHeight < 80;
        }}
      >
        {pages.length > 0
          ? pages.map(({ pageNumber, ocrText }) => <TextBlock key={pageNumber} text={ocrText!} />)
          : chapters.map(({ id, text }) => <TextBlock key={id} text={text} />)}
        {streamingText && (
          <p className="break-words whitespace-pre-wrap text-ink-3">
            {streamingText}
            <span className="animate-pulse">▌</span>
          </p>
        )}
        {!hasText && (
          <p className="grid h-full place-content-center justify-items-center gap-3 text-center font-sans text-sm text-ink-3">
            <FileText aria-hidden className="size-7" strokeWidth={1.4} />
            {t('ocr.textPreviewPlaceholder')}
          </p>
        )}
      </section>
    </div>
  );
}

/** One page or chapter. What is out of view costs nothing. */
const TextBlock = memo(function TextBlock({ text }: { readonly text: string }) {
  // The browser skips the layout of blocks out of view and takes them as 400 pixels high until it
  // has rendered them once; after that it remembers their size.
  return (
    <p className="mb-4 break-words whitespace-pre-wrap [contain-intrinsic-size:auto_400px] [content-visibility:auto]">
      {stripNarrationTags(text)}
    </p>
  );
});
