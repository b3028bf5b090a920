import { type DrawnSign, distance } from './pdf-drawn-signs';
import { joinMarks } from './pdf-marks';

/** Accents that stand by themselves, and what puts them on a letter. */
const combining: Readonly<Record<string, string>> = {
  '`': '\u0300',
  '‘': '\u0300',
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
const withDot: Readonly<Record<string, string>> = { ı: 'i', ȷ: 'j' };
/** The stroke of these has the place that other fonts give to the blank. */
const withStroke: Readonly<Record<string, string>> = { l: 'ł', L: 'Ł' };

/**
 * Many programs draw a letter and its accent one after the other into the same place. Puts the two together, as the page
 * shows them. An accent beside a letter, as in "it´s", stays by itself.
 */
export function joinAccents(signs: readonly DrawnSign[]): DrawnSign[] {
  const joined: DrawnSign[] = [];
  for (const sign of joinMarks(signs)) {
    let last = sign;
    for (let previous = joined.at(-1); previous; previous = joined.at(-1)) {
      const both = together(previous, last) ?? together(last, previous);
      if (!both) break;
      joined.pop();
      last = both;
    }
    joined.push(last);
  }
  return joined;
}

function together(accent: DrawnSign, letter: DrawnSign): DrawnSign | undefined {
  const mark = combining[accent.text];
  let text: string | undefined;
  if (accent.text === ' ') text = withStroke[letter.text];
  else if (mark && /^\p{L}+\p{M}*$/u.test(letter.text)) text = (withDot[letter.text] ?? letter.text) + mark;
  return text && sharePlace(accent, letter) ? { ...letter, text: text.normalize('NFC') } : undefined;
}

/** Whether the middle of an accent lies over or under a letter. In italics it leans to the right. */
function sharePlace(accent: DrawnSign, letter: DrawnSign): boolean {
  const [right, up] = distance(letter, accent);
  const middle = right + accent.width / 2;
  return middle > 0 && middle < 1.1 * letter.width && Math.abs(up) < letter.height;
}
