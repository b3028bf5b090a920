import { mkdir, rm, writeFile } from 'node:fs/promises';
import { basename, extname, join } from 'node:path';
import { fileRef } from '../../shared/logging/field-kinds';
import { logEvent } from '../../shared/logging/log-event';
import { processWithConcurrency } from '../process-with-concurrency';
import { withPdf } from '../readers/pdf-document';
import { type DrawingOptions, drawPdfPage } from './draw-pdf-page';
import type { PageImage } from './page-image';
import { claimTempDir, createOwnedTempDir } from './temp-folders';

/** One is drawn while others are compressed. */
const pagesAtOnce = 4;

interface ExtractorOptions extends DrawingOptions {
  readonly outputDir?: string;
}

/** Draws the pages of a PDF into image files: in the folder it is given, or in a temporary one that `cleanup` removes. */
export class PdfPageExtractor {
  readonly #outputDir?: string;
  readonly #drawing: DrawingOptions;
  #tempDir?: string;

  constructor({ outputDir, ...drawing }: ExtractorOptions = {}) {
    this.#outputDir = outputDir;
    this.#drawing = drawing;
  }

  async extractPagesWithProgress(
    pdfPath: string,
    onProgress?: (done: number, total: number) => void,
  ): Promise<PageImage[]> {
    logEvent('pdf.extract.start', { file: fileRef(pdfPath) });
    const name = basename(pdfPath, extname(pdfPath));
    const { format = 'jpeg' } = this.#drawing;
    return withPdf(pdfPath, async (document) => {
      const dir = await this.#ensureOutputDir();
      const numbers = Array.from({ length: document.numPages }, (_, index) => index + 1);
      const pages: PageImage[] = [];
      let done = 0;
      await processWithConcurrency(numbers, pagesAtOnce, async (pageNumber) => {
        const page = await document.getPage(pageNumber);
        const stem = join(dir, `${name}-page-${String(pageNumber).padStart(4, '0')}`);
        const image = await drawPdfPage(page, this.#drawing);
        const path = await writeNewFile(stem, format === 'png' ? '.png' : '.jpg', image);
        pages[pageNumber - 1] = { path, pageNumber, format, isReady: format === 'jpeg' };
        page.cleanup();
        onProgress?.(++done, document.numPages);
      });
      return pages;
    });
  }

  async #ensureOutputDir(): Promise<string> {
    if (this.#outputDir) {
      await mkdir(this.#outputDir, { recursive: true });
      return this.#outputDir;
    }
    this.#tempDir ??= await createOwnedTempDir();
    await claimTempDir(this.#tempDir);
    return this.#tempDir;
  }

  /** Removes the temporary folder, never one that was given. */
  async cleanup(): Promise<void> {
    if (!this.#tempDir) return;
    await rm(this.#tempDir, { recursive: true, force: true });
    logEvent('image.folder.removed');
  }
}

/** Two documents may share a name, so a file that is there keeps its place and the new one gets a number. */
async function writeNewFile(stem: string, extension: string, bytes: Buffer): Promise<string> {
  for (let copy = 1; ; copy++) {
    const path = `${stem}${copy > 1 ? `-${copy}` : ''}${extension}`;
    try {
      await writeFile(path, bytes, { flag: 'wx' });
      return path;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    }
  }
}
