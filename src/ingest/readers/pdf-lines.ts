import { columnsOf } from './pdf-columns';
import { isRightToLeft, lineText } from './pdf-line-text';

/** A piece of text as the PDF library gives it. Its place is in the transform: [4] to the right, [5] up. */
export interface TextItem {
  readonly str: string;
  readonly width: number;
  readonly height: number;
  readonly transform: readonly number[];
}

/** What the file writes at one height without leaving it, small raised and lowered figures included. */
export interface TextRun {
  readonly items: TextItem[];
  y: number;
  height: number;
}

export interface TextLine {
  readonly text: string;
  /** Whether it is set much larger than most of the page. */
  readonly large: boolean;
}

export const left = (item: TextItem): number => item.transform[4]!;
export const right = (item: TextItem): number => left(item) + item.width;

/** The lines of a page in reading order: from the top, and column after column where there are columns. */
export function groupTextLines(items: readonly TextItem[]): TextLine[] {
  const heights = items.map(({ height }) => height).filter((height) => height > 0);
  const median = heights.sort((a, b) => a - b)[heights.length >> 1] ?? 12;
  const runs = runsOf(withoutShadows(items));
  const columns = columnsOf(runs);

  const inColumns = new Set(columns.flat());
  const rows = new Map<number, TextRun[]>();
  for (const run of runs) {
    if (inColumns.has(run)) continue;
    const height = Math.round(run.y / 2);
    if (!rows.get(height)?.push(run)) rows.set(height, [run]);
  }
  const parts = [
    ...[...rows.values()].map((row) => ({ top: row[0]!.y, lines: [row.flatMap((run) => run.items)] })),
    ...columns.map((part) => ({ top: Math.max(...part.map(({ y }) => y)), lines: part.map((run) => run.items) })),
  ];
  const pageIsRightToLeft = isRightToLeft(items.map(({ str }) => str).join(''));
  return parts
    .sort((a, b) => b.top - a.top)
    .flatMap(({ lines }) => lines)
    .map((line) => ({
      text: lineText(line, pageIsRightToLeft),
      large: line.some(({ height }) => height > 1.3 * median),
    }));
}

/** Some programs write a text twice, a hair apart, so that it looks bold or casts a shadow. */
function withoutShadows(items: readonly TextItem[]): TextItem[] {
  const latest = new Map<string, TextItem>();
  return items.filter((item) => {
    const twin = latest.get(item.str);
    latest.set(item.str, item);
    if (!twin || !item.str.trim()) return true;
    const [aside, above] = [left(item) - left(twin), item.transform[5]! - twin.transform[5]!].map(Math.abs);
    return aside! > 0.1 * item.height || above! > 0.2 * item.height;
  });
}

function runsOf(items: readonly TextItem[]): TextRun[] {
  const runs: TextRun[] = [];
  let previous: TextItem | undefined;
  for (const item of items) {
    const run = runs.at(-1);
    const y = item.transform[5]!;
    if (run && previous && (Math.abs(y - run.y) <= 1 || isRaised(previous, item))) {
      run.items.push(item);
      if (item.height > run.height) Object.assign(run, { y, height: item.height });
    } else if (item.str.trim()) {
      runs.push({ items: [item], y, height: item.height });
    } else {
      continue;
    }
    previous = item;
  }
  return runs;
}

/** Whether an item goes on right behind another, a little higher or lower, as the mark of a footnote does. */
function isRaised(previous: TextItem, item: TextItem): boolean {
  const size = Math.max(previous.height, item.height);
  const gap = left(item) - right(previous);
  return Math.abs(item.transform[5]! - previous.transform[5]!) < 0.6 * size && Math.abs(gap) < 0.3 * size;
}
