/** The languages of the interface, in the order in which menus list them. */
export const UI_LANGUAGES = [
  { code: 'en', name: 'English', nativeName: 'English' },
  { code: 'es', name: 'Spanish', nativeName: 'Español' },
  { code: 'fr', name: 'French', nativeName: 'Français' },
  { code: 'de', name: 'German', nativeName: 'Deutsch' },
  { code: 'pl', name: 'Polish', nativeName: 'Polski' },
  { code: 'pt', name: 'Portuguese', nativeName: 'Português' },
  { code: 'ja', name: 'Japanese', nativeName: '日本語' },
  { code: 'zh-Hans', name: 'Chinese (Simplified)', nativeName: '简体中文' },
  { code: 'zh-Hant', name: 'Chinese (Traditional)', nativeName: '繁體中文' },
  { code: 'ko', name: 'Korean', nativeName: '한국어' },
  { code: 'it', name: 'Italian', nativeName: 'Italiano' },
  { code: 'nl', name: 'Dutch', nativeName: 'Nederlands' },
  { code: 'sv', name: 'Swedish', nativeName: 'Svenska' },
  { code: 'ru', name: 'Russian', nativeName: 'Русский' },
  { code: 'uk', name: 'Ukrainian', nativeName: 'Українська' },
  { code: 'tr', name: 'Turkish', nativeName: 'Türkçe' },
  { code: 'hi', name: 'Hindi', nativeName: 'हिन्दी' },
  { code: 'bn', name: 'Bengali', nativeName: 'বাংলা' },
  { code: 'ur', name: 'Urdu', nativeName: 'اردو' },
  { code: 'ar', name: 'Arabic', nativeName: 'العربية' },
  { code: 'he', name: 'Hebrew', nativeName: 'עברית' },
  { code: 'fa', name: 'Persian', nativeName: 'فارسی' },
  { code: 'th', name: 'Thai', nativeName: 'ไทย' },
  { code: 'vi', name: 'Vietnamese', nativeName: 'Tiếng Việt' },
  { code: 'id', name: 'Indonesian', nativeName: 'Bahasa Indonesia' },
  { code: 'nb', name: 'Norwegian Bokmål', nativeName: 'Norsk bokmål' },
  { code: 'da', name: 'Danish', nativeName: 'Dansk' },
  { code: 'fi', name: 'Finnish', nativeName: 'Suomi' },
  { code: 'cs', name: 'Czech', nativeName: 'Čeština' },
  { code: 'ro', name: 'Romanian', nativeName: 'Română' },
  { code: 'hu', name: 'Hungarian', nativeName: 'Magyar' },
  { code: 'el', name: 'Greek', nativeName: 'Ελληνικά' },
  { code: 'bg', name: 'Bulgarian', nativeName: 'Български' },
  { code: 'hr', name: 'Croatian', nativeName: 'Hrvatski' },
  { code: 'ms', name: 'Malay', nativeName: 'Bahasa Melayu' },
  { code: 'fil', name: 'Filipino', nativeName: 'Filipino' },
  { code: 'ta', name: 'Tamil', nativeName: 'தமிழ்' },
  { code: 'te', name: 'Telugu', nativeName: 'తెలుగు' },
  { code: 'mr', name: 'Marathi', nativeName: 'मराठी' },
  { code: 'sr', name: 'Serbian', nativeName: 'Српски' },
  { code: 'sk', name: 'Slovak', nativeName: 'Slovenčina' },
  { code: 'sl', name: 'Slovenian', nativeName: 'Slovenščina' },
  { code: 'gu', name: 'Gujarati', nativeName: 'ગુજરાતી' },
  { code: 'kn', name: 'Kannada', nativeName: 'ಕನ್ನಡ' },
  { code: 'ml', name: 'Malayalam', nativeName: 'മലയാളം' },
  { code: 'lt', name: 'Lithuanian', nativeName: 'Lietuvių' },
  { code: 'lv', name: 'Latvian', nativeName: 'Latviešu' },
  { code: 'et', name: 'Estonian', nativeName: 'Eesti' },
  { code: 'sw', name: 'Swahili', nativeName: 'Kiswahili' },
  { code: 'af', name: 'Afrikaans', nativeName: 'Afrikaans' },
  { code: 'am', name: 'Amharic', nativeName: 'አማርኛ' },
  { code: 'ca', name: 'Catalan', nativeName: 'Català' },
  { code: 'eu', name: 'Basque', nativeName: 'Euskara' },
  { code: 'gl', name: 'Galician', nativeName: 'Galego' },
  { code: 'sq', name: 'Albanian', nativeName: 'Shqip' },
  { code: 'mk', name: 'Macedonian', nativeName: 'Македонски' },
  { code: 'bs', name: 'Bosnian', nativeName: 'Bosanski' },
  { code: 'pa', name: 'Punjabi', nativeName: 'ਪੰਜਾਬੀ' },
  { code: 'ne', name: 'Nepali', nativeName: 'नेपाली' },
  { code: 'si', name: 'Sinhala', nativeName: 'සිංහල' },
  { code: 'ka', name: 'Georgian', nativeName: 'ქართული' },
  { code: 'az', name: 'Azerbaijani', nativeName: 'Azərbaycanca' },
  { code: 'uz', name: 'Uzbek', nativeName: 'Oʻzbekcha' },
  { code: 'kk', name: 'Kazakh', nativeName: 'Қазақша' },
  { code: 'mn', name: 'Mongolian', nativeName: 'Монгол' },
  { code: 'my', name: 'Burmese', nativeName: 'မြန်မာ' },
  { code: 'lo', name: 'Lao', nativeName: 'ລາວ' },
  { code: 'is', name: 'Icelandic', nativeName: 'Íslenska' },
  { code: 'cy', name: 'Welsh', nativeName: 'Cymraeg' },
  { code: 'ga', name: 'Irish', nativeName: 'Gaeilge' },
] as const;

/**
 * Derived from the rows, so a new row widens the type by itself. Without "as const" on the array,
 * it would be plain string.
 */
export type UiLanguageCode = (typeof UI_LANGUAGES)[number]['code'];

/**
 * Compares whole codes with case, so "EN" and "de-AT" are refused. A value that is no string
 * equals no code and gives false, so unchecked input can be passed in.
 */
export const isUiLanguage = (value: unknown): value is UiLanguageCode =>
  UI_LANGUAGES.some((language) => language.code === value);

/**
 * These locales name a region and no script, so the region has to tell which Chinese is written
 * there.
 */
const traditionalChinese = ['zh-TW', 'zh-HK', 'zh-MO'];

/** The interface language for a locale as the system reports it. */
export function mapLocaleToUiLanguage(locale: string): UiLanguageCode {
  // Exact codes go first. Otherwise "zh-Hant" would reach the "zh" prefix below and come out as
  // "zh-Hans".
  if (isUiLanguage(locale)) return locale;
  // Has to stand before the prefix check, which "zh-TW" would pass as well.
  if (traditionalChinese.includes(locale)) return 'zh-Hant';
  // Takes "zh" and "zh-CN", for example. The list has no plain "zh", so without this line they
  // would end at the last step as English.
  if (locale.startsWith('zh')) return 'zh-Hans';
  // Tagalog has no row of its own and is shown as Filipino. The hyphen in the prefix keeps other
  // codes that begin with the same letters out: "tl-PH" gives "fil", but "tlh" goes on and ends as
  // "en".
  if (locale === 'tl' || locale.startsWith('tl-')) return 'fil';
  // Bokmål is the only Norwegian in the list, so these two codes would otherwise end as English.
  // "nb-NO" needs no case here, since its first part is already a listed code.
  if (locale === 'no' || locale === 'nn') return 'nb';
  // Drops region and script: "pt-BR" gives "pt" and "de-AT" gives "de". Only a hyphen separates
  // the parts.
  const language = locale.split('-')[0];
  // There is no failure to handle for callers: an empty locale or a language that is not listed,
  // such as "eo", gives English.
  return isUiLanguage(language) ? language : 'en';
}
