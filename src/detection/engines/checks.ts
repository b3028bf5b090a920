import { isIP } from 'node:net';
import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

type Check = (value: string) => boolean;

const digitsOf = (value: string): number[] => [...value.replace(/\D/g, '')].map(Number);
const weightedSum = (digits: readonly number[], weights: readonly number[]): number =>
  weights.reduce((sum, weight, i) => sum + weight * (digits[i] ?? 0), 0);

/** A number that one of the given national rules accepts, written with or without its dots and dashes. */
export const valid =
  (...rules: readonly { validate(value: string): { isValid: boolean } }[]): Check =>
  (value) => {
    const spellings = new Set([value, value.replace(/[ ./-]/g, '')]);
    // The library answers with an error for each number that it refuses. Its stack trace would take most of the time.
    const { stackTraceLimit } = Error;
    Error.stackTraceLimit = 0;
    const isValid = rules.some((rule) => [...spellings].some((spelling) => rule.validate(spelling).isValid));
    Error.stackTraceLimit = stackTraceLimit;
    return isValid;
  };

/** A telephone number of one of the countries, or of any when it begins with its country code. */
export const phoneOf =
  (...countries: readonly CountryCode[]): Check =>
  (value) =>
    !/0?123456789|(\d)\1{7}/.test(value) &&
    (countries.length ? countries : [undefined]).some((country) =>
      parsePhoneNumberFromString(value.replace(/^00/, '+').replace(/^\+\s?\((\d+)\)/, '+$1'), country)?.isValid(),
    );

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

/** Addresses that say something about somebody: no loopback and no masks. */
export const ipv4: Check = (value) => isIP(value) === 4 && !/^(?:0|127|22[4-9]|2[345]\d)\./.test(value);

export const ipv6: Check = (value) =>
  isIP(value) === 6 &&
  /\d/.test(value) &&
  !/^(?:[0-9A-F]{2}:){7}/i.test(value) &&
  value.split(/:+/).filter(Boolean).length > 2;

/** Bits a sign, 0 for a run of one sign, about 4 and more for random keys. */
export function entropy(value: string): number {
  const counts = new Map<string, number>();
  for (const sign of value) counts.set(sign, (counts.get(sign) ?? 0) + 1);
  return [...counts.values()].reduce((sum, n) => sum - (n / value.length) * Math.log2(n / value.length), 0);
}

const placeholder =
  /^(?:x+|\*+|\.+|-+|_+)$|^(?:your|my|the|some|test|dummy|fake|sample|example|change|insert|enter|put|replace|placeholder|redacted|masked|pass ?word|mot_?de_?passe|contraseña|passwort|hasło)(?![a-z0-9])/i;

/** One of the keys that manuals print, which open nothing. */
export const isSample: Check = (value) => /EXAMPLE|SflKxwRJSMeKKF2QT4fw|4eC39HqLyjWDarjtT1zd/.test(value);

const codeWord =
  /^(?:invalid|string|number|boolean|bool|any|null|nil|undefined|true|false|none|str|int|text|varchar|char|object|function|unknown|void|required|optional|admin|root|users?|username|login|prompt|name|password|passwd|pass|guest|anonymous|postgres|must|is|not|new|await|async|return|this|self|req|request|res|response|props|state|config|options|params|data|form|args|ctx|context|event|session|process|env|auth|body|get|set|z)(?![\p{L}\p{N}])/iu;

/** No name or password, but a word of the program text around it: a type, a call, a constant, a path. */
export const isCode: Check = (value) =>
  codeWord.test(value) ||
  /\w\(|[[\]{}]|^\$|^[a-z]+(?:[A-Z][a-z]+)+$|^[A-Z][A-Z_]+$|^[~/.!%]|\.(?:\w*user_?name|name|user|login|get\w*)$/.test(
    value,
  );

/** Random enough for a key, and no placeholder such as "your-key-here". */
export const looksRandom: Check = (value) =>
  !placeholder.test(value) &&
  !isSample(value) &&
  !/^(?:process|config|options|this|self|props|params|env)\.|^(?:[a-z-]+\/){2}/.test(value) &&
  /\d/.test(value) &&
  /[A-Za-z]/.test(value) &&
  entropy(value) >= 3;

/** Several kinds of signs, as a password has, and no placeholder. */
export const looksLikePassword: Check = (value) =>
  !/^\p{L}+(?:\/\p{L}+)+$|^[a-z_]+=(?:\d|[a-z_]+)$|^\d?Password$/u.test(value) &&
  !placeholder.test(value) &&
  !isCode(value) &&
  !/^[a-z_]+(?:\.[a-z_]+)+$/i.test(value) &&
  [/[a-z]/, /[A-Z]/, /\d/, /[^\p{L}\p{N}]/u].filter((kind) => kind.test(value)).length > 1 &&
  /[\d\p{P}\p{S}]/u.test(value);

/** What forms, programs and manuals say about passwords. */
const aboutPasswords =
  /pass ?(?:word|phrase|code)|passwor|kennwort|wachtwoord|hasł|hesl|contraseñ|mot de passe|senha|парол|(?<!\p{L})(?:must|should|please|enter|your|required|needed|incorrect|wrong|empty|characters?|at least|too|can(?:no|')t|does(?: not|n't)|login|users?|bearer|basic|keys?|files?|options?|error)(?!\p{L})/iu;

/** A password of several words, "correct horse battery staple", and nothing that is said about one. */
export const looksLikePassphrase: Check = (value) =>
  (/\S \S+ \S/.test(value) || /(?:\p{L}\d|\d\p{L})\S* \S/u.test(value)) &&
  !placeholder.test(value) &&
  !isCode(value) &&
  !aboutPasswords.test(value) &&
  !/[<>()=|$;\\]|(?:^| )[^\p{L}\p{N}]*(?: |$)/u.test(value);

/** Whoever is meant, it is nobody in particular. */
const nobody =
  /^(?:noël|lachaise|par|the|my|your|our|unknown|none|yes|no|male|female|team|customer|support|service|dear|whom|der|die|das|ihr|ihre|votre|le service|la direction|dział|zespół|biuro|klient|see|not|please|all|any|this|new|open|source|human|accounts?|alle|\p{L}*abteilung|technischer?|personální|personeelszaken|afdeling|oddělení|ressources|direction|recursos|dirección|direc?ção|risorse|direzione|ufficio|equip[aeo]s?|docentes|familias|famílias|padres|pais|todos|todas|tod[oa]s|municipal|nacional|civil|militar|general|geral|superior|social|judicial|federal|estadual|отдел|відділ)(?!\p{L})/iu;

/** "Install Team", "Kundenservice Nord": many people, or none. */
const group =
  /(?<!\p{L})(?:team|group|list|project|developers?|maintainers?|contributors|authors|community|foundation|support|service|office|department|committee|archive|bot)$/iu;

export const isPerson: Check = (value) =>
  /\p{L}{2}|\p{Lo}/u.test(value) && !nobody.test(value) && !group.test(value) && !isCode(value);

/** In a field for names a word in capitals is no constant: "Nom : ROCHE". */
export const isNameInField: Check = (value) =>
  isPerson(value) || (/^[A-Z]{3,}$/.test(value) && ![codeWord, nobody, group].some((words) => words.test(value)));

/** A name of two words at least, or one in a script that sets no blanks. */
export const isFullName: Check = (value) => /\p{L}[ ,."“”‘’]+\p{L}|^\p{Lo}/u.test(value) && isPerson(value);
