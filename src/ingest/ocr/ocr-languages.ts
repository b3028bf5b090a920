/*
 * Holds the table of languages that can be asked for, and turns a code into a name that can be
 * shown. The entry "auto" stands first and means that no language was chosen, so code that needs a
 * real language has to sort it out beforehand, as `processImages` does.
 */
import type { OcrLanguage } from './ocr-engine';

/** The languages that a text can be asked for in. */
export const OCR_LANGUAGES: readonly OcrLanguage[] = [
  { code: 'auto', name: 'As in the document' },
  { code: 'ar', name: 'Arabic' },
  { code: 'bg', name: 'Bulgarian' },
  { code: 'zh', name: 'Chinese' },
  { code: 'hr', name: 'Croatian' },
  { code: 'cs', name: 'Czech' },
  { code: 'da', name: 'Danish' },
  { code: 'nl', name: 'Dutch' },
  { code: 'en', name: 'English' },
  { code: 'fi', name: 'Finnish' },
  { code: 'fr', name: 'French' },
  { code: 'de', name: 'German' },
  { code: 'el', name: 'Greek' },
  { code: 'he', name: 'Hebrew' },
  { code: 'hi', name: 'Hindi' },
  { code: 'hu', name: 'Hungarian' },
  { code: 'id', name: 'Indonesian' },
  { code: 'it', name: 'Italian' },
  { code: 'ja', name: 'Japanese' },
  { code: 'ko', name: 'Korean' },
  { code: 'ms', name: 'Malay' },
  { code: 'no', name: 'Norwegian' },
  { code: 'pl', name: 'Polish' },
  { code: 'pt', name: 'Portuguese' },
  { code: 'ro', name: 'Romanian' },
  { code: 'ru', name: 'Russian' },
  { code: 'sk', name: 'Slovak' },
  { code: 'es', name: 'Spanish' },
  { code: 'sw', name: 'Swahili' },
  { code: 'sv', name: 'Swedish' },
  { code: 'ta', name: 'Tamil' },
  { code: 'th', name: 'Thai' },
  { code: 'tr', name: 'Turkish' },
  { code: 'uk', name: 'Ukrainian' },
  { code: 'vi', name: 'Vietnamese' },
];

/**
 * Only the argument is put in lower case, so codes in the table have to be in lower case to be
 * found. A code that is not there comes back in capitals: "DE" gives "German", but "pt-BR" gives
 * "PT-BR".
 */
export const languageName = (code: string): string =>
  OCR_LANGUAGES.find((language) => language.code === code.toLowerCase())?.name ?? code.toUpperCase();
