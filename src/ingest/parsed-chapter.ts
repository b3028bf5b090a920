/** A chapter as a reader or an OCR engine finds it, by its place in the text. */
export interface ParsedChapter {
  readonly title: string;
  /** From 1. Pages for a PDF or a scan, output lines for other documents. */
  readonly pageStart: number;
  readonly pageEnd: number;
  readonly level: 1 | 2;
}
