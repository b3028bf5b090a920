import type { PDFPageProxy } from 'pdfjs-dist';
import { joinAccents } from './pdf-accents';
import { type DrawnSign, distance, drawnSigns } from './pdf-drawn-signs';
import { withoutMixedUp } from './pdf-letters';
import type { TextItem } from './pdf-lines';
import { rightToLeft } from './pdf-marks';
import { nameLetters } from './pdf-unnamed-letters';

/** A sign with how far it stands from the one before it, measured in its height. */
interface Step {
  readonly sign: DrawnSign;
  readonly gap: number;
  readonly hasBlank: boolean;
}

/** What the PDF library gives as one sign, though it is a ligature or another form of a letter. */
const otherForms = /[\u00A0\u00B5\u2126\uFB00-\uFB06]/g;

/** Letters that stand alone one after the other: the words are spaced out. An alphabet mixes large and small ones. */
export const spacedOut = /(?<!\p{L})(?:(?:\p{Lu} ){4}|(?:\p{Ll} ){4})/u;

/**
 * The text of a page by its drawn signs: slower to have than what the PDF library makes of them, and right where that
 * errs. Letters that run from right to left are items of their own, since a page draws them in any order.
 */
export async function drawnText(page: PDFPageProxy): Promise<TextItem[]> {
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = page.view;
  const isShown = ({ transform: [, , , , x, y], width }: DrawnSign) => x + width >= x1 && x <= x2 && y >= y1 && y <= y2;
  const signs = nameLetters((await drawnSigns(page)).filter(isShown));

  const pieces: Step[][] = [];
  let previous: DrawnSign | undefined;
  let hasBlank = false;
  for (const joined of joinAccents(signs)) {
    const text = joined.text.replace(otherForms, (form) => form.normalize('NFKC'));
    const sign = { ...joined, text };
    if (!text.trim()) {
      if (previous && rightToLeft.test(previous.text)) pieces.push([{ sign, gap: 0, hasBlank }]);
      hasBlank ||= text !== '';
      continue;
    }
    const [right, up] = previous ? distance(previous, sign) : [0, 0];
    const gap = (right - (previous?.width ?? 0)) / sign.height;
    const isTurned = rightToLeft.test(text) || rightToLeft.test(previous?.text ?? '');
    const isLevel = Math.abs(up) < (previous?.height === sign.height ? 0.25 : 0.05) * sign.height;
    const goesOn = previous && !isTurned && isLevel && gap > -0.2 && gap < 0.6;
    if (goesOn) pieces.at(-1)!.push({ sign, gap, hasBlank });
    else pieces.push([{ sign, gap: 0, hasBlank }]);
    previous = sign;
    hasBlank = false;
  }
  const isSpacedOut = pieces.some((piece) => spacedOut.test(textOf(piece)));
  return pieces.map((piece) => itemOf(piece, isSpacedOut));
}

const isApart = ({ gap, hasBlank }: Step): boolean => gap > 0.1 || (hasBlank && gap > 0.03);
const isFarApart = ({ gap, hasBlank }: Step): boolean => gap > 0.3 || hasBlank;
const textOf = (steps: readonly Step[], isBlankBefore = isApart): string =>
  steps.map((step, at) => (at && isBlankBefore(step) ? ' ' : '') + step.sign.text).join('');

/** Where words are spaced out, a short one such as "t h e" is told by standing among them. */
function itemOf(steps: readonly Step[], amongSpacedOut: boolean): TextItem {
  const text = textOf(steps);
  const isSpacedOut = amongSpacedOut && (spacedOut.test(text) || /^\P{L}*(?:\p{L} )+\p{L}\P{L}*$/u.test(text));
  const [first, last] = [steps[0]!.sign, steps.at(-1)!.sign];
  return {
    str: withoutMixedUp(isSpacedOut ? textOf(steps, isFarApart) : text),
    width: distance(first, last)[0] + last.width,
    height: first.height,
    transform: first.transform,
  };
}
