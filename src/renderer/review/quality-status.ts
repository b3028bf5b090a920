/*
 * Turns the main process's report on the pages into two things: fresh quality marks in the review
 * state, and a list of what stands in the way of letting the text out. Pages whose text differs
 * from the one on show are sorted out first, because the report no longer describes what the user
 * sees. refreshQualityStatus does this on request, and followPageReads calls it shortly after
 * pages were read again, where only the state update matters.
 */
import { expectsFinds, isLowQuality } from '../../shared/page-quality';
import type {
  FailedEngines,
  PageVersionRef,
  ReviewPageQuality,
  ReviewQualityStatus,
  ReviewSource,
} from '../../shared/review';
import type { Review } from './review';

/** What has to be settled before the text may leave. */
export interface QualityGateResult {
  /** Pages whose text is not what the page shows. */
  readonly stale: readonly number[];
  /**
   * Pages of low quality that nobody has confirmed yet. Like the next two lists, it leaves out
   * stale pages.
   */
  readonly unconfirmed: readonly PageVersionRef[];
  /**
   * Pages whose score is 'unknown', again only while unconfirmed.
   */
  readonly unmeasured: readonly PageVersionRef[];
  readonly zeroSpans: readonly PageVersionRef[];
  /**
   * True when the review has no spans at all and every page where finds are expected came back
   * without any. It only changes the wording of the question.
   */
  readonly zeroEverywhere: boolean;
  readonly outdated: boolean;
  /**
   * Null when the scans are confirmed or all of them scored 'good'.
   */
  readonly scans: { readonly version: string; readonly names: readonly string[] } | null;
  readonly degraded: FailedEngines | null;
}

function findStalePages(sources: readonly ReviewSource[], { pages }: ReviewQualityStatus): number[] {
  const versions = new Map(pages.map(({ pageNumber, textVersion }) => [pageNumber, textVersion]));
  const shown = sources.filter(({ kind }) => kind === 'page');
  const known = new Set(shown.map(({ index }) => index));
  // A page is stale when the report no longer has it or names another version. A source without a
  // version of its own is not compared. With pages 1, 2 and 3 on show and 2 (new version), 3 and 4
  // reported, the result is 1, 2, 4.
  const changed = shown.filter(
    ({ index, textVersion }) => !versions.has(index) || (textVersion && textVersion !== versions.get(index)),
  );
  const added = pages.filter(({ pageNumber }) => !known.has(pageNumber));
  // The comparer is needed because sort() alone compares as text and would put 10 before 2.
  return [...changed.map(({ index }) => index), ...added.map(({ pageNumber }) => pageNumber)].sort((a, b) => a - b);
}

/** The sources with the quality that the main process reports. A stale page keeps the one of the text on show. */
function withQuality(
  sources: readonly ReviewSource[],
  { pages, scanReads }: ReviewQualityStatus,
  stale: ReadonlySet<number>,
): ReviewSource[] {
  const ofPage = new Map(pages.map(({ pageNumber, quality }) => [pageNumber, quality]));
  const ofChapter = new Map<number | null, ReviewPageQuality>();
  for (const { chapterIndex, pageScore, meanConfidence, wordCount } of scanReads?.files ?? []) {
    const quality = { pageScore, meanConfidence, wordCount, confirmed: scanReads?.confirmed === true };
    // Several files can share a chapter index, and the first one listed gives the quality.
    if (!ofChapter.has(chapterIndex)) ofChapter.set(chapterIndex, quality);
  }
  return sources.map((source) => {
    if (source.kind === 'page' && stale.has(source.index)) return source;
    // Where nothing is reported the quality becomes undefined, so an old mark does not linger.
    return { ...source, quality: (source.kind === 'page' ? ofPage : ofChapter).get(source.index) };
  });
}

/** Asks how well the pages were read and whether their text is still the one on show, and brings the page up to date. */
export async function refreshQualityStatus(review: Review, purpose: 'gate' | 'refresh'): Promise<QualityGateResult> {
  const status = await review.bridge.review.qualityStatus(review.projectId, purpose);
  const { scanReads, detectionDegraded, spansOutdated } = status;
  // Null is a valid answer and means there is nothing to report, but undefined is not. Throwing
  // keeps a gap in the reply from passing for a good result.
  if (scanReads === undefined || detectionDegraded === undefined)
    throw new Error('review:qualityStatus: incomplete reply');

  // Read after the await, so the comparison uses the text that is on show now.
  const { sources, textChangedPages, spans } = review.state;
  const stale = findStalePages(sources, status);
  const staleSet = new Set(stale);
  if (review.mounted) {
    review.set({
      spansOutdated: spansOutdated ?? null,
      sources: withQuality(sources, status, staleSet),
      textChangedPages: String(stale) === String(textChangedPages) ? textChangedPages : stale,
    });
  }

  const pages = status.pages.filter(({ pageNumber }) => !staleSet.has(pageNumber));
  // Strips a page down to its number and text version, which is what a confirmation refers to.
  const pick = (fits: (page: (typeof pages)[number]) => boolean): PageVersionRef[] =>
    pages.filter(fits).map(({ pageNumber, textVersion }) => ({ pageNumber, textVersion }));
  // The length test on this list matters below, since every() is true for an empty one.
  const wordy = pages.filter(({ quality }) => quality && expectsFinds(quality));
  const scanFiles =
    scanReads?.confirmed === false ? scanReads.files.filter(({ pageScore }) => pageScore !== 'good') : [];
  return {
    stale,
    unconfirmed: pick(({ quality }) => isLowQuality(quality) && !quality.confirmed),
    unmeasured: pick(({ quality }) => quality?.pageScore === 'unknown' && !quality.confirmed),
    zeroSpans: pick(({ zeroSpans }) => zeroSpans?.confirmed === false),
    zeroEverywhere: !spans.length && wordy.length > 0 && wordy.every(({ zeroSpans }) => zeroSpans),
    outdated: Boolean(spansOutdated),
    scans: scanFiles.length ? { version: scanReads!.version, names: scanFiles.map(({ title }) => title) } : null,
    degraded: detectionDegraded,
  };
}

/** Keeps the quality up to date while pages are read again. */
export function followPageReads(review: Review): () => void {
  const { project } = review.bridge;
  let timer: ReturnType<typeof setTimeout>;
  const refreshSoon = ({ projectId }: { readonly projectId: string }) => {
    if (projectId !== review.projectId) return;
    clearTimeout(timer);
    // Each event restarts the wait, so a batch of pages leads to one request, 500 ms after its
    // last event. Nobody awaits the result, hence the catch here.
    timer = setTimeout(() => {
      refreshQualityStatus(review, 'refresh').catch((error) => console.error('review: quality refresh failed', error));
    }, 500);
  };
  const stops = [
    project.onOCRComplete(refreshSoon),
    project.onPageReprocessed(refreshSoon),
    project.onBatchPageReprocessed(refreshSoon),
  ];
  return () => {
    clearTimeout(timer);
    for (const stop of stops) stop();
  };
}
