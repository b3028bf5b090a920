import type { RendererErrorReport } from '../../../shared/app';
import { scrubCrashEvent } from '../../../shared/scrub-crash-event';
import { crashEndpoint } from '../../build-settings';

/** Hands an error of the window to the main process's log. Never fails, so that no report makes another one. */
export function sendRendererErrorReport(report: RendererErrorReport): void {
  try {
    window.quorvan.diagnostics.reportRendererError(report).catch(() => {});
  } catch {
    // Without a bridge there is nobody to tell.
  }
}

let installed = false;
let crashReporterStarted = false;

/** Reports every error and rejected promise that nobody handled. */
export function installRendererErrorHandlers(): void {
  if (installed) return;
  installed = true;
  window.addEventListener('error', ({ error, message, filename, lineno, colno }) =>
    sendRendererErrorReport({
      source: 'window.onerror',
      message: error?.message || message || 'unknown error',
      stack: error?.stack,
      url: filename,
      lineno,
      colno,
    }),
  );
  window.addEventListener('unhandledrejection', ({ reason }) =>
    sendRendererErrorReport({
      source: 'unhandledrejection',
      message: reason instanceof Error ? reason.message : String(reason ?? 'unknown rejection'),
      stack: reason instanceof Error ? reason.stack : undefined,
    }),
  );
  void initCrashReporter();
}

/** The client's others would note what the user clicks on, which may be a name, and whole console lines. */
const integrations = ['EventFilters', 'FunctionToString', 'GlobalHandlers', 'LinkedErrors', 'Dedupe'];

/** Crash reports need an address in the build and the user's consent. A later answer counts from the next start. */
async function initCrashReporter(): Promise<void> {
  if (crashReporterStarted || !crashEndpoint) return;
  try {
    if ((await window.quorvan.analytics.getConsent()) !== true) return;
    const [{ init }, version] = await Promise.all([import('@sentry/browser'), window.quorvan.app.getVersion()]);
    init({
      dsn: crashEndpoint,
      release: `Quorvan@${version}`,
      environment: 'production',
      dataCollection: { userInfo: false, cookies: false, httpHeaders: false, httpBodies: [], urlQueryParams: false },
      tracesSampleRate: 0,
      sendClientReports: false,
      integrations: (all) => all.filter(({ name }) => integrations.includes(name)),
      beforeSend: (event) => {
        delete event.user;
        delete event.server_name;
        return scrubCrashEvent(event);
      },
    });
    crashReporterStarted = true;
  } catch {
    // The window works without crash reports.
  }
}
