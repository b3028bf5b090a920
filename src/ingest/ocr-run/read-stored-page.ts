import { existsSync } from 'node:fs';
import type { PageReading } from '../../library/pages';
import { formatCodedError } from '../../shared/coded-errors';
import type { PageRecord } from '../../shared/project';
import { preprocessImage } from '../pages/prepare-page';
import { formatOf } from '../pages/scan-directory';
import type { OcrJob } from './ocr-jobs';

const contextLength = 500;

/** What the engine is told of the page before. */
export const contextFrom = (text: string | null | undefined): string => (text ?? '').slice(-contextLength);

export const hasInput = ({ sourcePath }: PageRecord): boolean => existsSync(sourcePath);

export const inputMissing = ({ pageNumber, sourcePath }: PageRecord): Error =>
  new Error(
    formatCodedError('OCR_INPUT_MISSING', `Page ${pageNumber}: Input file is missing: ${sourcePath}`, {
      page: pageNumber,
    }),
  );

interface ReadPageEvents {
  /** The image and the engine are there, and the reading begins. */
  onReady?(): void;
  onText?(text: string): void;
}

/** Reads a stored page. A cancelled job fails with an "AbortError", even when the page was nearly done. */
export async function readStoredPage(
  { config, session, signal }: OcrJob,
  page: PageRecord,
  previousText: string,
  { onReady, onText }: ReadPageEvents = {},
): Promise<PageReading> {
  if (!hasInput(page)) throw inputMissing(page);
  const { pageNumber, sourcePath: path } = page;
  const image = await preprocessImage({ path, pageNumber, format: formatOf(path) });
  await session.startOCR();
  signal.throwIfAborted();
  onReady?.();
  const sourceLanguageHint = page.detectedLanguage ?? config.language?.sourceLanguageHint;
  const reading = await session.ocrPage(image, { previousText, sourceLanguageHint, onText });
  signal.throwIfAborted();
  return reading;
}
