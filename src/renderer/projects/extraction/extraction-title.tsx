/*
 * Draws the heading of the extraction page from the model's state. `countPages` condenses the
 * pages into completed, failed and partial, and these combine with the run flags to choose the
 * line under the title and the status at the right. The two are chosen separately, so a read-only
 * document can still show a running spinner.
 */
import { Check, LoaderCircle } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import type { OcrPageModel } from './ocr-page-model';
import { countPages } from './ocr-page-state';

interface ExtractionTitleProps {
  readonly model: OcrPageModel;
  readonly isReadOnly: boolean;
}

/** Names the document, and says how far the reading of its text is. */
export function ExtractionTitle({ model, isReadOnly }: ExtractionTitleProps) {
  const { t } = useTranslation();
  const state = useModel(model);
  const { project, pageData, isCheckingProvider, isRunning, isComplete, textProgress } = state;
  const { completedPages, failedPages, isPartial } = countPages(state);
  // Earlier cases win: read-only hides running, and running hides complete. The word ends a
  // translation key, such as `ocr.statusRunning`, so each of the four needs its text.
  const word = isReadOnly ? 'ReadOnly' : isRunning ? 'Running' : isComplete ? 'Complete' : 'Ready';
  const spinner = <LoaderCircle aria-hidden className="size-4 animate-spin" />;
  // With 3 of 10 pages done and no run under way, the page count replaces the status word. At the
  // right, a provider check comes before a run, a run before failures, and the tick appears only
  // when the document is complete and not partial. During a run the page count is left out while
  // `textProgress` is set.
  return (
    <div className="mb-3 flex items-end justify-between gap-4">
      <div className="min-w-0">
        <h1 className="truncate text-xl font-semibold tracking-tight">{project?.title || t('ocr.headerFallback')}</h1>
        <p className="text-sm text-ink-2">
          {project?.author && `${t('ocr.byAuthor', { author: project.author })} • `}
          {isPartial && !isRunning
            ? t('ocr.pagesCompleted', { done: completedPages, count: pageData.length })
            : t(`ocr.status${word}`)}
        </p>
      </div>
      <p role="status" className="flex flex-none items-center gap-1.5 text-sm text-ink-2">
        {isCheckingProvider ? (
          <>
            {spinner} {t('ocr.checkingProvider')}
          </>
        ) : isRunning ? (
          <span className="flex items-center gap-1.5 text-warn">
            {spinner} {!textProgress && t('ocr.pagesProgress', { completed: completedPages, total: pageData.length })}
          </span>
        ) : failedPages > 0 ? (
          <span className="text-bad">{t('ocr.failedCount', { count: failedPages })}</span>
        ) : (
          isComplete &&
          !isPartial && (
            <span className="flex items-center gap-1.5 text-good">
              <Check aria-hidden className="size-4" /> {t('ocr.completeLabel')}
            </span>
          )
        )}
      </p>
    </div>
  );
}
