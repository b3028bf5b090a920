import { type CompiledRule, unspaced } from './compile-rules';
import { foldedText } from './plain-text';
import { numberWords } from './rules/label-words';

const letterOrDigit = `(?![${unspaced}])[\\p{L}\\p{N}]`;
/** For a star behind a word. */
const anyEnding = '\\p{L}{0,12}';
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

/** One pattern source, for folded text, for words written as `Rule` tells. */
export function wordsSource(words: readonly string[]): string {
  const kindOf = (word: string) => word.replace(/^(\*?).*?(\*?:?)$/u, '$1 $2');
  return [...new Set(words.map(kindOf))]
    .map((kind) => {
      const members = words.filter((word) => kindOf(word) === kind);
      const bodies = members.map((word) => foldedText(word.replace(/^\*|\*?:?$/gu, '')));
      const start = kind.startsWith('*') ? '' : `(?<!${letterOrDigit})`;
      const end = / \*/.test(kind) ? anyEnding : `(?:(?<=[^\\p{L}\\p{N}]|[${unspaced}])|(?!${letterOrDigit}))`;
      return `${start}${anyOf(bodies, flexibly)}${end}${kind.endsWith(':') ? '(?=["\'`*\\])]{0,2}[ \\t]{0,30}[:=]|(?<=\\p{L}{3}\\.?)(?: {4}|\\t))' : ''}`;
    })
    .join('|');
}

/** What may stand between a label and its value: signs, blanks and words such as "no.". */
const link = new RegExp(
  `\\.?(?:\\s{1,40}|[,!.](?=\\s{0,40}\\n)|,(?=")|["'„“”«»|>:=#)\\[\\]-]|[\`*](?:(?=[\`*]?:)|(?<=[:=][\\s*]{0,3}.))|\\((?!\\d{1,5}\\))|[/-][a-z]{2}(?= ?(?:n[.º°o]{0,2} ?)?\\d)|(?:${wordsSource(numberWords)})(?!\\.\\p{L})[.:]?){0,6}`,
  'uy',
);

/** Letters of the scripts that set words apart, in a folded text: Latin, Cyrillic, Hebrew and Arabic. */
const isSpacedLetter = (code: number) => (code >= 0x61 && code <= 0x7a) || (code >= 0x400 && code <= 0x6ff);

const isSeparator = (code: number) => code === 0x20 || code === 0x2d || code === 0x5f || (code >= 9 && code <= 13);

/** A word that leads to the values of a rule. */
class LeadingWord {
  readonly rule: CompiledRule;
  readonly #word: string;
  #pattern: RegExp | undefined;

  constructor(rule: CompiledRule, word: string) {
    this.rule = rule;
    this.#word = word;
  }

  /** Where its value may begin if the word stands at this place, or -1. */
  valueStart(folded: string, at: number): number {
    this.#pattern ??= new RegExp(wordsSource([this.#word]), 'uy'); // Most words are never met.
    this.#pattern.lastIndex = at;
    if (!this.#pattern.test(folded)) return -1;
    link.lastIndex = this.#pattern.lastIndex;
    link.test(folded);
    return link.lastIndex;
  }
}

/** Words by their letters. A blank leads on over up to two signs that part words, or none. */
interface Branch {
  /** The words that end here. */
  readonly whole: LeadingWord[];
  /** The words that begin so and may go on as they like. */
  readonly open: LeadingWord[];
  readonly next: Map<number, Branch>;
}
const emptyBranch = (): Branch => ({ whole: [], open: [], next: new Map() });

function addWord(root: Branch, word: string, rule: CompiledRule): void {
  const [known, ...others] = foldedText(word.replace(/^\*|:$/gu, '')).split('*') as [string, ...string[]];
  let branch = root;
  for (let i = 0; i < known.length; i++) {
    const code = known.charCodeAt(i);
    const next = branch.next.get(code) ?? emptyBranch();
    branch.next.set(code, next);
    branch = next;
  }
  branch[others.length ? 'open' : 'whole'].push(new LeadingWord(rule, word));
}

/** Adds the words that go on like the text at this place, the longest last. */
function addFound(found: LeadingWord[], branch: Branch, text: string, at: number): void {
  const code = text.charCodeAt(at);
  for (const word of branch.open) found.push(word);
  if (!isSpacedLetter(code)) for (const word of branch.whole) found.push(word);
  const next = code === 0x20 ? undefined : branch.next.get(code);
  if (next) addFound(found, next, text, at + 1);
  const behindBlank = branch.next.get(0x20);
  for (let to = at; behindBlank && to < at + 3; to++) {
    addFound(found, behindBlank, text, to);
    if (!isSeparator(text.charCodeAt(to))) break;
  }
}

/**
 * Finds where words of rules stand in a folded text. One pattern for all words would be too long: the engine makes no
 * fast code of more than 20,000 signs.
 */
export function indexWords(rules: readonly CompiledRule[]) {
  const [starts, anywhere] = [emptyBranch(), emptyBranch()];
  for (const rule of rules)
    for (const word of [...(rule.after ?? []), ...(rule.near ?? [])]) {
      addWord(starts, word, rule);
      if (word[0] === '*') addWord(anywhere, word, rule);
    }
  return function* (text: string): Generator<{ readonly index: number; readonly words: LeadingWord[] }> {
    for (let index = 0, isStart = true; index < text.length; index++) {
      const code = text.charCodeAt(index);
      const branch = (isStart ? starts : anywhere).next.get(code);
      isStart = !isSpacedLetter(code);
      if (!branch) continue;
      const words: LeadingWord[] = [];
      addFound(words, branch, text, index + 1);
      if (words.length > 0) yield { index, words };
    }
  };
}
