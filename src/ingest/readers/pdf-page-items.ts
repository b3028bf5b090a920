import type { PDFPageProxy } from 'pdfjs-dist';
import { withoutReaderSigns } from '../../shared/narration-tags';
import { loadPdfTextLibrary } from './pdf-document';
import { drawnText, spacedOut } from './pdf-drawn-text';
import { addFilledIn, type FilledIn } from './pdf-filled-in';
import { withoutMixedUp } from './pdf-letters';
import type { TextItem } from './pdf-lines';

type Matrix = readonly [number, number, number, number, number, number];

/** The text items of a page as it is shown, also when it is stored turned, with what was filled in over it. */
export async function pageItems(page: PDFPageProxy, filledIn: readonly FilledIn[]): Promise<TextItem[]> {
  const { Util } = await loadPdfTextLibrary();
  const [a, b, c, d, e, f] = page.getViewport({ scale: 1 }).transform as unknown as Matrix;
  const asShown = [a, -b, c, -d, e, -f]; // a page measures up, its view down
  const texts = (await writtenItems(page)).map((item) => ({
    ...item,
    str: withoutReaderSigns(item.str),
    transform: Util.transform(asShown, item.transform as number[]),
  }));
  const corner = (x: number, y: number) => Util.transform(asShown, [1, 0, 0, 1, x, y]).slice(4) as [number, number];
  return addFilledIn(
    texts,
    filledIn.map(({ text, rect: [x1, y1, x2, y2] }) => ({
      text,
      rect: [...corner(x1, y1), ...corner(x2, y2)],
    })),
  );
}

async function writtenItems(page: PDFPageProxy): Promise<TextItem[]> {
  const { items, styles } = await page.getTextContent();
  const written = items.flatMap((item) => ('str' in item ? [{ ...item, str: withoutMixedUp(item.str) }] : []));
  const hasBitmapFont = Object.values(styles).some(({ ascent }) => Number.isNaN(ascent));
  const isWrong =
    hasBitmapFont || written.some(({ str, dir }) => dir === 'rtl' || isUnsure.test(str) || spacedOut.test(str));
  return isWrong ? drawnText(page) : written;
}

/** Signs that no text has, and accents and marks that stand apart from their letters. */
const isUnsure = /^\p{M}|[\x01-\x08\x0E-\x1F\x7F-\x9F\uE000-\uF8FF´¨ˆ˜ˇ˘˙˚˝¸˛¯]|`\p{L}|\p{L}`/u;
