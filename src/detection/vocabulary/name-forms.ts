import { Endings } from '../endings';
import type { EchoStrategy } from '../profiles/echo-strategy';

const shortestStem = 2;

/** Looks words up by any form that a language gives them: "Kowalskiego" finds what was added for "Kowalski". */
export class NameForms<Item> {
  readonly #strategy: EchoStrategy;
  readonly #endings: Endings;
  readonly #items = new Map<string, Item[]>();

  constructor(strategy: EchoStrategy) {
    this.#strategy = strategy;
    this.#endings = new Endings(strategy.suffixes);
  }

  /** `word` is folded, as are all below. Answers what its forms begin with. */
  add(word: string, item: Item): Iterable<string> {
    const stems = this.#strategy.nameStems(word);
    for (const stem of stems) addTo(this.#items, stem, item);
    return stems;
  }

  /** Whether this may be a form of any of the words. */
  has(word: string): boolean {
    if (this.#items.has(word)) return true;
    for (const stem of this.#endings.stemsOf(word, shortestStem)) if (this.#items.has(stem)) return true;
    return false;
  }

  /** The items of all words that this may be a form of. */
  get(word: string): readonly Item[] {
    let found = this.#items.get(word);
    for (const stem of this.#endings.stemsOf(word, shortestStem)) {
      const items = this.#items.get(stem);
      if (items) found = found ? [...new Set([...found, ...items])] : items;
    }
    return found ?? [];
  }
}

/** The same, where the word that was added may be a form too: "Stępień" finds "Stępnia". */
export class RelatedForms<Item> {
  readonly #strategy: EchoStrategy;
  readonly #endings: Endings;
  readonly #forms: NameForms<Item>;
  readonly #stems = new Map<string, Item[]>();

  constructor(strategy: EchoStrategy) {
    this.#strategy = strategy;
    this.#endings = new Endings(strategy.suffixes);
    this.#forms = new NameForms(strategy);
  }

  add(word: string, item: Item): void {
    this.#forms.add(word, item);
    for (const stem of this.#endings.stemsOf(word, shortestStem)) addTo(this.#stems, stem, item);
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
