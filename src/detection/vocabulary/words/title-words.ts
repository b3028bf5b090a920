/*
 * Supplies regular expression sources for titles before a name, and answers two questions about a
 * title that has been found: which gender it tells, and whether it is one in some language. The
 * lists per language meet in one table, which titleWordsFor reads for a single language and which
 * is joined into one expression for isTitleAnywhere. Offices are exported apart and are not part
 * of that table. Many entries hold a bare "|", so whoever joins them must put a group around the
 * whole.
 */
import { wordSet } from '../../word-set';
import type { Gender } from '../possible-first-names';

/*
 * What may stand before a person's name: patterns in their natural spelling. Case counts, so "[Pp]an" allows both.
 * An abbreviation ends in "\.?", or in "\." where it always has its dot. Behind any other word a dot ends the sentence.
 */

/** First letters of a name. Small Cyrillic ones are for particles. */
export const titleNameCapitals = 'A-ZŁŚĄĘÓŻŹĆŃA-ZA-ZÁÀÂÄÃÅÆÇÉÈÊËÍÌÎÏÑÓÒÔÖÕØÚÙÛÜÝŸŽŠŒÆа-яА-Я';

/** Offices and degrees that may stand between a title and the name: "Herr Kollege", "Panie Mecenasie", "Dr. med." */
export const offices = [
  String.raw`-?(?:Dipl|Ing|Mag|Ass|med|dent|vet|phil|jur|iur|rer|nat|pol|oec|habil)\.?`,
  String.raw`Dipl\.?(?:-\p{Lu}\p{Ll}{1,9}\.?){1,2}(?: \((?:FH|BA|Univ\.)\))?`, // "Dipl.-Wirt.-Ing. (FH)"
  'Kolleg(?:e|en|in)|Primar(?:ius|ia)?|(?:Ober|Chef|Fach|Haus|Zahn)(?:arzt|ärztin)|(?:Vize)?(?:[Pp]r[äe]sident|Direktor|Minister|Botschafter|Professor|Doktor|Pfarrer)(?:en|in)?',
  '(?:(?:Rechts|Staats)anw[aä]lt|Oberbürgermeister|Bürgermeister|Notar|Vorsitzend|Abgeordnet)(?:er?|en|in)?',
  '[Mm]ecenas(?:a|em|ie|owi)?|[Pp]rezes(?:a|em|ie|owi)?|[Dd]yrektor(?:a|em|ze|owi)?|[Pp]rezyden(?:t|ta|cie|towi)',
  '[Dd]oktor(?:a|em|ze|owi)?|[Pp]rofesor(?:a|em|ze|owi)?|[Rr]edaktor(?:a|em|ze|owi)?|[Kk]ierowni(?:k|ka|czka|czko|ku)',
  '[Mm]inist(?:er|rze|ra)|[Bb]urmistrz(?:a|u)?|[Pp]rokurator(?:a|em|ze|owi)?|[Ss]ędzi(?:a|o|ego|emu)|[Ss]ądow(?:y|ego|emu|ym)|[Nn]otariusz(?:a|u)?',
  'Jehovas?|Firm(?:a|y|ę|ie|ą)|Klien(?:t|ta|ci|tów)|Bóg|Boga|Młod(?:y|a|ej|ego)',
  'President|Chair(?:man|woman|person)?|Speaker|Madam|Secretary|Ambassador|Minister|Public|Ombudsman|Counsel',
  '(?:Vice-)?[Pp]résidente?|[Dd]irect(?:eur|rice)|[Mm]inistre|[Mm]aire|[Pp]rocureure?|[Bb]âtonni(?:er|ère)|[Pp]roviseure?',
  '[Dd]iret(?:or|ora)|[Dd]irector(?:a)?|[Dd]irett(?:ore|rice)|[Pp]residente|[Mm]inistr[oa]|[Dd]out(?:or|ora)|[Ee]ngenheir[oa]',
  '[Pp]rofessora?|[Pp]rofesora?|[Jj]u[ií]za?|[Jj]uez|[Aa]lcald(?:e|esa)|[Aa]bogad[oa]|[Aa]dvogad[oa]|[Ss]indac[oa]|[Aa]vvocato',
  '[Vv]oorzitter|[Bb]urgemeester|[Dd]irecteur|[Pp]rofessor|[Pp]ředsed(?:a|o|kyně)|[Řř]editel(?:i|ka|ko)?|[Rr]iaditeľ(?:ka)?',
  '[Dd]oktor(?:e|ka|ko)|[Mm]inistr(?:e|yně)|[Pp]rimátor(?:e|ka)?|[Ss]tarost(?:a|o|ka)|[Ss]oud(?:ce|kyně)',
  '[Дд]иректор(?:а|у|е)?|[Пп]резидент(?:а|у|е)?|[Мм]инистр|[Мм]іністр(?:е)?|[Сс]удья|[Сс]уддя|[Пп]рокурор(?:е)?|[Гг]олов(?:а|о)',
];

/**
 * The endings are spelled out as cases: "[Pp]an(?:a|u|em|ie)?" takes "Pan", "pana", "Panu",
 * "panem" and "Panie". Entries such as "p\." insist on the dot, as a lone letter would otherwise
 * pass for a title, while "dr\.?" goes with or without it. This list also serves, with the English
 * one, for languages that have no list.
 */
const polish = [
  String.raw`adw\.`,
  '[Aa]dwokat(?:a|em|owi)?',
  String.raw`[Mm]ec\.`,
  '[Mm]ecenas(?:a|em|owi)?',
  String.raw`r\.\s?pr\.`,
  '[Rr]adc(?:a|y|ą|ę) prawn(?:y|ego|ym|emu)',
  'sędzia',
  'Sędzia',
  '[Ss]ędzi(?:ego|emu|ą)',
  'SS[ORA]',
  '[Pp]rokurator(?:a|em|owi)?',
  '[Nn]otariusz(?:a|em|owi)?',
  'biegłym',
  '[Bb]iegł(?:y|ego|emu|a|ej|ą)',
  'świadkowi',
  'świadkiem',
  '[Śś]wiad(?:ek|ka)',
  'Świadk(?:owi|iem)',
  'pełnomocnika',
  'pełnomocnikiem',
  '[Pp]ełnomocnik(?:owi)?',
  '[Kk]omornik(?:a|iem|owi)?',
  String.raw`dr\.?`,
  String.raw`Dr\.?`,
  '[Dd]oktor(?:a|em|owi)?',
  String.raw`[Pp]rof\.`,
  '[Pp]rofesor(?:a|em|owi)?',
  String.raw`[Hh]ab\.`,
  String.raw`[Dd]oc\.`,
  String.raw`[Mm]gr\.?`,
  String.raw`[Ii]nż\.`,
  String.raw`[Ll]ek\.`,
  String.raw`ks\.`,
  String.raw`sgt\.`,
  String.raw`por\.`,
  String.raw`kpt\.`,
  String.raw`płk\.?`,
  String.raw`dyr\.`,
  String.raw`p\.`,
  '[Pp]an(?:a|u|em|ie)?',
  '[Pp]ani(?:ą)?',
  '[Pp]aństw(?:o|a|u|em)',
];

/**
 * "Rev" without a dot is refused before a lone capital or a digit: "Rev B" and "Rev 2" do not
 * count, but "Rev John" and "Rev J. Smith" do, because a letter or a dot follows the capital.
 * Ranks with a number take it into the title, so in "PC 4127 Smith" the title is "PC 4127"; two to
 * six digits are needed.
 */
const english = [
  String.raw`[Aa]tty\.?`,
  'notary',
  String.raw`dr\.?`,
  String.raw`mr\.?`,
  String.raw`mrs\.?`,
  String.raw`ms\.?`,
  'sir',
  String.raw`Dr\.?`,
  String.raw`Mr\.?`,
  String.raw`Mrs\.?`,
  String.raw`Ms\.?`,
  String.raw`Mx\.?`,
  'Miss',
  'Sir',
  String.raw`Prof\.?`,
  String.raw`Hon\.?`,
  'Messrs|Nurse|WPC|Det\\. (?:Sgt|Insp)\\.?',
  String.raw`(?:Cllr|Sgt|Insp|Capt|Revd?(?! [A-Z\d](?![\p{L}.]))|Smt)\.?|(?:[SA]/)?(?:Cst|Const|Insp|Supt)\.?|SN|RN|LPN|Ofc\.?|Det\.?|Dep\.?|Cpl\.?|Archdeacon|Canon|Deacon|Pastor|Bishop|Rabbi|Imam|JUDGE|MRS?|MISS|Shri|Thiru|(?:Sau|Kum|Adv)\.|PSI|Dame|Aunt(?:ie|y)?|Uncle`,
  String.raw`(?:W?PC|PCSO|T?DC|[PD]S|Sgt\.?|Garda|Officer) \d{2,6}`,
  'Judge|HHJ|D?DJ',
];

/**
 * Serves both "cs" and "sk", so a form added for one language counts in the other too. That is why
 * "pan" and "pán" stand side by side here, while the table of genders keeps the two languages
 * apart.
 */
const czechAndSlovak = [
  String.raw`[Aa]dv\.?`,
  String.raw`JUDr\.?`,
  String.raw`MUDr\.?`,
  String.raw`Dr\.?`,
  String.raw`Prof\.?`,
  String.raw`Ing\.?`,
  String.raw`Mgr\.?`,
  'soudce',
  'Soudce|[Ss]oudkyně|[Ss]udca|[Ss]udkyňa',
  '[Ss]vědek|[Ss]vědka|[Ss]vědkyně|[Ss]vedok|[Ss]vedka|[Ss]vedkyňa',
  String.raw`p\.`,
  'pan',
  'pán',
  'Pan|Pán',
  '[Pp]an(?:a|e|u|em|ovi)|[Pp]án(?:a|u|om|ovi)',
  '[Pp]aní|[Pp]ani|[Pp]aniu|pí',
  String.raw`sl\.`,
];

/**
 * Shared by "ru" and "uk". In "с+" one or more letters fit, which covers "профессор" as well as
 * "професор". The pattern for degrees takes any one letter from а to я in the middle, with or
 * without blanks: "д.т.н." and "к. ю. н." both match.
 */
const russianAndUkrainian = [
  'господин',
  'Господин|[Гг]осподин(?:а|у|ом)',
  '[Гг]оспож(?:а|и|е|у|ой)',
  'г-н',
  'г-жа',
  String.raw`[Гг]р\.|[Гг]р-(?:н|ка|ки|ну|на|ке)|тов\.`,
  String.raw`[дк]\.\s?[а-я]\.\s?н\.`,
  '[Сс]удь(?:я|и|е|ю|ей|ёй)',
  'суддя',
  'Суддя|[Сс]удд(?:і|ю|ею)',
  'прокурор',
  'Прокурор|[Пп]рокурор(?:а|у|ом|ові)',
  '[Аа]двокат(?:а|у|ом|ові)?',
  '[Нн]отар(?:иус|іус)(?:а|у|ом|ові)?',
  '[Сс]видетел(?:ь|я|ю|ем)',
  '[Сс]від(?:ок|ка|ку|ком|кові)',
  'пані',
  'Пані|[Пп]ан(?:а|у|ом|ові|е)?',
  '[Дд]-р\\.?|[Дд]октор(?:а|у|ом)?',
  String.raw`[Пп]роф\.|[Пп]роф[её]с+ор(?:а|у|ом)?`,
];

/**
 * "M\." and "MM\." need their dot, or a bare capital would count as a title, whereas "Mme" and
 * "Me" may go without. "Dre?s?\.?" covers "Dr", "Dre", "Drs" and "Dres" in one pattern.
 */
const french = [
  String.raw`M\.`,
  String.raw`MM\.`,
  String.raw`Mme\.?`,
  String.raw`Mmes\.?`,
  String.raw`Mlle\.?`,
  'Mgr|Vve|[Vv]euve',
  '[Mm]onsieur',
  '[Mm]adame',
  String.raw`Me\.?|[Mm]aître`,
  String.raw`Dre?s?\.?|[Dd]octeure?|Drsse`,
  String.raw`Pre?\.?|Prof\.|[Pp]rofesseure?`,
  '[Jj]uge',
  '[Tt]émoin',
  'Témoins',
  'MT|IDEL?',
  '[Hh]onorable|HONORABLE',
];

/**
 * "D." is refused right behind a capitalised word, where it is more likely an initial: "Juan D.
 * Pérez" has no title there, but "que D. Juan" has. "C." and "CC." count only after "el", "la" or
 * "los". "Cabo" is refused before " de", which keeps out places such as "Cabo de Gata".
 */
const spanish = [
  String.raw`Sr\.?`,
  String.raw`Sra\.?`,
  String.raw`Srta\.?`,
  '[Ss]eñor(?:a|ita)?',
  String.raw`(?<!\p{Lu}\p{L}{0,20} |(?<!\p{L})C\. \p{Lu}[^.]{1,90})D\.`, // but not a chapter behind "C. Index"
  String.raw`Dña\.?|D\.?ª|Ld[oa]\.`,
  '[Dd]on',
  '[Dd]oña',
  String.raw`Dr\.?`,
  String.raw`Dra\.?`,
  String.raw`Dres\.|Sr[ae]s\.|Prof\.?|Lic\.|Ing\.|Arq\.|Abog\.|Mtr[oa]\.|Enf\.|Dir\.|Hn[oa]\.|Sgto\.|Psic\.|Klg[oa]\.|Pbro\.|Fray|Sor|Fl?ia\.|Fam\.|Cmdte\.|Cmte\.|Tte\.|Cap\.|T\.S\.|Ps\.|Pdt[ea]\.`,
  '[Cc]abo(?: 1\\p{L}*[º°.]*)?(?! de)|(?<=(?:[Ee]l|[Ll]a|[Ll]os) )CC?\\.|[Cc]iudadan[oa]|[Ss]eñ[oó]|[Tt]ía|[Tt]ío',
  '[Jj]uez(?:a)?',
  '[Tt]estigo',
];

/**
 * A military or police rank needs its dot and may carry up to two additions, so "Mar. Magg. Ca."
 * is taken as one title. Feminine forms split by a dot or a blank, such as "Sig.ra" and "sig. na",
 * are matched whole.
 */
const italian = [
  String.raw`[Ss]ig\.?(?:\s?(?:ra|na|ri)\.?)?`,
  '[Ss]ignor(?:a|e|ina)?',
  String.raw`[Dd]ott\.?(?:\s?ssa\.?)?|[Dd]ottor(?:e|essa)?|(?:[Dd]r?|[Pp]rof)\.\s?ssa|[Gg]eom\.|[Rr]ag\.`,
  String.raw`[Aa]vv\.?(?:to)?|[Aa]vvocat[oa]`,
  String.raw`Ing\.?`,
  String.raw`Prof\.?`,
  'giudice',
  '[Nn]otaio',
  '[Tt]estimone|[Tt]este',
  String.raw`(?:M\.llo|Mar|App|V?\.?Brig|Lgt|Car|Ten|Cap|Magg|Isp|Sov|Ass|Ag|Vig)\.(?: ?(?:Ca|Magg|Ord|Sc|Capo|C|Sup)\.?){0,2}|[Ss]uor|[Dd]on`,
  String.raw`MMG|[Aa]ss\.(?: ?[Ss]oc\.)?|[Ff]kt\.|[Mm]aestr[ao]`,
];

/**
 * As in Spanish, "D." behind a capitalised word is refused. The check before "seu" wants the
 * article as a whole word: after "do" it is a possessive, but in "Chamo seu João" the "o" ends a
 * longer word, so "seu" still counts as a title.
 */
const portuguese = [
  String.raw`sr\.?`,
  String.raw`Sr\.?`,
  String.raw`[Ss]ra\.?`,
  '[Ss]enhor(?:a)?',
  String.raw`Dr\.?`,
  String.raw`Dra\.?`,
  String.raw`Prof\.?`,
  String.raw`[Dd]ona|(?<!\p{Lu}\p{L}{0,20} )D\.ª?`,
  String.raw`(?:Dr|Prof|Enf|Eng|Arq)\.?[ªº]|Arq\.|Pe\.|Eng\.|Enf\.|Adv\.|Dr[ae]?s\.|Sr[ae]?s\.|T[eé]c\.|Ten\.?|Cap\.|Sgt\.?|Cb\.?|Sd\.?|Insp\.|Psic\.`,
  String.raw`(?<!(?<!\p{L})(?:[Aa]?[Oo]|[DdNn]o|[Pp]elo) )[Ss]eu`, // "o seu sistema" is yours
  '[Tt]ia|[Tt]io|[Ss]tôra?|[Mm]enin[oa]|(?:[Cc]abo|[Ss]oldado)(?! d)',
  '[Tt]estemunha',
];

/**
 * "de heer" is listed beside "heer" so that the article can be taken as part of the title. "ds",
 * "zr" and "mej" need their dot, unlike "dr" or "mw".
 */
const dutch = [
  'de heer',
  '[Hh]eer',
  String.raw`[Dd]hr\.?`,
  '[Mm]eneer',
  '[Mm]evrouw',
  String.raw`[Mm]evr\.?`,
  String.raw`[Mm]w\.?`,
  String.raw`[Mm]r\.?`,
  String.raw`[Dd]rs?\.?|[Ii]r\.`,
  String.raw`[Pp]rof\.?`,
  String.raw`[Ff]am\.?|ds\.|zr\.|mej\.`,
  '[Gg]etuige|[Cc]ollega',
];

/**
 * Only what opens the address has to stand here. In "Herr Kollege" the second word comes from the
 * offices, which are a list of their own.
 */
const german = [
  'Herr',
  'Herrn',
  String.raw`Frau|Fr\.|Hr\.|Fräulein|Fam\.|Pfr\.`,
  String.raw`Dr\.?(?:-Ing\.?)?`,
  String.raw`Prof\.?`,
  'RA',
  'RAin',
  'Rechtsanwalt',
  'Rechtsanwältin',
  'Notar',
  'Notarin',
  'Richter',
  'Richterin',
  'Zeug(?:e|en|in)',
];

/**
 * Keys are language codes. A new list has to be entered here to be used, and it then also widens
 * isTitleAnywhere, whatever the language of the text.
 */
const titleWords: Readonly<Record<string, readonly string[]>> = {
  pl: polish,
  en: english,
  de: german,
  cs: czechAndSlovak,
  sk: czechAndSlovak,
  ru: russianAndUkrainian,
  uk: russianAndUkrainian,
  fr: french,
  es: spanish,
  it: italian,
  pt: portuguese,
  nl: dutch,
};

/**
 * A language without a list, such as "ar", gets the English and the Polish patterns together
 * rather than none.
 */
export const titleWordsFor = (language: string): readonly string[] => titleWords[language] ?? [...english, ...polish];

/** The titles that tell men from women, in small letters and without dots. */
const genderedTitles: Readonly<Record<string, readonly [men: ReadonlySet<string>, women: ReadonlySet<string>]>> = {
  en: [wordSet('mr sir mister'), wordSet('mrs ms miss madam')],
  de: [wordSet('herr herrn hr'), wordSet('frau fr fräulein')],
  fr: [wordSet('m monsieur'), wordSet('mme mlle madame')],
  es: [wordSet('sr señor don'), wordSet('sra srta señora señorita doña dña')],
  it: [wordSet('sig signor'), wordSet('sigra signora signorina dottssa')],
  pt: [wordSet('sr senhor'), wordSet('sra senhora dona')],
  nl: [wordSet('heer dhr meneer'), wordSet('mevrouw mevr mw')],
  pl: [wordSet('pan pana panu panem'), wordSet('pani panią')],
  cs: [wordSet('pan pana panu panem pane'), wordSet('paní')],
  sk: [wordSet('pán pana pána pánovi pánom'), wordSet('pani paniu')],
};

/**
 * The language decides, since the same letters mean different things: "Mr." gives "man" for "en"
 * but undefined for "nl", whose lists do not hold it. Titles that tell no gender, such as "Dr.",
 * give undefined as well.
 */
export function genderOfTitle(title: string, language: string): Gender | undefined {
  // Every dot goes, also inside the word: "Sig.ra" becomes "sigra" and "Dott.ssa" becomes
  // "dottssa", which is how the sets spell them. Blanks stay, so "Sig. ra" is not found.
  const word = title.replaceAll('.', '').toLowerCase();
  // For a language without an entry, such as "ru", both names are undefined, and the optional
  // calls below then lead to undefined.
  const [men, women] = genderedTitles[language] ?? [];
  if (men?.has(word)) return 'man';
  return women?.has(word) ? 'woman' : undefined;
}

/**
 * The set drops patterns that several lists share. The group makes "^" and "$" hold for each
 * alternative, so the whole word must be a title and "Herrmann" does not pass for "Herr". The "u"
 * flag is needed for "\p{L}". Nothing stands before the word here, so the checks on preceding text
 * see an empty start: "D." and "seu" pass when given alone. Without a "g" flag, test keeps no
 * position between calls.
 */
const anyTitle = new RegExp(`^(?:${[...new Set(Object.values(titleWords).flat())].join('|')})$`, 'u');

/** Whether a word is a title in some language: a text may hold several. */
export const isTitleAnywhere = (word: string): boolean => anyTitle.test(word);
