/*
 * Registers the window's maintenance channels by handing the shell to one registration function
 * for each area. Usage events, feedback and diagnostics get the same analytics service, so they
 * share one state of consent; the store goes to feedback alone.
 */
import type { Shell } from '../desktop/shell';
import type { SettingsStore } from '../shared/services';
import { registerAnalyticsHandlers } from './analytics-channels';
import type { AnalyticsService } from './analytics-service';
import { registerDiagnosticsHandlers } from './diagnostics-channels';
import { registerFeedbackHandlers } from './feedback/feedback-channels';
import type { ObservabilitySinkRegistry } from './observability';
import { setUpAutoUpdater } from './updates/auto-updater';
import { registerUpdateHandlers } from './updates/update-channels';

interface MaintenanceDependencies {
  readonly shell: Shell;
  readonly store: SettingsStore;
  readonly analyticsService: AnalyticsService;
  readonly observability: ObservabilitySinkRegistry;
}

/** Answers what the window asks about usage events, updates, feedback and diagnostics. */
export function registerMaintenanceChannels(deps: MaintenanceDependencies): void {
  const { shell, store, analyticsService, observability } = deps;
  registerAnalyticsHandlers(shell, analyticsService);
  // The updater is set up first, since the update channels need what it returns; it is also the
  // one part here that gets the observability registry.
  registerUpdateHandlers(shell, setUpAutoUpdater({ shell, observability }));
  registerFeedbackHandlers(shell, store, analyticsService);
  registerDiagnosticsHandlers(shell, analyticsService);
}
