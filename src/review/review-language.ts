/** What the language identifier calls the languages that the engines know. It has two names for Arabic. */
const languageCodes: Readonly<Record<string, string>> = {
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
  ara: 'ar',
  arb: 'ar',
  heb: 'he',
  jpn: 'ja',
  kor: 'ko',
  cmn: 'zh',
};

const minLength = 20;

/** The stored language, else the one that the text is written in, else none. */
export async function resolveReviewLanguage(
  stored: string | null,
  text: string,
): Promise<{ language?: string; autoDetected: boolean }> {
  if (stored) return { language: stored, autoDetected: false };
  const sample = text.trim();
  if (sample.length < minLength) return { autoDetected: false };
  const { franc } = await import('franc');
  const language = languageCodes[franc(sample, { only: Object.keys(languageCodes), minLength })];
  return language ? { language, autoDetected: true } : { autoDetected: false };
}
