const everySign = new TextDecoder('utf-16le').decode(Uint16Array.from({ length: 0x10000 }, (_, code) => code || 32));

/** Holds 1 for the code of every sign that a pattern accepts: much faster than the pattern where a text is read sign by sign. */
export function signTable(pattern: RegExp): Uint8Array {
  const table = new Uint8Array(0x10000);
  for (const { 0: run, index } of everySign.matchAll(new RegExp(`(?:${pattern.source})+`, 'gu')))
    table.fill(1, index, index + run.length);
  return table;
}
