/*
 * Builds the rules that find a date by the words standing before it, each labelled `private_date`.
 * The patterns are put together once, at load, from text fragments in `./dates` and the constants
 * below, so a fragment has to be defined above the rule that uses it, with its backslashes
 * doubled. Where a pattern lets a town, a weekday or other lead-in stand before the date, the date
 * itself sits in the group `value`. Lookaheads keep short forms off longer ones: `event-day` takes
 * "Jan 3" but refuses it in "Jan 3, 2024".
 */
import {
  date,
  dayAndMonth,
  englishMonth,
  isDay,
  noTime,
  ordinal,
  slavic,
  slavicMonth,
  weekday,
  yearMark,
} from './dates';
import { birthWords, deathAndWeddingWords, eventWords, mailDateWords, yearWords } from './label-words';
import type { Rule } from './rule';

/** "zawarta w Cieszynie dnia" */
const inTown = '(?:(?:we?|ve?|во?|у) \\p{Lu}[\\p{L}-]{2,20},? (?:dnia |dne |dňa )?)?';

/** "12 września", "3.12.", where the year is known */
const shortDay = `\\d{1,2}(?:\\.? ${slavicMonth}|\\. ?(?:1[0-2]|0?[1-9])(?!\\d))(?!\\.? ?\\d)`;

/** "date = 2022-07-28" */
const notASetting = /(?<! = )/u;

/**
 * Up to 24 characters may stand between the label and the date, but no line break and no digit, so
 * the match can't skip one number to reach a later one. A day and month alone count only when no
 * slash or digit follows: "3/12" fits, while "3/12/" does not, nor is it cut to "3/1", as a digit
 * comes next. The next rule spreads this object and replaces only `id` and `after`, so a change to
 * the pattern or confidence reaches both.
 */
const birthDate: Rule = {
  id: 'birth-date',
  label: 'private_date',
  pattern: new RegExp(
    `[^\\n\\d]{0,24}?(?<value>(?:${date})${yearMark}|\\d{1,2}/\\d{1,2}(?![/\\d])|\\d{2} \\d{2} (?:19|20)\\d{2})`,
    'u',
  ),
  after: birthWords,
  confidence: 0.92,
};

/** "born ... 3 March 1980", "admitted on 3 March 2024" */
export const labelledDates: readonly Rule[] = [
  birthDate,
  { ...birthDate, id: 'death-or-wedding-date', after: deathAndWeddingWords },
  {
    id: 'event-date',
    label: 'private_date',
    pattern: new RegExp(`${inTown}${weekday}(?<value>(?:${date})${yearMark}|${dayAndMonth})${noTime}`, 'u'),
    after: eventWords,
    behind: notASetting,
    check: isDay,
    confidence: 0.85,
  },
  {
    id: 'event-day', // "op on 3 Jan", "typed October 7th"
    label: 'private_date',
    pattern: new RegExp(
      `(?:\\p{Lu}\\p{Ll}{2,8},? )?(?<value>\\d{1,2}${ordinal} (?:of )?${englishMonth}|${englishMonth}\\.? \\d{1,2}${ordinal}(?!\\d)|\\d{1,2}/\\d{1,2}(?![\\d/]))(?!,? \\d)`,
      'u',
    ),
    after: eventWords,
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'birth-year', // "b. 1988"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})|(?:19|20)\\d{2}`, 'u'),
    after: ['b.', 'born in', 'born', 'year of birth', 'yob'],
    languages: ['en'],
    confidence: 0.85,
  },
  {
    id: 'mail-date', // "Sent: 06 November 2025 17:40"
    label: 'private_date',
    pattern: new RegExp(`[^\\n\\d]{0,24}?(?<value>${date})`, 'u'),
    after: mailDateWords,
    confidence: 0.8,
  },
  {
    id: 'mail-header-date', // "Date: Fri, 7 Nov 2025 09:14:55 +0000"
    label: 'private_date',
    pattern: new RegExp(
      `(?:\\p{L}{2,10},? )?(?<value>${date})(?= \\d{2}:\\d{2}(?::\\d{2})?(?: [+-]\\d{4}|[ \\t]{0,9}\\n(?:From|To|Subject|Cc):))`,
      'u',
    ),
    after: ['date:'],
    confidence: 0.8,
  },
  {
    id: 'event-year', // "overleden 2019", "ist bereits 1998 verstorben"
    label: 'private_date',
    pattern: /(?:in |im Jahre? )?(?<value>(?:19|20)\d{2})(?=[),.;\n]| [a-z]|$)/u,
    after: yearWords,
    languages: ['de', 'nl', 'fr', 'it'],
    confidence: 0.75,
  },
  {
    id: 'event-day-slavic', // "przyjęta 12 września"
    label: 'private_date',
    pattern: new RegExp(`(?:\\p{L}{1,10},? )?(?<value>${shortDay})${noTime}`, 'u'),
    after: eventWords,
    languages: slavic,
    confidence: 0.75,
  },
  {
    id: 'date-field', // "Datum   14.10.2025", torn out of a form
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}${noTime}`, 'u'),
    behind: /(?<! = |_date["']?: ?["']?)/u,
    after: ['date', 'datum', 'data', 'fecha', 'дата'],
    check: isDay,
    confidence: 0.8,
  },
];
