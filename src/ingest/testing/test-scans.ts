import { type Canvas, PDFDocument, type SKRSContext2D } from '@napi-rs/canvas';
import { createCanvas } from '../pages/canvas';

/* Scanned pages for tests: text drawn as an image. */

/** A page 1000 pixels wide, as high as its lines need. 30 of them fill a sheet. */
export function drawPage(lines: readonly string[], scale = 1): Canvas {
  const height = 100 + lines.length * 44;
  const canvas = createCanvas(1000 * scale, height * scale);
  const context = canvas.getContext('2d');
  context.scale(scale, scale);
  context.fillStyle = 'white';
  context.fillRect(0, 0, 1000, height);
  context.fillStyle = 'black';
  context.font = '28px serif';
  for (const [i, line] of lines.entries()) context.fillText(line, 80, 100 + i * 44);
  return canvas;
}

/** A PDF whose pages are images, as a scanner writes it. Each page can hold a `stamp` of text; one without lines has no image. */
export function scannedPdf(pages: readonly (readonly string[])[], stamp = ''): Buffer {
  const document = new PDFDocument();
  for (const lines of pages) {
    const context = document.beginPage(595, 842) as SKRSContext2D;
    const image = drawPage(lines);
    if (lines.length) context.drawImage(image, 0, 0, 595, (595 / image.width) * image.height);
    context.fillText(stamp, 50, 20);
    document.endPage();
  }
  return document.close();
}
