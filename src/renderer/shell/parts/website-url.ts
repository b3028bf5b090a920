import { productSite } from '../../build-settings';

const siteLanguages = ['de', 'es', 'fr', 'ja', 'ko', 'pl', 'pt'];

/** The language of the product's website for a language of the interface. */
export function websiteLanguage(code: string): string {
  const language = code.trim().toLowerCase();
  if (language.startsWith('zh')) return /hant|[-_](tw|hk|mo)\b/.test(language) ? 'en' : 'zh-Hans';
  const base = language.split(/[-_]/)[0]!;
  return siteLanguages.includes(base) ? base : 'en';
}

/** A page of the product's website, or null when this build knows none: then its links are hidden. */
export const websiteUrl = (code: string, path = '', site = productSite): string | null =>
  site ? `${site}/${websiteLanguage(code)}/${path}` : null;
