import type { UnreadFile } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { workerPort } from '../../shared/worker-port';
import { processWithConcurrency } from '../process-with-concurrency';
import { ImagePreprocessor } from './image-preprocessor';
import type { PageImageReply, PageImageRequest, PreparedPage, PreparedPages } from './page-image-messages';
import { createThumbnail, preprocessImage } from './prepare-page';

const reply = (message: PageImageReply) => workerPort.post(message);

workerPort.onMessage(async (message) => {
  const request = message as PageImageRequest;
  if (request.type !== 'preprocess') return;
  try {
    reply({ type: 'result', ...(await preparePages(request)) });
  } catch (error) {
    reply({ type: 'error', message: errorMessageOf(error), stack: (error as Error).stack });
  }
});

const tellProgress = (current: number, total: number) => reply({ type: 'progress', current, total });

/** One bad file doesn't keep the others out: it is named. Throws when no file can be read. */
async function preparePages({ inputPaths, pdfOutputDir }: PageImageRequest): Promise<PreparedPages> {
  const preprocessor = new ImagePreprocessor({ pdfOutputDir, onPdfPage: tellProgress });
  const pages: PreparedPage[] = [];
  const unreadFiles: UnreadFile[] = [];
  let lastError: unknown;
  const leaveOut = (path: string, error: unknown) => {
    unreadFiles.push({ path, reason: errorMessageOf(error) });
    lastError = error;
  };
  const images = await preprocessor.scanMultipleInputs(inputPaths, leaveOut);
  let done = images.filter(({ isReady }) => isReady).length; // the pages of PDFs were told when they were drawn
  await processWithConcurrency(images, 2, async (image) => {
    const { path, pageNumber, sourceDocument } = image;
    try {
      const thumbnail = await createThumbnail(await preprocessImage(image));
      pages.push({ path, pageNumber, sourceDocument, thumbnailBase64: thumbnail.toString('base64') });
    } catch (error) {
      leaveOut(sourceDocument ?? path, error);
    }
    if (!image.isReady) done++;
    tellProgress(done, images.length);
  });
  if (pages.length === 0 && lastError) throw lastError;
  return { pages: pages.sort((a, b) => a.pageNumber - b.pageNumber), unreadFiles };
}
