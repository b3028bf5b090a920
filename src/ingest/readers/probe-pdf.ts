import type { PDFDocumentProxy } from 'pdfjs-dist';
import type { PdfModeReport } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import { withPdf } from './pdf-document';

/** Tells by the first pages whether the text layer of a PDF is worth reading: more than 50 words a page. */
export function probeTextLayer(path: string, maxPages = 3): Promise<Omit<PdfModeReport, 'description'>> {
  return withPdf(path, async (document) => {
    const pages = Math.min(document.numPages, maxPages);
    let words = 0;
    for (let page = 1; page <= pages; page++) words += await countWordsOfPage(document, page);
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
      if ((await countWordsOfPage(document, page)) > 0) return true;
    }
    return false;
  });

async function countWordsOfPage(document: PDFDocumentProxy, pageNumber: number): Promise<number> {
  const { items } = await (await document.getPage(pageNumber)).getTextContent();
  return countWords(items.map((item) => ('str' in item ? item.str : '')).join(' '));
}

export const countWords = (text: string): number => text.match(/[\p{L}\p{N}\p{M}]+/gu)?.length ?? 0;
