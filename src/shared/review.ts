import type { PageGrade, TextRange } from './page-quality';
import type { DetectedSpan, PiiLabel, RedactionMode } from './pii';

export type SpanDecision = 'accepted' | 'rejected' | 'pending';

/** A find as stored with a project, with what the user decided. */
export interface ReviewSpan {
  readonly start: number;
  readonly end: number;
  readonly text: string;
  readonly label: PiiLabel;
  readonly placeholder: string;
  readonly confidence: number;
  readonly detectedBy: readonly string[];
  readonly decision: SpanDecision;
  /** "detector", "manual", or null for rows older than this field. */
  readonly origin?: string | null;
  readonly propagatedFrom?: string;
  readonly mergeTail?: boolean;
}

export interface ReviewPageQuality {
  readonly pageScore: PageGrade;
  readonly meanConfidence?: number;
  readonly wordCount: number;
  readonly confirmed: boolean;
}

/** One section of the review text: a page or a chapter. */
export interface ReviewSource {
  readonly kind: 'page' | 'chapter';
  readonly index: number;
  readonly label: string;
  readonly startOffset: number;
  readonly group?: string;
  readonly quality?: ReviewPageQuality;
  readonly textVersion?: string;
  readonly textRange?: TextRange | null;
}

/** Spans that no longer fit the text, because it was read again or edited. */
export interface SpansOutdated {
  readonly pages: readonly number[];
  readonly dropped: number;
}

/** Engines that did not run in the last detection. */
export interface FailedEngines {
  readonly failed: readonly string[];
}

/** The numbers of the pages that no text was read of, yet or at all: the review doesn't hold them. */
export interface MissingPages {
  readonly unread: readonly number[];
  readonly failed: readonly number[];
}

export interface ReviewDocument {
  readonly title: string;
  /** The review text: every offset refers to it. */
  readonly originalText: string;
  readonly spans: readonly ReviewSpan[];
  readonly mode: RedactionMode | null;
  readonly sources: readonly ReviewSource[];
  readonly missingPages: MissingPages;
  readonly language?: string;
  readonly detectionDegraded: FailedEngines | null;
  readonly spansOutdated: SpansOutdated | null;
  readonly detected: boolean;
  readonly revision: number;
}

/** What a detection runs with: a mode, or engines chosen one by one, never both. */
export interface DetectRun {
  readonly mode?: RedactionMode;
  readonly engines?: readonly string[];
  /** For a run that is due since the text has changed: decisions hold on words that are found again, "hide" on all. */
  readonly keepDecisions?: boolean;
}

export interface ReviewDetectProgress {
  readonly pct: number;
  readonly phase: string;
  readonly engineId?: string;
}

export interface EngineRunInfo {
  readonly requested: readonly string[];
  readonly ready: readonly string[];
  readonly failed: readonly string[];
  readonly skipped?: readonly string[];
}

export interface ReviewDetectResult {
  readonly spans: readonly DetectedSpan[];
  readonly spanCount: number;
  readonly byLabel: Readonly<Record<string, number>>;
  readonly mode: RedactionMode | null;
  /** Absent when the document is empty, as are all fields below. */
  readonly language?: string;
  readonly engines?: EngineRunInfo;
  readonly degraded?: FailedEngines;
  readonly revision?: number;
}

export interface ReviewDetectSettled {
  readonly projectId: string;
  readonly ok: boolean;
  readonly error?: string;
  readonly detectionUnavailable?: FailedEngines;
  readonly degraded?: FailedEngines;
}

export type ReviewDetectStatus =
  | { readonly running: false }
  | { readonly running: true; readonly projectId: string; readonly progress: ReviewDetectProgress };

/** Names a page together with the text the user saw on it. */
export interface PageVersionRef {
  readonly pageNumber: number;
  readonly textVersion: string;
}

export interface ScanReadFile {
  readonly chapterIndex: number | null;
  readonly title: string;
  readonly pageScore: PageGrade;
  readonly meanConfidence?: number;
  readonly wordCount: number;
}

export interface ScanReadsStatus {
  readonly version: string;
  readonly confirmed: boolean;
  readonly files: readonly ScanReadFile[];
}

export interface ReviewQualityStatus {
  readonly pages: readonly (PageVersionRef & {
    readonly quality: ReviewPageQuality;
    readonly zeroSpans?: { readonly wordCount: number; readonly confirmed: boolean };
  })[];
  readonly spansOutdated: SpansOutdated | null;
  readonly scanReads: ScanReadsStatus | null;
  readonly detectionDegraded: FailedEngines | null;
}

export interface OcrQualityConfirmation {
  readonly confirmedPages: readonly number[];
  readonly changedPages: readonly number[];
  readonly scanReadsConfirmed?: boolean;
  readonly scanReadsChanged?: boolean;
  readonly zeroSpanConfirmed?: readonly number[];
  readonly zeroSpanChanged?: readonly number[];
}

export interface ExportFileResult {
  readonly canceled: boolean;
  readonly filePath: string | null;
  readonly revision: number;
}

/** What the residual scan takes a place for. */
export type ResidualKind =
  | 'email'
  | 'url'
  | 'birth-date'
  | 'street'
  | 'identifier'
  | 'phone'
  | 'long-number'
  | 'name-after-title'
  | 'name-echo'
  | 'name-pair'
  | 'caps-name';

/** A place that looks like personal data and that no redaction covers. */
export interface ResidualCandidate extends TextRange {
  readonly text: string;
  readonly kind: ResidualKind;
  /** 0 to 1, with two decimals. */
  readonly score: number;
  readonly label: PiiLabel;
}

export interface ResidualScanResult {
  readonly candidates: readonly ResidualCandidate[];
  readonly total: number;
  readonly truncated: boolean;
  readonly truncatedRanges: readonly TextRange[];
  readonly language: string | null;
}

export type FeedbackOutcome = 'accepted' | 'dropped';
export type FeedbackIssue = 'missed_pii' | 'over_redacted' | 'wrong_label' | 'other';

export interface RedactionFeedbackInput {
  readonly mode: RedactionMode;
  readonly engines: readonly string[];
  readonly language: string;
  readonly spanCount: number;
  readonly byLabel: Readonly<Record<string, number>>;
  readonly outcome: FeedbackOutcome;
  readonly rating?: number | null;
  readonly issueReason?: FeedbackIssue | null;
  readonly note?: string | null;
}

export interface RedactionFeedback extends Required<RedactionFeedbackInput> {
  readonly id: string;
  readonly createdAt: number;
  readonly appVersion: string;
}
