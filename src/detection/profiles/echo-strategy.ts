/** How one language changes the names that stand in a text. Words are compared folded: small letters, mostly without marks. */
export interface EchoStrategy {
  readonly language: string;
  /** Whether texts are folded with `normChar` before names are looked for. */
  readonly diacriticInsensitive: boolean;
  /** Folds one character. The result is as long as the character, and ASCII characters stay. */
  readonly normChar: (character: string) => string;
  /** The longest ending that a name can take, in letters. 0 for a language without endings. */
  readonly maxExtension: number;
  /** Folded endings. */
  readonly suffixes: ReadonlySet<string>;
  /** The endings that fit one folded word or stem, where that depends on its sounds. */
  readonly deriveSuffixVariants?: (word: string) => ReadonlySet<string>;
  /** Only a known ending may follow a name's stem. Otherwise any further letters may. */
  readonly strictSuffixes: boolean;
  readonly minStemLength: number;
  /** Folded words and stems that nobody is called by. */
  readonly neverNames: ReadonlySet<string>;
  /** Those, and words that are names too but would be taken for one too often. */
  readonly stoplist: ReadonlySet<string>;
  /** What a word's forms begin with, folded, or null for a word that is not to be looked for. */
  readonly deriveStem: (word: string) => string | null;
  /** The words of a name or an address. */
  readonly splitComponents: (text: string) => string[];
  /** Further stems of a word in a person's name. */
  readonly derivePersonPrefixStems?: (word: string) => string[];
  /** Names may stand anywhere, since the script puts no blanks between words. */
  readonly cjkScan?: boolean;
  /** Folded particles that may be written together with the beginning of a name. */
  readonly particles?: ReadonlySet<string>;
}
