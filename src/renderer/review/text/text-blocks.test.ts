/*
 * Checks that cutting a text into blocks loses nothing, and that ranges reach the right blocks.
 */
import { expect, it } from 'vitest';
import { dealToBlocks, splitIntoBlocks, withoutOverlaps } from './text-blocks';

const split = (text: string, start = 0, end = text.length) => splitIntoBlocks(text, { start, end });

// The leading `x` puts each emoji at an odd offset, so a cut at 6000 would split a pair and has to
// move back to 5999.
it.each([
  ['short lines', 'A line of text.\r\n'.repeat(1000)],
  ['one endless line of words', 'word '.repeat(10_000)],
  ['one endless line of emoji', `x${'😀'.repeat(10_000)}`],
  ['many empty lines', '\n'.repeat(5000)],
])('cuts %s into blocks that hold the whole text and no half characters', (_, text) => {
  const blocks = split(text);
  expect(blocks.map((block) => block.text).join('')).toBe(text);
  expect(blocks.length).toBeGreaterThan(2);
  expect(blocks.every((block) => !/^[\uDC00-\uDFFF]/.test(block.text) && block.text.length <= 6000)).toBe(true);
});

it('draws a range in every block that it reaches into, and of two that overlap the first', () => {
  const text = 'A line of text.\n'.repeat(300);
  // Lines of 16 characters give blocks ending at 1520, 3024, 4528 and 4800, so the range from 20
  // to 3050 reaches three.
  const blocks = split(text, 16);
  const ranges = [
    { start: 3000, end: 3100 },
    { start: 20, end: 3050 },
    { start: 3100, end: 3110 },
    { start: 0, end: 9 },
  ];
  const drawn = withoutOverlaps(ranges, { start: 16, end: text.length });
  expect(drawn).toEqual([ranges[1], ranges[2]]);
  expect(dealToBlocks(blocks, drawn).map((own) => own.map(({ start }) => start))).toEqual([[20], [20], [20, 3100], []]);
});
