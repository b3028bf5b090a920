/*
 * Shows the text of one source in a scrolling section, or a hint to choose one while the view has
 * no range. ContentPane picks between two renderings of the same range: ReviewText, which gets the
 * original text and the spans, and RedactedView, which asks useRedactedPreview for its output.
 * Both also need the scrolling element itself, so neither is mounted until that exists.
 */
import { FileText } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextRange } from '../../../shared/page-quality';
import type { Review } from '../review';
import { RedactedText } from '../text/redacted-text';
import { ReviewText } from '../text/review-text';
import { useRedactedPreview } from './use-redacted-preview';
import type { ReviewView } from './use-review-view';

interface ContentPaneProps {
  readonly review: Review;
  readonly view: ReviewView;
}

/** The text of the chosen source, as it is or as it would leave. */
export function ContentPane({ review, view }: ContentPaneProps) {
  const { t } = useTranslation();
  const { range, spansInView } = view;
  // Held as state and not in a ref object, because its arrival must cause another render: at first
  // there is no element and the card stays empty, then the section's ref calls setScroller and the
  // text is mounted with it. A new key replaces the section, so the new element is handed on in
  // the same way.
  const [scroller, setScroller] = useState<Element | null>(null);

  if (!range) {
    return (
      <div className="grid min-w-0 flex-1 place-content-center justify-items-center gap-1 p-6 text-center">
        <FileText aria-hidden className="mb-2 size-7 text-ink-3" strokeWidth={1.5} />
        <h2 className="text-lg font-semibold">{t('review.selectDocTitle')}</h2>
        <p className="text-ink-2">{t('review.selectDocHint')}</p>
      </div>
    );
  }
  return (
    <section
      key={`${range.start}:${range.end}`} // another source begins at its top
      ref={setScroller}
      aria-label={view.title}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
      tabIndex={0}
      className="min-w-0 flex-1 overflow-y-auto px-4 -outline-offset-2 [overflow-anchor:none] pb-8 @3xl:px-8"
    >
      <header className="mx-auto flex max-w-195 flex-wrap items-baseline gap-x-3 py-2 text-xs text-ink-3">
        <h2 className="font-medium text-ink-2">
          {t(view.showRedacted ? 'review.paneRedacted' : 'review.paneOriginal')}
        </h2>
        {!view.showRedacted && spansInView.length > 0 && <p>{t('review.editHint')}</p>}
      </header>
      <div className="card mx-auto max-w-195 px-6 py-6 @3xl:px-9 @3xl:py-8">
        {scroller && view.showRedacted && <RedactedView review={review} range={range} scroller={scroller} />}
        {scroller && !view.showRedacted && (
          <ReviewText
            review={review}
            text={view.originalText}
            range={range}
            spans={view.spans}
            sources={view.sources}
            selectedSpanKey={view.selectedSpanKey}
            confidenceMin={view.confidenceMin}
            scroller={scroller}
          />
        )}
      </div>
    </section>
  );
}

interface RedactedViewProps {
  readonly review: Review;
  readonly range: TextRange;
  readonly scroller: Element;
}

/**
 * A component of its own so that useRedactedPreview runs only while the redacted text is shown; as
 * a hook it could not be called conditionally in ContentPane.
 */
function RedactedView({ review, range, scroller }: RedactedViewProps) {
  const { t } = useTranslation();
  // On failure a message takes the place of the text, and the original is not shown instead. The
  // note below stands in both cases.
  const { output, failed } = useRedactedPreview(review, range);
  return (
    <>
      {failed ? (
        <p className="text-ink-2">{t('review.previewUnavailable')}</p>
      ) : (
        <RedactedText output={output} scroller={scroller} />
      )}
      <p className="mt-8 border-t border-line pt-3 text-xs text-ink-3">{t('review.previewNote')}</p>
    </>
  );
}
