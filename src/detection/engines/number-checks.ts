import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

type Check = (value: string) => boolean;

const digitsOf = (value: string): number[] => [...value.replace(/\D/g, '')].map(Number);
const weightedSum = (digits: readonly number[], weights: readonly number[]): number =>
  weights.reduce((sum, weight, i) => sum + weight * (digits[i] ?? 0), 0);

/** The libraries answer with an error for each number that they refuse. Its stack trace would take most of the time. */
function withoutStackTraces<Answer>(ask: () => Answer): Answer {
  const { stackTraceLimit } = Error;
  Error.stackTraceLimit = 0;
  try {
    return ask();
  } finally {
    Error.stackTraceLimit = stackTraceLimit;
  }
}

/** A number that one of the given national rules accepts, written with or without its dots and dashes. */
export const valid =
  (...rules: readonly { validate(value: string): { isValid: boolean } }[]): Check =>
  (value) => {
    const spellings = new Set([value, value.replace(/[ ./-]/g, '')]);
    return withoutStackTraces(() =>
      rules.some((rule) => [...spellings].some((spelling) => rule.validate(spelling).isValid)),
    );
  };

/** A telephone number of one of the countries, or of any when it begins with its country code. */
export const phoneOf =
  (...countries: readonly CountryCode[]): Check =>
  (value) =>
    !/0?123456789|(\d)\1{7}/.test(value) &&
    withoutStackTraces(() => {
      const number = value.replace(/^00/, '+').replace(/^\+\s?\((\d+)\)/, '+$1');
      return (countries.length ? countries : [undefined]).some((country) =>
        parsePhoneNumberFromString(number, country)?.isValid(),
      );
    });

/** The check digit of cards and of many national numbers. */
export const luhn: Check = (value) => {
  const digits = digitsOf(value).reverse();
  const sum = digits.reduce((total, digit, i) => total + (i % 2 ? (digit > 4 ? digit * 2 - 9 : digit * 2) : digit), 0);
  return sum % 10 === 0 && new Set(digits).size > 1;
};

/** Weights for every digit, the check digit included; the sum must divide by the modulus. */
export const weights =
  (factors: readonly number[], modulus: number): Check =>
  (value) => {
    const letters = [...value.replace(/[^A-Z0-9]/g, '')].map((sign) => Number.parseInt(sign, 36));
    return weightedSum(letters, factors) % modulus === 0;
  };

/** The date that a number holds in the form YYMMDD or YYYYMMDD. */
export const holdsDate =
  (at = 0, yearDigits = 2): Check =>
  (value) => {
    const digits = value.replace(/\D/g, '').slice(at + yearDigits);
    const month = Number(digits.slice(0, 2));
    const day = Number(digits.slice(2, 4));
    return month >= 1 && month <= 12 && day >= 1 && day <= 31;
  };

export const nhsNumber: Check = (value) => {
  const digits = digitsOf(value);
  return (11 - (weightedSum(digits, [10, 9, 8, 7, 6, 5, 4, 3, 2]) % 11)) % 11 === digits[9];
};

export const snils: Check = (value) => {
  const digits = digitsOf(value);
  const control = (weightedSum(digits, [9, 8, 7, 6, 5, 4, 3, 2, 1]) % 101) % 100;
  return control === digits[9]! * 10 + digits[10]!;
};

/** The registration number of a Russian company (13 digits) or sole trader (15 digits). */
export const ogrn: Check = (value) => {
  const digits = value.replace(/\D/g, '');
  const body = BigInt(digits.slice(0, -1));
  return Number((body % BigInt(digits.length - 2)) % 10n) === Number(digits.at(-1));
};

export const japaneseMyNumber: Check = (value) => {
  const digits = digitsOf(value);
  const rest = weightedSum(digits, [6, 5, 4, 3, 2, 7, 6, 5, 4, 3, 2]) % 11;
  return (rest < 2 ? 0 : 11 - rest) === digits[11];
};

export const germanHealthInsurance: Check = (value) => {
  const number = String(value.charCodeAt(0) - 64).padStart(2, '0') + value.slice(1);
  const sum = [...number.slice(0, 10)].reduce((total, digit, i) => {
    const product = Number(digit) * (i % 2 ? 2 : 1);
    return total + (product > 9 ? product - 9 : product);
  }, 0);
  return sum % 10 === Number(number.at(-1));
};

export const czechAccount: Check = (value) => {
  const [number = '', prefix = ''] = value.split('/')[0]!.split('-').reverse();
  const sum = (part: string) => weightedSum(digitsOf(part.padStart(10, '0')), [6, 3, 7, 9, 10, 5, 8, 4, 2, 1]);
  return sum(prefix) % 11 === 0 && sum(number) % 11 === 0;
};
