import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { drawPage } from '../test-scans';
import type { OcrEvent } from './ocr-engine';
import { TesseractOcrEngine } from './tesseract-engine';

vi.setConfig({ testTimeout: 60_000 }); // pages are really read here

const dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
afterAll(() => rmSync(dir, { recursive: true }));

let engine: TesseractOcrEngine;
afterEach(() => engine.shutdown());

const letter = [
  'Dear Ms Kowalska, thank you for your letter of the third of May.',
  'The rent for the rooms in Mill Street is nine hundred euros a month.',
];
const image = (lines: readonly string[], pageNumber = 1) => ({
  path: '',
  pageNumber,
  format: 'png',
  base64: drawPage(lines).toBuffer('image/png').toString('base64'),
});

it('reads the pages of a document in order, with how sure it is of each', async () => {
  engine = new TesseractOcrEngine({ languages: ['en'] });
  const events: OcrEvent['type'][] = [];
  const path = join(dir, 'second.png');
  writeFileSync(path, drawPage(['## The end', ...letter]).toBuffer('image/png'));

  const result = await engine.processImages(
    [{ path, pageNumber: 2, format: 'png' }, image(letter)],
    undefined,
    {},
    (event) => void events.push(event.type),
  );

  expect(result.text).toBe([...letter, '\n## The end', ...letter].join('\n'));
  expect(result.chapters).toEqual([{ title: 'The end', pageStart: 1, pageEnd: 2, level: 1, ordinal: 1 }]);
  expect(result.detectedLanguage).toEqual({ code: 'en', name: 'English' });
  expect(result.pageQualities?.map(({ pageNumber, quality }) => [pageNumber, quality.pageScore])).toEqual([
    [1, 'good'],
    [2, 'good'],
  ]);
  const page = ['page-start', 'page-complete'];
  expect(events).toEqual([...page, ...page, 'document-complete']);
});

it('changes the language between two pages, and calls a nearly empty page unreadable', async () => {
  engine = new TesseractOcrEngine();
  await engine.processImage(image(letter), '', { sourceLanguageHint: 'en' });
  expect(engine.lastDetectedLanguage).toBe('en');
  const polish = ['Zażółć gęślą jaźń, Łukaszu.'];
  expect(await engine.processImage(image(polish), '', { sourceLanguageHint: 'pl' })).toBe(polish[0]);
  expect(engine.lastPageQuality).toMatchObject({ pageScore: 'unreadable', wordCount: 4 });
});

it('stops within a second in the middle of a page, and reads on afterwards', async () => {
  engine = new TesseractOcrEngine({ languages: ['en'] });
  await engine.initialize();
  const controller = new AbortController();
  const full = Array.from({ length: 29 }, () => letter[0]!);
  const reading = engine.processImage(image(full), '', {}, undefined, controller.signal);
  const waiting = engine.processImage(image(letter));
  let stoppedAt = 0;
  setTimeout(() => {
    stoppedAt = Date.now();
    controller.abort();
  }, 300);

  await expect(reading).rejects.toMatchObject({ name: 'AbortError' });
  expect(Date.now() - stoppedAt).toBeLessThan(1000);
  expect(await waiting).toBe(letter.join('\n'));
  const result = await engine.processImages([image(letter)], undefined, {}, undefined, controller.signal);
  expect(result).toMatchObject({ text: '', chapters: [], quality: { pageScore: 'unknown' } });
});

it('fails on an image that is none, and reads the next page', async () => {
  engine = new TesseractOcrEngine({ languages: ['en'] });
  const broken = { path: '', pageNumber: 1, format: 'jpeg', base64: Buffer.from('no image').toString('base64') };
  await expect(engine.processImage(broken)).rejects.toThrow(/reading image|read image/);
  expect(await engine.processImage(image(letter))).toBe(letter.join('\n'));
});

it('says what to do when the data of a language cannot be had', async () => {
  const server = createServer((_, response) => void response.end('<!doctype html>Please log in')).listen(
    0,
    '127.0.0.1',
  );
  await new Promise((resolve) => server.once('listening', resolve));
  const langPath = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  engine = new TesseractOcrEngine({ languages: ['de'], langPath, cachePath: dir });
  await expect(engine.processImage(image(letter))).rejects.toThrow(
    /^\[Tesseract\] Failed to load OCR engine\/language data \(deu\): .*Check the network connection/,
  );
  server.close();

  writeFileSync(join(dir, 'deu.traineddata'), 'damaged');
  engine = new TesseractOcrEngine({ languages: ['de'], langPath: dir });
  await expect(engine.processImage(image(letter))).rejects.toThrow(/initialization failed/);
});
