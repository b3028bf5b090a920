import type { UnreadFile } from '../../shared/extraction';
import type { PageImage } from './page-image';

/** What the main process asks of a page-image worker. It answers one request and is then ended. */
export interface PreprocessRequest {
  readonly type: 'preprocess';
  /** Files and folders. */
  readonly inputPaths: readonly string[];
  /** Where the pages of PDFs are written. */
  readonly pdfOutputDir: string;
}

export interface PreprocessProgressMessage {
  readonly type: 'progress';
  readonly current: number;
  readonly total: number;
}

/** The pages of all files that could be read. */
export interface PreprocessResultMessage {
  readonly type: 'result';
  readonly pages: readonly PreparedPage[];
  readonly unreadFiles: readonly UnreadFile[];
}

export interface PreparedPage {
  readonly image: Pick<PageImage, 'path' | 'pageNumber' | 'sourceDocument'>;
  /** A small JPEG. */
  readonly thumbnailBase64: string;
}

export interface PreprocessErrorMessage {
  readonly type: 'error';
  readonly message: string;
  readonly stack?: string;
}

export type PreprocessReply = PreprocessProgressMessage | PreprocessResultMessage | PreprocessErrorMessage;
