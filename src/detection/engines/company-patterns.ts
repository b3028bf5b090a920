/** Nothing that belongs to the same word stands before or after. */
const before = '(?<![\\p{L}\\p{M}\\p{N}])';
const after = '(?![\\p{L}\\p{M}\\p{N}])';

/** Legal forms in Latin letters, as pattern sources without their boundaries. */
export const latinLegalForms = [
  // Polish
  '[Ss][Pp]\\.?\\s?[Zz]\\s?\\.?[Oo]\\.?\\s?[Oo]\\.?',
  '[Ss]p[oó]łka\\s+(?:akcyjna|cywilna|jawna|komandytowa|komandytowo-akcyjna|partnerska|z\\s+o\\.\\s?o\\.)',
  '[Ss]p[oó]łka\\s+z\\s+ograniczoną\\s+odpowiedzialnością',
  '[Ss]p\\.\\s?(?:[jkp]\\.|[Kk]om\\.)',
  'S\\.\\s?K\\.\\s?A\\.|P\\.\\s?S\\.\\s?A\\.',
  // English
  'Limited|LIMITED|[Ll][Tt][Dd]\\.?|[Ll][Ll][Pp]|[Pp][Ll][Cc]|L\\.?L\\.?C\\.?|Inc(?:orporated)?\\.?|INC\\.?',
  'Corp(?:oration)?\\.?|CORP\\.?',
  // German
  'g?GmbH|mbH|UG(?:\\s\\(haftungsbeschränkt\\))?|OHG|KGaA|KG|GbR|PartG(?:\\s?mbB)?|e\\.\\s?K\\.|e\\.\\s?V\\.|eG|AG|SE',
  // French, Spanish, Italian, Portuguese
  'S\\.?\\s?A\\.?|[Ss][Aa][Rr][Ll]|S\\.A\\.R\\.L\\.|SASU|SAS|S\\.A\\.S\\.|EURL|SNC|SCI|SCP|SELARL',
  'S\\.\\s?L\\.(?:\\s?U\\.)?|SLU|SL|S\\.?\\s?[Rr]\\.?\\s?[Ll]\\.?(?:\\s?[Ss]\\.?)?|S\\.?\\s?[Pp]\\.?\\s?A\\.?|S\\.\\s?[Nn]\\.\\s?[Cc]\\.',
  'S\\.\\s?A\\.\\s?S\\.|Ltda\\.?|LTDA\\.?|Lda\\.?|LDA\\.?|EIRELI',
  // Dutch, Belgian, Nordic
  'B\\.?V\\.?|N\\.?V\\.?|V\\.?O\\.?F\\.?|BVBA|ApS|A/S|ASA|AB|Oyj?',
  // Czech, Slovak
  '[Ss]\\.\\s?[Rr]\\.\\s?[Oo]\\.|[Aa]\\.\\s?[Ss]\\.|[Kk]\\.\\s?[Ss]\\.|v\\.\\s?o\\.\\s?s\\.|spol\\.\\s+s\\s+r\\.\\s?o\\.',
  // Turkish
  'A\\.?Ş\\.?|Ltd\\.?\\s?Şti\\.?|LTD\\.?\\s?ŞTİ\\.?|Limited\\s+Şirketi|Anonim\\s+Şirketi',
].join('|');

/** Tells a company by its legal form. A second form may follow, as in "GmbH & Co. KG". */
export const companyLegalFormPattern = new RegExp(
  `${before}(?:${latinLegalForms})(?:\\s?&\\s?Co\\.?)?(?:\\s?(?:${latinLegalForms}))?${after}`,
  'u',
);

const cyrillicForms =
  'ООО|ОАО|ЗАО|ПАО|НАО|АО|ИП|КФХ|ГУП|МУП|ФГУП|АНО|НКО|ТОВ|ТзОВ|ПАТ|ПрАТ|АТ|ФОП|ПП|ДП|КП|' +
  '[Оо]бщество\\s+с\\s+ограниченной\\s+ответственностью|[Аа]кционерное\\s+общество|' +
  '[Тт]овариство\\s+з\\s+обмеженою\\s+відповідальністю|[Аа]кціонерне\\s+товариство';

/** A legal form with the company's name behind it, in quotation marks or as capitalised words. */
export const cyrillicCompanyCore =
  `(?:${cyrillicForms})\\s{0,3}` +
  `(?:[«"„“][^«»"„“”\\n]{1,80}[»"”“]|\\p{Lu}[\\p{L}\\p{M}\\p{N}'’-]*(?:[ \\t]\\p{Lu}[\\p{L}\\p{M}\\p{N}'’-]*){0,3})`;

export const cyrillicCompanyPattern = new RegExp(`${before}${cyrillicCompanyCore}`, 'u');
