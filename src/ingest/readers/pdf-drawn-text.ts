import type { PDFPageProxy } from 'pdfjs-dist';
import { joinAccents } from './pdf-accents';
import { type DrawnSign, distance, drawnSigns } from './pdf-drawn-signs';
import { withoutMixedUp } from './pdf-letters';
import type { TextItem } from './pdf-lines';
import { rightToLeft } from './pdf-marks';
import { nameLetters } from './pdf-unnamed-letters';

/** What the PDF library gives as one sign, though it is a ligature or another form of a letter. */
const otherForms = /[\u00A0\u00B5\u2126\uFB00-\uFB06]/g;

/**
 * The text of a page by its drawn signs: slower to have than what the PDF library makes of them, and right where that
 * errs. Letters that run from right to left are items of their own, since a page draws them in any order.
 */
export async function drawnText(page: PDFPageProxy): Promise<TextItem[]> {
  const items: TextItem[] = [];
  let previous: DrawnSign | undefined;
  let hasBlank = false;
  for (const sign of joinAccents(nameLetters(await drawnSigns(page)))) {
    const text = withoutMixedUp(sign.text.replace(otherForms, (form) => form.normalize('NFKC')));
    if (!text.trim()) {
      if (previous && rightToLeft.test(previous.text)) items.push(itemOf(sign, ' '));
      hasBlank ||= text !== '';
      continue;
    }
    const item = items.at(-1);
    const [right, up] = previous ? distance(previous, sign) : [0, 0];
    const gap = right - (previous?.width ?? 0);
    const size = sign.height;
    const isTurned = [previous?.text ?? '', text].some((letters) => rightToLeft.test(letters));
    if (item && previous && !isTurned && Math.abs(up) < 0.25 * size && gap > -0.2 * size && gap < 0.6 * size) {
      const isApart = gap > 0.1 * size || (hasBlank && gap > 0.03 * size);
      items[items.length - 1] = {
        ...item,
        str: item.str + (isApart ? ' ' : '') + text,
        width: distance({ ...previous, transform: item.transform as DrawnSign['transform'] }, sign)[0] + sign.width,
      };
    } else {
      items.push(itemOf(sign, text));
    }
    previous = sign;
    hasBlank = false;
  }
  return items;
}

const itemOf = ({ width, height, transform }: DrawnSign, str: string): TextItem => ({ str, width, height, transform });
