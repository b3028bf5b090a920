import { type Gender, genderOfFirstName } from '../vocabulary/possible-first-names';
import type { MergedSpan } from './merge-spans';
import { RelatedForms } from './name-forms';
import type { NameText } from './name-text';
import type { NameWords } from './name-words';

/** One person, or one family name that several people share. */
interface Person {
  readonly words: readonly string[];
  readonly family: ReadonlySet<string>;
  readonly initials: readonly string[];
  readonly spellings: Set<string>;
  gender: Gender | undefined;
}

/**
 * The spelling that stands for all others: whole, not in capitals or list order, with the full first name, and in the
 * first case, the shortest.
 */
function mainSpelling({ words, spellings }: Person, reader: NameWords): string {
  const rank = (text: string) => {
    const read = reader.readName(text);
    return (
      Number(read.words.length < words.length) * 4000 +
      Number(text.includes(',') || !/\p{Lu}.*\p{Ll}/su.test(text)) * 2000 -
      Number(reader.isFirstName(/^[\p{L}\p{M}]+/u.exec(text)?.[0] ?? '')) * 1000 -
      Number(read.shortForms.length > 0) * 500 +
      text.length
    );
  };
  return [...spellings].reduce((best, text) => (rank(text) < rank(best) ? text : best));
}

/** What joins two who share a family name: "Peter and Anna Reed" */
const and = /^\s(?:&|and|und|et|y|e|i|a|en|og|och|и|і|та)\s$/u;

/** Whether the first name in a whole name is a man's or a woman's. */
const genderOfName = (text: string, reader: NameWords): Gender | undefined => {
  const { words, family } = reader.readName(text);
  const first = words.length > 1 && text.match(/[\p{L}\p{M}]+/gu)?.find((word) => !family.has(reader.fold(word)));
  return first ? genderOfFirstName(first) : undefined;
};

/**
 * Gives all forms of a person's name one owner: `propagatedFrom` holds the name as it reads in a find that has none
 * itself. A family name goes with the only person who has it, and "Mrs Reed" with the only one who is no man.
 */
export function unitePersons(spans: readonly MergedSpan[], source: NameText): MergedSpan[] {
  const reader = source.words;
  const persons: Person[] = [];
  const forms = new RelatedForms<Person>(reader.strategy);
  const byShortForm = new Map<string, Set<Person>>();
  const calledSo = (word: string): ReadonlySet<Person> => {
    const short = byShortForm.get(word);
    return short ? new Set([...forms.get(word), ...short]) : forms.get(word);
  };

  /** Everybody whose name holds all the words. */
  const holdersOf = (words: readonly string[]): Person[] =>
    words
      .map(calledSo)
      .sort((a, b) => a.size - b.size)
      .reduce<Person[] | undefined>(
        (left, holders) => (left ?? [...holders]).filter((person) => holders.has(person)),
        undefined,
      ) ?? [];

  /** "Peter Reed" for the Peter of "Peter and Anna Reed". */
  const wholeName = ({ text, end }: MergedSpan, next: MergedSpan | undefined): string => {
    if (next?.label !== 'private_person' || !and.test(source.text.slice(end, next.start))) return text;
    const { words, family } = reader.readName(next.text);
    const isCouple = words.length > 1 && !/\s/.test(text) && reader.isFirstName(text);
    return isCouple ? `${text} ${[...family].join(' ')}` : text;
  };

  const names = new Map<
    string,
    { readonly text: string; readonly name: string; readonly gender: Gender | undefined }
  >();
  const keys = new Map<MergedSpan, string>();
  for (const [i, span] of spans.entries()) {
    if (span.label !== 'private_person' || span.mergeTail) continue;
    const title = source.genderAt(span.start);
    const name = wholeName(span, spans[i + 1]);
    const key = `${name}|${title}`;
    keys.set(span, key);
    if (!names.has(key)) names.set(key, { text: span.text, name, gender: title ?? genderOfName(name, reader) });
  }
  const read = Array.from(names, ([key, { text, name, gender }]) => ({
    key,
    text,
    gender,
    ...reader.readName(name),
    initials: Array.from(text.matchAll(/(?<!\p{L})\p{Lu}(?=\.|$)/gu), ([letter]) => reader.fold(letter)),
  })).filter(({ words }) => words.length > 0);
  const owners = new Map<string, Person>();
  for (const { key, text, gender, words, family, initials, shortForms } of read.sort(
    (a, b) =>
      b.words.length - a.words.length ||
      b.initials.length - a.initials.length ||
      Number(b.shortForms.length > 0) - Number(a.shortForms.length > 0),
  )) {
    const holders = holdersOf(words).filter(
      (holder) =>
        (words.length > 1 ||
          (initials.every((letter) => [...holder.initials, ...holder.words].some((word) => word.startsWith(letter))) &&
            (!gender || !holder.gender || holder.gender === gender))) &&
        ![...family].some((word) => [...holder.family].some((held) => reader.differInGender(word, held))),
    );
    const isAlike = (holder: Person) =>
      holder.words.length === words.length && holder.initials.join() === initials.join();
    let person = holders.length === 1 ? holders[0] : holders.find(isAlike);
    if (!person) {
      person = { words, family, initials, spellings: new Set(), gender };
      persons.push(person);
      for (const word of words) forms.add(word, person);
      for (const word of shortForms) byShortForm.set(word, (byShortForm.get(word) ?? new Set()).add(person));
    }
    person.gender ??= gender;
    person.spellings.add(text);
    owners.set(key, person);
  }
  const mainSpellings = new Map(persons.map((person) => [person, mainSpelling(person, reader)]));
  return spans.map((span) => {
    const owner = owners.get(keys.get(span) ?? '');
    if (!owner) return span;
    const { propagatedFrom: _, ...own } = span;
    const text = mainSpellings.get(owner)!;
    return text === span.text ? own : { ...own, propagatedFrom: text };
  });
}
