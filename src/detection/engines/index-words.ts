import { signTable } from '../../shared/sign-table';
import { type CompiledRule, unspaced } from './compile-rules';
import { foldedText } from './plain-text';
import { numberWords } from './rules/label-words';

const letterOrDigit = `(?![${unspaced}])[\\p{L}\\p{N}]`;
/** For a star behind a word. */
const longestEnding = 12;
const anyEnding = `\\p{L}{0,${longestEnding}}`;
const literally = (sign: string) => sign.replace(/[.+?^${}()|[\]\\/]/, '\\$&');
const flexibly = (sign: string) => (sign === '*' ? anyEnding : sign === ' ' ? '[\\s_-]{0,2}' : literally(sign));

/**
 * A pattern source that matches the longest of the words. Their common beginnings stand in it once: the engine makes no
 * fast code of a pattern with more than 20,000 signs.
 */
function anyOf(words: readonly string[], write = literally): string {
  const ends = new Map<string, string[]>();
  for (const [first, ...others] of words) if (first) ends.set(first, [...(ends.get(first) ?? []), others.join('')]);
  const sources = Array.from(ends, ([first, rest]) => write(first) + anyOf(rest, write));
  const letters = sources.filter((source) => /^\p{L}$/u.test(source));
  const others = sources.filter((source) => !letters.includes(source));
  const all = [...others, ...(letters.length > 1 ? [`[${letters.join('')}]`] : letters)];
  const one = all.length === 1 && (others.length === 0 || !words.includes('')) ? all[0]! : `(?:${all.join('|')})`;
  return words.includes('') ? (all.length ? `${one}?` : '') : one;
}

/** Behind a label that asks for a colon stands one, or the blanks of a form that lost it. */
const colon = '(?=["\'`*\\])]{0,2}[ \\t]{0,30}[:=]|(?<=\\p{L}{3}\\.?)(?: {4}|\\t))';

/** One pattern source, for folded text, for words written as `Rule` tells. */
export function wordsSource(words: readonly string[]): string {
  const kindOf = (word: string) => word.replace(/^(\*?).*?(\*?:?)$/u, '$1 $2');
  return [...new Set(words.map(kindOf))]
    .map((kind) => {
      const members = words.filter((word) => kindOf(word) === kind);
      const bodies = members.map((word) => foldedText(word.replace(/^\*|\*?:?$/gu, '')));
      const start = kind.startsWith('*') ? '' : `(?<!${letterOrDigit})`;
      const end = / \*/.test(kind) ? anyEnding : `(?:(?<=[^\\p{L}\\p{N}]|[${unspaced}])|(?!${letterOrDigit}))`;
      return `${start}${anyOf(bodies, flexibly)}${end}${kind.endsWith(':') ? colon : ''}`;
    })
    .join('|');
}

/** What may stand between a label and its value. */
const links = [
  '\\s{1,40}',
  `["'„“”«»|>:=#)\\[\\]-]`,
  '[,!.](?=\\s{0,40}\\n)|,(?=")', // "Kind regards,"
  '[`*](?:(?=[`*]?:)|(?<=[:=][\\s*]{0,3}.))', // "**Phone**: `0113 496 0182`"
  '\\((?!\\d{1,5}\\)|["\'[])', // "Telefon (0113 496 0182)", but not "(12)" nor a call, 'File(["12345"])'
  '[/-][a-z]{2}(?= ?(?:n[.º°o]{0,2} ?)?\\d)', // "CPF/MF nº 123"
  `(?:${wordsSource(numberWords)})(?!\\.\\p{L})[.:]?`,
];
const link = new RegExp(`\\.?(?:${links.join('|')}){0,6}`, 'uy');

/** Where the value of a label may begin that ends here. */
export function valueStart(folded: string, labelEnd: number): number {
  link.lastIndex = labelEnd;
  link.test(folded);
  return link.lastIndex;
}

const hasColon = new RegExp(colon, 'uy');
const inWord = signTable(new RegExp(letterOrDigit, 'u'));
const letters = signTable(/\p{L}/u);
const separators = signTable(/[\s_-]/);

/** Words that lead to the values of rules, and where they end. */
interface LeadingWord {
  readonly rules: readonly CompiledRule[];
  readonly end: number;
}

/** Words by their letters. Most are never met, so they are sorted only as far as texts begin like them. */
class Branch {
  #unsorted: { readonly word: string; readonly rule: CompiledRule }[] = [];
  /** The rules whose words end here. */
  readonly #rules: CompiledRule[] = [];
  /** And those that ask for a colon then. */
  readonly #rulesBeforeColon: CompiledRule[] = [];
  readonly #next = new Map<number, Branch>();
  /** Behind up to two signs that part words, or none. */
  #behindBlank: Branch | undefined;
  /** Behind any ending. */
  #behindStar: Branch | undefined;

  /** `word` is folded. */
  add(word: string, rule: CompiledRule): void {
    this.#unsorted.push({ word, rule });
  }

  #sort(): void {
    for (const { word, rule } of this.#unsorted) {
      if (word === '') this.#rules.push(rule);
      else if (word === ':') this.#rulesBeforeColon.push(rule);
      else this.#branchFor(word[0]!).add(word.slice(1), rule);
    }
    this.#unsorted = [];
  }

  #branchFor(sign: string): Branch {
    if (sign === ' ') return (this.#behindBlank ??= new Branch());
    if (sign === '*') return (this.#behindStar ??= new Branch());
    const known = this.#next.get(sign.charCodeAt(0)) ?? new Branch();
    this.#next.set(sign.charCodeAt(0), known);
    return known;
  }

  /** What the words go on with behind this sign. */
  behind(code: number): Branch | undefined {
    if (this.#unsorted.length > 0) this.#sort();
    return this.#next.get(code);
  }

  /** Adds the words that go on like the text at this place, the longest last. */
  find(text: string, at: number, found: LeadingWord[], mayEndHere = false): void {
    const code = at < text.length ? text.charCodeAt(at) : 0;
    const next = this.behind(code);
    if (mayEndHere || !inWord[code] || !inWord[text.charCodeAt(at - 1)]) {
      if (this.#rules.length > 0) found.push({ rules: this.#rules, end: at });
      hasColon.lastIndex = at;
      if (this.#rulesBeforeColon.length > 0 && hasColon.test(text))
        found.push({ rules: this.#rulesBeforeColon, end: at });
    }
    if (this.#behindStar) {
      let to = at;
      while (to < at + longestEnding && letters[text.charCodeAt(to)]) to++;
      this.#behindStar.find(text, to, found, true);
    }
    next?.find(text, at + 1, found);
    for (let to = at; this.#behindBlank && to < at + 3; to++) {
      this.#behindBlank.find(text, to, found);
      if (!separators[text.charCodeAt(to)]) break;
    }
  }
}

/** Finds where words of rules stand in a folded text. A pattern for all of them would be too long to be fast. */
export function indexWords(rules: readonly CompiledRule[]) {
  const [starts, anywhere] = [new Branch(), new Branch()];
  for (const rule of rules)
    for (const written of [...(rule.after ?? []), ...(rule.near ?? [])]) {
      const word = foldedText(written);
      starts.add(word.replace(/^\*/, ''), rule);
      if (word[0] === '*') anywhere.add(word.slice(1), rule);
    }
  return function* (text: string): Generator<{ readonly index: number; readonly words: readonly LeadingWord[] }> {
    let words: LeadingWord[] = [];
    for (let index = 0, isInside = 0; index < text.length; index++) {
      const code = text.charCodeAt(index);
      const branch = (isInside ? anywhere : starts).behind(code);
      isInside = inWord[code]!;
      branch?.find(text, index + 1, words);
      if (words.length === 0) continue;
      yield { index, words: words.reverse() };
      words = [];
    }
  };
}
