import type { OcrQualityConfirmation } from '../../shared/review';
import { i18n } from '../shell/language/i18n';
import { loadReview } from './load-review';
import { type QualityGateResult, refreshQualityStatus } from './quality-status';
import type { Review } from './review';
import { saveBefore } from './save-review';

const { t } = i18n;
const pagesShown = 6;
const filesShown = 4;

/** "1, 2, 3 and 5 more". */
function listSome(items: readonly (string | number)[], shown: number): string {
  const list = items.slice(0, shown).join(', ');
  return items.length > shown ? t('review.gateListMore', { list, count: items.length - shown }) : list;
}

const numbersOf = (pages: QualityGateResult['zeroSpans']) =>
  listSome(
    pages.map(({ pageNumber }) => pageNumber),
    pagesShown,
  );

/** What the user is asked to have checked. */
function askWhetherChecked({ unconfirmed, unmeasured, zeroSpans, zeroEverywhere, scans }: QualityGateResult) {
  const buttons = {
    type: 'warning',
    confirmText: t('review.ocrQualityConfirmContinue'),
    cancelText: t('review.ocrQualityConfirmCancel'),
  } as const;
  if (!unmeasured.length && !zeroSpans.length && !scans) {
    const message = t('review.ocrQualityConfirmBody', { pages: numbersOf(unconfirmed) });
    return { ...buttons, title: t('review.ocrQualityConfirmTitle'), message };
  }
  const files = scans?.names.map((name, at) => name || t('review.ocrQualityScanFileFallback', { n: at + 1 }));
  const parts = [
    unconfirmed.length && t('review.gatePartLowPages', { pages: numbersOf(unconfirmed) }),
    unmeasured.length > pagesShown
      ? t('review.gatePartUnmeasuredMany', { count: unmeasured.length })
      : unmeasured.length && t('review.gatePartUnmeasured', { pages: numbersOf(unmeasured) }),
    zeroSpans.length &&
      (zeroEverywhere
        ? t('review.gatePartZeroSpansAll')
        : t('review.gatePartZeroSpans', { pages: numbersOf(zeroSpans) })),
    files && t('review.gatePartScans', { files: listSome(files, filesShown) }),
  ];
  const message = [...parts.filter(Boolean), '', t('review.gateConfirmQuestion')].join('\n');
  return { ...buttons, title: t('review.gateConfirmTitle'), message };
}

/** Stores that the user has checked the pages. Rejects when the main process confirms less than was asked. */
async function confirmChecked(
  review: Review,
  { unconfirmed, unmeasured, zeroSpans, scans }: QualityGateResult,
): Promise<OcrQualityConfirmation> {
  const reply = await review.bridge.review.confirmOcrQuality(review.projectId, [...unconfirmed, ...unmeasured], {
    ...(scans && { scanReadsVersion: scans.version }),
    ...(zeroSpans.length && { zeroSpanPages: zeroSpans }),
  });
  const answered = new Set([...(reply.zeroSpanConfirmed ?? []), ...(reply.zeroSpanChanged ?? [])]);
  if (!zeroSpans.every(({ pageNumber }) => answered.has(pageNumber)))
    throw new Error('zero-span pages were not confirmed');
  if (scans && !reply.scanReadsChanged && !reply.scanReadsConfirmed) throw new Error('scan reads were not confirmed');
  return reply;
}

function showConfirmed(review: Review, { confirmedPages, scanReadsConfirmed }: OcrQualityConfirmation): void {
  const pages = new Set(confirmedPages);
  const sources = review.state.sources.map((source) =>
    source.quality && (source.kind === 'page' ? pages.has(source.index) : scanReadsConfirmed)
      ? { ...source, quality: { ...source.quality, confirmed: true } }
      : source,
  );
  review.set({ sources });
}

/**
 * Whether what the user sees may leave the page: true, false, or "retry" when something changed while they were asked.
 */
async function runQualityGate(review: Review): Promise<boolean | 'retry'> {
  const show = (type: 'warning' | 'error', message: string): false => {
    review.tell(type, message);
    return false;
  };
  let result: QualityGateResult;
  try {
    result = await refreshQualityStatus(review, 'gate');
  } catch (error) {
    console.error('review:qualityStatus failed', error);
    return show('error', t('review.ocrQualityCheckFailed'));
  }
  if (!review.mounted) return false;
  if (result.degraded) {
    const { failed } = result.degraded;
    review.set({ detectionDegraded: review.state.detectionDegraded ?? { kind: 'partial', failed } });
    return show('warning', t('review.exportBlockedDegraded'));
  }
  if (result.stale.length) {
    const reload = await review.ask({
      type: 'warning',
      title: t('review.textChangedTitle'),
      message: t('review.textChangedBody', { pages: result.stale.join(', ') }),
      confirmText: t('review.textChangedReload'),
      cancelText: t('review.textChangedCancel'),
    });
    if (reload) await reloadAfterTextChange(review);
    return false;
  }
  if (result.outdated) return show('warning', t('review.spansOutdatedExport'));
  const isClear = !result.unconfirmed.length && !result.unmeasured.length && !result.zeroSpans.length && !result.scans;
  if (isClear) return true;
  if (!(await review.ask(askWhetherChecked(result)))) return false;
  try {
    const reply = await confirmChecked(review, result);
    if (!review.mounted) return false;
    showConfirmed(review, reply);
    const hasChanged = reply.changedPages.length || reply.scanReadsChanged || reply.zeroSpanChanged?.length;
    return hasChanged ? 'retry' : true;
  } catch (error) {
    console.error('review:confirmOcrQuality failed', error);
    return show('error', t('review.ocrQualityConfirmFailed'));
  }
}

/** Runs the gate again while pages change under it, three times at most. */
export async function passQualityGate(review: Review): Promise<boolean> {
  for (let attempt = 0; attempt < 3; attempt++) {
    const answer = await runQualityGate(review);
    if (answer !== 'retry') return answer;
  }
  return false;
}

/** Takes the new text of pages that were read again, once the decisions so far are safe. */
export async function reloadAfterTextChange(review: Review): Promise<void> {
  if (await saveBefore(review, 'review.textChangedSaveFailed')) await loadReview(review);
}
