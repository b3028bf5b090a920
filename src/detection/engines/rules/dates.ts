import { birthWords, eventNouns, eventWords, mailDateWords, participles, salutations, yearWords } from './label-words';
import type { Rule } from './rule';

const month = "(?:of |de |del |d’|d')?\\p{L}{3,12}\\.?,?";
export const date = [
  '\\d{4}[./-]\\d{1,2}[./-]\\d{1,2}',
  '\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?\\d{2,4}',
  '\\d{1,2}-\\p{Lu}\\p{Ll}{2}-\\d{2,4}',
  '\\d{1,2} (?:Jan|Feb|Mar|Apr|May|June?|July?|Aug|Sept?|Oct|Nov|Dec) \\d{2}(?![\\d:.])',
  `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.|[»”"])? (?:day )?${month} (?:de |del )?\\d{4}`,
  '\\p{Lu}\\p{L}{2,11}\\.? \\d{1,2}(?:st|nd|rd|th)?,? \\d{4}',
  '(?:\\d{4}|(?:昭和|平成|令和|大正)(?:\\d{1,2}|元)) ?[年년] ?\\d{1,2} ?[月월] ?\\d{1,2} ?[日일]',
].join('|');
/** How the names of months begin in the languages that write them with Latin or Cyrillic letters. */
const monthNames =
  '(?:jan|jän|gen|ene|sty|led|f[eéè]v|feb|lut|úno|m[aä]r|mrt|brez|b[řr]e|apr|avr|abr|kwi|dub|ma[iygjr]|kv[ěe]|juin|juil|jun|jul|giu|lug|cze|lip|červ|aug|ao[uû]|ago|sie|srp|sep|set|wrz|zář|o[ckt]t|out|paź|říj|nov|lis|d[eé]c|dic|dez|gru|pro|янв|січ|фев|лют|мар|бер|апр|кві|ма[йя]|тра|июн|чер|июл|лип|авг|сер|сен|вер|окт|жов|ноя|лис|дек|гру)\\p{L}{0,8}';
/** "12 mars", "14/06" */
const dayAndMonth = `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.)? (?:of |de )?${monthNames}|\\d{1,2}(?:/\\d{1,2}(?![/\\d])|\\.\\d{1,2}\\.(?!\\d))`;
const weekday = '(?:\\p{L}{2,10}[.,]{0,2} )?';
const yearMark = '(?: ?(?:r\\.|roku|г\\.|года|р\\.|року))?';

/** With a time behind it, a date tells when a machine did something, but not in "3 May 2024, 6.30pm". */
export const noTime = '(?!(?:(?<=[./-]\\d{1,4}),)?[ T]{0,3}(?:à |às |um |o |at )?\\d{1,2}[:.]\\d{2}(?!\\d|\\.\\d))';

/** "0.8.13" is a version. */
export const isDay = (value: string): boolean => {
  const [, first, second] = /^(\d{1,2})\D{1,3}(\d{1,2})\D/.exec(value) ?? [];
  const numbers = [Number(first ?? 1), Number(second ?? 1)].sort((a, b) => a - b);
  return numbers[0]! > 0 && numbers[0]! <= 12 && numbers[1]! <= 31;
};
const isFullDay = (value: string): boolean => isDay(value) && /\d{4}/.test(value);

export const englishMonth =
  '(?:Jan(?:uary)?|Feb(?:ruary)?|Mar(?:ch)?|Apr(?:il)?|May|June?|July?|Aug(?:ust)?|Sept?(?:ember)?|Oct(?:ober)?|Nov(?:ember)?|Dec(?:ember)?)(?!\\p{L})';
const ordinal = '(?:st|nd|rd|th)?';

/** "zawarta w Cieszynie dnia" */
const inTown = '(?:(?:we?|ve?|во?|у) \\p{Lu}[\\p{L}-]{2,20},? (?:dnia |dne |dňa )?)?';

/** How the months begin in Polish, Czech, Slovak, Russian and Ukrainian. */
const slavicMonth =
  '(?:stycz|lut|mar[czt]|kwie|maj|czerw|lip|sierp|wrze|paźdz|listop|grud|led|únor|břez|dub|květ|červ|srp|září|říj|pros|januá|febru|apríl|máj|jún|júl|august|septem|októb|novem|decem|январ|феврал|апрел|ма[яр]|июн|июл|август|сентяб|октяб|нояб|декаб|січ|лют|берез|квіт|трав|черв|лип|серп|верес|жовт|листоп|груд)\\p{L}{0,6}';
const slavic = ['pl', 'cs', 'sk', 'ru', 'uk'];
/** "12 września", "3.12.", where the year is known */
const shortDay = `\\d{1,2}(?:\\.? ${slavicMonth}|\\. ?(?:1[0-2]|0?[1-9])(?!\\d))(?!\\.? ?\\d)`;

/** "born ... 3 March 1980", "admitted on 3 March 2024" */
export const labelledDates: readonly Rule[] = [
  {
    id: 'birth-date',
    label: 'private_date',
    pattern: new RegExp(`[^\\n\\d]{0,24}?(?<value>(?:${date})${yearMark}|\\d{1,2}/\\d{1,2}(?![/\\d]))`, 'u'),
    after: birthWords,
    confidence: 0.92,
  },
  {
    id: 'event-date',
    label: 'private_date',
    pattern: new RegExp(`${inTown}${weekday}(?<value>(?:${date})${yearMark}|${dayAndMonth})${noTime}`, 'u'),
    after: eventWords,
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
    id: 'mail-date', // "Sent: 06 November 2025 17:40", "Date: Fri, 7 Nov 2025 09:14:55 +0000"
    label: 'private_date',
    pattern: new RegExp(`(?:\\p{L}{2,10}\\.?,? )?(?<value>${date})`, 'u'),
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
    after: ['date', 'datum', 'data', 'fecha', 'дата'],
    check: isDay,
    confidence: 0.8,
  },
];

const mailHeads =
  'De|Para|CC|Cc|Asunto|Assunto|From|To|Subject|Von|An|Betreff|À|A|Objet|Oggetto|Da|Aan|Van|Onderwerp|Od|Do|Komu|Temat|Předmět';
const mailDates =
  'Enviad[oa](?: el| em)?|Fecha|Data|Date|Sent|Gesendet|Datum|Envoyé(?: le)?|Inviato|Verzonden|Wysłano|Odesláno';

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
    `(?<!\\p{L})(?:${eventNouns[language].map((word) => `[${word[0]}${word[0]!.toUpperCase()}]${word.slice(1)}`).join('|')})(?!\\p{L})(?:(?!${laws})[^\\n.;\\d]){0,15}(?<!\\p{L})(?:${leads})${weekday}`,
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
    behind: new RegExp(`${columnStart}(?:${headWord}){1,6}|(?:^|\\n| {3}|\\. )[«„"]?`, 'u'),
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
    behind: /^[\s\S]{0,199}(?<=(?:^|\n)(?:[^\n\d]{0,90}|[^\n]{0,90}(?: [-|]|,) ))/u,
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
    pattern: new RegExp(`\\d{1,2}${ordinal}, \\d{4}(?<=(?<value>${englishMonth}\\.? \\d{1,2}${ordinal}, \\d{4}))`, 'u'),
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
    id: 'date-in-head-column', // right of the address: "Chiffre: K210687            22.08.2025"
    label: 'private_date',
    pattern: new RegExp(`(?:${date})${yearMark}${lineEnd}`, 'u'),
    behind: /^[\s\S]{0,399}(?<=[ \t]{3})/u,
    check: isFullDay,
    confidence: 0.8,
  },
  {
    id: 'date-of-mail', // "Enviado el: jueves, 6 de febrero de 2025 21:47", below the line with whom it is from
    label: 'private_date',
    pattern: new RegExp(`(?:${date})`, 'u'),
    behind: new RegExp(
      `\\n[> \\t]{0,9}(?:${mailDates}) ?:[^\\n\\d]{0,24}(?<=(?:^|\\n)[> \\t]{0,9}(?:${mailHeads}) ?:[^\\n]{1,120}\\n[^\\n]{0,60})`,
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
    id: 'date-line-east-asia',
    label: 'private_date',
    pattern: new RegExp(`\\d{4} ?[年년] ?\\d{1,2} ?[月월] ?\\d{1,2} ?[日일]${lineEnd}`, 'u'),
    behind: /(?:^|\n) */u,
    confidence: 0.8,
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
