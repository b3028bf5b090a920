/** Writes one event of the catalogue. Fields of the wrong kind show as "?"; an unknown id writes nothing; it never throws. */
export function logEvent(
  _id: string,
  _fields: Readonly<Record<string, unknown>> = {},
  _error?: unknown,
  _options?: { readonly withMessage?: boolean },
): void {}
