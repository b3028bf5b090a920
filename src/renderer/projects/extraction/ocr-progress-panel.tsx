/*
 * Draws the progress of a reading as a percentage, a bar and a line of details. The figures come
 * from `countPages` on the page model, while the current step and the time left come from its
 * separate `liveStatus` model. Those two are read in small components of their own, shown only
 * during a run that counts pages, so live updates need not redraw the whole panel.
 */
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { formatDuration } from '../../shell/language/format';
import type { OcrPageModel } from './ocr-page-model';
import { countPages } from './ocr-page-state';

/** How much of the document is read, and how long the rest will take. */
export function OcrProgressPanel({ model }: { readonly model: OcrPageModel }) {
  const { t } = useTranslation();
  const state = useModel(model);
  const { isRunning, isComplete, textProgress } = state;
  // Text progress takes precedence over the page count: 3 of 12 gives 25 percent. While it stands
  // at 0, the bar gets no width and runs without a measure.
  const { done, total, progressPercent, warningPageCount } = countPages(state);
  return (
    <section aria-label={t('ocr.progressRegion')} aria-busy={isRunning} className="card p-5">
      <div className="flex items-baseline justify-between">
        <h2 className="font-semibold">{t('ocr.progressTitle')}</h2>
        <span
          role="status"
          aria-label={t('ocr.percentComplete', { percent: progressPercent })}
          className="text-lg font-semibold tabular-nums"
        >
          {progressPercent}%
        </span>
      </div>
      <div
        role="progressbar"
        aria-label={t('ocr.progressBarLabel', { done, total })}
        aria-valuenow={progressPercent}
        className={`mt-3 bar ${textProgress && done === 0 ? 'bar-running' : ''}`}
      >
        <div style={textProgress && done === 0 ? undefined : { width: `${progressPercent}%` }} />
      </div>
      {state.isPreparing && textProgress && textProgress.done > 0 && (
        <p className="mt-3 text-sm text-ink-2">
          {t('setup.processingStep.processingPage', { current: textProgress.done, total: textProgress.total })}
        </p>
      )}
      {total > 0 && !textProgress && (
        <p className="mt-3 flex flex-wrap justify-between gap-x-4 text-sm text-ink-2">
          <span>
            {t('ocr.pagesCompleted', { done, count: total })}{' '}
            {isComplete &&
              warningPageCount > 0 &&
              `(${t(warningPageCount === 1 ? 'ocr.pagesWithWarningsOne' : 'ocr.pagesWithWarningsOther', { count: warningPageCount })})`}
            {isRunning && <CurrentStep model={model} />}
          </span>
          {isRunning && <TimeLeft model={model} />}
        </p>
      )}
    </section>
  );
}

function CurrentStep({ model }: { readonly model: OcrPageModel }) {
  const { t } = useTranslation();
  const { phase, currentProcessingPage: page } = useModel(model.liveStatus);
  // Connecting is checked first because no page may be known yet. After that, a missing page
  // number shows nothing, even during warmup.
  if (phase === 'connecting') return `(${t('ocr.connecting')})`;
  if (page === null) return null;
  return phase === 'warmup' ? t('ocr.loadingModelParen') : t('ocr.currentPageParen', { page });
}

function TimeLeft({ model }: { readonly model: OcrPageModel }) {
  const { t } = useTranslation();
  const { ocrProvider } = useModel(model);
  const { etaMs, etaCalibrated, isGuess, avgPageMs, elapsedMs } = useModel(model.liveStatus);
  // A remaining time appears only once it is calibrated, with "~" before a guess. Until then the
  // line shows the average time per page, or a note that it is being estimated, followed by the
  // elapsed time: 12400 ms becomes 12 seconds.
  if (etaCalibrated && etaMs !== null) {
    return t('ocr.etaRemaining', { time: `${isGuess ? '~' : ''}${formatDuration(etaMs)}` });
  }
  const speed =
    avgPageMs !== null
      ? t('ocr.perPage', { time: formatDuration(avgPageMs) })
      : t(ocrProvider === 'ollama' ? 'ocr.estimatingLocal' : 'ocr.estimating');
  return `${speed} (${t('ocr.elapsed', { seconds: Math.round(elapsedMs / 1000) })})`;
}
