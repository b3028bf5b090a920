import { and } from '../vocabulary/and';
import { RelatedForms } from '../vocabulary/name-forms';
import type { NameWords, ReadName } from '../vocabulary/name-words';
import { type Gender, genderOfFirstName } from '../vocabulary/possible-first-names';
import type { MergedSpan } from './merge-spans';
import type { NameText } from './name-text';

/** A name as it stands in the text, with what its title says: "Mr Reed" and "Mrs Reed" are two people. */
interface Mention extends ReadName {
  readonly text: string;
  readonly gender: Gender | undefined;
  readonly initials: readonly string[];
}

/** One person, or one family name that several people share. */
interface Person extends Pick<Mention, 'words' | 'family' | 'initials'> {
  gender: Gender | undefined;
  readonly spellings: Set<string>;
}

/** What joins two who share a family name: "Peter and Anna Reed" */
const joint = new RegExp(`^\\s(?:&|${and})\\s$`, 'u');

/** What stands before a name that somebody had earlier: "née Reed". The Reed who is named elsewhere is a relative. */
const bornAs =
  /(?<!\p{L})(?:née?|geb\.|geborene[nr]?|z domu|roz\.|rozen[áé]|rodená|nata|nacida|nascida|урожд\p{L}{0,6}\.?) $/u;

/** "I was born Anna Reed": no other Anna. */
const formerly = /(?<!\p{L})(?:born|née?|formerly|geboren als|vormals|früher|dawniej|anciennement) $/u;

function readMention(text: string, wholeName: string, title: Gender | undefined, source: NameText): Mention {
  const reader = source.words;
  const read = source.readName(wholeName);
  const isWhole = read.words.length > 1;
  const first = isWhole && wholeName.match(/[\p{L}\p{M}]+/gu)?.find((word) => !read.family.has(reader.fold(word)));
  return {
    ...read,
    text,
    gender: title ?? (first ? genderOfFirstName(first) : undefined),
    initials: (text.match(/(?<![\p{L}'’-])\p{Lu}(?![\p{L}\p{M}'’])/gu) ?? []).map(reader.fold),
  };
}

const isEarlierName = ({ label, text, start }: MergedSpan, source: NameText): boolean =>
  label === 'private_person' &&
  (text.includes(' ') ? formerly : bornAs).test(source.text.slice(Math.max(0, start - 16), start));

/** The mention that each find of a person is. Equal ones are the same object. */
function readMentions(spans: readonly MergedSpan[], source: NameText): Map<MergedSpan, Mention> {
  const reader = source.words;
  /** "Peter Reed" for the Peter of "Peter and Anna Reed". */
  const wholeName = ({ text, end }: MergedSpan, next: MergedSpan | undefined): string => {
    if (next?.label !== 'private_person' || !joint.test(source.text.slice(end, next.start))) return text;
    const { words, family } = source.readName(next.text);
    const isCouple = words.length > 1 && !/\s/.test(text) && reader.isFirstName(text);
    return isCouple ? `${text} ${[...family].join(' ')}` : text;
  };
  const known = new Map<string, Mention>();
  const mentions = new Map<MergedSpan, Mention>();
  for (const [i, span] of spans.entries()) {
    if (span.label !== 'private_person' || span.mergeTail || isEarlierName(span, source)) continue;
    const title = source.genderAt(span.start);
    const name = wholeName(span, spans[i + 1]);
    const key = `${name}|${title}`;
    const mention = known.get(key) ?? readMention(span.text, name, title, source);
    known.set(key, mention);
    if (mention.words.length > 0) mentions.set(span, mention);
  }
  return mentions;
}

/** "P. J. Reed" is Peter James Reed, and also the Peter Reed whose second name nobody tells. */
function hasInitials({ words, family, initials }: Person, [first = '', ...others]: readonly string[]): boolean {
  const has = (letter: string) => [...initials, ...words].some((word) => word.startsWith(letter));
  const given = [...initials, ...words.filter((word) => !family.has(word))];
  return has(first) && (others.every(has) || (given.length === 1 && given[0]!.startsWith(first)));
}

/** Finds people by the words of their names. */
class People {
  readonly #reader: NameWords;
  readonly #forms: RelatedForms<Person>;
  readonly #byShortForm = new Map<string, Set<Person>>();

  constructor(reader: NameWords) {
    this.#reader = reader;
    this.#forms = new RelatedForms(reader.strategy);
  }

  add(person: Person, shortForms: readonly string[]): void {
    for (const word of person.words) this.#forms.add(word, person);
    for (const word of shortForms) {
      const known = this.#byShortForm.get(word);
      this.#byShortForm.set(word, (known ?? new Set()).add(person));
    }
  }

  #calledSo(word: string): ReadonlySet<Person> {
    const short = this.#byShortForm.get(word);
    return short ? new Set([...this.#forms.get(word), ...short]) : this.#forms.get(word);
  }

  /** Everybody whose name holds all words of the mention, and who may be meant. */
  mayBe(mention: Mention): Person[] {
    const [fewest, ...others] = mention.words.map((word) => this.#calledSo(word)).sort((a, b) => a.size - b.size);
    return [...fewest!].filter((person) => others.every((called) => called.has(person)) && this.#fits(mention, person));
  }

  #fits({ words, family, initials, gender }: Mention, person: Person): boolean {
    const isSameGender = !gender || !person.gender || person.gender === gender;
    const isPartOfName = words.length === 1 || initials.length > 0; // "Reed", "N. Reed-Hale"
    if (isPartOfName && !(isSameGender && hasInitials(person, initials))) return false;
    return ![...family].some((word) => [...person.family].some((held) => this.#reader.differInGender(word, held)));
  }
}

/**
 * The spelling that stands for all others: with first and family name, not in capitals or list order, whole, with the
 * full first name, and in the first case, the shortest.
 */
function mainSpelling({ words, spellings }: Person, source: NameText): string {
  const rank = (text: string) => {
    const read = source.readName(text);
    return (
      Number(read.words.length < words.length) * (read.words.length > 1 ? 1000 : 4000) +
      Number(text.includes(',') || !/\p{Lu}.*\p{Ll}/su.test(text)) * 2000 -
      Number(source.words.isFirstName(/^[\p{L}\p{M}]+/u.exec(text)?.[0] ?? '')) * 1000 -
      Number(read.shortForms.length > 0) * 500 +
      text.length
    );
  };
  return [...spellings].reduce((best, text) => (rank(text) < rank(best) ? text : best));
}

/**
 * Gives all forms of a person's name one owner: `propagatedFrom` holds the name as it reads in a find that has none
 * itself. A family name goes with the only person who has it, and "Mrs Reed" with the only one who is no man.
 */
export function unitePersons(spans: readonly MergedSpan[], source: NameText): MergedSpan[] {
  const mentions = readMentions(spans, source);
  const people = new People(source.words);
  const owners = new Map<Mention, Person>();
  const longestFirst = [...new Set(mentions.values())].sort(
    (a, b) =>
      b.words.length - a.words.length ||
      b.initials.length - a.initials.length ||
      Number(b.shortForms.length > 0) - Number(a.shortForms.length > 0),
  );
  for (const mention of longestFirst) {
    const { text, words, family, initials, gender, shortForms } = mention;
    const isAlike = (other: Person) => other.words.length === words.length && other.initials.join() === initials.join();
    const candidates = people.mayBe(mention);
    let person = candidates.length === 1 ? candidates[0] : candidates.find(isAlike);
    if (!person) {
      person = { words, family, initials, gender, spellings: new Set() };
      people.add(person, shortForms);
    }
    person.gender ??= gender;
    person.spellings.add(text);
    owners.set(mention, person);
  }
  const mainSpellings = new Map(
    Array.from(new Set(owners.values()), (person) => [person, mainSpelling(person, source)]),
  );
  return spans.map((span) => {
    const mention = mentions.get(span);
    if (!mention && !isEarlierName(span, source)) return span;
    const { propagatedFrom: _, ...own } = span;
    const text = mention && mainSpellings.get(owners.get(mention)!);
    return !text || text === span.text ? own : { ...own, propagatedFrom: text };
  });
}
