import { wordSet } from '../../word-set';
import { enoughPoints, type NameScript, type ScoredName } from './name-script';
import { createNameWords, type NameLists } from './prefix-words';
import type { Signs } from './signs';

/** What the file of a language says that writes words such as "and" and "to" together with the next one. */
interface PrefixScript extends NameLists, Pick<NameScript, 'before' | 'behind'> {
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
  /** Words that belong to the one before: "الله". */
  readonly tails?: string;
  /** Words that follow a title and are no name. */
  readonly nobody: string;
  /** What is a surname behind a given name: "أحمد الخطيب". */
  readonly formBehindGiven?: RegExp;
  /** A noun with an article. What follows it without one is no adjective, but may be who is meant: "השף עידו". */
  readonly articles: string;
}

interface Word {
  readonly end: number;
  readonly text: string;
}

const mostWords = 5;

/** "my brother", "your brother" and so on, for a list of signs. */
export const withEndings = (words: string, endings: string): string =>
  [...wordSet(words)].flatMap((word) => [...wordSet(endings)].map((ending) => word + ending)).join(' ');

export function createPrefixScript(profile: PrefixScript): NameScript {
  const { letters, ordinaryForm, before, behind } = profile;
  const { normal, normalSet, particles, lists, isGiven, isKnown, isOrdinary, compoundPoints, pointsOf, unitPoints } =
    createNameWords(profile);
  const prefixes = wordSet(profile.prefixes);
  const commonPrefixes = wordSet(profile.commonPrefixes);
  const endings = wordSet(profile.endings ?? '');
  const tails = wordSet(profile.tails ?? '');
  const nobody = normalSet(wordSet(profile.nobody));
  const letter = new RegExp(`[${letters}]`);
  const run = new RegExp(`[${letters}]{1,30}`, 'y');
  const runBefore = new RegExp(`[${letters}]{0,4}$`);
  const isSign = (signs: Signs, text: string) => signs.at(text, 0)?.end === text.length;

  const wordAt = (text: string, start: number): Word | undefined => {
    run.lastIndex = start;
    const word = run.exec(text)?.[0].replace(/["״-]+$/, '');
    return word ? { text: word, end: start + word.length } : undefined;
  };
  /** The letters right before a place. */
  const joinedBefore = (text: string, at: number): string =>
    letter.test(text[at - 1] ?? '')
      ? runBefore.exec(text.slice(Math.max(0, at - 4), at))![0].replace(/^["״'׳-]+/, '')
      : '';
  const beginsWord = (text: string, at: number): boolean => {
    const joined = joinedBefore(text, at);
    return !joined || prefixes.has(joined);
  };
  const endsWord = (text: string, at: number) => !wordAt(text, at);

  /** "דוד" is a name and an uncle. */
  const mayBeName = (word: string) =>
    isKnown(word) ? !nobody.has(normal(word)) : word.length > 2 && !ordinaryForm.test(word) && !isWordOfList(word);
  const isWordOfList = (word: string) => nobody.has(normal(word)) || isSign(before, word) || isSign(behind, word);

  /** The words from here on, each with the particles before it. */
  function* wordsFrom(text: string, start: number): Generator<Word> {
    let from = start;
    for (let count = 0; count < mostWords; count++) {
      let word = wordAt(text, from);
      while (word && particles.has(normal(word.text)) && text[word.end] === ' ') {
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

  const nounBefore = new RegExp(
    `(?:^|[^${letters}])[${profile.prefixes.replaceAll(' ', '')}]?(?:${profile.articles})([${letters}]{2,20}) $`,
  );
  /** "השף" before "עידו". */
  const isBehindNoun = (text: string, start: number): boolean => {
    const noun = text[start - 1] === ' ' ? nounBefore.exec(text.slice(Math.max(0, start - 26), start))?.[1] : undefined;
    return noun !== undefined && (isOrdinary(noun) || isKnown(noun));
  };

  /** Names that are ordinary words as well stand between commas or behind a colon: "נציג: עידן,", or end a letter. */
  const isSetApart = (text: string, start: number, end: number): boolean =>
    (/[:,،/|(–-] ?$/.test(text.slice(Math.max(0, start - 2), start)) &&
      /^ ?[,،./|)–\n-]/.test(text.slice(end, end + 2))) ||
    (text[start - 1] === '\n' && text.length - end < 4 && !text.slice(end).trim());

  function* namesAt(text: string, start: number): Generator<ScoredName> {
    if (!beginsWord(text, start)) return;
    let points = 0;
    let isUnknown = false;
    let previous = '';
    let isFirst = true;
    for (const { text: word, end } of wordsFrom(text, start)) {
      const hasParticle = word.includes(' ');
      const isLast = !/^[ \p{L}]/u.test(text.slice(end, end + 1));
      const mayBeSurname = points >= enoughPoints && isGiven(previous) && !isWordOfList(word);
      const isSurname =
        mayBeSurname && !!profile.formBehindGiven?.test(word) && (isKnown(word) || !isOrdinary(word) || isLast);
      previous = word;
      if (
        hasParticle
          ? word
              .split(' ')
              .some((part) => isWordOfList(part) && !particles.has(normal(part)) && !lists.givenNames.has(normal(part)))
          : !isSurname && !mayBeName(word)
      )
        return;
      if (isFirst) {
        points = hasParticle ? unitPoints(word) : pointsOf(word);
        isUnknown = !hasParticle && !isKnown(word);
        if ((isUnknown ? points > 0 : isGiven(word)) && isBehindNoun(text, start)) points += 2;
        if (isGiven(word) && word.length > 2 && isSetApart(text, start, end)) points += 3;
      } else if (hasParticle || isSurname || isKnown(word)) points += 3;
      else {
        // "אורי ברנשטוק,": behind a first name, a single word more is the surname.
        if ((points >= 5 || !isOrdinary(word)) && isLast) yield { start, end, points: points + 1 };
        return;
      }
      isFirst = false;
      yield { start, end, points, isUnknown };
    }
  }

  const known = new Set([...lists.givenNames, ...lists.alsoGivenNames, ...lists.familyNames, ...particles]);
  /** "كريم" is no name behind "ك". */
  const isWhole = (word: string) => known.has(normal(word)) || nobody.has(normal(word));
  /** "לגבי" is no Gabi, but "וגבי" is one. */
  const isOtherWord = (word: string) => isWhole(word) || (!/^[וو]/.test(word) && lists.ordinaryWords.has(word));
  return {
    namesAt,
    mayBegin: (text, at) => {
      if (!letter.test(text[at]!)) return false;
      const joined = joinedBefore(text, at);
      if (joined && !commonPrefixes.has(joined)) return false;
      const word = wordAt(text, at)?.text ?? '';
      return (
        (known.has(normal(word)) || compoundPoints(word) > 0) &&
        (!joined || particles.has(normal(word)) || (word.length > 2 && isGiven(word) && !isOtherWord(joined + word)))
      );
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
    isAlsoWord: (name) => pointsOf(name) < 4 && (isKnown(name) || isOrdinary(name)),
    endOfForm: (text, end) => wordAt(text, end)?.end ?? end,
    *partsOf(name) {
      yield name;
      for (const { text } of wordsFrom(name, 0))
        if (text !== name && text.length > 2 && mayBeName(text) && (isKnown(text) || !ordinaryForm.test(text)))
          yield text;
    },
  };
}
