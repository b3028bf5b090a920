/*
 * Turns changes of the page model into toasts. An effect compares the current state with the one
 * it saw last, so a message belongs to a transition and not to a state.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { useToast } from '../../shell/services/toast';
import type { OcrPageModel } from './ocr-page-model';
import { countPages, initialState, type OcrPageState } from './ocr-page-state';

const isRead = ({ isRunning, isComplete }: OcrPageState) => isComplete && !isRunning;

/** Tells of the beginning and the end of OCR, and of failures. */
export function useOcrNotices(model: OcrPageModel): void {
  const { t } = useTranslation();
  const { toast } = useToast();
  const state = useModel(model);
  const last = useRef(initialState);
  const notify = useEffectEvent(() => {
    const { isRunning, error } = state;
    const before = last.current;
    // Replaced on each pass, after the old one was taken, so the same transition is not told
    // twice.
    last.current = state;
    const { completedPages, failedPages, pendingPages } = countPages(state);
    if (isRunning && !before.isRunning && !state.textProgress) toast(t('ocr.toast.started'));
    // Pages still pending keep this quiet: with 3 of 10 read and 7 pending, nothing is said.
    if (isRead(state) && !isRead(before) && completedPages > 0 && pendingPages === 0) {
      if (failedPages > 0) toast(t('ocr.toast.completeWithErrors', { count: failedPages }), 'warning');
      else toast(t('ocr.toast.complete'), 'success');
    }
    // Starting a run sets the error to null, so the same message can be told again afterwards.
    if (error && error !== before.error) toast(error, 'error');
  });
  const { isRunning, isComplete, error } = state;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of these is told
  useEffect(() => notify(), [isRunning, isComplete, error]);
}
