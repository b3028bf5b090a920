import { Endings } from '../endings';
import type { EchoStrategy } from './echo-strategy';
import { foldEchoText } from './fold-echo-text';

/** What a language's file says. Write words as they are spelt: they are folded here. */
interface EchoProfile {
  readonly language: string;
  /** What a name can take on at its end. */
  readonly endings: ReadonlySet<string>;
  /** Endings that stay on a name when its stem is taken, because many names end with them: "Krak-ów", "Иван-ов". */
  readonly ownEndings?: ReadonlySet<string>;
  /** True where names hardly change: then only an ending of the list may follow, and stems are whole words. */
  readonly strict: boolean;
  readonly minStemLength: number;
  /** Ordinary words, and words of addresses, that look like a name or begin like one. Nobody is called so. */
  readonly neverNames: ReadonlySet<string>;
  /** Ordinary words that people are called by too: "Long", "Wilk". */
  readonly alsoNames: ReadonlySet<string>;
  /** Stems with which too many ordinary words begin. Their names are looked for as they stand: "Marta", not "mart". */
  readonly commonBeginnings?: ReadonlySet<string>;
  /** Letters with marks that are letters of their own. */
  readonly ownLetters?: string;
  /** Letters that no longer have a mark to lose, and what they are read as. */
  readonly readAs?: Readonly<Record<string, string>>;
  /** A vowel that disappears when an ending follows: "Marek", "Marka". */
  readonly fleetingVowel?: RegExp;
  /** What the end of a stem becomes before some endings, once its vowel is gone: "Monika", "Monice"; "Stępień", "Stępnia". */
  readonly softened?: Readonly<Record<string, string>>;
  /**
   * Words that may begin a sentence right before a name. Where a language has them, any other word there is taken for a
   * first name. Leave them out where verbs begin sentences.
   */
  readonly openers?: ReadonlySet<string>;
  /** What people do and things hardly do. A star stands for any ending. */
  readonly peopleDo?: ReadonlySet<string>;
  readonly genders?: EchoStrategy['genders'];
  readonly particles?: ReadonlySet<string>;
  /** What tells a noun from a name where both have a capital: "der Richter". */
  readonly articles?: ReadonlySet<string>;
  readonly deriveSuffixVariants?: EchoStrategy['deriveSuffixVariants'];
}

const plainLetters: Readonly<Record<string, string>> = { ł: 'l', đ: 'd', ø: 'o', ı: 'i' };

function createNormChar({ ownLetters = '', readAs = {} }: EchoProfile): EchoStrategy['normChar'] {
  const letters: Readonly<Record<string, string>> = { ...plainLetters, ...readAs };
  return (character) => {
    const small = character.toLowerCase();
    if (ownLetters.includes(small)) return character;
    const plain = letters[small] ?? small.normalize('NFD').replace(/\p{M}/gu, '');
    return plain.length === character.length ? plain : character;
  };
}

const outerSigns = /^[^\p{L}]+|[^\p{L}\p{M}]+$/gu;
const isWord = /^[\p{L}\p{M}'’-]+$/u;

export function createEchoStrategy(profile: EchoProfile): EchoStrategy {
  const { language, strict, minStemLength, fleetingVowel } = profile;
  const folding = { language, diacriticInsensitive: true, normChar: createNormChar(profile) };
  const fold = (text: string) => foldEchoText(text, folding);
  const foldAll = (words: Iterable<string> = []) => new Set(Array.from(words, fold));

  const suffixes = foldAll(profile.endings);
  const ownEndings = foldAll(profile.ownEndings);
  const removable = new Endings(strict ? [] : [...suffixes].filter((ending) => !ownEndings.has(ending)));

  const withoutEnding = (folded: string) => removable.stemsOf(folded, minStemLength)[0] ?? folded;
  const withStems = (words: ReadonlySet<string>) => [...words, ...Array.from(words, withoutEnding)];
  const alsoNames = new Set(withStems(foldAll(profile.alsoNames)));
  const neverNames = new Set(withStems(foldAll(profile.neverNames)).filter((word) => !alsoNames.has(word)));
  const commonBeginnings = foldAll(profile.commonBeginnings);
  const deeds = Array.from(profile.peopleDo ?? [], (word) => word.replace('*', '\\p{L}*')).join('|');
  const softened = Object.entries(profile.softened ?? {});

  return {
    ...folding,
    maxExtension: Math.max(0, ...Array.from(suffixes, (ending) => ending.length)),
    suffixes,
    strictSuffixes: strict,
    minStemLength,
    neverNames,
    alsoNames,
    stoplist: new Set([...neverNames, ...commonBeginnings]),
    deriveStem: (text) => {
      if (!isWord.test(text)) return null;
      const word = fold(text);
      const stem = withoutEnding(word);
      return commonBeginnings.has(stem) ? word : stem;
    },
    nameStems: (word) => {
      const stems = new Set([word]);
      for (const stem of removable.stemsOf(word, 2))
        if (stem.length > 2 || word.length - stem.length === 1) stems.add(stem);
      if (fleetingVowel) for (const stem of [...stems]) if (stem.length > 2) stems.add(stem.replace(fleetingVowel, ''));
      for (const stem of [...stems])
        for (const [end, soft] of softened) if (stem.endsWith(end)) stems.add(stem.slice(0, -end.length) + soft);
      return stems;
    },
    // A double name counts as a whole too, so that all of it is found again.
    splitComponents: (text) =>
      text
        .split(/\s+/)
        .map((word) => word.replace(outerSigns, ''))
        .flatMap((word) => (word.includes('-') ? [word, ...word.split('-')] : [word]))
        .filter(Boolean),
    ...(fleetingVowel && {
      derivePersonPrefixStems: (text: string) => {
        const word = fold(text);
        const stem = word.replace(fleetingVowel, '');
        return stem !== word && stem.length >= minStemLength ? [stem] : [];
      },
    }),
    ...(profile.particles && { particles: foldAll(profile.particles) }),
    ...(deeds && { peopleDo: new RegExp(`^(?:${deeds})$`, 'u') }),
    ...(profile.openers && { openers: foldAll(profile.openers) }),
    ...(profile.genders && { genders: profile.genders.map(([men, women]) => [foldAll(men), foldAll(women)] as const) }),
    ...(profile.articles && { articles: foldAll(profile.articles) }),
    ...(profile.deriveSuffixVariants && { deriveSuffixVariants: profile.deriveSuffixVariants }),
  };
}
