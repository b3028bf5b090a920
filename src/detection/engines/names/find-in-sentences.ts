import type { EchoStrategy } from '../../profiles/echo-strategy';
import type { Range } from '../../ranges';
import { NameForms } from '../../vocabulary/name-forms';
import { nameWordsOf } from '../../vocabulary/name-words';
import { products } from '../../vocabulary/products';
import type { TextWords } from '../../vocabulary/text-words';
import { wordSet } from '../../word-set';

/** How many signs away another name stands at most: people are written about together. */
const neighbourhood = 400;
const mostWords = 3;
/** How many names may rest on one that is known. */
const mostForOne = 3;

/**
 * Small words behind which a capital begins a place or a thing rather than a person, in languages that give one to names
 * alone or to little else. A noun stands for all its forms.
 */
const beforeThings: Readonly<Record<string, ReadonlySet<string>>> = {
  en: wordSet(`
    a an the this that these those my your his her its s our their each every any no such another which what at by from in into near
    of on onto off to towards via around across through under over up down between as like than or called is are was were use
    version type
  `),
  pl: wordSet('w we z ze do na nad pod przy koło obok za ul ulica miasto firma szpital choroba objaw lek marka'),
  cs: wordSet('v ve z ze do na nad pod za ul ulice město firma nemocnice nemoc příznak lék značka vozidlo'),
  sk: wordSet('v vo z zo do na nad pod za ul ulica mesto firma nemocnica choroba príznak liek značka vozidlo'),
  ru: wordSet('в во из на под до над по с ул улица город фирма больница болезнь симптом препарат марка'),
  uk: wordSet('у в на з із зі до під над біля по вул вулиця місто фірма лікарня хвороба симптом препарат марка'),
  es: wordSet('en de del a al desde hacia hasta por para sobre entre el la los las lo un una su sus o'),
  pt: wordSet(
    'em de do da dos das no na nos nas ao à aos às até para por pelo pela sobre entre o a os as um uma seu sua ou',
  ),
  fr: wordSet('à au aux en dans sur sous vers depuis entre chez de des du d l le la les un une ce cette son sa ses ou'),
  it: wordSet(`
    a ad ai al all alla alle allo in nel nella nei nelle negli nell di del dello della dei degli delle dell d dal dalla dai dalle
    dall su sul sulla sui sulle sugli sull il lo la i gli le l un uno una o
  `),
};

/** How medicines are called. */
const medicine =
  /(?:olol|pril|sartan|statin|azol|[cm][iy]l?lin|mycin|oxacin|azepam|idon|profen|fenac|c[ao]in|st[ei]sin|p[oa]fol|adol|amid|parin|oxetin|ralin|formin|gliptin|flozin|tropin|trexat|nalin|kort|solon|cilin|floks|micin)e?$/u;

/** "Twoja Irka", below a letter */
const yours = /^(?:your|twój|twoja|tvůj|tvoje|tvoj|tvoja|твой|твоя|твій|tuo|tua|tu|ton|ta|teu)$/iu;

/** "Oslo 3", "Linux-based", "Twitter.com" */
const goesOnAsThing = /^(?:\+|[^\s\p{L}]?\d| \d|[.@/-]\p{L}|:| \p{Lu})/u;

interface Things {
  /** Whether a place or a thing follows a small word. */
  readonly follow: (word: string) => boolean;
  /** Whether a capitalised word is one of them, in any of its forms. */
  readonly include: (word: string) => boolean;
}

const known = new Map<EchoStrategy, Things>();

function thingsOf(strategy: EchoStrategy): Things | undefined {
  const leads = beforeThings[strategy.language];
  const things = known.get(strategy);
  if (things || !leads) return things;
  const { fold } = nameWordsOf(strategy);
  const formsOf = (words: Iterable<string>) => {
    const forms = new NameForms<true>(strategy);
    for (const word of words) forms.add(fold(word), true);
    return (word: string) => forms.has(fold(word));
  };
  const isNoun = formsOf([...leads].filter((word) => word.length > 3));
  const isThing = formsOf([...products, ...strategy.neverNames]);
  const made: Things = {
    follow: (word) => leads.has(word) || (word.length > 3 && isNoun(word)),
    include: (word) => isThing(word.split('-')[0]!) || medicine.test(word), // "Krakowa-Śródmieścia"
  };
  known.set(strategy, made);
  return made;
}

/**
 * Finds names that nothing but their capital tells: "sousedka viděla Vodehnala". Where one person is named, others are.
 * `people` are the places of names that are known.
 */
export function* findInSentences(
  words: TextWords,
  strategy: EchoStrategy,
  people: readonly number[],
): Generator<Range> {
  const things = thingsOf(strategy);
  if (!things || people.length === 0) return;
  const { text, tokens } = words;
  const isNameLike = (at: number) => {
    const token = tokens[at];
    return (
      words.mayStandInRun(token) && token.word.cap && token.word.text.length > 2 && !things.include(token.word.text)
    );
  };

  /** Whether a sentence leads to the words from `first` to `last`: "viděla Vodehnala", "Sestra Vodehnalová řekla" */
  const isLedTo = (first: number, last: number): boolean => {
    const [before, next] = [tokens[first - 1], tokens[last + 1]];
    const goesOn = !!next?.word.startsSmall && words.areSpaced(tokens[last], next);
    if (first === last && goesOn && words.startsSentence(first)) {
      const { looksLikeSurname, isFirstName } = tokens[first]!.word;
      return (looksLikeSurname || isFirstName) && !!strategy.peopleDo?.test(next.word.text);
    }
    if (!before || things.follow(before.word.text.toLowerCase())) return false;
    const gap = text.slice(before.end, tokens[first]!.start);
    if (/^ \d{1,3}: $/.test(gap)) return true; // "lůžko 4: Vodehnal"
    if (yours.test(before.word.text)) return /^\s*(?:\n|$)/.test(text.slice(tokens[last]!.end, tokens[last]!.end + 9));
    return /^,? $/.test(gap) && (before.word.startsSmall || (goesOn && words.startsSentence(first - 1)));
  };

  const places = [...people].sort((a, b) => a - b);
  const found: Range[] = [];
  let near = 0;
  for (let first = 0; first < tokens.length; first++) {
    if (!isNameLike(first)) continue;
    let last = first;
    while (isNameLike(last + 1) && words.areSpaced(tokens[last], tokens[last + 1])) last++;
    // What begins a sentence is often an ordinary word: "Sestra Vodehnalová".
    if (last > first && words.startsSentence(first)) first++;
    const [{ start }, { end }] = [tokens[first]!, tokens[last]!];
    while (places[near]! < start - neighbourhood) near++;
    const isPerson =
      last - first < mostWords &&
      places[near]! < end + neighbourhood &&
      isLedTo(first, last) &&
      !goesOnAsThing.test(text.slice(end, end + 3)) &&
      !words.isBeforeCompanyForm(end);
    if (isPerson) found.push({ start, end });
    first = last;
  }
  // Where hardly anybody is known, the capitals belong to what a contract defines: "the Order", "the Form".
  if (found.length <= mostForOne * places.length) yield* found;
}
