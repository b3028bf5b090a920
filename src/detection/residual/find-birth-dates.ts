import { namesOfMonths } from '../engines/rules/calendar-words';
import type { ResidualFind } from './residual-find';

const labels = [
  'ur\\.|urodz\\p{L}*|data urodzenia',
  'born(?!\\p{L})|b\\.|date of birth|dob(?!\\p{L})|d\\.o\\.b\\.?',
  'geb\\.|geboren\\p{L}*|geburtsdatum|geburtstag',
  'née? le|naissance',
  'nar\\.|narozen\\p{L}*|datum narození',
  'nacid\\p{L}*|fecha de nacimiento',
  'nat[oa](?!\\p{L})|data di nascita',
  'nascid\\p{L}*|data de nascimento',
  'родил\\p{L}*|дата рождения|д\\.р\\.',
  'народ\\p{L}*|дата народження',
  'doğum|dogum',
];

const month = `(?:${[...namesOfMonths()].sort((a, b) => b.length - a.length).join('|')})\\.?`;
const date = [
  '\\d{4}[./-]\\d{1,2}[./-]\\d{1,2}',
  '\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?(?:\\d{4}|\\d{2})',
  `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.)? {0,3}(?:(?:of|de) )?${month},? {1,3}(?:del? )?\\d{4}`,
  `${month} {1,3}\\d{1,2}(?:st|nd|rd|th)?,? {1,3}\\d{4}`,
].join('|');
const yearMark = '(?: ?(?:roku|[rгр]\\.?)(?!\\p{L}))?';

const birthDate = new RegExp(
  `(?<![\\p{L}\\p{N}])(?:${labels.join('|')})[^\\n\\d]{0,24}?(?<date>(?:${date})(?!\\d)${yearMark})`,
  'giu',
);

/** Dates behind a word that speaks of a birth. */
export function* findBirthDates(text: string): Generator<ResidualFind> {
  for (const { 0: match, index, groups } of text.matchAll(birthDate)) {
    const end = index + match.length;
    yield { start: end - groups!.date!.length, end, kind: 'birth-date', label: 'private_date', score: 0.9 };
  }
}
