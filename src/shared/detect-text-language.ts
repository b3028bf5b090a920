import { franc } from 'franc';
import { identifiedLanguages } from '../../shared/language-codes';

const minLength = 20;

/** The two-letter code of the language that a text is most likely in; null for a short or undecided text. */
export const detectTextLanguage = (text: string): string | null =>
  identifiedLanguages[franc(text.trim(), { only: Object.keys(identifiedLanguages), minLength })] ?? null;
