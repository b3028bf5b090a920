import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { PDFDocumentProxy } from 'pdfjs-dist';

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
  const resources = dirname(createRequire(import.meta.url).resolve('pdfjs-dist/package.json'));
  const task = getDocument({
    data: new Uint8Array(data),
    isEvalSupported: false,
    useSystemFonts: true,
    cMapUrl: join(resources, 'cmaps/'),
    standardFontDataUrl: join(resources, 'standard_fonts/'),
    wasmUrl: join(resources, 'wasm/'),
    iccUrl: join(resources, 'iccs/'),
    verbosity: VerbosityLevel.ERRORS, // warnings can quote the document
  });
  try {
    return await use(await task.promise.catch(explain));
  } finally {
    await task.destroy();
  }
}

/** In a whole PDF, the place of its table of objects and a mark follow the last object. */
const isCut = (data: Buffer): boolean =>
  ['startxref', '%%EOF'].every((mark) => data.lastIndexOf('endobj') > data.lastIndexOf(mark));

function explain(error: Error): never {
  if (error.name === 'PasswordException') {
    throw new Error('This PDF is locked with a password. Save a copy without the password and add that one.', {
      cause: error,
    });
  }
  if (error.name === 'InvalidPDFException') {
    throw new Error('This PDF is damaged and cannot be opened. Get a new copy and add that one.', { cause: error });
  }
  throw error;
}
