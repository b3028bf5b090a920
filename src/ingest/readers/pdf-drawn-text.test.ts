/*
 * Builds small PDFs with bitmap fonts, writes them to disk and compares the text that
 * `PdfTextParser` reads from them. The rows cover ligatures, accents, spacing and letter sizes,
 * and a last test covers a damaged picture in front of the text.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { bitmapFont, type PlacedText, pdfOf } from '../testing/test-documents';
import { PdfTextParser } from './pdf-text-parser';

/**
 * All tests share this file and overwrite it before they parse, so they must run one after
 * another.
 */
const path = join(mkdtempSync(join(tmpdir(), 'quorvan-drawn-text-')), 'test.pdf');
/**
 * The octal codes in the rows lie within these bounds: `\013` is 0x0b and `\177` is 0x7f.
 */
const oldTex = bitmapFont(0x0b, 0x7f);
const newTex = bitmapFont(0x10, 0xff);

// A sign is 5 wide, so an accent at the place of a letter covers it.
it.each<[string, string, readonly PlacedText[], string]>([
  [
    'ligatures',
    oldTex,
    [[50, 700, 10, String.raw`Ste\013en Ho\013mann, Gri\016n, P\014\013ner`]],
    'Steffen Hoffmann, Griffin, Pfiffner',
  ],
  [
    'ligatures and letters beyond ASCII',
    newTex,
    [[50, 700, 10, String.raw`Ste\033en M\374ller, \232a\253ska, Stra\377e`]],
    'Steffen Müller, Žańska, Straße',
  ],
  [
    'accents in the place of their letters',
    oldTex,
    [
      [50, 700, 10, 'J'],
      [55.2, 702, 10, String.raw`\177`],
      [55, 700, 10, 'ORG'],
      [74, 702, 10, String.raw`\177`],
      [74, 700, 10, 'Ozil'],
      [97, 700, 10, String.raw`a\023`],
      [107, 700, 10, 'b'],
    ],
    'JÖRG Özil a´b',
  ],
  [
    'a letter and its stroke',
    oldTex,
    [
      [50, 700, 10, 'Wa '],
      [60, 700, 10, 'lesa'],
    ],
    'Wałesa',
  ],
  [
    'words that are spaced out',
    oldTex,
    [...'Muller Griffin'].map((letter, at): PlacedText => [50 + 7 * at, 700, 10, letter]),
    'Muller Griffin',
  ],
  [
    'an alphabet',
    oldTex,
    [...'abcdef'].map((letter, at): PlacedText => [50 + 7 * at, 700, 10, `${letter} `]),
    'a b c d e f',
  ],
  [
    'a small raised letter over the end of the one before it',
    oldTex,
    [
      [50, 700, 10, 'in L'],
      [66.4, 702, 7, 'A'],
      [69, 700, 10, 'TEX by Jan'],
      [50, 688, 10, 'Kowalski'],
    ],
    'in LATEX by Jan\nKowalski',
  ],
  [
    'two words of letters drawn in another size',
    oldTex.replaceAll('.001', '.01'),
    [[50, 700, 1, 'Jan Nowak']],
    'Jan Nowak',
  ],
  [
    'a letter beyond ASCII in a font with few letters',
    bitmapFont(0xb0, 0xb9),
    [[50, 700, 10, String.raw`Za\262to`]],
    'Zašto',
  ],
])('reads %s of a bitmap font', async (_, font, texts, expected) => {
  writeFileSync(path, pdfOf([texts], false, font));
  // The accent at 55.2 has its middle at 57.7, which is 2.7 into the "O" at 55 and so joins it.
  // From the "J" at 50 it is 7.7, beyond the 5.5 that `sharePlace` allows.
  expect((await PdfTextParser.parse(path)).text).toBe(expected);
});

it('reads what stands behind a damaged picture', async () => {
  // The text closes its own string, so the rest is read as operators: the picture is drawn between
  // `q` and `Q`, moved by 900. If its missing end upset the saved states, that shift would remain
  // and put the name at 950 instead of 50.
  const draw = 'ignored) Tj ET q 1 0 0 1 900 0 cm /X Do Q BT /F 10 Tf 1 0 0 1 50 700 Tm (Jan Nowak';
  const picture =
    '9 0 obj <</Type/XObject/Subtype/Form/BBox[0 0 9 9]/Filter/FlateDecode/Length 3>>stream\nx\x9C\x07\nendstream endobj\n';
  const pdf = pdfOf([[[900, 700, 10, draw]]], false, oldTex).toString('latin1');
  const withPicture = pdf
    .replace('/Resources<<', '/Resources<</XObject<</X 9 0 R>>')
    .replace('\nxref', `\n${picture}xref`);
  // Written as latin1, each character stays one byte, as the picture's stream needs.
  writeFileSync(path, withPicture.replace(/startxref\n\d+/, 'startxref\n0'), 'latin1'); // so objects are looked for
  expect((await PdfTextParser.parse(path)).text).toBe('Jan Nowak');
});
