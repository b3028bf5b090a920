/*
 * Answers three requests from the window about diagnostics: open the log folder, put together a
 * bundle about the app and its recent log, and take in an error that the window itself ran into.
 * The folder is worked out once at registration, and the first two handlers share it. A reported
 * error is cut and sanitized first, then goes both to the log and to analytics.
 */
import { mkdirSync } from 'node:fs';
import { release } from 'node:os';
import { basename, join } from 'node:path';
import type { Shell } from '../desktop/shell';
import type { DiagnosticsBundle, RendererErrorReport } from '../shared/app';
import { logEvent } from '../shared/logging/log-event';
import { logFileName } from '../shared/logging/log-file';
import { sanitizeLogText } from '../shared/logging/sanitize';
import { LOGS_FOLDER } from '../shared/user-data';
import type { AnalyticsService } from './analytics-service';
import { readRecentLogBlocks } from './recent-log';

/**
 * Sources that the log may name. A different one is logged as "renderer".
 */
const windowSources = ['window.onerror', 'unhandledrejection', 'error-boundary'];

/** Shows the log to the user, gathers what helps to find a fault, and records the window's own errors. */
export function registerDiagnosticsHandlers(shell: Shell, analytics: AnalyticsService): void {
  const logsFolder = join(shell.app.path('userData'), LOGS_FOLDER);

  shell.handle('diagnostics:openLogsFolder', async () => {
    try {
      mkdirSync(logsFolder, { recursive: true });
    } catch {
      // Opening it says why.
    }
    // A non-empty answer is the reason for failure, and the window gets it as a value instead of
    // an exception.
    const error = await shell.openFolder(logsFolder);
    return error ? { success: false, error } : { success: true, path: logsFolder };
  });

  shell.handle('diagnostics:getBundle', () => {
    const bundle: DiagnosticsBundle = {
      appVersion: shell.app.version,
      platform: process.platform,
      osVersion: release(),
      arch: process.arch,
      installId: analytics.getInstallId(),
      logFile: join(logsFolder, logFileName),
      recentLogs: readRecentLogBlocks(logsFolder, 80),
      generatedAt: new Date().toISOString(),
    };
    return { bundle, text: formatDiagnosticsBundle(bundle) };
  });

  shell.handle('diagnostics:reportRendererError', (_sender, report) => {
    recordWindowError(report, analytics);
    return { received: true as const };
  });
}

/**
 * Only the file name of the log goes into the text, so the user's folder stays out of it, while
 * the bundle keeps the full path. Null logs get the notice, but an empty text stays empty.
 */
const formatDiagnosticsBundle = (bundle: DiagnosticsBundle): string =>
  [
    'Quorvan diagnostics bundle',
    '==========================',
    `Generated:  ${bundle.generatedAt}`,
    `Version:    ${bundle.appVersion}`,
    `Platform:   ${bundle.platform} (${bundle.arch})`,
    `OS version: ${bundle.osVersion}`,
    `Install id: ${bundle.installId}`,
    `Log file:   ${basename(bundle.logFile)} (in the user-data folder)`,
    '',
    'Recent log lines, without personal data:',
    '----------------------------------------',
    bundle.recentLogs ?? '(no log file found)',
  ].join('\n');

/**
 * The report comes from the window and may be null or lack fields, so each field is read with a
 * fallback.
 */
function recordWindowError(report: Partial<RendererErrorReport> | null, analytics: AnalyticsService): void {
  const text = (value: unknown, length: number) => sanitizeLogText(String(value ?? '').slice(0, length));
  // An empty message takes the default too, which ?? would let through.
  const message = text(report?.message || 'Unknown error in the window', 2000);
  const stack = text(report?.stack, 6000);
  const source = text(report?.source, 60) || 'renderer';
  const url = text(report?.url, 200);

  const error = Object.assign(new Error(message), { stack });
  // The log gets a known source, analytics the reported one: "elsewhere" is logged as "renderer"
  // but tagged "elsewhere".
  logEvent('renderer.error', { source: windowSources.includes(source) ? source : 'renderer' }, error);
  analytics.captureError(error, url ? { source, url } : { source });
}
