import { isCode, looksLikePassword, looksRandom, phoneOf } from '../checks';
import { labelledDates } from './dates';
import {
  accountWords,
  caseWords,
  drivingLicenceWords,
  healthNumberWords,
  identityCardWords,
  insuranceWords,
  memberWords,
  passportWords,
  passwordWords,
  patientWords,
  phoneWords,
  secretWords,
  taxNumberWords,
  userNameWords,
} from './label-words';
import type { Rule } from './rule';

const code = (value: string) => /\d/.test(value);
const isDate = (value: string) =>
  /^(?:\d{1,2}[./-]\d{1,2}(?:[./-]\d{2,4})?|\d{4}[./-]\d{1,2}[./-]\d{1,2})$/.test(value);

/** Values without a form of their own, known by the words before them. */
export const labelled: readonly Rule[] = [
  {
    id: 'phone-after-word',
    label: 'private_phone',
    pattern: /\+?\(?\d(?:[ ()./-]{0,3}\d){6,14}/u,
    after: phoneWords,
    check: (value) => !isDate(value),
    confidence: 0.92,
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
    check: code,
    confidence: 0.92,
  },
  {
    id: 'driving-licence',
    label: 'private_id',
    pattern: /[A-Z0-9][A-Z0-9/ -]{4,20}[A-Z0-9]/u,
    after: drivingLicenceWords,
    check: (value) => value.replace(/\D/g, '').length > 3,
    confidence: 0.9,
  },
  {
    id: 'identity-card',
    label: 'private_id',
    pattern: /[A-Z]{0,3}[ -]?\d[\dA-Z.-]{4,14}/u,
    after: identityCardWords,
    check: (value) => !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'tax-or-person-number', // its check digit may be misread
    label: 'private_id',
    pattern: /(?:[A-Z]{2} ?)?\d(?:[ -]?\d){8,10}/u,
    after: taxNumberWords,
    confidence: 0.85,
  },
  {
    id: 'patient',
    label: 'private_id',
    pattern: /[A-ZА-Я\d][A-Za-zА-я\d]{0,15}(?:[./-][A-Za-zА-я\d]{1,12}){0,4}/u,
    after: patientWords,
    check: (value) => code(value) && !isDate(value),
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
    check: (value) => value.replace(/\D/g, '').length > 3 && !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'member',
    label: 'private_id',
    pattern: /[A-ZА-Я\d][A-Za-zА-я\d]{0,23}(?:[ ./-][A-ZА-Я\d]{1,12}){0,5}/u,
    after: memberWords,
    check: (value) => value.replace(/\D/g, '').length > 2 && !isDate(value),
    confidence: 0.85,
  },
  {
    id: 'case',
    label: 'private_id',
    pattern:
      /(?:[A-ZА-Яא-ת\d][A-Za-zА-я\d]{0,7}(?:\/[a-z]{1,4}(?=\/))?[ ./:-]{1,2}){0,6}[A-ZА-Я]{0,4}\d[A-Za-zА-я\d]{0,9}(?:[/-][A-Za-zА-я\d]{1,6}){0,3}|\((?:平成|令和|昭和|\d{4})\)?.{2,20}号/u,
    after: caseWords,
    check: (value) => value.length > 2 && !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'account',
    label: 'account_number',
    pattern: /\d(?:[ ./-]?\d){4,27}(?:-[Xx])?/u,
    after: accountWords,
    check: (value) => !isDate(value),
    confidence: 0.9,
  },
  {
    id: 'bic',
    label: 'account_number',
    pattern: /[A-Z]{6}[A-Z0-9]{2}(?:[A-Z0-9]{3})?/u,
    after: ['bic', 'swift', 'bic/swift', 'swift/bic'],
    confidence: 0.88,
  },
  {
    id: 'user-name',
    label: 'private_username',
    pattern: /(?![\w.-]+[([])[\p{L}\p{N}_][\p{L}\p{N}_.@+-]{1,63}/u,
    after: userNameWords,
    check: (value) => !isCode(value) && !/^(?:\d+|\p{Lu}\p{Ll}+|\p{Lu}+|\p{Ll}+-(?:addr|name|id))$/u.test(value),
    confidence: 0.8,
  },
  {
    id: 'password',
    label: 'private_key',
    pattern: /[!#-&(-+\--:=?-_a-~\u00a1-\u024f\u0400-\u04ff]{6,128}/u,
    after: passwordWords,
    check: looksLikePassword,
    confidence: 0.88,
  },
  {
    id: 'password-loose',
    label: 'private_key',
    pattern: /(?<=["'])[^\s"'`]{3,128}(?=["'])|(?<=[A-Za-z]=)[^\s"'`,;&<>]{3,128}(?=\s|$)/u,
    check: (value) => !isCode(value) && !/^(?:\p{Lu}\p{Ll}+|[a-z_]+(?:\.[a-z_]+)+)$/u.test(value),
    after: passwordWords,
    modes: ['developer'],
    confidence: 0.7,
  },
  {
    id: 'secret-setting',
    label: 'secret',
    pattern: /[\w+/=.~:%-]{16,500}/u,
    after: secretWords,
    check: looksRandom,
    confidence: 0.88,
  },
];
