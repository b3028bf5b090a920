import { dirname } from 'node:path';
import type * as Sentry from '@sentry/node';
import { sanitizeLogTextStrict } from '../shared/logging/sanitize';
import { scrubCrashEvent } from '../shared/scrub-crash-event';

/** What may look at a report before it leaves. Others would add console lines, addresses, source code or variables. */
const integrations = ['EventFilters', 'FunctionToString', 'LinkedErrors', 'Dedupe', 'Context'];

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

/** Loads and starts the client for crash reports. Without consent it lets no report through. */
export async function initCrashReports(options: CrashReportOptions): Promise<CrashReports> {
  const client: typeof Sentry = await import('@sentry/node');
  client.init({
    dsn: options.dsn,
    release: `Quorvan@${options.version}`,
    environment: options.isPackaged ? 'production' : 'development',
    includeServerName: false,
    tracesSampleRate: 0,
    sendClientReports: false,
    ...crashReportFilters(options, client),
  });
  return {
    capture: (error, tags) =>
      client.withScope((scope) => {
        scope.setTags(tags);
        client.captureException(error);
      }),
    flush: () => client.flush(2000),
    stop: () => client.close(0),
  };
}

/** The options that keep a report free of what the user works on. */
function crashReportFilters(
  { hasConsent, installId }: Pick<CrashReportOptions, 'hasConsent' | 'installId'>,
  client: typeof Sentry,
): Sentry.NodeOptions {
  return {
    integrations: (defaults) => [
      ...defaults.filter(({ name }) => integrations.includes(name)),
      client.rewriteFramesIntegration({ root: dirname(import.meta.dirname) }),
    ],
    beforeSend: (event, hint) => {
      if (!hasConsent()) return null;
      hint.attachments = [];
      delete event.server_name; // the computer's name
      delete event.user;
      scrubCrashEvent(event, sanitizeLogTextStrict);
      event.tags = { ...event.tags, install_id: installId };
      return event;
    },
  };
}
