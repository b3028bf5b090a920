import type { Bridge } from '../../../shared/channels';
import { isUiLanguage, type UiLanguageCode } from '../../../shared/ui-languages';
import { i18n } from './i18n';

const traditionalChinese = ['zh-TW', 'zh-HK', 'zh-MO'];

/** The interface language for a locale as the system reports it. */
export function mapLocaleToUiLanguage(locale: string): UiLanguageCode {
  if (isUiLanguage(locale)) return locale;
  if (traditionalChinese.includes(locale)) return 'zh-Hant';
  if (locale.startsWith('zh')) return 'zh-Hans';
  if (locale === 'tl' || locale.startsWith('tl-')) return 'fil';
  if (locale === 'no' || locale === 'nn') return 'nb';
  const language = locale.split('-')[0];
  return isUiLanguage(language) ? language : 'en';
}

/**
 * Switches to the language the user chose, or to the system's, which then counts as chosen. Never fails: whatever
 * goes wrong leaves the window in English.
 */
export async function chooseStartupLanguage({ config }: Pick<Bridge, 'config'>): Promise<UiLanguageCode> {
  try {
    const stored = await config.get('ui.language');
    const language = isUiLanguage(stored) ? stored : mapLocaleToUiLanguage(await config.getLocale());
    if (language !== stored) await config.set('ui.language', language);
    await i18n.changeLanguage(language);
    return language;
  } catch {
    return 'en';
  }
}

/** Speaks another language from now on. False when the choice could not be stored; the old one then stays. */
export async function changeLanguage({ config }: Pick<Bridge, 'config'>, language: UiLanguageCode): Promise<boolean> {
  try {
    await config.set('ui.language', language);
    await i18n.changeLanguage(language);
    return true;
  } catch (error) {
    console.error('Failed to store the language:', error);
    return false;
  }
}
