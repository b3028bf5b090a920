import clsx from 'clsx';
import { ThumbsDown, ThumbsUp } from 'lucide-react';
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { FeedbackIssue, ReviewSpan, SpanDecision } from '../../../shared/review';
import { Button } from '../../shell/parts/button';
import type { Review, ReviewPageState } from '../review';
import {
  acceptConfidentSpans,
  countPending,
  isConfident,
  labelRedactionState,
  setLabelRedacted,
  setPendingDecision,
} from '../spans/decide-spans';
import { isInRange } from '../spans/review-sources';
import { DetectedDataSummary } from './detected-data-summary';
import type { ReviewView } from './use-review-view';

interface ToolbarProps {
  readonly review: Review;
  readonly state: ReviewPageState;
  readonly view: ReviewView;
}

/** Where the decisions stand, and the decisions on many spans at once. */
export function ReviewToolbar(props: ToolbarProps) {
  const { t } = useTranslation();
  const { spans, isDetecting } = props.state;
  if (!spans.length) {
    const look = clsx('px-6 pb-3 text-sm text-ink-2', isDetecting && 'invisible');
    return <p className={look}>{t('review.emptyStateHint')}</p>;
  }
  const count = (wanted: SpanDecision) => spans.filter(({ decision }) => decision === wanted).length;
  const counts = [
    [count('pending'), t('review.pending')],
    [count('accepted'), t('review.accepted')],
    [count('rejected'), t('review.rejected')],
  ] as const;
  return (
    <div className="flex flex-none flex-col gap-x-3 gap-y-1 px-6 pb-2.5 text-sm text-ink-2 @min-[90rem]:flex-row">
      <div className="flex min-h-8 min-w-0 flex-wrap items-center gap-x-3 gap-y-1">
        <p className="flex gap-3">
          {counts.map(([number, name]) => (
            <span key={name}>
              <strong className="font-semibold text-ink tabular-nums">{number}</strong> {name}
            </span>
          ))}
        </p>
        <DetectedDataSummary assessment={props.view.risk} />
        <OrganisationsSwitch {...props} />
      </div>
      <div className="flex min-h-8 flex-1 items-center gap-x-3">
        {props.view.spansInView.length > 0 && <BulkDecisions {...props} />}
        <Rating {...props} />
      </div>
    </div>
  );
}

function OrganisationsSwitch({ review, state }: ToolbarProps) {
  const { t } = useTranslation();
  const organisations = state.spans.filter(({ label }) => label === 'private_org');
  if (!organisations.length) return null;
  const redaction = labelRedactionState(organisations, 'private_org');
  const total = organisations.length;
  const kept = organisations.filter(({ decision }) => decision === 'rejected').length;
  const isMixed = redaction === 'mixed';
  return (
    // It is cut before it wraps, so that no decision moves the document.
    <div className="min-w-0 flex-[1_1_11rem]">
      <label
        className="inline-flex max-w-full items-center gap-2 align-middle"
        title={t(isMixed ? 'review.redactOrgsMixedHint' : 'review.redactOrgsHint')}
      >
        <input
          type="checkbox"
          checked={redaction === 'redacted'}
          ref={(box) => {
            if (box) box.indeterminate = isMixed;
          }}
          disabled={state.isDetecting}
          onChange={() => review.edit((spans) => setLabelRedacted(spans, 'private_org', redaction !== 'redacted'))}
        />
        <span className="truncate">
          {isMixed ? t('review.redactOrgsMixed', { kept, total }) : t('review.redactOrgs', { total })}
        </span>
      </label>
    </div>
  );
}

/** Act on every label in view, whatever the table shows. */
function BulkDecisions({ review, state, view }: ToolbarProps) {
  const { t } = useTranslation();
  const hintId = useId();
  const { isDetecting, confidenceMin } = state;
  const { blocked, spansInView } = view;
  const threshold = Math.round(confidenceMin * 100);
  const inView = (span: ReviewSpan) => isInRange(span, view.range);
  const hasPending = countPending(spansInView) > 0;
  const confident = spansInView.filter((span) => isConfident(span, confidenceMin)).length;
  const filter = t('review.allFilter').toLowerCase();

  /** Without a pending span, the button can still be reached, to say why it does nothing. */
  const decideAll = (decision: 'accepted' | 'rejected') => ({
    variant: 'outline' as const,
    className: 'h-8 px-2.5 text-xs aria-disabled:opacity-50',
    'aria-disabled': !hasPending,
    'aria-describedby': hasPending ? undefined : hintId,
    onClick: () => review.edit((spans) => setPendingDecision(spans, decision, { inView })),
  });
  const titleFor = (title: string) => (hasPending ? title : t('review.bulkNonePendingHint'));

  return (
    <>
      <span className="flex flex-none gap-1.5">
        <Button
          {...decideAll('accepted')}
          disabled={isDetecting || blocked}
          title={blocked ? t('review.acceptBlockedDegraded') : titleFor(t('review.acceptAllHint'))}
        >
          {t('review.acceptAll', { filter })}
        </Button>
        <Button {...decideAll('rejected')} disabled={isDetecting} title={titleFor(t('review.rejectAllHint'))}>
          {t('review.rejectAll', { filter })}
        </Button>
        <span id={hintId} hidden>
          {t('review.bulkNonePendingHint')}
        </span>
      </span>
      <span className="flex min-w-0 items-center gap-x-2">
        <label className="inline-flex min-w-0 items-center gap-2" title={t('review.confidenceMin')}>
          <span className="sr-only flex-none @min-[46rem]:not-sr-only">{t('review.confidenceMin')}</span>
          <input
            type="range"
            min={0}
            max={100}
            step={1}
            className="w-20 min-w-8"
            value={threshold}
            disabled={isDetecting}
            onChange={({ target }) => review.set({ confidenceMin: target.valueAsNumber / 100 })}
          />
          <span className="w-8 flex-none text-ink tabular-nums">{threshold}%</span>
        </label>
        <Button
          variant="outline"
          className="h-8 flex-none px-2.5 text-xs tabular-nums"
          disabled={isDetecting || blocked || !confident}
          title={
            blocked
              ? t('review.acceptBlockedDegraded')
              : t('review.acceptConfidentHint', { threshold, count: confident })
          }
          onClick={() => review.edit((spans) => acceptConfidentSpans(spans, confidenceMin, inView))}
        >
          {t('review.acceptConfident', { threshold, count: confident })}
        </Button>
      </span>
    </>
  );
}

/** Asks how good detection was. The answer goes into the record of this review. */
function Rating({ review, state: { rating, issueReason } }: ToolbarProps) {
  const { t } = useTranslation();
  const issues: readonly (readonly [FeedbackIssue, string])[] = [
    ['missed_pii', t('review.feedbackMissedPii')],
    ['over_redacted', t('review.feedbackOverRedacted')],
    ['wrong_label', t('review.feedbackWrongLabel')],
    ['other', t('review.feedbackOther')],
  ];
  const thumb = (name: string, pressed: boolean) => ({
    variant: 'ghost' as const,
    className: 'size-7 p-0 aria-pressed:bg-well aria-pressed:text-ink',
    title: name,
    'aria-label': name,
    'aria-pressed': pressed,
  });
  return (
    <span className="ml-auto flex flex-none items-center gap-1 text-ink-3">
      <span className="sr-only @min-[90rem]:not-sr-only">{t('review.feedbackPrompt')}</span>
      <Button
        {...thumb(t('review.feedbackAccurate'), rating === 5)}
        onClick={() => review.set({ rating: 5, issueReason: null })}
      >
        <ThumbsUp />
      </Button>
      <Button
        {...thumb(t('review.feedbackInaccurate'), rating === 2)}
        onClick={() => review.set({ rating: rating === 2 ? null : 2 })}
      >
        <ThumbsDown />
      </Button>
      {rating === 2 && (
        <select
          className="field h-8 w-auto px-2 text-xs"
          aria-label={t('review.feedbackReportIssue')}
          value={issueReason ?? ''}
          onChange={({ target }) => review.set({ issueReason: (target.value || null) as FeedbackIssue | null })}
        >
          <option value="">{t('review.feedbackReportIssue')}</option>
          {issues.map(([issue, name]) => (
            <option key={issue} value={issue}>
              {name}
            </option>
          ))}
        </select>
      )}
    </span>
  );
}
