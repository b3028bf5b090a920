/*
 * Finds telephone numbers in text by a table of rules, where a pattern proposes a value and, in
 * nearly all of them, a check may still reject it. The factory for national rules gives its
 * entries a shared base: the text before the number must not name another kind of number, and
 * phoneOf judges the value for the listed countries. Some entries spread that base and replace a
 * field, so the order inside those objects matters: what follows the spread wins. Numbers with a
 * country code carry no language and get the highest confidence.
 */
import type { CountryCode } from 'libphonenumber-js/max';
import { phoneOf } from '../number-checks';
import { phoneWords } from './label-words';
import type { Rule } from './rule';

/** "part no. 0191 498 0225" is none, unless another rule knows it by a word such as "phone". */
const notOtherNumber =
  /(?<!(?:(?<!\p{L})(?:[Nn][ro]s?|N[RO]|[Nn][º°]|[Aa]rt|[Rr]ef|ID|SKU|[Pp]art|[Ii]tem|[Mm]odel|[Cc]at|EAN|GTIN|ISBN|(?:[Pp]art|[Ii]tem|[Oo]rder|[Ss]erial) number)[.:]?|#) ?)/u;

/** "Darek 601555904" */
const name = /(?<!\p{L})\p{Lu}\p{Ll}{2,20}[,:]? /u;

/**
 * The id comes from the language alone, so a second rule for the same language has to set its own
 * id after the spread, as "phone-ca" does beside "phone-fr". Replacing behind, as the rules with a
 * name before the number do, drops the notOtherNumber condition instead of adding to it.
 */
const national = (language: string, pattern: RegExp, ...countries: CountryCode[]): Rule => ({
  id: `phone-${language}`,
  label: 'private_phone',
  pattern,
  behind: notOtherNumber,
  check: phoneOf(...countries),
  languages: [language],
  confidence: 0.8,
});

/** Goes on in the next line, as in a narrow column, only when it isn't whole before. */
const isInternational = (value: string) => {
  // No country is passed, because the pattern admits only values that begin with "+" or "00" and
  // so carry their country's code.
  const isPhone = phoneOf();
  // The pattern allows a line break between two digits, so this is the part before the first
  // break, or the whole value if there is none.
  const line = value.split('\n')[0]!;
  // "+48 601 555\n904" is tested as "+48 601 555 904", and passes only if "+48 601 555" is no
  // phone number by itself. When the first line is already whole, the value is rejected, not cut
  // down to that line.
  return isPhone(value.replaceAll('\n', ' ')) && (line === value || !isPhone(line));
};

/** Telephone numbers: with the country's code anywhere, in their national form in texts of the country's language. */
export const phones: readonly Rule[] = [
  {
    id: 'phone-international',
    label: 'private_phone',
    pattern: /(?:\+ ?\(?|00 ?)[1-9](?:(?:[ ./()-]{0,3}|\n)\d){6,14}/u,
    check: isInternational,
    confidence: 0.96,
  },
  {
    id: 'phone-after-phone',
    label: 'private_phone',
    pattern:
      /(?<=\d(?:,|;| \/| -| lub| i| or| and| oder| und| ou| et| o| y| e| of| en| nebo| a| alebo| veya| или| и| або| та) ?)\(?\d(?:[ ./()-]{0,2}\d){6,11}/u,
    // Turns down values that hold a date: in "12.05.2024" the part "2.05.2024" fits, while
    // "601-555-904" stays because its middle group has three digits. phoneOf isn't asked here, so
    // the rule rests on the number before it and on phoneWords.
    check: (value) => !/\d[./-]\d{1,2}[./-]\d{4}/.test(value),
    near: phoneWords,
    confidence: 0.85,
  },
  { ...national('pl', /[5-8]\d{8}/u, 'PL'), id: 'phone-behind-name-pl', behind: name },
  { ...national('cs', /[67]\d{8}/u, 'CZ'), id: 'phone-behind-name-cs', behind: name },
  national('pl', /\(?0?\d{2}\)?[ -]\d{3}[ -]\d{2}[ -]\d{2}|\d{3}[ .-]\d{3}[ .-]\d{3}/u, 'PL'),
  national('en', /\(\d{3}\) ?\d{3}[ -]\d{4}|\d{3}-\d{3}-\d{4}|\d{3}\.\d{3}\.\d{4}|\d{3} \d{3}[ -]\d{4}/u, 'US'),
  { ...national('en', /\(?0\d{2,4}\)? \d{3,4} ?\d{3,4}/u, 'GB', 'AU', 'IE', 'NZ', 'ZA'), id: 'phone-en-zero' },
  // No list of used numbers is asked: films and examples have numbers of their own.
  {
    id: 'phone-en-mobile',
    label: 'private_phone',
    pattern: /(?:\+44 ?(?:\(0\) ?)?|0)7\d{3}[ -]?\d{3}[ -]?\d{3}|[6-9](?!0000)\d{4}[ -]\d{5}/u, // the latter in India
    behind: notOtherNumber,
    languages: ['en'],
    confidence: 0.85,
  },
  national(
    'de',
    /(?<![A-Z]{2} )(?:\(?0(?:(?<=\(0) )?\d{2,5}\)?[ /-]{1,3}\d{1,9}(?:[ -]\d{1,6}){0,4}|\(?01\)?[ /]{1,3}[2-9]\d{2}(?:[ -]?\d{2,4}){1,3})/u, // 01 is Vienna
    'DE',
    'AT',
    'CH',
  ),
  { ...national('fr', /\(?[2-9]\d{2}\)?[ .-]\d{3}[ -]\d{4}/u, 'CA'), id: 'phone-ca' },
  national('fr', /0[1-9](?:[ .-]?\d{2}){4}|0\d{1,3}[ /.-]\d{2,3}(?:[ .]?\d{2}){2}/u, 'FR', 'BE', 'CH'),
  national(
    'es',
    /[6789]\d{2}[ .-]\d{3}[ .-]\d{3}|[6789]\d{2}(?:[ .-]\d{2}){3}|9\d \d{3} \d{2} \d{2}|[67]\d{8}|\(?\d{2,3}\)?[ -]\d{4}[ -]\d{4}|9 ?\d{4} ?\d{4}|3\d{2} ?\d{3} ?\d{4}|\(?\d{3,4}\)?[ -]\d{3}[ -]?\d{4}/u,
    'ES',
    'MX',
    'AR',
    'CO',
    'CL',
  ),
  // In Argentina, "15" before a mobile number stands for its area.
  { ...national('es', /15[ -]?\d{4}[ -]\d{4}/u), id: 'phone-es-mobile', check: undefined },
  national(
    'it',
    /3[2-9]\d{8}|3\d{2}[ .-](?:\d{4} \d{3}|\d{3}(?:[ .-]?\d{3,4}| \d{2} \d{2}))|0\d{1,3}[ ./-]\d{5,8}|0\d{1,3}[ ./]\d{2,4}(?:[ .]\d{2,4}){1,2}/u,
    'IT',
    'CH',
  ),
  national('nl', /0\d{1,3}[ -]\d{6,8}|06(?:[ -]?\d{2}){4}|0\d{1,3}(?: ?- ?| )\d{2,4}(?: \d{2,4}){1,3}/u, 'NL', 'BE'),
  national(
    'pt',
    /[29]\d{2} \d{3} \d{3}|[29]\d \d{3} \d{2} \d{2}|9[1236]\d{7}|\(\d{2}\) ?(?:9[ .]?)?\d{4}[ .-]?\d{4}|\d{2}[ -](?:9[ .]?)?\d{4}[ .-]?\d{4}/u,
    'PT',
    'BR',
  ),
  national(
    'ru',
    /8[ -]?\(?\d{3}\)?[ -]?\d{3}[ -]?\d{2}[ -]?\d{2}|(?:8[ -]?)?\(\d{3,5}\) ?\d{1,3}(?:-\d{2,3}){1,2}/u,
    'RU',
    'KZ',
  ),
  national('uk', /\(?0\d{2}\)?[ -]?\d{3}[ -]?\d{2}[ -]?\d{2}/u, 'UA'),
  national('cs', /[2-79]\d{2}[ /.-]\d{3}[ .-]?\d{3}/u, 'CZ'),
  national('sk', /09\d{2}[ /]?\d{3} ?\d{3}|0\d{1,2}\/\d{3,4} ?\d{2,4} ?\d{0,2}/u, 'SK'),
  national('tr', /0? ?\(?[2-5]\d{2}\)? ?\d{3} \d{2} \d{2}|05\d{9}/u, 'TR'),
  national('ar', /05\d[ -]?\d{3}[ -]?\d{4}|01[0-25]\d{8}|0\d{1,2}[ -]\d{3}[ -]?\d{4}/u, 'SA', 'AE', 'EG', 'JO', 'MA'),
  national('he', /0\d{1,2}-?\d{7}|0\d{1,2}-\d{3}-\d{4}/u, 'IL'),
  national('ja', /\(?0\d{1,4}\)?-?\d{1,4}-\d{4}|0[789]0\d{8}/u, 'JP'),
  national('ko', /0\d{1,2}[ -]\d{3,4}[ -]\d{4}|01\d{9}/u, 'KR'),
  national(
    'zh',
    /1[3-9]\d[ -]?\d{4}[ -]?\d{4}|0\d{2,3}[ -]\d{3,4} ?\d{4}|09\d{2}-?\d{3}-?\d{3}|\(0\d\)\d{4}-?\d{4}/u,
    'CN',
    'TW',
    'HK',
  ),
];
