import { errorLabel, stackFrames } from './describe-error';
import { errorMessageOf } from './errors';
import { fieldKinds } from './field-kinds';
import { type LogEventId, type LogEventSpec, logEvents } from './log-events';
import { writeLog } from './log-output';
import { sanitizeLogTextStrict } from './sanitize';

/** Writes one event of the catalogue. Fields of the wrong kind show as "?"; an unknown id writes nothing; it never throws. */
export function logEvent(
  id: LogEventId,
  fields: Readonly<Record<string, unknown>> = {},
  error?: unknown,
  { withMessage = false }: { readonly withMessage?: boolean } = {},
): void {
  try {
    if (!Object.hasOwn(logEvents, id)) return;
    const spec = logEvents[id];
    let message = spec.template.replace(/\{(\w+)\}/g, (_slot, name) => fieldText(spec.fields[name], fields[name]));
    const hasError = spec.error && error !== undefined;
    if (hasError) message += ` [${errorLabel(error)}]`;
    if (hasError && withMessage) message += `: ${messageFor(error)}`;
    writeLog({ level: spec.level, message, stack: hasError ? stackFrames(error) : [] });
  } catch {
    // A log that can't be written must not stop what it tells of.
  }
}

function fieldText(kind: LogEventSpec['fields'][string] | undefined, value: unknown): string {
  if (kind === undefined) return '?';
  if (typeof kind === 'string') return fieldKinds[kind](value) ?? '?';
  return kind.find((word) => word === value) ?? '?';
}

const messageFor = (error: unknown) =>
  sanitizeLogTextStrict(errorMessageOf(error).slice(0, 2000)).replace(/\s+/g, ' ').slice(0, 200);
