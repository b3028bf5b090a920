export type PageGrade = 'good' | 'unknown' | 'poor' | 'unreadable';

export interface TextRange {
  readonly start: number;
  readonly end: number;
}

/** How well a page was read. A page without word confidences is "unknown" and has only its word count. */
export type PageQuality =
  | { readonly pageScore: 'unknown'; readonly wordCount: number }
  | {
      readonly pageScore: Exclude<PageGrade, 'unknown'>;
      readonly meanConfidence: number;
      readonly wordCount: number;
      readonly lowConfidenceWordShare: number;
      readonly lowConfidenceRanges: readonly TextRange[];
    };
