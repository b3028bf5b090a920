import { wordsSource } from '../engines/index-words';
import { foldedText } from '../engines/plain-text';
import { phoneWords, units } from '../engines/rules/label-words';
import type { Range } from '../ranges';

/*
 * What the signs around a number tell about it. All patterns are for plain text, where " " and "-" stand for blanks and
 * dashes of every kind.
 */

/** A pattern for what no letter or digit touches. */
export const alone = (pattern: string): RegExp =>
  new RegExp(`(?<![\\p{L}\\p{N}])(?:${pattern})(?![\\p{L}\\p{N}])`, 'gu');

const dayFirst = '\\d{1,2}[./]\\d{1,2}[./](?:\\d{4}|\\d{2}(?!\\d))|\\d{1,2}-\\d{1,2}-\\d{4}';
const date = `(?:${dayFirst}|\\d{4}-\\d{2}-\\d{2})`;

const wholeDate = /^(?:\d{4}[-./]\d{1,2}[-./]\d{1,2}|\d{1,2}[-./]\d{1,2}[-./]\d{2,4})$/;
const dateWithin = new RegExp(`(?<!\\d)${date}`);

/** True for a date, and for a number with a date in it. */
export const holdsDate = (number: string): boolean => wholeDate.test(number) || dateWithin.test(number);

const goesOn = /^[ .-]?\d/;
const dateFollows = new RegExp(`^[ .-]*${date}`);
const goesBack = /\d[ .-]?$/;
const datePrecedes = new RegExp(`${date}[ .-]?$`);

/** True when more digits stand right beside the number, unless they are a date. */
export function isNumberOrDateFragment(text: string, { start, end }: Range): boolean {
  const after = text.slice(end, end + 24);
  const before = text.slice(Math.max(0, start - 24), start);
  return (goesOn.test(after) && !dateFollows.test(after)) || (goesBack.test(before) && !datePrecedes.test(before));
}

const unitBehind = new RegExp(
  `^(?:[,.]\\d{2}(?!\\d)| ?(?:${units.join('|')}|€|\\$|£|%|m²|dolar\\p{L}*|funt\\p{L}*|рубл\\p{L}*|гривн\\p{L}*)(?!\\p{L}))`,
  'iu',
);
const currencyBefore =
  /(?:pln|eur|usd|gbp|chf|czk|€|\$|£|kwota|kwotę|kwoty|suma|sumę|amount|betrag|montant)\s*[:.]?\s*$/iu;

/** True for a sum of money and for a measure. */
export const looksLikeAmount = (text: string, { start, end }: Range): boolean =>
  unitBehind.test(text.slice(end, end + 10)) || currencyBefore.test(text.slice(Math.max(0, start - 14), start));

const numberLabel =
  /(?:(?<![\p{L}\p{N}])(?:nr|numer|no|num|nummer|numéro|numero|id|kw|pesel|nip|regon|krs|konto|rachunk\p{L}*|account|acct|iban|ref|sygn)\.?|#)\s*[:.]?\s*$/iu;
const invoiceLabel =
  /(?<![\p{L}\p{N}])(?:faktur\p{L}*|fv|invoice|rechnung|facture|zam[óo]wieni\p{L}*|order|bestellung|paragon|receipt) *(?:(?:numer|nummer|num|nr|no)\.?)? *[:.]? *$/iu;

/** Whether a word such as "no." or "invoice" leads to the number. */
export function labelBefore(text: string, start: number): 'number' | 'invoice' | undefined {
  const before = text.slice(Math.max(0, start - 14), start);
  if (invoiceLabel.test(before)) return 'invoice';
  return numberLabel.test(before) ? 'number' : undefined;
}

const phoneLabel = new RegExp(`(?:${wordsSource(phoneWords)})[ .:()/\\t]*$`, 'u');

/** Whether a word such as "tel." or "fax" leads to the number, at most `reach` signs before it. */
export const isBehindPhoneLabel = (text: string, start: number, reach: number): boolean =>
  phoneLabel.test(foldedText(text.slice(Math.max(0, start - reach), start)));
