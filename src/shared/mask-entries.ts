import type { PiiLabel } from './pii';

/** One stretch to hide, and where it came from, which decides whose number it shares. */
export interface MaskEntry {
  readonly start: number;
  readonly end: number;
  readonly label: PiiLabel;
  /** "detector", "manual", or null for spans older than this field. */
  readonly origin: string | null;
  /** The name that an inflected form was found by. */
  readonly propagatedFrom: string | null;
  /** True for what is left of a longer find that another one cut. */
  readonly mergeTail: boolean;
}

type Stretch = Pick<MaskEntry, 'start' | 'end' | 'label'>;

const standAlike = (a: Stretch, b: Stretch | undefined): boolean =>
  a.start === b?.start && a.end === b.end && a.label === b.label;

const stretchKey = ({ start, end, label }: Stretch) => `${start}:${end}:${label}`;

/** The entries of spans as the detector or the library gave them. */
export const maskFromSpans = (
  spans: readonly (Stretch & Partial<MaskEntry>)[],
  defaultOrigin: string | null,
): MaskEntry[] =>
  spans.map(({ start, end, label, origin = defaultOrigin, propagatedFrom = null, mergeTail }) => ({
    start,
    end,
    label,
    origin,
    propagatedFrom,
    mergeTail: mergeTail === true,
  }));

/**
 * The entries of an edited list of spans: a span that kept its place and label keeps where it came from, any other
 * counts as the user's own. The library stores saved spans by this rule too.
 */
export function carryMaskOrigins(previous: readonly MaskEntry[], spans: readonly Stretch[]): readonly MaskEntry[] {
  const isUnmoved = spans.length === previous.length && spans.every((span, index) => standAlike(span, previous[index]));
  if (isUnmoved) return previous; // as after every decision
  const known = new Map(previous.map((entry) => [stretchKey(entry), entry]));
  return spans.map(({ start, end, label }) => {
    const { origin, propagatedFrom, mergeTail } = known.get(stretchKey({ start, end, label })) ?? {
      origin: 'manual',
      propagatedFrom: null,
      mergeTail: false,
    };
    return { start, end, label, origin, propagatedFrom, mergeTail };
  });
}
