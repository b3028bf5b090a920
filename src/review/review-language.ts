import { identifiedLanguages, primarySubtag } from '../shared/language-codes';

const minLength = 20;

/**
 * How far the likeliest language must be ahead of the next, times the length of the text: a short text says little. No
 * language is better than a wrong one, which would stay with the project and cost finds.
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
  const guesses = francAll(sample, { only: Object.keys(identifiedLanguages), minLength });
  const [[code, score] = ['und', 0], [, nextScore] = ['und', 0]] = guesses;
  const isClear = (score - nextScore) * sample.length >= minLead;
  const language = isClear ? identifiedLanguages[code] : undefined;
  return language ? { language, autoDetected: true } : { autoDetected: false };
}

/** What else is clearly spoken in some page or chapter: a French report between English letters. */
export async function findOtherLanguages(language: string | undefined, sections: readonly string[]): Promise<string[]> {
  const found = new Set<string>();
  for (const section of sections) {
    const spoken = (await resolveReviewLanguage(null, section)).language;
    if (spoken && spoken !== primarySubtag(language)) found.add(spoken);
  }
  return [...found];
}
