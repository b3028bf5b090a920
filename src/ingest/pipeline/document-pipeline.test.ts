/*
 * Runs DocumentPipeline on real files in a temporary folder, with a fake OCR engine passed in
 * through the constructor. The folder is made anew before each test and holds a text, a PDF
 * without words and a white image. The tests go through run, runTextExtraction and runMixed,
 * comparing the text, the scan qualities and the progress reports. Several also count the engine's
 * starts and shutdowns, so an engine left running makes them fail.
 */
import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { beforeEach, expect, it, vi } from 'vitest';
import { stripNarrationTags } from '../../shared/narration-tags';
import { unknownPageQuality } from '../../shared/page-quality';
import type { OcrEngine } from '../ocr/ocr-engine';
import { pdfOf } from '../testing/test-documents';
import { scannedPdf } from '../testing/test-scans';
import { DocumentPipeline } from './document-pipeline';

let folder: string;
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'quorvan-pipeline-'));
  // One line stands above the first title, and both titles read the same at different depths, so
  // lost leading text or chapters mixed up by name would show.
  writeFileSync(join(folder, 'letter.txt'), 'Dear all,\n# Rain\nIt rains.\n## Rain\nStill.');
  // Two pages without a word, which the mixed run must therefore treat as a scan.
  writeFileSync(join(folder, 'scan.pdf'), pdfOf([[], []]));
  mkdirSync(join(folder, 'scans'));
  const white = { create: { width: 8, height: 8, channels: 3, background: 'white' } } as const;
  await sharp(white)
    .png()
    .toFile(join(folder, 'scans', '1.png'));
});

/** An engine that reads "Text of page N" on each page. */
const fakeEngine = (onPage = (_page: number) => {}) =>
  ({
    initialize: vi.fn(async () => {}),
    shutdown: vi.fn(async () => {}),
    processImage: async ({ pageNumber }) => {
      // Called before the answer is given, so a test can cancel while a page is being read.
      onPage(pageNumber);
      // Four words a page, which the word counts expected below rest on.
      const text = `Text of page ${pageNumber}`;
      return { text, quality: unknownPageQuality(text), provider: 'tesseract', model: 'tesseract' };
    },
    canTranslate: false,
    pagesAtOnce: 2,
  }) satisfies OcrEngine;

/**
 * Without a second argument the signal comes from a fresh controller that nobody aborts.
 */
const pipelineWith = (engine: OcrEngine, { signal } = new AbortController()) =>
  new DocumentPipeline({}, signal, () => engine);

it('extracts the text of a document whole, text above its first title included', async () => {
  const transcript = await pipelineWith(fakeEngine()).runTextExtraction({ inputDir: join(folder, 'letter.txt') });
  expect(transcript.chapters.map(({ title, text }) => [title, stripNarrationTags(text)])).toEqual([
    ['Rain', 'Dear all,\n# Rain\nIt rains.'],
    ['Rain', '## Rain\nStill.'],
  ]);
});

const wholePage = Array.from({ length: 30 }, () => 'x');

// The last column holds the expected text and the names of the pages the engine read. An empty
// list means that the typed words were kept; they appear twice because both pages carry them.
it.each([
  ['a scan', wholePage, '', ['Text of page 1', ['Page 1']]],
  ['a scan with a stamp', wholePage, 'Copy', ['Text of page 1\n\nCopy', ['Page 1']]],
  ['words over an image', wholePage, 'My own letterhead', ['My own letterhead\n\nMy own letterhead', []]],
  ['a word beside an image', ['x'], 'Copy', ['Copy\n\nCopy', []]],
])('reads the page of a PDF that shows %s', async (_, image, typed, expected) => {
  const inputDir = join(folder, 'contract.pdf');
  writeFileSync(inputDir, scannedPdf([image, []], typed));
  const engine = fakeEngine();
  const { chapters, scanReads } = await pipelineWith(engine).runTextExtraction({
    inputDir,
    inputFormat: 'pdf-digital',
  });
  const text = stripNarrationTags(chapters.map((chapter) => chapter.text).join('\n'));
  expect([text, scanReads.map(({ chapterTitle }) => chapterTitle)]).toEqual(expected);
  // Compares the two counts instead of naming a number, as some rows need no engine and may have 0
  // of both.
  expect(engine.shutdown).toHaveBeenCalledTimes(engine.initialize.mock.calls.length);
});

it('extracts no text from images', async () => {
  const reading = pipelineWith(fakeEngine()).runTextExtraction({ inputDir: join(folder, 'scans', '1.png') });
  await expect(reading).rejects.toThrow("Format 'image' requires OCR, not text extraction. Use runOCROnly() instead.");
});

it('reads texts and scans into one chapter each, PDFs without a word among the scans', async () => {
  const engine = fakeEngine();
  const onProgress = vi.fn();
  const paths = ['letter.txt', 'scan.pdf', 'scans/1.png'].map((name) => join(folder, name));
  const transcript = await pipelineWith(engine).runMixed(paths, { title: 'Set' }, onProgress);
  // The letter counts as 1 page, the PDF as 2 and the image as 1.
  expect(transcript).toMatchObject({ title: 'Set', totalPages: 4 });
  expect(transcript.chapters.map(({ title, text }) => [title, stripNarrationTags(text)])).toEqual([
    ['Document 1', 'Document 1\n\nDear all,\n# Rain\nIt rains.\n## Rain\nStill.'],
    ['Document 2', 'Document 2\n\nText of page 1\n\nText of page 2'],
    ['Document 3', 'Document 3\n\nText of page 1'],
  ]);
  // The letter has no entry, being text. The PDF's 8 words are two pages of four.
  expect(transcript.scanReads).toEqual([
    { fileIndex: 1, chapterTitle: 'Document 2', quality: { pageScore: 'unknown', wordCount: 8 } },
    { fileIndex: 2, chapterTitle: 'Document 3', quality: { pageScore: 'unknown', wordCount: 4 } },
  ]);
  // The file index starts at 0, so this is the second of 3 files with 2 of its 2 pages done.
  expect(onProgress).toHaveBeenCalledWith(1, 3, 'ocr', 2, 2);
  // Two of the files are scans, yet one engine serves both.
  expect(engine.initialize).toHaveBeenCalledOnce();
  expect(engine.shutdown).toHaveBeenCalledOnce();
});

it('does not take the pages read so far for the whole when it is cancelled', async () => {
  const [first, second] = [new AbortController(), new AbortController()];
  // The abort comes from within the first page, so the error must be the cancellation and not a
  // file listed as unread.
  const engine = fakeEngine(() => first.abort());
  const reading = pipelineWith(engine, first).runMixed([join(folder, 'scan.pdf')], {});
  await expect(reading).rejects.toThrow('Pipeline cancelled');
  expect(engine.shutdown).toHaveBeenCalledOnce();

  const request = { inputDir: join(folder, 'scans'), outputDir: join(folder, 'out') };
  // Here the first progress report cancels. Unlike runMixed, run doesn't reject but puts the error
  // in its result.
  const result = await pipelineWith(fakeEngine(), second).run(request, () => second.abort());
  expect(result).toEqual({ success: false, errors: [new Error('Pipeline cancelled')] });
});

it.each([
  ['letter.txt', 'direct-extraction', 'parsing'],
  ['scans', 'tesseract', 'scanning'],
])('writes the transcript of %s and ends there', async (name, model, firstStage) => {
  const stages: string[] = [];
  const events: string[] = [];
  // Neither folder exists yet; run has to make both.
  const outputDir = join(folder, 'new', 'out');
  const { success, errors, transcript } = await pipelineWith(fakeEngine()).run(
    { inputDir: join(folder, name), outputDir, title: 'T' },
    ({ stage, percentComplete }) => stages.push(`${stage} ${percentComplete}`),
    ({ type }) => events.push(type),
  );
  // The run stops with an error after the transcript is written, so success is false although the
  // file is there.
  expect(success).toBe(false);
  expect(String(errors)).toBe(
    'Error: TTS audio generation is not available in Quorvan. Use the redaction pipeline instead.',
  );
  expect(transcript?.metadata).toMatchObject({ geminiModel: model, ocrProvider: 'tesseract' });
  expect(JSON.parse(readFileSync(join(outputDir, 'transcript.json'), 'utf8'))).toMatchObject({ title: 'T' });
  expect([stages[0], stages.at(-1)]).toEqual([`${firstStage} 0`, 'enriching 100']);
  // Page events come from the OCR route; reading a text sends none.
  expect(events).toEqual(name === 'scans' ? ['page-start', 'page-complete', 'document-complete'] : []);
});

it('answers what went wrong in a run', async () => {
  mkdirSync(join(folder, 'empty'));
  const result = await pipelineWith(fakeEngine()).run({ inputDir: join(folder, 'empty'), outputDir: folder });
  // The reading fails before a transcript is made, so there is none to hand back.
  expect(result).toMatchObject({ success: false, transcript: undefined });
  expect(String(result.errors)).toContain('No page images were found');
});
