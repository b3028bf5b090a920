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
  /** True when the file is ready for OCR as it stands. */
  readonly isReady?: boolean;
}

/** The longest edge of a page, in pixels. OCR reads no better above it. */
export const maxPageEdge = 4096;

/** Four bytes each, and more while an image is unpacked. */
export const maxPixels = 2 ** 28;

export function throwDamaged(cause?: unknown): never {
  throw new Error('This image is damaged. Get a new copy and add that one.', { cause });
}

/** Fails for an image that would fill the memory. */
export function assertImageFits(width: number, height: number): void {
  if (width * height <= maxPixels) return;
  throw new Error(`This image is too large (${width} × ${height} pixels). Save a smaller copy and add that one.`);
}
