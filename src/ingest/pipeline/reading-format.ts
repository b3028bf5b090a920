import { detectFormat, isPdfFormat } from '../../shared/document-formats';
import { hasTextLayer } from '../readers/probe-pdf';

/** The format that a file has to be read as: a PDF without a single word in it is a scan, unless a format is given. */
export async function readingFormat(path: string, explicitFormat?: string): Promise<string> {
  const format = detectFormat(path, explicitFormat);
  if (!isPdfFormat(format) || explicitFormat || (await hasTextLayer(path))) return format;
  return 'pdf-scanned';
}
