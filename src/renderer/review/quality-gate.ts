/*
 * Decides whether the text on show may leave the page, and asks the user where something is
 * uncertain. passQualityGate runs one round after another: a round fetches the state of the pages,
 * stops on findings that a confirmation cannot settle, and puts the rest into a single dialog.
 * What the user confirms goes through the bridge and is then copied into review.state.sources,
 * while values that are still readable are hidden or remembered. The review itself keeps what was
 * accepted, in knownMissing and readableValues, so the same set is not asked about twice.
 */
import { findReadableValues, type ReadableValue } from '../../shared/find-readable-values';
import type { OcrQualityConfirmation } from '../../shared/review';
import { i18n } from '../shell/language/i18n';
import { loadReview } from './load-review';
import { describeMissingPages } from './missing-pages';
import { type QualityGateResult, refreshQualityStatus } from './quality-status';
import type { Review } from './review';
import { saveBefore } from './save-review';
import { applyManualSpans } from './spans/edit-spans';

const { t } = i18n;
const pagesShown = 6;
const filesShown = 4;
const valuesShown = 8;

/** "1, 2, 3 and 5 more". */
export function listSome(items: readonly (string | number)[], shown: number): string {
  // With nine page numbers and a limit of six, the list holds the first six and count is 3. At
  // exactly the limit the plain list is returned, and an empty input gives an empty string.
  const list = items.slice(0, shown).join(', ');
  return items.length > shown ? t('review.gateListMore', { list, count: items.length - shown }) : list;
}

const numbersOf = (pages: QualityGateResult['zeroSpans']) =>
  listSome(
    pages.map(({ pageNumber }) => pageNumber),
    pagesShown,
  );

/**
 * Covers only what confirmChecked can store. Missing pages and readable values also open the
 * dialog, but nothing is confirmed with the main process for them.
 */
const needsCheck = ({ unconfirmed, unmeasured, zeroSpans, scans }: QualityGateResult): boolean =>
  unconfirmed.length > 0 || unmeasured.length > 0 || zeroSpans.length > 0 || scans !== null;

/** "Thornbury (3), 601 202 303 (1)" */
const listReadable = (readable: readonly ReadableValue[]) =>
  listSome(
    readable.map(({ text, places }) => `${text.replace(/\s+/g, ' ')} (${places.length})`),
    valuesShown,
  );

/** What the user is asked to have checked, which pages are missing, and which hidden values can still be read. */
function askWhetherChecked(result: QualityGateResult, missing: string | null, readable: readonly ReadableValue[]) {
  const { unconfirmed, unmeasured, zeroSpans, zeroEverywhere, scans } = result;
  const isChecked = needsCheck(result);
  // The checkbox exists only when there are readable values. The confirm button speaks of a check
  // only when something is really being confirmed.
  const buttons = {
    type: 'warning',
    confirmText: t(isChecked ? 'review.ocrQualityConfirmContinue' : 'common.continue'),
    cancelText: t('review.ocrQualityConfirmCancel'),
    ...(readable.length > 0 && { checkboxLabel: t('review.gateHideReadable') }),
  } as const;
  // Low pages alone get a shorter text of their own. As soon as any other finding joins them, the
  // message is put together from parts below.
  if (isChecked && !unmeasured.length && !zeroSpans.length && !scans && !missing && !readable.length) {
    const message = t('review.ocrQualityConfirmBody', { pages: numbersOf(unconfirmed) });
    return { ...buttons, title: t('review.ocrQualityConfirmTitle'), message };
  }
  // A scan without a name is called by its position among the listed scans, counted from 1.
  const files = scans?.names.map((name, at) => name || t('review.ocrQualityScanFileFallback', { n: at + 1 }));
  // An entry that does not apply is null, undefined or 0 here and is dropped by the filter further
  // down. Above six unmeasured pages only their count is given, not their numbers.
  const parts = [
    missing,
    unconfirmed.length && t('review.gatePartLowPages', { pages: numbersOf(unconfirmed) }),
    unmeasured.length > pagesShown
      ? t('review.gatePartUnmeasuredMany', { count: unmeasured.length })
      : unmeasured.length && t('review.gatePartUnmeasured', { pages: numbersOf(unmeasured) }),
    zeroSpans.length &&
      (zeroEverywhere
        ? t('review.gatePartZeroSpansAll')
        : t('review.gatePartZeroSpans', { pages: numbersOf(zeroSpans) })),
    files && t('review.gatePartScans', { files: listSome(files, filesShown) }),
    readable.length && t('review.gatePartReadable', { values: listReadable(readable) }),
  ];
  const question = isChecked ? ['', t('review.gateConfirmQuestion')] : [];
  // The empty string before the question is added after the filter, so it survives and becomes a
  // blank line between the findings and the question.
  const message = [...parts.filter(Boolean), ...question].join('\n');
  return { ...buttons, title: t('review.gateConfirmTitle'), message };
}

/** Stores that the user has checked the pages. Rejects when the main process confirms less than was asked. */
async function confirmChecked(
  review: Review,
  { unconfirmed, unmeasured, zeroSpans, scans }: QualityGateResult,
): Promise<OcrQualityConfirmation> {
  // Each page goes out with the text version it was judged by, and the scans with theirs, so the
  // confirmation is tied to what the user was asked about. The reply can therefore report pages as
  // changed instead of confirmed.
  const reply = await review.bridge.review.confirmOcrQuality(review.projectId, [...unconfirmed, ...unmeasured], {
    ...(scans && { scanReadsVersion: scans.version }),
    ...(zeroSpans.length && { zeroSpanPages: zeroSpans }),
  });
  // A zero-span page counts as answered when it was confirmed or when it has changed. Only a page
  // in neither list is an error, because a changed one leads to another round.
  const answered = new Set([...(reply.zeroSpanConfirmed ?? []), ...(reply.zeroSpanChanged ?? [])]);
  if (!zeroSpans.every(({ pageNumber }) => answered.has(pageNumber)))
    throw new Error('zero-span pages were not confirmed');
  if (scans && !reply.scanReadsChanged && !reply.scanReadsConfirmed) throw new Error('scan reads were not confirmed');
  return reply;
}

function showConfirmed(review: Review, { confirmedPages, scanReadsConfirmed }: OcrQualityConfirmation): void {
  const pages = new Set(confirmedPages);
  // Pages are marked one by one by their number. The other sources share a single answer, so
  // scanReadsConfirmed marks all of them that have a quality.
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
    // A failed status request ends in false, so the text stays on the page when its state is
    // unknown.
    result = await refreshQualityStatus(review, 'gate');
  } catch (error) {
    console.error('review:qualityStatus failed', error);
    return show('error', t('review.ocrQualityCheckFailed'));
  }
  // The review may have been closed during the wait. The same test follows the later awaits,
  // before the state is touched again.
  if (!review.mounted) return false;
  if (result.degraded) {
    const { failed } = result.degraded;
    // A reason that is already recorded is kept, and the partial one is set only where there was
    // none.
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
    // Reloading does not let the text out either: the user sees the new text first and has to
    // start again.
    return false;
  }
  if (result.outdated) return show('warning', t('review.spansOutdatedExport'));
  const readable = findReadable(review);
  const missing = describeMissing(review);
  if (!needsCheck(result) && !missing && !readable.length) return true;
  // Holds the last state of the checkbox. It starts as true, so the values are hidden when the
  // callback is never called.
  let hides = true;
  const onCheckboxChange = (checked: boolean) => {
    hides = checked;
  };
  if (!(await review.ask({ ...askWhetherChecked(result, missing, readable), onCheckboxChange })) || !review.mounted)
    return false;
  // Remembered before the confirmation, so a retry does not ask about the same missing pages
  // again. A null means there was nothing new to agree to, and the earlier agreement stays.
  review.knownMissing = missing ?? review.knownMissing;
  try {
    // Becomes false when there was nothing to confirm, which skips both the marking and the test
    // for changes below.
    const reply = needsCheck(result) && (await confirmChecked(review, result));
    if (!review.mounted) return false;
    if (reply) showConfirmed(review, reply);
    // Settled before the retry is decided, so the next round finds these values already hidden or
    // agreed to.
    if (readable.length && !(await settleReadable(review, readable, hides))) return false;
    const hasChanged = reply && (reply.changedPages.length || reply.scanReadsChanged || reply.zeroSpanChanged?.length);
    return hasChanged ? 'retry' : true;
  } catch (error) {
    console.error('review:confirmOcrQuality failed', error);
    return show('error', t('review.ocrQualityConfirmFailed'));
  }
}

/** The pages that are not in the review, unless the user has gone on without just these. */
function describeMissing(review: Review): string | null {
  const missing = describeMissingPages(review.state);
  // The finished message doubles as the key of the agreement: if progress or pages read
  // differently later, the question comes up again.
  const message = missing && `${missing.progress}. ${missing.pages}`;
  return message === review.knownMissing ? null : message;
}

/**
 * Compares by content, since the list is worked out anew each round. A value with one more place
 * gives another key and is asked about again.
 */
const keyOf = (readable: readonly ReadableValue[]) => JSON.stringify(readable);

/** The hidden values that can still be read somewhere, unless the user has agreed to just these. */
function findReadable(review: Review): ReadableValue[] {
  const readable = findReadableValues(review.state.originalText, review.state.spans);
  return keyOf(readable) === review.readableValues ? [] : readable;
}

/** Hides the values everywhere, or remembers that they may be read. False when that could not be saved. */
async function settleReadable(review: Review, readable: readonly ReadableValue[], hides: boolean): Promise<boolean> {
  if (!hides) {
    review.readableValues = keyOf(readable);
    return true;
  }
  // Flattens the values to single places, each with the label of its value: two values with three
  // places and one place give four manual spans.
  const places = readable.flatMap(({ label, places }) => places.map((place) => ({ ...place, label })));
  review.edit((spans) => applyManualSpans(spans, places, review.state.originalText));
  return saveBefore(review, 'review.gateSaveFailed');
}

/** Runs the gate again while pages change under it, three times at most. */
export async function passQualityGate(review: Review): Promise<boolean> {
  // Only "retry" leads to another round. When the third round still meets a change, the answer is
  // false and the text stays.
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
