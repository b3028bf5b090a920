import type { PDFPageProxy } from 'pdfjs-dist';
import { withoutReaderSigns } from '../../shared/narration-tags';
import { loadPdfTextLibrary } from './pdf-document';
import { addFilledIn, type FilledIn } from './pdf-filled-in';
import { withoutMixedUp, withPairsInOrder } from './pdf-letters';
import type { TextItem } from './pdf-lines';

type Matrix = readonly [number, number, number, number, number, number];

/** The text items of a page as it is shown, also when it is stored turned, with what was filled in over it. */
export async function pageItems(page: PDFPageProxy, filledIn: readonly FilledIn[]): Promise<TextItem[]> {
  const { Util } = await loadPdfTextLibrary();
  const [a, b, c, d, e, f] = page.getViewport({ scale: 1 }).transform as unknown as Matrix;
  const asShown = [a, -b, c, -d, e, -f]; // a page measures up, its view down
  const { items } = await page.getTextContent();
  const written = items.flatMap((item) =>
    'str' in item ? [{ ...item, str: withoutReaderSigns(withoutMixedUp(item.str)) }] : [],
  );
  const inOrder = written.some(({ dir }) => dir === 'rtl') ? await withPairsInOrder(page, written) : written;
  const texts = inOrder.map((item) => ({ ...item, transform: Util.transform(asShown, item.transform as number[]) }));
  const corner = (x: number, y: number) => Util.transform(asShown, [1, 0, 0, 1, x, y]).slice(4) as [number, number];
  return addFilledIn(
    texts,
    filledIn.map(({ text, rect: [x1, y1, x2, y2] }) => ({
      text,
      rect: [...corner(x1, y1), ...corner(x2, y2)],
    })),
  );
}
