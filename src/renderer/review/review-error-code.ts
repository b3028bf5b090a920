const codes = ['STALE_REVISION', 'GATE', 'INVALID_SPANS', 'SPANS_DO_NOT_MATCH_TEXT', 'NOT_DETECTED'] as const;
type ReviewErrorCode = (typeof codes)[number];

// Only as a whole word: a folder named "/INVESTIGATE/" or "/GATE/" refuses nothing.
const pattern = new RegExp(`(?<![\\w/\\\\])(?:${codes.join('|')})(?![\\w/\\\\])`);

/** Why the main process refused a review, or undefined for any other failure. */
export const reviewErrorCode = (failure: unknown): ReviewErrorCode | undefined =>
  pattern.exec(failure instanceof Error ? failure.message : String(failure))?.[0] as ReviewErrorCode | undefined;
