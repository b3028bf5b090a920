import { findValues } from '../../shared/find-values';
import { joinMarkedLines } from '../../shared/line-marks';

interface LeakedOriginal {
  readonly body: string;
  readonly textOffset: number;
}

const shortestValue = 3;

/**
 * Finds hidden values that an AI wrote out, each where it stands first. A value that was sent to it in clear is none, and
 * neither is one of a letter or two.
 */
export function findLeakedOriginals(
  text: string,
  sent: {
    readonly emittedText: string;
    readonly values: readonly { readonly body: string; readonly value: string }[];
  },
): LeakedOriginal[] {
  const hidden = sent.values.filter(({ value }) => value.trim().length >= shortestValue);
  const values = hidden.map(({ value }) => joinMarkedLines(value));
  const written = findValues(text, values);
  if (written.length === 0) return [];
  const inClear = new Set(findValues(sent.emittedText, values).map(({ value }) => value));
  const leaks = new Map<string, LeakedOriginal>();
  for (const { start, value } of written) {
    const { body, value: original } = hidden[value]!;
    const key = `${body}|${original.trim().toLowerCase()}`;
    if (!inClear.has(value) && !leaks.has(key)) leaks.set(key, { body, textOffset: start });
  }
  return [...leaks.values()];
}
