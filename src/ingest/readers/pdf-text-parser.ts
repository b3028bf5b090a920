import type { PDFPageProxy } from 'pdfjs-dist';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { pdfHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import type { DocumentParser, ParseOptions, ScannedPage } from './document-parser';
import { joinSplitWords } from './join-split-words';
import { looksScanned } from './looks-scanned';
import { withPdf } from './pdf-document';
import { filledInTexts } from './pdf-filled-in';
import { groupTextLines, type TextLine } from './pdf-lines';
import { pageItems } from './pdf-page-items';
import { countWords } from './probe-pdf';

/** For so many pages is asked at once what was filled in over them. */
const pagesAtOnce = 100;

/** The text layer of a PDF. Its chapters begin at large lines and at lines such as "Chapter 1". */
export const PdfTextParser: DocumentParser = {
  supportedExtensions: ['.pdf'],

  async parse(path, onProgress, options) {
    logEvent('parse.start', { format: 'pdf', file: fileRef(path) });
    return withPdf(path, async (document) => {
      const pageCount = document.numPages;
      const output = new ChapterText();
      const scannedPages: ScannedPage[] = [];
      let filledIn: Awaited<ReturnType<typeof filledInTexts>> | undefined;
      for (let pageNumber = 1; pageNumber <= pageCount; pageNumber++) {
        onProgress?.(pageNumber - 1, pageCount);
        const index = pageNumber - 1;
        if (index % pagesAtOnce === 0) filledIn = await filledInTexts(document, [index, index + pagesAtOnce - 1]);
        const page = await document.getPage(pageNumber);
        const lines = groupTextLines(await pageItems(page, filledIn?.get(index) ?? []));
        const scan = await readIfScanned(page, lines.map(({ text }) => text).join('\n'), options);
        page.cleanup();
        if (scan) {
          scannedPages.push(scan);
          output.addParagraph(scan.text);
        } else {
          addLines(output, lines, pageNumber);
        }
      }
      const { text, chapters } = output.finish('Full Text', pageCount);
      onProgress?.(pageCount, pageCount);
      logEvent('parse.pdf.done', { pages: pageCount, chapters: chapters.length });
      return { text: joinSplitWords(text), chapters, pageCount, scannedPages };
    });
  },
};

function addLines(output: ChapterText, lines: readonly TextLine[], pageNumber: number): void {
  for (const { text, large } of lines) {
    if (!text) continue;
    if (large || pdfHeadingPatterns.some((pattern) => pattern.test(text))) {
      output.addHeading(text, { pageStart: pageNumber });
    } else {
      output.addLines(text.replace(/\u00AD$/, '\u2010'));
    }
  }
  output.endParagraph();
}

/**
 * What OCR finds on a page whose words stand in an image, such as the signed last page of a contract. A stamp or a page
 * number may lie over the image as text.
 */
async function readIfScanned(
  page: PDFPageProxy,
  text: string,
  { readScannedPage }: ParseOptions = {},
): Promise<ScannedPage | undefined> {
  const words = countWords(text);
  if (!readScannedPage || !(await looksScanned(page, words))) return undefined;
  const scan = await readScannedPage(page);
  return countWords(scan.text) > 2 * words ? scan : undefined;
}
