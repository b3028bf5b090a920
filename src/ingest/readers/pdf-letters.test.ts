import type { PDFPageProxy } from 'pdfjs-dist';
import { expect, it } from 'vitest';
import { loadPdfTextLibrary } from './pdf-document';
import { withoutMixedUp, withPairsInOrder } from './pdf-letters';

/** A page that is drawn with these signs, from left to right. */
async function pageOf(...signs: string[]): Promise<Pick<PDFPageProxy, 'getOperatorList'>> {
  const { OPS } = await loadPdfTextLibrary();
  const shown = signs.map((unicode) => ({ unicode }));
  return { getOperatorList: async () => ({ fnArray: [OPS.showText], argsArray: [[shown]], lastChunk: true }) as never };
}

it.each([
  ['ل و لأ ا', 'األول', 'الأول'],
  ['1 ء لا ع', 'عالء 1', 'علاء 1'],
  ['د ل ا و', 'والد', 'والد'],
])('writes the letters of %s in the order of the page', async (signs, str, expected) => {
  const items = [{ str: 'Ann 12' }, { str }];
  expect(await withPairsInOrder(await pageOf(...signs.split(' ')), items)).toEqual([items[0], { str: expected }]);
});

it.each([
  ['Gri昀昀椀n, 昀氀at 4', 'Griffin, flat 4'],
  ['ل䐧', 'لا'],
  ['山田昀さん', '山田昀さん'],
])('repairs %s', (text, expected) => {
  expect(withoutMixedUp(text)).toBe(expected);
});
