/*
 * Turns a path into page images and the text that OCR finds in them. The preprocessor first
 * collects the images, then prepares them, and only then is the session asked for its OCR engine.
 * Stage reports follow that order, and the preprocessor is cleaned up however the reading ends.
 */
import type { PipelineStage } from '../../shared/extraction';
import { logEvent } from '../../shared/logging/log-event';
import { cleanUp } from '../clean-up';
import type { OcrEvent } from '../ocr/ocr-engine';
import type { OcrSession } from '../ocr/ocr-session';
import { type OcrResult, processImages } from '../ocr/process-images';
import { ImagePreprocessor } from '../pages/image-preprocessor';
import type { PageImage } from '../pages/page-image';

export type ReadingStage = Extract<PipelineStage, 'scanning' | 'parsing' | 'ocr'>;
export type OnStage = (stage: ReadingStage, done: number, total: number) => void;

/** Reads a scanned document: a PDF, an image or a folder of images. */
export async function readScannedDocument(
  session: OcrSession,
  path: string,
  onStage: OnStage,
  onEvent?: (event: OcrEvent) => void,
): Promise<{ images: readonly PageImage[]; result: OcrResult }> {
  const { signal, config } = session;
  onStage('scanning', 0, 1);
  const preprocessor = new ImagePreprocessor({ onPdfPage: (done, total) => onStage('scanning', done, total) });
  try {
    const images = await preprocessor.scanInput(path);
    // An empty input fails here, before an engine has been started for it.
    if (!images.length) throw new Error(`No page images were found in ${path}`);
    logEvent('pipeline.images.found', { count: images.length });
    const prepared = await preprocessor.preprocessImages(images, (done, total) => onStage('scanning', done, total));
    // Stops a run that was cancelled during the preparation, before it starts OCR.
    signal.throwIfAborted();
    onStage('ocr', 0, prepared.length);
    const result = await processImages(await session.startOCR(), prepared, {
      ...config.language,
      signal,
      onProgress: (done, total) => onStage('ocr', done, total),
      onEvent,
    });
    // These are the images as they were found, not the prepared ones that OCR was given.
    return { images, result };
  } finally {
    await cleanUp(preprocessor.cleanup(), 5_000, 'page image cleanup');
  }
}
