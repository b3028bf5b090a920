import { logEvent } from '../../shared/logging/log-event';

interface TitlePageResult {
  readonly isTitlePage: boolean;
  readonly title?: string;
  readonly author?: string;
  /** "high" for a page that is none; else by what gave it away: a marker, its look, or only its few words. */
  readonly confidence: 'high' | 'certain' | 'medium' | 'low';
}

/** Tells whether the text of a document's first page is a title page, by markers in it, else by its look. */
export function detectTitlePage(pageText: string): TitlePageResult {
  if (!/^\s*\[title\s*page\]/im.test(pageText)) return heuristicDetection(pageText);
  const title = extractMarker(pageText, 'title');
  logEvent('ocr.title.detected', { found: title !== undefined });
  return { isTitlePage: true, title, author: extractMarker(pageText, 'author'), confidence: 'certain' };
}

const extractMarker = (text: string, key: 'title' | 'author'): string | undefined =>
  new RegExp(`\\[${key}:([^\\]]*)\\]`, 'i').exec(text)?.[1]?.trim() || undefined;

function heuristicDetection(pageText: string): TitlePageResult {
  const text = pageText
    .replace(/\[[^\]]+\]/g, '')
    .replace(/##\s*/g, '')
    .trim();
  const words = text.split(/\s+/).filter(Boolean).length;
  const lines = text.split('\n').filter((line) => line.trim());
  const hasAuthor = lines.some((line) => /^by\s+|\bby\s+[A-Z]/i.test(line.trim()));
  if (words <= 30 && (hasAuthor || lines.some(isInCapitals))) {
    return {
      isTitlePage: true,
      title: extractHeuristicTitle(lines),
      author: extractHeuristicAuthor(lines),
      confidence: 'medium',
    };
  }
  if (words <= 15) return { isTitlePage: true, title: lines[0], confidence: 'low' };
  return { isTitlePage: false, confidence: 'high' };
}

const isInCapitals = (line: string): boolean => line.length > 3 && line === line.toUpperCase() && /[A-Z]/.test(line);

const extractHeuristicTitle = (lines: readonly string[]): string | undefined =>
  lines.find(isInCapitals) ?? lines.find((line) => line.length > 2 && !/^by\s+/i.test(line));

function extractHeuristicAuthor(lines: readonly string[]): string | undefined {
  for (const line of lines) {
    const author = /^by\s+(.+)/i.exec(line)?.[1] ?? /\bby\s+([A-Z][A-Za-z\s.'-]+)/.exec(line)?.[1];
    if (author) return author.trim();
  }
  return undefined;
}
