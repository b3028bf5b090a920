import { setImmediate } from 'node:timers/promises';
import { identifiedLanguages, primarySubtag } from '../shared/language-codes';

const minLength = 20;

/**
 * How far the likeliest language must be ahead of the next, times the length of the text: a short text says little. No
 * language is better than a wrong one, which would stay with the project and cost finds.
 */
const minLead = 3;

/** The language identifier reads no further. */
const readLength = 2048;

/** For a language beside the main one. Tables and program code stay below this, whatever they seem to be written in. */
const minLeadBeside = 10;

async function recogniseLanguage(text: string, lead: number): Promise<string | undefined> {
  const sample = text.trim();
  if (sample.length < minLength) return undefined;
  const { francAll } = await import('franc');
  const guesses = francAll(sample, { only: Object.keys(identifiedLanguages), minLength });
  const [[code, score] = ['und', 0], [, nextScore] = ['und', 0]] = guesses;
  return (score - nextScore) * sample.length >= lead ? identifiedLanguages[code] : undefined;
}

/** The stored language, else the one that the text is written in, else none. */
export async function resolveReviewLanguage(
  stored: string | null,
  text: string,
): Promise<{ language?: string; autoDetected: boolean }> {
  if (stored) return { language: stored, autoDetected: false };
  const language = await recogniseLanguage(text, minLead);
  return language ? { language, autoDetected: true } : { autoDetected: false };
}

/** What else is clearly spoken in some page or chapter: a French report between English letters. */
export async function findOtherLanguages(language: string | undefined, sections: readonly string[]): Promise<string[]> {
  const others = new Set<string>();
  for (const section of sections) {
    const spoken = await recogniseLanguage(section.slice(0, readLength), minLeadBeside);
    if (spoken) others.add(spoken);
    await setImmediate(); // a book has a thousand sections, and the window wants answers meanwhile
  }
  others.delete(primarySubtag(language) ?? '');
  return [...others];
}
