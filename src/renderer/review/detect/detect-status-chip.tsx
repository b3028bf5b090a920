/*
 * Shows detection's state in one place, as a start button while idle and as a running status with
 * a cancel button once detection is on. It keeps no state of its own: the flags and progress come
 * in as props, and clicks go straight back through the two callbacks.
 */
import clsx from 'clsx';
import { LoaderCircle, ScanSearch, X } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { ReviewDetectProgress } from '../../../shared/review';
import { Button } from '../../shell/parts/button';
import { IconButton } from '../../shell/parts/icon-button';

interface DetectStatusChipProps {
  /** Before there is any progress to tell. */
  readonly isStarting: boolean;
  /**
   * Decides between the two looks, so isStarting and attention have no effect while it is true.
   */
  readonly isDetecting: boolean;
  /**
   * May be null while detecting; the running text then stands without a percentage. Its pct is on
   * a scale of 0 to 100 and is rounded here, so 41.6 reads "42%".
   */
  readonly detectProgress: ReviewDetectProgress | null;
  readonly onDetect: () => void;
  readonly onCancel: () => void;
  /** Draws the eye to the button. */
  readonly attention?: boolean;
}

/** The button that starts detection, or how far it has come. */
export function DetectStatusChip({
  isDetecting,
  detectProgress,
  attention,
  isStarting,
  ...props
}: DetectStatusChipProps) {
  const { t } = useTranslation();
  // The status element stays in the page in both looks, because screen readers announce changes
  // within a live region that is already there.
  return (
    <span
      className={clsx(
        'no-drag flex flex-none items-center',
        isDetecting && 'h-9 gap-2 rounded-md border border-line bg-sheet pr-1.5 pl-3 text-sm text-ink-2 tabular-nums',
      )}
    >
      <span role="status" className="flex items-center gap-2 empty:hidden">
        {isDetecting && (
          <>
            <LoaderCircle aria-hidden className="size-4 animate-spin" />
            {t(detectProgress?.phase === 'loading' ? 'review.detectLoadingModel' : 'review.detectRunning')}
            {detectProgress && ` ${Math.round(detectProgress.pct)}%`}
          </>
        )}
      </span>
      {/* One button becomes the other, and keeps the focus. */}
      {isDetecting ? (
        <IconButton icon={X} label={t('review.detectCancel')} className="size-6" onClick={props.onCancel} />
      ) : (
        <Button
          variant={attention ? 'default' : 'outline'}
          size="sm"
          aria-busy={isStarting}
          className={clsx(attention && 'attention')}
          onClick={props.onDetect}
        >
          {isStarting ? <LoaderCircle aria-hidden className="animate-spin" /> : <ScanSearch aria-hidden />}
          {t('review.detectPii')}
        </Button>
      )}
    </span>
  );
}
