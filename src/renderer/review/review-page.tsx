/*
 * Puts one project's review on the screen and ties its parts to shared model objects. The Review,
 * its model readiness, its detection and its AI dialog model are made once per mounted page, and
 * an effect then opens the review. Header, toolbar, panes and dialogs receive the same review,
 * plus a view derived from it, and report back by calling its methods. Loading and a failed first
 * load replace the whole page.
 */
import { CircleAlert, LoaderCircle } from 'lucide-react';
import { useDeferredValue, useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useParams } from 'react-router';
import { Button } from '../shell/parts/button';
import { useConfirm } from '../shell/services/confirm';
import { AskAi } from './ask-ai/ask-ai';
import { AskAiDialog } from './ask-ai/ask-ai-dialog';
import { ModePickerDialog } from './detect/mode-picker-dialog';
import { ModelDownloadDialog } from './detect/model-download-dialog';
import { ModelReadiness } from './detect/model-readiness';
import { Detection } from './detection';
import { refreshSnapshots } from './hand-over';
import { loadReview } from './load-review';
import { openReview, reviewOf, saveBeforeUnload } from './open-review';
import { ContentPane } from './page/content-pane';
import { ReviewBanners } from './page/review-banners';
import { ReviewHeader } from './page/review-header';
import { ReviewToolbar } from './page/review-toolbar';
import { SourceList } from './page/source-list';
import { SpanPanel } from './page/span-panel';
import { useReviewView } from './page/use-review-view';
import { standAlike, useSpanList } from './page/use-span-list';
import { ResidualPanel } from './residual/residual-panel';
import { RestoreAnswerDialog } from './restore/restore-answer-dialog';
import { countPendingBySource } from './spans/review-sources';
import './review.css';

/** Where the user decides what leaves the computer. Another project is another page. */
export function ReviewPage() {
  const { id = '' } = useParams();
  // The key makes React drop the old page and mount a new one when the id changes. Without it the
  // state below would keep the objects of the previous project.
  return <ProjectReview key={id} projectId={id} />;
}

function ProjectReview({ projectId }: { readonly projectId: string }) {
  const { t } = useTranslation();
  const ask = useConfirm();
  // The initialiser keeps these objects the same from render to render. Were they made in the
  // body, every render would open the review again. Detection and AskAi must get this very review,
  // as they read and change its state.
  const [{ review, models, detection, askAi }] = useState(() => {
    const bridge = window.quorvan;
    const own = { review: reviewOf(projectId, bridge, ask), models: new ModelReadiness(bridge, projectId) };
    return { ...own, detection: new Detection(own.review, own.models), askAi: new AskAi(own.review) };
  });
  // The arrow passes on what openReview returns, so a function from there serves as the effect's
  // cleanup.
  useEffect(() => openReview(review, detection, models), [review, detection, models]);
  // Also when the page has gone: what it left may still wait to be saved.
  useEffect(() => addEventListener('beforeunload', saveBeforeUnload), []);
  const view = useReviewView(review);
  const placed = useSpanList(view.spans, standAlike);
  const { title, mode, modePickerOpen, sources, spans, originalText } = view;
  const counted = useDeferredValue(spans); // a decision is drawn first
  // Depends on the deferred spans: the urgent render after a decision finds its inputs unchanged
  // and reuses the old counts, and the recount follows in the deferred one. The counts may
  // therefore lag briefly behind the text.
  const pending = useMemo(
    () => countPendingBySource(sources, counted, originalText.length),
    [sources, counted, originalText],
  );

  // The cleanup also runs between two titles, just before the new one is set, so the plain title
  // remains after leaving.
  useEffect(() => {
    document.title = title ? `${title} — ${t('nav.review')}` : t('nav.review');
    return () => {
      document.title = 'Quorvan';
    };
  }, [title, t]);

  // The early returns stay below all hooks, since React needs the same hooks in the same order at
  // each render.
  if (view.loading) {
    return (
      <p role="status" className="m-auto flex items-center gap-2.5 text-ink-2">
        <LoaderCircle aria-hidden className="size-4 animate-spin" />
        {t('common.loadingProject')}
      </p>
    );
  }
  // The full-page error needs all three: a failure, no revision and no text. If a reload fails
  // after a text was shown, the page stays and loadError still counts as blocking.
  if (view.loadError && review.expectedRevision === undefined && !view.originalText) {
    return (
      <div role="alert" className="m-auto grid max-w-120 justify-items-center gap-4 p-8 text-center">
        <CircleAlert aria-hidden className="size-8 text-bad" strokeWidth={1.4} />
        <p>{view.loadError}</p>
        <Button onClick={() => void loadReview(review)}>{t('common.retry')}</Button>
      </div>
    );
  }
  // A blocked view hides the AI dialog even while askAiOpen is true. That dialog and the restore
  // dialog mount when opened, so their component state starts afresh each time.
  return (
    <div className="review-panes @container flex min-h-80 flex-1 flex-col select-none">
      <ReviewHeader review={review} detection={detection} models={models} view={view} />
      <ReviewToolbar review={review} view={view} />
      <ReviewBanners review={review} view={view} />
      <div className="document-pane flex border-t border-line">
        {sources.length > 1 && (
          <SourceList
            review={review}
            title={title}
            sources={sources}
            sourcesCollapsed={view.sourcesCollapsed}
            selected={view.selectedUnit}
            spans={placed}
            pending={pending}
            hasDetection={view.hasDetection}
          />
        )}
        <ContentPane review={review} view={view} />
      </div>
      <ResidualPanel review={review} view={view} />
      <SpanPanel review={review} view={view} />
      <ModePickerDialog
        open={modePickerOpen}
        currentMode={mode}
        onClose={() => review.set({ modePickerOpen: false })}
        onSelectAndRun={(chosen) => void detection.runMode(chosen)}
        onRunWithOverride={(engines) => void detection.runDetection({ engines })}
      />
      <ModelDownloadDialog models={models} />
      {mode && view.askAiOpen && !view.blocked && (
        <AskAiDialog askAi={askAi} mode={mode} onClose={() => review.set({ askAiOpen: false })} />
      )}
      {view.restoreOpen && (
        <RestoreAnswerDialog
          projectId={projectId}
          onClose={() => {
            // Closes first and does not wait for the refresh, so a slow answer cannot hold the
            // dialog open.
            review.set({ restoreOpen: false });
            void refreshSnapshots(review);
          }}
        />
      )}
    </div>
  );
}
