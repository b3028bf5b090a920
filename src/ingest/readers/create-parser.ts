import type { PdfModeReport } from '../../shared/extraction';
import type { DocumentParser } from './document-parser';
import { docxParser } from './docx-parser';
import { epubParser } from './epub-parser';
import { htmlParser } from './html-parser';
import { pdfTextParser } from './pdf-text-parser';
import { probeTextLayer } from './probe-pdf';
import { textParser } from './text-parser';

const parsers: Readonly<Record<string, DocumentParser>> = {
  txt: textParser,
  text: textParser,
  html: htmlParser,
  htm: htmlParser,
  docx: docxParser,
  epub: epubParser,
  'pdf-digital': pdfTextParser,
};

/** The reader of a format. Throws for one that only OCR can read. */
export function createParser(format: string): DocumentParser {
  if (!Object.hasOwn(parsers, format))
    throw new Error(`No text can be read directly from format ${format}. Use OCR instead.`);
  return parsers[format]!;
}

/** Recommends how to read a PDF, in words for the user. */
export async function detectPdfMode(path: string): Promise<PdfModeReport> {
  const report = await probeTextLayer(path);
  const description =
    report.recommendation === 'pdf-scanned'
      ? 'This looks like a scanned book — AI vision will be used to read the pages'
      : 'This document has its own text — it will be read directly';
  return { ...report, description };
}
