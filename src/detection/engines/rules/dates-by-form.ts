import {
  date,
  dayAndMonth,
  englishMonth,
  isDay,
  isFullDay,
  monthNames,
  noTime,
  ordinal,
  slavic,
  slavicMonth,
  weekday,
  yearMark,
} from './dates';
import { eventNouns, eventWords, participles, salutations } from './label-words';
import { endingIn } from './look-back';
import type { Rule } from './rule';
import { withAnyCapital } from './words';

const mailHeads =
  'De|Para|CC|Cc|Asunto|Assunto|From|To|Subject|Von|An|Betreff|À|A|Objet|Oggetto|Da|Aan|Van|Onderwerp|Od|Do|Komu|Temat|Předmět';

/** A word of a line that says where and when: "Köln, den", "En Madrid, a", "г. Тверь,", "JUGEMENT du". */
const headWord =
  "(?:(?!Splatnos|Payable|Zahlbar|Termin)\\p{Lu}[\\p{L}\\p{M}.'’/-]{0,30},?|г\\.|den|der|du|le|z|w|v|ve|dnia|dne|dňa|de|del|dello?|la|a|à|lì|li|addì|an|am|im|on|of|in|van|vom|el|d[aeo]s?|nad|sur|\\p{Ll}{3,6}d[iì]|dimanche|sabato|domenica),? {1,3}";
/** A line, its right side ("Our ref: 12      Leeds, 3 May 2024"), or its end behind a sentence that wraps. */
const columnStart = '(?:(?:^|\\n)[ \\t]{0,90}|[ \\t]{3}|\\. )';
const lineEnd =
  '(?=[ \\t]{0,9}[.,]?(?:[ \\t]{0,90}(?:\\n|$)| {4}|(?: ?[гм]\\.|,) ?\\p{Lu}[\\p{L}-]{1,25}[ \\t]{0,9}\\n))';

/** "accident survenu le 3 mars", "controllo il 12 febbraio", but not "plainte fondée sur la loi du 6 juillet 1989" */
const eventDate = (language: 'fr' | 'it', leads: string, laws: string): Rule => ({
  id: `event-date-${language}`,
  label: 'private_date',
  pattern: new RegExp(`(?:${date}|${dayAndMonth})${noTime}`, 'u'),
  behind: new RegExp(
    `(?<!\\p{L})(?:${withAnyCapital(eventNouns[language])})(?!\\p{L})(?:(?!${laws})[^\\n.;\\d]){0,15}(?<!\\p{L})(?:${leads})${weekday}`,
    'u',
  ),
  check: isDay,
  languages: [language],
  confidence: 0.8,
});

/** "3.3.1980 ... geboren", "*3.3.1980", and the date line of a letter */
export const datesByForm: readonly Rule[] = [
  {
    id: 'date-line',
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}${lineEnd}`, 'u'),
    behind: new RegExp(`${columnStart}(?:${headWord}){1,6}|(?:(?:^|\\n) {0,2}|[ \\t]{3}|\\. )[«„"]?`, 'u'),
    check: isFullDay,
    confidence: 0.8,
  },
  {
    id: 'day-alone', // "30 ноября" below a letter
    label: 'private_date',
    pattern: new RegExp(`\\d{1,2}\\.? ${slavicMonth}(?=[ \\t]{0,9}(?:\\n|$))`, 'u'),
    behind: /(?:^|\n)[ \t]{0,40}(?:\p{Lu}[\p{L} ]{2,20}, )?/u,
    languages: slavic,
    confidence: 0.75,
  },
  {
    id: 'date-in-head', // "Compte rendu de la réunion du 14 novembre 2023" in the first lines of a paper
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}${lineEnd}`, 'u'),
    behind: /^[\s\S]{0,199}(?<=(?:^|\n)(?:[^\n\d]{0,90}|[^\n]{0,90}(?: [-|]|,) ))(?<! = )/u,
    check: (value) => isFullDay(value) && !/^\d{4}/.test(value),
    confidence: 0.8,
  },
  eventDate(
    'fr',
    "(?:le|du|au|en|dès le|depuis le|jusqu'au|du \\d[\\d./]{0,9}(?: \\p{L}{3,9})? au) ",
    'loi|décret|règlement|directive|code|arrêté',
  ),
  eventDate(
    'it',
    "(?:il|del|dal|al|in data|dal \\d[\\d./]{0,9}(?: \\p{L}{3,9})? al) |(?:l|dell|dall|all)['’]",
    'legge|decreto|d\\.l|regolamento|direttiva|codice',
  ),
  {
    id: 'date-of-event', // "On 12/09/2025 at about 11.40 hrs the complainant ..."
    label: 'private_date',
    pattern: new RegExp(date, 'u'),
    behind: /(?:^|\n|[.!?)] {1,2})On (?:or about )?(?:the )?(?:\p{Lu}\p{Ll}{2,8},? )?/u,
    check: isFullDay,
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'american-date-of-event', // "On July 4, 2025, Darnell arrived", "on or about August 17, 2025"
    label: 'private_date',
    pattern: new RegExp(endingIn(`${englishMonth}\\.? `, `\\d{1,2}${ordinal}, \\d{4}`), 'u'),
    behind: /(?:(?:(?:^|\n|[.!?)] {1,2})On|on or about) |\S {3,90})(?:\p{Lu}\p{Ll}{2,8}, )?/u,
    languages: ['en'],
    confidence: 0.8,
  },
  {
    id: 'date-of-weekday', // "Versammlung vom Mittwoch, den 19.11.2025, Gaststätte Linde"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}${noTime}`, 'u'),
    behind: /^[\s\S]{0,399}(?<=(?:tag|Mittwoch|(?:maan|dins|woens|donder|vrij|zater|zon)dag),? (?:de[nm] )?)/u,
    check: isFullDay,
    languages: ['de', 'nl'],
    confidence: 0.8,
  },
  {
    id: 'date-of-mail', // "Fecha: jueves, 6 de febrero de 2025 21:47", below the line with whom it is from
    label: 'private_date',
    pattern: new RegExp(`(?:${date})`, 'u'),
    behind: new RegExp(
      `\\n[> \\t]{0,9}(?:Fecha|Data|Date|Datum) ?:[^\\n\\d]{0,24}(?<=(?:^|\\n)[> \\t]{0,9}(?:${mailHeads}) ?:[^\\n]{1,120}\\n[^\\n]{0,60})`,
      'u',
    ),
    check: isFullDay,
    confidence: 0.8,
  },
  {
    id: 'date-of-deed', // "Em 2 de agosto de 2025, pelas 04H20", "Siendo las 18:20 h. del día 4 de julio de 2025"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})(?=, (?:pelas|às|a las|siendo|aberta|reuni|compare)|[.,;]? )`, 'u'),
    behind:
      /(?:(?:^|\n)[ \t]{0,40}(?:Em|Aos|Ao dia|No dia|En fecha|Con fecha)|(?:horas?|h\.?|hs\.?) del(?: día)?|horas do dia) /u,
    languages: ['es', 'pt'],
    check: isFullDay,
    confidence: 0.8,
  },
  {
    id: 'date-in-column', // "Kelsie Ashplant     08/04/2001   mother"
    label: 'private_date',
    pattern: new RegExp(
      `(?:\\d{1,2}[./-]\\d{1,2}[./-](?:\\d{4}|\\d{2})|\\d{1,2} ${englishMonth} \\d{4})(?= {2}|[ \\t]{0,9}(?:[\\t\\n]|$))`,
      'u',
    ),
    behind: /(?:\S {3,90}|\t)(?:\p{Lu}\p{Ll}{2,8},? )?/u,
    check: isDay,
    languages: ['en'],
    confidence: 0.75,
  },
  {
    id: 'entry-date', // "Séance 4 - 14.01.2026"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${lineEnd}`, 'u'),
    behind: /(?:^|\n)[^\n]{2,50} [-–—] /u,
    check: isDay,
    languages: ['fr', 'it'],
    confidence: 0.75,
  },
  {
    id: 'date-line-short', // "Genève, le 18 janvier"
    label: 'private_date',
    pattern: new RegExp(`\\d{1,2}(?:er|º|°)? ${monthNames}${lineEnd}`, 'u'),
    behind: /(?:^|\n)[ \t]{0,90}\p{Lu}[\p{L}'’ -]{1,30}, (?:le|l[iì]|il|addì) (?:\p{Ll}{3,8} )?/u,
    languages: ['fr', 'it'],
    confidence: 0.8,
  },
  {
    id: 'date-of-month-it', // "addì 19 del mese di novembre"
    label: 'private_date',
    pattern: new RegExp(`\\d{1,2} (?:del mese di )?${monthNames}(?: \\d{4})?`, 'u'),
    behind: /(?:addì|il giorno|lì) /u,
    languages: ['it'],
    confidence: 0.85,
  },
  {
    id: 'date-above-salutation',
    label: 'private_date',
    pattern: new RegExp(
      `(?:${date}|\\d{1,2}(?:st|nd|rd|th)?,? \\d{4}(?<=(?<value>\\p{Lu}\\p{L}{2,11}\\.? .{6,12})))${lineEnd}(?=[^]{0,400}\\n[ \\t]{0,20}(?:${salutations.join('|')}))`,
      'u',
    ),
    behind: new RegExp(columnStart, 'u'),
    confidence: 0.85,
  },
  {
    id: 'date-to-date', // "admitted from 3.5.2024 to 9.5.2024"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}`, 'u'),
    behind: /\d\.?(?: r\.)? ?(?:do|bis|au|to|until|til|till|al|a|ao|t\/m|tot|po|až|по|-) ?/u,
    near: eventWords,
    check: isDay,
    confidence: 0.85,
  },
  {
    id: 'birth-date-before-word',
    label: 'private_date',
    pattern: new RegExp(
      `(?:${date})(?= ?(?:r\\.|г\\.|р\\.)? ?[^\\n\\d.]{0,24}(?:geboren|geb\\.|г\\.? ?р\\.|года рождения|р\\. ?н\\.|року народження|doğumlu))|\\d{4}(?= ?(?:г\\. ?р\\.|р\\. ?н\\.|gebore))|(?:${date})(?=생(?!\\p{L})|出?生)`,
      'u',
    ),
    confidence: 0.9,
  },
  {
    id: 'birth-date-star', // "*3.3.80", "° Gent 07/07/1987"
    label: 'private_date',
    pattern: /(?<=[*°] ?(?:\p{Lu}[\p{L}-]{1,30},? )?)\d{1,2}[./-]\d{1,2}[./-](?:\d{4}|\d{2})/u,
    check: isDay,
    languages: ['de', 'nl'],
    confidence: 0.85,
  },
  {
    id: 'event-date-before-verb', // "wurde am 12.3.2024 im Marienhospital operiert"
    label: 'private_date',
    pattern: new RegExp(
      `(?:${date})${yearMark}(?=[ )][^\\n\\d.;]{0,50}(?<!\\p{L})(?:${participles.join('|').replace(/[()]/g, '\\$&')})(?!\\p{L}))`,
      'u',
    ),
    languages: ['de', 'nl', 'pl', 'cs', 'sk', 'ru', 'uk'],
    confidence: 0.8,
  },
];
