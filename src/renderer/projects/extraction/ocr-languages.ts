/*
 * Lists the languages for OCR and gives them their flags and their names in the language of the
 * interface. The list itself holds English names; localLanguageName translates one at the time of
 * the call, so a change of i18n.language takes effect at the next call. Whether flags can be drawn
 * is tested once, when the module loads.
 */
import { i18n } from '../../shell/language/i18n';

export interface OcrLanguage {
  readonly code: string;
  readonly name: string;
  /** An emoji. */
  readonly flag: string;
}

/**
 * Turns two capital letters into the pair of regional indicators that makes a flag. For 'GB', G is
 * 71 and gives 0x1f1e6 + 6, and B is 66 and gives 0x1f1e6 + 1. Other characters would give wrong
 * code points.
 */
const flagOf = (region: string) =>
  String.fromCodePoint(...[...region].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

const language = (code: string, name: string, region: string): OcrLanguage => ({ code, name, flag: flagOf(region) });

/** The languages that a document can be read in. */
export const ocrLanguages: readonly OcrLanguage[] = [
  language('ar', 'Arabic', 'SA'),
  language('bg', 'Bulgarian', 'BG'),
  language('zh', 'Chinese', 'CN'),
  language('hr', 'Croatian', 'HR'),
  language('cs', 'Czech', 'CZ'),
  language('da', 'Danish', 'DK'),
  language('nl', 'Dutch', 'NL'),
  language('en', 'English', 'GB'),
  language('fi', 'Finnish', 'FI'),
  language('fr', 'French', 'FR'),
  language('de', 'German', 'DE'),
  language('el', 'Greek', 'GR'),
  language('he', 'Hebrew', 'IL'),
  language('hi', 'Hindi', 'IN'),
  language('hu', 'Hungarian', 'HU'),
  language('id', 'Indonesian', 'ID'),
  language('it', 'Italian', 'IT'),
  language('ja', 'Japanese', 'JP'),
  language('ko', 'Korean', 'KR'),
  language('ms', 'Malay', 'MY'),
  language('no', 'Norwegian', 'NO'),
  language('pl', 'Polish', 'PL'),
  language('pt', 'Portuguese', 'PT'),
  language('ro', 'Romanian', 'RO'),
  language('ru', 'Russian', 'RU'),
  language('sk', 'Slovak', 'SK'),
  language('es', 'Spanish', 'ES'),
  language('sw', 'Swahili', 'KE'),
  language('sv', 'Swedish', 'SE'),
  language('ta', 'Tamil', 'IN'),
  language('th', 'Thai', 'TH'),
  language('tr', 'Turkish', 'TR'),
  language('uk', 'Ukrainian', 'UA'),
  language('vi', 'Vietnamese', 'VN'),
];

/** Some systems have no coloured flags, and would show letters or empty boxes in their place. */
const drawsFlags = (() => {
  // Without a document, as outside a browser window, the result is false and names go without
  // flags.
  const context = globalThis.document?.createElement('canvas').getContext('2d');
  if (!context) return false;
  context.fillText('🇬🇧', 0, 12);
  // Four bytes for each pixel: red, green, blue, alpha. Text drawn in black or grey has equal red
  // and blue, so one pixel where they differ proves a coloured flag.
  const { data } = context.getImageData(0, 0, 16, 16);
  return data.some((value, at) => at % 4 === 0 && value !== data[at + 2]);
})();

export const withFlag = ({ flag, name }: Pick<OcrLanguage, 'flag' | 'name'>): string =>
  drawsFlags ? `${flag} ${name}` : name;

/** A language's name in the language of the interface, else the English one. */
export function localLanguageName({ code, name }: Pick<OcrLanguage, 'code' | 'name'>): string {
  try {
    // With fallback 'none', a code without a known name gives undefined and not the code itself. A
    // malformed code or locale throws, and the English name is used then too.
    const local = new Intl.DisplayNames(i18n.language, { type: 'language', fallback: 'none' }).of(code);
    if (!local) return name;
    // Some languages write these names in lower case: in French, 'de' gives 'allemand', which
    // becomes 'Allemand'. Spreading the string splits it by code points, so a first character of
    // two code units stays whole.
    const [first = '', ...rest] = local;
    return first.toLocaleUpperCase(i18n.language) + rest.join('');
  } catch {
    return name;
  }
}

/** The languages as the interface names and sorts them. */
export function localOcrLanguages(): OcrLanguage[] {
  // Sorts by the rules of the interface language, not by code units. The list is mapped to a new
  // array first, so sorting leaves ocrLanguages as it is.
  const { compare } = new Intl.Collator(i18n.language);
  return ocrLanguages
    .map((each) => ({ ...each, name: localLanguageName(each) }))
    .sort((a, b) => compare(a.name, b.name));
}
