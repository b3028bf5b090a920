import type { ReviewSpan } from './review';

/**
 * The text from one offset to another, with the placeholder of every span that the user did not reject. Of two spans
 * that overlap the later one only hides its part.
 */
export function applyRedaction(
  text: string,
  spans: readonly (Pick<ReviewSpan, 'start' | 'end' | 'placeholder'> & Partial<Pick<ReviewSpan, 'decision'>>)[],
  from = 0,
  to = text.length,
): string {
  const hidden = spans
    .filter(({ start, decision }) => decision !== 'rejected' && start >= from && start < to)
    .sort((a, b) => a.start - b.start);
  const parts: string[] = [];
  let cursor = from;
  for (const { start, end, placeholder } of hidden) {
    if (start >= cursor) parts.push(text.slice(cursor, start), placeholder);
    cursor = Math.max(cursor, end);
  }
  if (cursor < to) parts.push(text.slice(cursor, to));
  return parts.join('');
}
