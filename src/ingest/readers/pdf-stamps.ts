/*
 * Walks the drawing operators of a page in the order in which they run and gathers the text shown
 * inside annotations, keyed by the annotation's id. The last seen height tells whether the next
 * piece goes on in the same line or begins a new one.
 */
import type { PDFPageProxy } from 'pdfjs-dist';
import { loadPdfTextLibrary } from './pdf-document';
import { textOfSigns } from './pdf-letters';

/** The text that visible signatures and stamps are drawn with, by the id of each. Their data don't hold it. */
export async function stampTexts(page: PDFPageProxy): Promise<ReadonlyMap<string, string>> {
  const { OPS } = await loadPdfTextLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  const texts = new Map<string, string>();
  let id = '';
  let height = 0;
  let lastHeight = 0;
  for (const [at, code] of fnArray.entries()) {
    const args = argsArray[at];
    if (code === OPS.beginAnnotation) id = args[0];
    else if (code === OPS.endAnnotation) id = '';
    else if (code === OPS.beginText) height = 0;
    else if (code === OPS.setTextMatrix) height = args[0][5];
    else if (code === OPS.moveText) height += args[1];
    else if (code === OPS.nextLine) height--;
    if (code !== OPS.showText || !id) continue;
    const before = texts.get(id);
    const text = textOfSigns(args[0]).join('');
    // An id's first piece takes no separator, so a height left over from an earlier annotation has
    // no effect on it.
    texts.set(id, before === undefined ? text : `${before}${height === lastHeight ? ' ' : '\n'}${text}`);
    lastHeight = height;
  }
  return texts;
}
