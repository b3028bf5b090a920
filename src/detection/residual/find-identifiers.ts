import type { PiiLabel } from '../../shared/pii';
import { signTable } from '../../shared/sign-table';
import { wordSet } from '../word-set';
import { alone, holdsDate, labelBefore, looksLikeAmount } from './around-numbers';
import type { ResidualFind } from './residual-find';

const yearlyNumber = alone('\\d{1,9}/(?:\\d{4}|\\d{2})');
const registerBefore = /(?<![\p{L}\p{N}])(?<chamber>[IVX]{1,5} )?(?<register>\p{Lu}\p{L}{0,4}) $/u;
const caseLabel =
  /(?:sygn\p{L}*\.?|akt\p{L}*|sprawa|sprawy|case(?: no\.?| number)?|aktenzeichen|az\.?|spis\p{L}*)\s*[:.]?\s*(?:akt\s+)?$/iu;
/** Words that make something else of such a number: an article of a law, a blood pressure. */
const noRegister = wordSet('nr no dz tom cz lp fv rok art ust poz pkt str vol bd bp rr ta pa');

/** The numbers under which courts and offices file a case: "II Ns 518/22". */
export function* findCaseNumbers(text: string): Generator<ResidualFind> {
  for (const { 0: match, index } of text.matchAll(yearlyNumber)) {
    const before = registerBefore.exec(text.slice(Math.max(0, index - 13), index));
    if (!before) continue;
    const { chamber, register } = before.groups!;
    if (!chamber && noRegister.has(register!.toLowerCase())) continue;
    const start = index - before[0].length;
    const isLabelled = caseLabel.test(text.slice(Math.max(0, start - 24), start));
    const score = chamber && isLabelled ? 0.9 : chamber || isLabelled ? 0.8 : 0.4;
    yield { start, end: index + match.length, kind: 'identifier', label: 'private_id', score };
  }
}

/** Currencies and abbreviations that stand before numbers. */
const noDocument = '(?:USD|EUR|PLN|GBP|CHF|CZK|UAH|RUB|DKK|SEK|NOK|HUF|NIP|VAT|DIN|ISO|ART|POZ|STR|NR|NO|FV)';

const forms: readonly (readonly [pattern: RegExp, label: PiiLabel, score: number])[] = [
  // Polish land registers: "KR1P/00123456/3"
  [alone('[A-Z]{2}\\d[A-Z]/\\d{8}/\\d'), 'private_id', 0.85],
  // International account numbers of 15 signs and more, whatever their check digits say
  [
    alone('[A-Z]{2}\\d{2}(?: ?[A-Z\\d]{4}){2}(?:(?: ?[A-Z\\d]{4}){1,5}(?: ?[A-Z\\d]{1,3})?| ?[A-Z\\d]{3})'),
    'account_number',
    0.85,
  ],
  // Passports and identity cards: "ABA 300000"
  [alone(`(?!${noDocument})(?:[A-Z]{3}[ -]?\\d{6}|[A-Z]{2} ?\\d{7})`), 'private_id', 0.6],
];

/** Numbers of papers and accounts that are known by their form. */
export function* findNumbersByForm(text: string): Generator<ResidualFind> {
  for (const [pattern, label, score] of forms)
    for (const { 0: match, index: start } of text.matchAll(pattern))
      yield { start, end: start + match.length, kind: 'identifier', label, score };
}

const digitRun = /(?<![\p{L}\p{N}])\d(?:[ .-]?\d)*/gu;
/** Follows a run that is part of a code or a time. No part of `digitRun`, which would then try every shorter run too. */
const restOfCode = /^(?:[\p{L}\p{N}]|:\d)/u;
const yearSpan = /^(?:19|20)\d{2}[-/](?:19|20)\d{2}$/;
const longNumberScores: Readonly<Record<number, readonly [separated: number, unbroken: number]>> = {
  9: [0.6, 0.5],
  10: [0.65, 0.7],
  11: [0.65, 0.7],
};

/** Numbers of six digits and more that nothing else explains. */
export function* findLongNumbers(text: string): Generator<ResidualFind> {
  for (const { 0: match, index: start } of text.matchAll(digitRun)) {
    const digits = match.replace(/\D/g, '').length;
    if (digits < 6) continue;
    const end = start + match.length;
    if (holdsDate(match) || /^\d{1,3}[.,]\d+$/.test(match) || yearSpan.test(match)) continue;
    if (restOfCode.test(text.slice(end, end + 2)) || looksLikeAmount(text, { start, end })) continue;
    const [separated, unbroken] = digits >= 20 ? [0.8, 0.8] : (longNumberScores[digits] ?? [0.5, 0.4]);
    const score = digits === match.length ? unbroken : separated;
    const leading = labelBefore(text, start);
    yield {
      start,
      end,
      kind: 'long-number',
      label: digits >= 20 ? 'account_number' : 'private_id',
      score: leading === 'invoice' ? 0.35 : leading === 'number' ? score + 0.25 : score,
    };
  }
}

const inCode = signTable(/[A-Za-z\d-]/);
/** Six signs or more, among them two letters and three digits, but not "1500mg" or "DIN-18065". */
const code = new RegExp(
  `^(?=.{6})(?=(?:[^A-Z]*[A-Z]){2})(?=(?:\\D*\\d){3})(?!\\d+[A-Z]{1,3}$|${noDocument}(?![A-Z]))`,
  'i',
);

/** Codes of letters and digits: "XQH884512907". The signs around a digit are read once: a long word costs no more. */
export function* findMixedCodes(text: string): Generator<ResidualFind> {
  const digit = /\d/g;
  for (let found = digit.exec(text); found; found = digit.exec(text)) {
    let from = found.index;
    let to = found.index + 1;
    while (inCode[text.charCodeAt(from - 1)]) from--;
    while (inCode[text.charCodeAt(to)]) to++;
    digit.lastIndex = to;
    for (const { 0: match, index } of text.slice(from, to).matchAll(/[A-Za-z\d]+(?:-[A-Za-z\d]+)*/g)) {
      const start = from + index;
      const end = start + match.length;
      if (!code.test(match) || /[\p{L}\p{N}]/u.test(text.charAt(start - 1) + text.charAt(end))) continue;
      yield { start, end, kind: 'identifier', label: 'private_id', score: 0.5 };
    }
  }
}
