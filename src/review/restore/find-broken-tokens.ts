import { closer, opener } from './explain-token-like';

interface BrokenToken {
  readonly start: number;
  readonly raw: string;
}

const sign = String.raw`[^\p{L}\p{N}]*`;
const bracket = '<>＜＞[\\]';

/** "PV" and the code with any signs between their letters, and as much of the token around them as is still there. */
function patternOf(namespace: string): RegExp {
  const code = [...`PV${namespace}`].join(sign);
  return new RegExp(
    String.raw`(?:${opener})\s{0,2}${code}[^${bracket}]{0,64}?(?:${closer})` +
      String.raw`|(?<![\p{L}\p{M}])${code}(?:[^\s\p{L}\p{N}${bracket}]*[\p{L}\p{N}]+)*`,
    'giu',
  );
}

/**
 * Tokens of one snapshot that lost their form on the way through an AI: split over a line, with hyphens, or with a blank
 * or an invisible sign inside. Finds the whole ones too.
 */
export function findBrokenTokens(text: string, namespace: string): BrokenToken[] {
  return [...text.matchAll(patternOf(namespace))].map(({ 0: raw, index: start }) => ({ start, raw }));
}
