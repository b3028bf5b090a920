/*
 * Shows the text of the running step, a bar and a button to cancel. Without a usable total the bar
 * runs with no width of its own.
 */
import { useTranslation } from 'react-i18next';
import { percentOf } from '../../../shared/percent-of';
import { Button } from '../../shell/parts/button';
import type { SetupState } from './setup-state';

interface ProgressLineProps {
  readonly text: string;
  readonly progress: SetupState['progress'];
  readonly onCancel: () => void;
}

/** What is being done to the files, and how far that has come. */
export function ProgressLine({ text, progress, onCancel }: ProgressLineProps) {
  const { t } = useTranslation();
  // A percent that came with the progress wins, and ?? keeps it even at 0. A total of 0 gives
  // null, so nothing is divided by zero.
  const percent =
    progress && progress.total > 0 ? (progress.percent ?? percentOf(progress.current, progress.total)) : null;
  // The page count below appears only when the progress brought no percent. Where it did, current
  // counts files, and the text already names them.
  return (
    <div role="status" className="w-full">
      <p className="mb-3 truncate text-sm text-ink-2">{text}</p>
      <div className={percent === null ? 'bar bar-running' : 'bar'}>
        <div style={percent === null ? undefined : { width: `${percent}%` }} />
      </div>
      {progress && progress.percent === undefined && percent !== null && (
        <p className="mt-2 text-xs text-ink-3 tabular-nums">{t('setup.progressPage', progress)}</p>
      )}
      <Button variant="outline" size="sm" className="mt-4" onClick={onCancel}>
        {t('common.cancel')}
      </Button>
    </div>
  );
}
