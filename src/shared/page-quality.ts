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

/** Stands for a stored quality that can't be read. */
export const unreadablePage: PageQuality = {
  pageScore: 'unreadable',
  meanConfidence: 0,
  wordCount: 0,
  lowConfidenceWordShare: 0,
  lowConfidenceRanges: [],
};

/** The quality of a text that came without word confidences. */
export const unknownPageQuality = (text: string): PageQuality & { readonly pageScore: 'unknown' } => ({
  pageScore: 'unknown',
  wordCount: text.split(/\s+/).filter(isCountedWord).length,
});

/** Stray marks and rules are no words. */
export const isCountedWord = (word: string): boolean => /[\p{L}\p{N}]/u.test(word);

export const isLowQuality = (quality: PageQuality | null | undefined): boolean =>
  quality?.pageScore === 'poor' || quality?.pageScore === 'unreadable';

/** The quality that was stored as JSON; null for none, and for a text that names no known grade. */
export function parseStoredPageQuality(json: string | null | undefined): PageQuality | null {
  let stored: Record<string, unknown> | null;
  try {
    stored = JSON.parse(json || 'null');
  } catch {
    return null;
  }
  const number = (field: string) => (typeof stored?.[field] === 'number' ? (stored[field] as number) : 0);
  const wordCount = number('wordCount');
  switch (stored?.pageScore) {
    case 'unknown':
      return { pageScore: 'unknown', wordCount };
    case 'good':
    case 'poor':
    case 'unreadable':
      return {
        pageScore: stored.pageScore,
        meanConfidence: number('meanConfidence'),
        wordCount,
        lowConfidenceWordShare: number('lowConfidenceWordShare'),
        lowConfidenceRanges: Array.isArray(stored.lowConfidenceRanges) ? stored.lowConfidenceRanges : [],
      };
    default:
      return null;
  }
}
