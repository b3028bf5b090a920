import type { PDFPageProxy } from 'pdfjs-dist';
import { loadPdfTextLibrary } from './pdf-document';

type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

/** What may lie over a scan as text: a stamp, a page number, the lines of a fax machine. */
const fewWords = 50;

/** Whether a page seems to show more words than it holds: there are hardly any, beside a large image or drawn letters. */
export async function looksScanned(page: PDFPageProxy, words: number): Promise<boolean> {
  if (words > fewWords) return false;
  const { OPS, Util } = await loadPdfTextLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  const codesLike = (names: RegExp) =>
    new Set(Object.entries(OPS).flatMap(([name, code]) => (names.test(name) ? [code] : [])));
  const images = codesLike(/^paint.*Image/);
  if (words === 0) {
    const texts = codesLike(/^show.*Text$/);
    return fnArray.some(
      (code, at) =>
        images.has(code) || texts.has(code) || (code === OPS.constructPath && argsArray[at][0] !== OPS.endPath),
    );
  }

  const [left = 0, bottom = 0, right = 0, top = 0] = page.view;
  let imageArea = 0;
  let matrix: Matrix = [1, 0, 0, 1, 0, 0]; // what it makes of a square is where an image goes
  const saved: Matrix[] = [];
  for (const [at, code] of fnArray.entries()) {
    const [a, b, c, d] = matrix;
    if (images.has(code)) imageArea += Math.abs(a * d - b * c);
    else if (code === OPS.save || code === OPS.paintFormXObjectBegin) saved.push(matrix);
    else if (code === OPS.restore || code === OPS.paintFormXObjectEnd) matrix = saved.pop() ?? matrix;
    const change = code === OPS.transform ? argsArray[at] : code === OPS.paintFormXObjectBegin && argsArray[at][0];
    if (change) matrix = Util.transform(matrix, change) as unknown as Matrix;
  }
  return imageArea > ((right - left) * (top - bottom)) / 2;
}
