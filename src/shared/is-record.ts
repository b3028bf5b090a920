/** Whether a value from outside is an object whose fields can be checked one by one. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record that a JSON text holds; undefined for anything else. */
export function parseRecord(json: string): Record<string, unknown> | undefined {
  try {
    const value = JSON.parse(json);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
