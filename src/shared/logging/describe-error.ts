import { errorMessageOf } from './errors';
import { sanitizeLogTextStrict, stackFrame } from './sanitize';

const maximalFrames = 30;

/** What kind of error it is: its class, and its code when it has one. */
export function errorLabel(error: unknown): string {
  if (typeof error !== 'object' || error === null) return 'NonError';
  const { name, code } = error as { name?: unknown; code?: unknown };
  const known = typeof name === 'string' && /^(?:[A-Z][A-Za-z0-9]{0,60})?(?:Error|Exception|Warning)$/.test(name);
  const hasCode = (typeof code === 'string' && /^[A-Z][A-Z0-9_]{1,60}$/.test(code)) || Number.isSafeInteger(code);
  return `${known ? name : 'Error'}${hasCode ? ` ${code}` : ''}`;
}

/** Where the error was thrown, without its message and without folders. */
export function stackFrames(error: unknown): readonly string[] {
  const stack = (error as Partial<Error> | null | undefined)?.stack;
  if (typeof stack !== 'string') return [];
  const message = errorMessageOf(error);
  const start = message === '' ? -1 : stack.indexOf(message);
  const frames = (start < 0 ? stack : stack.slice(start + message.length))
    .split('\n', 200)
    .map((line) => stackFrame(line));
  return frames.filter((frame) => frame !== undefined).slice(0, maximalFrames);
}

/** An error as the log may hold it: class, code and frames. Of a text only the program's own words stay. Never throws. */
export function summarizeErrorForLog(value: unknown): string {
  try {
    return typeof value === 'string'
      ? sanitizeLogTextStrict(value)
      : [errorLabel(value), ...stackFrames(value)].join('\n');
  } catch {
    return 'Error';
  }
}

/** One entry of the crash trace. Never throws. */
export const formatCrashLine = (label: string, error: unknown, time = new Date()): string =>
  `[${time.toISOString()}] ${label}: ${summarizeErrorForLog(error)}\n`;
