import { left, right, type TextRun } from './pdf-lines';

/** Pages with more runs, such as maps and plans, are not searched for columns. */
const maxRuns = 1000;

/** How far above and below two runs a band must be free. A page header may stand over it. */
const linesAround = 4;

interface Box {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly top: number;
}

/** The first and the last run of a part. */
interface Part {
  start: number;
  end: number;
}

/**
 * The parts of a page that stand in columns, each in the file's own order, which keeps columns and table cells whole.
 * Two runs side by side belong to columns when the file writes others between them and those near by leave a band free. Without such a band they are pieces of one line, such as a name that was set in bold later on.
 */
export function columnsOf(runs: readonly TextRun[]): TextRun[][] {
  if (runs.length > maxRuns) return [];
  const boxes = runs.map(boxOf);
  const parts: Part[] = [];
  let lowest = Number.POSITIVE_INFINITY;
  for (let end = 2; end < boxes.length; end++) {
    lowest = Math.min(lowest, boxes[end - 2]!.bottom);
    if (boxes[end]!.top <= lowest) continue; // it stands below all that came before
    let start = boxes.findIndex((_, index) => index > end - 2 || standInColumns(boxes, index, end));
    if (start > end - 2) continue;
    while (parts.length && parts.at(-1)!.end >= start) start = Math.min(start, parts.pop()!.start);
    parts.push({ start, end });
  }
  return parts.map((part, index) => {
    const [first, last] = [(parts[index - 1]?.end ?? -1) + 1, (parts[index + 1]?.start ?? runs.length) - 1];
    const { start, end } = withNeighbours(boxes, part, first, last);
    part.end = end;
    return runs.slice(start, end + 1);
  });
}

/** Adds what comes right before and after a part in the file and stands beside it, such as the first line of a column. */
function withNeighbours(boxes: readonly Box[], { start, end }: Part, first: number, last: number): Part {
  const part = boxes.slice(start, end + 1);
  const top = Math.max(...part.map((box) => box.top));
  const bottom = Math.min(...part.map((box) => box.bottom));
  const isBeside = (box: Box) => box.top <= top && box.bottom >= bottom;
  while (start > first && isBeside(boxes[start - 1]!)) start--;
  while (end < last && isBeside(boxes[end + 1]!)) end++;
  return { start, end };
}

function boxOf({ items, y, height }: TextRun): Box {
  const visible = items.filter(({ str }) => str.trim());
  return {
    left: visible.reduce((least, item) => Math.min(least, left(item)), Number.POSITIVE_INFINITY),
    right: visible.reduce((most, item) => Math.max(most, right(item)), Number.NEGATIVE_INFINITY),
    bottom: y,
    top: y + height,
  };
}

function standInColumns(boxes: readonly Box[], start: number, end: number): boolean {
  const [a, b] = [boxes[start]!, boxes[end]!];
  const height = Math.min(a.top - a.bottom, b.top - b.bottom);
  if (Math.min(a.top, b.top) - Math.max(a.bottom, b.bottom) < 0.2 * height) return false;
  const [from, to] = a.right < b.left ? [a.right, b.left] : [b.right, a.left];
  const band = 0.4 * height;
  if (to - from < band) return false;
  let free = from;
  const isNear = (box: Box) => box.bottom < a.top + linesAround * height && box.top > a.bottom - linesAround * height;
  const between = boxes.slice(start + 1, end).filter(isNear);
  for (const box of between.sort((one, other) => one.left - other.left)) {
    if (Math.min(box.left, to) - free >= band) return true;
    free = Math.max(free, box.right);
  }
  return to - free >= band;
}
