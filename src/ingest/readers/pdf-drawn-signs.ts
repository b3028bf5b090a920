import type { PDFPageProxy } from 'pdfjs-dist';
import { loadPdfTextLibrary } from './pdf-document';

type Matrix = readonly [number, number, number, number, number, number];

/** What a font tells of its signs, as far as the PDF library passes it on. */
export interface PageFont {
  readonly name: string;
  readonly isType3Font: boolean;
  readonly vertical: boolean;
  readonly fontMatrix?: Matrix;
  /** The name of each sign by its code, where the PDF gives one. */
  readonly differences?: readonly (string | undefined)[];
  readonly widths?: Readonly<Record<number, number | undefined>>;
  readonly toUnicode?: { readonly _map?: readonly (string | undefined)[] };
}

/** A sign as it stands on the page, in the page's own measure. */
export interface DrawnSign {
  readonly text: string;
  readonly code: number;
  readonly font: PageFont;
  readonly transform: Matrix;
  readonly width: number;
  readonly height: number;
}

interface Glyph {
  readonly originalCharCode: number;
  readonly unicode: string;
  readonly width: number;
  readonly isSpace: boolean;
}

const plainState = {
  matrix: [1, 0, 0, 1, 0, 0] as Matrix,
  font: undefined as PageFont | undefined,
  size: 0,
  letterSpacing: 0,
  wordSpacing: 0,
  stretch: 1,
  leading: 0,
  rise: 0,
};

const usualFontMatrix: Matrix = [0.001, 0, 0, 0.001, 0, 0];

/**
 * Every sign of a page's text, in the order in which the page draws them. The library's own text items are faster to
 * have, but hide which sign stood where, and leave out those that the library takes for blanks.
 */
export async function drawnSigns(page: PDFPageProxy): Promise<DrawnSign[]> {
  const { OPS, Util } = await loadPdfTextLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  const times = Util.transform as unknown as (one: Matrix, other: Matrix) => Matrix;
  const signs: DrawnSign[] = [];
  const saved: (typeof plainState)[] = [];
  let state = plainState;
  let line: Matrix = plainState.matrix;
  let at = line;
  let isAnnotation = false;
  const nextLine = (x: number, y: number) => {
    line = times(line, [1, 0, 0, 1, x, y]);
    at = line;
  };

  const draw = (glyphs: readonly (Glyph | number | null)[]) => {
    const { font, size, stretch, rise } = state;
    if (!font) return;
    const fontMatrix = font.fontMatrix ?? usualFontMatrix;
    const height = size * heightOf(font, fontMatrix);
    for (const glyph of glyphs) {
      if (glyph === null) continue;
      let advance: number;
      if (typeof glyph === 'number') {
        advance = (-glyph * size) / 1000;
      } else {
        const transform = times(times(state.matrix, at), [size * stretch, 0, 0, height, 0, rise]);
        const width = glyph.width * fontMatrix[0] * size;
        const scale = Math.hypot(transform[0], transform[1]) / Math.abs(size || 1);
        signs.push({
          text: glyph.unicode,
          code: glyph.originalCharCode,
          font,
          transform,
          width: Math.abs(width) * scale,
          height: Math.hypot(transform[2], transform[3]),
        });
        advance = width + state.letterSpacing + (glyph.isSpace ? state.wordSpacing : 0);
      }
      at = times(at, [1, 0, 0, 1, advance * stretch, 0]);
    }
  };

  for (const [index, code] of fnArray.entries()) {
    const args = argsArray[index];
    if (code === OPS.beginAnnotation) isAnnotation = true;
    else if (code === OPS.endAnnotation) isAnnotation = false;
    else if (isAnnotation) continue;
    else if (code === OPS.save) saved.push(state);
    else if (code === OPS.restore || code === OPS.paintFormXObjectEnd) state = saved.pop() ?? state;
    else if (code === OPS.transform) state = { ...state, matrix: times(state.matrix, args) };
    else if (code === OPS.paintFormXObjectBegin) {
      if (fnArray[index + 1] === OPS.restore) continue; // it is damaged, and has no end
      saved.push(state);
      if (args[0]) state = { ...state, matrix: times(state.matrix, args[0]) };
    } else if (code === OPS.beginText) {
      line = plainState.matrix;
      at = line;
    } else if (code === OPS.setFont) state = { ...state, font: await fontOf(page, args[0]), size: args[1] };
    else if (code === OPS.setCharSpacing) state = { ...state, letterSpacing: args[0] };
    else if (code === OPS.setWordSpacing) state = { ...state, wordSpacing: args[0] };
    else if (code === OPS.setHScale) state = { ...state, stretch: args[0] / 100 };
    else if (code === OPS.setTextRise) state = { ...state, rise: args[0] };
    else if (code === OPS.setLeading) state = { ...state, leading: args[0] };
    else if (code === OPS.setTextMatrix) {
      line = args[0];
      at = line;
    } else if (code === OPS.moveText) nextLine(args[0], args[1]);
    else if (code === OPS.setLeadingMoveText) {
      state = { ...state, leading: -args[1] };
      nextLine(args[0], args[1]);
    } else if (code === OPS.nextLine) nextLine(0, -state.leading);
    else if (code === OPS.showText) draw(args[0]);
  }
  return signs;
}

export const fontOf = (page: PDFPageProxy, name: string): Promise<PageFont> =>
  new Promise((resolve) => page.commonObjs.get(name, resolve));

/**
 * How high the letters of a font are at size 1. A font that a page brings along as drawings may be of any size: its widths
 * tell, which are about half as large.
 */
function heightOf({ isType3Font, widths = {} }: PageFont, fontMatrix: Matrix): number {
  if (!isType3Font) return 1;
  const wide = Object.values(widths).filter((width) => width !== undefined && width > 0) as number[];
  if (!wide.length) return 1;
  const height = (2 * fontMatrix[0] * wide.reduce((sum, width) => sum + width, 0)) / wide.length;
  return height > 0.5 && height < 2 ? 1 : height;
}

/** How far right of one sign, and how far above it, another begins, as the first one is turned. */
export function distance({ transform: from }: DrawnSign, { transform: to }: DrawnSign): [right: number, up: number] {
  const [x, y] = [to[4] - from[4], to[5] - from[5]];
  const scale = Math.hypot(from[0], from[1]) || 1;
  const [cos, sin] = [from[0] / scale, from[1] / scale];
  return [x * cos + y * sin, y * cos - x * sin];
}
