import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, it } from 'vitest';
import { scannedPdf } from '../testing/test-scans';
import { PdfPageExtractor } from './pdf-page-extractor';

it('draws pages as PNG, as fine as it is told', async () => {
  const outputDir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
  const pdf = join(outputDir, 'report.pdf');
  writeFileSync(pdf, scannedPdf([['one']]));
  const extractor = new PdfPageExtractor({ outputDir, dpi: 100, format: 'png' });
  const path = join(outputDir, 'report-page-0001.png');
  expect(await extractor.extractPagesWithProgress(pdf)).toMatchObject([{ path, pageNumber: 1, format: 'png' }]);
  expect(await sharp(path).metadata()).toMatchObject({ format: 'png', width: 827 }); // A4
});
