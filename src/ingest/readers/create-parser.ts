/*
 * Chooses the reader for a document format, and tells the user how a PDF will be read. The choice
 * is a lookup in a fixed table, while the advice on a PDF comes from probing its text layer.
 */
import type { DocumentFormat } from '../../shared/document-formats';
import type { PdfModeReport } from '../../shared/extraction';
import type { DocumentParser } from './document-parser';
import { DocxParser } from './docx-parser';
import { EpubParser } from './epub-parser';
import { HtmlParser } from './html-parser';
import { PdfTextParser } from './pdf-text-parser';
import { probeTextLayer } from './probe-pdf';
import { TextParser } from './text-parser';

/**
 * Readers are shared, not created per call, and `text` and `htm` lead to the same ones as `txt`
 * and `html`.
 */
const parsers: Readonly<Record<Exclude<DocumentFormat, 'image'> | 'text' | 'htm', DocumentParser>> = {
  txt: TextParser,
  text: TextParser,
  html: HtmlParser,
  htm: HtmlParser,
  docx: DocxParser,
  epub: EpubParser,
  'pdf-digital': PdfTextParser,
};

/** The reader of a format. Throws for one that only OCR can read. */
export function createParser(format: string): DocumentParser {
  // Own keys only: the format is any string, and an inherited name such as `toString` must not
  // count as found.
  if (!Object.hasOwn(parsers, format))
    throw new Error(`No text can be read directly from format ${format}. Use OCR instead.`);
  return parsers[format as keyof typeof parsers];
}

/** Recommends how to read a PDF, in words for the user. */
export async function detectPdfMode(path: string): Promise<PdfModeReport> {
  const report = await probeTextLayer(path);
  const description = report.looksScanned
    ? 'This looks like a scanned book — AI vision will be used to read the pages'
    : 'This document has its own text — it will be read directly';
  return { ...report, description };
}
