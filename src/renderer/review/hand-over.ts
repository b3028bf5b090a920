import { withCause } from '../shell/language/failure-message';
import { i18n } from '../shell/language/i18n';
import { reactToStaleRevision } from './load-review';
import { passQualityGate } from './quality-gate';
import { recordReviewFeedback } from './redaction-feedback';
import { describeMissed } from './residual/describe-missed';
import { isBlocked, type Review } from './review';
import { reviewErrorCode } from './review-error-code';
import { adoptIfStored, adoptStored, saveBefore } from './save-review';

const { t } = i18n;

/** Learns whether the project has texts that an answer could be restored for. */
export async function refreshSnapshots(review: Review): Promise<void> {
  const reply = await review.bridge.restore.listSnapshots(review.projectId).catch(() => null);
  if (reply && review.mounted) review.set({ hasSnapshots: reply.ok && reply.snapshots.length > 0 });
}

/** Answers whether what the user sees is saved, current and complete, so that it may be handed to an AI. */
export const beforeHandOff = async (review: Review): Promise<boolean> =>
  !review.state.loadError && (await saveBefore(review, 'review.gateSaveFailed')) && passQualityGate(review);

/** Offers what an AI can be asked, once the text is fit to be handed over. */
export async function openAskAi(review: Review): Promise<void> {
  if (review.state.isDetecting) return review.tell('info', t('review.exportWhileDetecting'));
  if (await beforeHandOff(review)) review.set({ askAiOpen: true });
}

/**
 * Asks whether the text may leave, and names what may have been missed. The answer holds for what the user sees: when
 * that changes meanwhile, it is no.
 */
export async function askToLeave(review: Review, question: string): Promise<boolean> {
  const { spans } = review.state;
  const message = (await describeMissed(review)) + question;
  const agreed = await review.ask({ type: 'warning', message });
  if (!agreed || !review.mounted) return false;
  if (spans === review.state.spans) return true;
  review.tell('warning', t('review.outputChangedDuringConfirmation'));
  return false;
}

/** Freezes the reviewed text into a snapshot, from which the main process builds every text that leaves. */
export const freeze = (review: Review) =>
  review.autosave.inTurn(async () => {
    const { spans, isDetecting } = review.state;
    if (isDetecting) return { ok: false, code: 'GATE' } as const; // the page has no finds then, and would store none
    const reply = await review.bridge.restore.freeze(review.projectId, spans, review.expectedRevision!);
    if (reply.ok) {
      adoptStored(review, spans, reply.revision);
      void refreshSnapshots(review);
    } else if (reply.code === 'STALE_REVISION') void reactToStaleRevision(review, spans);
    return reply;
  });

/** Writes the redacted text to a file of the user's choice: exactly what they saw and agreed to, or nothing. */
export async function exportReviewedText(review: Review): Promise<void> {
  const { exporting, spansOutdated, isDetecting, loadError, hasDetection } = review.state;
  if (exporting) return;
  if (loadError) return review.tell('error', loadError);
  if (spansOutdated) return review.tell('warning', t('review.spansOutdatedExport'));
  if (isBlocked(review.state)) return review.tell('warning', t('review.exportBlockedDegraded'));
  if (isDetecting) return review.tell('info', t('review.exportWhileDetecting'));
  if (!hasDetection) return review.tell('warning', t('review.emptyStatePrompt'));
  review.set({ exporting: true });
  try {
    await exportOnce(review);
  } finally {
    review.set({ exporting: false });
  }
}

async function exportOnce(review: Review): Promise<void> {
  if (!(await saveBefore(review, 'review.exportSaveFailed')) || !(await passQualityGate(review))) return;
  if (!(await askToLeave(review, t('review.confirmPlaintextExport')))) return;
  const { expectedRevision } = review;
  const { spans } = review.state;

  // Decisions made while the user picks a file are saved after this turn, on top of what it stores. A detection that
  // ended meanwhile has replaced the spans of this export: then nothing of it concerns the page any more.
  const isCurrent = () => review.expectedRevision === expectedRevision;
  await review.autosave.inTurn(async () => {
    try {
      const reply = await review.bridge.review.exportFile(review.projectId, spans, expectedRevision!, 'txt');
      if (isCurrent()) adoptStored(review, spans, reply.revision);
      void refreshSnapshots(review);
      if (reply.canceled) return;
      recordReviewFeedback(review, 'accepted');
      review.tell('success', t('review.exportSuccess', { path: reply.filePath }));
    } catch (error) {
      console.error('review:exportFile failed', error);
      const code = reviewErrorCode(error);
      if (code === 'STALE_REVISION' && isCurrent()) return void reactToStaleRevision(review, spans);
      if (code === 'GATE') review.tell('warning', t('review.exportBlockedGate'));
      else if (code === 'NOT_DETECTED') review.tell('warning', t('review.emptyStatePrompt'));
      else review.tell('error', withCause(t('review.exportFailed'), error));
      if (isCurrent()) await adoptIfStored(review, spans);
    }
  });
}
