import type { Shell } from '../desktop/shell';
import type { SettingsStore } from '../shared/services';
import { registerAnalyticsHandlers } from './analytics-channels';
import type { AnalyticsService } from './analytics-service';
import { registerDiagnosticsHandlers } from './diagnostics-channels';
import { registerFeedbackHandlers } from './feedback/feedback-channels';

interface MaintenanceDependencies {
  readonly shell: Shell;
  readonly store: SettingsStore;
  readonly analyticsService: AnalyticsService;
}

/** Answers what the window asks about usage events, feedback and diagnostics. */
export function registerMaintenanceChannels({ shell, store, analyticsService }: MaintenanceDependencies): void {
  registerAnalyticsHandlers(shell, analyticsService);
  registerFeedbackHandlers(shell, store, analyticsService);
  registerDiagnosticsHandlers(shell, analyticsService);
}
