import { left, right, type TextItem } from './pdf-lines';

/** Accents that stand by themselves, and what puts them on a letter. */
const combining: Readonly<Record<string, string>> = {
  '`': '\u0300',
  '´': '\u0301',
  ˆ: '\u0302',
  '˜': '\u0303',
  '¯': '\u0304',
  '˘': '\u0306',
  '˙': '\u0307',
  '¨': '\u0308',
  '˚': '\u030A',
  '˝': '\u030B',
  ˇ: '\u030C',
  '¸': '\u0327',
  '˛': '\u0328',
};
const accent = `[${Object.keys(combining).join('')}]`;
const accentAtEnd = new RegExp(`${accent}$`);
const accentAtStart = new RegExp(`^${accent}`);
const withDot: Readonly<Record<string, string>> = { ı: 'i', ȷ: 'j' };

/**
 * Some programs, TeX above all, write a letter and its accent one after the other into the same place: "J¨" and "org".
 * Puts the two together, as the page shows them. An accent beside a letter, as in "it´s", stays by itself.
 */
export function joinAccents(items: readonly TextItem[]): TextItem[] {
  const joined: TextItem[] = [];
  for (const item of items) {
    const previous = joined.at(-1);
    if (previous && overlap(previous, item)) {
      const [before, after] = [previous.str, item.str];
      if (accentAtEnd.test(before) && /^\p{L}/u.test(after)) {
        const [letter = ''] = after;
        const whole = (withDot[letter] ?? letter) + combining[before.at(-1)!];
        const width = Math.max(0, left(item) - left(previous));
        joined.pop();
        const rest = before.slice(0, -1).replace(before.endsWith('˛') ? / $/ : '', '');
        if (rest) joined.push({ ...previous, str: rest, width });
        joined.push({ ...item, str: (whole + after.slice(letter.length)).normalize('NFC') });
        continue;
      }
      if (accentAtStart.test(after) && /\p{L}$/u.test(before)) {
        joined.pop();
        joined.push({ ...previous, str: (before + combining[after[0]!]).normalize('NFC') });
        const x = right(previous);
        const transform = item.transform.with(4, x);
        if (after.length > 1) joined.push({ ...item, str: after.slice(1), transform, width: right(item) - x });
        continue;
      }
    }
    joined.push(item);
  }
  return joined;
}

/** Whether an item begins in the place of the last letter of the one before. */
function overlap(previous: TextItem, item: TextItem): boolean {
  const size = Math.max(previous.height, item.height);
  const back = right(previous) - left(item);
  return back > 0.1 * size && back < size && Math.abs(item.transform[5]! - previous.transform[5]!) < 0.6 * size;
}
