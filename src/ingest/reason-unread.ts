import { closeSync, openSync, readSync } from 'node:fs';
import { extname } from 'node:path';
import { detect } from 'jschardet';
import { type DocumentFormat, inputFormatByExtension } from '../shared/document-formats';
import { errorMessageOf } from '../shared/logging/errors';
import { isOlderFile } from './readers/zip-archive';

const text = /^text\//;

/** What a file of a format begins with. An archive may tell no more than that it is one. */
const kinds: Readonly<Record<DocumentFormat, RegExp>> = {
  'pdf-digital': /^application\/pdf$/,
  docx: /wordprocessingml|\/zip$/,
  epub: /[+/]zip$/,
  image: /^image\/(?:jpeg|png|webp)$/,
  txt: text,
  html: text,
};

/**
 * Why a file could not be read, in words for the user: the reader's own, unless the file is of another kind than its name
 * says. Ask only after a failure, for a photograph may be read whatever its name.
 */
export function reasonUnread(path: string, error: unknown): string {
  const reason = errorMessageOf(error);
  const format = inputFormatByExtension[extname(path).toLowerCase()];
  const kind = format && kindOf(path);
  if (!kind || kinds[format].test(kind)) return reason;
  if (kind === 'application/pdf') return 'This is a PDF. Name it .pdf and add it.';
  // What is no text is told so already.
  return kinds[format] === text
    ? reason
    : 'This file is of another kind than its name says. Save it as a PDF and add that.';
}

/** The media type of a file by its first bytes; undefined where they tell none. */
function kindOf(path: string): string | undefined {
  const start = Buffer.alloc(4096);
  try {
    const file = openSync(path, 'r');
    const length = readSync(file, start, 0, start.length, 0);
    closeSync(file);
    if (start.includes('%PDF-')) return 'application/pdf';
    if (isOlderFile(start)) return 'application/msword';
    const { mimeType } = detect(start.subarray(0, length));
    return length > 0 && mimeType !== 'application/octet-stream' ? (mimeType ?? undefined) : undefined;
  } catch {
    return undefined; // it is gone, or a folder
  }
}
