/**
 * The letters beyond ASCII that each language writes every day. They tell in which character set an old file makes words.
 * Only languages in Latin letters need them.
 */
export const lettersOfLanguages: Readonly<Record<string, string>> = {
  bs: 'čćđšž',
  ca: 'àçèéíïòóúü',
  cs: 'áčďéěíňóřšťúůýž',
  da: 'æøåé',
  de: 'äöüß',
  eo: 'ĉĝĥĵŝŭ',
  es: 'áéíñóúü',
  et: 'äöõüšž',
  fi: 'äöå',
  fr: 'àâæçéèêëîïôœùûüÿ',
  ga: 'áéíóú',
  gl: 'áéíñóúü',
  hr: 'čćđšž',
  hu: 'áéíóöőúüű',
  is: 'áðéíóúýþæö',
  it: 'àèéìîòùó',
  lt: 'ąčęėįšųūž',
  lv: 'āčēģīķļņšūž',
  nl: 'áèéëïóöü',
  no: 'æøåéòô',
  pl: 'ąćęłńóśźż',
  pt: 'áâãàçéêíóôõúü',
  ro: 'ăâîșțşţ',
  sk: 'áäčďéíĺľňóôŕšťúýž',
  sl: 'čšž',
  sq: 'çë',
  sr: 'čćđšž',
  sv: 'åäöé',
  tr: 'çğıöşüâîû',
};

/** Letters that names bring into texts of any language, and the one of doses. */
export const lettersOfNames = 'áàâäãåæçéèêëíïñóòôöøúüµ';
