import type { PDFDocumentProxy } from 'pdfjs-dist';
import type { PdfModeReport } from '../../shared/extraction';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { pdfHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import type { DocumentParser } from './document-parser';
import { loadPdfTextLibrary, withPdf } from './pdf-document';
import { groupTextLines, type TextItem } from './pdf-lines';

/** The text layer of a PDF. Its chapters begin at large lines and at lines such as "Chapter 1". */
export const pdfTextParser: DocumentParser = {
  async parse(path, onProgress) {
    logEvent('parse.start', { format: 'pdf', file: fileRef(path) });
    return withPdf(path, async (document) => {
      const pageCount = document.numPages;
      const output = new ChapterText();
      for (let page = 1; page <= pageCount; page++) {
        onProgress?.(page - 1, pageCount);
        for (const { text, large } of groupTextLines(await textItems(document, page))) {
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
      const items = await textItems(document, page);
      words += countWords(items.map(({ str }) => str).join(' '));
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
      const items = await textItems(document, page);
      if (countWords(items.map(({ str }) => str).join(' ')) > 0) return true;
    }
    return false;
  });

const countWords = (text: string): number => text.match(/[\p{L}\p{N}\p{M}]+/gu)?.length ?? 0;

/** The text items of a page as it is shown, also when it is stored turned. */
async function textItems(document: PDFDocumentProxy, pageNumber: number): Promise<TextItem[]> {
  const page = await document.getPage(pageNumber);
  const { items } = await page.getTextContent();
  const texts = items.filter((item) => 'str' in item);
  page.cleanup();
  if (page.rotate === 0) return texts;
  const { Util } = await loadPdfTextLibrary();
  const [a, b, c, d, e, f] = page.getViewport({ scale: 1 }).transform as [
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const asShown = [a, -b, c, -d, e, -f]; // the page measures up, the view down
  return texts.map((item) => ({ ...item, transform: Util.transform(asShown, item.transform) }));
}
