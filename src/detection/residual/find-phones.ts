/*
 * Finds telephone numbers in two ways: by the grouping of their digits, or by a label in front,
 * which lets nearly any grouping pass. Both count the digits and turn down fragments of other
 * numbers or dates.
 */
import type { Range } from '../ranges';
import { alone, holdsDate, isBehindPhoneLabel, isNumberOrDateFragment, looksLikeAmount } from './around-numbers';
import type { ResidualFind } from './residual-find';

/** How telephone numbers are written in plain text, the surest form first. */
const shapes: readonly (readonly [pattern: RegExp, score: number])[] = [
  [alone('(?:\\+|00)\\d{1,3}[ .-]?(?:\\(0\\) ?)?(?:\\(?\\d{1,4}\\)?)?(?:[ .-]\\d{2,9}){1,5}'), 0.85],
  [alone('\\(?0?\\d{2}\\)?[ .-]\\d{3}[ .-]\\d{2}[ .-]\\d{2}'), 0.75],
  [alone('\\(?\\d{3}\\)?[ .-]\\d{3}[ .-]\\d{3,4}'), 0.7],
  [alone('0\\d{1,4}(?:[ .-]\\d{2,4}){2,4}'), 0.65],
];

const phone = { kind: 'phone', label: 'private_phone' } as const;

/**
 * Counts digits only, whatever stands between them: "+44 20 7946 0958" has 12.
 */
function hasPhoneLength(text: string, { start, end }: Range): boolean {
  const digits = text.slice(start, end).replace(/\D/g, '').length;
  return digits >= 7 && digits <= 15;
}

/** Telephone numbers that are known by their form. */
export function* findPhoneShapes(text: string): Generator<ResidualFind> {
  // Each shape goes through the whole text, so finds come by shape and not in text order, and a
  // number that fits two shapes is yielded twice.
  for (const [pattern, score] of shapes)
    for (const { 0: match, index: start } of text.matchAll(pattern)) {
      const range = { start, end: start + match.length };
      const isOther = holdsDate(match) || looksLikeAmount(text, range) || isNumberOrDateFragment(text, range);
      if (isOther || !hasPhoneLength(text, range)) continue;
      // "tel. 12 423 45 67" fits the second shape and rises from 0.75 to 0.85.
      yield { ...range, ...phone, score: isBehindPhoneLabel(text, start, 16) ? score + 0.1 : score };
    }
}

/** Any number behind a word such as "tel." */
export function* findLabelledPhones(text: string): Generator<ResidualFind> {
  for (const { 0: match, index: start } of text.matchAll(/(?<!\d)[+(]?\d[\d ().-]{5,16}\d/g)) {
    const range = { start, end: start + match.length };
    if (!isBehindPhoneLabel(text, start, 30) || !hasPhoneLength(text, range) || isNumberOrDateFragment(text, range))
      continue;
    yield { ...range, ...phone, score: 0.8 };
  }
}
