import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { giveUpFolder } from '../desktop/give-up';
import type { Shell } from '../desktop/shell';
import { speak, t } from '../desktop/texts';
import { Library } from '../library/library';
import { CURRENT_SCHEMA_VERSION } from '../library/schema';
import { AnalyticsService } from '../maintenance/analytics-service';
import { registerMaintenanceChannels } from '../maintenance/channels';
import { initObservability } from '../maintenance/start-observability';
import { createApiKeys } from '../settings/api-keys';
import { registerSettingsChannels } from '../settings/channels';
import { moveOldSettings } from '../settings/move-old-settings';
import { openSettings } from '../settings/settings-file';
import { applyStoredTheme } from '../settings/theme';
import { configureFileLogging } from '../shared/logging/log-file';
import { LOGS_FOLDER, MODELS_FOLDER, OCR_DATA_FOLDER, SETTINGS_FILE } from '../shared/user-data';
import { createAllowedRoots } from './allowed-roots';
import type { IpcDependencies } from './dependencies';
import { registerDialogHandlers } from './dialog-channels';
import { openMainWindow, tellTrouble } from './main-window';
import { completionNotifier } from './notify-completion';
import { reportTargets } from './report-targets';
import { isTestRun } from './run-mode';
import type { TraceFiles } from './trace-files';
import { windowRequests } from './window-requests';
import { writeModelCacheReport } from './write-model-cache-report';

/**
 * Starts Quorvan on a desktop. The window opens early; what it asks for waits until the room that answers it is there.
 * Throws, with a text for the user, when Quorvan can't work: it must not go on then.
 */
export async function onAppReady(shell: Shell, traces: TraceFiles): Promise<void> {
  const { app } = shell;
  if (app.isPackaged && isTestRun()) throw new Error('The test run mode is not allowed in packaged builds');
  traces.start();
  const userData = dataFolderOf(shell);

  // What every room needs
  const settingsStore = openSettings(userData);
  speak(String(settingsStore.get('ui.language') ?? app.locale()));
  const apiKeys = createApiKeys(settingsStore, shell.keychain, userData);
  const roots = createAllowedRoots(shell, settingsStore);
  const analyticsService = new AnalyticsService(settingsStore, {
    ...reportTargets,
    version: app.version,
    isPackaged: app.isPackaged,
  });
  app.on('quit', () => analyticsService.flush());
  const library = new Library(userData, shell.keychain, settingsStore);
  const dependencies: IpcDependencies = {
    shell,
    store: settingsStore,
    analyticsService,
    getDb: () => library.db,
    getProjectRepo: () => library.repository,
    getAllowedRoots: roots.getAllowedRoots,
    hasApiKey: apiKeys.hasApiKey,
    grantPaths: roots.registerGrantedPaths,
    getOutputFolder: roots.getOutputFolder,
    getDecryptedApiKey: apiKeys.getDecryptedApiKey,
    maybeNotifyCompletion: completionNotifier(shell, settingsStore),
  };

  // The window. Its browser takes longest to start: everything else gets ready meanwhile
  applyStoredTheme(shell, settingsStore);
  shell.serve(
    windowRequests({
      getAllowedRoots: roots.getAllowedRoots,
      crashReportOrigin: reportTargets.crashReportDsn && new URL(reportTargets.crashReportDsn).origin,
      hasConsent: () => analyticsService.getConsent() === true,
    }),
  );
  traces.mark('protocol registered');
  const opening = openMainWindow(shell, traces);

  // The log, and what reports failures from now on
  try {
    configureFileLogging(join(userData, LOGS_FOLDER));
  } catch (error) {
    console.error('Failed to configure file logging:', error);
  }
  const observability = initObservability({ shell, analytics: analyticsService, schema: CURRENT_SCHEMA_VERSION });
  const reportPath = process.env.QUORVAN_MODEL_CACHE_REPORT;
  if (app.isPackaged && reportPath) void writeModelCacheReport(shell, reportPath, userData);

  // What the first page asks for
  moveOldSettings(settingsStore, apiKeys, (error, context) => observability.recordError(error, context));
  registerSettingsChannels({ ...dependencies, store: settingsStore, apiKeys });
  registerMaintenanceChannels({ ...dependencies, analyticsService, observability });
  registerDialogHandlers(shell, roots);

  // The rooms that work on documents bring large libraries along
  const { openRooms } = await import('./open-rooms');
  const { drawn } = await opening;
  traces.mark('window opened');
  traces.lifecycle(`install id: ${analyticsService.getInstallId()}`);

  // The library. Testing a large one takes a while, in which nothing else is answered
  await drawn;
  library.start();
  traces.mark('library opened');
  traces.mark('pre-handler registration');
  openRooms({ ...dependencies, library, traces });
  shell.startAnswering();
  traces.mark('ready');

  // Usage events, whose client takes a while to load
  analyticsService.initializeIfConsented();
  analyticsService.trackEvent('app_launched');

  if (settingsStore.trouble)
    tellTrouble(shell, t(`settings.file.${settingsStore.trouble}`, { file: join(userData, SETTINGS_FILE) }));
}

/** The data of an application that users start lies apart from that of its developers. */
function dataFolderOf({ app }: Shell): string {
  if (app.isPackaged) {
    app.setUserData(join(app.path('userData'), 'data'));
    process.env.QUORVAN_MODELS_DIR ||= join(app.path('userData'), MODELS_FOLDER);
  }
  const folder = app.path('userData');
  try {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
  } catch (error) {
    giveUpFolder(folder, error);
  }
  process.env.QUORVAN_OCR_DATA = join(folder, OCR_DATA_FOLDER);
  return folder;
}
