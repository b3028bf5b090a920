import sharp from 'sharp';

/** In pixels. */
export interface Box {
  readonly x0: number;
  readonly y0: number;
  readonly x1: number;
  readonly y1: number;
}

/** The page is looked at in cells of so many pixels, about half as high as a line. */
const cell = 16;
/** How much lighter or darker than its neighbour a dot at the edge of a letter is. */
const edgeContrast = 40;
/** A cell with parts of letters has at least so many such dots, and stands in a row of at least so many cells. */
const edgesInCell = 6;
const shortestRow = 5;

/**
 * Where a page seems to hold text that was not read: rows of small signs, dark on light or light on dark, with none of
 * the lines over them. `share` is how much of the page's text that is, from 0 to 1.
 */
export async function findUnreadText(
  page: Buffer,
  lines: readonly Box[],
): Promise<{ readonly areas: readonly Box[]; readonly share: number }> {
  const { cells, columns, rows } = await textCells(page);
  const total = cells.reduce((sum, value) => sum + value, 0);
  for (const { x0, y0, x1, y1 } of lines) {
    const [from, to] = [Math.max(0, Math.floor(x0 / cell) - 1), Math.min(columns, Math.floor(x1 / cell) + 2)];
    const [first, last] = [Math.max(0, Math.floor(y0 / cell)), Math.min(rows - 1, y1 / cell)];
    for (let row = first; row <= last; row++) cells.fill(0, row * columns + from, row * columns + to);
  }

  const areas: { x0: number; y0: number; x1: number; y1: number }[] = [];
  let unread = 0;
  for (let row = 0; row < rows; row++) {
    for (const [x0, x1] of longRows(cells.subarray(row * columns, (row + 1) * columns))) {
      unread += x1 - x0;
      const area = { x0, y0: row, x1, y1: row + 1 };
      for (const [at, other] of [...areas.entries()].reverse()) {
        if (other.y1 < row - 2 || other.x0 > area.x1 || other.x1 < area.x0) continue;
        area.x0 = Math.min(area.x0, other.x0);
        area.y0 = Math.min(area.y0, other.y0);
        area.x1 = Math.max(area.x1, other.x1);
        areas.splice(at, 1);
      }
      areas.push(area);
    }
  }
  return {
    areas: areas.map(({ x0, y0, x1, y1 }) => ({
      x0: Math.max(0, x0 - 1) * cell,
      y0: Math.max(0, y0 - 1) * cell,
      x1: Math.min(columns, x1 + 1) * cell,
      y1: Math.min(rows, y1 + 1) * cell,
    })),
    share: total ? unread / total : 0,
  };
}

/** 1 for each cell with parts of letters. */
async function textCells(page: Buffer): Promise<{ cells: Uint8Array; columns: number; rows: number }> {
  const { width, height } = await sharp(page).metadata();
  const [columns, rows] = [Math.floor(width / cell), Math.floor(height / cell)];
  if (columns === 0 || rows === 0) return { cells: new Uint8Array(), columns: 0, rows: 0 };
  const stride = (columns * cell) / 2;
  const size = { width: stride, height: (rows * cell) / 2, fit: 'fill' } as const;
  const dots = await sharp(page).flatten({ background: 'white' }).greyscale().resize(size).raw().toBuffer();
  const edges = new Uint8Array(columns * rows);
  for (let at = 1; at < dots.length; at++) {
    if (Math.abs(dots[at]! - dots[at - 1]!) < edgeContrast || at % stride === 0) continue;
    const [x, y] = [at % stride, Math.floor(at / stride)];
    edges[Math.floor((2 * y) / cell) * columns + Math.floor((2 * x) / cell)]!++;
  }
  return { cells: edges.map((count) => (count >= edgesInCell ? 1 : 0)), columns, rows };
}

/** The stretches of a row in which no two neighbours are empty, when they are long enough for a word. */
function longRows(row: Uint8Array): [start: number, end: number][] {
  const stretches: [number, number][] = [];
  for (const [at, isText] of row.entries()) {
    if (!isText) continue;
    const last = stretches.at(-1);
    if (last && at - last[1] < 2) last[1] = at + 1;
    else stretches.push([at, at + 1]);
  }
  return stretches.filter(([start, end]) => end - start >= shortestRow);
}
