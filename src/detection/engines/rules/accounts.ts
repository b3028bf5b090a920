import { ValidationErrorsIBAN, validateIBAN } from 'ibantools';
import { euVat } from 'stdnum';
import { luhn, valid } from '../number-checks';
import type { Rule } from './rule';

const compact = (value: string) => value.replace(/[\s-]/g, '').toUpperCase();

/** Of the country's length and with the right check digits. Banks' own check digits inside it are not asked for. */
const isIban = (value: string) =>
  validateIBAN(compact(value)).errorCodes.every((code) => code === ValidationErrorsIBAN.WrongAccountBankBranchChecksum);

/** An IBAN in all but its check digits, as a typing error or a scan leaves it. */
const isMisreadIban = (value: string) =>
  validateIBAN(compact(value)).errorCodes.every(
    (code) =>
      code === ValidationErrorsIBAN.WrongIBANChecksum || code === ValidationErrorsIBAN.WrongAccountBankBranchChecksum,
  );

/** Numbers that look the same in every country. */
export const accounts: readonly Rule[] = [
  {
    id: 'iban',
    label: 'account_number',
    pattern: /[A-Z]{2}\d{2}(?:[ -]?[A-Z0-9]){11,30}/u,
    check: isIban,
    confidence: 0.99,
  },
  {
    id: 'iban-misread',
    label: 'account_number',
    pattern: /[A-Z]{2}\d{2}(?: [A-Z0-9]{4}){2,7}(?: [A-Z0-9]{1,3})?/u,
    check: isMisreadIban,
    confidence: 0.9,
  },
  {
    id: 'es-account', // as banks numbered them before the IBAN
    label: 'account_number',
    pattern: /\d{4}([ -])\d{4}\1\d{2}\1\d{10}/u,
    languages: ['es'],
    confidence: 0.9,
  },
  {
    id: 'pl-account',
    label: 'account_number',
    pattern: /\d{2}(?:[ -]?\d{4}){6}/u,
    check: (value) => isIban(`PL${value}`),
    confidence: 0.97,
  },
  {
    id: 'card',
    label: 'account_number',
    pattern:
      /(?:4\d{3}|5[1-5]\d{2}|2[2-7]\d{2}|6\d{3}|35\d{2})(?:[ -]?\d{4}){3}|3[47]\d{2}[ -]?\d{6}[ -]?\d{5}|3[068]\d{2}[ -]?\d{6}[ -]?\d{4}/u,
    check: luhn,
    confidence: 0.93,
  },
  {
    id: 'account-in-groups', // "to my account, 6092 0100 0411 873"
    label: 'account_number',
    pattern: /\d{4}(?: \d{4}){2,3}(?: \d{1,4})?|\d{4}(?: \d{4}){1,2} \d{1,4}|\d{10,18}/u,
    near: ['account', 'a/c', 'acct'],
    confidence: 0.8,
  },
  {
    id: 'in-bank', // IFSC
    label: 'account_number',
    pattern: /[A-Z]{4}0[A-Z\d]{6}/u,
    near: ['ifsc', 'rtgs', 'neft', 'branch', 'bank'],
    confidence: 0.9,
  },
  {
    id: 'eu-vat',
    label: 'private_id',
    pattern:
      /(?:AT ?U|BE|BG|CY|CZ|DE|DK|EE|EL|ES|FI|FR|HR|HU|IE|IT|LT|LU|LV|MT|NL|PL|PT|RO|SE|SI|SK) ?[0-9A-Z][0-9A-Z .]{5,12}[0-9A-Z]/u,
    check: (value) => {
      const number = value.replace(/[ .]/g, '').replace(/^EL/, 'GR');
      return valid(...(euVat[number.slice(0, 2)] ?? []))(number.replace(/^GR/, 'EL'));
    },
    confidence: 0.93,
  },
];

/** What is printed of a card: "**** 6618". */
export const maskedCards: readonly Rule[] = [
  { id: 'masked-card', label: 'account_number', pattern: /(?:[*•]{4}[ -]?){1,3}\d{4}/u, confidence: 0.85 },
];
