/** Endings that words may have. As fast for hundreds of them as for a few. */
export class Endings {
  readonly #all: ReadonlySet<string>;
  readonly #longest: number;

  constructor(endings: Iterable<string>) {
    this.#all = new Set(endings);
    this.#longest = Math.max(0, ...Array.from(this.#all, ({ length }) => length));
  }

  /** What is left of a word without each ending that it has, the longest ending first. `shortest` is the least that may be left. */
  stemsOf(word: string, shortest = 0): string[] {
    const stems: string[] = [];
    for (let at = Math.max(shortest, word.length - this.#longest); at < word.length; at++)
      if (this.#all.has(word.slice(at))) stems.push(word.slice(0, at));
    return stems;
  }
}
