/*
 * Describes postal addresses as rules, built from pattern strings that are joined and compiled
 * with the `u` flag. An address is recognised in three ways: by a postcode and place in a line or
 * column of its own, by a word in front of it such as "residing at", or by its own form, often
 * read back from the postcode that ends it. The three lists go to different rule groups, which
 * differ in how a value may begin and whether a word must come before it. The small pieces are
 * shared between patterns, so a change to one reaches several rules.
 */
import { looksLikeInstitution } from '../looks-like-institution';
import { isCode } from '../secret-checks';
import { endingIn } from './look-back';
import { addressWords, livingWords, postcodeWords, streetWords } from './people-words';
import type { Rule } from './rule';
import { houseNumber, noSentence, notAnAmount, notASalutation, postcodeIe, street } from './streets';

/**
 * A capital and 1 to 30 more characters, so a lone initial does not fit but "St." and
 * "Baden-Baden" each count as one word. Spaces and digits end it.
 */
const capital = "\\p{Lu}[\\p{L}\\p{M}.'’-]{1,30}";
/**
 * One capitalised word and up to four more parts, each behind a single space. "Frankfurt am Main"
 * uses the short small word, "Praha 10" the digits and "Frankfurt (Oder)" the bracket; the last
 * group takes the state in "São Paulo/SP". The sentence and salutation guards are asked again
 * before each further part, so that a place does not run on into the next sentence or a greeting.
 */
const town = `${capital}(?:${noSentence} ${notASalutation}(?:${capital}|\\p{Ll}{1,6}|\\d{1,2}|/ ?${capital}|\\([\\p{L} .]{1,20}\\))){0,4}(?:[/-]\\p{Lu}{2})?`;

/** The end of an address, "28217 Bremen", on a line or in a column of its own. */
const placeLine = (languages: string, postcode: string): Rule =>
  street(
    languages,
    `(?<=(?:^|\\n| {2}|[\\t|·•,])[ \\t]{0,40})${postcode}${notAnAmount}${town}(?=[,;]?(?: {2}|[ \\t]{0,9}(?:[\\n|·•]|$)|["']))`,
    `place-${languages.replace(' ', '-')}`,
  );

/** Postcodes and places. All values begin with a digit, or with a few capitals and a digit. */
export const placeLines: readonly Rule[] = [
  placeLine('pl', '\\d{2}-\\d{3} '),
  placeLine('pt', '\\d{4,5}-\\d{3} '),
  placeLine('cs sk', '\\d{3} \\d{2} '),
  placeLine('nl', '\\d{4} ?[A-Z]{2} {1,2}'),
  placeLine('de fr es it', '(?:(?:[DFIE]|CH|A)-)?(?:\\d{5}|(?!19|20)\\d{4}) '),
  street('en', '[A-Z]{1,2}\\d[A-Z\\d]? \\d[ABD-HJLNP-UW-Z]{2}', 'postcode-en'),
  street('en', postcodeIe, 'postcode-ie'),
];

/** Parts of an address that begin with a small letter. */
const smallParts =
  '(?:lok|m|mieszk|kl|piętro|apt|apto|piso|esc|puerta|int|interno|scala|bât|étage|stock|flat|unit|suite|daire|kat|byt|patro|huis|bus|кв|корп|стр|оф|д|под|эт|г|м|обл|ул|вул|буд|р-н)(?!\\p{L})';
/**
 * Lets an address begin with a small letter. The dot, blank or slash is required, so "al. " fits
 * but "also" does not. It is used in a lookahead, which leaves the word in the value.
 */
const smallBeginning = '(?:ul|al|os|pl|via|viale|calle|rua|rue|av|c|ул|вул|г|м|пр|пер|просп)[. /]';
/**
 * What may follow an address. The run before it is lazy, so the first place where one of these
 * fits ends the value: "Bahnhofstraße 12, 28217 Bremen, geboren am" stops before ", geboren". The
 * comma after 12 does not end it, as a digit follows, and a comma before one of `smallParts` does
 * not either. A full stop counts only behind a number or four letters, so the one in "ul." is
 * passed over.
 */
const end = [
  ' {2}|\\t|\\n|$|[;|"»”]',
  '(?<=\\d\\p{L}{0,2}|\\p{L}{4})(?<!корп|просп|бульв|mieszk)\\.(?: (?!\\d)|\\n|$)',
  ` ?[,(] ?(?!${smallParts})(?:(?:\\p{Ll}{2} )?\\p{Ll}{3}|(?:[Tt]el|[Mm]ob|[Ee]-?mail|PESEL|NIP|PEC|NIE|DNI)(?!\\p{Ll}))`,
  ' - (?=\\p{Ll})',
  ' (?:and|und|et|oraz|zwan|tel|phone)(?!\\p{L})',
  ' (?:zastoupen|zastúpen|reprezentowan|legitymuj|prowadząc|proti|przeciwko|o zapla|dále|далее|в лице|о взыск|о растор)',
  ' (?:[ye]|con|com|desde|donde|onde|que|pero|porque|cuando|quando) (?=\\p{Ll})',
  ',? (?!No|Nr|Daire|Kat)\\p{L}{2,20} ?:',
  '[。、（)]| ?\\(["“„«]',
].join('|');
/** "(Flat 3)", also where the bracket is never closed. */
const inBrackets = '\\([^\\n;()"“„«]{0,60}(?:\\)|(?=[\\n;(]))';

/** Whatever stands behind a word such as "residing at", up to where the sentence or the column goes on. */
export const labelledAddresses: readonly Rule[] = [
  {
    id: 'address',
    label: 'private_address',
    pattern: new RegExp(
      `(?:[\\p{Lu}\\p{Lo}〒]|(?=\\d|${smallBeginning}))[^\\n;\\d]{0,60}?\\d(?:[^\\n;()|]|${inBrackets}){0,110}?(?<![ ,(])(?=${end})`,
      'u',
    ),
    after: addressWords,
    // The pattern asks for little more than a digit, so this asks for three letters in a row with
    // a blank or comma somewhere behind them, or for two letters of a script without capitals.
    // "USB 3 port" has both but is refused for its beginning.
    check: (value) =>
      /\p{L}{3}.*[ ,]|\p{Lo}{2}/u.test(value) &&
      !isCode(value) &&
      !/[@=%]|0x|:\/\/|^(?:IPv?\d?|SCSI|USB|PCI|MAC) /i.test(value),
    confidence: 0.82,
  },
  {
    id: 'street-behind-word',
    label: 'private_address',
    pattern: new RegExp(
      `(?:[гм]\\. ?${capital}, ?)?(?:\\p{Ll}{1,4}\\.? ?)?(?:${capital} ){1,3}${houseNumber}(?: ?(?:m|кв|lok)\\.? ?\\d{1,4})?(?:,? ${town}(?=[ \\t]{0,9}(?:[,.;)\\n]|$)))?`,
      'u',
    ),
    after: livingWords,
    confidence: 0.8,
  },
  {
    id: 'street-field',
    label: 'private_address',
    pattern: /(?=[^\n"'|;,]{0,40}\d)[\p{L}\d][^\n"'|;,]{2,60}?(?= {2}|[ \t]{0,9}(?:[\n"'|;,]|$))/u,
    after: streetWords,
    // The pattern is content with any short field that has a digit near its start. Three letters
    // in a row keep out plain numbers and dates such as "12/2024".
    check: (value) => /\p{L}{3}/u.test(value) && !isCode(value),
    confidence: 0.85,
  },
  {
    id: 'postcode-field',
    label: 'private_address',
    pattern: new RegExp(
      `(?:[A-Z]{1,2}-)?(?:[A-Z]{1,2}\\d[A-Z\\d]? ?\\d[A-Z]{2}|\\d{4} ?[A-Z]{2}|\\d{2,5}(?:[ -]\\d{2,4})?)(?: ${town})?`,
      'u',
    ),
    after: postcodeWords,
    confidence: 0.85,
  },
];

/**
 * Begins with the line break above the place, so the rules that use it match the postcode line and
 * then look back for the lines over it, which become `value`. Four bare digits that begin with 19
 * or 20 are taken for a year: "1010 Wien" fits, "2019 Bremen" does not.
 */
const placeBelow = `\\n[ \\t]{0,60}(?:\\d{5}|\\d{3} \\d{2}|\\d{2}-\\d{3}|\\d{4} ?[A-Z]{2}|\\d{4,5}-\\d{3}|(?!19|20)\\d{4}) ${capital}`;
/**
 * Takes the line break itself. In the lookbehinds it is the same one that `placeBelow` begins
 * with, which ties the street to the line directly above the place.
 */
const lineEnd = '[ \\t]{0,9}\\n';
/**
 * One to five words and a house number. Only the first word needs a capital, so "An der Alster 3"
 * fits.
 */
const streetLine = `\\p{Lu}[\\p{L}\\p{M}.'’-]{1,30}(?: [\\p{L}\\p{M}.'’-]{1,30}){0,4} ${houseNumber}`;
/**
 * Start of the text or a line, or behind a tab, a "|" or two blanks. A single blank after a word
 * is not enough, so a value cannot begin in the middle of a phrase.
 */
const columnStart = '(?<![^\\s|]|[^\\s|] )';

/** "The Old Mill", "Castle Road": lines of a British address. */
const lineGb =
  "(?:(?:\\d{1,4}[A-Za-z]?|The|Flat|Unit|Apartment|Room|Suite|Ground|Top|Basement) [^\\n]{2,40}|\\p{Lu}[\\p{L}'’-]{1,20} (?:\\p{Lu}[\\p{L}'’-]{1,20} ){0,3}(?:Road|Street|Lane|Avenue|Close|Drive|Grove|Terrace|Gardens|Court|Lodge|House|Cottages?|Farm|Crescent|Square|Mews|Rectory|Vicarage),?)";

/** "The Old Forge", "Burnside": no two words such as a person has. */
const houseGb =
  "(?:(?<=(?:^|\\n|[:;(] {0,3}| {2}|, |(?:^|[^\\p{L}])(?:of|at|to|from|in) ))\\p{Lu}[\\p{L}'’-]{2,20}|(?<!\\p{L})The(?: \\p{Lu}[\\p{L}'’-]{1,20}){1,3}|(?<!\\p{L})(?:\\p{Lu}[\\p{L}'’-]{1,20} ){1,3}(?:Farm|House|Cottages?|Lodge|Hall|Barn|Mill|Manor|Croft|Grange|Rectory|Vicarage|Manse|Bungalow|Villa|Forge|Court|Chambers|Road|Street|Lane|Bank|Hill|Close|Row|Terrace))";

/**
 * Of names in two words only the last stands here, as the words before the state take the first.
 * In "12 Main Street, Albany, New York 12207" the "New" belongs to the front part and " York
 * 12207" to the end.
 */
const states =
  '(?:Alabama|Alaska|Arizona|Arkansas|California|Colorado|Connecticut|Delaware|Florida|Georgia|Hawaii|Idaho|Illinois|Indiana|Iowa|Kansas|Kentucky|Louisiana|Maine|Maryland|Massachusetts|Michigan|Minnesota|Mississippi|Missouri|Montana|Nebraska|Nevada|Hampshire|Jersey|Mexico|York|Carolina|Dakota|Ohio|Oklahoma|Oregon|Pennsylvania|Island|Tennessee|Texas|Utah|Vermont|Virginia|Washington|Wisconsin|Wyoming)';

/**
 * Takes any capitals in the last two places, unlike the narrower `postcode-en`, because the rules
 * that use it also ask for an address in front. "CA9 3ZX" and "SW1A 1AA" fit; the single blank is
 * required.
 */
const postcodeGb = '[A-Z]{1,2}\\d[A-Z\\d]? \\d[A-Z]{2}';
/** Addresses known by their postcode and place: the lines above them, and whoever lives there. */
export const addressBlocks: readonly Rule[] = [
  {
    id: 'street-in-block',
    label: 'private_address',
    pattern: new RegExp(`${placeBelow}(?<=(?<value>${columnStart}${streetLine})${lineEnd}[^\\n]{0,100})`, 'u'),
    confidence: 0.8,
  },
  {
    id: 'name-in-block',
    label: 'private_person',
    pattern: new RegExp(
      `${placeBelow}(?<=(?<value>${columnStart}${capital}(?: (?:van |von |de |der |la )*${capital}){1,3})${lineEnd}[ \\t]{0,60}${streetLine}${lineEnd}[^\\n]{0,100})`,
      'u',
    ),
    // Two to four capitalised words above a street can name an office as well as a person. Only
    // the first word is asked, and it is never empty, as the value begins with a capitalised word.
    check: (value) => !looksLikeInstitution(value.split(' ')[0]!), // "Amtsgericht Heidelberg"
    confidence: 0.75,
  },
  street(
    'en',
    endingIn(`(?<!\\p{L})${capital}(?: ${capital}){0,2}`, ', {1,2}[A-Z]{2} {1,2}\\d{5}(?:-\\d{4})?'),
    'place-us',
  ),
  street(
    'en',
    endingIn(
      `(?<![\\p{L}\\d])(?:Unit |Lot |PO Box |P\\.O\\. Box )?\\d{1,5}[A-Za-z]?,?(?: (?:${capital}|[NSEW]|#\\w{1,5}|\\d{1,4}(?:st|nd|rd|th|[A-Z])?),?){1,8}`,
      ` (?:[A-Z]{2}|NSW|VIC|QLD|TAS|ACT|${states}),? \\d{4,5}(?:-\\d{4})?`,
    ),
    'house-us-au',
  ),
  street(
    'en',
    endingIn(
      `(?<![\\p{L}\\d])(?:\\d{1,4}[A-Za-z]?,? )?${capital}(?:,? (?:na |an |of |the )?${capital}){0,7}`,
      ', Co\\.? (?:Antrim|Armagh|Carlow|Cavan|Clare|Cork|Derry|Donegal|Down|Dublin|Fermanagh|Galway|Kerry|Kildare|Kilkenny|Laois|Leitrim|Limerick|Longford|Louth|Mayo|Meath|Monaghan|Offaly|Roscommon|Sligo|Tipperary|Tyrone|Waterford|Westmeath|Wexford|Wicklow)(?:,? [A-Z]\\d[\\dW] ?[A-Z\\d]{4})?',
    ),
    'house-ie',
  ),
  // "Old No. 14, Third Cross Street, Chennai - 600 033"
  street(
    'en',
    `(?:(?:(?:Old |New |Door |House |Flat |Plot |Shop |[DHS]\\. ?)N[Oo]\\.?|Plot|Flat|#) ?\\d[^\\n;(]{8,150}?|\\p{Lu}-?\\d{1,4}, [^\\n;(\\d]{8,120}?)(?<=\\p{L})[ –-]{1,3}[1-8]\\d{2} ?\\d{3}(?![\\d,])`,
    'house-in',
  ),
  // "Unit 4, Ballymount Cross, Dublin 24"
  street(
    'en',
    `(?:Unit|Flat|Apartment|Apt) \\w{1,4}, (?:\\d{1,4}[A-Za-z]? )?${capital}(?: ${capital}){0,3}(?:, ${capital}(?: ${capital}){0,2}(?: \\d{1,2}(?!\\d))?){0,3}`,
    'flat-en',
  ),
  street(
    'en',
    endingIn(`(?<![\\p{L}\\d])(?:(?:Flat|Unit|Suite) )?\\d{1,4}[A-Za-z]?,?(?: ${capital},?){1,8}`, ` ${postcodeGb}`),
    'house-gb',
  ),
  street(
    'en',
    endingIn(
      `(?<=(?:^|\\n)[ \\t]{0,40})(?:${lineGb}${lineEnd}[ \\t]{0,40}){1,3}(?:${capital}(?: ${capital}){0,3},?${lineEnd}[ \\t]{0,40})?${capital}(?: ${capital}){0,3},?`,
      ` ${postcodeGb}(?=[ \\t]{0,9}(?:\\n|$))`,
    ),
    'block-gb',
  ),
  // The postcode stands on a line of its own.
  street(
    'en',
    endingIn(
      `(?<=(?:^|\\n)[ \\t]{0,40})(?:\\d{1,4}[A-Za-z]? |Flat |${lineGb}${lineEnd}[ \\t]{0,40})[^\\n]{2,40}(?:\\n[^\\n]{2,40}){0,2}`,
      `\\n[ \\t]{0,40}${postcodeGb}(?=[ \\t]{0,9}(?:\\n|$))`,
    ),
    'block-with-postcode-gb',
  ),
  // "Beck Cottage, High Scarth, Alston CA9 3ZX"
  street('en', endingIn(`${houseGb}(?:, ${capital}(?: ${capital}){0,2}){1,3}`, ` ${postcodeGb}`), 'named-house-gb'),
];
