import type { ErrorEvent, EventHint, StackFrame } from '@sentry/browser';
import { sanitizeLogTextStrict } from '../shared/logging/sanitize';
import { scrubCrashEvent } from '../shared/scrub-crash-event';

interface CrashReportOptions {
  readonly dsn: string;
  readonly version: string;
  readonly isPackaged: boolean;
  readonly installId: string;
  hasConsent(): boolean;
}

export interface CrashReports {
  capture(error: unknown, tags: Readonly<Record<string, string>>): void;
  flush(): Promise<unknown>;
  stop(): Promise<unknown>;
}

/** Loads and starts the window's client for crash reports here too. Without consent it lets no report through. */
export async function initCrashReports(options: CrashReportOptions): Promise<CrashReports> {
  const sentry = await import('@sentry/browser');
  const client = new sentry.BrowserClient({
    dsn: options.dsn,
    release: `Quorvan@${options.version}`,
    environment: options.isPackaged ? 'production' : 'development',
    tracesSampleRate: 0,
    sendClientReports: false,
    dataCollection: { userInfo: false }, // or the service notes the user's address
    transport: sentry.makeFetchTransport,
    stackParser: sentry.defaultStackParser,
    // Others would add console lines, addresses, source code or variables.
    integrations: [
      sentry.eventFiltersIntegration(),
      sentry.linkedErrorsIntegration(),
      sentry.dedupeIntegration(),
      sentry.rewriteFramesIntegration({ iteratee: withoutFolder }),
    ],
    beforeSend: (event, hint) => crashReportFilter(options, event, hint),
  });
  client.init();
  const scope = new sentry.Scope();
  scope.setClient(client);
  return {
    capture: (error, tags) => void scope.clone().setTags(tags).captureException(error),
    flush: async () => client.flush(2000),
    stop: async () => client.close(0),
  };
}

/** Names the script alone, in the form of the service for files of an application. */
const withoutFolder = (frame: StackFrame): StackFrame => ({
  ...frame,
  filename: frame.filename?.replace(/^(?:.*[/\\])?/, 'app:///'),
});

/** Keeps a report free of what the user works on. */
function crashReportFilter({ hasConsent, installId }: CrashReportOptions, event: ErrorEvent, hint: EventHint) {
  if (!hasConsent()) return null;
  hint.attachments = [];
  delete event.server_name; // the computer's name
  delete event.user;
  scrubCrashEvent(event, sanitizeLogTextStrict);
  event.platform = 'node';
  event.contexts = { runtime: { name: 'node', version: process.versions.node }, os: { name: process.platform } };
  event.tags = { ...event.tags, install_id: installId };
  return event;
}
