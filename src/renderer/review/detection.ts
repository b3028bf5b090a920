import { maskFromSpans } from '../../shared/mask-entries';
import type { RedactionMode } from '../../shared/pii';
import type { DetectRun, FailedEngines, ReviewDetectResult, ReviewDetectSettled } from '../../shared/review';
import { failureMessage } from '../shell/language/failure-message';
import { i18n } from '../shell/language/i18n';
import type { ModelReadiness } from './detect/model-readiness';
import { adoptSpans, asUndecided, isDetected, loadReview, partlyDetected } from './load-review';
import type { Review } from './review';
import { saveBefore } from './save-review';

const unavailable = ({ failed }: FailedEngines) => ({ kind: 'unavailable', failed: failed ?? [] }) as const;

/** Runs detection for the page, and follows runs that were started elsewhere. */
export class Detection {
  readonly #review: Review;
  readonly #models: Pick<ModelReadiness, 'ensureModels'>;
  /** False once the page has gone, also when another page goes on with its review. */
  #isOpen = false;
  /** This page started the run that is under way. */
  #ownRun = false;
  #settledSeen = false;
  /** The engines that could not run. The event that says so comes before the failure of the run itself. */
  #missing: FailedEngines | null = null;

  constructor(review: Review, models: Pick<ModelReadiness, 'ensureModels'>) {
    this.#review = review;
    this.#models = models;
  }

  subscribeDetectEvents(): () => void {
    const { bridge, projectId, set } = this.#review;
    this.#isOpen = true;
    const stops = [
      bridge.review.onDetectProgress((detectProgress) => set({ detectProgress })),
      bridge.review.onDetectSettled((event) => {
        if (event.projectId === projectId) void this.#settle(event);
      }),
    ];
    bridge.review.detectStatus(projectId).then(
      (status) => {
        if (!this.#isOpen || !status.running || status.projectId !== projectId) return;
        if (this.#ownRun || this.#settledSeen) return;
        set({ isDetecting: true, detectProgress: status.progress ?? null });
      },
      (error) => console.error('review:detect-status failed', error),
    );
    return () => {
      this.#isOpen = false;
      for (const stop of stops) stop();
    };
  }

  /** Shows the mode at once, and takes it back when its models are not there. */
  readonly runMode = async (mode: RedactionMode): Promise<void> => {
    const previous = this.#review.state.mode;
    this.#review.set({ mode });
    if ((await this.runDetection({ mode })) === false) this.#review.set({ mode: previous });
  };

  readonly cancel = (): void => {
    if (this.#review.state.isDetecting) void this.#review.bridge.review.cancel();
  };

  /**
   * Replaces all spans by what detection finds. A run that is due since the text has changed keeps decisions; any other
   * starts over. Answers false when the models for it are not there.
   */
  readonly runDetection = async (run: DetectRun): Promise<false | undefined> => {
    const review = this.#review;
    const { isDetecting, loadError, spansOutdated: due } = review.state;
    if (isDetecting || !(run.mode || run.engines?.length)) return;
    const keepDecisions = due !== null && !loadError && run.mode === review.feedbackContext.mode;
    if (!keepDecisions && !(await this.#mayDiscard())) return;
    const { spans: agreed } = review.state;
    const startable = await this.#models.ensureModels(run);
    if (!startable) return false;
    if (keepDecisions && !(await saveBefore(review, 'review.textChangedSaveFailed'))) return;
    if (!keepDecisions && review.state.spans !== agreed && !(await this.#mayDiscard())) return;
    if (!this.#isOpen || review.state.isDetecting) return;

    const { spans, detectionDegraded, spansOutdated } = review.state;
    const { expectedRevision } = review;
    this.#ownRun = true;
    this.#missing = null;
    review.set({
      isDetecting: true,
      detectProgress: { phase: 'loading', pct: 0 },
      detectError: null,
      detectionDegraded: null,
      spansOutdated: null,
      showRedacted: false,
      spans: [],
    });
    try {
      const result = await review.bridge.review.detect(review.projectId, { ...startable, keepDecisions });
      if (!this.#isOpen) return;
      await this.#adopt(result, keepDecisions);
    } catch (error) {
      console.error('review:detect failed', error);
      if (!this.#isOpen) return;
      const missing = this.#missing as FailedEngines | null;
      review.set({
        // A review that was read anew meanwhile holds the spans at their places of now.
        ...(expectedRevision === review.expectedRevision && { spans, spansOutdated, detectionDegraded }),
        ...(missing && { detectionDegraded: unavailable(missing) }),
        detectError: failureMessage(error, 'review.detectFailedRetry'),
      });
    }
    this.#ownRun = false;
    review.set({ isDetecting: false, detectProgress: null });
  };

  /** A review that could not be read may hold decisions too, nobody knows how many. */
  async #mayDiscard(): Promise<boolean> {
    const { ask, state } = this.#review;
    const decided = state.spans.filter(({ decision }) => decision !== 'pending').length;
    if (!decided && !state.loadError) return true;
    const count = (state.loadError ? '' : decided) as number;
    return ask({ type: 'warning', message: i18n.t('review.redetectConfirm', { count }) });
  }

  async #adopt(result: ReviewDetectResult, keepsDecisions: boolean): Promise<void> {
    const review = this.#review;
    const { originalText, textChangedPages, loadError, language } = review.state;
    const spans = asUndecided(result.spans);
    const isOtherText = spans.some(({ start, end, text }) => originalText.slice(start, end) !== text);
    if (keepsDecisions || isOtherText || textChangedPages.length || loadError) {
      review.expectedRevision = undefined; // until the load has succeeded
      await loadReview(review);
    } else {
      if (typeof result.revision === 'number') review.expectedRevision = result.revision;
      review.originMask = maskFromSpans(spans, 'detector');
      review.autosave.markSaved(spans, true);
      review.set({
        spans,
        hasDetection: true,
        detectionDegraded: partlyDetected(result.degraded),
        spansOutdated: null,
        language: result.language ?? language,
      });
    }
    review.feedbackContext = {
      mode: result.mode ?? review.feedbackContext.mode,
      language: result.language ?? review.feedbackContext.language,
      detectedSpans: spans.filter(isDetected),
      hasDetection: true,
    };
    const labels = new Set(spans.map(({ label }) => label)).size;
    if (spans.length) review.notify(i18n.t('review.detectNoticeFound', { count: spans.length, labels }), 3000);
    else review.notify(i18n.t('review.detectNoticeEmpty'), 4000);
  }

  async #settle({ ok, error, degraded, detectionUnavailable }: ReviewDetectSettled): Promise<void> {
    const { set } = this.#review;
    this.#settledSeen = true;
    if (ok) set({ detectionDegraded: partlyDetected(degraded) });
    else if (detectionUnavailable) {
      this.#missing = detectionUnavailable;
      set({ detectionDegraded: unavailable(detectionUnavailable) });
    }
    if (this.#ownRun) return;
    if (ok)
      await this.#takeResult(); // until then, nothing may be saved on top of the old finds
    else if (error) set({ detectError: failureMessage(error, 'review.detectFailedRetry') });
    if (this.#isOpen) set({ isDetecting: false, detectProgress: null });
  }

  /** Takes the spans of a run that was started elsewhere, and the text too when that has changed. */
  async #takeResult(): Promise<void> {
    const review = this.#review;
    review.set({ detectError: null });
    try {
      const document = await review.bridge.review.load(review.projectId);
      if (!this.#isOpen) return;
      const { state } = review;
      if (state.spans.some(({ decision }) => decision !== 'pending'))
        review.tell('warning', i18n.t('review.staleRevision'));
      const { originalText, sources } = document;
      const isOtherText = originalText !== state.originalText || state.loadError;
      adoptSpans(review, document, {
        hasDetection: true,
        spansOutdated: document.spansOutdated ?? null,
        ...(isOtherText && { originalText, sources, title: document.title, textChangedPages: [], loadError: null }),
      });
      review.feedbackContext = { ...review.feedbackContext, hasDetection: true };
    } catch (error) {
      console.error('review:load (after detect) failed', error);
    }
  }
}
