const everySign = new TextDecoder('utf-16le').decode(Uint16Array.from({ length: 0x10000 }, (_, code) => code || 32));

const runsOf = (pattern: RegExp) => everySign.matchAll(new RegExp(`(?:${pattern.source})+`, 'gu'));

/** Holds 1 for the code of every sign that a pattern accepts: much faster than the pattern where a text is read sign by sign. */
export function signTable(pattern: RegExp): Uint8Array {
  const table = new Uint8Array(0x10000);
  for (const { 0: run, index } of runsOf(pattern)) table.fill(1, index, index + run.length);
  return table;
}

/**
 * The letters, marks and digits that a pattern accepts, for a class of signs. The engine looks up what `\p{L}` stands for
 * in each pattern anew, which takes it a millisecond.
 */
export const signClass = (pattern: RegExp): string =>
  Array.from(runsOf(pattern), ([run]) => (run.length > 1 ? `${run[0]}-${run.at(-1)}` : run)).join('');
