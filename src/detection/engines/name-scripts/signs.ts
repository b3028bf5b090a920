import { beginsLike } from '../../begins-like';
import type { Range } from '../../ranges';
import { wordSet } from '../../word-set';

interface Sign extends Range {
  readonly points: number;
  /** It ends a longer word: "者" in "当事者". */
  readonly isEnding?: boolean;
}

/**
 * Words that stand beside names, and how much each tells. `_` is a blank, `⏎` the end of a line, and `ending` belongs to
 * every word. `~` stands for the front of a longer word.
 */
type SignGroup = readonly [points: number, words: string, ending?: string];

/** A sign with so many points is worth looking for a name beside it. */
export const leadPoints = 3.5;

/** Finds what stands beside names. Below zero, it makes something else of the name: a street, a company. */
export class Signs {
  readonly #points = new Map<string, number>();
  readonly #endings = new Set<string>();
  readonly #longest: number;
  readonly #mayLeadAt: (text: string, at: number) => boolean;

  constructor(...groups: readonly SignGroup[]) {
    for (const [points, words, ending = ''] of groups)
      for (const word of wordSet(words)) this.#add(`${word}${ending}`.replaceAll('_', ' ').replace('⏎', '\n'), points);
    this.#longest = Math.max(0, ...Array.from(this.#points.keys(), ({ length }) => length));
    this.#mayLeadAt = beginsLike([...this.#points].filter(([, points]) => points >= leadPoints).map(([word]) => word));
  }

  #add(sign: string, points: number): void {
    const word = sign.replace('~', '');
    this.#points.set(word, points);
    if (word !== sign) this.#endings.add(word);
  }

  /** The longest sign that begins here. */
  at(text: string, start: number): Sign | undefined {
    const atEnd = start >= text.length && this.#points.get('\n');
    if (atEnd) return { start, end: start, points: atEnd };
    for (let end = Math.min(text.length, start + this.#longest); end > start; end--) {
      const points = this.#points.get(text.slice(start, end));
      if (points !== undefined) return { start, end, points };
    }
    return undefined;
  }

  /** The same for signs that are worth looking for a name beside them. Quick where there is none. */
  leadAt(text: string, start: number): Sign | undefined {
    const sign = this.#mayLeadAt(text, start) ? this.at(text, start) : undefined;
    return sign && sign.points >= leadPoints ? sign : undefined;
  }

  /** The longest sign that ends here. */
  endingAt(text: string, end: number): Sign | undefined {
    for (let start = Math.max(0, end - this.#longest); start < end; start++) {
      const sign = text.slice(start, end);
      const points = this.#points.get(sign);
      if (points !== undefined) return { start, end, points, isEnding: this.#endings.has(sign) };
    }
    return undefined;
  }
}
