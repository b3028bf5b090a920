import type { EchoStrategy } from '../profiles/echo-strategy';

/** Looks words up by any form that a language gives them: "Kowalskiego" finds what was added for "Kowalski". */
export class NameForms<Item> {
  readonly #strategy: EchoStrategy;
  readonly #items = new Map<string, Item[]>();

  constructor(strategy: EchoStrategy) {
    this.#strategy = strategy;
  }

  /** `word` is folded, as are all below. */
  add(word: string, item: Item): void {
    for (const stem of this.#strategy.nameStems(word)) addTo(this.#items, stem, item);
  }

  /** Whether this may be a form of any of the words. */
  has(word: string): boolean {
    if (this.#items.has(word)) return true;
    for (const stem of withoutEndings(word, this.#strategy)) if (this.#items.has(stem)) return true;
    return false;
  }

  /** The items of all words that this may be a form of. */
  get(word: string): readonly Item[] {
    let found = this.#items.get(word);
    for (const stem of withoutEndings(word, this.#strategy)) {
      const items = this.#items.get(stem);
      if (items) found = found ? [...new Set([...found, ...items])] : items;
    }
    return found ?? [];
  }
}

/** The same, where the word that was added may be a form too: "Stępień" finds "Stępnia". */
export class RelatedForms<Item> {
  readonly #strategy: EchoStrategy;
  readonly #forms: NameForms<Item>;
  readonly #stems = new Map<string, Item[]>();

  constructor(strategy: EchoStrategy) {
    this.#strategy = strategy;
    this.#forms = new NameForms(strategy);
  }

  add(word: string, item: Item): void {
    this.#forms.add(word, item);
    for (const stem of withoutEndings(word, this.#strategy)) addTo(this.#stems, stem, item);
  }

  get(word: string): ReadonlySet<Item> {
    const found = new Set(this.#forms.get(word));
    for (const stem of this.#strategy.nameStems(word)) for (const item of this.#stems.get(stem) ?? []) found.add(item);
    return found;
  }
}

function addTo<Item>(items: Map<string, Item[]>, stem: string, item: Item): void {
  const known = items.get(stem);
  if (!known) items.set(stem, [item]);
  else if (known.at(-1) !== item) known.push(item); // Two words of one name may share a stem.
}

/** What is left of a word when one of the language's endings is taken off. */
function withoutEndings(word: string, { suffixes, maxExtension }: EchoStrategy): string[] {
  const stems: string[] = [];
  for (let length = 1; length <= maxExtension && length < word.length - 1; length++)
    if (suffixes.has(word.slice(-length))) stems.push(word.slice(0, -length));
  return stems;
}
