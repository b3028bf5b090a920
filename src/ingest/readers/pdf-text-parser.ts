import type { PDFPageProxy } from 'pdfjs-dist';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { isLowQuality, unreadablePage } from '../../shared/page-quality';
import { processInTurn } from '../process-in-turn';
import { pdfHeadingPatterns } from './chapter-heading-patterns';
import { ChapterText } from './chapter-text';
import type { DocumentParser, ParseOptions, ScannedPage } from './document-parser';
import { joinSplitWords } from './join-split-words';
import { looksScanned } from './looks-scanned';
import { hasTornWords, makesSense, withoutUnknownSigns } from './makes-sense';
import { withPdf } from './pdf-document';
import { filledInTexts } from './pdf-filled-in';
import { groupTextLines, type TextLine } from './pdf-lines';
import { pageItems } from './pdf-page-items';
import { countReadableWords } from './probe-pdf';

/** For so many pages is asked at once what was filled in over them. */
const pagesAskedAtOnce = 100;
/** While some pages are with the OCR engine, others are read. */
const pagesReadAtOnce = 4;

/** The text layer of a PDF. Its chapters begin at large lines and at lines such as "Chapter 1". */
export const PdfTextParser: DocumentParser = {
  supportedExtensions: ['.pdf'],

  async parse(path, onProgress, options) {
    logEvent('parse.start', { format: 'pdf', file: fileRef(path) });
    return withPdf(path, async (document) => {
      const pageCount = document.numPages;
      const output = new ChapterText();
      const scannedPages: ScannedPage[] = [];
      const filledIn = new Map<number, ReturnType<typeof filledInTexts>>();
      const filledInOver = async (index: number) => {
        const first = index - (index % pagesAskedAtOnce);
        if (!filledIn.has(first)) filledIn.set(first, filledInTexts(document, [first, first + pagesAskedAtOnce - 1]));
        return (await filledIn.get(first)!).get(index) ?? [];
      };
      const indexes = Array.from({ length: pageCount }, (_, index) => index);
      await processInTurn(indexes, pagesReadAtOnce, async (index, inTurn) => {
        const pageNumber = index + 1;
        inTurn(() => onProgress?.(index, pageCount));
        const page = await document.getPage(pageNumber);
        const lines = groupTextLines(await pageItems(page, await filledInOver(index)));
        const scan = await readIfScanned(page, lines.map(({ text }) => text).join('\n'), options);
        page.cleanup();
        inTurn(() => {
          if (!scan) return addLines(output, lines, pageNumber);
          scannedPages.push(scan);
          output.addParagraph(withoutUnknownSigns(scan.text));
        });
      });
      const { text, chapters } = output.finish('Full Text', pageCount);
      onProgress?.(pageCount, pageCount);
      logEvent('parse.pdf.done', { pages: pageCount, chapters: chapters.length });
      return { text: joinSplitWords(text), chapters, pageCount, scannedPages };
    });
  },
};

function addLines(output: ChapterText, lines: readonly TextLine[], pageNumber: number): void {
  for (const { text: signs, large } of lines) {
    const text = withoutUnknownSigns(signs);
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
 * What OCR finds on a page whose words stand in an image, such as the signed last page of a contract, or whose text is
 * torn. A stamp or a page number may lie over the image as text. Where OCR reads a torn text no better, its quality tells.
 */
async function readIfScanned(
  page: PDFPageProxy,
  text: string,
  { readScannedPage }: ParseOptions = {},
): Promise<ScannedPage | undefined> {
  if (!readScannedPage) return undefined;
  const words = countReadableWords(text);
  const isSenseless = !makesSense(text);
  if (isSenseless || hasTornWords(text)) {
    const scan = await readScannedPage(page);
    if (isSenseless || !isLowQuality(scan.quality)) return scan;
    return { ...scan, text, quality: { ...unreadablePage, wordCount: words } };
  }
  if (!(await looksScanned(page, words))) return undefined;
  const scan = await readScannedPage(page);
  return countReadableWords(scan.text) > 2 * words ? scan : undefined;
}
