import { francAll } from 'franc';
import { identifiedLanguages } from './language-codes';

const minLength = 20;

/**
 * The lead that makes a guess worth storing with a project. A short text says little, and no language is better than a
 * wrong one, which would stay and cost finds.
 */
export const clearLead = 3;

/**
 * The two-letter code of the language that a text is most likely in; null for a short or undecided text. `minLead` is
 * how far that language must be ahead of the next, times the length of the text. `among` are the only ones it can be.
 */
export function detectTextLanguage(text: string, minLead = 0, among?: readonly string[]): string | null {
  const sample = text.trim();
  if (sample.length < minLength) return null;
  const only = Object.keys(identifiedLanguages).filter((code) => !among || among.includes(identifiedLanguages[code]!));
  const guesses = francAll(sample, { only, minLength });
  const [[code, score] = ['und', 0], [, nextScore] = ['und', 0]] = guesses;
  return (score - nextScore) * sample.length >= minLead ? (identifiedLanguages[code] ?? null) : null;
}
