import { errorMessageOf } from '../../shared/logging/errors';
import type { PageImageReply, PageImageRequest, PreparedPage } from '../../shared/page-image-messages';
import { workerPort } from '../../shared/worker-port';
import { ImagePreprocessor } from './image-preprocessor';
import { createThumbnail, preprocessImage } from './prepare-page';

const reply = (message: PageImageReply) => workerPort.post(message);

workerPort.onMessage(async (message) => {
  const request = message as PageImageRequest;
  if (request.type !== 'preprocess') return;
  try {
    reply({ type: 'result', pages: await preparePages(request) });
  } catch (error) {
    reply({ type: 'error', message: errorMessageOf(error), stack: (error as Error).stack });
  }
});

async function preparePages({ inputPaths, pdfOutputDir }: PageImageRequest): Promise<PreparedPage[]> {
  const preprocessor = new ImagePreprocessor({ pdfOutputDir, onPdfPage: () => reply({ type: 'rendered' }) });
  const images = await preprocessor.scanMultipleInputs(inputPaths);
  const pages: PreparedPage[] = [];
  for (const image of images) {
    const thumbnail = await createThumbnail(await preprocessImage(image));
    const { path, pageNumber, sourceDocument } = image;
    pages.push({ path, pageNumber, sourceDocument, thumbnailBase64: thumbnail.toString('base64') });
    reply({ type: 'progress', current: pages.length, total: images.length });
  }
  return pages;
}
