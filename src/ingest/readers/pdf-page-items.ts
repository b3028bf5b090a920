import type { PDFPageProxy } from 'pdfjs-dist';
import type { TextContent } from 'pdfjs-dist/types/src/display/api';
import { withoutReaderSigns } from '../../shared/narration-tags';
import { loadPdfTextLibrary } from './pdf-document';
import { fontOf } from './pdf-drawn-signs';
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
    hasBitmapFont ||
    written.some(({ str, dir }) => dir === 'rtl' || isUnsure.test(str) || spacedOut.test(str)) ||
    (await hasLigaturesAsBlanks(page, styles));
  return isWrong ? drawnText(page) : written;
}

/** Signs that no text has, and accents and marks that stand apart from their letters. */
const isUnsure = /^\p{M}|[\x01-\x08\x0E-\x1F\x7F-\x9F\uE000-\uF8FF´¨ˆ˜ˇ˘˙˚˝¸˛¯]|`\p{L}|\p{L}`/u;

/** TeX's own fonts are so high. */
const texAscent = 0.694;
/** Their codes for "ff", "fi" and "fl" mean a blank elsewhere. */
const texLigatures = [11, 12, 13];

/** Whether the PDF library takes ligatures for blanks, since the file doesn't name them. It tells of a font only once drawn. */
async function hasLigaturesAsBlanks(page: PDFPageProxy, styles: TextContent['styles']): Promise<boolean> {
  const names = Object.keys(styles).filter((name) => styles[name]!.ascent === texAscent);
  if (!names.every((name) => page.commonObjs.has(name))) await page.getOperatorList();
  const fonts = await Promise.all(names.map((name) => fontOf(page, name)));
  return fonts.some(({ widths, toUnicode }) => texLigatures.some((code) => widths?.[code] && !toUnicode?._map?.[code]));
}
