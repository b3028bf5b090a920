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

/**
 * By how much the likeliest language must lead, for a text of one character. Short texts have few letters to judge by,
 * and a wrong language, which stays with the project, costs finds: none is better.
 */
const minLead = 3;

/** The stored language, else the one that the text is written in, else none. */
export async function resolveReviewLanguage(
  stored: string | null,
  text: string,
): Promise<{ language?: string; autoDetected: boolean }> {
  if (stored) return { language: stored, autoDetected: false };
  const sample = text.trim();
  if (sample.length < minLength) return { autoDetected: false };
  const { francAll } = await import('franc');
  const guesses = francAll(sample, { only: Object.keys(languageCodes), minLength });
  const [[code, score] = ['und', 0], [, nextScore] = ['und', 0]] = guesses;
  const isClear = (score - nextScore) * sample.length >= minLead;
  const language = isClear && languageCodes[code];
  return language ? { language, autoDetected: true } : { autoDetected: false };
}
