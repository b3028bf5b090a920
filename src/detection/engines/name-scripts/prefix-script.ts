import { wordSet } from '../../word-set';
import { enoughPoints, type NameScript, type ScoredName } from './name-script';
import type { Signs } from './signs';

/** What the file of a language says that writes words such as "and" and "to" together with the next one. */
interface PrefixScript extends Pick<NameScript, 'before' | 'behind'> {
  /** The letters that a word is written with, for a class of signs. */
  readonly letters: string;
  /** All that may be written together with the beginning of a name. */
  readonly prefixes: string;
  /** Those of them that names of the lists are looked for behind. "ברז" is no Raz. */
  readonly commonPrefixes: string;
  /** The form of words that are no name, unless a list has them. */
  readonly ordinaryForm: RegExp;
  /** What a name takes on at its end. */
  readonly endings?: string;
  /** Words that belong to the next one: "بن", "אבו". */
  readonly particles: string;
  /** Words that belong to the one before: "الله". */
  readonly tails?: string;
  /** Words that follow a title and are no name. */
  readonly nobody: string;
  /** What is a surname behind a given name: "أحمد الخطيب". */
  readonly formBehindGiven?: RegExp;
  /** Surnames by their form. */
  readonly familyForm?: RegExp;
  readonly lists: {
    readonly givenNames: ReadonlySet<string>;
    readonly alsoGivenNames: ReadonlySet<string>;
    readonly familyNames: ReadonlySet<string>;
    readonly alsoFamilyNames: ReadonlySet<string>;
  };
}

interface Word {
  readonly end: number;
  readonly text: string;
}

const mostWords = 5;

export function createPrefixScript(profile: PrefixScript): NameScript {
  const { letters, lists, familyForm, ordinaryForm, before, behind } = profile;
  const prefixes = wordSet(profile.prefixes);
  const commonPrefixes = wordSet(profile.commonPrefixes);
  const endings = wordSet(profile.endings ?? '');
  const particles = wordSet(profile.particles);
  const tails = wordSet(profile.tails ?? '');
  const nobody = wordSet(profile.nobody);
  const letter = new RegExp(`[${letters}]`);
  const run = new RegExp(`[${letters}]{1,30}`, 'y');
  const runBefore = new RegExp(`[${letters}]{0,4}$`);
  const isSign = (signs: Signs, text: string) => signs.at(text, 0)?.end === text.length;

  const wordAt = (text: string, start: number): Word | undefined => {
    run.lastIndex = start;
    const word = run.exec(text)?.[0];
    return word ? { text: word, end: start + word.length } : undefined;
  };
  /** The letters right before a place. */
  const joinedBefore = (text: string, at: number): string =>
    letter.test(text[at - 1] ?? '') ? runBefore.exec(text.slice(Math.max(0, at - 4), at))![0] : '';
  const beginsWord = (text: string, at: number): boolean => {
    const joined = joinedBefore(text, at);
    return !joined || prefixes.has(joined);
  };
  const endsWord = (text: string, at: number) => !letter.test(text[at] ?? '');

  const isGiven = (word: string) => lists.givenNames.has(word) || lists.alsoGivenNames.has(word);
  const isFamily = (word: string) =>
    lists.familyNames.has(word) || lists.alsoFamilyNames.has(word) || (familyForm?.test(word) ?? false);

  function pointsOf(word: string): number {
    if (lists.givenNames.has(word)) return 6;
    if (lists.familyNames.has(word)) return 4;
    return isGiven(word) ? 3 : isFamily(word) ? 1 : 0.5;
  }
  /** "بن يوسف", "עבד אללה" */
  const unitPoints = (unit: string): number => {
    const points = Math.max(...unit.split(' ').map(pointsOf));
    return points > 0.5 ? Math.max(5, points) : 1;
  };
  const isKnown = (word: string) => isGiven(word) || isFamily(word);

  /** "דוד" is a name and an uncle. */
  const mayBeName = (word: string) =>
    isKnown(word) ? !nobody.has(word) : word.length > 2 && !ordinaryForm.test(word) && !isWordOfList(word);
  const isWordOfList = (word: string) => nobody.has(word) || isSign(before, word) || isSign(behind, word);

  /** The words from here on, each with the particles before it. */
  function* wordsFrom(text: string, start: number): Generator<Word> {
    let from = start;
    for (let count = 0; count < mostWords; count++) {
      let word = wordAt(text, from);
      while (word && particles.has(word.text) && text[word.end] === ' ') {
        const next = wordAt(text, word.end + 1);
        if (!next) return;
        word = { text: `${word.text} ${next.text}`, end: next.end };
      }
      if (!word) return;
      const tail = text[word.end] === ' ' ? wordAt(text, word.end + 1) : undefined;
      if (tail && tails.has(tail.text)) word = { text: `${word.text} ${tail.text}`, end: tail.end };
      yield word;
      if (text[word.end] !== ' ') return;
      from = word.end + 1;
    }
  }

  function* namesAt(text: string, start: number): Generator<ScoredName> {
    if (!beginsWord(text, start)) return;
    let points = 0;
    let isUnknown = false;
    let previous = '';
    for (const { text: word, end } of wordsFrom(text, start)) {
      const hasParticle = word.includes(' ');
      const mayBeSurname = points >= enoughPoints && isGiven(previous) && !isWordOfList(word);
      const isSurname = mayBeSurname && !!profile.formBehindGiven?.test(word);
      previous = word;
      if (hasParticle ? word.split(' ').some((part) => nobody.has(part)) : !isSurname && !mayBeName(word)) return;
      const isFirst = points === 0;
      if (isFirst) {
        points = hasParticle ? unitPoints(word) : pointsOf(word);
        isUnknown = points < 1;
      } else if (hasParticle || isSurname || isKnown(word)) points += 3;
      else {
        // "אורי שקד,": behind a first name, a single word more is the surname.
        if (!isUnknown && !/^[ \p{L}]/u.test(text.slice(end, end + 1))) yield { start, end, points: points + 1 };
        return;
      }
      yield { start, end, points, isUnknown };
    }
  }

  const known = new Set([...lists.givenNames, ...lists.alsoGivenNames, ...lists.familyNames, ...particles]);
  /** "كريم" is no name behind "ك". */
  const isWhole = (word: string) => known.has(word) || nobody.has(word);
  return {
    namesAt,
    mayBegin: (text, at) => {
      if (!letter.test(text[at]!)) return false;
      const joined = joinedBefore(text, at);
      if (joined && !commonPrefixes.has(joined)) return false;
      const word = wordAt(text, at)!.text;
      return known.has(word) && (!joined || (word.length > 2 && !isWhole(joined + word)));
    },
    longest: 12,
    before,
    behind,
    beginsWord,
    endsWord,
    isWord: (text, { start, end }) => {
      const word = wordAt(text, end)?.text;
      const joined = joinedBefore(text, start);
      if (joined && (!prefixes.has(joined) || isWhole(joined + text.slice(start, end)))) return false;
      return !word || endings.has(word);
    },
    endOfForm: (text, end) => wordAt(text, end)?.end ?? end,
    *partsOf(name) {
      yield name;
      for (const { text } of wordsFrom(name, 0))
        if (text !== name && text.length > 2 && mayBeName(text) && (isKnown(text) || !ordinaryForm.test(text)))
          yield text;
    },
  };
}
