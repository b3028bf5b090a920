/** True for an id that a request may name: a project, a snapshot. */
export const isId = (value: unknown): value is string =>
  typeof value === 'string' && value.length > 0 && value.length <= 200;

export function assertProjectId(projectId: unknown, channel: string): asserts projectId is string {
  if (!isId(projectId)) throw new Error(`${channel}: projectId must be a text of 1 to 200 characters`);
}

/** True for a revision, and for a place in a text. */
export const isCount = (value: unknown): value is number => Number.isInteger(value) && (value as number) >= 0;
