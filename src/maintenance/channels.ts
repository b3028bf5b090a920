import type { Shell } from '../desktop/shell';
import { registerAnalyticsHandlers } from './analytics-channels';
import type { AnalyticsService } from './analytics-service';
import { registerDiagnosticsHandlers } from './diagnostics-channels';

interface MaintenanceDependencies {
  readonly shell: Shell;
  readonly analyticsService: AnalyticsService;
}

/** Answers what the window asks about usage events and diagnostics. */
export function registerMaintenanceChannels({ shell, analyticsService }: MaintenanceDependencies): void {
  registerAnalyticsHandlers(shell, analyticsService);
  registerDiagnosticsHandlers(shell, analyticsService);
}
