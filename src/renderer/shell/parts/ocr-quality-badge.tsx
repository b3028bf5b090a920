/*
 * Turns a page's grade into a coloured pill with a translated word, and its figures into the
 * tooltip. Without a quality it draws nothing. With zeroSpans, an outlined pill stands before the
 * graded one.
 */
import clsx from 'clsx';
import { useTranslation } from 'react-i18next';
import type { PageGrade } from '../../../shared/page-quality';

const colors: Record<PageGrade, string> = {
  good: 'bg-pill-good',
  poor: 'bg-pill-poor',
  unreadable: 'bg-pill-bad',
  unknown: 'bg-pill-none',
};

const pill = 'inline-flex min-h-4.5 items-center rounded-[9px] px-2 text-[11px] leading-tight font-medium';

interface OcrQualityBadgeProps {
  readonly quality?: { readonly pageScore: PageGrade; readonly meanConfidence?: number; readonly wordCount?: number };
  /** Words were read on the page, but nothing was detected on it. */
  readonly zeroSpans?: boolean;
  readonly className?: string;
}

/** How well OCR read a page. */
export function OcrQualityBadge({ quality, zeroSpans = false, className }: OcrQualityBadgeProps) {
  const { t } = useTranslation();
  if (!quality) return null;
  const { pageScore, meanConfidence = 0, wordCount } = quality;
  // The unknown grade is tested first, so it shows no figures even with a wordCount of 40. Only a
  // wordCount of exactly 0 means no text; when it is left out, the tooltip still gives the
  // confidence, over 0 words.
  const tooltip =
    pageScore === 'unknown'
      ? t('ocrQuality.tooltipUnknown')
      : wordCount === 0
        ? t('ocrQuality.tooltipNoText')
        : t('ocrQuality.tooltip', { confidence: Math.round(meanConfidence), words: wordCount ?? 0 });
  const badge = (extra?: string) => (
    <span title={tooltip} className={clsx(pill, 'text-white', colors[pageScore], extra)}>
      {t(`ocrQuality.${pageScore}`)}
    </span>
  );
  // The caller's className goes to the outermost element: the pill itself here, the wrapper of
  // both below.
  if (!zeroSpans) return badge(className);
  return (
    <span className={clsx('inline-flex items-center gap-1', className)}>
      <span title={t('ocrQuality.tooltipZeroSpans')} className={clsx(pill, 'border border-warn text-warn')}>
        {t('ocrQuality.zeroSpans')}
      </span>
      {badge()}
    </span>
  );
}
