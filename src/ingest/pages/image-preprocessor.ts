import { readdir, stat } from 'node:fs/promises';
import { extname, join, resolve } from 'node:path';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import type { PageImage } from './page-image';
import { PdfPageExtractor } from './pdf-page-extractor';
import { createThumbnail, preprocessImage } from './prepare-page';
import { normalizeFormat, scanDirectory } from './scan-directory';

type OnProgress = (done: number, total: number) => void;

interface PreprocessorOptions {
  /** Where the pages of PDFs are kept. Without it they stand in a temporary folder, until `cleanup`. */
  readonly pdfOutputDir?: string;
  /** Called after each page that was drawn from a PDF, with the page count of that. */
  readonly onPdfPage?: OnProgress;
}

export const isPdf = (path: string) => extname(path).toLowerCase() === '.pdf';

/** Turns PDFs, images and folders of images into page images, and makes these ready for OCR. */
export class ImagePreprocessor {
  readonly #pdfProcessor: PdfPageExtractor;
  readonly #onPdfPage?: OnProgress;

  constructor({ pdfOutputDir, onPdfPage }: PreprocessorOptions = {}) {
    this.#pdfProcessor = new PdfPageExtractor({ outputDir: pdfOutputDir });
    this.#onPdfPage = onPdfPage;
  }

  /** The pages of a PDF, an image, a folder of images or a folder with nothing but a PDF. */
  async scanInput(path: string): Promise<PageImage[]> {
    if (path.split(/[/\\]/).includes('..')) {
      throw new Error('Invalid input path: potential path traversal detected');
    }
    const absolute = resolve(path);
    const status = await stat(absolute);
    if (status.isFile()) return this.#scanFile(absolute);
    if (!status.isDirectory()) throw new Error(`Invalid input: ${path}`);
    const [only, ...others] = await readdir(absolute, { withFileTypes: true });
    // A link could lead out of the folder.
    if (only?.isFile() && others.length === 0 && isPdf(only.name))
      return this.extractPDFPages(join(absolute, only.name));
    return scanDirectory(absolute);
  }

  async #scanFile(path: string): Promise<PageImage[]> {
    if (isPdf(path)) return this.extractPDFPages(path);
    const extension = extname(path);
    const format = normalizeFormat(extension);
    if (!format) throw new Error(`Files of type "${extension}" cannot be read as pages. Use PDF, JPEG, PNG or WebP.`);
    return [{ path, pageNumber: 1, format }];
  }

  /** The pages of several inputs, each with a number of its own and the input it came from. */
  async scanMultipleInputs(
    paths: readonly string[],
    onUnread: (path: string, error: unknown) => void = (_path, error) => {
      throw error;
    },
  ): Promise<PageImage[]> {
    const pages: PageImage[] = [];
    for (const path of paths) {
      const offset = pages.length;
      try {
        for (const page of await this.scanInput(path)) {
          pages.push({ ...page, pageNumber: offset + page.pageNumber, sourceDocument: path });
        }
      } catch (error) {
        onUnread(path, error);
      }
    }
    const rising = pages.every(({ pageNumber }, i) => pageNumber > (pages[i - 1]?.pageNumber ?? 0));
    return rising ? pages : pages.map((page, i) => ({ ...page, pageNumber: i + 1 }));
  }

  async extractPDFPages(pdfPath: string): Promise<PageImage[]> {
    logEvent('image.pdf.open', { file: fileRef(pdfPath) });
    return this.#pdfProcessor.extractPagesWithProgress(pdfPath, this.#onPdfPage);
  }

  /** Makes pages ready for OCR. Those that are keep their file, since all pages of a book would fill the memory. */
  async preprocessImages(pages: readonly PageImage[], onProgress?: OnProgress): Promise<PageImage[]> {
    const prepared: PageImage[] = [];
    for (const page of pages) {
      prepared.push(page.isReady ? page : await preprocessImage(page));
      onProgress?.(prepared.length, pages.length);
    }
    return prepared;
  }

  /** Makes pages ready for OCR, each with a small JPEG of it. All of them are held in memory. */
  async preprocessPagesWithThumbnails(
    pages: readonly PageImage[],
    onProgress?: OnProgress,
  ): Promise<{ image: PageImage; thumbnail: Buffer }[]> {
    const prepared: { image: PageImage; thumbnail: Buffer }[] = [];
    for (const page of pages) {
      const image = await preprocessImage(page);
      const thumbnail = await createThumbnail(image);
      logEvent('image.thumb.page', { page: page.pageNumber, bytes: thumbnail.length });
      prepared.push({ image, thumbnail });
      onProgress?.(prepared.length, pages.length);
    }
    logEvent('image.thumbs.done', { count: prepared.length });
    return prepared;
  }

  /** Removes the pages that stand in a temporary folder. */
  cleanup(): Promise<void> {
    return this.#pdfProcessor.cleanup();
  }
}
