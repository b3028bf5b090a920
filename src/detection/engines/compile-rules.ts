import { foldedText } from './plain-text';
import { numberWords, units } from './rules/label-words';
import type { Rule } from './rules/rule';

/** Scripts that write words without blanks between them, so a value may touch a word. */
const unspaced = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}\\p{Script=Hangul}ー';
const letterOrDigit = `(?![${unspaced}])[\\p{L}\\p{N}]`;
const wordSign = `(?![${unspaced}])[\\p{L}\\p{M}\\p{N}_]`;
export const wordStart = `(?<!${wordSign})`;
export const wordEnd = `(?!${wordSign})`;

/** For a star behind a word. */
const anyEnding = '\\p{L}{0,12}';
const escaped = (text: string) =>
  text
    .replace(/[.+?^${}()|[\]\\/]/g, '\\$&')
    .replaceAll('*', anyEnding)
    .replaceAll(' ', '[\\s_-]{0,2}');
const longestFirst = (words: readonly string[]) =>
  [...words]
    .sort((a, b) => b.length - a.length)
    .map(escaped)
    .join('|');

/** One pattern source, for folded text, for words written as `Rule` tells. */
export function wordsSource(words: readonly string[]): string {
  const kindOf = (word: string) => word.replace(/^(\*?).*?(\*?:?)$/u, '$1 $2');
  return [...new Set(words.map(kindOf))]
    .map((kind) => {
      const members = words.filter((word) => kindOf(word) === kind);
      const bodies = longestFirst(members.map((word) => foldedText(word.replace(/^\*|\*?:?$/gu, ''))));
      const start = kind.startsWith('*') ? '' : `(?<!${letterOrDigit})`;
      const end = / \*/.test(kind) ? anyEnding : `(?:(?<=[^\\p{L}\\p{N}]|[${unspaced}])|(?!${letterOrDigit}))`;
      return `${start}(?:${bodies})${end}${kind.endsWith(':') ? '(?=["\'\\])]{0,2}[ \\t]{0,30}[:=])' : ''}`;
    })
    .join('|');
}

/** A word of `after` or `near` up to its first blank or star, folded. */
const firstWord = (word: string) => foldedText(word.replace(/^\*|:$/gu, '')).split(/[ *]/, 1)[0]!;

/** What may stand between a label and its value: signs, blanks and words such as "no.". */
const link = `\\.?(?:\\s{1,40}|[,!.](?=\\s{0,40}\\n)|["'„“”«»|>:=#)\\[\\]-]|\\((?!\\d{1,5}\\))|(?:${wordsSource(numberWords)})(?!\\.\\p{L})[.:]?){0,6}`;

export interface CompiledRule extends Rule {
  /** For the plain text: tried at one place, or, for a rule that searches by itself, everywhere. */
  readonly value: RegExp;
  /** For one place of the folded text: a word of `near`, or one of `after` with what links it to the value. */
  readonly words?: RegExp;
}

export function compileRule(rule: Rule, searches: 'at one place' | 'everywhere'): CompiledRule {
  const { pattern, after, near } = rule;
  const words = after ? `(?:${wordsSource(after)})${link}` : near && wordsSource(near);
  const indices = pattern.source.includes('(?<value>') ? 'd' : ''; // Asking for indices makes a pattern slower.
  return {
    ...rule,
    value:
      searches === 'everywhere'
        ? new RegExp(`(?:${pattern.source})${wordEnd}`, `ug${indices}`)
        : new RegExp(`(?:${pattern.source})${wordEnd}(?! ?(?:${units.join('|')})${wordEnd})`, `uy${indices}`),
    words: words ? new RegExp(words, 'uy') : undefined,
  };
}

/** Finds where a word of some rule may stand in a folded text, and tells which rules that are. */
export function indexWords(rules: readonly CompiledRule[]) {
  const entries = rules.map((rule) => {
    const words = [...(rule.after ?? []), ...(rule.near ?? [])];
    return {
      rule,
      firstWords: [...new Set(words.map(firstWord))],
      anyBeginning: words.some((word) => word[0] === '*'),
    };
  });
  const all = [...new Set(entries.flatMap(({ firstWords }) => firstWords))];
  const rulesOf = (found: string, withinWord: boolean) =>
    entries
      .filter(({ firstWords, anyBeginning }) => {
        return (anyBeginning || !withinWord) && firstWords.some((word) => found.startsWith(word));
      })
      .map(({ rule }) => rule);
  return {
    anyWord: new RegExp(longestFirst(all), 'g'),
    /** The rules for a found word that begins a word of the text, and for one inside a word. */
    rulesAt: new Map(all.map((found) => [found, { start: rulesOf(found, false), within: rulesOf(found, true) }])),
  };
}
