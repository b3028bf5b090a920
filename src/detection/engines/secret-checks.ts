/** Bits a sign, 0 for a run of one sign, about 4 and more for random keys. */
export function entropy(value: string): number {
  const counts = new Map<string, number>();
  for (const sign of value) counts.set(sign, (counts.get(sign) ?? 0) + 1);
  return [...counts.values()].reduce((sum, n) => sum - (n / value.length) * Math.log2(n / value.length), 0);
}

const placeholder =
  /^(?:x+|\*+|\.+|-+|_+)$|^(?:your|my|the|some|test|dummy|fake|sample|example|change|insert|enter|put|replace|placeholder|redacted|masked|pass ?word|mot_?de_?passe|contraseña|passwort|hasło)(?![a-z0-9])/i;

/** One of the keys that manuals print, which open nothing. */
export const isSample = (value: string): boolean => /EXAMPLE|SflKxwRJSMeKKF2QT4fw|4eC39HqLyjWDarjtT1zd/.test(value);

export const codeWord =
  /^(?:invalid|string|number|boolean|bool|any|null|nil|undefined|true|false|none|str|int|text|varchar|char|object|function|unknown|void|required|optional|admin|root|users?|username|login|prompt|name|password|passwd|pass|guest|anonymous|postgres|must|is|not|new|await|async|return|this|self|req|request|res|response|props|state|config|options|params|data|form|args|ctx|context|event|session|process|env|auth|body|get|set|z)(?![\p{L}\p{N}])/iu;

/** No name or password, but a word of the program text around it: a type, a call, a constant, a path. */
export const isCode = (value: string): boolean =>
  codeWord.test(value) ||
  /\w\(|[[\]{}]|^\$|^[a-z]+(?:[A-Z][a-z]+)+$|^(?:[A-Z][a-z]+){3,}$|_\w*\.[a-z]|^[A-Z][A-Z_]+$|^[~/.!%]|\.(?:\w*user_?name|name|user|login|handle|get\w*)$/.test(
    value,
  );

/** Random enough for a key, and no placeholder such as "your-key-here". */
export const looksRandom = (value: string): boolean =>
  !placeholder.test(value) &&
  !isSample(value) &&
  !/^(?:process|config|options|this|self|props|params|env)\.|^(?:[a-z-]+\/){2}|^[a-z_]{1,20}=[\d.:]+$/.test(value) &&
  /\d/.test(value) &&
  /[A-Za-z]/.test(value) &&
  entropy(value) >= 3;

/** Several kinds of signs, as a password has, and no placeholder. */
export const looksLikePassword = (value: string): boolean =>
  !/^\p{L}+(?:\/\p{L}+)+$|^[a-z_]+=(?:[\d.:]+|[a-z_]+)$|^\d?Password$|^https?:\/\//u.test(value) &&
  !placeholder.test(value) &&
  !isCode(value) &&
  !/^[a-z_]+(?:\.[a-z_]+)+$/i.test(value) &&
  [/[a-z]/, /[A-Z]/, /\d/, /[^\p{L}\p{N}]/u].filter((kind) => kind.test(value)).length > 1 &&
  /[\d\p{P}\p{S}]/u.test(value);

/** What forms, programs and manuals say about passwords. */
const aboutPasswords =
  /pass ?(?:word|phrase|code)|passwor|kennwort|wachtwoord|hasł|hesl|contraseñ|mot de passe|senha|парол|(?<!\p{L})(?:must|should|please|enter|your|required|needed|incorrect|wrong|empty|characters?|at least|too|can(?:no|')t|does(?: not|n't)|login|users?|bearer|basic|keys?|files?|options?|error)(?!\p{L})/iu;

/** A password of several words, "correct horse battery staple", and nothing that is said about one. */
export const looksLikePassphrase = (value: string): boolean =>
  (/\S \S+ \S/.test(value) || /(?:\p{L}\d|\d\p{L})\S* \S/u.test(value)) &&
  !placeholder.test(value) &&
  !isCode(value) &&
  !aboutPasswords.test(value) &&
  !/[<>()=|$;\\]|(?:^| )[^\p{L}\p{N}]*(?: |$)/u.test(value);
