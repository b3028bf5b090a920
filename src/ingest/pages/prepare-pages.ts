import type { UnreadFile } from '../../shared/extraction';
import { processWithConcurrency } from '../process-with-concurrency';
import { withPdf } from '../readers/pdf-document';
import { reasonUnread } from '../reason-unread';
import { ImagePreprocessor, isPdf } from './image-preprocessor';
import type { PageImage } from './page-image';
import { createThumbnail, preprocessImage } from './prepare-page';

interface PreparedPage {
  readonly image: Pick<PageImage, 'path' | 'pageNumber' | 'sourceDocument'>;
  readonly thumbnail: Uint8Array;
}

interface PreprocessRequest {
  /** Files and folders. */
  readonly inputPaths: readonly string[];
  /** Where the pages of PDFs are written. */
  readonly pdfOutputDir: string;
}

/**
 * The pages of documents, each with a small JPEG. One bad file doesn't keep the others out: it is named. Of several,
 * all may be. Throws when the only file can't be read.
 */
export async function preparePages(
  { inputPaths, pdfOutputDir }: PreprocessRequest,
  tellProgress: (current: number, total: number) => void,
): Promise<{ pages: readonly PreparedPage[]; unreadFiles: readonly UnreadFile[] }> {
  if (inputPaths.length === 0) throw new Error('There is no file to add. Choose one and try again.');
  let total = await countPages(inputPaths);
  let done = 0;
  const tellNextPage = () => tellProgress(Math.min(++done, total), total);
  const preprocessor = new ImagePreprocessor({ pdfOutputDir, onPdfPage: tellNextPage });
  const pages: PreparedPage[] = [];
  const unreadFiles: UnreadFile[] = [];
  const leaveOut = (path: string, error: unknown) => {
    unreadFiles.push({ path, reason: reasonUnread(path, error) });
  };
  const images = await preprocessor.scanMultipleInputs(inputPaths, leaveOut);
  total = Math.max(total, images.length);
  await processWithConcurrency(images, 2, async (image) => {
    const { path, pageNumber, sourceDocument } = image;
    try {
      const thumbnail = await createThumbnail(await preprocessImage(image));
      pages.push({ image: { path, pageNumber, sourceDocument }, thumbnail });
    } catch (error) {
      leaveOut(sourceDocument ?? path, error);
    }
    if (!image.isReady) tellNextPage(); // the pages of PDFs were told when they were drawn
  });
  if (pages.length === 0 && unreadFiles[0] && inputPaths.length === 1) throw new Error(unreadFiles.at(-1)!.reason);
  return { pages: pages.sort((a, b) => a.image.pageNumber - b.image.pageNumber), unreadFiles };
}

/** How many pages there are, folders and files that can't be read counted as one. */
async function countPages(paths: readonly string[]): Promise<number> {
  let count = 0;
  for (const path of paths) {
    count += isPdf(path) ? await withPdf(path, async ({ numPages }) => numPages).catch(() => 1) : 1;
  }
  return count;
}
