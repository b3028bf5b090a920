/*
 * Runs the real engine over drawn pages that are damaged in a known way, and expects the exact
 * text back. The cases cover the repairs around recognition: turning, uneven light, coloured
 * boxes, misread signs, unread text and a second reading in another language. One engine serves
 * them all and is shut down at the end; only the case of the page far askew uses a stub for the
 * worker.
 */
import sharp, { type Sharp } from 'sharp';
import { afterAll, expect, it } from 'vitest';
import { drawPage } from '../testing/test-scans';
import { readPageImage } from './read-page-image';
import { TesseractOcrEngine } from './tesseract-engine';
import type { TesseractWorker } from './tesseract-worker';

const engine = new TesseractOcrEngine();
afterAll(() => engine.shutdown());

const lines = [
  'Dear Ms Kowalska, thank you for your letter of the third of May.',
  'The rent for the rooms in Mill Street is nine hundred euros a month.',
  'It has to be paid on the first working day of every month, in advance.',
  'Please send the signed copy of the contract back to Robert Nowak.',
];
const [width, height] = [1000, 100 + lines.length * 44];

/** Coloured paper and coloured ink for the middle of the page, or for all of it. */
const tinted = (page: Sharp, svg: string, blend: 'multiply' | 'difference') =>
  page.composite([{ input: Buffer.from(`<svg width="${width}" height="${height}">${svg}</svg>`), blend }]);
/**
 * Covers the heights from 115 to 203 of a page 276 high, so that only some of the lines lie in
 * colour.
 */
const box = (colour: string) => `<rect y="115" width="100%" height="88" fill="${colour}"/>`;
const shadow = `<linearGradient id="g"><stop stop-color="#fff"/><stop offset="1" stop-color="#888"/></linearGradient>
  <rect width="100%" height="100%" fill="url(#g)"/>`;

// `linear(0.4, 153)` leaves white at 255 but lifts black from 0 to 153, which makes pale ink on
// white paper. With "difference", white paper turns dark red and black ink turns light.
it.each<[string, (page: Sharp) => Sharp]>([
  ['crooked', (page) => page.rotate(2, { background: 'white' })],
  ['crooked and printed pale', (page) => page.rotate(1.6, { background: 'white' }).blur(1.5).linear(0.4, 153)],
  ['upside down', (page) => page.rotate(180)],
  ['half in shadow', (page) => tinted(page, shadow, 'multiply')],
  ['partly on yellow', (page) => tinted(page, box('#ffe000'), 'multiply')],
  ['partly white on red', (page) => tinted(page, box('#40ffff'), 'difference')],
])('reads a page that is %s', async (_, change) => {
  const page = change(sharp(drawPage(lines).toBuffer('image/png')));
  const base64 = (await page.png().toBuffer()).toString('base64');
  const { text, quality } = await engine.processImage(
    { path: '', pageNumber: 1, format: 'png', base64 },
    {
      sourceLanguageHint: 'en',
    },
  );
  // Lines that were found by a separate reading of their box are set off by a blank line, so
  // breaks of any length count as one.
  expect(text.split(/\n+/)).toEqual(lines);
  expect(quality.pageScore).toBe('good');
});

// The wrong signs are drawn on the page itself, so the test does not depend on the engine
// misreading them.
it('reads an e-mail address and a name whose signs look like others', async () => {
  const page = drawPage([...lines, 'Write to Vuki¢ at kowalska© example.com.']).toBuffer('image/png');
  const image = { path: '', pageNumber: 1, format: 'png', base64: page.toString('base64') };
  expect((await engine.processImage(image, { sourceLanguageHint: 'en' })).text).toContain(
    'Vukić at kowalska@example.com',
  );
});

// The letter alone would score "good". The Braille signs remain as ink that no line accounts for,
// and more than a tenth of unread text lowers the score to "poor".
it('is not sure of a page on which text stays unread', async () => {
  const strange = Array.from({ length: 6 }, () => '⠿⠭⠽⠵⠯⠷⠾⠻⠟⠫⠿⠭⠽⠵⠯⠷⠾⠻⠟⠫');
  const page = drawPage([...lines, '', ...strange]).toBuffer('image/png');
  const image = { path: '', pageNumber: 1, format: 'png', base64: page.toString('base64') };
  expect((await engine.processImage(image, { sourceLanguageHint: 'en' })).quality.pageScore).toBe('poor');
});

it('reads a picture that the engine takes for a page far askew', async () => {
  // One radian is about 57 degrees. A page of 1000 by 276 would become about 773 wide and 991
  // high, so it has to be padded in width and cut in height to regain its size.
  const worker = { recognize: async () => ({ lines: [], rotateRadians: 1 }) } as Partial<TesseractWorker>;
  const picture = drawPage(lines).toBuffer('image/png');
  expect(await readPageImage(worker as TesseractWorker, picture)).toMatchObject({ text: '' });
});

it('reads a page again in the language that it turns out to be in', async () => {
  const letter = [
    'Sehr geehrte Frau Müller, die Übergabe der Wohnung',
    'erfolgt am ersten März. Mit freundlichen Grüßen',
  ];
  const image = {
    path: '',
    pageNumber: 1,
    format: 'png',
    base64: drawPage(letter).toBuffer('image/png').toString('base64'),
  };
  // No hint is given, so the language must come from the text itself.
  expect(await engine.processImage(image)).toMatchObject({ text: letter.join('\n'), detectedLanguage: 'de' });
});
