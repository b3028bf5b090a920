import type { Bridge } from '../../shared/channels';
import { carryMaskOrigins, type MaskEntry } from '../../shared/mask-entries';
import type { RedactionMode } from '../../shared/pii';
import type {
  FeedbackIssue,
  MissingPages,
  ReviewDetectProgress,
  ReviewSource,
  ReviewSpan,
  SpanDecision,
  SpansOutdated,
} from '../../shared/review';
import { Model } from '../model';
import type { AlertType } from '../shell/parts/alert-icon';
import type { Confirmation } from '../shell/services/confirm';
import { ReviewAutosave } from './autosave';
import { saveReview, tellNotSaved } from './save-review';
import { type ReviewSpanKey, setSpanDecision } from './spans/decide-spans';
import { markSelection } from './spans/edit-spans';
import type { SelectedUnit } from './spans/review-sources';

export interface ReviewPageState {
  readonly loading: boolean;
  /** Why the review could not be read. Nothing leaves the page until it could. */
  readonly loadError: string | null;
  readonly title: string;
  /** The text that all offsets refer to. */
  readonly originalText: string;
  readonly sources: readonly ReviewSource[];
  readonly missingPages: MissingPages;
  readonly spans: readonly ReviewSpan[];
  readonly selectedSpanKey: ReviewSpanKey | null;
  readonly selectedUnit: SelectedUnit | null;
  readonly showRedacted: boolean;
  readonly sourcesCollapsed: boolean;
  readonly spansCollapsed: boolean;
  readonly labelFilter: string | null;
  /** 0 to 1. */
  readonly confidenceMin: number;
  readonly isDetecting: boolean;
  readonly detectProgress: ReviewDetectProgress | null;
  readonly detectError: string | null;
  /** Engines were missing in the last detection, or all of them. */
  readonly detectionDegraded: { readonly kind: 'partial' | 'unavailable'; readonly failed: readonly string[] } | null;
  /** A short message beside the number of spans. */
  readonly notice: string | null;
  readonly mode: RedactionMode | null;
  readonly modePickerOpen: boolean;
  readonly askAiOpen: boolean;
  readonly restoreOpen: boolean;
  readonly language: string | undefined;
  readonly rating: 5 | 2 | null;
  readonly issueReason: FeedbackIssue | null;
  /** Pages that were read again since the review was loaded. */
  readonly textChangedPages: readonly number[];
  readonly spansOutdated: SpansOutdated | null;
  readonly hasDetection: boolean;
  readonly exporting: boolean;
  /** Whether an answer to a text of this project could be restored. */
  readonly hasSnapshots: boolean;
}

const initialState: ReviewPageState = {
  loading: true,
  loadError: null,
  title: '',
  originalText: '',
  sources: [],
  missingPages: { unread: [], failed: [] },
  spans: [],
  selectedSpanKey: null,
  selectedUnit: null,
  showRedacted: false,
  sourcesCollapsed: false,
  spansCollapsed: false,
  labelFilter: null,
  confidenceMin: 0.8,
  isDetecting: false,
  detectProgress: null,
  detectError: null,
  detectionDegraded: null,
  notice: null,
  mode: null,
  modePickerOpen: false,
  askAiOpen: false,
  restoreOpen: false,
  language: undefined,
  rating: null,
  issueReason: null,
  textChangedPages: [],
  spansOutdated: null,
  hasDetection: false,
  exporting: false,
  hasSnapshots: false,
};

interface FeedbackContext {
  readonly mode?: RedactionMode | null;
  readonly language?: string;
  readonly detectedSpans: readonly ReviewSpan[];
  readonly hasDetection: boolean;
}

/** True while what is on the page must not be handed on: detection was incomplete or is out of date. */
export const isBlocked = ({ detectionDegraded, spansOutdated, loadError }: ReviewPageState): boolean =>
  detectionDegraded !== null || spansOutdated !== null || loadError !== null;

/**
 * One project's review while its page is open: what the page shows, and what it knows of the library. The files beside
 * this one hold what can be done with it.
 */
export class Review extends Model<ReviewPageState> {
  readonly projectId: string;
  readonly bridge: Bridge;
  readonly ask: Confirmation['confirm'];
  readonly autosave: ReviewAutosave;
  /** The revision of the library's spans that the page's spans build on. Without one nothing is saved. */
  expectedRevision: number | undefined;
  /** Where each span came from, which decides the number that it gets in the preview. */
  originMask: readonly MaskEntry[] = [];
  /** False once the page has gone: answers that come later change nothing. */
  mounted = false;
  /** How often the review was loaded. Only the last load counts. */
  loads = 0;
  /** What detection found, whatever the user made of it since. */
  feedbackContext: FeedbackContext = { detectedSpans: [], hasDetection: false };
  feedbackSent = false;
  /** The missing pages that the user goes on without, in words. */
  knownMissing: string | null = null;
  /** The hidden values that the user has agreed to leave readable elsewhere. */
  readableValues = '';
  #noticeTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(projectId: string, bridge: Bridge, ask: Confirmation['confirm']) {
    super(initialState);
    this.projectId = projectId;
    this.bridge = bridge;
    this.ask = ask;
    this.autosave = new ReviewAutosave({
      spans: () => this.state.spans,
      enabled: () => !this.state.loading && !this.state.isDetecting && this.expectedRevision !== undefined,
      save: (spans, isLast) => saveReview(this, spans, isLast),
      onFailing: (error) => tellNotSaved(this, 'review.saveError', error),
    });
  }

  readonly set = (change: Partial<ReviewPageState>): void => {
    const before = this.state;
    this.update(change);
    const { spans, loading, isDetecting, askAiOpen, spansOutdated, textChangedPages } = this.state;
    if (askAiOpen && (spansOutdated || textChangedPages.length)) this.update({ askAiOpen: false });
    if (spans !== before.spans || loading !== before.loading || isDetecting !== before.isDetecting)
      this.autosave.changed();
  };

  /** Changes the spans; the autosave does the rest. */
  readonly edit = (edit: (spans: readonly ReviewSpan[]) => readonly ReviewSpan[]): void => {
    const spans = edit(this.state.spans);
    if (spans !== this.state.spans) this.set({ spans });
  };

  readonly decide = (key: ReviewSpanKey, decision: SpanDecision): void =>
    this.edit((spans) => setSpanDecision(spans, key, decision));

  /** Selects a span, or nothing when it is selected already. */
  readonly select = (key: ReviewSpanKey): void =>
    this.set({ selectedSpanKey: this.state.selectedSpanKey === key ? null : key });

  /** Shows the text of a source, or of all sources of a file. */
  readonly showUnit = (selectedUnit: SelectedUnit): void => this.set({ selectedUnit, showRedacted: false });

  /** Marks the stretch that the user has dragged over. */
  readonly mark = (start: number, end: number): void => {
    const { spans, selectedSpanKey, originalText } = this.state;
    const marked = markSelection(spans, { start, end }, selectedSpanKey, originalText);
    this.set({ spans: marked.spans, selectedSpanKey: marked.selected });
  };

  /** Says something that leaves nothing to choose, and does not wait. */
  readonly tell = (type: AlertType, message: string): void => void this.ask({ type, message, cancelText: null });

  /** Takes over what the library made of the spans that it was given. */
  adoptSaved(spans: readonly ReviewSpan[], revision: number | undefined): void {
    if (typeof revision === 'number') this.expectedRevision = revision;
    this.originMask = carryMaskOrigins(this.originMask, spans);
  }

  notify(notice: string, duration: number): void {
    clearTimeout(this.#noticeTimer);
    this.set({ notice });
    this.#noticeTimer = setTimeout(() => this.set({ notice: null }), duration);
  }
}
