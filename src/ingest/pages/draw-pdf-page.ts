import type { PDFPageProxy } from 'pdfjs-dist';
import { damagedPdf } from '../readers/pdf-document';
import { maxPageEdge } from './page-image';

const pointsPerInch = 72;

export interface DrawingOptions {
  readonly dpi?: number;
  readonly format?: 'jpeg' | 'png';
}

/** A page of a PDF as an image that OCR can read. */
export async function drawPdfPage(
  page: PDFPageProxy,
  { dpi = 200, format = 'jpeg' }: DrawingOptions = {},
): Promise<Buffer> {
  const { createCanvas } = await import('./canvas');
  const { width, height } = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: Math.min(dpi / pointsPerInch, maxPageEdge / Math.max(width, height)) });
  const canvas = createCanvas(Math.ceil(viewport.width), Math.ceil(viewport.height));
  const canvasContext = canvas.getContext('2d') as never;
  await page.render({ canvas: null, canvasContext, viewport }).promise.catch((cause) => {
    throw damagedPdf(cause);
  });
  const image = await (format === 'png' ? canvas.encode('png') : canvas.encode('jpeg', 90));
  void canvas.width; // still in use: a canvas that nobody names any more goes while it is compressed, and the process with it
  return image;
}
