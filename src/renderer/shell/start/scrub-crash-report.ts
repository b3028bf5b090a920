/*
 * What leaves the machine in a crash report holds no file locations: every text is masked, and nothing is sent whole
 * that is deeper or longer than a report needs.
 */

const depthLimit = 8;
const itemLimit = 100;
const valueLimit = 2000;
const textLimit = 20_000;

type Mask = (text: string) => string;

const locations = [
  /\bfile:\/\/[^"'\r\n]*/gi,
  /\\\\[^"'\r\n]*/g,
  /\b[a-z]:[\\/][^"'\r\n]*/gi,
  /(?<![\p{L}\p{N}_/])\/[\p{L}\p{N}._][^"'\r\n]*/gu,
];

/** Replaces file locations by "<path>", each to the end of its line or quote, since names may hold blanks. */
export const maskPaths: Mask = (text) =>
  locations.reduce((masked, location) => masked.replace(location, '<path>'), text);

/** A copy of any value with its texts masked. `state` is shared by one call tree. */
export function scrubCrashValue(
  value: unknown,
  mask: Mask,
  depth = 0,
  state = { count: 0, seen: new Set<object>() },
): unknown {
  if (++state.count > valueLimit) return '[truncated]';
  if (typeof value === 'string') return mask(value.slice(0, textLimit));
  if (typeof value !== 'object' || value === null) return value;
  if (ArrayBuffer.isView(value) || value instanceof ArrayBuffer) return '[binary]';
  if (depth > depthLimit || state.seen.has(value)) return '[nested]';
  state.seen.add(value);
  const scrub = (part: unknown) => scrubCrashValue(part, mask, depth + 1, state);
  try {
    if (Array.isArray(value)) {
      const items = value.slice(0, itemLimit).map(scrub);
      return value.length > itemLimit ? [...items, '[truncated]'] : items;
    }
    const keys = Object.keys(value);
    const copy = Object.fromEntries(
      keys.slice(0, itemLimit).map((key) => [key, scrub((value as Record<string, unknown>)[key])]),
    );
    return keys.length > itemLimit ? { ...copy, '[truncated]': true } : copy;
  } catch {
    return '[unreadable]';
  }
}

type Fields = Record<string, unknown>;

/** The fields of a crash event that hold text of ours. */
export interface CrashEvent {
  message?: unknown;
  exception?: { values?: { value?: unknown; mechanism?: unknown; stacktrace?: { frames?: object[] } }[] };
  breadcrumbs?: object[];
  request?: object;
}

function change(record: object | undefined, names: readonly string[], how: (value: unknown) => unknown): void {
  const fields = (record ?? {}) as Fields;
  for (const name of names) if (fields[name] !== undefined) fields[name] = how(fields[name]);
}

/** Scrubs an outgoing crash event in place. */
export function scrubCrashReportEvent<Event extends CrashEvent>(event: Event, mask: Mask = maskPaths): Event {
  const scrub = (value: unknown) => scrubCrashValue(value, mask);
  const text = (how: Mask) => (value: unknown) => (typeof value === 'string' ? how(value) : value);
  change(event, ['message'], text(mask));
  for (const exception of event.exception?.values ?? []) {
    change(exception, ['value'], text(mask));
    change(exception, ['mechanism'], scrub);
    for (const frame of exception.stacktrace?.frames ?? []) {
      change(frame, ['vars', 'pre_context', 'post_context'], scrub);
      change(frame, ['context_line'], text(mask));
      change(
        frame,
        ['filename', 'abs_path'],
        text((file) => (file.startsWith('app://') ? file : maskPaths(file))),
      );
    }
  }
  for (const breadcrumb of event.breadcrumbs ?? []) {
    change(breadcrumb, ['message'], text(mask));
    change(breadcrumb, ['data'], scrub);
  }
  const { request } = event;
  change(
    request,
    Object.keys(request ?? {}).filter((name) => name !== 'url'),
    scrub,
  );
  change(
    request,
    ['url'],
    text((url) => mask(maskPaths(url))),
  );
  change(event, ['tags', 'extra', 'logentry', 'contexts', 'threads', 'transaction', 'fingerprint'], scrub);
  return event;
}
