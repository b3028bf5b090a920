import type { EchoStrategy } from './echo-strategy';

/** What the file of a language says that writes names without blanks and does not inflect them. */
interface SpacelessProfile {
  readonly language: string;
  /** Ordinary words and beginnings of such that look like a short name. They are never looked for. */
  readonly neverNames: ReadonlySet<string>;
  /** The family name at the beginning of an unspaced name, when it can be told and is long enough to stand alone. */
  readonly familyName: RegExp;
}

export function createSpacelessStrategy({ language, neverNames, familyName }: SpacelessProfile): EchoStrategy {
  return {
    language,
    diacriticInsensitive: false,
    normChar: (character) => character,
    maxExtension: 0,
    suffixes: new Set(),
    strictSuffixes: false,
    minStemLength: 2,
    neverNames,
    alsoNames: new Set(),
    stoplist: neverNames,
    deriveStem: (word) => (/^\p{L}[\p{L}\p{M}ー々]*$/u.test(word) ? word.toLowerCase() : null),
    nameStems: (word) => [word],
    splitComponents: (text) => {
      const parts = text.split(/[\s・·]+/).filter(Boolean);
      return parts.length > 1 ? [parts.join(''), ...parts] : parts;
    },
    derivePersonPrefixStems: (word) => familyName.exec(word)?.slice(0, 1) ?? [],
    cjkScan: true,
  };
}
