/*
 * What leaves the computer in a crash report holds no file locations, and nothing of it is sent whole that is deeper or
 * longer than a report needs.
 */

type Scrub = (text: string) => string;

const deepest = 8;
const mostItems = 100;
const mostValues = 2000;
const longestText = 20_000;

const path = /(?:file:\/\/|\\\\|(?<![\p{L}\p{N}])[a-z]:[\\/]|(?<![\p{L}\p{N}_/])\/(?=[\p{L}\p{N}._]))[^"'\r\n]*/giu;

/** Replaces every path by "<path>", up to the next quote or line break, since names may hold blanks. */
export const maskPaths: Scrub = (text) => text.replace(path, '<path>');

/** A copy of any value that is small enough to send, with every text scrubbed. Never throws. */
export function limitEventValue(
  value: unknown,
  scrub: Scrub,
  depth = 0,
  state = { count: 0, seen: new Set<object>() },
): unknown {
  try {
    if (++state.count > mostValues) return '[truncated]';
    if (typeof value === 'string') return scrub(value.slice(0, longestText));
    if (typeof value !== 'object' || value === null) return value;
    if (ArrayBuffer.isView(value) || value instanceof ArrayBuffer) return '[binary]';
    if (depth > deepest || state.seen.has(value)) return '[nested]';
    state.seen.add(value);
    const limit = (item: unknown) => limitEventValue(item, scrub, depth + 1, state);
    if (Array.isArray(value)) {
      const items = value.slice(0, mostItems).map(limit);
      return value.length > mostItems ? [...items, '[truncated]'] : items;
    }
    const keys = Object.keys(value);
    const entries = keys.slice(0, mostItems).map((key) => [key, limit((value as Record<string, unknown>)[key])]);
    if (keys.length > mostItems) entries.push(['[truncated]', true]);
    return Object.fromEntries(entries);
  } catch {
    return '[unreadable]';
  }
}

/** The fields of a crash event that hold text of ours. */
interface CrashEvent {
  exception?: { values?: { stacktrace?: { frames?: object[] } }[] };
  breadcrumbs?: object[];
  request?: object;
}

/** Takes out of a crash report, in place, what could hold a word, a path or a name of the user. */
export function scrubCrashEvent<Event extends CrashEvent>(event: Event, scrub: Scrub = maskPaths): Event {
  const change = (target: object | undefined, names: readonly string[], how: (value: unknown) => unknown) => {
    const fields = (target ?? {}) as Record<string, unknown>;
    for (const name of names) if (fields[name] !== undefined) fields[name] = how(fields[name]);
  };
  const limit = (value: unknown) => limitEventValue(value, scrub);
  const text = (how: Scrub) => (value: unknown) => (typeof value === 'string' ? how(value) : value);

  change(event, ['message'], text(scrub));
  for (const exception of event.exception?.values ?? []) {
    change(exception, ['value'], text(scrub));
    change(exception, ['mechanism'], limit);
    for (const frame of exception.stacktrace?.frames ?? []) {
      change(frame, ['vars', 'pre_context', 'post_context'], limit);
      change(frame, ['context_line'], text(scrub));
      const masked = text((file) => (file.startsWith('app://') ? file : maskPaths(file)));
      change(frame, ['filename', 'abs_path', 'module'], masked);
    }
  }
  for (const breadcrumb of event.breadcrumbs ?? []) {
    change(breadcrumb, ['message'], text(scrub));
    change(breadcrumb, ['data'], limit);
  }
  const { url: _, ...request } = (event.request ?? {}) as Record<string, unknown>;
  change(event.request, Object.keys(request), limit);
  change(
    event.request,
    ['url'],
    text((url) => scrub(maskPaths(url))),
  );
  change(event, ['tags', 'extra', 'logentry', 'contexts', 'threads', 'transaction', 'fingerprint'], limit);
  return event;
}
