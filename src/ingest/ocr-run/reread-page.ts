/*
 * Reads one stored page anew and saves the result over the old one only on success. The status
 * changes once the engine is ready, and a failure after that is recorded before it is thrown on.
 */
import type { PageReading } from '../../library/pages';
import type { ProjectRepository } from '../../library/project-repository';
import { errorMessageOf } from '../../shared/logging/errors';
import { isReplaced, type OcrJob } from './ocr-jobs';
import { contextFrom, readStoredPage } from './read-stored-page';

/** Reads a page again. It keeps the text it has until the new one is there. */
export async function rereadPage(job: OcrJob, repository: ProjectRepository, pageNumber: number): Promise<PageReading> {
  const { projectId } = job;
  const page = repository.getPage(projectId, pageNumber);
  if (!page) throw new Error(`Page ${pageNumber} does not exist`);
  // For page 1 this asks for page 0; contextFrom turns a missing text into an empty string.
  const previousText = contextFrom(repository.getPageOCRText(projectId, pageNumber - 1));
  let hasBegun = false;
  const onReady = () => {
    hasBegun = true;
    repository.updatePageOCRStatus(projectId, pageNumber, 'processing');
  };
  try {
    const reading = await readStoredPage(job, page, previousText, { onReady });
    repository.savePageOCRResult(projectId, pageNumber, reading);
    return reading;
  } catch (error) {
    // A failure before onReady, such as a missing input file, leaves the page's status as it was.
    if (hasBegun && !isReplaced(job)) {
      if (job.signal.aborted) repository.updatePageOCRStatus(projectId, pageNumber, 'pending');
      else repository.setPageOCRError(projectId, pageNumber, errorMessageOf(error));
    }
    // After a cancellation the caller gets the abort reason, whatever error came out of the
    // reading.
    job.signal.throwIfAborted();
    throw error;
  }
}
