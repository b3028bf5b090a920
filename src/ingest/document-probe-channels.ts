/*
 * Answers questions about a file before its import, leaving the reading to a document worker. Each
 * path from a request is checked against the allowed roots first, so a refused path never reaches
 * the worker.
 */
import { handleLimited } from '../desktop/handle-limited';
import { detectFormat } from '../shared/document-formats';
import { assertPathWithinRoots, SecurityError } from '../shared/node/guards';
import { hasCuda } from './has-cuda';
import { inDocumentWorker, warmUpWorker } from './in-document-worker';
import type { IngestDependencies } from './ingest-dependencies';

/** A look into a document before it is imported, and at what could read it. */
export function registerDocumentProbeHandlers({ shell, getAllowedRoots }: IngestDependencies): void {
  shell.handle('app:hasCuda', hasCuda);
  shell.handle('pdfReader:warmUp', () => warmUpWorker(shell));

  handleLimited(shell, 'project:detectPdfMode', { limit: 'readOperation' }, async (_, path) => {
    try {
      // The "await" is needed: without it a failure in the worker would pass by the catch, and the
      // finally step would run while the task is still going.
      return await inDocumentWorker(shell, 'detectPdfMode', assertPathWithinRoots(path, getAllowedRoots()));
    } catch (error) {
      // Only a refused path gets this wording; other errors go on unchanged.
      if (error instanceof SecurityError) throw new Error('Quorvan may not read this file. Add it again.');
      throw error;
    } finally {
      warmUpWorker(shell); // the import comes next
    }
  });

  handleLimited(shell, 'project:getDocumentMetadata', { limit: 'readOperation' }, async (_, path) => {
    try {
      const allowed = assertPathWithinRoots(path, getAllowedRoots());
      if (detectFormat(allowed) !== 'epub') return null; // no other reader finds any
      return await inDocumentWorker(shell, 'readMetadata', allowed);
    } catch {
      // Metadata is optional, so a refused path or an unreadable file gives null like a file that
      // has none.
      return null;
    }
  });
}
