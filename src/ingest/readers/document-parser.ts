import type { PDFPageProxy } from 'pdfjs-dist';
import type { PageQuality } from '../../shared/page-quality';
import type { OcrLanguage } from '../ocr/ocr-engine';
import type { ParsedChapter } from '../parsed-chapter';

export interface ParseResult {
  /** Composed Unicode (NFC). The line of a chapter's title carries the heading mark. */
  readonly text: string;
  /** Never empty: a document without headings is one chapter. */
  readonly chapters: readonly ParsedChapter[];
  readonly pageCount: number;
  readonly metadata?: BookMetadata;
  readonly detectedLanguage?: OcrLanguage;
  /** The pages that were read as images, in a PDF that holds the text of the others. */
  readonly scannedPages?: readonly ScannedPage[];
}

export interface ScannedPage {
  readonly pageNumber: number;
  readonly text: string;
  readonly quality: PageQuality;
}

export interface BookMetadata {
  readonly title?: string;
  readonly author?: string;
  readonly publisher?: string;
  readonly description?: string;
}

export interface ParseOptions {
  /** False leaves out the tags around italic and bold text. */
  readonly emphasisMarkers?: boolean;
  /** Reads a page of a PDF as an image. Without it, the words in images are left out. */
  readonly readScannedPage?: (page: PDFPageProxy) => Promise<ScannedPage>;
}

/** Reads one kind of document into its whole text, every word once and in order. */
export interface DocumentParser {
  /** Of the files that it reads, with the dot. */
  readonly supportedExtensions: readonly string[];
  parse(path: string, onProgress?: (done: number, total: number) => void, options?: ParseOptions): Promise<ParseResult>;
}
