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
    for (const stem of this.#strategy.nameStems(word)) {
      const known = this.#items.get(stem);
      if (!known) this.#items.set(stem, [item]);
      else if (!known.includes(item)) known.push(item);
    }
  }

  /** The items of all words that this may be a form of. */
  get(word: string): readonly Item[] {
    const { suffixes, maxExtension } = this.#strategy;
    let found = this.#items.get(word);
    for (let length = 1; length <= maxExtension && length < word.length - 1; length++) {
      const items = this.#items.get(word.slice(0, -length));
      if (!items || !suffixes.has(word.slice(-length))) continue;
      found = found ? [...new Set([...found, ...items])] : items;
    }
    return found ?? [];
  }
}
