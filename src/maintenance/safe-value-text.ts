/*
 * Tries JSON first and falls back to Node's inspect when that gives nothing, as for undefined, a
 * bigint or an object that holds itself.
 */
import { inspect } from 'node:util';

/** Any value as a text of at most 4000 characters. Never throws. */
export function safeValueText(value: unknown): string {
  try {
    if (ArrayBuffer.isView(value) || value instanceof ArrayBuffer) return `[binary, ${value.byteLength} bytes]`;
    return (
      shortJson(value) ??
      inspect(value, { depth: 2, maxArrayLength: 20, maxStringLength: 500, breakLength: Number.POSITIVE_INFINITY })
    ).slice(0, 4000);
  } catch {
    return '[unprintable value]';
  }
}

function shortJson(value: unknown): string | undefined {
  let count = 0;
  try {
    return JSON.stringify(value, (_key, item) => {
      // The root counts too, so an array of 200 numbers makes 201 calls and goes to inspect.
      if (++count > 200) throw new Error('Too many values');
      return typeof item === 'string' ? item.slice(0, 500) : item;
    });
  } catch {
    return undefined;
  }
}
