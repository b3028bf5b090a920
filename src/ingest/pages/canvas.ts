import { createRequire } from 'node:module';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';

/* The canvas that pages are drawn on. Text whose font is missing is set in a font that comes with the packages: each
   machine has other fonts, some have none, and with a symbol font in their place a page holds no word that can be read. */

const font = createRequire(import.meta.url).resolve('pdfjs-dist/standard_fonts/LiberationSans-Regular.ttf');
for (const family of ['sans-serif', 'serif', 'monospace']) GlobalFonts.registerFromPath(font, family);

// It can't draw a character 0, which many a PDF has between its letters.
const drawing = Object.getPrototypeOf(createCanvas(1, 1).getContext('2d'));
for (const name of ['fillText', 'strokeText', 'measureText']) {
  const draw = drawing[name];
  drawing[name] = function (text: string, ...place: unknown[]) {
    return draw.call(this, text.replaceAll('\0', ''), ...place);
  };
}

export { createCanvas };
