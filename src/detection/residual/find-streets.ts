import { houseNumber, inAnyCase, kindsFr, notAName } from '../engines/rules/streets';
import type { ResidualFind } from './residual-find';

const anyCase = (words: string) => `(?:${inAnyCase(words)})`;
const capital = "\\p{Lu}[\\p{L}\\p{M}.'’-]{0,30}";
/** Up to four parts of a name: capitalised words, numbers as in "3 Maja", abbreviations as in "gen. Andersa". */
const name = `(?:(?:${capital}|\\d{1,4}\\p{L}{0,2}|\\p{Ll}{1,4}\\.) {1,3}){1,4}?`;
/** A name with small words in it: "de la Paix". */
const looseName = `(?:[\\p{L}\\d][\\p{L}\\p{M}\\d.'’-]{0,30} {1,3}){0,5}?(?!(?:D[EU]S?|L[AE]S?|AUX?) )${capital}`;

interface Street {
  readonly pattern: RegExp;
  /** Where the kind of a street ends its name, what the text before the match must end with. */
  readonly before?: RegExp;
}

const kindFirst = (source: string): Street => ({
  pattern: new RegExp(`(?<![\\p{L}\\d])${source}(?![\\p{L}\\d])`, 'gu'),
});
const kindLast = (source: string): Street => ({
  pattern: new RegExp(`${source}(?![\\p{L}\\d])`, 'gu'),
  before: new RegExp(`(?<![\\p{L}\\d])${notAName}\\p{Lu}[\\p{L}.-]{0,30} ?$`, 'u'),
});

const polish = kindFirst(
  `${anyCase('ul. al. pl. os. aleja aleje alei ulica ulicy plac placu osiedle osiedlu')} {0,3}${name}${houseNumber}` +
    `(?:,? ${anyCase('lokal lok. lok m. mieszk. mieszk apt. apt')} ?\\d{1,4}\\p{L}?)?`,
);
const german = kindLast(
  `${anyCase('straße strasse str. platz gasse ring weg allee damm ufer steig')} {1,3}${houseNumber}`,
);
const french = [
  kindFirst(`\\d{1,3}(?: ?(?:bis|ter))?,? {1,3}(?:${kindsFr}) ${looseName}`),
  kindFirst(`(?:${kindsFr}) ${looseName},? {1,3}${houseNumber}`),
];
const southern = kindFirst(
  `${anyCase('avenida avda. avda calle c/ paseo plaza camino via viale piazza corso vicolo rua praça travessa')} {0,3}` +
    `${looseName},? {1,3}(?:n[.ºo°]? ?)?${houseNumber}`,
);
const english = kindFirst(
  "\\d{1,5} {1,3}(?:\\p{Lu}[\\p{L}'’-]{0,30} {1,3}){1,3}(?:(?:St|Rd|Ave|Ln|Blvd)\\.?|Street|Road|Avenue|Lane|Drive|Close|Way|Court|Boulevard|Place|Terrace|Square|Crescent)",
);
/** As people write in chats: "shes at 5 monks leys terrace", but not "at 5 metres from the road". */
const englishSmall = kindFirst(
  '\\d{1,4}[a-z]? (?<=(?:at|to|from|in|near|outside) \\d{1,4}[a-z]? )(?:(?!(?:the|from|down|up|along|off|on|of|our|my|this|that|minutes?|miles?) )\\p{Ll}{2,20} ){1,3}(?:street|road|rd|avenue|lane|terrace|close|crescent|gardens|grove|court)',
);
const dutch = kindLast(`${anyCase('straat laan weg plein gracht kade singel')} {1,3}${houseNumber}`);
const czech = kindFirst(`${anyCase('ul. nám. náměstí tř. tř třída námestie')} {0,3}${name}${houseNumber}`);
const russian = kindFirst(
  `${anyCase('ул. пр. пер. пл. вул. бул. улица проспект вулиця')} {0,3}${looseName},? {1,3}(?:${anyCase('д. дом буд.')} ?)?${houseNumber}`,
);
const turkish = kindLast('(?:Sokak|Sk\\.|Cadde|Cd\\.|Caddesi|Mahallesi) *(?:No *:? *)?\\d{1,4}');

const byLanguage: Readonly<Record<string, readonly Street[]>> = {
  pl: [polish],
  de: [german],
  fr: french,
  es: [southern],
  it: [southern],
  pt: [southern],
  en: [english, englishSmall],
  nl: [dutch],
  cs: [czech],
  sk: [czech],
  ru: [russian],
  uk: [russian],
  tr: [turkish],
};
const all = [...new Set(Object.values(byLanguage).flat())];

/** Streets with a house number, as the language writes them. For a language without a pattern every one is tried. */
export function* findStreets(text: string, language: string): Generator<ResidualFind> {
  for (const { pattern, before } of byLanguage[language] ?? all)
    for (const { 0: match, index } of text.matchAll(pattern)) {
      const name = before ? before.exec(text.slice(Math.max(0, index - 40), index)) : [''];
      if (!name) continue;
      yield {
        start: index - name[0]!.length,
        end: index + match.length,
        kind: 'street',
        label: 'private_address',
        score: 0.85,
      };
    }
}
