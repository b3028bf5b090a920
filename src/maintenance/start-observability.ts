import type { Shell } from '../desktop/shell';
import { classifyErrorType } from '../shared/logging/errors';
import { logEvent } from '../shared/logging/log-event';
import type { Analytics } from '../shared/services';
import { ObservabilitySinkRegistry } from './observability';
import { crashReportSink, logObservabilitySink, uncaughtExceptionOp, unhandledRejectionOp } from './sinks';

interface ObservabilityOptions {
  readonly shell: Shell;
  readonly analytics: Analytics;
  /** The version of the database's structure. */
  readonly schema?: number;
}

/**
 * Reports from now on what fails in a request handler or nowhere in particular, to the log and to the crash reports,
 * and writes the first line of this run into the log.
 */
export function initObservability({ shell, analytics, schema }: ObservabilityOptions): ObservabilitySinkRegistry {
  const observability = new ObservabilitySinkRegistry();
  observability.register(logObservabilitySink);
  observability.register(crashReportSink(analytics));
  instrumentIpcHandlers(shell, observability);
  installProcessErrorHooks(analytics, observability);
  const { platform, arch, versions } = process;
  logEvent('app.session.start', {
    app: shell.app.version,
    runtime: versions.node,
    platform: ['win32', 'darwin', 'linux'].includes(platform) ? platform : 'other',
    arch: ['x64', 'arm64', 'ia32'].includes(arch) ? arch : 'other',
    schema: schema === undefined ? undefined : String(schema),
    sinks: observability.sinkNames().join(', '),
  });
  return observability;
}

/** A handler's failure is recorded, and reaches the window as it is. */
function instrumentIpcHandlers(shell: Shell, observability: ObservabilitySinkRegistry): void {
  shell.wrapHandlers((channel, handler) => async (sender, ...args) => {
    const start = performance.now();
    try {
      return await handler(sender, ...args);
    } catch (error) {
      observability.recordError(error, { op: `ipc:${channel}`, channel, durationMs: performance.now() - start });
      throw error;
    }
  });
}

function installProcessErrorHooks(analytics: Analytics, observability: ObservabilitySinkRegistry): void {
  const report = (error: unknown, op: string, stage: string) => {
    observability.recordError(error, { op });
    analytics.trackEvent('error_occurred', { stage, error_type: classifyErrorType(error) });
  };
  process.on('uncaughtException', (error) => report(error, uncaughtExceptionOp, 'uncaught'));
  process.on('unhandledRejection', (reason) =>
    report(reason instanceof Error ? reason : new Error(String(reason)), unhandledRejectionOp, 'unhandled_rejection'),
  );
}
