/*
 * Yields names written in small letters, but only near other signs of careless writing.
 * findSmallNames collects the places where the style pattern of the language matches, then walks
 * the tokens beside them with one pointer that only moves forward. A token counts if the
 * first-name test of its language accepts it or if it is a surname behind a title, and if it
 * stands in prose. smallNameTest builds that test from the name lists, and a map shared by all
 * calls keeps it for each language.
 */
import type { EchoStrategy } from '../../profiles/echo-strategy';
import { firstNamesIn } from '../../profiles/names/first-names';
import { shortNamesOf } from '../../profiles/names/short-names';
import { surnamesIn } from '../../profiles/names/surnames';
import type { Range } from '../../ranges';
import { NameForms } from '../../vocabulary/name-forms';
import { nameWordsOf } from '../../vocabulary/name-words';
import type { TextWords } from '../../vocabulary/text-words';
import { wordSet } from '../../word-set';

/**
 * What one language needs for the search. The style pattern must carry the g flag, since matchAll
 * throws without it. Where declined is given, the test is built from name forms and short is not
 * read.
 */
interface Careless {
  /** How people write who leave out capitals and apostrophes. */
  readonly style: RegExp;
  /** Before a surname in small letters. */
  readonly titles: ReadonlySet<string>;
  /** First names that are words as well, beside those that the language lists. */
  readonly wordsToo: ReadonlySet<string>;
  /** First names of three letters that are no words. Others are too short. */
  readonly short: ReadonlySet<string>;
  /** Where names are declined, the only ones that are looked for, beside those with short forms. */
  readonly declined?: readonly string[];
}

/**
 * Matches the words only in small letters and only where a sentence begins: at the start of the
 * text or a line, behind a punctuation mark and a space, or behind a symbol such as an emoji. So
 * "Super. danke dir" counts once, for "danke". The backslashes are doubled because the pattern is
 * a string.
 */
const opening = (words: string) => new RegExp(`(?:^|\\n|[.!?:] |\\p{So}\\s?)(?:${words})(?!\\p{L})`, 'gu');

/**
 * A language without an entry here gets no search for small names. In the English pattern a small
 * "i" counts only before a space and a small word, and not before words like "in" or "of", so "i
 * think so" is a sign of carelessness and "i of" is none.
 */
const carelessIn: Readonly<Record<string, Careless>> = {
  en: {
    style:
      /(?<![\p{L}.("'/=[])i(?:['’](?:m|ve|ll|d))? (?!in |is |of |to |from |and |or |th )\p{Ll}{2,12}(?= )|(?<!\p{L})(?:im|ive|dont|didnt|doesnt|cant|wont|wasnt|isnt|thats|hes|shes|youre|theyre|shouldve|soz|u(?= \p{Ll})|omg|lol|tmrw|gonna|hiya|yeah|pls)(?!\p{L})/gu,
    titles: wordSet('mr mrs'),
    wordsToo: wordSet(`
      amber beat carmine carries coos corrie curt derrick dirk eddy emir fanny felicity flora frank glen greet grit hardy harm hazel
      heather hector hung iris jack jade jasper jetty joke josh kelvin lech lien lies lily lino lore ludo mads marina mason
      mattes melody mien modest nadir nick peer piers poppy puck ravish rick robin rosemary rowan ruby sally sander sandy serge
      sienna teddy theres tiny trees victor viola violet warren wellington willy wolfram
    `),
    short: wordSet('amy ben bob dan daz gaz jez kez meg nat raj ian jim kev lee leo liz lou sam tim tom zoe'),
  },
  de: {
    style: opening(
      'ich|hab|habs|ja|nee|ok|okay|bin|danke|hallo|hey|moin|servus|oh|super|top|gibts|wisst|willkommen|hat jemand',
    ),
    titles: wordSet('frau herr herrn fam familie'),
    wordsToo: wordSet(`
      allen amber april august beat bella davor ernst eros falk franz hagen heide hein iris juli klara lasse lore mark mars
      malen maxi melitta mercedes merle mika milan oskar peer rein reiner reni romeo rosa rose silvester solange sultan tilda till
      victor viola wanda will wolf nada said rima
    `),
    short: wordSet('ali ben cem eva ida ina jan kai lea leo mia sam tim tom udo ulf ute uwe'),
  },
  nl: {
    style: opening('ik|heb|ja|nee|ok|oke|oké|dank|bedankt|hallo|hey|hoi|oh|super|top|gedaan|thx|haha|heeft iemand'),
    titles: wordSet('meneer mevrouw mevr dhr fam familie'),
    wordsToo: wordSet(`
      allen amber april diep door elif elke malen fien fleur floor frans greet hein hidde iris joost joke jade leen lien lies lieve linde lore mark
      mees merel milan noor peer pien puck rein riet roos rosa sien siem storm tiny toon trees victor viola ward wies will wit
      wolf said demi rinke
    `),
    short: wordSet('ali bas eva jan jos kim leo mia rob ron sam tim tom'),
  },
  pl: {
    style:
      /(?<!\p{L})(?:sie|juz|tez|zeby|moze|bede|beda|jesli|wiec|prosze|mowi|mowil|dzieki|czesc|siema|spoko|sorki|kurde)(?!\p{L})|(?:^|\n|[.!?:] |\p{So}\s?)(?:powiedz|no|ok|hej|daj|jutro|dobra|cześć|dzięki)(?!\p{L})/gu,
    titles: wordSet('pan pani pana panem panią'),
    wordsToo: wordSet(`
      agat agaty agatu adze arka arke arko arce asie basie dance elka elke elki elko franka frankiem frankowi franku genie hanie kasie kaska
      kaski kasku kasko king kingi mari marna marne marnego marnej marnemu marni marnie marny marnych marnym marnymi marzen
      marzenia marzeniach marzeniami marzenie marzeniem marzeniom marzeniu
    `),
    short: wordSet(''),
    declined:
      `Justyna Kinga Agata Paweł Marcin Kamil Karolina Paulina Dorota Beata Renata Monika Iwona Teresa Łukasz Mateusz
      Dawid Rafał Patryk Hubert Bożena Grażyna Halina Irena Sylwia Marzena Edyta Ilona Aneta Martyna Ewelina Patrycja Dominika
      Wiktoria Milena Jolanta`.split(/\s+/),
  },
};

/** A test for the first names of a language that are no words in small letters. */
function smallNameTest(strategy: EchoStrategy, careless: Careless): (word: string) => boolean {
  const { language, alsoNames } = strategy;
  if (careless.declined) {
    // Names go in folded and words are folded before the lookup, so both sides must use the same
    // fold. For the same reason wordsToo is compared with the folded word.
    const { fold } = nameWordsOf(strategy);
    const withShortForms = shortNamesOf(language);
    const forms = new NameForms<true>(strategy);
    // In each row of short names the first entry is the full name, which joins the declined ones.
    // The others are short forms and are matched just as they are listed.
    for (const name of [...careless.declined, ...withShortForms.map(([first]) => first!)]) forms.add(fold(name), true);
    const shortForms = new Set(withShortForms.flatMap(([, ...others]) => others.map(fold)));
    return (word) => {
      const folded = fold(word);
      return folded.length > 3 && !careless.wordsToo.has(folded) && (shortForms.has(folded) || forms.has(folded));
    };
  }
  const small = Array.from(firstNamesIn(language), (name) => name.toLowerCase());
  if (language === 'en') small.push(...small.filter((name) => name.length > 4).map((name) => `${name}s`)); // "tracys sofa", but not "class"
  // Names of up to three letters must be listed in short, and words of the language are dropped.
  // The English forms with an added s pass through the same filter.
  const names = new Set(
    small.filter(
      (name) => (name.length > 3 || careless.short.has(name)) && !careless.wordsToo.has(name) && !alsoNames.has(name),
    ),
  );
  return (word) => names.has(word);
}

/**
 * Filled on first use and keyed by language alone, so the strategy that comes first for a language
 * decides its test. This presumes that strategies with the same language have the same alsoNames.
 */
const tests = new Map<string, (word: string) => boolean>();

/** How far from careless words a name in small letters may stand: a chat may be filed with a court's papers. */
const neighbourhood = 600;

/** Finds names in small letters, "becca told simon", where a text is written without care. */
export function* findSmallNames(words: TextWords, strategy: EchoStrategy): Generator<Range> {
  const { language, alsoNames } = strategy;
  const careless = carelessIn[language];
  const places = careless ? Array.from(words.text.matchAll(careless.style), ({ index }) => index) : [];
  // One match may be chance or a quotation, so at least two are needed.
  if (!careless || places.length < 2) return;
  const isFirstName = tests.get(language) ?? smallNameTest(strategy, careless);
  tests.set(language, isFirstName);
  const families = new Set(Array.from(surnamesIn(language), (name) => name.toLowerCase()));
  // In English a title is enough to make a surname of the next word. Elsewhere the word must be a
  // listed surname or one of alsoNames, since the titles there also stand before ordinary words.
  const isFamily = (name: string) => language === 'en' || families.has(name) || alsoNames.has(name);
  const isBehindTitle = (at: number) => careless.titles.has(words.tokens[at - 1]?.word.text ?? '');
  let next = 0;
  for (let at = 0; at < words.tokens.length; at++) {
    const token = words.tokens[at]!;
    // Drops places more than 600 characters back. A place at 100 still serves a token at 700 but
    // not one at 701. Behind the last place the comparison with undefined is false, which ends the
    // loop, and the next line returns because no later token can be near one either.
    while (places[next]! < token.start - neighbourhood) next++;
    if (next === places.length) return;
    // The places ascend, so if this one is too far ahead, the later ones are too. The pointer
    // stays, as a later token may come near it.
    if (places[next]! >= token.start + neighbourhood) continue;
    const { text, startsSmall } = token.word;
    // A capital is no hindrance behind a title, but the word needs four letters there: "lee" in
    // "mr lee" can pass only as a first name.
    const isName = (startsSmall && isFirstName(text)) || (text.length > 3 && isBehindTitle(at) && isFamily(text));
    if (isName && words.isProse(token)) yield token;
  }
}
