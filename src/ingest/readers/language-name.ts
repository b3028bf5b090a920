/**
 * Gives the English name of a language for its two-letter code.
 */
const names: Readonly<Record<string, string>> = {
  en: 'English',
  pl: 'Polish',
  de: 'German',
  fr: 'French',
  es: 'Spanish',
  it: 'Italian',
  pt: 'Portuguese',
  nl: 'Dutch',
  ru: 'Russian',
  ja: 'Japanese',
  zh: 'Chinese',
  ko: 'Korean',
  ar: 'Arabic',
  hi: 'Hindi',
  sv: 'Swedish',
  no: 'Norwegian',
  da: 'Danish',
  fi: 'Finnish',
  cs: 'Czech',
  uk: 'Ukrainian',
};

/**
 * Codes outside the table come back in capitals: "tr" gives "TR".
 */
export const languageName = (code: string): string => names[code] ?? code.toUpperCase();
