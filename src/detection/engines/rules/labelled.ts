/*
 * Lists the rules for phone numbers, ids and account numbers that are recognised by a label near
 * them, with the date rules spread in among them. A rule pairs a loose pattern for the form with
 * the words in `after`; some add a lookbehind in `behind`, a limit to certain languages, or a
 * `check` on the matched text. The checks carry much of the weight: patterns that allow dots,
 * slashes and dashes between digits also fit a date, and those that allow letters also fit plain
 * words.
 */
import { phoneOf } from '../number-checks';
import { isDate } from './dates';
import {
  accountWords,
  cardEndWords,
  caseWords,
  drivingLicenceWords,
  healthNumberWords,
  identityCardWords,
  insuranceWords,
  memberWords,
  passportWords,
  patientWords,
  phoneWords,
  policyWords,
  taxNumberWords,
} from './label-words';
import { labelledDates } from './labelled-dates';
import type { Rule } from './rule';

/**
 * Needed where a pattern can match without a digit: eight capitals such as "NATIONAL" fit the last
 * form of `passport`. The regex has no `g` flag, so `test` keeps no position from one call to the
 * next.
 */
const hasDigit = (value: string) => /\d/.test(value);
/** Values without a form of their own, known by the words before them. */
export const labelled: readonly Rule[] = [
  {
    id: 'phone-after-word',
    label: 'private_phone',
    pattern: /\+?\(?\d(?:[ ()./-]{0,3}\d){6,14}/u,
    after: phoneWords,
    // The pattern runs on over spaces, so "12.05.2024 10" matches as ten digits. Only the piece
    // before the first space is tested, which here is the date without the hour. `split` gives at
    // least one piece, so the `!` holds.
    check: (value) => !isDate(value.split(' ')[0]!),
    confidence: 0.92,
  },
  {
    id: 'phone-of-somebody', // "Tel. do żony (534555187)"
    label: 'private_phone',
    pattern:
      /(?:(?:do|na|pro|od|k|ke|у|к) )?(?:\p{L}{2,15} ){0,2}\p{L}{2,15}[ (:,-]{1,3}(?<value>\+?\d(?:[ -]?\d){8,11})(?!\d)/u,
    after: ['tel', 'telefon', 'numer', 'nr', 'číslo', 'тел', 'телефон', 'номер'],
    check: phoneOf('PL', 'CZ', 'SK', 'RU', 'UA'),
    languages: ['pl', 'cs', 'sk', 'ru', 'uk'],
    confidence: 0.8,
  },
  {
    id: 'phone-after-number-word',
    label: 'private_phone',
    pattern: /\d{3}[ -]?\d{3}[ -]?\d{3}|\d{2}[ -]\d{3}[ -]\d{2}[ -]\d{2}/u,
    after: ['na numer', 'na nr', 'pod numerem', 'pod nr'],
    check: phoneOf('PL'),
    confidence: 0.85,
  },
  ...labelledDates,
  {
    id: 'passport',
    label: 'private_id',
    pattern: /[A-ZА-ЯІЇЄ]{0,3} ?\d{5,9}[A-Z]?|\d{2} ?\d{2} ?\d{5,7}|[A-Z0-9]{8,9}/u,
    after: passportWords,
    check: hasDigit,
    confidence: 0.92,
  },
  {
    id: 'driving-licence',
    label: 'private_id',
    pattern: /[A-Z0-9][A-Z0-9/ -]{4,20}[A-Z0-9]/u,
    behind: /(?<![/\d] ?d[lL]\P{L}{1,40})/u, // "212 mg/dl (120 - 200)"
    after: drivingLicenceWords,
    // The pattern accepts capitals alone, so at least four digits are asked for, wherever they
    // stand. "B1 C1 D1E" fits the form but has three and is dropped.
    check: (value) => value.replace(/\D/g, '').length > 3,
    confidence: 0.9,
  },
  {
    id: 'identity-card',
    label: 'private_id',
    pattern: /[A-Z]{0,3}[ -]?\d[\dA-Z./-]{3,13}[\dA-Z]|[A-Z]{6}\d{2}[A-Z]\d{2}[A-Z]\d{3}[A-Z]/u,
    after: identityCardWords,
    // Dots and slashes are allowed inside the number, so "12.05.2024" fits the pattern. So does
    // "ISO 27001", whose three letters pass for the prefix of a card number.
    check: (value) => !isDate(value) && !value.startsWith('ISO'),
    confidence: 0.9,
  },
  {
    id: 'tax-or-person-number', // its check digit may be misread
    label: 'private_id',
    pattern: /(?:[A-Z]{2} ?)?\d(?:[ .-]?\d){8,13}/u,
    after: taxNumberWords,
    confidence: 0.85,
  },
  {
    id: 'patient',
    label: 'private_id',
    pattern: /[A-ZА-Я\d][A-Za-zА-я\d]{0,15}(?:[./-][A-Za-zА-я\d]{1,12}){0,4}/u,
    after: patientWords,
    // Any capitalised word fits the pattern, so "Anna" after the label is refused for having no
    // digit. A date has digits and needs the second test; "A-1047" passes the first.
    check: (value) => hasDigit(value) && !isDate(value),
    confidence: 0.92,
  },
  {
    id: 'health-number',
    label: 'private_id',
    pattern: /\d(?:[ .-]?[\dAB]){8,14}(?![\p{L}\d])/u,
    after: healthNumberWords,
    confidence: 0.9,
  },
  {
    id: 'insurance',
    label: 'private_id',
    pattern: /[A-ZА-Я\d][A-Za-zА-я\d]{0,15}(?:[ ./-][A-ZА-Я\d]{1,12}){0,4}/u,
    after: insuranceWords,
    // Further groups may follow after a space, so "Plan B 12" matches whole; its two digits are
    // too few, as four are the least. A full date has enough of them and is tested apart.
    check: (value) => value.replace(/\D/g, '').length > 3 && !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'policy',
    label: 'private_id',
    pattern: /(?=(?:(?:[A-Z./-]|(?<=\d) )*\d){5})[A-Z\d]{1,16}(?:(?:[./-]|(?<=\d) (?=\d))[A-Z\d]{1,12}){0,4}/u,
    after: policyWords,
    // Digits are not counted here because the lookahead in the pattern already asks for five.
    // "12.05.2024" meets that with eight, which leaves dates to be refused.
    check: (value) => !isDate(value),
    confidence: 0.85,
  },
  {
    id: 'member',
    label: 'private_id',
    pattern: /[A-ZА-Я\d][A-Za-zА-я\d]{0,23}(?:[ ./-][A-ZА-Я\d]{1,12}){0,5}/u,
    after: memberWords,
    // Three digits are enough here, so two more shapes are turned away. The first is one or two
    // digits repeated two to four times with dots, as in "10.2.15"; the second ends in a decimal
    // after a lower-case word, as in "Version 12.10". The anchors belong to each branch
    // separately: the first must cover the whole value, the second only its end.
    check: (value) =>
      value.replace(/\D/g, '').length > 2 &&
      !isDate(value) &&
      !/^\d{1,2}(?:\.\d{1,2}){1,3}$|\p{Ll} \d+\.\d+$/u.test(value),
    confidence: 0.85,
  },
  {
    id: 'br-psychologist', // in any other language it is a value of the blood
    label: 'private_id',
    pattern: /\d{2}\/\d{3,6}(?:-\d)?|\d{4,6}/u,
    after: ['crp'],
    languages: ['pt'],
    confidence: 0.85,
  },
  {
    id: 'case',
    label: 'private_id',
    pattern:
      /(?!(?<=CP )125\d(?!\/))(?:[A-ZА-Яא-ת\d][A-Za-zА-я\d]{0,7}(?:\/[a-z]{1,4}(?=\/))?[ ./:-]{1,2}){0,6}[A-ZА-Я]{0,4}\d[A-Za-zА-я\d]{0,9}(?:[/-][A-Za-zА-я\d]{1,6}){0,3}|\((?:平成|令和|昭和|\d{4})\)?.{2,20}号/u,
    after: caseWords,
    // A capitalised word before the number is part of the match, so "Section 1983" arrives whole
    // and is refused by its first word. The pattern can also match a single digit; values under
    // three characters are dropped, so "A1" fails and "A17" is long enough.
    check: (value) => !/^(?:Act|Section|Article) /.test(value) && value.length > 2 && !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'electricity', // an EAN of 13 digits is on everything that is sold
    label: 'private_id',
    pattern: /\d{2}(?:[ -]?\d){16}/u,
    after: ['ean', 'ean-code'],
    confidence: 0.85,
  },
  {
    id: 'code-of-somebody', // "declined for customer C-4471920"
    label: 'private_id',
    pattern: /[A-Z]{1,4}-?\d{4,12}|\d{6,12}/u,
    after: ['customer', 'client', 'patient', 'employee', 'member', 'subscriber', 'tenant', 'student', 'applicant'],
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'some-id', // "Mosaic ID: 1288405", but not "trace_id=1288405"
    label: 'private_id',
    pattern: /[A-Z]{0,4}[/-]?\d{4,12}[A-Z]?/u,
    behind:
      /(?<=[\p{L}.,(] ?)(?<!(?:[Pp]rocess|[Tt]hread|[Ss]ession|[Rr]equest|[Jj]ob|[Tt]ask|[Ee]vent|[Qq]uery|[Oo]bject) ?)ID(?: ?[Nn](?:o|umber))?\.?[:#]{0,2} ?/u,
    after: ['id'],
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'account',
    label: 'account_number',
    pattern: /\d(?:[ ./-]?\d){4,27}(?:-[Xx])?/u,
    after: accountWords,
    // Five digits with single separators are enough for the pattern, so "12.05.2024" fits. The
    // whole value is tested, not just its first piece as in `phone-after-word`.
    check: (value) => !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'br-branch', // "agência 0418, conta ..."
    label: 'account_number',
    pattern: /\d{4}(?:-[\dXx])?/u,
    after: ['agência', 'ag'],
    languages: ['pt'],
    confidence: 0.85,
  },
  {
    id: 'gb-account',
    label: 'account_number',
    pattern: /\d{4} ?\d{4}|[A-Z]{1,4}-?\d{5,12}/u,
    after: ['account', 'a/c', 'acct', 'acc'],
    languages: ['en'],
    confidence: 0.85,
  },
  {
    id: 'pager',
    label: 'private_phone',
    pattern: /\d{3,5}/u,
    after: ['pager', 'bleep', 'bleeper'],
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'card-end-near', // "her account at Front Range Credit Union (ending 3306)"
    label: 'account_number',
    pattern: /\d{4}/u,
    behind:
      /(?:[Cc]ard|[Vv]isa|[Aa]mex|[Mm]aster[Cc]ard|[Aa]ccount|[Aa]cct|[Bb]ank|Union|one)[^\n]{0,60}(?:ending|ends)(?: in| with)? /u,
    after: ['ending', 'ending in', 'ending with', 'ends', 'ends in', 'ends with'],
    confidence: 0.8,
  },
  {
    id: 'payment-address', // "srinu.kolluru@okbank"
    label: 'private_id',
    pattern: /[\w.-]{3,40}@[a-z]{3,12}(?!\.)/u,
    after: ['upi', 'upi id', 'vpa', 'gpay', 'phonepe'],
    confidence: 0.85,
  },
  {
    id: 'card-end',
    label: 'account_number',
    pattern: /(?:, )?(?<value>[*x•.]{0,12}\d{4})(?![ ./-]?\d)/u,
    after: cardEndWords,
    confidence: 0.85,
  },
  {
    id: 'bic',
    label: 'account_number',
    pattern: /[A-Z]{6}[A-Z0-9]{2}(?:[A-Z0-9]{3})?/u,
    after: ['bic', 'swift', 'bic/swift', 'swift/bic'],
    confidence: 0.88,
  },
];
