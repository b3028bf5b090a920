import type { Bridge } from '../../../shared/channels';
import { isUiLanguage, mapLocaleToUiLanguage, type UiLanguageCode } from '../../../shared/ui-languages';
import { i18n } from './i18n';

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
