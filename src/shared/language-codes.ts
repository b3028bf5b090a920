/** The languages that a text is tested for, by the codes of the language identifier. */
export const identifiedLanguages: Readonly<Record<string, string>> = {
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

/** The language alone, without region or script: "pl" of "pl-PL" and "PL_pl". Undefined when none is named. */
export const primarySubtag = (code: string | null | undefined): string | undefined =>
  code?.split(/[-_]/, 1)[0]?.toLowerCase() || undefined;

const scriptsWithCapitals = ['Latn', 'Cyrl', 'Grek', 'Armn'];

/** Whether a language has capital letters. What the review suggests as possibly missed tells names by them. */
export function hasCapitals(language: string): boolean {
  const script = /^[a-z]{2,3}$/.test(language) ? new Intl.Locale(language).maximize().script : undefined;
  return !script || scriptsWithCapitals.includes(script);
}
