/*
 * Finds dates that are spelled out, in German, Dutch, Spanish, Portuguese, French and Italian. The
 * word lists here are pattern sources that the rules put together. Most rules hand endingIn the
 * day and month apart from the year. The French one starts at "deux mille" and writes both
 * directions itself, since the day may come before the year or behind it.
 */
import { monthNames } from './dates';
import { endingIn } from './look-back';
import type { Rule } from './rule';

/**
 * German and Dutch share one list, with their spellings folded together: "[Dd]e[cz]ember" takes
 * "december" and "Dezember".
 */
const months =
  '(?:[Jj]anuari?|[Jj]änner|[Ff]ebruari?|[Ff]eber|[Mm]aart|März|[Aa]pril|[Mm]ei|Mai|[Jj]un[io]|[Jj]ul[io]|[Aa]ugust(?:us)?|[Ss]eptember|[Oo][kc]tober|[Nn]ovember|[Dd]e[cz]ember)';
const century = '(?:tweeduizend|negentienhonderd|zweitausend|neunzehnhundert)';
/**
 * Has to end in a numeral, so that an ordinary word behind the year stays out: " vijfentwintig" is
 * taken through its "tig", " te" is not.
 */
const restOfYear =
  '(?:(?:en)? ?\\p{Ll}{0,14}(?:een|één|twee|drie|vier|vijf|zes|zeven|acht|negen|tien|elf|twaalf|tig))?';

/**
 * Endings are left open where a numeral runs on in one word: "veint" with more letters covers
 * "veintidós".
 */
const upTo31 =
  '(?:treinta y uno|trinta e um|vinte e \\p{L}{2,6}|veint\\p{L}+|dieci\\p{L}+|dez[ao]\\p{L}+|primero|primeiro|un[oa]?|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce|trece|catorce|quince|treinta|um|dois|três|quatro|sete|oito|nove|dez|onze|doze|treze|quatorze|catorze|quinze|vinte|trinta)';
/**
 * Up to three further words, each with its own space and "e" or "y": "dois mil e vinte e cinco"
 * takes two rounds. None is needed, as "dos mil" is a year already. The last lookahead forbids
 * stopping inside a word.
 */
const tensAndOnes =
  '(?: (?:e |y )?(?:\\p{L}*(?:enta|inte|eint[eiu]\\p{L}*)|dieci\\p{L}+|deza?\\p{L}*|diez|once|onze|doce|doze|trece|treze|catorce|quatorze|quince|quinze|un[oa]?|um|dos|dois|tr[eê]s|cuatro|quatro|cinco|seis|siete|sete|ocho|oito|nueve|nove)(?!\\p{L})){0,3}';

/**
 * Single words only. The rule repeats them with spaces or hyphens, so "vingt et un" is one numeral
 * and two repeats.
 */
const numeralsFr =
  '(?:premier|et|une?|deux|trois|quatre|cinq|six|sept|huit|neuf|dix|onze|douze|treize|quatorze|quinze|seize|vingt|trente)';

/** Dates in the words of notaries and courts. */
export const writtenDates: readonly Rule[] = [
  // "veertien november tweeduizend vijfentwintig"
  {
    id: 'date-in-words',
    label: 'private_date',
    pattern: new RegExp(
      endingIn(`(?<!\\p{L})\\p{Ll}{3,20} ${months} `, `(?:${century}${restOfYear}|${century}\\p{Ll}{0,30})`),
      'u',
    ),
    languages: ['de', 'nl'],
    confidence: 0.9,
  },
  // "a veintidós de abril de dos mil veinticuatro", "aos sete dias do mês de maio de dois mil e vinte e cinco"
  {
    id: 'date-in-words-es',
    label: 'private_date',
    pattern: new RegExp(
      endingIn(
        `(?<!\\p{L})${upTo31}(?: \\(\\d{1,2}\\))?(?: d[ií]as? d[eo]l? m[eê]s)? de \\p{L}{4,10} del?(?: año| ano(?: de)?)? `,
        `(?:dos mil|dois mil|mil novecientos|mil novecentos)${tensAndOnes}`,
      ),
      'u',
    ),
    languages: ['es', 'pt'],
    confidence: 0.85,
  },
  {
    id: 'date-in-words-fr', // "six juin deux mille vingt-cinq", "L'an deux mille vingt-cinq, le six juin"
    label: 'private_date',
    pattern: new RegExp(
      `deux[ -]mille(?:[ -]${numeralsFr}){0,4}(?:,? (?:et )?le ${numeralsFr}(?:[ -]${numeralsFr}){0,2} ${monthNames}|(?<=(?<value>(?<!\\p{L})${numeralsFr}(?:[ -]${numeralsFr}){0,2} ${monthNames} deux[ -]mille[ \\p{Ll}-]{0,40})))`,
      'u',
    ),
    languages: ['fr'],
    confidence: 0.85,
  },
  {
    id: 'date-in-words-it', // "sei giugno duemilaventicinque"
    label: 'private_date',
    pattern: new RegExp(endingIn(`(?<!\\p{L})\\p{Ll}{3,12} ${monthNames} `, 'duemila\\p{Ll}{0,16}'), 'u'),
    languages: ['it'],
    confidence: 0.85,
  },
];
