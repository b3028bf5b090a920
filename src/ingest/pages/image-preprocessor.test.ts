/*
 * Runs the preprocessor on real files in a temporary folder, with PDFs and images drawn for the
 * purpose. The tests share that folder, so each keeps to names or subfolders of its own. They
 * cover how pages are found, numbered and named, what cleanup removes, and which inputs are
 * refused.
 */
import { existsSync, mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import sharp from 'sharp';
import { beforeAll, describe, expect, it } from 'vitest';
import { drawPage, scannedPdf } from '../testing/test-scans';
import { ImagePreprocessor } from './image-preprocessor';

let dir: string;
/**
 * Makes missing folders on the way, so a name may hold a path. An existing file is overwritten.
 */
const file = (name: string, content: string | Uint8Array) => {
  const path = join(dir, name);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
  return path;
};
const numbers = (pages: readonly { path: string; pageNumber: number }[]) =>
  pages.map(({ path, pageNumber }) => [basename(path), pageNumber]);

// `void` keeps the hook from returning the path.
beforeAll(() => void (dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'))));

it('prepares pages together with their thumbnails', async () => {
  const preprocessor = new ImagePreprocessor();
  const pages = await preprocessor.scanInput(file('thumb/letter.png', drawPage(['one']).toBuffer('image/png')));
  const progress: string[] = [];
  const [page] = await preprocessor.preprocessPagesWithThumbnails(pages, (...done) => progress.push(done.join('/')));
  // A PNG went in; what is made ready for OCR is a JPEG.
  expect(page!.image).toMatchObject({ pageNumber: 1, format: 'jpeg' });
  expect(await sharp(page!.thumbnail).metadata()).toMatchObject({ format: 'jpeg', width: 200 });
  expect(progress).toEqual(['1/1']);
});

describe('finding pages', () => {
  it('numbers the pages of a PDF and of the image after it without a gap', async () => {
    const pdf = file('in/report.pdf', scannedPdf([['one'], ['two']]));
    const image = file('in/letter.png', drawPage(['three']).toBuffer('image/png'));
    const pdfOutputDir = join(dir, 'out');
    const rendered: string[] = [];
    const preprocessor = new ImagePreprocessor({
      pdfOutputDir,
      onPdfPage: (done, total) => void rendered.push(`${done}/${total}`),
    });

    const pages = await preprocessor.scanMultipleInputs([pdf, image]);

    // The letter is page 1 of its own input, and the two pages before it are added: 3.
    expect(numbers(pages)).toEqual([
      ['report-page-0001.jpg', 1],
      ['report-page-0002.jpg', 2],
      ['letter.png', 3],
    ]);
    expect(pages.map((page) => page.sourceDocument)).toEqual([pdf, pdf, image]);
    expect(rendered).toEqual(['1/2', '2/2']);
    const { width, height } = await sharp(pages[0]!.path).metadata();
    // 595 by 842 points times 200/72 gives 1652.8 by 2338.9, and the canvas is rounded up.
    expect([width, height]).toEqual([1653, 2339]); // A4 at 200 dpi
    await preprocessor.cleanup();
    // Cleanup leaves a folder that the caller named, with both drawn pages in it.
    expect(readdirSync(pdfOutputDir)).toHaveLength(2);
  });

  it('keeps the pages of two PDFs with one name apart', async () => {
    // Both PDFs write into one output folder, where equal file names would overwrite each other.
    const paths = ['a/same.pdf', 'b/same.pdf'].map((name) => file(name, scannedPdf([[name]])));
    const pages = await new ImagePreprocessor({ pdfOutputDir: join(dir, 'twins') }).scanMultipleInputs(paths);
    expect(numbers(pages)).toEqual([
      ['same-page-0001.jpg', 1],
      ['same-page-0001-2.jpg', 2],
    ]);
  });

  it('orders the images of a folder by the numbers in their names', async () => {
    // Empty files will do, since scanning a folder goes by names. The PDF is passed over because
    // it isn't alone there.
    for (const name of ['0007.jpg', 'IMG_0042.jpg', 'page_12.png', 'scan-3.webp', 'notes.txt', 'other.pdf']) {
      file(`folder/${name}`, '');
    }
    expect(numbers(await new ImagePreprocessor().scanInput(join(dir, 'folder')))).toEqual([
      ['scan-3.webp', 3],
      ['0007.jpg', 7],
      ['page_12.png', 12],
      ['IMG_0042.jpg', 42],
    ]);
  });

  it.each([
    ['without numbers', ['plain/b.jpg', 'plain/a.jpg'], ['b.jpg', 'a.jpg']],
    ['with the same number', ['x/2/page1.jpg', 'x/1'], ['page1.jpg', 'page1.jpg', 'page4.jpg']],
  ])('gives every page a number of its own: images %s', async (_, inputs, names) => {
    // In the second case the single file is 1, and the folder's pages 1 and 4 move up by one to 2
    // and 5. The numbers rise, so the gap stays.
    for (const name of ['plain/b.jpg', 'plain/a.jpg', 'x/2/page1.jpg', 'x/1/page1.jpg', 'x/1/page4.jpg'])
      file(name, '');
    const pages = await new ImagePreprocessor().scanMultipleInputs(inputs.map((name) => join(dir, name)));
    expect(pages.map(({ path }) => basename(path))).toEqual(names);
    expect(new Set(pages.map(({ pageNumber }) => pageNumber)).size).toBe(pages.length);
  });

  it('reads a folder that holds only a PDF, in a temporary folder that goes with it', async () => {
    file('box/only.pdf', scannedPdf([['x']]));
    const preprocessor = new ImagePreprocessor();
    const [page] = await preprocessor.scanInput(join(dir, 'box'));
    expect(existsSync(page!.path)).toBe(true);
    await preprocessor.cleanup();
    // No output folder was given here, so the whole temporary folder has to go, not just the page
    // in it.
    expect(existsSync(dirname(page!.path))).toBe(false);
  });

  it.each([
    ['in/../in/letter.png', /path traversal/],
    ['nowhere.pdf', /ENOENT/],
    ['report.doc', /Files of type ".doc"/],
    ['cut.pdf', /incomplete/],
    ['text.pdf', /damaged/],
  ])('refuses %s', async (name, message) => {
    // Written anew for every case, though each reads one at most. `nowhere.pdf` is never written,
    // which is why it fails with ENOENT.
    file('report.doc', '');
    const whole = scannedPdf([['x'], ['y']]);
    file('cut.pdf', whole.subarray(0, whole.length / 2));
    file('text.pdf', 'not a PDF at all');
    // The path is put together by hand: `join` would resolve the `..` before the check could see
    // it.
    await expect(new ImagePreprocessor().scanInput(`${dir}/${name}`)).rejects.toThrow(message);
  });
});
