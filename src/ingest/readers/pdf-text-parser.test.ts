/*
 * Checks the PDF parser and the two probes against PDFs that are built in memory or lie among the
 * fixtures: the text and chapters they give, the pages handed to OCR, the advice on scanned files
 * and the messages of refusal. A built page is a list of texts, each with its x, y, size and
 * words.
 */
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { type PlacedText, pdfOf } from '../testing/test-documents';
import { scannedPdf } from '../testing/test-scans';
import { detectPdfMode } from './create-parser';
import { PdfTextParser } from './pdf-text-parser';
import { hasTextLayer } from './probe-pdf';

const folder = mkdtempSync(join(tmpdir(), 'quorvan-pdf-test-'));

/**
 * Writes to the same path on each call, so a path is good just until the next call.
 */
function file(bytes: Buffer): string {
  const path = join(folder, 'test.pdf');
  writeFileSync(path, bytes);
  return path;
}

/**
 * Thirty words, far more than the five of the stamp that one case lays over them.
 */
const wholePage = Array.from({ length: 30 }, () => 'x');

/**
 * Body text has size 10. The two lines of size 20 become headings by their size, but "Chapter 2
 * begins" has the body's size and can be one by its words alone.
 */
const page = (heading: string): PlacedText[] => [
  [50, 800, 20, 'Running Header'],
  [50, 760, 10, 'Chapter 2 begins'],
  [50, 740, 20, heading],
  [50, 720, 10, 'Some text'],
  [50, 700, 10, 'and more'],
  [50, 680, 10, 'of it'],
];

it('begins chapters at large lines and known words, and counts in pages', async () => {
  const progress: number[] = [];
  const result = await PdfTextParser.parse(file(pdfOf([page('One'), [], page('Two')])), (done) => progress.push(done));
  // The empty second page adds no paragraph, so three pages give two blocks.
  expect(result.text.split('\n\n')).toEqual([
    '## Running Header\n## Chapter 2 begins\n## One\nSome text\nand more\nof it',
    '## Running Header\n## Chapter 2 begins\n## Two\nSome text\nand more\nof it',
  ]);
  // A chapter ends on the page before the next one starts. Where the next heading stands on the
  // same page, the end therefore lies before the start, as in 1 and 0. "One" runs to page 2, since
  // page 3 opens with a new heading, and the last chapter runs to the page count. The ordinal
  // counts headings of equal title: the second "Running Header" is 2, while "Two" is 1.
  expect(result.chapters.map(({ title, ordinal, pageStart, pageEnd }) => [title, ordinal, pageStart, pageEnd])).toEqual(
    [
      ['Running Header', 1, 1, 0],
      ['Chapter 2 begins', 1, 1, 0],
      ['One', 1, 1, 2],
      ['Running Header', 2, 3, 2],
      ['Chapter 2 begins', 2, 3, 2],
      ['Two', 1, 3, 3],
    ],
  );
  expect(result.pageCount).toBe(3);
  // Each page reports its index in turn, and the finish reports the page count.
  expect(progress).toEqual([0, 1, 2, 3]);
});

// Both texts share their y and differ by 20 in x. On a turned page that difference puts them in
// separate lines instead of one row.
it('reads a page that is stored turned', async () => {
  const turned = pdfOf([['one', 'two'].map((text, index): PlacedText => [50 + 20 * index, 50, 10, text])], true);
  const { text } = await PdfTextParser.parse(file(turned));
  expect(text).toBe('one\ntwo');
});

it('has pages read as images whose text makes no sense, each by itself', async () => {
  const nonsense = Array.from({ length: 30 }, (_, index): PlacedText => [50, 20 + 20 * index, 10, 'Wklv lv frqwdfw']);
  const quality = { pageScore: 'unknown', wordCount: 2 } as const;
  const readScannedPage = async ({ pageNumber }: { pageNumber: number }) => ({ pageNumber, text: 'This one', quality });
  const path = file(pdfOf([[[50, 700, 10, 'Some text']], nonsense]));
  const { text, scannedPages } = await PdfTextParser.parse(path, undefined, { readScannedPage });
  expect(text).toBe('Some text\n\nThis one');
  expect(scannedPages).toMatchObject([{ pageNumber: 2 }]);
});

it('reads what was filled into a form beside its labels', async () => {
  const { text } = await PdfTextParser.parse('test/fixtures/documents/form.pdf');
  expect(text.split('\n')).toEqual([
    '## Application',
    'Please fill in.',
    'Name and surname: Jan Kowalski',
    'City: Warszawa | Code: 00-950',
    'State: married',
    'Remarks:',
    'First line of remarks',
    'second line',
    'The end of the form.',
  ]);
});

// Lines are sorted before they are compared, so the place of the drawn texts among the others
// isn't fixed here.
it('reads a visible signature and a stamp', async () => {
  const { text } = await PdfTextParser.parse('test/fixtures/documents/signed.pdf');
  const lines = ['Jan Kowalski', 'RECEIVED', 'Signature: Digitally signed by', 'by Anna Nowak'];
  expect(text.split('\n').sort()).toEqual(lines);
});

// The limit itself counts as scanned: 150 words on three pages are 50 a page, and the advice
// changes above 50. The fourth page holds as many words again, which would double the total if it
// were counted.
it.each([
  [150, 'pdf-scanned', 50],
  [151, 'pdf-digital', 151 / 3],
])('recommends by the first three pages: %i words, %s', async (count, recommendation, wordsPerPage) => {
  const words = Array.from({ length: count }, (_, index): PlacedText => [50, index * 5, 5, 'word']);
  const report = await detectPdfMode(file(pdfOf([words, [], [], words])));
  expect(report).toMatchObject({ recommendation, wordsPerPage, looksScanned: false });
});

// This answer doesn't depend on the number of words: the short letter has six, far below the limit
// of 50, and still isn't taken for a scan.
it.each([
  ['scanned', scannedPdf([['Dear Ann'], []]), true],
  ['scanned with a stamp', scannedPdf([wholePage], 'Received on 3 May 2024'), true],
  ['a short letter', pdfOf([[[50, 700, 10, 'Dear Ann, see you on Monday.']]]), false],
  ['words over a letterhead', scannedPdf([['Logo']], 'Dear Ann, see you on Monday.'), false],
])('tells by the pages whether a PDF is %s', async (_, bytes, looksScanned) => {
  expect(await detectPdfMode(file(bytes))).toMatchObject({ looksScanned });
});

// The first page is empty, so the search has to go on to the second. Strokes match no letter or
// digit and count as no word.
it('finds a single word on any page', async () => {
  expect(await hasTextLayer(file(pdfOf([[], [[0, 0, 9, 'x']]])))).toBe(true);
  expect(await hasTextLayer(file(pdfOf([[], [[0, 0, 9, '- -']]])))).toBe(false);
});

it.each([
  ['locked with a password', () => readFileSync('test/fixtures/documents/locked.pdf')],
  ['incomplete', () => pdfOf([page('One')]).subarray(0, 500)],
  ['damaged', () => Buffer.from('no PDF')],
  ['too large', () => Buffer.from('<</Subtype/Image /Height 40000/BitsPerComponent 1/Width 40000>>stream')],
])('says that a PDF is %s', async (reason, bytes) => {
  // The first column has to occur in the error's message. The last sample is just the head of an
  // image of 40,000 by 40,000 dots, yet the message must speak of its size, not of damage.
  await expect(PdfTextParser.parse(file(bytes()))).rejects.toThrow(reason);
});

it('passes on that a file is gone', async () => {
  await expect(PdfTextParser.parse(join(folder, 'gone.pdf'))).rejects.toThrow('ENOENT');
});
