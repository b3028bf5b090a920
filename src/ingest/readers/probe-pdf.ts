import type { PDFDocumentProxy } from 'pdfjs-dist';
import type { PdfModeReport } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import { looksScanned } from './looks-scanned';
import { withPdf } from './pdf-document';

/** Tells by the first pages how many words a PDF holds, and whether these are its text or lie over scanned pages. */
export function probeTextLayer(path: string, maxPages = 3): Promise<Omit<PdfModeReport, 'description'>> {
  return withPdf(path, async (document) => {
    const pages = Math.min(document.numPages, maxPages);
    let total = 0;
    let hasOwnText = false;
    for (let page = 1; page <= pages; page++) {
      const words = await countWordsOfPage(document, page);
      total += words;
      hasOwnText ||= words > 0 && !(await looksScanned(await document.getPage(page), words));
    }
    const wordsPerPage = total / pages;
    const recommendation = wordsPerPage > 50 ? 'pdf-digital' : 'pdf-scanned';
    logEvent('parse.pdf.probe', { wordsPerPage: Math.round(wordsPerPage), recommendation });
    return { wordsPerPage, recommendation, looksScanned: !hasOwnText };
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
  return countReadableWords(items.map((item) => ('str' in item ? item.str : '')).join(' '));
}

/** Words of letters or digits: dots and strokes are none. */
export const countReadableWords = (text: string): number => text.match(/[\p{L}\p{N}\p{M}]+/gu)?.length ?? 0;
