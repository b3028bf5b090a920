import { wordSet } from '../../word-set';

/** The words of a language that writes "and" and "to" together with the next one. */
export interface NameLists {
  /** Words that belong to the next one: "بن", "אבו". */
  readonly particles: string;
  /** Surnames by their form. */
  readonly familyForm?: RegExp;
  /** One spelling for all by which a word is written. */
  readonly normal?: (word: string) => string;
  /** `also` names are ordinary words as well. `beginnings` and `endings` are what ordinary words take on. */
  readonly lists: {
    readonly givenNames: ReadonlySet<string>;
    readonly alsoGivenNames: ReadonlySet<string>;
    readonly familyNames: ReadonlySet<string>;
    readonly alsoFamilyNames: ReadonlySet<string>;
    readonly ordinaryWords: ReadonlySet<string>;
    readonly beginnings: ReadonlySet<string>;
    readonly endings: ReadonlySet<string>;
  };
}

/** Tells names from ordinary words, and how much a word tells by itself. */
export function createNameWords(profile: NameLists) {
  const { familyForm } = profile;
  const normal = profile.normal ?? ((word) => word);
  const normalSet = (words: ReadonlySet<string>) => new Set([...words].map(normal));
  const lists = {
    givenNames: normalSet(profile.lists.givenNames),
    alsoGivenNames: normalSet(profile.lists.alsoGivenNames),
    familyNames: normalSet(profile.lists.familyNames),
    alsoFamilyNames: normalSet(profile.lists.alsoFamilyNames),
    ordinaryWords: normalSet(profile.lists.ordinaryWords),
  };
  const particles = normalSet(wordSet(profile.particles));

  const isGiven = (spelling: string, word = normal(spelling)) =>
    lists.givenNames.has(word) || lists.alsoGivenNames.has(word);
  const isFamily = (spelling: string, word = normal(spelling)) =>
    lists.familyNames.has(word) || lists.alsoFamilyNames.has(word) || (familyForm?.test(word) ?? false);

  const beginnings = ['', ...profile.lists.beginnings];
  const wordEndings = ['', ...profile.lists.endings];
  /** "בנתיבים", for which the list has "נתיב" */
  const isOrdinary = (spelling: string, word = normal(spelling)) =>
    beginnings.some(
      (beginning) =>
        word.startsWith(beginning) &&
        wordEndings.some(
          (ending) =>
            word.endsWith(ending) && lists.ordinaryWords.has(word.slice(beginning.length, word.length - ending.length)),
        ),
    );

  /** What a word with a hyphen tells: "אבו-רביע", "ז'אן-פול". */
  function compoundPoints(word: string): number {
    const hyphen = word.indexOf('-');
    const first = word.slice(0, Math.max(0, hyphen));
    if (particles.has(first) && !isOrdinary(word.slice(hyphen + 1))) return 6;
    return lists.givenNames.has(first) ? 5 : 0;
  }

  /** A strange word may be a name from far away. An ordinary one needs a title before it. */
  function pointsOf(spelling: string): number {
    const word = normal(spelling);
    const compound = compoundPoints(word);
    if (compound) return compound;
    if (lists.givenNames.has(word)) return 6;
    if (lists.familyNames.has(word)) return 5;
    if (isGiven(word)) return 3;
    return isFamily(word) ? 1 : isOrdinary(word) ? -1 : 1.5;
  }
  /** "بن يوسف", "עבד אללה". "בן ארבע" is an age. */
  const unitPoints = (unit: string): number => {
    const points = Math.max(...unit.split(' ').map((word) => (particles.has(normal(word)) ? -1 : pointsOf(word))));
    return points >= 1 ? Math.max(5, points) : 1;
  };
  const isKnown = (word: string) => isGiven(word) || isFamily(word);

  return { normal, normalSet, particles, lists, isGiven, isKnown, isOrdinary, compoundPoints, pointsOf, unitPoints };
}
