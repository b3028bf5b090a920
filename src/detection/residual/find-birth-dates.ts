import type { ResidualFind } from './residual-find';

const labels = [
  'ur\\.|urodz\\p{L}*|data urodzenia',
  'born(?!\\p{L})|b\\.|date of birth|dob(?!\\p{L})|d\\.o\\.b\\.?',
  'geb\\.|geboren\\p{L}*|geburtsdatum|geburtstag',
  'née? le|naissance',
  'nar\\.|narozen\\p{L}*|datum narození',
  'nacid\\p{L}*|fecha de nacimiento',
  'nat[oa](?!\\p{L})|data di nascita',
  'nascid\\p{L}*|data de nascimento',
  'родил\\p{L}*|дата рождения|д\\.р\\.',
  'народ\\p{L}*|дата народження',
  'doğum|dogum',
];

/** As they stand alone and, where it differs, in a date. */
const months = `
  stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia
  styczeń luty marzec kwiecień maj czerwiec lipiec sierpień wrzesień październik listopad grudzień
  january february march april may june july august september october november december
  januar jänner februar märz april mai juni juli august september oktober november dezember
  janvier février mars avril mai juin juillet août septembre octobre novembre décembre
  ledna února března dubna května června července srpna září října listopadu prosince
  leden únor březen duben květen červen červenec srpen říjen listopad prosinec
  enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre
  gennaio febbraio marzo aprile maggio giugno luglio agosto settembre ottobre novembre dicembre
  janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro
  января февраля марта апреля мая июня июля августа сентября октября ноября декабря
  январь февраль март апрель май июнь июль август сентябрь октябрь ноябрь декабрь
  січня лютого березня квітня травня червня липня серпня вересня жовтня листопада грудня
  січень лютий березень квітень травень червень липень серпень вересень жовтень листопад грудень
  ocak şubat mart nisan mayıs haziran temmuz ağustos eylül ekim kasım aralık`;
const month = `(?:${[...new Set(months.trim().split(/\s+/))].sort((a, b) => b.length - a.length).join('|')})\\.?`;

const date = [
  '\\d{4}[./-]\\d{1,2}[./-]\\d{1,2}',
  '\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?(?:\\d{4}|\\d{2})',
  `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.)? {0,3}(?:(?:of|de) )?${month},? {1,3}(?:del? )?\\d{4}`,
  `${month} {1,3}\\d{1,2}(?:st|nd|rd|th)?,? {1,3}\\d{4}`,
].join('|');
const yearMark = '(?: ?(?:roku|[rгр]\\.?)(?!\\p{L}))?';

const birthDate = new RegExp(
  `(?<![\\p{L}\\p{N}])(?:${labels.join('|')})[^\\n\\d]{0,24}?(?<date>(?:${date})(?!\\d)${yearMark})`,
  'giu',
);

/** Dates behind a word that speaks of a birth. */
export function* findBirthDates(text: string): Generator<ResidualFind> {
  for (const { 0: match, index, groups } of text.matchAll(birthDate)) {
    const end = index + match.length;
    yield { start: end - groups!.date!.length, end, kind: 'birth-date', label: 'private_date', score: 0.9 };
  }
}
