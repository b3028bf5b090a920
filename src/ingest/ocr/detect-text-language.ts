import { franc } from 'franc';

/** The languages that a page is tested for, by the identifier's codes. */
const detectable: Readonly<Record<string, string>> = {
  pol: 'pl',
  eng: 'en',
  deu: 'de',
  spa: 'es',
  fra: 'fr',
  ita: 'it',
  nld: 'nl',
  por: 'pt',
  rus: 'ru',
  slk: 'sk',
  ces: 'cs',
  tur: 'tr',
  ukr: 'uk',
  arb: 'ar',
  heb: 'he',
  jpn: 'ja',
  kor: 'ko',
  cmn: 'zh',
};
const minLength = 20;

/** The two-letter code of the language that a text is most likely in; null for a short or undecided text. */
export const detectTextLanguage = (text: string): string | null =>
  detectable[franc(text.trim(), { only: Object.keys(detectable), minLength })] ?? null;
