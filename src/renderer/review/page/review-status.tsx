/*
 * Counts the spans by decision and shows the three totals next to a summary of the residual risk.
 * Both are worked out from the same spans on each draw, so the numbers and the summary cannot
 * disagree.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { SpanDecision } from '../../../shared/review';
import type { ReviewPageState } from '../review';
import { assessResidualRisk } from '../spans/residual-risk';
import { DetectedDataSummary } from './detected-data-summary';

/** Where the decisions stand, and what is kept in clear. */
export function ReviewStatus({ spans, mode }: Pick<ReviewPageState, 'spans' | 'mode'>) {
  const { t } = useTranslation();
  const count = (wanted: SpanDecision) => spans.filter(({ decision }) => decision === wanted).length;
  // The order matters: the line that reserves the room takes its names from these pairs by
  // position, with the whole number of spans put before the first.
  const counts = [
    [count('pending'), t('review.pending')],
    [count('accepted'), t('review.accepted')],
    [count('rejected'), t('review.rejected')],
  ] as const;
  // For 250 spans the reserved text holds 250, 25 and 25; below ten spans the last two are 0.
  const few = Math.floor(spans.length / 10);
  const longest = [spans.length, few, few].map((number, at) => `${number} ${counts[at]![1]}`).join('   ');
  const risk = useMemo(() => assessResidualRisk(spans, mode), [spans, mode]);
  return (
    <div className="flex flex-wrap items-center gap-x-4 text-sm text-ink-2">
      <p className="keeps-room" data-longest={longest}>
        {counts.map(([number, name]) => (
          <span key={name} className="not-first:ml-3">
            <strong className="font-semibold text-ink tabular-nums">{number}</strong> {name}
          </span>
        ))}
      </p>
      <DetectedDataSummary risk={risk} />
    </div>
  );
}
