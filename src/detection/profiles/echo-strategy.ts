/** How one language changes the names that stand in a text. Words are compared folded: small letters, mostly without marks. */
export interface EchoStrategy {
  readonly language: string;
  /** Whether texts are folded with `normChar` before names are looked for. */
  readonly diacriticInsensitive: boolean;
  /** Takes the marks off a letter: one sign in, one out. */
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
  /** Folded words and stems that people are called by, but that are ordinary words as well. */
  readonly alsoNames: ReadonlySet<string>;
  /** Folded words that may begin a sentence right before a name. Any other word there is a first name. */
  readonly openers?: ReadonlySet<string>;
  /** "said": a word before it that begins the sentence is a person's name. Tried on words in small letters. */
  readonly peopleDo?: RegExp;
  /** Folded articles and the like, in a language that writes every noun with a capital. */
  readonly articles?: ReadonlySet<string>;
  /** Folded words and stems that are never looked for. */
  readonly stoplist: ReadonlySet<string>;
  /** What a word's forms begin with, folded, or null for a word that is not to be looked for. */
  readonly deriveStem: (word: string) => string | null;
  /** All that forms of a folded name may begin with, each followed by one of `suffixes` or by nothing. */
  readonly nameStems: (word: string) => Iterable<string>;
  /** Pairs of endings of family names: those that men have, and those that women have. */
  readonly genders?: readonly (readonly [men: ReadonlySet<string>, women: ReadonlySet<string>])[];
  /** The words of a name or an address. */
  readonly splitComponents: (text: string) => string[];
  /** Further stems of a word in a person's name. */
  readonly derivePersonPrefixStems?: (word: string) => string[];
  /** Names may stand anywhere, since the script puts no blanks between words. */
  readonly cjkScan?: boolean;
  /** Folded particles that may be written together with the beginning of a name. */
  readonly particles?: ReadonlySet<string>;
}
