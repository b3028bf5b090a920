import { hebrewWord } from '../names/person-name';
import { slavicMonth } from './dates';
import { units } from './label-words';
import { endingIn, followedBy } from './look-back';
import type { Rule } from './rule';

const houseLetter = '[A-Za-zА-яא-ת]';
/** A house number, perhaps with the flat: "5", "5a", "55/3", "214-III". */
export const houseNumber = `\\d{1,4}(?:${houseLetter}| [A-Z]| [a-h](?=[ \\t]*(?:[,;)\\n]|$| {2})))?(?:(?: ?[/-] ?\\d{1,4}${houseLetter}?){1,3}|/${houseLetter}|-bis|-hs|-[IVX]{1,4})?(?![\\p{L}\\d]|[.,:]\\d)(?: (?:Top|Tür|Stiege|Stg\\.|Whg\\.|WE|App\\.) ?\\d{1,4}[a-z]?)?`;
const gap = '(?: |(?<=\\.))';
const word = '\\p{L}[^\\s,;:()\\d]{0,30}';
/** Words before the kind of a street that name none: "der Weg 12". */
export const notAName = '(?!(?:Im|Der|Die|Das|Den|Dem|Vom|Zum|Ein|Einen|Jeder|De|Het|Een|Op|Bu|Bir) )';
const capital = '\\p{Lu}[^\\s,;:()\\d]{0,30}';
/** "rue de l'Église", "Via dell'Indipendenza" */
const elided = "(?:(?:[dl]|dell|dall|all)['’])?";
/** Ends before the dot of a sentence, but after that of "St." */
export const noSentence = '(?<!\\p{L}{4}\\.)';
/** Begins the next line of a letter. */
export const notASalutation =
  '(?!(?:Frau|Herrn?|Firma|Pani?|Mrs?|Ms|Meine?|Unsere?|Ich|Wir|Sie|Bitte|Sehr|My|Our|We|They|Please|Dear)(?!\\p{L}))';
const place = `${capital}(?:${noSentence}[ -]${notASalutation}(?:${capital}|\\d{1,2}(?!\\d)|am Main|nad ${capital}|[ad]\\.d?\\.? ?${capital})){0,2}${noSentence}`;

/** A place without its postcode, with which the address ends. */
const town = `${capital}(?<!\\.)(?=[ \\t]*(?:[;)\\n]|\\.(?:\\s|$)|$)| {3})`;

export const street = (languages: string, pattern: string, id = `street-${languages.replace(' ', '-')}`): Rule => ({
  id,
  label: 'private_address',
  pattern: new RegExp(pattern, 'u'),
  languages: languages.split(' '),
  confidence: 0.85,
});

/** A street whose kind stands before its name: "ul. Długa 5". No kind is the end of a word: "se desplaza". */
const kindFirst = (languages: string, kinds: string, between: string, behind: string): Rule =>
  street(
    languages,
    `(?:${kinds})(?<=(?<![\\p{L}.])(?:${kinds}))${gap}(?:${between}${gap}){0,5}?${elided}${capital},?${gap}(?:(?:n\\.?[ºo°]?|д\\.|дом|буд\\.|б\\.) ?)?${houseNumber}(?:,? (?:${town}|${behind}))?`,
  );

/** "Oude Kerkstraat", "Obere Bergstraße" */
const streetAdjectives =
  'Alte[rn]?|Neue[rn]?|Obere|Untere|Große|Kleine|Lange|Hohe|Äußere|Innere|Vordere|Hintere|Oude|Nieuwe|Grote|Korte|Eerste|Tweede|Derde|Hoge|Lage|\\p{Lu}\\p{Ll}{2,12}(?:ale|se)';

/** A street whose kind ends its name: "Hauptstraße 5", "Lange Straße 5". */
const kindLast = (languages: string, kinds: string, behind: string): Rule => {
  const honoured = '(?:(?:Pr|Prof|Dr|Burg|Bgm|St|Kon|Ds|Mgr|Gen|Past|Kard)\\. ?){0,2}';
  return street(
    languages,
    endingIn(
      `(?<!\\p{L})(?:(?<=(?<!\\p{L})(?:in|te|aus|uit|nach) )${capital}, )?${honoured}(?:${notAName}${capital} |(?:(?:${streetAdjectives}) )?${word})`,
      `(?:${kinds})(?:,? |(?<=\\.))(?:(?:No ?:?|д\\.|буд\\.) ?)?${houseNumber}(?:,? (?:${behind}|${town}))?`,
    ),
  );
};

/** A street named by an adjective alone: "Moravská 8", "na Warszawskiej 12", but not "Anna Kowalska, 8 lat". */
const adjective = (languages: string, endings: string, flat: string): Rule =>
  street(
    languages,
    endingIn(
      '(?<!\\p{L}|\\p{Lu}\\p{Ll}{1,30} )\\p{Lu}\\p{Ll}{1,20}',
      `(?:${endings}) ${houseNumber}(?:${flat})?(?! ?(?:l\\.|lat|let|r\\.|лет|г\\.|год|руб|тыс))(?:, ${town})?`,
    ),
    `street-adjective-${languages.replace(' ', '-')}`,
  );

/** What else is numbered: rooms, pages, days. */
const notCounted =
  '(?!(?:Str|Pok|Fakt|Bod|Art|Sal|Sál|Odd|Kap|Sek|Poz|Pol|Cen|Sum|Roč|Rok|Rocz|Kl|Tříd|Tab|Obr|Rys|Zał|Příl|Príl|Pun|Par|Etap|Dzie|Den|Dni|Godz|Hod|Ver|Wer|Win|Dok|Doc|Kat|Gr|Typ|Mod|Ser|Lůž|Łóż|Nume|Čísl|Celk|Raz|Bud|Lok|Mies|Byt|Koł|Kol|Tom|Cz|Část|Čas))';

/** First words of towns that have two: a person's first name may stand there as well. */
const townAdjective =
  '(?:Now[yae]|Star[yae]|Zielona|Jelenia|Biała|Wielk[ai]|Mał[ay]|Górn[aey]|Doln[aey]|Ostrów|Piotrków|Tomaszów|Gorzów|Нижний|Верхн[яи][яй]|Велик(?:ий|ие)|Нов(?:ый|ая|ые)|Стар(?:ый|ая)|Набережные|Біла|Нова|Стара)';

/** "An der alten Mühle": inside a street's name stand capitals, short words and adjectives. */
const innerWord = `(?:${capital}|\\p{Ll}{1,3}|\\p{Ll}{2,9}en)`;

/** "1204 U/l" is no postcode with its place. */
export const notAnAmount = `(?!(?:${units.join('|')})(?!\\p{L}))`;

/** "D02 XY56" */
export const postcodeIe =
  '(?:[AC-FHKNPRTV-Y]\\d{2}|D6W) ?(?=[A-Z]{0,3}\\d)[AC-FHKNPRTV-Y][\\dAC-FHKNPRTV-Y]{3}(?![\\p{L}\\d])';

/** A house of any street, known by the postcode and place behind it: "Plöck 17a, Hinterhaus, 69117 Heidelberg". */
const withPostcode = (languages: string, postcode: string, id = `postcode-${languages.replace(' ', '-')}`): Rule =>
  street(
    languages,
    `, ${postcode} ${notAnAmount}${place}(?<=(?<value>(?<!\\p{L})${capital}(?: ${innerWord}){0,3} ${houseNumber}, [^\\n]{5,90}?))`,
    id,
  );

export const inAnyCase = (kinds: string): string =>
  kinds
    .split(' ')
    .flatMap((kind) => [kind, kind[0]!.toUpperCase() + kind.slice(1), kind.toUpperCase()])
    .map((kind) => kind.replace('.', '\\.'))
    .join('|');
export const kindsFr = inAnyCase(
  'rue avenue av. ave boulevard boul. bd bld chemin ch. chem. impasse imp. allée allee all. quai place pl. route rte cours square lotissement résidence ruelle sentier passage esplanade faubourg fbg chaussée montée promenade clos cité venelle traverse sente drève rang croissant terrasse hameau',
);
const kindsIt = `${inAnyCase('via viale piazza piazzale piazzetta corso largo vicolo vico contrada frazione località salita strada borgo rione lungarno lungotevere lungomare traversa galleria circonvallazione cascina contrà fondamenta stradone')}|[Vv]\\.(?:le|lo)|[Pp]\\.(?:(?:zz)?a|le)|[Cc]\\.(?:so|da)|[Ff]raz\\.|[Ll]oc\\.|[Ss]tr\\.`;
/** "bât. C, appt 12" */
const flatFr = `(?:,? (?:[Bb]ât(?:iment)?|[Aa]pp?t?|[Aa]ppartement|[Ee]sc(?:alier)?|[Bb]ureau|[Pp]orte|[Ll]ot|[Bb]o?î?te)\\.? ?\\w{1,5}|, \\d{1,2}(?:er|e|ème) étage){0,4}`;
const townInCanada = `${capital}(?: ${capital}){0,2},? (?:\\(\\p{L}{4,9}\\)|QC|ON|NB),?`;
const postcodeCa = '[A-Z]\\d[A-Z] ?\\d[A-Z]\\d';

const kindsCs =
  '[Uu]l\\.|[Uu]lic[ea]|[Ss]ídliště|[Ss]ídl\\.|[Nn]ám\\.|[Nn]áměstí|[Nn]ámestie|[Tt]ř\\.|[Tt]řída|[Nn]ábřeží';

/** A sign of a Chinese place name, none of the small words before it. */
const chinese = '(?![于在住到为是和与的将於為與將])\\p{Script=Han}';
/** Building and flat in Russian and Ukrainian addresses. */
const houseParts = '(?:(?:корп?|стр|кв|оф)\\.? ?\\d{1,4},? ?){1,3}';

/** Streets with a house number, and the postcode and place behind them. */
export const streets: readonly Rule[] = [
  kindFirst(
    'pl',
    '[Uu]l\\.|UL\\.|[Aa]l\\.|[Pp]l\\.|[Oo]s\\.|[Uu]lic[aąyę]|[Aa]le(?:j[aeęą]|i)|[Pp]lacu?|[Oo]siedl[eau]',
    `(?:${capital}|\\d{1,2}(?:\\.|-go)?(?= \\p{L})|\\p{Ll}{1,4}\\.?)`,
    `(?:(?:lok|lokal|m|mieszk|mieszkani[ea]|apt)\\.? ?\\d{1,4}[a-zA-Z]?(?:,? )?)?(?:\\d{2}-\\d{3} ${place})?`,
  ),
  kindLast(
    'de',
    '[Ss]tr(?:aße|asse|\\.)|STR(?:A(?:SS|ß)E|\\.)|(?<=(?:Alter|Neuer|Hoher) )Markt|(?:Land|Heer)str(?:aße|asse|\\.)|[Gg]asse|[Pp]latz|[Ww]eg|[Aa]llee|[Rr]ing|[Dd]amm|[Uu]fer|[Pp]romenade|[Cc]haussee|stieg|graben|siedlung|twiete|deich|kamp|busch|brink|halde|rain|kai|gässli|gässle|anger|leite|wiesen|gärten|zeile(?<!kopfzeile|befehlszeile|fußzeile|tabellenzeile)',
    `(?:[DAC]H?-)?\\d{4,5} ${place}`,
  ),
  kindLast(
    'nl',
    'straat|STRAAT|(?<=\\p{Ll}e )(?:Straat|Laan|Weg|Plein|Gracht|Kade|Markt)|str\\.|laan|weg|plein|gracht|kade|dijk|singel|hof|steenweg|lei|dreef|baan|steeg|plantsoen|[Bb]oulevard|drift|brink|wal|vaart|weide|akker|meent|horst|kamp|hoeve|donk|vest|heuvel|park|pad|erf|veld|zoom|markt|buurt|einde?|streek|haven|werf|poort|hoek',
    `(?:bus [\\w.]{1,6}, )?\\d{4}(?: ?[A-Z]{2})? ${place}|(?:te|in) ${capital}(?<!\\.)`,
  ),
  kindLast(
    'tr',
    'Sokak|Sokağı|Sok\\.|Sk\\.|Cadde|Cd\\.|Caddesi|Cad\\.|Bulvarı|Mahallesi|Mah\\.',
    `D(?:aire)?: ?\\d{1,3}`,
  ),
  street(
    'fr',
    `\\d{1,4}(?: ?(?:bis|BIS|ter|TER|quater|[A-D](?= )))?,? (?:${kindsFr}) (?:(?:${word}|\\d{1,2}) ){0,5}?(?!(?:D[EU]S?|L[AE]S?|AUX?) )${elided}${capital}(?:(?<=Mai|Novembre) 19\\d{2}| (?:Ouest|Est|Nord|Sud))?${flatFr}(?:(?:,| [–-])?\\s{1,2}(?:à )?(?:\\d{5} ${place}|${townInCanada} {1,2}${postcodeCa})|,? à ${place})?`,
  ),
  {
    ...kindFirst('nl', '(?:Laan|Plein|Weg|Hof|Kade|Park) van(?: de[nr]?)?', word, `\\d{4} ?[A-Z]{2} ${place}`),
    id: 'street-nl-of', // "Laan van Meerdervoort 500"
  },
  // In Belgium and Switzerland the number stands behind the name.
  kindFirst(
    'fr nl',
    `[Ss]teenweg|${kindsFr}`,
    word,
    `(?:(?:b(?:oî)?te|[Bb]us) \\w{1,4},? )?(?:à )?(?:(?:B|CH)-)?\\d{4} ${place}`,
  ),
  street('fr', endingIn(`(?<!\\p{L})${townInCanada}`, ` {1,2}${postcodeCa}`), 'place-ca'),
  kindFirst(
    'it',
    kindsIt,
    `(?:${word}|\\d{1,2}),?`,
    `(?:(?:scala|sc\\.|interno|int\\.|piano|palazzina|edificio|lotto) ?\\w{1,4}(?:,? |(?!\\p{L}))){0,3}(?:- )?(?:(?:CH-)?\\d{4,5} ${place}(?: ?\\([A-Z]{2}\\))?)?`,
  ),
  // "residente a Balerna, via San Gottardo 51"
  street(
    'it',
    endingIn(
      `(?<=(?:(?<!\\p{L})(?:a|in)|:) )${capital}(?: ${capital}){0,2}`,
      `, (?:${kindsIt}) (?:${word},? ){0,4}?${capital},? (?:n\\.? ?)?${houseNumber}`,
    ),
    'street-behind-town-it',
  ),
  street(
    'en',
    `(?:(?:[Ff]lat|[Aa]pt\\.?|Apartment|[Uu]nit|[Ss]uite|[Rr]oom) (?:\\w{1,5}, )?)?(?!(?:19|20)\\d{2} [^\\n]{1,40}(?:Lane|St|Court)(?!\\p{L}))\\d{1,5}(?:[/-]\\d{1,4})?[A-Za-z]? (?:(?:${capital}|\\d{1,3}(?:st|nd|rd|th)) ){1,3}(?:Street|Approach|Cottages|St\\.?|Road|Rd\\.?|Avenue|Ave\\.?|Lane|Ln\\.?|Drive|Dr\\.?|Close|Way|Court|Ct\\.?|Boulevard|Blvd\\.?|Place|Pl\\.?|Terrace|Square|Crescent|Circle|Cir\\.?|Parkway|Pkwy\\.?|Highway|Hwy\\.?|Trail|Trl\\.?|Gardens|Grove|Mews|Row|Wharf|Quay|Rise|Hill|Walk|Loop|Parade|Pde|Esplanade|Croft|Fold|Cres\\.?|Tce|Cl|Cross|Pike|Turnpike|View(?=,))` +
      `(?:,? (?:Apt|Suite|Flat|Unit|#)\\.? ?\\w{1,5})?(?:, ${place})?(?:,?(?: |[ \\t]{0,9}\\n[ \\t]{0,40})(?:(?:[A-Z]{2}|NSW|VIC|QLD|TAS|ACT) \\d{4,5}(?:-\\d{4})?|[A-Z]{1,2}\\d[A-Z\\d]? \\d[A-Z]{2}|${postcodeIe}|\\d{5}(?:-\\d{4})?(?=[ \\t]{0,9}(?:[\\n.,;)]|$))))?`,
  ),
  kindFirst(
    'cs sk',
    kindsCs,
    `(?:${capital}|\\d{1,2}\\.|\\p{Ll}{1,4}\\.?)`,
    `(?:\\d{1,2}\\. ?(?:patro|posch\\p{L}{0,4}\\.?)(?:, )?)?(?:\\d{3} ?\\d{2} ${place})?`,
  ),
  // "Platz der Republik 1", "Straße des 17. Juni 135"
  street(
    'de',
    `(?:Straße|Platz|Allee|Weg|Ufer|Ring) (?:des|der|am|zum|zur) (?:\\d{1,2}\\. )?${capital}(?: ${capital})? ${houseNumber}`,
    'street-of-de',
  ),
  // "1453. Sokak No:3"
  street('tr', `\\d{2,4}\\.? (?:Sokak|Sok\\.|Sk\\.|Cadde|Cad\\.) (?:No ?:? ?)?${houseNumber}`, 'street-numbered-tr'),
  // "Rynek Główny 5", "na Kwiatowej 5"
  street(
    'pl',
    `(?:Rynek(?: ${capital})?|(?<=(?<!\\p{L})(?:na|przy) )\\p{Lu}\\p{Ll}{2,20}(?:owej|nej|tej|kiej|giej)) (?!(?:19|20)\\d{2})${houseNumber}(?=[ \\t]*(?:[,;.)\\n]|$))`,
    'street-without-kind-pl',
  ),
  // "Václavské náměstí 12", "Husova tř. 5"
  street(
    'cs sk',
    endingIn(
      '(?<!\\p{L})\\p{Lu}[\\p{L}-]{2,20}',
      ` (?:náměstí|nám\\.|námestie|tř(?:ída|\\.)|trieda|nábřeží|nábrežie) ${houseNumber}(?=[ \\t]*(?:[,;.)\\n]|$))`,
    ),
    'square-cs-sk',
  ),
  // "náměstí 28. října 3", "ulica Obrancov mieru 5"
  street(
    'cs sk',
    `(?:${kindsCs}) (?:\\d{1,2}\\. ${slavicMonth}|(?:${capital} )?(?:mieru|míru|slobody|svobody|práce)) ${houseNumber}`,
    'street-of-day',
  ),
  // "An der Alten Mühle 3": inside a sentence, no other preposition has a capital.
  street(
    'de',
    `(?=[AIZUHVB])(?<=[\\p{Ll}\\d),:],? |(?:^|\\n)[ \\t]{0,40})(?:Am|An de[rn]|Im|In de[rnm]|Auf de[rm]|Zu[mr]|Unter de[nr]|Hinter de[rm]|Vor de[rm]|Bei de[rnm]|Beim) (?!Jahr|Monat|Tag|Alter|Zimmer|Raum|Absatz|Abschnitt|Kapitel|Artikel|Punkt|Teil|Schritt|Januar|Februar|März|April|Mai|Ju[nl]i|August|September|Oktober|November|Dezember)${capital}(?: ${capital}){0,2} ${houseNumber}(?=[ \\t]{0,9}(?:[\\n,;.)]|$))(?:, (?:[DAC]H?-)?\\d{4,5} ${place})?`,
    'street-preposition-de',
  ),
  // "Na Valech 14"
  street(
    'cs sk',
    `(?:Na|Nad|Pod|Za|U|V|Ve|K|Ke|Mezi|Před|Při|Pri|Pred) (?!Pra[zh]|Br[nň]|Plz|Ostrav|Bratislav|Koši)\\p{Lu}[\\p{L}-]{2,20}(?: \\p{Lu}[\\p{L}-]{2,20})? ${houseNumber}(?!\\.? ?[\\d%])(?=[ \\t]*(?:[,;)\\n]|\\.(?:\\s+\\p{Lu}|\\s*$)|$))(?:, (?:\\d{3} ?\\d{2} ${place}|${town}))?`,
    'street-preposition-cs-sk',
  ),
  // "Dubany čp. 87"
  street(
    'cs sk',
    endingIn(`(?<!\\p{L})${capital}(?: \\p{L}{1,20}){0,2},? `, '(?:č\\. ?p\\.|čp\\.?|č\\. ?d\\.) ?\\d{1,4}'),
    'house-cs-sk',
  ),
  // "64-920 Piła, al. Piastów 16"
  street(
    'pl ru uk',
    followedBy(
      `(?<=(?:^|\\n|[:;(.]| {2}|, |(?<!\\p{L})\\p{Ll}{2,20} )[ \\t]{0,3})(?:\\d{2}-\\d{3} |\\d{5,6},? )?(?:[гмm]\\. ?)?(?:${townAdjective} )?\\p{Lu}[\\p{L}-]{2,25}`,
      ', (?:[Uu]l|[Aa]l|[Oo]s|[Pp]l|[Вв]ул|[Уу]л|[Пп]росп|[Пп]ров|[Пп]ер|[Пп]р|[Нн]аб|[Бб]ул)\\.(?= ?[\\p{L}\\d][^\\n]{2,40}\\d)',
    ),
    'town-before-street',
  ),
  // "ул. Красных партизан 7, кв. 33"
  street(
    'ru uk',
    `(?:[Уу]л|[Вв]ул|[Пп]р|[Пп]росп|[Пп]ер|[Пп]л)\\. ?${capital} \\p{Ll}{3,20},? (?:(?:д|буд)\\. ?)?${houseNumber}(?:, ${houseParts})?`,
    'street-with-noun-ru-uk',
  ),
  // "RČ 580825/1152, Krásná Hora 45", "Hlavná 77, Sečovce"
  street(
    'pl cs sk',
    `(?<=\\d[\\d/. ]{5,12}, )\\p{Lu}\\p{Ll}{2,20}(?: ${capital}){0,2} ${houseNumber}(?=[ \\t]{0,9}(?:[,;)\\n]|$))`,
    'house-behind-number',
  ),
  street(
    'pl cs sk',
    endingIn(
      `(?<!\\p{L}|\\p{Lu}\\p{L}{1,20} )${notCounted}\\p{Lu}\\p{Ll}{3,20}`,
      ` ${houseNumber}, \\p{Lu}\\p{Ll}{3,20}(?=[ \\t]{0,9}(?:[,;.)\\n]|$))`,
    ),
    'house-and-town',
  ),
  adjective('ru', 'ская|цкая|овая|евая', '(?:с\\d{1,2})?(?:,? кв\\.? ?\\d{1,4})?'),
  adjective('cs sk', 'ská|cká|ské|cké|skej|ckej|ova|ého', ''),
  adjective('pl', 'ska|cka|skiej|ckiej', ' m\\. ?\\d{1,4}'),
  // "Les Fayolles, 42600 Lézigneux"
  street(
    'fr',
    endingIn(
      `(?<!\\p{L})(?:[Ll]ieu-dit|L[ae]s?|Z\\.?[AI]\\.?C?|${kindsFr}) ${word}(?: ${word}){0,4}${flatFr}`,
      `(?:,| ) {0,2}\\d{5} ${place}`,
    ),
    'hamlet-fr',
  ),
  withPostcode('cs sk', '\\d{3} \\d{2}'),
  withPostcode('de', '(?:(?:D-)?\\d{5}|(?:(?:A|CH)-|(?!19|20))\\d{4})'),
  withPostcode('en', '(?:\\d{5}|\\d{2}-\\d{3})', 'postcode-abroad'),
  // "6102 BK Echt, Loperweg 31"
  street(
    'nl de',
    `(?:\\d{4} ?[A-Z]{2}|\\d{5}|(?!19|20)\\d{4}) ${notAnAmount}${place}, ${capital}(?: ${innerWord}){0,3} ${houseNumber}(?=[,;.)\\n]|$| \\p{Ll})`,
    'postcode-first',
  ),
  withPostcode('nl', '\\d{4} ?[A-Z]{2}'),
  kindLast('ru uk', '[Пп]роспект|пр-т|[Уу]лица|[Шш]оссе|ш\\.|[Бб]ульвар|[Пп]ереулок|[Вв]улиця|[Пп]ровулок', houseParts),
  kindFirst(
    'ru uk',
    '[Уу]л\\.|[Уу]лица|[Пп]р\\.|[Пп]р-т|[Пп]роспект|[Пп]ер\\.|[Пп]л\\.|[Бб]ул\\.|[Вв]ул\\.|[Вв]улиц[яі]|[Пп]росп\\.|[Пп]ров\\.|[Бб]-р|[Бб]ульв\\.|[Нн]аб\\.|[Шш]\\.|[Пп]роезд|[Пп]р-д|[Мм]кр\\.?|[Мм]икрорайон|[Пп]ос\\.|[Дд]ер\\.|СНТ',
    `(?:${word}|\\d{1,2}(?:-я|-й|-го)?),?`,
    houseParts,
  ),
  street(
    'ja',
    '(?:〒? ?\\d{3}-\\d{4} ?)?(?=\\p{Script=Han}[\\p{L}ー]{3,38}\\d)(?:北海道|東京都|京都府|大阪府|\\p{Script=Han}{2,3}県|\\p{Script=Han}{2,4}市)[\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}ー々]{2,30}\\d{1,4}(?:(?:-|丁目|番地?|号)\\d{0,4}){0,4}(?: ?[\\p{Script=Han}\\p{Script=Katakana}ー]{2,20} ?\\d{1,5}(?:号室|F|階)?)?',
  ),
  street(
    'zh',
    `(?=${chinese}{3,39}\\d)(?:${chinese}{2,8}[省市区區县縣]){0,3}${chinese}{2,12}(?:路|街|道|巷|弄|大道|胡同)(?:\\p{Script=Han}{1,3}段)?\\d{1,5}[号號弄巷]院?(?:(?:之)?\\d{1,5}(?:号楼|號樓|号|號|栋|棟|幢|单元|單元|室|楼|樓|层|層|房)){0,5}`,
  ),
  street(
    'ko',
    '(?:(?:서울|부산|대구|인천|광주|대전|울산|세종|경기|강원|충청?[남북]|전라?[남북]|경상?[남북]|제주)\\p{Script=Hangul}{0,7} )(?:\\p{Script=Hangul}{1,6}[시군구읍면] ){1,3}[\\p{Script=Hangul}\\d]{1,12}(?:로|길|동|리)(?:\\d{1,3}번?길)? \\d{1,4}(?:-\\d{1,4})?(?:,? \\d{1,4}(?:동|호|층)){0,3}',
  ),
  street(
    'he',
    `[בהלמ]?(?:רחוב|רח['׳]|שדרות|שד['׳]|דרך|סמטת) (?:${hebrewWord} ){1,4}${houseNumber}(?:,? (?:דירה|קומה|כניסה) \\d{1,3})*(?:, ${hebrewWord}(?: ${hebrewWord})?)?`,
  ),
  street('ar', 'شارع (?:[\\p{Script=Arabic}]{2,20} ?){1,5}(?:،? ?(?:مبنى|عمارة|شقة|رقم|فيلا|الدور) ?\\d{1,5}){1,3}'),
];
