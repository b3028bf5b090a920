import type { EngineSpan } from './pii-engine';
import { date, isDay, noTime } from './rules/dates';

const besideName = new RegExp(
  `(?:[ \\t]{1,40}[mwvfdMWVFD](?=[ \\t]))?[ \\t]{0,40}(?:[,|(·*†][ \\t]?){0,2}(?<value>${date})(?![\\p{L}\\d])${noTime}`,
  'duy',
);

const day = '\\d{1,2}[./-]\\d{1,2}[./-](?:\\d{4}|\\d{2})|\\d{2}\\.\\d{2}\\.|\\d{2}-\\d{2}|\\d{1,2}/\\d{1,2}';
/** "12.11.  slept well" */
const entry = new RegExp(
  `(?:^|\\n)[ \\t|•*-]{0,9}(?<value>${day})(?![\\p{L}\\d])${noTime}(?=[ \\t]{0,3}[:,–-]?[ \\t|]{1,9}[^\\s\\d|])`,
  'dgu',
);

const dateAt = (text: string, match: RegExpExecArray, confidence: number): EngineSpan => {
  const [start, end] = match.indices!.groups!.value!;
  return { start, end, text: text.slice(start, end), label: 'private_date', confidence };
};

/** Finds the dates right behind a name, as lists and signatures have them, and those that begin the entries of a journal. */
export function* findDates(text: string, found: readonly EngineSpan[]): Generator<EngineSpan> {
  for (const { label, end } of found) {
    if (label !== 'private_person') continue;
    besideName.lastIndex = end;
    const match = besideName.exec(text);
    if (match && isDay(match.groups!.value!)) yield dateAt(text, match, 0.8);
  }
  const entries = Array.from(text.matchAll(entry));
  if (entries.length > 1) for (const match of entries) yield dateAt(text, match, 0.75);
}
