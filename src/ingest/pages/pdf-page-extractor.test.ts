/*
 * Checks the drawing of PDF pages with real files in a temporary folder: the format, name and size
 * of the images, a text with a character 0 in it, and the error for a page that fails. The last
 * case skips the extractor and hands a stub straight to `drawPdfPage`.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, it } from 'vitest';
import { PdfTextParser } from '../readers/pdf-text-parser';
import { pdfOf } from '../testing/test-documents';
import { scannedPdf } from '../testing/test-scans';
import { drawPdfPage } from './draw-pdf-page';
import { PdfPageExtractor } from './pdf-page-extractor';

const outputDir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
const pdf = join(outputDir, 'report.pdf');

it('draws pages as PNG, as fine as it is told', async () => {
  writeFileSync(pdf, scannedPdf([['one']]));
  const extractor = new PdfPageExtractor({ outputDir, dpi: 100, format: 'png' });
  const path = join(outputDir, 'report-page-0001.png');
  expect(await extractor.extractPagesWithProgress(pdf)).toMatchObject([{ path, pageNumber: 1, format: 'png' }]);
  // A4 is 210 mm wide, so 100 dpi give 210 / 25.4 × 100 = 826.8, rounded to 827 pixels.
  expect(await sharp(path).metadata()).toMatchObject({ format: 'png', width: 827 }); // A4
});

it('draws a page with a character 0 between its words, and the reader takes that for a blank', async () => {
  writeFileSync(pdf, pdfOf([[[50, 700, 10, 'Ann\0Kowalska']]]));
  // Without a format the page becomes a JPEG, so it doesn't meet the PNG of the test before.
  expect(await new PdfPageExtractor({ outputDir }).extractPagesWithProgress(pdf)).toHaveLength(1);
  expect((await PdfTextParser.parse(pdf)).text).toBe('Ann Kowalska');
});

it('says of a PDF that it is damaged when a page of it cannot be drawn', async () => {
  // Only what the drawing needs before it fails: a size, and a render whose promise is rejected.
  const page = {
    getViewport: () => ({ width: 9, height: 9 }),
    render: () => ({ promise: Promise.reject(new Error('Failed to convert napi value')) }),
  };
  await expect(drawPdfPage(page as never)).rejects.toThrow('This PDF is damaged');
});
