import { wordSet } from '../word-set';

/** Months that people are called by, too. */
const months = wordSet('Jan April May June August Maja Marca Avril Abril Mai Mei Juni Juli Julio');
const inDate = [
  /\d de _/,
  /_ \d\d?(?![\d:./-]|\p{L}| (?:jaar|mnd|Jahre|Monate|let|lat|years))/u, // "Jan 4", but not "Jan 4 jaar"
  /\d\.?[ -]_[.,]?[ -](?:\d\d|(?:19|20)\d\d)(?!\d)/, // "18 Jan 2024"
  /_\.? (?:\d\d?,? )?(?:19|20)\d\d(?!\d)/, // "Jan 18, 2024", "Jan 2024"
  /_ \d\d? \d\d:\d\d|\d\/_\/\d|_-\d\d-\d\d/, // "Jan 29 08:11", "29/Jan/2024", "Jan-29-24" in logs
  /_ _2/, // what programs read such a log by
];
const month = '(?:Feb|Mar|Apr|Jun|Jul|Aug|Sept?|Oct|Nov|Dec)';
const between = `["']?(?: ?=> ?\\d+)?(?:, ?| or | and | to |[-–/])["']?`;
const besideMonth = `${month}\\.?${between}_|_\\.?${between}${month}(?!\\p{L})`;
const asMonth = new RegExp([...inDate.map(({ source }) => source), besideMonth].join('|'), 'u');

/** True for the "Jan" of "18 Jan 2024", "Jan 29 08:11" and "Dec or Jan", but not for that of "1 Jan 850.00". */
export function isMonthAt(text: string, start: number, end: number): boolean {
  if (!months.has(text.slice(start, end))) return false;
  const before = text.slice(Math.max(0, start - 30), start).replace(/\s+/g, ' ');
  const behind = text.slice(end, end + 14).replace(/\s+/g, ' ');
  return asMonth.test(`${before.slice(-9)}_${behind}`);
}
