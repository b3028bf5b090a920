import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { assertImageFits } from '../pages/page-image';

/** Loads the PDF library with its worker code, which takes a moment the first time. */
export async function loadPdfTextLibrary() {
  const [library] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    // @ts-expect-error The worker has no types. Once loaded, it serves in this process.
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  return library;
}

/** Opens a PDF, hands it to `use` and closes it afterwards. A file that is locked, cut or no PDF fails with a text for the user. */
export async function withPdf<T>(path: string, use: (document: PDFDocumentProxy) => Promise<T>): Promise<T> {
  const { getDocument, VerbosityLevel } = await loadPdfTextLibrary();
  const data = await readFile(path);
  if (isCut(data)) throw new Error('This PDF is incomplete: its end is missing. Get a whole copy and add that one.');
  assertImagesFit(data);
  const resources = dirname(createRequire(import.meta.url).resolve('pdfjs-dist/package.json'));
  const task = getDocument({
    data: new Uint8Array(data),
    isEvalSupported: false,
    fontExtraProperties: true, // the names of signs, for those that have no text
    useSystemFonts: true,
    cMapUrl: join(resources, 'cmaps/'),
    standardFontDataUrl: join(resources, 'standard_fonts/'),
    wasmUrl: join(resources, 'wasm/'),
    iccUrl: join(resources, 'iccs/'),
    verbosity: VerbosityLevel.ERRORS, // warnings can quote the document
  });
  try {
    const document = await task.promise;
    if (document.numPages === 0) throw damagedPdf();
    return await use(document);
  } catch (error) {
    throw explain(error as Error);
  } finally {
    await task.destroy();
  }
}

/** In a whole PDF, the place of its table of objects and a mark follow the last object. */
const isCut = (data: Buffer): boolean =>
  ['startxref', '%%EOF'].every((mark) => data.lastIndexOf('endobj') > data.lastIndexOf(mark));

/** Each image has its size in a description that is never compressed, right in front of its own bytes. */
function assertImagesFit(data: Buffer): void {
  for (let at = data.indexOf('/Width'); at >= 0; at = data.indexOf('/Width', at + 1)) {
    const [before, after] = [data.toString('latin1', Math.max(0, at - 500), at), data.toString('latin1', at, at + 500)];
    const description = before.slice(before.lastIndexOf('obj') + 1) + after.split('stream')[0];
    const [width, height] = ['Width', 'Height'].map((name) => Number(description.match(`/${name}\\s+(\\d+)`)?.[1]));
    if (width && height) assertImageFits(width, height);
  }
}

/** A damaged page is only found when it is read. */
function explain(cause: Error): Error {
  if (cause.name === 'PasswordException') {
    return new Error('This PDF is locked with a password. Save a copy without the password and add that one.', {
      cause,
    });
  }
  return ['InvalidPDFException', 'UnknownErrorException'].includes(cause.name) ? damagedPdf(cause) : cause;
}

export const damagedPdf = (cause?: Error): Error =>
  new Error('This PDF is damaged and cannot be opened. Get a new copy and add that one.', { cause });
