/*
 * Lays out small pages by hand and compares the lines that groupTextLines makes of them, in order.
 * Most pages are rows of one table, where only the text of the lines counts. The form goes through
 * addFilledIn first, since its values reach the grouping as further items behind the labels.
 * Distances decide nearly every result, so moving a number by a few units can change which rule a
 * case exercises.
 */
import { expect, it } from 'vitest';
import { addFilledIn, type FilledIn } from './pdf-filled-in';
import { groupTextLines, type TextItem } from './pdf-lines';

/**
 * Places measure up the page, so 700 stands above 680. With the default sizes "Kowal" at 50 is 25
 * wide and ends at 75, just where "ski" starts, so the two join. "Jan" at 93 starts 3 behind their
 * end, more than 0.15 of the height of 10, and gets a blank.
 */
type Placed = readonly [x: number, y: number, text: string, height?: number, width?: number];

/** Text items in the order of the file; a letter is half as wide as it is high unless a width is given. */
const items = (placed: readonly Placed[]): TextItem[] =>
  placed.map(([x, y, str, height = 10, width = str.length * height * 0.5]) => ({
    str,
    width,
    height,
    transform: [height, 0, 0, height, x, y],
  }));

/**
 * Its 54 letters reach from 50 to 320, across the columns that start at 50 and 200.
 */
const long = 'a line as wide as the page, without a gap in it at all';

// Some places sit close to a limit. The second "Jan" in bold is 0.5 aside and 1 above, within the
// 1 and 2 allowed for a height of 10, so it is dropped; the one at 150 stays. "Petra Field" ends
// 11 before the date: enough for a stroke only because a text with a blank inside lowers the limit
// from 20 to 10. "Petra", "was" and "away." have gaps of 35 each, and equal gaps make no cells.
it.each<[string, readonly Placed[], readonly string[]]>([
  ['nothing', [], []],
  [
    'lines from the top, whatever the order in the file',
    [
      [50, 20, 'footer'],
      [50, 700, 'one'],
      [50, 680, 'two'],
    ],
    ['one', 'two', 'footer'],
  ],
  [
    'one word in pieces, and two words',
    [
      [50, 700, 'Kowal'],
      [75, 700, 'ski'],
      [93, 700, 'Jan'],
    ],
    ['Kowalski Jan'],
  ],
  [
    'what is written twice to look bold',
    [
      [50, 700, 'Jan'],
      [68, 700, 'Kowalski'],
      [50.5, 701, 'Jan'],
      [68.5, 701, 'Kowalski'],
      [150, 700, 'Jan'],
    ],
    ['Jan Kowalski | Jan'],
  ],
  [
    'marks of footnotes and lowered figures in their line',
    [
      [50, 700, 'money'],
      [75, 704, '1', 6],
      [80, 700, 'and H'],
      [105, 697, '2', 6],
      [108, 700, 'O'],
    ],
    ['money1 and H2O'],
  ],
  [
    'the number of a footnote or a sentence apart from a name',
    [
      [50, 704, '1', 6],
      [53, 700, 'Kowalski'],
      [50, 684, '(2) '],
      [70, 688, '1', 6],
      [73, 684, 'Kowalski'],
    ],
    ['1 Kowalski', '(2) 1 Kowalski'],
  ],
  [
    'a word that the file writes later, in bold',
    [
      [50, 720, long],
      [50, 700, 'Signed by'],
      [50, 680, long],
      [100, 700, 'Jan Kowalski'],
    ],
    [long, 'Signed by Jan Kowalski', long],
  ],
  [
    'columns one after the other, below a line across both',
    [
      [50, 720, long],
      [50, 700, 'left one'],
      [50, 688, 'left two'],
      [50, 676, 'left three'],
      [200, 705, 'right one'],
      [200, 693, 'right two'],
      [50, 600, 'below'],
    ],
    [long, 'left one', 'left two', 'left three', 'right one', 'right two', 'below'],
  ],
  [
    'columns between which the file writes the page header',
    [
      ...['left one', 'left two', 'left three'].map((text, row): Placed => [50, 700 - 12 * row, text]),
      [50, 780, long],
      ...['right one', 'right two', 'right three'].map((text, row): Placed => [200, 700 - 12 * row, text]),
    ],
    ['left one', 'left two', 'left three', long, 'right one', 'right two', 'right three'],
  ],
  [
    'rows and cells of a table',
    [
      [50, 700, 'Name'],
      [200, 700, 'Jan'],
      [50, 680, 'Address'],
      [200, 680, '5 Long Street'],
      [200, 668, 'Warsaw'],
      [350, 680, 'moved'],
    ],
    ['Name | Jan', 'Address | 5 Long Street', 'Warsaw', 'moved'],
  ],
  [
    'cells that are full, but no line whose words are only spread',
    [
      [50, 700, 'Petra Field'],
      [116, 700, '01.11.1974'],
      [200, 700, 'Leeds'],
      [50, 650, 'Petra'],
      [90, 650, 'Field'],
      [150, 650, 'May'],
      [50, 600, 'Petra'],
      [110, 600, 'was'],
      [160, 600, 'away.'],
    ],
    ['Petra Field | 01.11.1974 | Leeds', 'Petra Field | May', 'Petra was away.'],
  ],
  [
    'Hebrew from the right, with numbers and Latin words from the left',
    [
      [50, 700, 'Ltd', 10],
      [30, 700, 'Acme', 10, 18],
      [70, 700, 'חברת'],
      [100, 700, '12'],
      [115, 700, 'רחוב'],
    ],
    ['רחוב 12 חברת Acme Ltd'],
  ],
  [
    'signs around numbers in a Hebrew line',
    [
      [50, 700, '.(12)'],
      [80, 700, 'דירה'],
      [105, 700, '3.5'],
      [120, 700, ' :'],
      [130, 700, 'תאריך'],
    ],
    ['תאריך: 3.5 דירה (12).'],
  ],
  [
    'a Hebrew name in an English line',
    [
      [50, 700, 'Mr'],
      [63, 700, 'כהן'],
      [81, 700, 'דוד'],
      [100, 700, 'wrote'],
      [50, 680, long],
    ],
    ['Mr דוד כהן wrote', long],
  ],
  [
    'Arabic letters in their plain form',
    [
      [65, 700, '\uFEE3', 10, 5],
      [60, 700, '\uFEA4', 10, 5],
      [55, 700, '\uFEE4', 10, 5],
      [50, 700, '\uFEAA', 10, 5],
    ],
    ['محمد'],
  ],
  ['Chinese radicals as the letters they stand for', [[50, 700, '王⼩明']], ['王小明']],
])('reads %s', (_, placed, lines) => {
  expect(groupTextLines(items(placed)).map(({ text }) => text)).toEqual(lines);
});

it('reads the fields of a form below their labels, row by row', () => {
  const labels = items([
    [50, 722, 'Name', 8],
    [300, 722, 'Insurance no.', 8],
    [50, 672, 'Treated person', 8],
    [300, 672, 'Born', 8],
  ]);
  // A field at 700 reaches up to 718, below its label at 722, so addFilledIn finds no label beside
  // it. The value is then set 10 high at 708, between the two rows of labels.
  const field = (x: number, y: number, text: string): FilledIn => ({ text, rect: [x, y, x + 200, y + 18] });
  const fields = [
    field(50, 700, 'Jan Kowalski'),
    field(300, 700, '4471 020380'),
    field(50, 650, 'Ola Kowalska'),
    field(300, 650, '7 May 2017'),
  ];
  expect(groupTextLines(addFilledIn(labels, fields)).map(({ text }) => text)).toEqual([
    'Name | Insurance no.',
    'Jan Kowalski | 4471 020380',
    'Treated person | Born',
    'Ola Kowalska | 7 May 2017',
  ]);
});

it('keeps texts apart that run up the page side by side', () => {
  // The turned matrix keeps the place but points the letters upwards. "Jan" now ends at 60, where
  // "Ann" starts, so without the check for upended text they would read "JanAnn".
  const labels = items([
    [50, 700, 'Jan'],
    [60, 700, 'Ann'],
  ]).map((item) => ({ ...item, width: 10, transform: [0, 10, -10, 0, ...item.transform.slice(4)] }));
  expect(groupTextLines(labels).map(({ text }) => text)).toEqual(['Jan Ann']);
});

it('tells large lines', () => {
  // The middle one of the five heights is 10, so the limit is 13: a line of 13.1 is above it, one
  // of exactly 13 is not.
  const lines = groupTextLines(
    items([
      [50, 700, 'Title', 13.1],
      [50, 680, 'Subtitle', 13],
      [50, 660, 'text'],
      [50, 640, 'text'],
      [50, 620, 'text'],
    ]),
  );
  expect(lines.map(({ large }) => large)).toEqual([true, false, false, false, false]);
});

it('reads a crowded page in time', () => {
  // Neighbours in the file alternate between two heights 200 apart, so each item begins a run of
  // its own and none counts as the shadow of the one before. The 100,000 runs must still end up in
  // two rows.
  const crowd = Array.from({ length: 100_000 }, (_, index): Placed => [index % 500, index % 2 ? 700 : 500, 'x']);
  expect(groupTextLines(items(crowd))).toHaveLength(2);
});
