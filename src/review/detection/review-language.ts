import { setImmediate } from 'node:timers/promises';
import { clearLead, detectTextLanguage } from '../../shared/detect-text-language';
import { primarySubtag } from '../../shared/language-codes';

/** The language identifier reads no further. */
const readLength = 2048;

/** For a language beside the main one. Tables and program code stay below this, whatever they seem to be written in. */
const leadBeside = 10;

/** The stored language, else the one that the text is written in, else none. */
export const resolveReviewLanguage = (stored: string | null, text: string): string | undefined =>
  stored || (detectTextLanguage(text, clearLead) ?? undefined);

/** What else is clearly spoken in some page or chapter: a French report between English letters. */
export async function findOtherLanguages(language: string | undefined, sections: readonly string[]): Promise<string[]> {
  const others = new Set<string>();
  for (const section of sections) {
    const spoken = detectTextLanguage(section.slice(0, readLength), leadBeside);
    if (spoken) others.add(spoken);
    await setImmediate(); // a book has a thousand sections, and the window wants answers meanwhile
  }
  others.delete(primarySubtag(language) ?? '');
  return [...others];
}
