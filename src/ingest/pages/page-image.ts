/** One page as an image file. */
export interface PageImage {
  /** The user's own image, or a page drawn from a PDF. */
  readonly path: string;
  readonly pageNumber: number;
  /** "jpeg", "png" or "webp". */
  readonly format: string;
  /** The file or folder that the page came from, when several were given together. */
  readonly sourceDocument?: string;
  /** The image made ready for OCR. It wins over `path`. */
  readonly base64?: string;
}

/** The longest edge of a page, in pixels. OCR reads no better above it. */
export const maxPageEdge = 4096;
