/*
 * Cuts values of unknown shape down to a bounded size, either as a scrubbed copy or as one short
 * text. The copy is made by recursion, with a count and a set of visited objects shared by all
 * levels. The text is JSON where possible and inspect's output otherwise.
 */
import { inspect, types } from 'node:util';

type Scrub = (text: string) => string;

const deepest = 8;
const mostItems = 100;
const mostValues = 2000;
const longestText = 20_000;

/** A copy of any value that is small enough to send, with every text scrubbed. Never throws. */
export function limitEventValue(
  value: unknown,
  scrub: Scrub,
  depth = 0,
  state = { count: 0, seen: new Set<object>() },
): unknown {
  try {
    // Counts values across the whole tree, so many small branches cannot add up past the limit.
    if (++state.count > mostValues) return '[truncated]';
    if (typeof value === 'string') return scrub(value.slice(0, longestText));
    if (typeof value !== 'object' || value === null) return value;
    if (isBytes(value)) return '[binary]';
    // The outermost value has depth 0, so depths 0 to 8 are copied. An object met a second time is
    // replaced even without a cycle.
    if (depth > deepest || state.seen.has(value)) return '[nested]';
    state.seen.add(value);
    const limit = (item: unknown) => limitEventValue(item, scrub, depth + 1, state);
    if (Array.isArray(value)) {
      const items = value.slice(0, mostItems).map(limit);
      return value.length > mostItems ? [...items, '[truncated]'] : items;
    }
    const keys = Object.keys(value);
    // A getter that throws does so before the inner call begins, so its whole object becomes
    // "[unreadable]".
    const entries = keys.slice(0, mostItems).map((key) => [key, limit((value as Record<string, unknown>)[key])]);
    if (keys.length > mostItems) entries.push(['[truncated]', true]);
    return Object.fromEntries(entries);
  } catch {
    return '[unreadable]';
  }
}

/** Any value as a text of at most 4000 characters. Never throws. */
export function safeValueText(value: unknown): string {
  try {
    if (isBytes(value)) return `[binary, ${value.byteLength} bytes]`;
    return (
      shortJson(value) ??
      inspect(value, { depth: 2, maxArrayLength: 20, maxStringLength: 500, breakLength: Number.POSITIVE_INFINITY })
    ).slice(0, 4000);
  } catch {
    return '[unprintable value]';
  }
}

/**
 * Gives undefined for what JSON cannot write, such as a cycle or a bigint, and for more than 200
 * values. The throw in the replacer stops a huge value early.
 */
function shortJson(value: unknown): string | undefined {
  let count = 0;
  try {
    return JSON.stringify(value, (_key, item) => {
      if (++count > 200) throw new Error('Too many values');
      return typeof item === 'string' ? item.slice(0, 500) : item;
    });
  } catch {
    return undefined;
  }
}

const isBytes = (value: unknown): value is ArrayBuffer | ArrayBufferView =>
  ArrayBuffer.isView(value) || types.isAnyArrayBuffer(value);
