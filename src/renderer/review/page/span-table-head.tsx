/*
 * Draws the head of the span table and, through unseen content in its cells, holds the columns at
 * a steady width. Without it the columns would shift while scrolling, as rows come and go.
 */
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { labelDisplayName } from '../labels';

interface ColumnProps {
  readonly name: string;
  readonly className?: string;
  /** Drawn without being seen: it only keeps its width. */
  readonly children?: ReactNode;
}

/**
 * The filler has no height and is hidden from screen readers, yet the browser still counts its
 * width when it lays out the table.
 */
const Column = ({ name, className, children }: ColumnProps) => (
  <th scope="col" className={className}>
    {name}
    <div aria-hidden className="invisible h-0 overflow-hidden">
      {children}
    </div>
  </th>
);

/** Names the columns and gives each the width that its widest row needs, since only the rows in view are drawn. */
export const SpanTableHead = memo(function SpanTableHead({ labels }: { readonly labels: readonly string[] }) {
  // Each label stands in a block of its own, so the column becomes as wide as the widest chip and
  // not as their sum. The column of engines must be hidden at the same widths as its cells in the
  // rows, or the cells would slip under the wrong heads.
  const { t } = useTranslation();
  return (
    <thead>
      <tr>
        <Column name={t('review.colText')} className="w-full" />
        <Column name={t('review.colLabel')}>
          {labels.map((label) => (
            <div key={label}>
              <span className="chip">{labelDisplayName(label)}</span>
            </div>
          ))}
        </Column>
        <Column name={t('review.colEngines')} className="hidden @3xl:table-cell">
          <div className="w-24 @5xl:w-32" />
        </Column>
        <Column name={t('review.colConfidence')}>
          <div className="w-9 @5xl:w-24" />
        </Column>
        <Column name={t('review.colPlaceholder')}>
          <div className="w-24 @3xl:w-32 @5xl:w-48" />
        </Column>
        <Column name={t('review.colAction')}>
          <div className="segments">
            <span>{t('review.spanKeep')}</span>
            <span>{t('review.spanRestore')}</span>
          </div>
        </Column>
      </tr>
    </thead>
  );
});
