import type { EngineSpan } from './pii-engine';
import { date, englishMonth, isDay, noTime } from './rules/dates';

/** What may stand between a name and a birthday: "Huber Anton sen. | m | *3.3.1980", "Nora (44) 3.3.1980". */
const ageOrJunior = ' \\(\\d{1,3}\\)|,? (?:sen|jun|sr|jr)\\.';
const sex = '[ \\t|,(]{1,40}[mwvfdMWVFD]\\)?(?=[ \\t|,])';
const besideName = new RegExp(
  `\\.?(?:${ageOrJunior})?(?:${sex})?[ \\t]{0,40}(?:[,|(·*†][ \\t]?){0,2}(?<value>${date})(?![\\p{L}\\d])${noTime}`,
  'duy',
);

const day =
  '\\d{1,2}[./-]\\d{1,2}[./-](?:\\d{4}|\\d{2})|\\d{2}\\.\\d{2}\\.|\\d{2}-\\d{2}|\\d{1,2}/\\d{1,2}|\\d{1,2} ' +
  englishMonth;
/** "12.11.  slept well" */
const entry = new RegExp(
  `(?:^|\\n)[ \\t|•*-]{0,9}(?<value>${day})(?![\\p{L}\\d])${noTime}(?=[ \\t]{0,3}[:,–-]?[ \\t|]{1,9}(?!${englishMonth} \\d)[^\\s\\d|])`,
  'dgu',
);

const dateAt = (text: string, match: RegExpExecArray, confidence: number): EngineSpan => {
  const [start, end] = match.indices!.groups!.value!;
  return { start, end, text: text.slice(start, end), label: 'private_date', confidence };
};

/** "Wednesday", "Wed", "mié" */
const weekdays = ['en', 'de', 'de-AT', 'fr', 'es', 'it', 'nl', 'pt', 'pl', 'cs', 'sk', 'ru', 'uk', 'tr'].flatMap(
  (language) =>
    (['long', 'short'] as const).flatMap((weekday) => {
      const { format } = new Intl.DateTimeFormat(language, { weekday });
      return Array.from({ length: 7 }, (_, day) => format(new Date(2024, 0, day + 1)).replace('.', ''));
    }),
);
const longWeekdays = weekdays.filter((name) => name.length > 2); // "do", Thursday in Dutch, is Polish for "until"
const weekdayBefore = new RegExp(
  `(?<!\\p{L})(?:${[...new Set(longWeekdays), 'Tues', 'Weds', 'Thur', 'Thurs'].join('|')})\\.?,? (?:the |den )?$`,
  'iu',
);

/** The date with the day of the week before it: "Fri, 7 Nov 2025". */
export function withWeekday(text: string, span: EngineSpan): EngineSpan {
  const weekday =
    span.label === 'private_date' && weekdayBefore.exec(text.slice(Math.max(0, span.start - 20), span.start));
  return weekday ? { ...span, start: span.start - weekday[0].length } : span;
}

/** Versions, "2.6.13" and "2.6.14", and chapters, "10.12." and "10.13.": their last part grows faster than the first. */
const numberings = [/^(\d+\D\d+)\D(\d+)/, /^(\d+)\.(\d+)\.$/];

/** Finds the dates right behind a name, as lists and signatures have them, and those that begin the entries of a journal. */
export function* findDates(text: string, found: readonly EngineSpan[]): Generator<EngineSpan> {
  for (const { label, end } of found) {
    if (label !== 'private_person') continue;
    besideName.lastIndex = end;
    const match = besideName.exec(text);
    if (match && isDay(match.groups!.value!)) yield dateAt(text, match, 0.8);
  }
  const entries = Array.from(text.matchAll(entry)).filter((match) => isDay(match.groups!.value!));
  const isNumbering = numberings.some((form) => {
    const parts = entries.map((match) => form.exec(match.groups!.value!));
    const [firsts, lasts] = [1, 2].map((part) => new Set(parts.map((found) => found?.[part])).size) as [number, number];
    return lasts > firsts;
  });
  if (entries.length > 1 && !isNumbering) for (const match of entries) yield dateAt(text, match, 0.75);
}
