/*
 * Walks the text line by line, collects the lines that look like headings, and turns each one's
 * character offset into an estimated page.
 */
import { headingKey, type ParsedChapter } from '../parsed-chapter';

/**
 * The first pattern that matches gives the title through its group, which leaves out the hashes
 * but keeps words such as "Chapter 1:".
 */
const headings = [
  /^##\s*(.+)$/,
  /^(Chapter\s+\d+[.:]\s*.+)$/i,
  /^(CHAPTER\s+[IVXLC\d]+[.:]\s*.*)$/i,
  /^(Capítulo\s+\d+[.:]\s*.+)$/i,
  /^(Rozdział\s+\d+[.:]\s*.+)$/i,
  /^(Kapitel\s+\d+[.:]\s*.+)$/i,
  /^(Chapitre\s+\d+[.:]\s*.+)$/i,
  /^(Capitolo\s+\d+[.:]\s*.+)$/i,
  /^(Part\s+[IVXLC\d]+[.:]\s*.*)$/i,
  /^(Część\s+[IVXLC\d]+[.:]\s*.*)$/i,
  /^(Parte\s+[IVXLC\d]+[.:]\s*.*)$/i,
  /^(Prologue|Epilogue|Prólogo|Epílogo|Prolog|Epilog|Wstęp|Einleitung|Introduction|Introdução|Introduzione)$/i,
];

/** The chapters that a text read from page images tells of. Their pages are estimated from their place in the text. */
export function detectOcrChapters(text: string, pageCount: number): ParsedChapter[] {
  const pages = Math.max(1, pageCount);
  const charactersPerPage = text.length / pages;
  const found: { title: string; pageStart: number; ordinal?: number }[] = [];
  const headingLines = new Map<string, number>();
  let offset = 0;
  for (const line of text.split('\n')) {
    const key = headingKey(line);
    if (key !== undefined) headingLines.set(key, (headingLines.get(key) ?? 0) + 1);
    const heading = headings.map((pattern) => pattern.exec(line.trim())?.[1]).find(Boolean);
    if (heading) {
      // With 1000 characters on 10 pages, a heading at offset 250 falls on page 3. An empty text
      // matches no heading, so its zero divisor is not used.
      const pageStart = Math.min(Math.floor(offset / charactersPerPage) + 1, pages);
      const title = heading.replace(/^[#\s]+/, '').trim();
      found.push({ title, pageStart, ordinal: headingLines.get(title.toLowerCase()) });
    }
    // The added 1 stands for the newline that split removed.
    offset += line.length + 1;
  }
  return found.map((chapter, i) => ({ ...chapter, pageEnd: (found[i + 1]?.pageStart ?? pages + 1) - 1, level: 1 }));
}
