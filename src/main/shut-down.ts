import type { Shell } from '../desktop/shell';
import { cancelAllOcrJobs } from '../ingest/ocr-run/ocr-jobs';
import type { Library } from '../library/library';
import type { AnalyticsService } from '../maintenance/analytics-service';
import type { TraceFiles } from './trace-files';

interface ShutDownServices {
  readonly library: Library;
  readonly analyticsService: AnalyticsService;
  readonly traces: TraceFiles;
}

/** Ends the work and closes the library before Quorvan ends. The shell waits for it, but not for ever. */
export function shutDownWith({ app }: Shell, { library, analyticsService, traces }: ShutDownServices): void {
  app.on('window-all-closed', () => traces.debug('all windows are closed'));
  app.on('before-quit', async () => {
    await cancelAllOcrJobs();
    await analyticsService.flush();
    library.closeDatabase();
  });
}
