/*
 * Turns a recorded failure into a log entry or into a crash report. The log sink chooses its event
 * by what was being done, and looks at the process hooks before the channel. The crash sink takes
 * scrubbed texts, and passes the context on as flat text tags.
 */
import { parseCodedError } from '../shared/coded-errors';
import { classifyErrorType } from '../shared/logging/errors';
import { logEvent } from '../shared/logging/log-event';
import type { Analytics } from '../shared/services';
import type { ObservabilitySink } from './observability';

/** What the process hooks were doing when they saw an error. */
export const uncaughtExceptionOp = 'process:uncaughtException';
export const unhandledRejectionOp = 'process:unhandledRejection';

/** Groups of channels whose messages help to find a failure and are the program's own. */
const groupsWithMessage = ['theme', 'db', 'config', 'app', 'models', 'updates'];

export const logObservabilitySink: ObservabilitySink = {
  name: 'log',
  allowsPII: true,
  recordError: (observed, { op, channel, durationMs }) => {
    // A code that the error carries wins over one read from its message.
    const error = { ...observed, code: observed.code ?? parseCodedError(observed.message)?.code };
    if (op === uncaughtExceptionOp) return logEvent('process.uncaughtException', {}, error);
    if (op === unhandledRejectionOp) return logEvent('process.unhandledRejection', {}, error);
    if (channel === undefined) return logEvent('observability.error', { op: op || 'unknown' }, error);
    // The group is what stands before the first colon: "db:open" belongs to "db".
    const withMessage = groupsWithMessage.includes(channel.split(':', 1)[0]!);
    logEvent('ipc.handler.failed', { channel, durationMs }, error, { withMessage });
  },
  recordEvent: (_name, _message, { op, channel }) =>
    logEvent('observability.event', { op: op || channel || 'unknown' }),
};

export const crashReportSink = (analytics: Analytics): ObservabilitySink => ({
  name: 'crash-reports',
  allowsPII: false,
  recordError: ({ name, message, stack }, { op, channel, errorType, status, extra = {} }) => {
    // A sink gets plain fields, but captureError gets a real Error. Without a stack in the report,
    // the new Error keeps its own, which points here.
    const error = Object.assign(new Error(message), { name, ...(stack && { stack }) });
    // The prefix keeps an extra detail named "op" from replacing the tag of that name. A status of
    // 0 is kept.
    const tags = {
      error_type: errorType ?? classifyErrorType(error),
      ...(op && { op }),
      ...(channel && { channel }),
      ...(status != null && { status: String(status) }),
      ...Object.fromEntries(Object.entries(extra).map(([key, value]) => [`extra_${key}`, String(value)])),
    };
    analytics.captureError(error, tags);
  },
});
