/*
 * Turns language codes into the "+"-joined names of trained data that Tesseract loads. Codes are
 * normalised, looked up in one table and stripped of duplicates; a list from the caller wins over
 * the hint, and the hint over the default pair, so the result is never empty.
 */
import { logEvent } from '../../shared/logging/log-event';

/** The trained data that serves a language. */
const tesseractLanguageCodes = new Map(
  Object.entries({
    af: 'afr',
    ar: 'ara',
    be: 'bel',
    bg: 'bul',
    bn: 'ben',
    ca: 'cat',
    cs: 'ces',
    cy: 'cym',
    da: 'dan',
    de: 'deu',
    el: 'ell',
    en: 'eng',
    eo: 'epo',
    es: 'spa',
    et: 'est',
    eu: 'eus',
    fa: 'fas',
    fi: 'fin',
    fr: 'fra',
    ga: 'gle',
    gl: 'glg',
    he: 'heb',
    hi: 'hin',
    hr: 'hrv',
    hu: 'hun',
    hy: 'hye',
    id: 'ind',
    is: 'isl',
    it: 'ita',
    ja: 'jpn',
    ka: 'kat',
    kk: 'kaz',
    ko: 'kor',
    la: 'lat',
    lt: 'lit',
    lv: 'lav',
    mk: 'mkd',
    ms: 'msa',
    mt: 'mlt',
    nl: 'nld',
    no: 'nor',
    nb: 'nor',
    pl: 'pol',
    pt: 'por',
    ro: 'ron',
    ru: 'rus',
    sk: 'slk',
    sl: 'slv',
    sq: 'sqi',
    sr: 'srp',
    sv: 'swe',
    sw: 'swa',
    ta: 'tam',
    th: 'tha',
    tr: 'tur',
    uk: 'ukr',
    ur: 'urd',
    vi: 'vie',
    zh: 'chi_sim',
    'zh-hans': 'chi_sim',
    'zh-cn': 'chi_sim',
    'zh-sg': 'chi_sim',
    'zh-hant': 'chi_tra',
    'zh-tw': 'chi_tra',
    'zh-hk': 'chi_tra',
  }),
);

const defaultTesseractLanguages = ['pol', 'eng'];

/** The name of the trained data for a language code such as "de", "de-AT", "zh_TW" or "deu". */
function toTesseractCode(code: string): string | undefined {
  // Only an underscore after two letters becomes a hyphen: "zh_TW" turns into "zh-tw", while
  // "chi_sim" keeps its own.
  const key = code
    .trim()
    .toLowerCase()
    .replace(/^(..)_/, '$1-');
  if (!key || key === 'auto') return undefined;
  const known = tesseractLanguageCodes.get(key);
  // A name already in Tesseract's form, such as "deu" or "chi_tra", passes through without a check
  // against the table.
  if (known || /^[a-z]{3}(?:_[a-z]+)?$/.test(key)) return known ?? key;
  return tesseractLanguageCodes.get(key.split('-')[0]!);
}

function toTesseractCodes(codes: readonly string[]): string[] {
  const names = codes.map((code) => {
    const name = toTesseractCode(code);
    // Blank and "auto" mean that no language was chosen, so they are dropped without a log entry.
    if (!name && !['', 'auto'].includes(code.trim().toLowerCase())) logEvent('tesseract.lang.unknown', { code });
    return name;
  });
  // The first mention sets the order, and "nb" with "no" gives a single "nor".
  return [...new Set(names.filter((name) => name !== undefined))];
}

/** The trained data to read with, joined by "+": for the given languages, else for the document's own, else the default. */
export function mapTesseractLanguages(languages: readonly string[] = [], sourceLanguageHint = 'auto'): string {
  const chosen = toTesseractCodes(languages);
  if (chosen.length > 0) return chosen.join('+');
  // The hint "de" gives "deu+eng". An unknown hint leaves "eng" alone, not the default pair.
  const hinted = sourceLanguageHint === 'auto' ? [] : toTesseractCodes([sourceLanguageHint, 'en']);
  return (hinted.length > 0 ? hinted : defaultTesseractLanguages).join('+');
}
