/*
 * Shows the state of the autosave in a live region: saving, failed, or how long ago it succeeded.
 * The outer component subscribes to the autosave and redraws on a timer, because the age grows
 * without any change of state.
 */
import { CircleAlert, LoaderCircle } from 'lucide-react';
import { useEffect, useReducer } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import type { ReviewAutosave, SaveStatus } from '../autosave';

/** Says when the decisions were last saved. */
function SaveStatusIndicator({ saveState, lastSavedAt }: SaveStatus) {
  const { t } = useTranslation();
  if (saveState === 'saving') {
    return (
      <span className="inline-flex items-center gap-1.5">
        <LoaderCircle aria-hidden className="size-3.5 animate-spin" />
        {t('review.saving')}
      </span>
    );
  }
  if (saveState === 'error') {
    return (
      <span className="inline-flex items-center gap-1.5 font-medium text-bad">
        <CircleAlert aria-hidden className="size-3.5" />
        {t('review.saveFailed')}
      </span>
    );
  }
  // Nothing has been saved yet, so there is no age to tell.
  if (lastSavedAt === null) return null;
  // A clock that is set back would give a negative age, so it is held at 0. An age of 7400 ms
  // reads as 7 seconds; below 5 it is "just now".
  const seconds = Math.max(0, Math.floor((Date.now() - lastSavedAt) / 1000));
  return <span>{seconds < 5 ? t('review.savedJustNow') : t('review.savedAgo', { seconds })}</span>;
}

export function SaveStatusOf({ autosave }: { readonly autosave: ReviewAutosave }) {
  const status = useModel(autosave);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The effect depends on this flag and not on the time itself, so a later save does not restart
  // the timer.
  const hasSaved = status.lastSavedAt !== null;
  useEffect(() => {
    if (!hasSaved) return;
    const timer = setInterval(redraw, 5000);
    // Without this the timer would go on redrawing after the component is gone.
    return () => clearInterval(timer);
  }, [hasSaved]);
  return (
    <span role="status" className="line-clamp-2 flex-[99_1_5rem] text-xs leading-tight text-ink-3 tabular-nums">
      <SaveStatusIndicator {...status} />
    </span>
  );
}
