import type { PDFDocumentProxy } from 'pdfjs-dist';
import type { PdfModeReport } from '../../shared/extraction';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { pdfHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import type { DocumentParser } from './document-parser';
import { withPdf } from './pdf-document';
import { filledInTexts } from './pdf-filled-in';
import { groupTextLines } from './pdf-lines';
import { pageItems } from './pdf-page-items';

/** The text layer of a PDF. Its chapters begin at large lines and at lines such as "Chapter 1". */
export const pdfTextParser: DocumentParser = {
  async parse(path, onProgress) {
    logEvent('parse.start', { format: 'pdf', file: fileRef(path) });
    return withPdf(path, async (document) => {
      const pageCount = document.numPages;
      const filledIn = await filledInTexts(document);
      const output = new ChapterText();
      for (let page = 1; page <= pageCount; page++) {
        onProgress?.(page - 1, pageCount);
        const items = await pageItems(await document.getPage(page), filledIn.get(page - 1) ?? []);
        for (const { text, large } of groupTextLines(items)) {
          if (!text) continue;
          if (large || pdfHeadingPatterns.some((pattern) => pattern.test(text))) {
            output.addHeading(text, { pageStart: page });
          } else {
            output.addLines(text);
          }
        }
        output.endParagraph();
      }
      const result = output.finish('Full Text', pageCount);
      onProgress?.(pageCount, pageCount);
      logEvent('parse.pdf.done', { pages: pageCount, chapters: result.chapters.length });
      return { ...result, pageCount };
    });
  },
};

/** Tells by the first pages whether the text layer of a PDF is worth reading: more than 50 words a page. */
export function probeTextLayer(path: string, maxPages = 3): Promise<Omit<PdfModeReport, 'description'>> {
  return withPdf(path, async (document) => {
    const pages = Math.min(document.numPages, maxPages);
    let words = 0;
    for (let page = 1; page <= pages; page++) {
      words += await countWords(document, page);
    }
    const wordsPerPage = words / pages;
    const recommendation = wordsPerPage > 50 ? 'pdf-digital' : 'pdf-scanned';
    logEvent('parse.pdf.probe', { wordsPerPage: Math.round(wordsPerPage), recommendation });
    return { wordsPerPage, recommendation };
  });
}

/** Whether any page of a PDF has a word that can be read without OCR. */
export const hasTextLayer = (path: string): Promise<boolean> =>
  withPdf(path, async (document) => {
    for (let page = 1; page <= document.numPages; page++) {
      if ((await countWords(document, page)) > 0) return true;
    }
    return false;
  });

async function countWords(document: PDFDocumentProxy, pageNumber: number): Promise<number> {
  const { items } = await (await document.getPage(pageNumber)).getTextContent();
  const text = items.map((item) => ('str' in item ? item.str : '')).join(' ');
  return text.match(/[\p{L}\p{N}\p{M}]+/gu)?.length ?? 0;
}
