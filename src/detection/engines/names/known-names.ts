import type { EchoStrategy } from '../../profiles/echo-strategy';
import { firstNamesIn } from '../../profiles/names/first-names';
import { type NameWords, nameWordsOf } from '../../vocabulary/name-words';
import type { TextWords } from '../../vocabulary/text-words';
import type { WordToken } from '../../vocabulary/tokenize-words';
import { type NameCues, nameCues } from '../rules/name-cues';

/** "Marie-Soleil", "Jean-Eudes" */
const beforeAnyName = /^(?:Marie|Jean|Anne|Pierre|Ange|Luc|Rose|Lou)-\p{Lu}\p{Ll}+$/u;

export const longestName = 4;

/** German nouns seldom end so: "Jolina", "Enzo", "Toni". */
export const firstNameEnding = /[aioy]$/u;

export const restOfLine = /^[ \t]*(?:[\n,(|]|$)/;

export const hasCapital = (token: WordToken | undefined) => token?.word.startsCapital ?? false;

/** What a language knows of names, at the words of one text. */
export class KnownNames {
  readonly words: TextWords;
  readonly strategy: EchoStrategy;
  readonly nameWords: NameWords;
  readonly cues: NameCues | undefined;
  /** Every noun has a capital, so it tells little. */
  readonly isGerman: boolean;
  /** French, Italian, Spanish and Portuguese: capitals are for names alone, so a listed family name is one. */
  readonly isRomance: boolean;
  readonly #firstNames: ReadonlySet<string>;

  constructor(words: TextWords, strategy: EchoStrategy) {
    this.words = words;
    this.strategy = strategy;
    this.nameWords = nameWordsOf(strategy);
    this.cues = nameCues[strategy.language];
    this.isGerman = !!strategy.articles;
    this.isRomance = !!this.cues?.places;
    this.#firstNames = firstNamesIn(strategy.language);
  }

  /** "Anna", "Hans-Peter", and in German "Annas Jacke" */
  isKnownFirstName(token: WordToken | undefined): boolean {
    const name = token?.word.text ?? '';
    if (!name.includes('-'))
      return (
        this.#firstNames.has(name) || (this.isGerman && /.{4}s$/.test(name) && this.#firstNames.has(name.slice(0, -1)))
      );
    return beforeAnyName.test(name) || name.split('-').every((part) => this.#firstNames.has(part));
  }

  isListedSurname(token: WordToken | undefined): boolean {
    return this.isRomance && !!token?.word.mayBeSurname;
  }

  /** "07:30  Aebersold Rosmarie, Seestrasse 4" */
  isListItem(first: number, last: number): boolean {
    const { tokens, text } = this.words;
    const [{ start }, { end }] = [tokens[first]!, tokens[last]!];
    return (
      last === first + 1 &&
      /(?:^|\n| {2}|\t)$/.test(text.slice(Math.max(0, start - 2), start)) &&
      /^(?:,| \(| (?:sen|jun)\.| {2}|\t|[ \t]*(?:\n|$))/.test(text.slice(end, end + 9)) &&
      this.isKnownFirstName(tokens[last])
    );
  }
}
