/*
 * Tests the built-in engine from end to end with real recognition of drawn pages, alone and
 * through `processImages`. Most tests share one engine, so they also show that it recovers after a
 * damaged image, an aborted page or a change of language. The last test makes engines of its own,
 * because it needs language data that cannot be loaded. A temporary folder holds a page image and
 * serves as cache and source of that data.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it, vi } from 'vitest';
import { offlineOcrLanguages } from '../../shared/ocr-providers';
import { createCanvas } from '../pages/canvas';
import { drawPage } from '../testing/test-scans';
import { processImages } from './process-images';
import { TesseractOcrEngine } from './tesseract-engine';

const dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
const engine = new TesseractOcrEngine(); // one for all tests, since it takes longer to start than to read
const english = { sourceLanguageHint: 'en' };
afterAll(async () => {
  await engine.shutdown();
});

const letter = [
  'Dear Ms Kowalska, thank you for your letter of the third of May.',
  'The rent for the rooms in Mill Street is nine hundred euros a month.',
];
/**
 * Gives the page as base64 with an empty path; the other way in, a file on disk, is used for the
 * second page of the first test.
 */
const image = (lines: readonly string[], pageNumber = 1) => ({
  path: '',
  pageNumber,
  format: 'png',
  base64: drawPage(lines).toBuffer('image/png').toString('base64'),
});

it('reads the pages of a document in order, with how sure it is of each', async () => {
  const events: string[] = [];
  const path = join(dir, 'second.png');
  writeFileSync(path, drawPage(['## The end', ...letter]).toBuffer('image/png'));

  // Page 2 is handed over first, so the expected text also proves the sorting.
  const result = await processImages(engine, [{ path, pageNumber: 2, format: 'png' }, image(letter)], {
    ...english,
    onEvent: ({ type }) => void events.push(type),
  });

  expect(result.text).toBe([...letter, '\n## The end', ...letter].join('\n'));
  // Chapters are placed by their distance from the start of the text, not by the page they were
  // read on. The heading stands at character 135 of 279, just before the middle, so it counts for
  // page 1 of 2.
  expect(result.chapters).toEqual([{ title: 'The end', pageStart: 1, pageEnd: 2, level: 1, ordinal: 1 }]);
  expect(result.detectedLanguage).toEqual({ code: 'en', name: 'English' });
  expect(result.quality.pageScore).toBe('good');
  // The engine hands over the text of a page in one piece, hence a single "page-delta" for each.
  const page = ['page-start', 'page-delta', 'page-complete'];
  expect(events).toEqual([...page, ...page, 'document-complete']);
});

it('fails on an image that is none, and reads the next page', async () => {
  const broken = { ...image([]), base64: Buffer.from('no image').toString('base64') };
  await expect(engine.processImage(broken, english)).rejects.toThrow('This image is damaged');
  // The same engine must still work after the failure.
  expect(await engine.processImage(image(letter), english)).toMatchObject({ text: letter.join('\n') });
});

it('takes an image of a single dot for an empty page', async () => {
  const dot = { ...image([]), base64: createCanvas(1, 1).toBuffer('image/png').toString('base64') };
  expect(await engine.processImage(dot, english)).toMatchObject({ text: '' });
});

it('stops in the middle of a page, and reads on afterwards', async () => {
  const controller = new AbortController();
  const { signal } = controller;
  // A full page of 29 lines, so that reading it takes longer than the 200 milliseconds until the
  // abort.
  const full = Array.from({ length: 29 }, () => letter[0]!);
  const reading = engine.processImage(image(full), { ...english, signal });
  // Asked for before the abort and without a signal, so this page must come through although the
  // one ahead of it is stopped.
  const waiting = engine.processImage(image(letter), english);
  setTimeout(() => controller.abort(), 200);
  await expect(reading).rejects.toMatchObject({ name: 'AbortError' });
  expect(await waiting).toMatchObject({ text: letter.join('\n') });
});

it('changes the language between two pages, and calls a nearly empty page unreadable', async () => {
  expect(await engine.processImage(image(letter), english)).toMatchObject({ detectedLanguage: 'en' });
  const polish = ['Zażółć gęślą jaźń, Łukaszu.'];
  // All four words are read correctly, yet so few words are not enough for a better score.
  expect(await engine.processImage(image(polish), { sourceLanguageHint: 'pl' })).toMatchObject({
    text: polish[0],
    quality: { pageScore: 'unreadable', wordCount: 4 },
  });
});

it('reads these languages without a network', async () => {
  // Any attempt to fetch language data fails from here on, so the data has to be on this computer
  // already.
  const fetched = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const sentences: Record<string, string> = {
    cs: 'Vážená paní Nováková, děkujeme za Váš dopis.',
    de: 'Sehr geehrte Frau Müller, vielen Dank für Ihr Schreiben.',
    en: letter[0]!,
    es: 'Estimada señora Núñez, le agradecemos su carta.',
    fr: 'Chère Madame Lefèvre, nous avons bien reçu votre lettre.',
    it: 'Gentile signora, la ringraziamo perché ci ha scritto.',
    nl: 'Geachte mevrouw De Vries, hartelijk dank voor uw brief.',
    pl: 'Szanowna Pani, dziękujemy za list i załączniki.',
    pt: 'Prezada senhora Conceição, agradecemos a sua carta.',
    uk: 'Шановна пані Олено, дякуємо за ваш лист.',
  };
  // All pages are asked for at once, which makes the engine change languages while others wait.
  // The comparison also fails if an offline language has no sentence here, or a sentence no
  // offline language.
  const read = offlineOcrLanguages.map(async (code) => {
    const page = await engine.processImage(image([sentences[code]!]), { sourceLanguageHint: code });
    return [code, page.text];
  });
  expect(Object.fromEntries(await Promise.all(read))).toEqual(sentences);
  fetched.mockRestore();
});

it('says what to do when the data of a language cannot be had', async () => {
  // Answers every request with a login page and status 200, as a public network may do. The
  // download succeeds, so only its content shows that it is no language data.
  const server = createServer((_, response) => void response.end('<!doctype html>Please log in')).listen(
    0,
    '127.0.0.1',
  );
  // The port is chosen by the system and is known only once the server listens.
  await new Promise((resolve) => server.once('listening', resolve));
  const langPath = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // Russian is not among the offline languages, so its data has to come from `langPath`.
  const russian = new TesseractOcrEngine({ languages: ['ru'], langPath, cachePath: dir });
  await expect(russian.initialize()).rejects.toThrow(
    /^\[Tesseract\] Failed to load OCR engine\/language data \(rus\): OCR_LANGUAGE_DATA_MISSING: .*Check the network connection/,
  );
  server.close();

  // Written only now, because the engine above uses the same folder as its cache. This file is
  // found under the right name, so the failure comes later, when the engine starts with it, and
  // has another message.
  writeFileSync(join(dir, 'rus.traineddata'), 'damaged');
  const damaged = new TesseractOcrEngine({ languages: ['ru'], langPath: dir });
  await expect(damaged.initialize()).rejects.toThrow(/initialization failed/);
});
