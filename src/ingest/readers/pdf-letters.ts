import type { PDFPageProxy } from 'pdfjs-dist';
import { loadPdfTextLibrary } from './pdf-document';
import type { TextItem } from './pdf-lines';

const rightToLeftLetter = /[\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC]/;
const inRightToLeft = (text: string): string[] => [...text].filter((letter) => rightToLeftLetter.test(letter));

/** "fi", "fl", "ti" and the like, and what follows a lam, with the bytes that Ghostscript 10.0 mixes up in them. */
const mixedUp = /[昀椀氀琀樀]{2,3}|[\u4422\u4423\u4425\u4427]/g;

export const withoutMixedUp = (text: string): string =>
  text.replace(mixedUp, (letters) =>
    letters.replace(/./g, (letter) => {
      const code = letter.charCodeAt(0);
      return String.fromCharCode(letters.length > 1 ? code >> 8 : 0x0600 + (code & 0xff));
    }),
  );

/**
 * Arabic fonts draw some pairs of letters as one sign, and the PDF library, which turns the text of a line around, turns
 * such a pair around in itself: "األول" for "الأول". Puts the pairs right, by the signs that the page is drawn with.
 */
export async function withPairsInOrder<Item extends Pick<TextItem, 'str'>>(
  page: Pick<PDFPageProxy, 'getOperatorList'>,
  items: readonly Item[],
): Promise<Item[]> {
  const signs = (await drawnSigns(page)).map(inRightToLeft).filter((letters) => letters.length > 0);
  const drawn = signs.flat().join('');
  const pairs = new Set<number>();
  let place = 0;
  for (const letters of signs) {
    if (letters.length === 2) pairs.add(place);
    place += letters.length;
  }

  let from = 0;
  return items.map((item) => {
    const letters = [...item.str];
    const places = letters.flatMap((letter, index) => (rightToLeftLetter.test(letter) ? [index] : [])).reverse();
    const start = places.length ? drawn.indexOf(places.map((index) => letters[index]).join(''), from) : -1;
    if (start < 0) return item;
    from = start + places.length;
    for (const [at, index] of places.entries()) {
      const next = places[at + 1];
      if (next === undefined || !pairs.has(start + at)) continue;
      [letters[index], letters[next]] = [letters[next]!, letters[index]!];
    }
    return { ...item, str: letters.join('') };
  });
}

/** The text of each sign on a page, in the order in which they are drawn. */
async function drawnSigns(page: Pick<PDFPageProxy, 'getOperatorList'>): Promise<string[]> {
  const { OPS } = await loadPdfTextLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  return fnArray.flatMap((code, at) => (code === OPS.showText ? textOfSigns(argsArray[at][0]) : []));
}

/** The text of each sign in what is drawn at once. Between the signs stand the distances that differ from the usual. */
export const textOfSigns = (drawn: readonly ({ readonly unicode: string } | number | null)[]): string[] =>
  drawn.flatMap((sign) => (typeof sign === 'object' && sign ? withoutMixedUp(sign.unicode) : []));
