/*
 * Lays out the bar above a review: its title, mode and state, the switch between original and
 * redacted text, detection, and a menu of further actions. What it shows is derived from the view
 * on each render; changes go back through the review's set and edit, or through functions that are
 * given the review. The bar is a drag area for the window, so the buttons in it are marked no-drag
 * in order to receive clicks.
 */
import { ArrowLeft, ClipboardPaste, Download, Eye, EyeOff, ListChecks, MessageSquareText } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import type { RedactionMode } from '../../../shared/pii';
import type { ReviewSpan } from '../../../shared/review';
import { useModel } from '../../model';
import { IconButton } from '../../shell/parts/icon-button';
import { DetectStatusChip } from '../detect/detect-status-chip';
import { modeOptions } from '../detect/mode-options';
import type { ModelReadiness } from '../detect/model-readiness';
import type { Detection } from '../detection';
import { exportReviewedText, openAskAi } from '../hand-over';
import { recordReviewFeedback } from '../redaction-feedback';
import type { Review } from '../review';
import { countPending, setPendingDecision } from '../spans/decide-spans';
import { isInRange } from '../spans/review-sources';
import { MoreActionsMenu, MoreActionsMenuItem } from './more-actions-menu';
import { ReviewStatus } from './review-status';
import { SaveStatusOf } from './save-status-indicator';
import type { ReviewView } from './use-review-view';

/** Names the mode of the review; a click offers the others. */
function PresetBadge({ mode, onClick }: { readonly mode: RedactionMode | null; readonly onClick: () => void }) {
  const { t } = useTranslation();
  // A review can be without a mode, and then there is nothing to name; the picker is still within
  // reach through the detection chip.
  if (!mode) return null;
  const { label, Icon } = modeOptions[mode];
  return (
    <button type="button" className="chip no-drag" title={t('review.presetBadgeTitle', { label })} onClick={onClick}>
      <Icon aria-hidden />
      {label}
    </button>
  );
}

interface ReviewHeaderProps {
  readonly review: Review;
  readonly detection: Detection;
  readonly models: ModelReadiness;
  readonly view: ReviewView;
}

/** The document's name, how it stands, and what can be done with the whole of it. It also moves the window. */
export function ReviewHeader({ review, detection, models, view }: ReviewHeaderProps) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const { title, mode, spans, showRedacted, isDetecting, loadError, spansOutdated, range, blocked } = view;
  const isStarting = useModel(models).phase === 'checking';
  // Only opens the picker and starts no detection itself. The badge and the detection chip share
  // it.
  const pickMode = () => review.set({ modePickerOpen: true });
  // Limits the bulk action to the spans of the source on display; it is handed to
  // setPendingDecision as the filter.
  const inView = (span: ReviewSpan) => isInRange(span, range);
  // Feedback is recorded before the navigation starts, while the review is still on display.
  const leave = () => {
    recordReviewFeedback(review, 'dropped');
    void navigate('/');
  };
  // The most pressing reason wins: a load error, then outdated spans, then a block, and otherwise
  // the plain name of the action. This changes only the tooltip; the entry stays in the menu, and
  // a click calls exportReviewedText in each case.
  const exportTitle =
    loadError ??
    (spansOutdated ? t('review.spansOutdatedExport') : t(blocked ? 'review.exportBlockedDegraded' : 'review.export'));
  // Comparing the counts is enough if the spans in view are a part of all spans: equal numbers
  // then mean that none lies elsewhere. It decides whether the bulk action may speak of everything
  // or only of this source.
  const isWhole = spans.length === view.spansInView.length;
  const pendingInView = countPending(view.spansInView);
  // With 10 pending in the whole document and 4 of them in view, 6 are left elsewhere. The entry's
  // note tells that number, since the bulk action does not touch them.
  const pendingElsewhere = countPending(spans) - pendingInView;
  // An entry whose condition fails leaves false in the array, which renders as nothing. Asking
  // needs a mode, at least one span and no block; redacting needs something pending in view and no
  // block; restoring needs snapshots. Export has no condition, so the menu is never empty. The
  // entries are rendered as an array, hence the keys.
  const menu = [
    !blocked && mode && spans.length > 0 && (
      <MoreActionsMenuItem
        key="ask"
        icon={MessageSquareText}
        label={t('review.packs.title')}
        onClick={() => void openAskAi(review)}
      />
    ),
    !blocked && pendingInView > 0 && (
      <MoreActionsMenuItem
        key="redact"
        icon={ListChecks}
        label={t(isWhole ? 'review.redactAll' : 'review.redactAllSourceHint')}
        note={pendingElsewhere > 0 && t('review.pendingElsewhere', { count: pendingElsewhere })}
        title={t(isWhole ? 'review.redactAllHint' : 'review.redactAllSourceHint')}
        onClick={() => review.edit((all) => setPendingDecision(all, 'accepted', inView))}
      />
    ),
    view.hasSnapshots && (
      <MoreActionsMenuItem
        key="restore"
        icon={ClipboardPaste}
        label={t('review.restore.menu')}
        onClick={() => review.set({ restoreOpen: true })}
      />
    ),
    <MoreActionsMenuItem
      key="export"
      icon={Download}
      label={t('review.export')}
      title={exportTitle}
      onClick={() => void exportReviewedText(review)}
    />,
  ];
  return (
    <header className="drag flex flex-none items-start gap-2 px-6 py-1">
      <div className="flex min-w-0 flex-1 flex-wrap items-center gap-x-2">
        <IconButton icon={ArrowLeft} label={t('common.back')} className="no-drag -ml-2 size-9" onClick={leave} />
        <h1 className="max-w-max flex-[999_1_8rem] truncate text-lg font-semibold tracking-tight" title={title}>
          {title}
        </h1>
        <PresetBadge mode={mode} onClick={pickMode} />
        <SaveStatusOf autosave={review.autosave} />
        {spans.length > 0 && <ReviewStatus spans={spans} mode={mode} />}
      </div>
      {range && spans.length > 0 && (
        <IconButton
          icon={showRedacted ? EyeOff : Eye}
          label={t('review.toggleRedactedView')}
          title={t(showRedacted ? 'review.showOriginal' : 'review.showRedacted')}
          className="no-drag size-9"
          aria-pressed={showRedacted}
          onClick={() => review.set({ showRedacted: !showRedacted })}
        />
      )}
      <DetectStatusChip
        isStarting={isStarting}
        isDetecting={isDetecting}
        detectProgress={view.detectProgress}
        attention={!spans.length && !loadError}
        onDetect={pickMode}
        onCancel={detection.cancel}
      />
      <MoreActionsMenu label={t('review.moreActions')} items={menu} />
    </header>
  );
}
