/*
 * Finds values that betray themselves by their own form: mail addresses, phone, account and
 * identity numbers, web and network addresses, keys, tokens and company names. A rule's pattern
 * proposes a piece of text, and where the form alone proves too little, `validate` tests the
 * value, with a checksum or a library, or `near` asks for a telling word in front of it. The
 * `near` patterns end in `$`, so they fit text that is cut off where the value begins. The two
 * company rules take their legal forms from the company patterns, and `confidence` tells how far a
 * hit can be relied on.
 */
import { isIP } from 'node:net';
import { isValidPhoneNumber } from 'libphonenumber-js';
import { iban, luhn, nip, pesel, regon } from '../checksums';
import { cyrillicCompanyCore, latinLegalForms } from '../company-patterns';
import type { Rule } from './rule';

/**
 * One word of a company name: a capital, then up to 40 letters, marks, digits or the signs & ' ’ .
 * and -, so "A.B." and "Smith-Jones" each count as one word. A word in small letters ends the
 * name, apart from the joining words that the company rule lists itself. That rule takes one such
 * word and up to four more before the legal form, which makes five at the most. The source is a
 * string, so its backslashes are doubled, and \p needs the `u` flag in the expression built from
 * it.
 */
const word = "\\p{Lu}[\\p{L}\\p{M}\\p{N}&'’.-]{0,40}";

/**
 * How much a rule asks for follows from how common its form is. Nine or ten bare digits turn up in
 * many papers and some pass a check digit by chance, so `pl-regon` and `pl-nip` want both the
 * checksum and their word within ten non-digits before the number. `pl-pesel` has eleven digits
 * and goes by its checksum alone. `phone-after-word` has no `validate`, so the word before it
 * carries the whole decision. A JWT or a key block has a frame that hardly occurs otherwise and
 * needs neither.
 */
export const rules: readonly Rule[] = [
  {
    id: 'email',
    label: 'private_email',
    pattern: /(?<![\w.%+-])[\p{L}\p{N}_%+-][\p{L}\p{N}_.%+-]{0,63}@(?:[\p{L}\p{N}-]{1,63}\.){1,8}\p{L}{2,24}/u,
    confidence: 0.98,
  },
  {
    id: 'phone-international',
    label: 'private_phone',
    pattern: /(?<![\p{L}\p{N}])(?:\+|00)[1-9](?:[ ./()-]{0,2}\d){6,14}/u,
    // The library is given no default country, so it can only read a number in its international
    // form with a plus. The pattern also accepts the dialling prefix 00, which is therefore
    // rewritten first: "0048 22..." is tested as "+48 22...". A number that starts with a plus
    // goes through unchanged. The pattern only limits the digits, seven to fifteen after the
    // prefix; whether the country and the length fit each other is decided here.
    validate: (value) => isValidPhoneNumber(value.replace(/^00/, '+')),
    confidence: 0.95,
  },
  {
    id: 'phone-after-word',
    label: 'private_phone',
    pattern: /\(?\d(?:[ ./()-]{0,2}\d){6,12}/u,
    near: /(?:tel|phone|fon|mobil|kom|cell|fax|faks|тел|телефон)[\p{L}]{0,8}[.:]{0,2}\s{0,3}$/iu,
    confidence: 0.9,
  },
  {
    id: 'iban',
    label: 'account_number',
    pattern: /[A-Z]{2}\d{2}(?:[ -]?[A-Z0-9]{4}){2,7}(?:[ -]?[A-Z0-9]{1,3})?/u,
    validate: iban,
    confidence: 0.98,
  },
  {
    id: 'pl-account',
    label: 'account_number',
    pattern: /\d{2}(?:[ -]?\d{4}){6}/u,
    // A Polish account number is an IBAN without its country letters: 2 check digits and 6 groups
    // of 4, which makes 26 digits. The check digits are reckoned over the country code too, so PL
    // has to be put back in front before the test, or a good number would fail. Spaces and hyphens
    // between the groups are still in the value at this point.
    validate: (value) => iban(`PL${value}`),
    confidence: 0.95,
  },
  { id: 'card', label: 'account_number', pattern: /[2-6]\d{3}(?:[ -]?\d{4}){3}/u, validate: luhn, confidence: 0.9 },
  { id: 'pl-pesel', label: 'private_id', pattern: /\d{11}/u, validate: pesel, confidence: 0.95 },
  {
    id: 'pl-nip',
    label: 'private_id',
    pattern: /\d{3}-\d{3}-\d{2}-\d{2}|\d{3}-\d{2}-\d{2}-\d{3}|\d{10}/u,
    validate: nip,
    near: /NIP\D{0,10}$/iu,
    confidence: 0.95,
  },
  {
    id: 'pl-regon',
    label: 'private_id',
    pattern: /\d{9}/u,
    validate: regon,
    near: /REGON\D{0,10}$/iu,
    confidence: 0.95,
  },
  {
    id: 'url',
    label: 'private_url',
    pattern: /(?:https?:\/\/|www\.)[^\s<>"'`{}|\\^[\]]{3,2000}(?<![.,;:!?)])/iu,
    confidence: 0.9,
  },
  {
    id: 'ipv4',
    label: 'private_ip',
    pattern: /(?<!\d\.)\d{1,3}(?:\.\d{1,3}){3}(?!\.\d)/u,
    validate: (value) => isIP(value) === 4,
    confidence: 0.85,
  },
  {
    id: 'key-block',
    label: 'private_key',
    pattern:
      /-----BEGIN [A-Z ]{0,40}PRIVATE KEY-----[A-Za-z0-9+/=\s:,-]{0,20000}?-----END [A-Z ]{0,40}PRIVATE KEY-----/u,
    confidence: 0.99,
  },
  { id: 'jwt', label: 'secret', pattern: /eyJ[\w-]{10,4000}\.eyJ[\w-]{10,8000}\.[\w-]{10,2000}/u, confidence: 0.98 },
  {
    id: 'company',
    label: 'private_org',
    pattern: new RegExp(
      `${word}(?:,?[ \\t](?:(?:i|and|und|&|et|y|e)[ \\t])?${word}){0,4},?[ \\t](?:${latinLegalForms})`,
      'u',
    ),
    confidence: 0.85,
  },
  { id: 'company-cyrillic', label: 'private_org', pattern: new RegExp(cyrillicCompanyCore, 'u'), confidence: 0.85 },
];
