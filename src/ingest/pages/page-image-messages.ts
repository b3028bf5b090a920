import type { UnreadFile } from '../../shared/extraction';

/** What the main process asks of a page-image worker. It answers one request and is then ended. */
export interface PageImageRequest {
  readonly type: 'preprocess';
  /** Files and folders. */
  readonly inputPaths: readonly string[];
  /** Where the pages of PDFs are written. */
  readonly pdfOutputDir: string;
}

/** The pages of all files that could be read. There is one at least. */
export interface PreparedPages {
  readonly pages: readonly PreparedPage[];
  readonly unreadFiles: readonly UnreadFile[];
}

export interface PreparedPage {
  /** The user's own image, or a page drawn from a PDF. */
  readonly path: string;
  readonly pageNumber: number;
  readonly sourceDocument?: string;
  /** A small JPEG. */
  readonly thumbnailBase64: string;
}

export type PageImageReply =
  | { readonly type: 'progress'; readonly current: number; readonly total: number }
  | ({ readonly type: 'result' } & PreparedPages)
  | { readonly type: 'error'; readonly message: string; readonly stack?: string };
