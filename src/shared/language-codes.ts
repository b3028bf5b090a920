/** The language alone, without region or script: "pl" of "pl-PL" and "PL_pl". Undefined when none is named. */
export const primarySubtag = (code: string | null | undefined): string | undefined =>
  code?.split(/[-_]/, 1)[0]?.toLowerCase() || undefined;
