import clsx from 'clsx';
import { LoaderCircle, ScanSearch, X } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { ReviewDetectProgress } from '../../../shared/review';
import { Button } from '../../shell/parts/button';

interface DetectStatusChipProps {
  readonly isDetecting: boolean;
  readonly detectProgress: ReviewDetectProgress | null;
  readonly onDetect: () => void;
  readonly onCancel?: () => void;
  /** Draws the eye to the button. */
  readonly attention?: boolean;
}

/** The button that starts detection, or how far it has come. */
export function DetectStatusChip({ isDetecting, detectProgress, attention, ...props }: DetectStatusChipProps) {
  const { t } = useTranslation();
  if (!isDetecting) {
    return (
      <Button
        variant={attention ? 'default' : 'outline'}
        size="sm"
        className={clsx('no-drag', attention && 'attention')}
        onClick={props.onDetect}
      >
        <ScanSearch aria-hidden />
        {t('review.detectPii')}
      </Button>
    );
  }
  return (
    <span
      role="status"
      className="no-drag inline-flex h-9 flex-none items-center gap-2 rounded-md border border-line bg-sheet pr-1.5 pl-3 text-sm text-ink-2 tabular-nums"
    >
      <LoaderCircle aria-hidden className="size-4 animate-spin" />
      {t(detectProgress?.phase === 'loading' ? 'review.detectLoadingModel' : 'review.detectRunning')}
      {detectProgress && ` ${Math.round(detectProgress.pct)}%`}
      {props.onCancel && (
        <Button
          variant="ghost"
          className="size-6 p-0"
          title={t('review.detectCancel')}
          aria-label={t('review.detectCancel')}
          onClick={props.onCancel}
        >
          <X />
        </Button>
      )}
    </span>
  );
}
