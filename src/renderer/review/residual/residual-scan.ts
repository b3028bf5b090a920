import { hasCapitals } from '../../../shared/language-codes';
import type { TextRange } from '../../../shared/page-quality';
import type { ResidualCandidate } from '../../../shared/review';
import { Model } from '../../model';
import type { Review } from '../review';
import { spanKey } from '../spans/decide-spans';
import { applyManualSpans } from '../spans/edit-spans';
import { currentRange } from '../spans/review-sources';
import type { ResidualGroup } from './group-residual-candidates';

interface ResidualScanState {
  /** What the last scan of the stretch on show found. */
  readonly candidates: readonly ResidualCandidate[];
  /** Where that was more than is listed. */
  readonly truncatedRanges: readonly TextRange[];
  /** False where only numbers, addresses and the like were looked for. */
  readonly looksForNames: boolean;
  readonly loading: boolean;
  readonly failed: boolean;
  /** The keys of what the user marked as no personal data. */
  readonly dismissed: ReadonlySet<string>;
}

const nothing = { candidates: [], truncatedRanges: [], looksForNames: true, failed: false } as const;
const delayMs = 600;

/** For each project what the user marked as no personal data, as long as the window lives. */
export const dismissedResidualKeys = new Map<string, ReadonlySet<string>>();

/** Asks what a stretch of the review would leave in clear, or all of it. */
export function requestResidual({ bridge, projectId, state }: Review, range?: TextRange) {
  const spans = state.spans.map(({ start, end, label, decision }) => ({ start, end, label, decision }));
  return bridge.review.residual(projectId, spans, range && { range });
}

/** Keeps looking for what the review would leave in clear, shortly after each change of it. */
export class ResidualScan extends Model<ResidualScanState> {
  readonly #review: Review;
  #timer: ReturnType<typeof setTimeout> | undefined;
  /** Only the newest request is listened to. */
  #request = 0;
  /** What the last request was made for: a change of anything else needs no new one. */
  #seen: readonly unknown[] = [];
  /** The stretch of text that the candidates belong to. */
  #place = '';

  constructor(review: Review) {
    super({ ...nothing, loading: false, dismissed: dismissedResidualKeys.get(review.projectId) ?? new Set() });
    this.#review = review;
  }

  /** Follows the review until the returned function is called. */
  start(): () => void {
    this.#seen = [];
    this.#follow();
    const stop = this.#review.subscribe(this.#follow);
    return () => {
      stop();
      clearTimeout(this.#timer);
      this.#request++;
    };
  }

  /** Redacts all places of a suggestion, and shows the first of them in the text. */
  redact({ items }: ResidualGroup): void {
    this.#review.edit((spans) => applyManualSpans(spans, items, this.#review.state.originalText));
    this.#review.set({ selectedSpanKey: spanKey(items[0]!) });
  }

  dismiss({ key }: ResidualGroup): void {
    this.#setDismissed(new Set([...this.state.dismissed, key]));
  }

  restoreDismissed(): void {
    this.#setDismissed(new Set());
  }

  #setDismissed(dismissed: ReadonlySet<string>): void {
    dismissedResidualKeys.set(this.#review.projectId, dismissed);
    this.update({ dismissed });
  }

  readonly #follow = (): void => {
    const { loading, isDetecting, originalText, sources, selectedUnit, spans } = this.#review.state;
    const seen = [loading, isDetecting, originalText, sources, selectedUnit, spans];
    if (seen.every((value, i) => value === this.#seen[i])) return;
    this.#seen = seen;
    clearTimeout(this.#timer);
    this.#request++;

    const range = currentRange(sources, selectedUnit, originalText.length);
    const place = `${originalText.length}:${range?.start}:${range?.end}`;
    const isBlank = !range || range.start === range.end;
    const mayScan = !loading && !isDetecting && !isBlank;
    // Until the first answer nobody knows whether there is anything.
    if (place !== this.#place) this.update({ ...nothing, loading: mayScan });
    else if (!mayScan) this.update({ loading: false });
    this.#place = place;
    if (mayScan) this.#timer = setTimeout(() => void this.#scan(sources.length > 1 ? range : undefined), delayMs);
  };

  async #scan(range: TextRange | undefined): Promise<void> {
    const request = this.#request;
    this.update({ loading: true });
    try {
      const { candidates, truncatedRanges, language } = await requestResidual(this.#review, range);
      const looksForNames = !language || hasCapitals(language);
      if (request === this.#request)
        this.update({ candidates, truncatedRanges, looksForNames, loading: false, failed: false });
    } catch (error) {
      console.error('review:residual failed', error);
      if (request === this.#request) this.update({ loading: false, failed: true });
    }
  }
}
