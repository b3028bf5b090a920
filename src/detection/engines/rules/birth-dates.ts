/*
 * Finds dates of birth by a word before or after them, or in German by a star, with the same date
 * forms on both sides.
 */
import { birthWords } from './label-words';
import type { Rule } from './rule';

/**
 * Any word of 3 to 12 letters passes as a month; the numbers around it and the birth word do the
 * narrowing.
 */
const month = "(?:of |de |del |d’|d')?\\p{L}{3,12}\\.?,?";
/**
 * Alternatives without a group of their own, so each use must wrap them. Ranges are not checked:
 * "45.13.1980" fits.
 */
const date = [
  '\\d{4}[./-]\\d{1,2}[./-]\\d{1,2}',
  '\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?\\d{2,4}',
  `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.)? ${month} (?:de |del )?\\d{4}`,
  '\\p{Lu}\\p{L}{2,11}\\.? \\d{1,2}(?:st|nd|rd|th)?,? \\d{4}',
  '(?:\\d{4}|(?:昭和|平成|令和|大正)(?:\\d{1,2}|元)) ?[年년] ?\\d{1,2} ?[月월] ?\\d{1,2} ?[日일]',
].join('|');
/**
 * Becomes part of the value, as in "3 marca 1980 roku".
 */
const yearMark = '(?: ?(?:r\\.|roku|г\\.|года|р\\.|року))?';

/** "born ... 3 March 1980" */
export const birthDates: readonly Rule[] = [
  {
    id: 'birth-date',
    label: 'private_date',
    pattern: new RegExp(`[^\\n\\d]{0,24}?(?<value>(?:${date})${yearMark})`, 'u'),
    after: birthWords,
    confidence: 0.92,
  },
];

/** "3.3.1980 ... geboren", "*3.3.1980" */
export const birthDatesByForm: readonly Rule[] = [
  {
    id: 'birth-date-before-word',
    label: 'private_date',
    pattern: new RegExp(
      `(?:${date})(?= ?(?:r\\.|г\\.|р\\.)? ?[^\\n\\d.]{0,24}(?:geboren|geb\\.|г\\.? ?р\\.|года рождения|р\\. ?н\\.|року народження|doğumlu))|\\d{4}(?= ?(?:г\\. ?р\\.|р\\. ?н\\.))|(?:${date})(?=생(?!\\p{L})|出?生)`,
      'u',
    ),
    confidence: 0.9,
  },
  {
    id: 'birth-date-star',
    label: 'private_date',
    pattern: /(?<=\*)\d{1,2}\.\d{1,2}\.\d{4}/u,
    languages: ['de'],
    confidence: 0.85,
  },
];
