/*
 * Registers the channels for ingest, review, the library and export, and links them where one
 * needs another. The library gets functions that stop work in the other rooms, so it needn't know
 * them itself. The start calls this once the library has been started.
 */
import { registerIngestChannels } from '../ingest/channels';
import { cancelAllOcrJobs } from '../ingest/ocr-run/ocr-jobs';
import { isPreparingPages } from '../ingest/parsing-channels';
import { stopAllWork, stopProjectWork } from '../ingest/stop-work';
import { registerLibraryChannels } from '../library/channels';
import type { Library } from '../library/library';
import { registerExportHandlers } from '../library/old-audio/export-channels';
import { registerReviewChannels } from '../review/channels';
import type { IpcDependencies } from './dependencies';
import type { TraceFiles } from './trace-files';

interface RoomServices extends IpcDependencies {
  readonly library: Library;
  readonly traces: TraceFiles;
}

/** Answers everything about documents and the library, and ends that work before Quorvan ends. */
export function openRooms(services: RoomServices): void {
  const { shell, library, traces } = services;

  registerIngestChannels({ ...services, appendDebugLog: traces.debug });
  // Comes before the library's channels, which need these two functions.
  const { stopProjectDetection, stopDetection } = registerReviewChannels(services);
  registerLibraryChannels({
    ...services,
    isPreparingPages,
    // The inner call means the imported function, not this property, so it doesn't call itself.
    stopProjectWork: async (projectId) => {
      await Promise.all([stopProjectWork(projectId), stopProjectDetection(projectId)]);
    },
    stopWork: async () => {
      await Promise.all([stopAllWork(), stopDetection()]);
    },
  });

  registerExportHandlers(services);

  shell.app.on('window-all-closed', () => traces.debug('all windows are closed'));
  shell.app.on('before-quit', async () => {
    // Jobs end before the database closes, so that none of them still needs it.
    await cancelAllOcrJobs();
    library.closeDatabase();
  });
}
