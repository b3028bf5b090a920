import type { PDFPageProxy } from 'pdfjs-dist';
import { maxPageEdge } from './page-image';

const dpi = 200;
const pointsPerInch = 72;

/** A page of a PDF as a JPEG image that OCR can read. */
export async function drawPdfPage(page: PDFPageProxy): Promise<Buffer> {
  const { createCanvas } = await import('@napi-rs/canvas');
  const { width, height } = page.getViewport({ scale: 1 });
  const viewport = page.getViewport({ scale: Math.min(dpi / pointsPerInch, maxPageEdge / Math.max(width, height)) });
  const canvas = createCanvas(Math.ceil(viewport.width), Math.ceil(viewport.height));
  await page.render({ canvas: null, canvasContext: canvas.getContext('2d') as never, viewport }).promise;
  return canvas.encode('jpeg', 90);
}
