import { left, right, type TextItem } from './pdf-lines';

const rightToLeftLetters = /[\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC]/g;
const otherLetters = /(?![\u0590-\u08FF\uFB1D-\uFDFF\uFE70-\uFEFC])\p{L}/gu;

/** Shapes of letters that stand for the letters themselves: Arabic ones by their place in a word, Chinese radicals. */
const shapes = /[\u2F00-\u2FD5\uFB1D-\uFDFF\uFE70-\uFEFC]+/g;

/** The text of a line from its items, in whatever order these come. A line of mixed scripts runs as its page does. */
export function lineText(items: readonly TextItem[], pageIsRightToLeft: boolean): string {
  let ordered = items.toSorted((a, b) => left(a) - left(b));
  const line = ordered.map(({ str }) => str).join('');
  const isTurned = line.search(rightToLeftLetters) >= 0;
  if (isTurned) {
    const rightToLeft = pageIsRightToLeft || isRightToLeft(line);
    if (rightToLeft) ordered = ordered.flatMap(withoutEdges);
    turnAround(ordered, rightToLeft);
  }
  return joinTextItems(ordered, !isTurned)
    .trim()
    .replace(shapes, (letters) => letters.normalize('NFKC'));
}

const count = (text: string, pattern: RegExp): number => text.match(pattern)?.length ?? 0;

/** Whether most letters of a text run from right to left. */
export const isRightToLeft = (text: string): boolean => count(text, rightToLeftLetters) > count(text, otherLetters);

const edgeSigns = '[\\s.,:;!?()[\\]{}«»،؛؟]*';
const edges = new RegExp(`^(${edgeSigns})(.*?)(${edgeSigns})$`, 'su');

/** What stands around a number or a Latin word belongs to the line, and runs in its direction: each sign becomes an item. */
function withoutEdges(item: TextItem): TextItem[] {
  if (item.str.search(rightToLeftLetters) >= 0) return [item];
  const [, before = '', word = '', after = ''] = item.str.match(edges) ?? [];
  const width = item.width / item.str.length;
  let x = left(item);
  return [...before, word, ...after].filter(Boolean).map((str) => {
    const [a = 0, b = 0, c = 0, d = 0, , y = 0] = item.transform;
    const part = { ...item, str, width: width * str.length, transform: [a, b, c, d, x, y] };
    x += part.width;
    return part;
  });
}

const mirrored: Readonly<Record<string, string>> = {
  '(': ')',
  ')': '(',
  '[': ']',
  ']': '[',
  '{': '}',
  '}': '{',
  '«': '»',
  '»': '«',
};

/** Turns items that stand from left to right into reading order: words against the line's direction keep their own. */
function turnAround(items: TextItem[], rightToLeft: boolean): void {
  if (rightToLeft) items.reverse();
  const direction = ({ str }: TextItem) => {
    if (str.search(rightToLeftLetters) >= 0) return 'right-to-left';
    return /[\p{L}\p{N}]/u.test(str) ? 'left-to-right' : 'either';
  };
  const against = rightToLeft ? 'left-to-right' : 'right-to-left';
  const directions = items.map(direction);
  for (let start = 0; start < items.length; start++) {
    if (directions[start] !== against) {
      const item = items[start]!;
      if (rightToLeft) items[start] = { ...item, str: mirrored[item.str] ?? item.str };
      continue;
    }
    let end = start;
    for (let next = start; directions[next] === against || directions[next] === 'either'; next++) {
      if (directions[next] === against) end = next;
    }
    items.splice(start, end - start + 1, ...items.slice(start, end + 1).reverse());
    start = end;
  }
}

/** A gap that is so many times as wide as the letters are high parts the cells of a table. */
const cellGap = 2;
/** In a row of a table a narrower one does too, since a cell may be full. */
const narrowCellGap = 1;

/** Joins items in reading order: with a blank wherever one does not directly go on behind the other, and a stroke between cells. */
function joinTextItems(items: readonly TextItem[], hasCells: boolean): string {
  const visible = items.filter(({ str }) => str.trim());
  const isRow =
    hasCells && !isSpread(visible) && visible.some((item, at) => at > 0 && isApartBy(cellGap, visible[at - 1]!, item));
  let text = '';
  let previous: TextItem | undefined;
  let hasBlank = false;
  for (const item of items) {
    if (!item.str.trim()) {
      hasBlank ||= item.str !== '';
      continue;
    }
    if (previous) {
      const isApart = hasBlank || !continues(previous, item) || isFootnoteNumber(text, previous, item);
      if (isRow && startsCell(previous, item)) text = `${text.trimEnd()} | `;
      else if (isApart && !/\s$/.test(text) && !/^\s/.test(item.str)) text += ' ';
    }
    text += item.str;
    previous = item;
    hasBlank = false;
  }
  return text;
}

/** A justified line of few words has wide gaps, but they are all the same; those of a table's row differ. */
function isSpread(items: readonly TextItem[]): boolean {
  const gaps = items.slice(1).map((item, at) => gapBetween(items[at]!, item));
  return gaps.length > 1 && gaps.every((gap) => Math.abs(gap - gaps[0]!) < 0.05 * items[0]!.height);
}

/** The number of a footnote or a sentence stands right in front of its first word, which may be a name. */
const isFootnoteNumber = (text: string, previous: TextItem, item: TextItem): boolean =>
  /(?:^|\s)\d+$/.test(text) && previous.height < 0.9 * item.height;

function continues(previous: TextItem, item: TextItem): boolean {
  if (isUpended(item)) return false;
  const size = sizeOf(previous, item);
  const gap = gapBetween(previous, item);
  return previous.width > 0 && gap > -0.5 * Math.max(size, previous.height) && gap < 0.15 * size;
}

/** Two texts that run up or down the page, side by side, are two lines. */
const isUpended = ({ transform: [a = 0, b = 0] }: TextItem): boolean => Math.abs(b) > Math.abs(a);

const isApartBy = (letters: number, previous: TextItem, item: TextItem): boolean =>
  gapBetween(previous, item) > letters * sizeOf(previous, item);

/** Some files write each word by itself: in these a narrow gap may only spread out a line. */
function startsCell(previous: TextItem, item: TextItem): boolean {
  const hasPhrases = /\S \S/.test(`${previous.str}\n${item.str}`);
  return isApartBy(hasPhrases ? narrowCellGap : cellGap, previous, item) && !/:\s*$/.test(previous.str);
}

const sizeOf = (previous: TextItem, { height, transform: [, , c = 0, d = 0] }: TextItem): number =>
  height || previous.height || Math.hypot(c, d);

const gapBetween = (previous: TextItem, item: TextItem): number =>
  left(item) < left(previous) ? left(previous) - right(item) : left(item) - right(previous);
