/**
 * Tests whether a number's check digits fit its other digits; in the weighted sums a missing digit
 * gives NaN, which equals nothing, so too short a value fails.
 */
const digitsOf = (value: string): number[] => [...value.replace(/\D/g, '')].map(Number);
const weighted = (digits: readonly number[], weights: readonly number[]): number =>
  weights.reduce((sum, weight, i) => sum + weight * digits[i]!, 0);

/** Cards and many national numbers. */
export function luhn(value: string): boolean {
  const digits = digitsOf(value).reverse();
  const sum = digits.reduce((total, digit, i) => total + (i % 2 ? (digit > 4 ? digit * 2 - 9 : digit * 2) : digit), 0);
  return sum % 10 === 0;
}

export function iban(value: string): boolean {
  const compact = value.replace(/[\s-]/g, '').toUpperCase();
  let rest = 0;
  for (const sign of compact.slice(4) + compact.slice(0, 4)) {
    const number = Number.parseInt(sign, 36);
    // A letter stands for two digits, A for 10 up to Z for 35, so the rest moves two places;
    // reducing at each sign keeps it small.
    rest = (rest * (number > 9 ? 100 : 10) + number) % 97;
  }
  return rest === 1;
}

export function pesel(value: string): boolean {
  const digits = digitsOf(value);
  // The century is added to the month in steps of 20: 23 is March.
  const month = (digits[2]! * 10 + digits[3]!) % 20;
  const day = digits[4]! * 10 + digits[5]!;
  const sum = weighted(digits, [1, 3, 7, 9, 1, 3, 7, 9, 1, 3, 1]);
  return month >= 1 && month <= 12 && day >= 1 && day <= 31 && sum % 10 === 0;
}

export function nip(value: string): boolean {
  const digits = digitsOf(value);
  // A remainder of 10 equals no digit, so it fails.
  return weighted(digits, [6, 5, 7, 2, 3, 4, 5, 6, 7]) % 11 === digits[9];
}

export function regon(value: string): boolean {
  const digits = digitsOf(value);
  return (weighted(digits, [8, 9, 2, 3, 4, 5, 6, 7]) % 11) % 10 === digits[8];
}
