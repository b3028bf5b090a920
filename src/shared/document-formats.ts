/** What a file is to the import: a text that is read directly, or page images for the OCR. */
export type DocumentFormat = 'txt' | 'html' | 'docx' | 'epub' | 'pdf-digital' | 'image';

export const inputFormatByExtension: Readonly<Record<string, DocumentFormat>> = {
  '.txt': 'txt',
  '.text': 'txt',
  '.html': 'html',
  '.htm': 'html',
  '.docx': 'docx',
  '.epub': 'epub',
  '.pdf': 'pdf-digital',
  '.jpg': 'image',
  '.jpeg': 'image',
  '.png': 'image',
  '.webp': 'image',
};

/** What the drop areas and file pickers of the window take: extensions by MIME type. */
export const acceptedFileTypes: Readonly<Record<string, readonly string[]>> = {
  'application/pdf': ['.pdf'],
  'image/png': ['.png'],
  'image/jpeg': ['.jpg', '.jpeg'],
  'image/webp': ['.webp'],
  'application/epub+zip': ['.epub'],
  'text/plain': ['.txt'],
  'text/html': ['.html', '.htm'],
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': ['.docx'],
};

const extensionOf = (path: string): string => /[^/\\](\.[^./\\]+)$/.exec(path)?.[1]?.toLowerCase() ?? '';

/** Whether a file of this name can be imported at all. */
export const isSupportedFile = (path: string): boolean => Object.hasOwn(inputFormatByExtension, extensionOf(path));

/**
 * The format of a file by its name. An explicit format wins and is not checked; an unknown extension counts as an
 * image. A PDF is "pdf-digital" whatever it holds: only reading it tells.
 */
export function detectFormat(path: string, explicitFormat?: string): string {
  return explicitFormat || (isSupportedFile(path) ? inputFormatByExtension[extensionOf(path)]! : 'image');
}

export const needsOCR = (format: string): boolean => format === 'image' || format === 'pdf-scanned';

export const isPdfFormat = (format: string): boolean => format === 'pdf-digital';

export const supportsMarkupEnrichment = (format: string): boolean => ['epub', 'docx', 'html'].includes(format);
