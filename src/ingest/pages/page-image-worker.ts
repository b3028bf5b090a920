/*
 * Runs in a process of its own: it takes a request over the worker port, turns files into pages
 * with thumbnails and posts back progress, then one result or one error. The message handler
 * leaves the work to `preparePages`, which first collects the images and then prepares them two at
 * a time. Whatever that throws becomes the error message, so a failure reaches the other side as
 * data.
 */
import type { UnreadFile } from '../../shared/extraction';
import { errorMessageOf } from '../../shared/logging/errors';
import { workerPort } from '../../shared/node/worker-port';
import { processWithConcurrency } from '../process-with-concurrency';
import { ImagePreprocessor } from './image-preprocessor';
import type { PreparedPage, PreprocessReply, PreprocessRequest, PreprocessResultMessage } from './page-image-messages';
import { createThumbnail, preprocessImage } from './prepare-page';

const reply = (message: PreprocessReply) => workerPort.post(message);

async function handlePreprocessMessage(message: unknown): Promise<void> {
  const request = message as PreprocessRequest;
  if (request.type !== 'preprocess') return;
  try {
    reply(await preparePages(request));
  } catch (error) {
    reply({ type: 'error', message: errorMessageOf(error), stack: (error as Error).stack });
  }
}

workerPort.onMessage(handlePreprocessMessage);

const tellProgress = (current: number, total: number) => reply({ type: 'progress', current, total });

/** One bad file doesn't keep the others out: it is named. Of several, all may be. Throws when the only file can't be read. */
async function preparePages({ inputPaths, pdfOutputDir }: PreprocessRequest): Promise<PreprocessResultMessage> {
  if (inputPaths.length === 0) throw new Error('There is no file to add. Choose one and try again.');
  const preprocessor = new ImagePreprocessor({ pdfOutputDir, onPdfPage: tellProgress });
  const pages: PreparedPage[] = [];
  const unreadFiles: UnreadFile[] = [];
  let lastError: unknown;
  // Keeps the error itself besides its text, because the failure of a lone file is thrown again as
  // it was.
  const leaveOut = (path: string, error: unknown) => {
    unreadFiles.push({ path, reason: errorMessageOf(error) });
    lastError = error;
  };
  const images = await preprocessor.scanMultipleInputs(inputPaths, leaveOut);
  // With three finished PDF pages and one photo, counting starts at 3 of 4 and the photo makes it
  // 4 of 4.
  let done = images.filter(({ isReady }) => isReady).length; // the pages of PDFs were told when they were drawn
  await processWithConcurrency(images, 2, async (image) => {
    const { path, pageNumber, sourceDocument } = image;
    try {
      const thumbnail = await createThumbnail(await preprocessImage(image));
      pages.push({ image: { path, pageNumber, sourceDocument }, thumbnailBase64: thumbnail.toString('base64') });
    } catch (error) {
      // A page with a source document is named by it, so two bad pages of one PDF put that PDF in
      // the list twice.
      leaveOut(sourceDocument ?? path, error);
    }
    if (!image.isReady) done++;
    tellProgress(done, images.length);
  });
  if (pages.length === 0 && lastError && inputPaths.length === 1) throw lastError;
  // Two at a time finish in no fixed order, hence the sort.
  return { type: 'result', pages: pages.sort((a, b) => a.image.pageNumber - b.image.pageNumber), unreadFiles };
}
