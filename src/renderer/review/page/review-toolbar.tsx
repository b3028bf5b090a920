/*
 * Draws the row of controls above the spans, or a single line of text when there are none. The
 * parts read the state from the view and write through the review: decisions go through its edit
 * method, which is handed a function from spans to spans, while the threshold and the rating go
 * through set. The switch for organisations works on the whole text, but the bulk buttons touch
 * what lies in the range on show. Running detection locks the switch, the bulk buttons and the
 * slider, while the rating stays open.
 */
import clsx from 'clsx';
import { ThumbsDown, ThumbsUp } from 'lucide-react';
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { FeedbackIssue, ReviewSpan } from '../../../shared/review';
import { Button } from '../../shell/parts/button';
import { IconButton } from '../../shell/parts/icon-button';
import type { Review } from '../review';
import {
  acceptConfidentSpans,
  countPending,
  isConfident,
  labelRedactionState,
  setLabelRedacted,
  setPendingDecision,
} from '../spans/decide-spans';
import { isInRange } from '../spans/review-sources';
import type { ReviewView } from './use-review-view';

interface ToolbarProps {
  /**
   * Written to by the controls; what they show is read from the view.
   */
  readonly review: Review;
  readonly view: ReviewView;
}

/** The decisions on many spans at once. It takes a second row only where the words need one. */
export function ReviewToolbar(props: ToolbarProps) {
  const { t } = useTranslation();
  const { spans, isDetecting, hasDetection } = props.view;
  // This looks at the spans of the whole text, so a source without finds still gets the toolbar,
  // though without the bulk buttons.
  if (!spans.length) {
    // During detection the hint is hidden but still takes up its line, so the layout does not jump
    // when it appears.
    const look = clsx('px-6 pb-3 text-sm text-ink-2', isDetecting && 'invisible');
    return <p className={look}>{t(hasDetection ? 'review.detectNoticeEmpty' : 'review.emptyStateHint')}</p>;
  }
  return (
    <div className="flex flex-none flex-wrap items-center gap-x-3 gap-y-1 px-6 pb-2 text-sm text-ink-2">
      <OrganisationsSwitch {...props} />
      {props.view.spansInView.length > 0 && <BulkDecisions {...props} />}
      <Rating {...props} />
    </div>
  );
}

/**
 * Redacts or keeps every organisation of the text with one checkbox. It is not limited to the
 * range on show, unlike the bulk buttons.
 */
function OrganisationsSwitch({ review, view }: ToolbarProps) {
  const { t } = useTranslation();
  const organisations = view.spans.filter(({ label }) => label === 'private_org');
  // Without an organisation there is nothing to switch, and the label would read as a total of 0.
  if (!organisations.length) return null;
  // The checkbox is ticked for 'redacted' alone. A click in any other state, the mixed one
  // included, asks for redaction; a click on a ticked box asks for the opposite.
  const redaction = labelRedactionState(organisations, 'private_org');
  const total = organisations.length;
  // Of 5 organisations with 2 rejected, the mixed text is given 2 kept and 5 in total. Pending
  // ones do not count as kept.
  const kept = organisations.filter(({ decision }) => decision === 'rejected').length;
  const isMixed = redaction === 'mixed';
  return (
    // It is cut before it wraps, so that no decision moves the document.
    <label
      className="flex max-w-max flex-[999_1_12rem] items-center gap-2"
      title={t(isMixed ? 'review.redactOrgsMixedHint' : 'review.redactOrgsHint')}
    >
      <input
        type="checkbox"
        checked={redaction === 'redacted'}
        ref={(box) => {
          // HTML has no attribute for the half-ticked state, so it is set on the element. The ref
          // function is new on each draw, hence React runs it again and the box follows the state.
          if (box) box.indeterminate = isMixed;
        }}
        disabled={view.isDetecting}
        onChange={() => review.edit((spans) => setLabelRedacted(spans, 'private_org', redaction !== 'redacted'))}
      />
      <span className="truncate">
        {isMixed ? t('review.redactOrgsMixed', { kept, total }) : t('review.redactOrgs', { total })}
      </span>
    </label>
  );
}

/** Act on every label in view, whatever the table shows. */
function BulkDecisions({ review, view }: ToolbarProps) {
  const { t } = useTranslation();
  const hintId = useId();
  const { isDetecting, confidenceMin, loadError, blocked, spansInView } = view;
  // Whole percent for the slider and the texts. Rounding is needed because 0.29 * 100 gives
  // 28.999999999999996 in floating point.
  const threshold = Math.round(confidenceMin * 100);
  // Handed to the edits along with the decision, so that spans outside the range stay as they are.
  // It tests the spans that the edit passes in, not the list of this draw.
  const inView = (span: ReviewSpan) => isInRange(span, view.range);
  const hasPending = countPending(spansInView) > 0;
  // Counted when nothing is pending in view, since the number is used in no other case.
  const pendingElsewhere = hasPending ? 0 : countPending(view.spans);
  // Goes on the button and also disables it at 0. The test and the threshold are the ones that the
  // count and the edit share.
  const confident = spansInView.filter((span) => isConfident(span, confidenceMin)).length;
  // The word for "all" is put inside the button texts, in the middle of a sentence, hence the
  // lower case.
  const filter = t('review.allFilter').toLowerCase();

  /** Without a pending span, the button can still be reached, to say why it does nothing. */
  const decideAll = (decision: 'accepted' | 'rejected') => ({
    variant: 'outline' as const,
    className: 'h-8 px-2.5 text-xs aria-disabled:opacity-50',
    'aria-disabled': !hasPending,
    'aria-describedby': hasPending ? undefined : hintId,
    // With nothing pending the button is marked by aria-disabled and still takes clicks, so this
    // runs and finds no pending span in view to change.
    onClick: () => review.edit((spans) => setPendingDecision(spans, decision, inView)),
  });
  // An error from loading is the more exact reason and comes first. Blocking stops the two accept
  // buttons; rejecting stays possible.
  const whyBlocked = loadError ?? t('review.acceptBlockedDegraded');
  // With nothing pending in view but 7 in other sources, this gives two lines, the second with the
  // 7. With none elsewhere the false entry is filtered out and one line is left. The text serves
  // both as the tooltip and as the hidden description.
  const nonePending = [
    t('review.bulkNonePendingHint'),
    pendingElsewhere > 0 && t('review.pendingElsewhere', { count: pendingElsewhere }),
  ]
    .filter(Boolean)
    .join('\n');
  // A tooltip that explains the action would mislead while there is nothing to act on, so the
  // reason takes its place.
  const titleFor = (title: string) => (hasPending ? title : nonePending);

  return (
    <>
      <span className="flex flex-none gap-1.5">
        <Button
          {...decideAll('accepted')}
          disabled={isDetecting || blocked}
          title={blocked ? whyBlocked : titleFor(t('review.acceptAllHint'))}
        >
          {t('review.acceptAll', { filter })}
        </Button>
        <Button {...decideAll('rejected')} disabled={isDetecting} title={titleFor(t('review.rejectAllHint'))}>
          {t('review.rejectAll', { filter })}
        </Button>
        <span id={hintId} hidden>
          {nonePending}
        </span>
      </span>
      <span className="flex items-center gap-x-2">
        <label className="flex items-center gap-2" title={t('review.confidenceMin')}>
          {t('review.confidenceMin')}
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
          className="keeps-room h-8 flex-col gap-0 px-2.5 text-xs tabular-nums"
          data-longest={t('review.acceptConfident', { threshold: 100, count: spansInView.length })}
          disabled={isDetecting || blocked || !confident}
          title={blocked ? whyBlocked : t('review.acceptConfidentHint', { threshold, count: confident })}
          onClick={() => review.edit((spans) => acceptConfidentSpans(spans, confidenceMin, inView))}
        >
          {t('review.acceptConfident', { threshold, count: confident })}
        </Button>
      </span>
    </>
  );
}

/** Asks how good detection was. The answer goes into the record of this review. */
function Rating({ review, view: { rating, issueReason } }: ToolbarProps) {
  // The rating is stored as 5 for the upper thumb and 2 for the lower one, and null stands for no
  // answer. Choosing 5 also clears the reason, which belongs to a poor rating; pressing the lower
  // thumb a second time takes the rating back to null.
  const { t } = useTranslation();
  // The reasons appear while the rating is 2. The first option of the list has an empty value,
  // which is turned into null before it is stored, so that an empty string never gets into the
  // record.
  const issues: readonly (readonly [FeedbackIssue, string])[] = [
    ['missed_pii', t('review.feedbackMissedPii')],
    ['over_redacted', t('review.feedbackOverRedacted')],
    ['wrong_label', t('review.feedbackWrongLabel')],
    ['other', t('review.feedbackOther')],
  ];
  const look = 'size-7 aria-pressed:bg-well aria-pressed:text-ink';
  return (
    <span className="ml-auto flex flex-none items-center gap-1 text-ink-3">
      {t('review.feedbackPrompt')}
      <IconButton
        icon={ThumbsUp}
        label={t('review.feedbackAccurate')}
        className={look}
        aria-pressed={rating === 5}
        onClick={() => review.set({ rating: 5, issueReason: null })}
      />
      <IconButton
        icon={ThumbsDown}
        label={t('review.feedbackInaccurate')}
        className={look}
        aria-pressed={rating === 2}
        onClick={() => review.set({ rating: rating === 2 ? null : 2 })}
      />
      {rating === 2 && (
        <select
          className="field h-8 w-auto text-xs"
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
